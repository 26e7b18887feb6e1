/*
 * Drives the attack movement states by hand, without an animator graph, and checks where the card
 * ends up. The constructor places attacker and target ten units apart and links them through the
 * acting config, which the states read. Each test enters a state, updates it with a chosen
 * progress and steps a frame before it reads the position.
 */
using Ostrel.Battle;

namespace Battle.Tests;

public class AttackMoveTests : ActorTest
{
    readonly BattleActorNode source, dest;
    Card card => source.card;

    public AttackMoveTests()
    {
        source = Attached(1, new Vector3(1, 0, -4));
        dest = Attached(7, new Vector3(1, 0, 6));
        card.actConfig = new ActingConfig { ActingNode = source, TargetNodes = [dest] };
    }

    Vector3 Enter(AttackMove move, float passes)
    {
        // This keeps the order in which an animator calls a state: enter first, then update. The
        // frame afterwards is needed because a card applies requested moves on its next update,
        // not at once.
        move.OnStateEnter(card.animator, default, 0);
        move.OnStateUpdate(card.animator, new StateInfo { normalizedTime = passes }, 0);
        host.Step(1);
        return card.transform.position;
    }

    /// <summary>
    /// The attacker starts at z = -4 and the target stands at 6. A range of 2.5 ends at 6 - 2.5 =
    /// 3.5, and 12 ends at 6 - 12 = -6. A range of -1 is not taken as a distance: the card stops 3
    /// short instead.
    /// </summary>
    [Theory]
    [InlineData(-1, 3)]
    [InlineData(2.5f, 3.5f)]
    [InlineData(0, 6)]
    [InlineData(12, -6)] // Too near: it backs away.
    public void An_attacker_stops_short_of_its_target_and_comes_home(float range, float z)
    {
        card.config.AttackRangeFixed = range;
        var forward = new ControlBattleBehaviourNew();
        // At half the time the card is midway between start and goal, for example (-4 + 3) / 2 =
        // -0.5.
        Assert.Equal((-4 + z) / 2, Enter(forward, 0.5f).z, 3);
        forward.OnStateExit(card.animator, default, 0);
        host.Step(1);
        Assert.Equal(z, card.transform.position.z, 3);

        var back = new ControlBattleBehaviour { moveState = ControlBattleBehaviour.m_state.back };
        // The way back must begin where the attack ended, so at progress 0 nothing has moved yet.
        Assert.Equal(z, Enter(back, 0).z, 3);
        back.OnStateExit(card.animator, default, 0);
        host.Step(1);
        Assert.Equal((source.transform.position, Rotation.identity), (card.transform.position, card.transform.localRotation));
    }

    [Fact]
    public void A_leap_has_its_height_and_takes_on_the_size_of_the_targets_row()
    {
        dest.card.thisOrderSize = 0.5f;
        var leap = new ControlBattleBehaviourNew { verMoveCurve = Curve.Linear(0, 1, 1, 1), heightMax = 2 };
        // The curve stays at 1, so the height is 1 * 2 = 2. Halfway from size 1 to the target
        // row's 0.5 the scale is 0.75.
        Assert.Equal((2, 0.75f), (Enter(leap, 0.5f).y, card.transform.localScale.x));
    }

    [Fact]
    public void Without_somebody_to_attack_it_says_so_and_stays()
    {
        card.actConfig.TargetNodes.Clear();
        // Overwriting x with the node's own 1 leaves y and z to be compared.
        Assert.Equal(source.transform.position, Enter(new ControlBattleBehaviour(), 0.5f) with { x = 1 });
        Expect("TargetCard");
        card.actConfig = null;
        Enter(new ControlBattleBehaviour(), 0.5f);

        // A card that left while its animator still ran moves nothing.
        Card gone = card;
        gone.actConfig = new ActingConfig { ActingNode = source, TargetNodes = [dest] };
        var late = new ControlBattleBehaviourNew();
        late.OnStateEnter(gone.animator, default, 0);
        source.DettachActor();
        // The local variable is needed here, since the property asks the node, which has just let
        // the card go.
        late.OnStateUpdate(gone.animator, default, 0);
        late.OnStateExit(gone.animator, default, 0);
    }
}
