/*
 * Picks things out of a heap into the bar, level.putList, and checks what leaves it, what is
 * refused and how the level ends. Some tests call ClickPut directly and so pass by the question of
 * what lies under the finger; others tap the point where Seen finds a thing. Lift puts a thing at
 * a known place first, so that such a tap has a certain aim. Each test that plays opens a level,
 * which level then refers to, and lets frames pass before it touches anything.
 */
using Ostrel.Base;
using vusk;
using ZirovUdaravuriru;

namespace Games.Tests;

/// <summary>A heap of things to pick from, played by somebody who takes what the cards show.</summary>
public class ZirovUdaravuriruTests : ClientTest
{
    ZirovUdaravuriruLevelEnter level => ZirovUdaravuriruLevelEnter.Ins;

    void Open(int number) => Open("zirovudaravuriru", number);

    /// <summary>
    /// Works off the cards from the front: three things of the first card's kind, then a wait,
    /// until the game itself ends the round. A kind that runs short makes First throw.
    /// </summary>
    [Theory]
    [InlineData(2)]
    [InlineData(16)]
    [InlineData(28)]
    [InlineData(36)]
    [InlineData(40)] // The fullest.
    [InlineData(48)]
    public void Taking_three_of_each_kind_in_turn_wins_a_level(int number)
    {
        Open(number);
        host.Step(240);
        while (level.gameFlag)
        {
            int kind = level.cardList[0].typeIndex;
            // A thing bears its kind as its name and can be taken while it has a Body. It is
            // searched for anew before each of the three clicks, since a click changes what is
            // left to take.
            for (int i = 0; i < 3; i++) level.ClickPut(FindObjects<Thing>().First(t => t.name == kind.ToString() && t.GetComponent<Body>() != null).transform);
            host.Step(50);
        }
        host.Step(120);
        Assert.Equal(GAME_STATE.FINISH, ZirovUdaravuriruEnter.Instance.State());
        Assert.Empty(level.cardList);
        // The time used is the level's whole time less what remains, but at least 1: 300 with 120
        // left gives 180, and 300 with 300 left gives 1. The list counts from 0, the levels from
        // 1.
        Assert.Equal(Math.Max(1, GameData.levelList[number - 1].totalTime - level.totalTime), ZirovUdaravuriruEnter.Instance.seconds);
    }

    [Fact]
    public void Seven_that_do_not_match_fill_the_bar_and_lose()
    {
        Open(20);
        host.Step(240);
        var taken = new HashSet<string>();
        // Add returns false for a name already met, so these are seven different kinds and no
        // three can match. The array is complete before the first click alters the heap.
        foreach (Thing thing in FindObjects<Thing>().Where(t => t.GetComponent<Body>() != null && taken.Add(t.name)).Take(7).ToArray()) level.ClickPut(thing.transform);
        host.Step(60);
        Assert.Equal(GAME_STATE.FINISH, ZirovUdaravuriruEnter.Instance.State());
        // A win ends in the same state, so the cards still open are what tells this as a loss.
        Assert.NotEmpty(level.cardList);
    }

    /// <summary>
    /// The second 7 joins the first, and the 8 has to move on only four frames after it was taken.
    /// It must still reach the size of the bar, though its way there was interrupted.
    /// </summary>
    [Fact]
    public void A_thing_that_makes_way_at_once_gets_its_size_for_the_bar()
    {
        Open(16);
        host.Step(240);
        foreach (string kind in new[] { "7", "8", "7" })
        {
            host.Step(4);
            level.ClickPut(FindObjects<Thing>().First(t => t.name == kind && t.GetComponent<Body>() != null).transform);
        }
        host.Step(40);
        Assert.Equal(["7", "7", "8"], level.putList.Select(thing => thing.name));
        Assert.All(level.putList, thing => Assert.Equal(level.putScale, thing.localScale.x, 0.001f));
    }

    /// <summary>
    /// Empty while the notice is hidden, whatever text its label still holds.
    /// </summary>
    string notice => level.notice.activeSelf ? level.notice.GetComponentInChildren<Label>().text : "";

    /// <summary>Shorter than a frame.</summary>
    void Tap(Vector2 place) => Tap(place, held: 0, after: 3);

    Vector2 Seen(Transform thing) => level.tempMainCamera.WorldToScreenPoint(thing.position);

    /// <summary>
    /// Takes the first thing of that kind that still has a Body, and sets it upright at a place
    /// local to its parent. The level must hold such a thing, or First throws.
    /// </summary>
    Transform Lift(string kind, Vector3 place)
    {
        Transform thing = FindObjects<Thing>().First(t => t.name == kind && t.GetComponent<Body>() != null).transform;
        (thing.localPosition, thing.localRotation) = (place, Rotation.identity);
        return thing;
    }

    [Fact]
    public void What_one_sees_below_the_finger_is_taken()
    {
        Open(8);
        host.Step(300);
        // The star rolls like a plate; the carrot lies below the corner that it lacks.
        Transform carrot = Lift("2", new Vector3(0, 5, 0)), star = Lift("3", new Vector3(0.55f, 6, 0.55f));
        host.Step();
        Tap(Seen(carrot));
        Assert.Equal([carrot], level.putList);
        Tap(Seen(star));
        Assert.Equal([carrot, star], level.putList);
    }

    /// <summary>
    /// A press begun before the pause and lifted during it, a whole tap on a thing and a tap on a
    /// tool must all come to nothing. The same tap on the carrot counts again once the clock runs.
    /// </summary>
    [Fact]
    public void Nothing_is_taken_while_a_pause_stops_the_clock()
    {
        Open(8);
        host.Step(300);
        Vector2 carrot = Seen(Lift("2", new Vector3(0, 5, 0)));
        hand.Press(carrot, after: 3);
        Ostrel.Script.MiniGames.Pause(ZirovUdaravuriruEnter.Instance);
        hand.Lift(after: 3);
        Tap(carrot);
        Tap(level.propParent.GetChild(0).position);
        Ostrel.Script.MiniGames.Resume(ZirovUdaravuriruEnter.Instance);
        host.Step(3);
        Assert.Equal((0, 1), (level.putList.Count, level.propCountList[0]));
        Tap(carrot);
        Assert.Single(level.putList);
    }

    /// <summary>
    /// The donut hangs right above the gem, so a tap at its middle goes through the hole and must
    /// still take the donut. The second tap comes three frames later at the same point and must not
    /// take the gem by accident; after a longer wait the gem can be had.
    /// </summary>
    [Fact]
    public void A_hole_belongs_to_its_thing_and_a_double_tap_takes_one()
    {
        Open(48);
        host.Step(300);
        Transform gem = Lift("8", new Vector3(0, 6, 0)), donut = Lift("16", new Vector3(0, 8, 0)), key = Lift("6", new Vector3(2, 8, 0));
        host.Step();
        Vector2 middle = Seen(donut);
        Tap(middle);
        Tap(middle);
        Assert.Equal([donut], level.putList);
        Tap(level.tempMainCamera.WorldToScreenPoint(key.position + new Vector3(0, 0, 0.42f)));
        Assert.Equal([donut, key], level.putList);
        host.Step(20);
        Tap(Seen(gem));
        Assert.Equal([donut, key, gem], level.putList);
    }

    [Fact]
    public void A_touch_beside_the_first_lesson_points_at_it()
    {
        Open(1);
        host.Step(150);
        Transform apple = level.levelParent.GetChild(0), heart = level.levelParent.GetChild(3);
        Tap(Seen(heart));
        Assert.Empty(level.putList);
        // The pair differs if either part does, so a changed size of the apple or a turned heart
        // is enough of a hint.
        Assert.NotEqual((Vector3.one, Rotation.identity), (apple.localScale, heart.localRotation));
        Tap(Seen(apple));
        Assert.Equal([apple], level.putList);
    }

    [Fact]
    public void What_does_not_work_says_why()
    {
        Open(4);
        host.Step(400);
        Tap(level.tempMainCamera.WorldToScreenPoint(FindObjects<Thing>().First(t => t.GetComponent<Body>() != null).transform.position));
        Assert.Equal(("Use the tool below first!", 0), (notice, level.putList.Count));
        host.Step(150);
        Assert.Equal("", notice);

        Vector2 Tool(int index) => level.propParent.GetChild(index).position;
        // The first use is granted and says nothing; the second finds none left.
        Tap(Tool(1));
        Assert.Equal("", notice);
        Tap(Tool(1));
        Assert.Equal("All used up", notice);
        host.Step(480);
        Assert.False(level.freezeUI.activeSelf);
        var taken = new HashSet<string>();
        // Five different kinds, so that nothing matches and leaves the tray before the next tool
        // is tried.
        foreach (Thing thing in FindObjects<Thing>().Where(t => t.GetComponent<Body>() != null && taken.Add(t.name)).Take(5).ToArray()) level.ClickPut(thing.transform);
        Tap(Tool(2));
        Assert.Equal("Make room in the tray first!", notice);

        // A sixth thing makes a pair with the first. A third of that kind is then laid on top, and
        // the refused tool must name this way out and mark a thing of the kind by changing its
        // size.
        string kind = level.putList[0].name;
        level.ClickPut(Lift(kind, default));
        Lift(kind, new Vector3(0, 8, 0));
        Tap(Tool(2));
        Assert.Equal("One more makes room!", notice);
        Assert.Contains(FindObjects<Thing>(), t => t.name == kind && t.GetComponent<Body>() != null && t.transform.localScale != Vector3.one);
    }

    /// <summary>
    /// Levels with the same thingGroup share one prefab. An entry such as "12-3" names kind 12
    /// before the dash, so the group needs at least 12 children; the highest kind of all its levels
    /// decides.
    /// </summary>
    [Fact]
    public void Every_kind_of_every_level_stands_in_its_group()
    {
        foreach (var levels in LevelSet.levelConfigList.GroupBy(l => l.thingGroup))
        {
            GameObject group = null;
            AssetLoader.LoadAssetAsync("riveradazo/zirovudaravuriru/art/prefabs/group_" + levels.Key + ".prefab", "", asset => group = (GameObject)asset);
            Until("group " + levels.Key, () => group != null);
            int last = levels.SelectMany(l => l.targetArray.Concat(l.otherArray)).Max(entry => int.Parse(entry.Split('-')[0]));
            Assert.True(group.transform.childCount >= last, "group " + levels.Key + " ends before " + last);
        }
    }
}
