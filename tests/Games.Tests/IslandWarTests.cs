/*
 * Plays the island game by taps and drags on its real interface, and reaches into the game's
 * managers where a test needs a state that a hand can't bring about quickly. A battle runs in a
 * fixed order: open a level, let it settle, fill the boats, press the battle button, wait, then
 * land. Fight does this for whole battles by handing Play a function that is called step after
 * step, while the other tests open a level themselves and go the same way with Fill, Press and
 * Land. The helpers assert as they go, so a hand that failed to do its part isn't mistaken for a
 * lost battle.
 */
using System.Globalization;
using IslandVaz;
using vusk;
using static IslandVaz.GameDefine;

namespace Games.Tests;

public class IslandWarTests : ClientTest
{
    /// <summary>Of the places at sea that the hand taps, from the middle of the island.</summary>
    const float Away = 62;

    /// <summary>Where the near shore is: there most guards wait.</summary>
    const string Front = "0,0,0,0";
    /// <summary>
    /// Four entries, one for each boat that may sail. Fight skips those for which no boat is left,
    /// so the same text serves plans with fewer boats.
    /// </summary>
    const string Back = "180,180,180,180";

    /// <summary>For each level who stands in which boat, and where and when they land.</summary>
    static readonly string[] plans =
    [
        "101 101;0",
        "101 101 101;180",
        "101 101 101;240",
        "101,101 101 101;0,180+3",
        "101,1001 101;0,180+3",
        "301 101,601 101;90,270",
        "301,401 401 601;0,180+3",
        "301,601 101 401;180,0+3",
        "101 101,1001 301 601;180,0+3",
        "301,401 101 601 401;0,180+3",
        "1001,102 601 301 101;270,270+2",
        "602 801 301,102;315,315+1",
        "701 1001 602 1001;180",
        "102 302 801 401;180",
        "102,602 701 1001 1001;0,180+4",
        "402,102 302 901;180,180",
        "303 702 1001;180",
        "801 901 102,303;45,45+5",
        "103,402 702 1002 603;180,0+4",
        "103,304 802 603;0,180+4",
    ];

    /// <summary>
    /// The fixed seed makes the misses the same in each run, so a failure can be repeated. Another
    /// tap or drag early in a test shifts the misses of those after it.
    /// </summary>
    readonly Random chance = new(7);

    static InGameUI panel => InGameUI.Instance;
    static WorldManager world => WorldManager.Instance;

    /// <summary>A hand misses by a few pixels.</summary>
    Vector2 Near(Vector3 at, int miss = 12) => new(at.x + chance.Next(-miss, miss + 1), at.y + chance.Next(-miss, miss + 1));

    /// <summary>
    /// Corners 0 and 2 lie opposite each other, so half their sum is the middle, wherever the pivot
    /// is: (100, 200) and (300, 260) give (200, 230).
    /// </summary>
    void Press(Button button, int after)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        ((Rectangle)button.transform).GetWorldCorners(corners);
        Tap(Near((corners[0] + corners[2]) / 2), after: after);
    }

    /// <summary>
    /// Finds nothing while the card is hidden, so the panel with the cards must be open before
    /// anybody carries from it.
    /// </summary>
    static SoliderCardUI CardOf(int soldier) => Array.Find(panel.mSoliderCardArr, c => c.IsVisible && c.SoliderID == soldier);

    void Carry(int soldier, int boat, int slot) =>
        Drag(Near(CardOf(soldier).transform.position), Near(world.ReadyMgr.GetSlotPos(boat, slot), 8), frames: 8, after: 3);

    /// <param name="boats">Who stands in each boat: "101 101, 601".</param>
    void Fill(string boats)
    {
        Press(panel.mEmbattleBtn, after: 40);
        // The place in the text is the number of the boat and of the slot: "101 601,101" puts 101
        // and 601 into slots 0 and 1 of boat 0, and 101 into slot 0 of boat 1. Empty entries are
        // dropped, so a blank after a comma doesn't shift the slots.
        foreach ((int boat, string squads) in boats.Split(',').Index())
            foreach ((int slot, string squad) in squads.Split(' ', StringSplitOptions.RemoveEmptyEntries).Index()) Carry(int.Parse(squad, CultureInfo.InvariantCulture), boat, slot);
        Press(panel.mSureForEmbattleBtn, after: 40);
    }

    static bool IsInSight(Vector3 place)
    {
        Vector3 at = world.BattleMgr.Camera.WorldToScreenPoint(place);
        // The borders leave more room than a hand misses by, so the shaken tap still falls on the
        // screen.
        return at.x is > 60 and < 1020 && at.y is > 300 and < 1720;
    }

    /// <summary>Turns the view until a place at sea is before the camera, and taps it.</summary>
    /// <param name="side">Degrees: 0 is the near shore, 90 the right one.</param>
    void Land(float side)
    {
        // Side 0 gives (0, -1.9, -62), side 90 gives (62, -1.9, 0) and side 180 gives (0, -1.9,
        // 62).
        var sea = new Vector3(MathF.Sin(side * Maths.ToRadians) * Away, -1.9f, -MathF.Cos(side * Maths.ToRadians) * Away);
        Transform camera = world.BattleMgr.Camera.transform;
        for (int turns = 0; !IsInSight(sea); turns++)
        {
            // The shortest way round from where the camera stands to the wanted side, with its
            // sign. One drag asks for at most 70 degrees: from 0 to 180 it asks for 70 first, and
            // the next pass measures again what is left.
            float left = Maths.DeltaAngle(MathF.Atan2(camera.position.x, -camera.position.z) * Maths.ToDegrees, side), turn = Math.Clamp(left, -70, 70);
            Assert.True(turns < 6, "Side " + side + " does not come into sight");
            // The finger goes against the sign of the turn, ten pixels for each degree. Beginning
            // near the opposite edge leaves it room: 70 degrees lead from 950 to 250, or from 130
            // to 830.
            Vector2 from = new(turn > 0 ? 950 : 130, 900);
            hand.Press(from, after: 1);
            for (int i = 1; i <= 10; i++) hand.Move(from - new Vector2(turn * i, 0), after: 1);
            // A finger that stands still before it lifts leaves the view still.
            hand.Move(from - new Vector2(turn * 10, 0), after: 2);
            hand.Lift(after: 3);
        }
        // Counted before the tap, because only a smaller number afterwards proves that the game
        // accepted the place and sent a boat.
        int before = panel.GetBattleSoliderGroupNum();
        Tap(Near(world.BattleMgr.Camera.WorldToScreenPoint(sea)), after: 2);
        Assert.True(panel.GetBattleSoliderGroupNum() < before, "No boat sailed to side " + side);
    }

    /// <param name="sides">Where each boat lands, and after how many more seconds: "0, 90+4".</param>
    bool? Fight(int level, string boats, string sides, string record = null)
    {
        // Counts the calls of the function below, not frames: call 0 prepares, and calls 1 and up
        // each stand for one landing. A call that finds no battle or no boat uses up its landing
        // all the same.
        int step = 0;
        string[] landings = sides.Split(',');
        return Play("islandwar", level, () =>
        {
            if (step == 0)
            {
                host.Step(20);
                Fill(boats);
                Press(panel.mBattleBtn, after: 90);
            }
            else if (step <= landings.Length && world.CurGameState == EGameState.Battle && panel.GetBattleSoliderGroupNum() > 0)
            {
                // "180+3" waits 3 seconds, which are 180 frames, and then lands at 180 degrees.
                // Without a plus it lands at once.
                string[] landing = landings[step - 1].Split('+');
                if (landing.Length > 1) host.Step(60 * int.Parse(landing[1], CultureInfo.InvariantCulture));
                // The battle may have ended during the wait. Land would then fail its own
                // assertion, though the result is already known.
                if (world.CurGameState == EGameState.Battle) Land(float.Parse(landing[0], CultureInfo.InvariantCulture));
            }
            else host.Step(10);
            step++;
        }, record);
    }

    [Theory, MemberData(nameof(Levels), 20)]
    public void A_hand_that_misses_a_little_wins_every_level(int level)
    {
        // Levels count from 1 and plans from 0, so a new level needs its plan at the same place in
        // the list.
        string[] plan = plans[level - 1].Split(';');
        Assert.True(Fight(level, plan[0], plan[1], level == 2 ? "islandwar-win" : null));
    }

    /// <summary>What wins level 2 is not enough later: who lands with all he has on one beach, be it behind the island, meets all the guards that run.</summary>
    [Theory]
    [InlineData(2, "101 101 101", Front)]
    [InlineData(4, "101 101 101 101", Back)]
    [InlineData(4, "101 101,101 101", Front)]
    [InlineData(5, "1001 101,101", Back)]
    [InlineData(5, "101 101 101", Front)]
    [InlineData(6, "301 601 101 101", Back)]
    [InlineData(8, "301 401,601 101", Back)]
    [InlineData(10, "301 701 401 401", Back)]
    [InlineData(10, "301 701,401 401,101", Front)]
    [InlineData(11, "102 301,1001 1001,101", Front)]
    [InlineData(13, "302,602,102", Front)]
    [InlineData(15, "302,202,602,102", Back)]
    [InlineData(16, "302,402,602", Back)]
    [InlineData(18, "303,702,202", Back)]
    [InlineData(20, "304,703,603,103", Back)]
    public void The_same_beach_does_not_always_win(int level, string boats, string sides) => Assert.False(Fight(level, boats, sides, level == 2 ? "islandwar-loss" : null));

    /// <summary>
    /// Null means neither won nor lost: a battle that nobody begins must not end by itself within
    /// the 30 seconds.
    /// </summary>
    [Fact]
    public void Idle_hands_win_nothing() => Assert.Null(Play("islandwar", 5, _ => null, seconds: 30));

    [Fact]
    public void Who_begins_anew_finds_the_boats_as_they_sailed_and_then_empty()
    {
        Open("islandwar", 6);
        host.Step(20);
        Fill("101 601,101");
        Press(panel.mBattleBtn, after: 90);
        Land(0);
        host.Step(120);
        Assert.Equal(EGameState.Battle, world.CurGameState);

        IslandVazEnter.Instance.Reset();
        host.Step(5);
        Assert.Equal(EGameState.Ready, world.CurGameState);
        Dictionary<int, int[]> boats = world.ReadyMgr.GetBattleSoliderDict();
        // A boat has four slots, and -1 marks an empty one.
        Assert.Equal([101, 601, -1, -1], boats[0]);
        Assert.Equal([101, -1, -1, -1], boats[1]);
        // What is left of the whole: each 101 costs 2 and the 601 costs 3, so 11 - 7 = 4.
        Assert.Equal("4/11", panel.mEnergyTxt.text);
        Assert.Null(world.BattleMgr.GetCampList(ECampType.Enemy));
        Assert.True(ToastUI.Instance.mCurGroup.alpha > 0);

        // Long enough for the toast to fade, so that the last assertion shows that the second
        // reset raises none. This reset comes without a battle before it, and therefore empties
        // the boats.
        host.Step(200);
        IslandVazEnter.Instance.Reset();
        host.Step(5);
        Assert.Null(world.ReadyMgr.GetBattleSoliderDict());
        Assert.Equal("11/11", panel.mEnergyTxt.text);
        Assert.Equal(0, ToastUI.Instance.mCurGroup.alpha);
    }

    [Fact]
    public void Who_tries_a_lost_level_again_finds_the_boats_as_they_sailed()
    {
        Assert.False(Fight(2, "101 101", Front));
        Assert.NotEqual("", IslandVazEnter.Instance.reason);
        Open("islandwar", 2);
        // The lost battle's boats outlast the opening of the level, and their price is taken
        // again: 6 - 2 * 2 = 2.
        Assert.Equal([101, 101, -1, -1], world.ReadyMgr.GetBattleSoliderDict()[0]);
        Assert.Equal("2/6", panel.mEnergyTxt.text);
        // Left without a battle: it is over.
        Open("islandwar", 2);
        Assert.Null(world.ReadyMgr.GetBattleSoliderDict());
    }

    [Fact]
    public void A_carried_squad_follows_the_finger_and_nobody_takes_one_through_the_help()
    {
        Open("islandwar", 6);
        host.Step(20);
        Press(panel.mEmbattleBtn, after: 40);
        // Read before the help opens, so that the tap goes where the card lies beneath it.
        Vector3 card = CardOf(601).transform.position;
        Press(panel.mInfoBtn, after: 5);
        Tap(card, after: 3);
        Assert.Null(world.ReadyMgr.GetBattleSoliderDict());
        Press(SoliderInfoUI.Instance.mCloseBtn, after: 5);

        hand.Press(card, after: 2);
        for (int x = 200; x <= 800; x += 20) hand.Move(new Vector2(x, 1000), after: 1);
        Vector3 Squad() => world.ReadyMgr.mCamera.WorldToScreenPoint(Array.Find(FindObjects<SoliderGroup>(), g => g.transform.parent == world.ReadyMgr.transform).transform.position);
        // The finger is at 800 and the squad may trail it by up to 150 pixels. Only after the 15
        // frames of rest below must it have caught up.
        Assert.InRange(Squad().x, 650, 810);
        Vector2 place = world.ReadyMgr.GetSlotPos(0, 1);
        hand.Move(place, after: 15);
        Assert.InRange(Squad().y, place.y, place.y + 80);
        hand.Lift(after: 2);
    }

    [Fact]
    public void Squads_find_places_change_them_and_give_their_price_back()
    {
        Open("islandwar", 10);
        host.Step(20);
        Press(panel.mEmbattleBtn, after: 40);
        // Null stands both for no boats at all and for a boat without squads.
        int[] Boat(int i) => world.ReadyMgr.GetBattleSoliderDict()?.GetValueOrDefault(i);
        Vector2 Slot(int boat, int slot) => world.ReadyMgr.GetSlotPos(boat, slot);

        // Who is dropped on somebody goes to the next free place; in a full boat the other one goes back to the cards.
        Tap(CardOf(101).transform.position, after: 3);
        // The tap has put 101 into slot 0. So this 401 moves on to slot 1, the 601 dropped there
        // to slot 2, and the second 401 to slot 3.
        Carry(401, 0, 0);
        Carry(601, 0, 1);
        Carry(401, 0, 1);
        Assert.Equal([101, 401, 601, 401], Boat(0));
        Carry(301, 0, 0);
        Assert.Equal([301, 401, 601, 401], Boat(0));
        Assert.Equal("3/16", panel.mEnergyTxt.text);

        Carry(101, 1, 2);
        // Between two boats a drop on somebody makes the two change places, even though boat 1 has
        // free slots.
        Drag(Slot(0, 0), Slot(1, 2), after: 3);
        Assert.Equal([101, 401, 601, 401], Boat(0));
        Assert.Equal([-1, -1, 301, -1], Boat(1));
        // Nowhere: back to where it stood.
        Drag(Slot(1, 2), new Vector2(540, 1850), after: 3);
        Assert.Equal([-1, -1, 301, -1], Boat(1));
        Drag(Slot(1, 2), CardOf(701).transform.position, after: 3);
        Assert.Null(Boat(1));

        Carry(701, 1, 0);
        Assert.Equal("1/16", panel.mEnergyTxt.text);
        // With 1 left the 301 is refused: the boat stays as it was and a toast tells why.
        Carry(301, 1, 2);
        Assert.Equal([701, -1, -1, -1], Boat(1));
        Assert.True(ToastUI.Instance.mCurGroup.alpha > 0);
    }

    [Fact]
    public void Who_ends_the_phase_or_leaves_with_a_squad_in_hand_loses_nothing()
    {
        Open("islandwar", 6);
        host.Step(20);
        Press(panel.mEmbattleBtn, after: 40);
        Carry(601, 0, 1);
        hand.Press(world.ReadyMgr.GetSlotPos(0, 1), after: 2);
        hand.Move(new Vector2(540, 1000), after: 3);
        // A squad in hand is out of its boat, so for this moment the boats count as empty. Ending
        // the phase must put it back into slot 1 although the finger is still down.
        Assert.Null(world.ReadyMgr.GetBattleSoliderDict());
        world.UpdateByState(EGameState.Ready);
        Assert.Equal([-1, 601, -1, -1], world.ReadyMgr.GetBattleSoliderDict()[0]);
        hand.Lift(after: 2);

        Press(panel.mEmbattleBtn, after: 40);
        hand.Press(world.ReadyMgr.GetSlotPos(0, 1), after: 2);
        hand.Move(new Vector2(540, 1000), after: 3);
        Leave();
        hand.Lift(after: 2);
        // The squad in hand belongs to no boat, so leaving must clear it away as well.
        Assert.Null(FindObject<SoliderGroup>());
        Assert.Null(FindObject<SoliderBehaviour>());
    }

    [Fact]
    public void Archers_shoot_at_the_wall_that_hides_their_target()
    {
        Open("islandwar", 17);
        host.Step(20);
        Fill("702 602");
        Press(panel.mBattleBtn, after: 90);
        static int Walls() => world.BattleMgr.GetCampList(ECampType.Enemy).Count(u => u is Barricade);
        // Counted before the landing, so that no wall can fall unnoticed.
        int before = Walls();
        Land(180);
        Until("the first gap in the wall", () => Walls() < before, frames: 2400);
    }

    [Fact]
    public void What_nobody_defends_any_more_burns_down()
    {
        Open("islandwar", 10);
        host.Step(20);
        Fill("101,401");
        Press(panel.mBattleBtn, after: 90);
        // The middle of the island is no place to land: both boats must remain, and a toast
        // appears.
        Tap(world.BattleMgr.Camera.WorldToScreenPoint(Vector3.zero), after: 2);
        Assert.Equal(2, panel.GetBattleSoliderGroupNum());
        Assert.True(ToastUI.Instance.mCurGroup.alpha > 0);
        // Loops over a copy, because guards who die leave the camp's list while the loop runs.
        foreach (SoliderBehaviour guard in world.BattleMgr.GetCampList(ECampType.Enemy).OfType<SoliderBehaviour>().ToArray()) guard.SubHp(10000);
        // Not before somebody has come and struck.
        host.Step(120);
        BuildingBehaviour[] houses = FindObjects<BuildingBehaviour>();
        Assert.Equal(houses.Length, world.BattleMgr.GetCampList(ECampType.Enemy).Count(unit => unit is BuildingBehaviour));
        // One point of damage to one house stands for the first strike. With no guards left, the
        // rest must fall without further blows.
        houses[0].SubHp(1);
        Until("the last building's fall", () => world.CurGameState == EGameState.Over, frames: 300);
        Until("the win", () => told.Count > 0, frames: 150);
        Assert.StartsWith("True", told[0]);
    }

    [Fact]
    public void Two_bombs_that_hurt_each_other_go_off_once()
    {
        Open("islandwar", 4);
        host.Step(20);
        Fill("101");
        Press(panel.mBattleBtn, after: 90);
        foreach (ECampType camp in new[] { ECampType.Player, ECampType.Enemy })
        {
            SoliderGroup squad = SoliderGroup.Get(1001, world.BattleMgr.transform);
            // Far from all buildings: a win would end it.
            squad.transform.position = new Vector3(-20, 0, 0);
            squad.AddSolider(camp, 1001);
            squad.ToBattle();
        }
        static IBattleUnit[] Bombs() => [.. new[] { ECampType.Player, ECampType.Enemy }.SelectMany(c => world.BattleMgr.GetCampList(c)).Where(u => u is Bombman)];
        // Each squad brings three. They stand on one spot, so the first blast reaches them all,
        // and three frames must be enough for the whole chain.
        Assert.Equal(6, Bombs().Length);
        Bombs()[0].SubHp(1000);
        host.Step(3);
        Assert.Empty(Bombs());
    }

    /// <summary>
    /// The points lie 10 apart on the ground: a range of 10 doesn't reach, 10.1 does. Upwards 25 is
    /// too high even for a remote strike, while 24.9 is not; downwards only a remote one covers 25.
    /// </summary>
    [Theory]
    [InlineData(0, 25, 100, true, false)]
    [InlineData(0, 24.9f, 100, false, true)]
    [InlineData(25, 0, 100, false, false)]
    [InlineData(25, 0, 100, true, true)]
    [InlineData(0, 0, 10, false, false)]
    [InlineData(0, 0, 10.1f, false, true)]
    public void Height_and_distance_limit_a_strike(float from, float to, float range, bool isRemote, bool expected) =>
        Assert.Equal(expected, BattleManager.IsInRange(new Vector3(0, from, 0), new Vector3(10, to, 0), range, isRemote));

    [Fact]
    public void Ground_and_view_follow_in_steps()
    {
        // A tenth of this is a step of (8, 2, 8). Places go down to the lower step, not to the
        // nearest: 5 becomes 0, 8.5 becomes 8 and -0.5 becomes -8.
        var size = new Vector3(80, 20, 80);
        Assert.Equal(Vector3.zero, IslandNavMeshBuilder.Quantize(new Vector3(5, 0, 5), size * 0.1f));
        Assert.Equal(new Vector3(8, 0, -8), IslandNavMeshBuilder.Quantize(new Vector3(8.5f, 0, -0.5f), size * 0.1f));
        // The scale compares the screen's shape with 16:9: 2400 / 1080 is 1.25 times as tall, and
        // 1280 / 720 is just that shape.
        Assert.Equal(1.25f, CameraAdapter.ScaleFor(1080, 2400));
        Assert.Equal(1, CameraAdapter.ScaleFor(720, 1280));
    }
}
