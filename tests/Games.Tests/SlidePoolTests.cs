/*
 * Plays the sliding puzzle in the whole client and holds it against SlidePoolRules, which works
 * out the same swipes on plain numbers. A test opens a level, builds the rules from the sheet that
 * the running map holds, and sends flicks by way number. Swipe waits until nobody slides, while
 * Flick alone lets the next touch come during a slide. Places are compared as one number, row
 * times width plus cell.
 */
using RiveraDazo.Kits;
using SlidePoolEnter;
using vusk;
using Entry = SlidePoolEnter.SlidePoolEnter;

namespace Games.Tests;

public class SlidePoolTests : ClientTest
{
    static MapManager map => MapManager.instance;
    static GameManager people => GameManager.instance;

    void Open(int level)
    {
        Open("slidepool", level);
        host.Step(10);
    }

    /// <summary>
    /// Needs an open level, since the sheet comes from the running map. Levels count from 1 and
    /// sheets from 0.
    /// </summary>
    static SlidePoolRules Rules(int level) => new(LevelSheet.Read(map.levelData.text, level - 1));

    /// <summary>A quick flick, never quite straight.</summary>
    void Flick(int way, Random random, int after = 1)
    {
        (int x, int y) = SlidePoolRules.ways[way];
        // Next(-40, 40) gives -40 to 39. The drag is 90 long, so at least 50 remains along the way
        // and at most 40 goes astray beside it: the way that is meant stays the longer one.
        Vector2 from = new(500 + random.Next(80), 900), shake = new(random.Next(-40, 40), random.Next(-40, 40));
        // Ways are steps in rows and cells. Rows count downwards and the screen upwards, so a step
        // of one row, (1, 0), becomes (0, -90).
        Drag(from, from + new Vector2(y, -x) * 90 + shake, frames: 1, after: after);
    }

    void Swipe(int way, Random random)
    {
        Flick(way, random);
        Until("their rest", () => map.moveNodeNum <= 0, 600);
        // The wait also ends below zero, so this catches a counter that went down once too often.
        Assert.Equal(0, map.moveNodeNum);
    }

    /// <summary>The answer that a player is shown after half a minute: each swipe leaves everybody where it says.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(12)]
    [InlineData(25)]
    [InlineData(40)]
    [InlineData(48)]
    public void A_shaky_hand_wins_by_the_shown_answer(int level)
    {
        var random = new Random(level);
        Open(level);
        SlidePoolRules rules = Rules(level);
        int[] places = rules.start;
        foreach (int way in rules.Solve())
        {
            places = rules.Swipe(places, way);
            Swipe(way, random);
            // Place 0 is the player's, the rest belong to the enemies still in play. Both sides
            // are sorted, as it does not matter which enemy stands where.
            Assert.Equal(places.Skip(1).Order(), people.enemyControllers.Where(e => !e.isdead).Select(e => e.mapx * rules.wide + e.mapy).Order());
            if (map.EnemyNum > 0) Assert.Equal(places[0], people.playerController.mapx * rules.wide + people.playerController.mapy);
        }
        host.Step(130);
        Assert.Equal(GAME_STATE.FINISH, Entry.Instance.State());
    }

    /// <summary>Two swipes a second: often somebody still slides.</summary>
    [Fact]
    public void A_quick_hand_wins_by_the_shown_answer()
    {
        var random = new Random(1);
        Open(48);
        foreach (int way in Rules(48).Solve()) Flick(way, random, after: 28);
        host.Step(130);
        Assert.StartsWith("True", Assert.Single(told));
    }

    [Fact]
    public void A_swipe_too_many_does_not_throw_the_winner_in()
    {
        var random = new Random(1);
        Open(1);
        Swipe(0, random);
        // Flick does not wait for rest, so the surplus swipe comes right behind the winning one.
        // Exactly one report, a win, may follow.
        for (int i = 0; i < 2; i++) Flick(0, random);
        host.Step(130);
        Assert.StartsWith("True", Assert.Single(told));
        Assert.False(people.playerController.ragdoll.isLimp);
    }

    [Theory]
    [InlineData("nothing", true)]
    [InlineData("the answer opens", false)]
    [InlineData("the client pauses", false)]
    [InlineData("the player gives up", false)]
    [InlineData("the window is put away", false)]
    public void A_swipe_made_during_a_slide_waits_for_its_end(string between, bool isDone)
    {
        var random = new Random(1);
        Open(5);
        SlidePoolRules rules = Rules(5);
        int[] ways = [.. rules.Solve().Take(2)], first = rules.Swipe(rules.start, ways[0]);
        foreach (int way in ways) Flick(way, random);
        // Both flicks must be in before the first slide ends, or the cases below would interrupt
        // nothing.
        Assert.True(map.moveNodeNum > 0);
        switch (between)
        {
            case "the answer opens": UIManager._uiManager.OnTipClick(); break;
            case "the client pauses": Entry.Instance.Pause(); break;
            case "the player gives up": Entry.Instance.Fail(); break;
            case "the window is put away": people.playerController.OnApplicationPause(true); break;
        }
        host.Step(120);
        // Only the undisturbed case carries out the second swipe; in the others the player must
        // still stand where the first one ended.
        Assert.Equal((isDone ? rules.Swipe(first, ways[1]) : first)[0], people.playerController.mapx * rules.wide + people.playerController.mapy);
    }

    [Fact]
    public void The_answer_shows_after_half_a_minute_and_a_result_stops_the_clock()
    {
        Open(2);
        UIManager screen = UIManager._uiManager;
        screen.OnTipClick();
        Assert.Equal(screen.nullSprite, screen.childImg.sprite);
        // Asked for too early, the answer is an empty picture. It fills itself after 60 * 30
        // frames, half a minute. Sprites count from 0, so level 2 shows number 1.
        host.Step(60 * 30);
        Assert.Equal(screen.sprites[1], screen.childImg.sprite);
        Assert.Equal(screen.sprites[1].rect.size * 1.4f, screen.childImg.rectangle.sizeDelta);
        Assert.False(screen.timeText.gameObject.activeSelf);

        Entry.Instance.Reset();
        host.Step(60);
        Entry.Instance.Fail();
        // With the second before the result this makes 31, enough for the answer to appear if the
        // clock still ran.
        host.Step(60 * 30);
        Assert.Equal(UIManager._uiManager.nullSprite, UIManager._uiManager.nowSprite);
    }

    [Fact]
    public void The_hand_is_gone_from_the_first_touch_on()
    {
        Open(1);
        GameObject hand = UIManager._uiManager.guid.gameObject;
        Assert.True(hand.activeSelf);
        Tap(new Vector2(540, 900));
        Assert.False(hand.activeSelf);
        host.Step(200);
        Assert.False(hand.activeSelf);
    }

    [Fact]
    public void A_finger_that_goes_up_while_the_wheel_turns_swipes_no_more()
    {
        Open(1);
        hand.Press(new Vector2(540, 900), after: 1);
        hand.Lift(new Vector2(540, 900));
        Input.Inject(new InputEvent(InputEvent.Kind.Wheel, new Vector2(0, 1)));
        host.Step(2);
        // This stretch is longer than any drag Flick makes, so it would count as a swipe if the
        // finger were still taken to be down.
        hand.Move(new Vector2(540, 700), after: 2);
        Assert.Equal(0, map.moveNodeNum);
    }

    [Fact]
    public void The_way_to_begin_anew_shows_itself_once_nobody_can_be_reached()
    {
        Open(1);
        Transform again = FindObject<AgainButton>().transform;
        var random = new Random(1);
        // Reads the variable again at each call, so it follows the button that is looked up anew
        // after Reset.
        bool Pulses()
        {
            host.Step(15);
            return again.localScale != Vector3.one;
        }
        Swipe(0, random);
        Assert.False(Pulses());
        Entry.Instance.Reset();
        host.Step(10);
        again = FindObject<AgainButton>().transform;
        Swipe(3, random);
        Assert.True(Pulses());
    }

    /// <summary>Only the girl rides a slide; where none stands she is thrown like the others.</summary>
    [Fact]
    public void The_girl_rides_down_the_slide()
    {
        Open(1);
        var random = new Random(1);
        for (int i = 0; i < 2; i++) Swipe(0, random);
        EnemyController girl = people.enemyControllers.Find(e => e.isGirl), other = people.enemyControllers.Find(e => !e.isGirl);
        host.Step(40);
        Assert.True(other.ragdoll.isLimp);
        Assert.False(girl.ragdoll.isLimp);
        Assert.True(girl.eyes[1].activeSelf);
        // She goes limp as well in the end, but only later than the others, and by then she is
        // below height 0.
        host.Step(200);
        Assert.True(girl.ragdoll.isLimp && girl.ragdoll.root.transform.position.y < 0);
        // They swim, with their heads above the water.
        float surface = FindObject<Pool>().transform.position.y;
        Assert.All(people.enemyControllers, who => Assert.InRange(who.ragdoll.bones.First(bone => bone.name == "head").transform.position.y - surface, 0, 0.6f));
    }
}
