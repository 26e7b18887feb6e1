/*
 * Plays "fishsea" levels with a simulated finger and checks who wins, how numbers grow and how the
 * finger steers. Swim opens a level, waits for the run and taps once to close the lesson. After
 * that the tests put fish and items beside the player or call his methods directly, then step the
 * host and read his number, his place or the results in told. Whole games go through Play, which
 * asks a function for the finger's place in each frame, with null for no touch.
 */
using RiveraDazo.ZadeDud;
using RiveraDazo.ZadeDud.Vorrik;

namespace Games.Tests;

/// <summary>Who looks ahead grows large enough for the boss; who does not is eaten.</summary>
public class FishSeaTests : ClientTest
{
    /// <summary>
    /// High enough on the screen to steer from; A_finger_that_goes_down_too_low shows that a press
    /// at a height of 100 is not.
    /// </summary>
    static readonly Vector2 finger = new(540, 560);

    static BubbleGameMgr referee => (BubbleGameMgr)VorqGame.GetMgr<ZadeDudGameMgr>();
    static BaseFish player => referee.player;

    /// <summary>A level that runs, with a finger that has closed its lesson.</summary>
    void Swim(int level)
    {
        Open("fishsea", level);
        Until("the run", () => VorqGame.Running);
        Tap(finger, held: 2);
    }

    /// <summary>
    /// Each level gets a new SeaSwimmer, so nothing it remembers carries over.
    /// </summary>
    [Theory, MemberData(nameof(Levels), 10)]
    public void A_player_with_a_shaky_hand_wins(int level) =>
        Assert.True(Play("fishsea", level, new SeaSwimmer().Touch, record: level == 1 ? "fishsea-win" : null), "he has " + VorqGame.Instance.reached + " of " + VorqGame.Instance.goal);

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(9)]
    public void Neither_idle_hands_nor_blind_steering_win(int level)
    {
        // Touches only in frames 21 to 23, enough to close the lesson, and then lets go.
        Assert.False(Play("fishsea", level, frame => frame is > 20 and < 24 ? finger : null, record: level == 1 ? "fishsea-loss" : null));
        // Rests until frame 24, then sweeps 200 pixels up and down, about 251 frames a round (40
        // times 2π), without looking at the fish.
        Assert.False(Play("fishsea", level, frame => finger + new Vector2(0, frame < 24 ? 0 : 200 * MathF.Sin(frame / 40f))));
        Assert.False(Play("fishsea", level, frame => finger + new Vector2(0, frame < 24 ? 0 : 260)));
    }

    /// <summary>
    /// A tie goes to the boss, so he needs at least one more.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_boss_eats_a_player_who_is_not_stronger(int more, bool isWon)
    {
        Swim(3);
        player.SetFightNum(referee.boss.GetCurrentFight() + more);
        // Starts a little before the boss, so that the level's other fish do not decide the
        // result.
        player.transform.position = referee.boss.transform.position + new Vector3(-14, 3, 0);
        for (int i = 0; i < 1200 && told.Count == 0; i++) host.Step();
        Assert.Equal([isWon ? "True 51" : "False 51"], told);
    }

    [Fact]
    public void A_large_gain_skips_stages_and_lets_him_swim_on()
    {
        Swim(2);
        hand.Press(finger);
        player.AddFightNum(400);
        // Asked before any frame has passed: the gain must go through all the stages at once and
        // not one with each step.
        Assert.Equal((1004, 4), (player._data.ID, player.level));
        host.StepSeconds(1);
        float before = player.transform.position.x;
        // Speed is measured over the second second only, after the change of stage has had time to
        // settle; about 3 units are expected.
        host.StepSeconds(1);
        Assert.InRange(player.transform.position.x - before, 2.9f, 3.1f);

        // The ring has moved away from the screen with him, and the knob still follows the finger.
        hand.Move(finger + new Vector2(0, 60));
        host.Step(3);
        Assert.InRange(referee.JoyStick.dot.transform.localPosition.y, 40, 90);
    }

    /// <summary>Who drinks on while his number counts up must not read an old one.</summary>
    [Fact]
    public void The_number_over_him_is_true_while_he_drinks_on()
    {
        Swim(2);
        // The count up from this gain is still fresh when the bubbles start, and each bubble comes
        // 6 frames after the last, so the shown number could easily lag behind.
        player.AddFightNum(29);
        host.StepSeconds(0.5f);
        for (int i = 0; i < 5; i++)
        {
            player.AddFightWithBubble();
            host.Step(6);
            Assert.Equal(player.GetCurrentFight().ToString(), player.currentfight.num_Tex.text);
        }
    }

    /// <summary>
    /// Run both small and large, since his collider and the place of his mouth change with the
    /// stage.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(400)]
    public void He_takes_what_touches_his_back(int grown)
    {
        Swim(5);
        if (grown > 0) player.AddFightNum(grown);
        // Lifts him above the snack's 8, which he could not eat otherwise.
        player.AddFightNum(9);
        host.StepSeconds(1);
        // Less than half the collider's size either way, so the spot lies within its box but
        // behind and above the middle.
        Vector3 back = new(-player._col.size.x * 0.3f, player._col.size.y * 0.4f, 0);
        BubbleAddItem plus = VorqGame.GetMgr<FishLevelMgr>().curLevel.GetComponentsInChildren<BubbleAddItem>().First(i => i.type == AddItemType.Add);
        plus.transform.position = player.transform.position + back;
        host.StepSeconds(0.8f);
        Assert.False(plus.gameObject.activeSelf);
        BaseFish snack = referee.enemyFishList.First(fish => fish.GetCurrentFight() == 8);
        snack.transform.position = player.transform.position + back;
        host.StepSeconds(1.5f);
        Assert.False(snack.isAlive);
    }

    /// <summary>"+10" comes first or second, and one of them is met during a meal.</summary>
    [Fact]
    public void Numbers_count_in_the_order_in_which_they_are_swallowed()
    {
        Swim(5);
        player.SetFightNum(20);
        BubbleAddItem[] items = VorqGame.GetMgr<FishLevelMgr>().curLevel.GetComponentsInChildren<BubbleAddItem>();
        BubbleAddItem times = items.First(i => i.type == AddItemType.Multiply), plus = items.First(i => i.type == AddItemType.Add);
        BaseFish snack = referee.enemyFishList.First(fish => fish.GetCurrentFight() == 8);
        // The meal has begun but does not count yet, so the item arrives in the middle of it.
        player.ProgressEat(snack);
        host.Step(10);
        times.transform.position = player.transform.position;
        player.HandleItemMsg(new Message { Body = new ItemStartMsgPackage(2, ItemType.Add, AddItemType.Multiply, times.transform.position, times) });
        host.StepSeconds(0.5f);
        // Neither the meal nor the item may have counted yet.
        Assert.Equal(20, player.GetCurrentFight());
        host.StepSeconds(1.4f);
        // The snack was first: 20 + 8 = 28, and doubled 56. Had the item counted first, it would
        // be 40 + 8 = 48.
        Assert.Equal(56, player.GetCurrentFight());
        player.HandleItemMsg(new Message { Body = new ItemStartMsgPackage(plus.Count, ItemType.Add, AddItemType.Add, player.transform.position, plus) });
        // Without a meal in progress an item counts within this short time.
        host.StepSeconds(0.6f);
        Assert.Equal(56 + plus.Count, player.GetCurrentFight());
    }

    [Fact]
    public void A_finger_that_goes_down_too_low_steers_only_after_it_was_lifted()
    {
        Swim(2);
        host.Step(2);
        hand.Press(new Vector2(540, 100));
        host.Step(2);
        // The finger passes through the whole steering area, but its touch began too low, so it
        // must stay without effect until it is lifted.
        hand.Move(new Vector2(540, 900));
        host.Step(3);
        Assert.Equal(0, referee.JoyStick.Vertical);
        hand.Lift();
        host.Step(2);
        hand.Press(finger);
        host.Step(2);
        hand.Move(finger + new Vector2(0, 200));
        host.Step(3);
        Assert.InRange(player.verticalSpeed, 1, 4);
    }

    /// <summary>The scripts may also begin a level anew without making the game anew.</summary>
    [Fact]
    public void A_level_begins_anew_in_place()
    {
        Swim(2);
        host.StepSeconds(3);
        player.AddFightNum(50);
        BaseFish before = player;
        ProgressMgr flow = VorqGame.GetMgr<ProgressMgr>();
        flow.ResetLua();
        Until("the new run", () => flow.state == "running" && player != before);
        Assert.Equal(1, player.GetCurrentFight());
        // Searches hidden labels too: exactly one may read 1, so the old run has left none like it
        // behind.
        Assert.Single(VorqGame.GetMgr<UIMgr>().gameCanvas.GetComponentsInChildren<BubbleFightFollow>(true), label => label.num_Tex.text == "1");
        // Nobody touches the screen in the new run, so he is eaten, and only one result may be
        // told.
        for (int i = 0; i < 1200 && told.Count == 0; i++) host.Step();
        Assert.Equal(["False 51"], told);
    }

    [Fact]
    public void A_magnet_swallows_whoever_is_near_and_lets_him_swim_on()
    {
        Swim(7);
        // At 50 this fish is far stronger than he is; only the magnet lets him swallow it.
        BaseFish brute = referee.enemyFishList.First(fish => fish.GetCurrentFight() == 50);
        brute.EnemyMove();
        brute.transform.position = player.transform.position + new Vector3(4, 1, 0);
        player.HandleItemMsg(new Message { Body = new ItemStartMsgPackage(0, ItemType.Magnet, player.transform.position, null) });
        host.StepSeconds(2);
        Assert.False(brute.isAlive);
        // At least his own 1 and the 50; the upper bound leaves room for small things swallowed on
        // the way.
        Assert.InRange(player.GetCurrentFight(), 51, 90);
        Assert.False(player.isPause);
    }

    [Fact]
    public void A_wall_of_bubbles_fills_its_outline_and_gives_way_to_the_player()
    {
        Swim(2);
        BubbleGenBubble wall = referee.boss.transform.parent.GetComponentInChildren<BubbleGenBubble>();
        (wall.Target, wall.genCount) = (null, 12);
        // What the level has made already is cleared first, so the 12 counted below are all from
        // this Gen.
        wall.NewClear();
        wall.ClearGen();
        wall.Gen();
        host.Step(30);
        Vector2[] places = [.. wall.instances.Select(one => (Vector2)one.transform.position)];
        Assert.Equal(12, places.Length);
        Assert.All(places, place => Assert.InRange(MathF.Abs(place.y - wall.transform.position.y), 0, 1.1f));
        // Each bubble keeps at least minDistance from the others, so they spread over the outline
        // instead of piling up.
        Assert.All(places, place => Assert.DoesNotContain(places, other => other != place && Vector2.Distance(other, place) < wall.minDistance));

        DetectBubble gate = wall.gameObject.AddComponent<DetectBubble>();
        var hero = new GameObject("Hero", typeof(CircleCollider2D)) { tag = "Rainbow" };
        // The trigger methods are called directly, so the result does not hang on the physics.
        // Once the player is gone the bubbles stand fixed; when he enters they can be pushed
        // aside.
        gate.OnTriggerExit2D(hero.GetComponent<Collider2D>());
        Assert.All(wall.instances, one => Assert.Equal(BodyKind.Static, one.GetComponent<Body2D>().kind));
        gate.OnTriggerEnter2D(hero.GetComponent<Collider2D>());
        Assert.All(wall.instances, one => Assert.Equal(BodyKind.Dynamic, one.GetComponent<Body2D>().kind));
    }
}
