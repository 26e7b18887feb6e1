using DiceMan;
using vusk;
using Man = DiceMan.CharacterController;

namespace Games.Tests;

public class DiceManTests : ClientTest
{
    static readonly Vector2 finger = new(540, 500);

    static DiceManManager manager => DiceManManager.Instance;
    static GAME_STATE state => DiceManEnter.Instance.State();

    void Open(int level)
    {
        scripts.Run("require('hub').play('diceman', " + level + ")");
        Until("the arena", () => state == GAME_STATE.PLAYING);
        host.Step(10);
    }

    /// <summary>Drags the mark to a place on the ground, and lets go.</summary>
    void Throw(float x, float z)
    {
        Vector2 to = finger + new Vector2(x, z - 4) / 0.08f;
        Input.Inject(new InputEvent(InputEvent.Kind.Press, finger));
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Move, to));
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Release, to));
        host.Step();
    }

    static int Force(DiceCamp camp, AreaState half) => FindObjects<Man>()
        .Where(man => man.diceCamp == camp && man.areaState == half && man.characterState is (CharacterState.Push or CharacterState.Pull)).Sum(man => man.force);

    /// <summary>Whoever pushes counts, and nobody else: men die, fall, move up and leave for a fight all the time.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(16)]
    [InlineData(30)]
    [InlineData(46)]
    public void A_shaky_hand_wins_and_the_push_is_that_of_the_men_who_stand(int level)
    {
        var random = new Random(level);
        float Shake() => random.NextSingle() * 6 - 3;
        Open(level);
        Dice die = FindObjects<Dice>().First(die => die.diceCamp == DiceCamp.Player);
        for (int rest = 60 * 120; rest > 0 && manager.diceManGameState == DiceManGameState.Playing; rest -= 20)
        {
            if (die.isCanShoot) Throw(Shake(), 6 + Shake());
            host.Step(20);
            if (manager.diceManGameState != DiceManGameState.Playing) break;
            Board board = Board.Instance;
            Assert.Equal((Force(DiceCamp.Player, AreaState.PlayerArea), Force(DiceCamp.AI, AreaState.PlayerArea), Force(DiceCamp.AI, AreaState.AIArea), Force(DiceCamp.Player, AreaState.AIArea)),
                (board.PlayerArearPushForce, board.PlayerArearPullForce, board.AIArearPushForce, board.AIArearPullForce));
        }
        Assert.Equal(DiceManGameState.Win, manager.diceManGameState);
    }

    /// <summary>The arena goes on during a pause, so a match can end in it.</summary>
    [Fact]
    public void A_win_during_a_pause_is_told_when_play_goes_on()
    {
        Open(1);
        DiceManEnter.Instance.Pause();
        Board.Instance.transform.position = new Vector3(0, 4, 26);
        host.Step(180);
        Assert.Equal(GAME_STATE.PAUSE, state);
        DiceManEnter.Instance.Resume();
        Assert.Equal(GAME_STATE.FINISH, state);
    }

    [Fact]
    public void A_big_man_takes_two_places_and_gives_both_back()
    {
        Open(1);
        Throw(0, 6);
        Man big = PoolManager.Instance.GetCharacter(DiceCamp.Player).GetComponent<Man>();
        big.transform.position = new Vector3(5, 4, 0);
        Board board = Board.Instance;
        int Taken() => board.playerEmptyPosDic.Count(place => place.Value.isUse);
        int before = Taken();
        big.Init(AreaState.PlayerArea, CharacterType.Big, DiceCamp.Player);
        Assert.Equal(before + 2, Taken());
        Assert.Equal((big.occupyOriginTransform1.position + big.occupyOriginTransform2.position) / 2, big.targetTransform.position);
        big.FallCharacter();
        Assert.Equal(before, Taken());
    }
}
