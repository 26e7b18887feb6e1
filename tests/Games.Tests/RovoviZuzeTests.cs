/*
 * Plays the bridge game, in which heroes carry bars and lay them as steps, and checks its rules
 * one by one. Whole games go through Play with a function that gives the finger for each frame.
 * The other tests call Begin, put heroes, bars and painted steps where they need them, and then
 * step the host or wait with Until. They read the running game through the static properties,
 * which look up the current objects at each use, and Dispose closes it after each test.
 */
using RiveraDazo.RovoviZuze.Game.Script;
using RiveraDazo.RovoviZuze.Game.Script.Tag;

namespace Games.Tests;

public class RovoviZuzeTests : ClientTest
{
    const string Game = "rovovizuze";

    static readonly Vector2 thumb = new(540, 420);

    static PlayerHeroComponent player => GameObject.FindWithTag("MainPlayer").GetComponent<PlayerHeroComponent>();
    static PlayerHeroComponent[] rivals => [.. FindObjects<PlayerAIComponent>()];

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    /// <summary>
    /// The tap starts the round, and its 30 frames already let the heroes move; a test that needs
    /// exact numbers of bars has to allow for that.
    /// </summary>
    void Begin(int level)
    {
        Open(Game, level);
        Tap(thumb, after: 30);
    }

    /// <summary>Some bumps are bad luck, so there are three tries.</summary>
    [Theory, MemberData(nameof(Levels), 20)]
    public void Whoever_carries_and_builds_wins(int level)
    {
        // Only the first try of level 1 is recorded.
        string record = level == 1 ? Game + "-win" : null;
        Assert.Contains(Enumerable.Range(1, 3), seed => Play(Game, level, new BridgeRunner(seed).Touch, seed == 1 ? record : null, luck: seed) == true);
    }

    /// <summary>
    /// The finger rests for 8 frames to start the game, and then is lifted for 0, 0 or held in one
    /// direction. A game without a result would fail too, as null is not false.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(2, 0, 1)]
    [InlineData(3, -1, 1)]
    [InlineData(6, 0, 1)]
    [InlineData(10, 0, 1)]
    [InlineData(15, 0, 1)]
    [InlineData(18, -1, 1)]
    public void Neither_idle_hands_nor_one_way_win(int level, int x, int y) =>
        Assert.False(Play(Game, level, frame => frame < 8 ? thumb : x == 0 && y == 0 ? null : thumb + new Vector2(x, y) * 100, level == 1 ? Game + "-loss" : null));

    static MapEnterManager floor => MapBarManger.Instance.GetMapByLayer(1);

    /// <summary>Puts bars on a hero's back, as if he had walked over them.</summary>
    static void Load(PlayerHeroComponent hero, int count)
    {
        // The list is copied before adding, since that changes which bars are used. A count of
        // zero or less adds nothing.
        foreach (Bar bar in floor.barList.Where(bar => !bar.IsUsed).Take(count).ToArray()) hero.Add(bar.transform);
    }

    [Fact]
    public void Whoever_carries_less_loses_all_of_it_in_a_bump_and_flies_away()
    {
        Begin(1);
        PlayerHeroComponent me = player, rival = rivals[0];
        ((PlayerAIComponent)rival).OnStop();
        // Only the difference is loaded, because both may have picked up bars since the start.
        Load(me, 5 - me.Count);
        Load(rival, 3 - rival.Count);
        Assert.Equal((5, 3), (me.Count, rival.Count));
        host.Step(30);
        Assert.Equal(["Bar_Body_0", "Bar_Body_1", "Bar_Body_2"], rival.children.Select(bar => bar.name));
        Assert.Equal(0.53f, rival.children[2].transform.localPosition.y, 0.001f);

        // Copied now, because the bump empties the list of children.
        Bar[] lost = [.. rival.children];
        rival.GetComponent<NavigationAgent>().JumpTo(me.transform.position + Vector3.right * 0.6f);
        Until("the bump", () => rival.Count == 0, frames: 30);
        Assert.Equal(5, me.Count);
        Assert.All(lost, bar => Assert.Equal(BarColorType.Common, bar.GetColor()));
        host.Step(20);
        // He was put 0.6 away, so more than 0.9 shows that he was thrown.
        Assert.True(rival.transform.position.x > me.transform.position.x + 0.9f);
        Assert.Equal(3, rival.TotalCount);
    }

    [Fact]
    public void A_lost_bar_that_somebody_takes_leaves_the_one_on_its_old_place()
    {
        Begin(1);
        PlayerHeroComponent me = player;
        Load(me, 1);
        // The bar still knows its old place after it is lost. A new one grows there, and taking
        // the old one must not remove it.
        Bar lost = me.children[0];
        (int x, int y) = (lost.X, lost.Y);
        host.Step(30);
        me.Boom();
        floor.RemoveXY(x, y, true);
        floor.GenBar(BarColorType.LightPurple, x, y, Vector3.zero);
        // The newest bar stands last in the list.
        Bar grown = floor.barList[^1];
        me.Add(lost.transform);
        host.Step(30);
        Assert.Contains(grown, floor.barList);
    }

    [Fact]
    public void Nobody_wins_on_the_steps_of_others_alone()
    {
        Begin(1);
        PlayerHeroComponent me = player, rival = rivals[0];
        ((PlayerAIComponent)rival).OnStop();
        StairwayTag stairs = floor.StairwayTags[0];
        foreach (HalfPaceTag step in stairs.HalfPaceTags)
        {
            // All steps belong to the rival and are made passable, so only the rule about own
            // steps can keep the player from the finish.
            step.SetColor(rival);
            step.GetComponentInChildren<HalfPaceAiTag>().GetComponent<Collider>().isTrigger = true;
        }
        me.RemoveAll();
        me.transform.position = stairs.HalfPaceTags[^3].transform.position + Vector3.up * 0.3f;
        hand.Press(thumb, after: 2);
        hand.Move(thumb + Vector2.up * 100);
        host.Step(120);
        Assert.True(GameApplicationManager.Instance.GameIsRunning);

        // With six bars of his own the same way leads to the finish.
        Load(me, 6);
        me.transform.position += Vector3.back;
        Until("the finish", () => !GameApplicationManager.Instance.GameIsRunning, frames: 120);
    }

    /// <summary>
    /// With 4 steps painted and 8 bars, ten steps are covered, so the last has index 9 and 2 bars
    /// are left; with 4 bars it is index 7 and none is left.
    /// </summary>
    [Theory]
    [InlineData(4, 4, 7, 0)]
    [InlineData(4, 8, 9, 2)]
    [InlineData(0, 3, 3, 0)]
    [InlineData(4, 0, 4, -1)]
    public void Bars_reach_so_far(int painted, int bars, int reached, int left)
    {
        Begin(1);
        StairwayTag stairs = floor.StairwayTags[0];
        foreach (HalfPaceTag step in stairs.HalfPaceTags.Take(painted)) step.SetColor(player);
        HalfPaceTag target = stairs.GetTargetByHalfPaceTag(stairs.GetCoiledCountByColorType(player.ColorType), bars, out int remainder);
        Assert.Equal((reached, left), (target.Index, remainder));
        // Only bars left over lead beyond the stairs to the top; with 0 or -1 the step itself is
        // the goal.
        Assert.Equal(left < 1 ? target.name : "top", floor.GetMaxDistancePointByCount(stairs, player.ColorType, bars).name);
    }

    [Fact]
    public void A_fall_into_the_water_loses_unless_one_begins_anew_meanwhile()
    {
        Begin(4);
        player.transform.position = new Vector3(0, 0, -4);
        Until("the splash", () => !GameApplicationManager.Instance.GameIsRunning, frames: 120);
        host.Step(60);
        // The reset comes after the splash but before the loss is reported, and the 300 frames
        // show that the report does not come late.
        RovoviZuzeGameEnter.Instance.Reset();
        host.Step(300);
        Assert.Empty(told);

        Tap(thumb, after: 30);
        player.transform.position = new Vector3(0, 0, -4);
        Until("the loss", () => told.Count > 0, frames: 400);
        Assert.Equal(["False 0"], told);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void Rails_hold_whoever_runs_into_them(int level)
    {
        Begin(level);
        StairwayTag stairs = floor.StairwayTags[0];
        foreach (HalfPaceTag step in stairs.HalfPaceTags) step.GetComponentInChildren<HalfPaceAiTag>().GetComponent<Collider>().isTrigger = true;
        player.transform.position = stairs.HalfPaceTags[4].transform.position + Vector3.up * 0.3f;
        hand.Press(thumb, after: 2);
        hand.Move(thumb + Vector2.right * 100);
        host.Step(60);
        // At least 0.5 shows that he reached the rail, at most 1.25 that it held him.
        Assert.InRange(player.transform.position.x - stairs.transform.position.x, 0.5f, 1.25f);
    }

    [Fact]
    public void Whoever_slides_along_the_far_kerb_comes_to_the_next_bridge()
    {
        Begin(1);
        Vector3 left = floor.StairwayTags[0].transform.position, right = floor.StairwayTags[1].transform.position;
        // He starts halfway between the bridges, and the slanting finger keeps pressing him
        // forward while he moves to the right.
        player.transform.position = (left + right) / 2 + new Vector3(0, 0.1f, -1);
        hand.Press(thumb, after: 2);
        hand.Move(thumb + new Vector2(70, 70));
        Until("the bridge", () => player.transform.position.x > right.x - 1, frames: 120);
    }

    [Fact]
    public void Whoever_sets_foot_on_the_finish_has_won()
    {
        Begin(1);
        player.transform.position = FindObject<GameWinTag>().transform.parent.position + new Vector3(0, 0.1f, 0.4f);
        Until("the win", () => !GameApplicationManager.Instance.GameIsRunning, frames: 30);
    }

    [Fact]
    public void A_closed_door_can_be_opened_again()
    {
        Begin(3);
        PlayerHeroComponent me = player;
        var door = FindObject<DoorEnterTag>();
        door.GetComponentInParent<StairwayTag>().HalfPaceTags[^1].SetColor(me);
        // The second round is the real test: the door has been opened once and is closed again.
        for (int i = 0; i < 2; i++)
        {
            floor.CloseAllDoorEnter();
            Assert.All([door.GetComponent<Collider>(), door.StopDoor.GetComponent<Collider>()], part => Assert.False(part.isTrigger));
            me.transform.position = door.transform.position + new Vector3(0, 0.1f, -1);
            hand.Press(thumb, after: 2);
            hand.Move(thumb + Vector2.up * 100);
            Until("the open door", () => door.StopDoor.GetComponent<Collider>().isTrigger, frames: 60);
            // The next round presses again, so the finger has to be up.
            hand.Lift(after: 2);
        }
    }
}
