/*
 * Plays the attackhole game from outside, by touches, and reads the result from the game's own
 * objects. A level has two parts: a thumb steers the hole over things to swallow while a countdown
 * runs, then the swallowed weapons are thrown at a giant. Whole levels go through Play with a
 * HolePlayer or a worse way of steering. Tests of the second part use Fight, which fills the stock
 * directly and cuts the countdown short. The results that the game reports are read from told.
 */
using AttackHole;
using vusk;

namespace Games.Tests;

public class AttackHoleTests : ClientTest
{
    static readonly Vector2 thumb = new(540, 620);

    static GameManager game => GameManager.Getinstance;

    /// <summary>
    /// The tag sits on the button's parent. Inactive buttons are searched too, and Single throws
    /// unless exactly one matches.
    /// </summary>
    static WeaponAtk Button(string tag) => game.canvasmanager.AttackBtn.GetComponentsInChildren<WeaponAtk>(true).Single(button => button.transform.parent.tag == tag);

    /// <summary>The time of steering runs out, with so much swallowed of the level's weapons.</summary>
    /// <param name="before">Happens while the buttons are there and he is not.</param>
    void Fight(int level, int[] stock, Action before = null)
    {
        // The order matters: the level must be open and touched before the stock is written, and
        // the stock must be there before the countdown ends. The little time left lets the game
        // itself make the change to the fight.
        Open("attackhole", level);
        hand.Tap(thumb, after: 2);
        for (int i = 0; i < stock.Length; i++) game.getScore.Stock(i) = stock[i];
        game.countDown.fcountime = 0.01f;
        Until("the buttons", () => game.canvasmanager.AttackBtn.GetChild(0).gameObject.activeSelf, frames: 400);
        before?.Invoke();
        Until("the giant", () => game.monster.batk, frames: 300);
    }

    [Theory, MemberData(nameof(Levels), 64)]
    public void Who_steers_to_the_heaps_wins(int level) => Assert.True(Play("attackhole", level, new HolePlayer().Touch, level == 1 ? "attackhole-win" : null, seconds: 90));

    /// <summary>Farther out are hills, and behind them nobody sees the giant.</summary>
    [Theory, InlineData(8), InlineData(61)]
    public void The_hole_stays_where_things_lie(int level)
    {
        Open("attackhole", level);
        hand.Tap(thumb, after: 2);
        var stick = FindObject<Rocker>();
        // Calls the stick's handler directly, with no frames between, to push the hole forward
        // 1500 times. The lower bound below shows that it moved at all, the upper one that
        // something held it back.
        for (int i = 0; i < 1500; i++) stick.HoleMoveLW(stick.StartPos + Vector3.up, 4);
        Assert.InRange(game.transPlayer.localPosition.z, 1, 2);
    }

    [Theory, InlineData(5), InlineData(24), InlineData(59)]
    public void Who_throws_the_strongest_first_beats_the_giant_sooner(int level)
    {
        // Plays with a plan first and without one second. Stars are read straight after each run,
        // since both runs share one Instance.
        int[] stars = [.. new[] { true, false }.Select(hasPlan =>
        {
            Assert.True(Play("attackhole", level, new HolePlayer(hasPlan).Touch, seconds: 90));
            return AttackHoleEnter.Instance.stars;
        })];
        Assert.Equal(3, stars[0]);
        Assert.True(stars[1] < 3);
    }

    [Theory, InlineData(1), InlineData(2), InlineData(6), InlineData(7), InlineData(20), InlineData(48)]
    public void Neither_a_resting_thumb_nor_a_straight_line_nor_circles_win(int level)
    {
        // No touch at all gives neither a win nor a loss within the 45 seconds.
        Assert.Null(Play("attackhole", level, _ => null, seconds: 45));
        for (int way = -1; way < 10; way++)
        {
            var thrower = new HolePlayer();
            Assert.False(Play("attackhole", level, frame =>
            {
                // HolePlayer does the first 22 frames and the whole fight, so a loss is due to the
                // steering between them.
                if (frame < 22 || game.countDown.fcountime <= 0) return thrower.Touch(frame);
                // Way 2 gives a quarter turn, thus a touch 150 pixels to the right of the thumb.
                // Way 8 needs about 126 frames for a circle, way 9 about 419.
                double angle = way < 8 ? way * Math.PI / 4 : frame * (way == 8 ? 0.05 : 0.015);
                return way < 0 ? thumb : thumb + new Vector2((float)Math.Sin(angle), (float)Math.Cos(angle)) * 150;
            }, level == 1 && way == 0 ? "attackhole-loss" : null, seconds: 90), "way " + way);
        }
    }

    [Theory]
    [InlineData(6, "2"), InlineData(1, "1 2"), InlineData(2, "2 1 3"), InlineData(4, "2 3 1 4"), InlineData(24, "2 3 1 4 6 7 5 8")]
    public void The_buttons_stand_as_their_number_asks(int level, string tags)
    {
        Open("attackhole", level);
        host.Step(2);
        // The children are read in their order, and the first three letters of each tag are cut
        // off: "tag2" becomes "2".
        Assert.Equal(tags, string.Join(' ', game.canvasmanager.AttackBtn.Cast<Transform>().Select(button => button.tag[3..])));
    }

    [Fact]
    public void A_held_weapon_is_thrown_in_volleys_until_its_last_piece()
    {
        Fight(level: 1, [23, 9]);
        WeaponAtk bullets = Button("tag1");
        bullets.OnAtkBtnDown();
        // Notes each new count rather than each frame, so the list shows the size of the volleys
        // whatever the pause between them.
        var left = new List<int> { 23 };
        for (int frame = 0; frame < 200 && !bullets.brunout; frame++)
        {
            host.Step();
            if (bullets.nbullet != left[^1]) left.Add(bullets.nbullet);
        }
        // Volleys take two pieces each; from 23 that leaves one, which goes alone.
        Assert.Equal([23, 21, 19, 17, 15, 13, 11, 9, 7, 5, 3, 1, 0], left);
        // Each of the 23 pieces takes one from the 150 of life, which leaves 127.
        Assert.Equal(150 - 23, game.monster.fCurrentlife);
        Assert.True(game.monster.bossmove);
        // What was not thrown by hand flies at once in the end.
        Until("the end", () => told.Count > 0, frames: 900);
        // The nine pieces of the second weapon take three each: 127 - 27 = 100. The giant lives,
        // so the level is reported as lost.
        Assert.Equal(150 - 23 - 9 * 3, game.monster.fCurrentlife);
        Assert.Equal(["False 51"], told);
    }

    [Fact]
    public void A_weapon_that_is_held_before_the_giant_has_landed_is_thrown_as_soon_as_he_has()
    {
        // The button goes down while the giant is still missing and is not pressed again. Sixty
        // pieces of one and sixty of three could take 240, more than his 150.
        Fight(level: 1, [60, 60], before: () => Button("tag2").OnAtkBtnDown());
        Assert.True(game.monster.bossmove);
        Until("his end", () => game.monster.bossdead, frames: 200);
        Until("the win", () => told.Count > 0, frames: 200);
        Assert.Equal(["True 51"], told);
        Assert.Equal(3, AttackHoleEnter.Instance.stars);
    }

    [Fact]
    public void Whoever_comes_with_nothing_is_visited_all_the_same()
    {
        // An empty stock makes Fight write no counts, so the level starts its second part with
        // what it has by itself.
        Fight(level: 3, []);
        Until("the loss", () => told.Count > 0, frames: 1100);
        Assert.Equal(["False 51"], told);
        Assert.True(game.noBullet);
    }

    [Fact]
    public void A_small_thing_falls_beside_one_that_is_too_large()
    {
        Open("attackhole", 3);
        Transform[] things = [.. game.levelManager.transform.GetChild(1).Cast<Transform>()];
        Transform small = things.First(thing => thing.tag == "tag1"), large = things.First(thing => thing.tag == "tag4");
        // All other things are switched off, so that the progress counted below can come from
        // these two alone.
        foreach (Transform thing in things) thing.gameObject.SetActive(thing == small || thing == large);
        (small.localPosition, large.localPosition) = (new Vector3(0.01f, 0, 0), new Vector3(-0.05f, 0, 0));
        host.Step(60);
        Assert.False(small.gameObject.activeSelf);
        Assert.Equal(1, game.getScore.fprogress);
        // Still kinematic means that the large thing was not let go to fall.
        Assert.True(large.GetComponent<Body>().isKinematic);
        Assert.All(game.getDown.warnings, warning => Assert.True(warning.activeInHierarchy));
    }

    [Fact]
    public void The_hole_grows_slower_and_then_no_more()
    {
        Open("attackhole", 1);
        host.Step(5);
        PlayerMove hole = game.playerMove;
        var sizes = new List<float> { hole.flastsize };
        for (int i = 0; i < 8; i++)
        {
            hole.PlayerLevelUp();
            sizes.Add(hole.flastsize);
        }
        // The size at the start and after eight calls: four steps of 0.3, two of 0.1, then it
        // stays at 2.4.
        float[] expected = [1, 1.3f, 1.6f, 1.9f, 2.2f, 2.3f, 2.4f, 2.4f, 2.4f];
        for (int i = 0; i < expected.Length; i++) Assert.Equal(expected[i], sizes[i], 0.001f);
        Assert.Equal(game.blackHole.fscale, hole.flastsize);
    }

    [Fact]
    public void A_beaten_giant_counts_at_once_and_not_for_the_next_level()
    {
        Fight(level: 1, [100, 100]);
        // A hit of 200 is more than the 150 of life in level 1. The win is checked with no frame
        // in between, so it may not wait for the giant's fall.
        game.monster.MonsterLifeBar(200, 1);
        Assert.True(AttackHoleEnter.Instance.isWon);
        Open("attackhole", 2);
        host.Step(300);
        Assert.False(AttackHoleEnter.Instance.isWon);
        // Full life of level 2 after 300 frames shows that nothing of the earlier hit was carried
        // over.
        Assert.Equal(180, game.monster.fCurrentlife);
    }
}
