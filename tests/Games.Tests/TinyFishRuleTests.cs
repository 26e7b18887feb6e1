/*
 * Checks single parts of the fish game without opening the game. A test makes its part or fetches
 * it through Instance, feeds it fixed input and compares the outcome with a written answer. Parts
 * that work over time are driven by the test itself: host.Step lets frames pass for the event
 * queue, and Pass moves the water on by one step. Expect names a message that the part has to
 * report on the way.
 */
using Engine.Testing;
using RiveraDazo.TinyFish;
using RiveraDazo.TinyFish.Manager;
using RiveraDazo.TinyFish.Utilities;

namespace Games.Tests;

/// <summary>What the fish game's parts do by themselves.</summary>
public class TinyFishRuleTests : EngineTest
{
    [Fact]
    public void Events_come_later_and_in_order_whatever_their_listeners_do()
    {
        // Dispatching only queues: after one step nothing has been heard, and the listeners run in
        // the steps that follow.
        EventManager bus = EventManager.Instance;
        var heard = new List<string>();
        void Once(EventBase e)
        {
            heard.Add("once " + e.EventData);
            bus.RemoveListener("wave", Once);
            // This dispatch comes from inside a listener, while "b" is already waiting, so "c" has
            // to be heard after "b".
            if (Equals(e.EventData, "a")) bus.DispatchEvent("wave", "c");
        }
        bus.AddListener("wave", Once);
        // The second registration of the same listener must not make it heard twice for one event.
        bus.AddListener("wave", Once);
        // This one throws for "a", "b" and "c", hence three messages below. The listener after it
        // must still get all three.
        bus.AddListener("wave", _ => throw new InvalidOperationException("torn net"));
        bus.AddListener("wave", e => heard.Add("after " + e.EventData));
        bus.DispatchEvent("wave", "a");
        bus.DispatchEvent("wave", "b");
        bus.DispatchEvent(" ", "never");
        host.Step();
        Assert.Empty(heard);
        host.Step(3);
        Assert.Equal(["once a", "after a", "once b", "after b", "after c"], heard);
        for (int i = 0; i < 3; i++) Expect("torn net");

        // Null in place of a listener clears the whole name: of the later "d" only the listener
        // added afterwards hears.
        bus.RemoveListener("wave", null);
        bus.AddListener("wave", e => heard.Add("new " + e.EventData));
        host.Step();
        bus.DispatchEvent("wave", "d");
        host.Step(2);
        // Skips the five entries that were checked above.
        Assert.Equal("new d", Assert.Single(heard.Skip(5)));

        // Once its object is destroyed, Instance gives null and does not make a new bus.
        DestroyNow(bus.gameObject);
        Assert.Null(EventManager.Instance);
    }

    [Fact]
    public void Thirty_sounds_play_at_once_and_stop_by_name()
    {
        SoundManager sounds = SoundManager.Instance;
        var clip = new SoundClip(new short[48000], 1, 48000);
        // The first two are called "wave" and the other 28 "gull", which fills all 30 places. The
        // next call is refused with a message.
        for (int i = 0; i < 30; i++) sounds.PlayAudio(clip, i < 2 ? "wave" : "gull", i == 0);
        sounds.PlayAudio(clip, "too much", false);
        Expect("play : too much");
        sounds.ChangeSoundVolume(0.2f);
        sounds.StopSound("wave");
        Assert.Equal((false, true), (sounds.IsPlaying("wave"), sounds.IsPlaying("gull")));
        // Stopping "wave" has made room again, so this call brings no message. The first source
        // then has volume 1, although 0.2 was set before.
        sounds.PlayAudio(clip, "wave", false);
        Assert.Equal(1, sounds.soundAudioSourceList[0].AudioSource.volume);
    }

    [Theory]
    [InlineData(0, null)]
    [InlineData(9, "1")]
    [InlineData(25, "10")]
    [InlineData(30, "30")]
    public void A_body_comes_with_growth(int growth, string id)
    {
        // The answer is the fish with the highest initValue that growth has reached, leaving out
        // fishType 2: 25 gives "10" and not "20". Fish "0", which has no initValue, is not given
        // for 0.
        var table = new DataManager();
        table.Init("""{"fishList": [{"fishID": "0"}, {"fishID": "1", "initValue": 1}, {"fishID": "10", "fishType": 1, "initValue": 10}, {"fishID": "20", "fishType": 2, "initValue": 20}, {"fishID": "30", "initValue": 30}], "other": 1}""");
        // A second, empty list must not wipe out the first.
        table.Init("""{"fishList": []}""");
        Assert.Equal(id, table.GetFishByGrade(growth)?.fishID);
    }

    [Fact]
    public void A_drop_runs_outwards_and_fades()
    {
        var water = new WaterField(32, 32);
        water.Splash();
        water.Pass();
        // After one pass the wave has reached two cells from the middle, but not eight.
        Assert.True(water.waveA[18, 16] != 0 && water.waveA[24, 16] == 0);
        float most = 0;
        for (int i = 0; i < 2000; i++)
        {
            water.Pass();
            // Holds the peak of this pass only, so the check after the loop is about the last pass
            // and not the highest wave ever.
            most = water.waveA.Cast<float>().Max(MathF.Abs);
            Assert.InRange(most, 0, 1);
        }
        Assert.InRange(most, 0, 0.05f);
        // In rows of 32 cells, 32 * 16 + 16 is column 16 of row 16; index 5 lies in the first row,
        // at the rim.
        Assert.Equal((Color.clear, 1f), (water.allColor[5], water.allColor[32 * 16 + 16].a));
    }

    /// <summary>
    /// 万 is ten thousand and 亿 a hundred million. 123456 is 12.3456万 and is rounded to 12.35, but
    /// 12345678 is 1234.5678万 and loses its fraction. Five digits stay as they are, and 2100000000
    /// gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(99999, "99999")]
    [InlineData(123456, "12.35万")]
    [InlineData(12345678, "1234万")]
    [InlineData(234567890, "2.346亿")]
    [InlineData(2100000000, "")]
    public void Large_amounts_are_short(long amount, string text) => Assert.Equal(text, Utilities.FormatMoneyCount(amount));

    [Fact]
    public void Times_are_told_in_their_largest_unit()
    {
        long now = Utilities.getCurrentTime();
        // The times lie well past their unit, 7300 being two hours and 100 seconds, so a clock
        // that ticks on between the calls changes nothing.
        Assert.Equal(["", "1 分钟", "2 小时", "3 天"], new[] { 0, 90, 7300, 260000 }.Select(left => Utilities.FormatSeconds(now + left, "{0}{1}")));
        // An age of -5 is a moment still to come, and it also counts as just now.
        Assert.Equal(["刚刚", "刚刚", "<color=#F9A012>2</color>小时前"], new[] { -5, 30, 7300 }.Select(age => Utilities.getShortStringBySeconds(now - age)));
        Assert.Equal(("01:01:05", "1小时", "01:05", "1小时1分钟5秒"), (Utilities.FormatMinuteToString(3665, true), Utilities.FormatMinuteToString(3665, false), Utilities.FormatMinuteToString(65, false), Utilities.FormatSecondsToHours(3665)));
    }

    [Fact]
    public void An_entity_is_its_text()
    {
        var fish = new FishEntity { name = "carp", initValue = 7, createPosition = new Vector3(1, 2, 0), textPosition = [3, 4] };
        var copy = new FishEntity { lifeTime = 2 };
        copy.InitFromJSON(fish.ToString());
        Assert.Equal(fish.ToString(), copy.ToString());
        // Text that names only some values changes only those: the name stays.
        copy.InitFromJSON("""{"initValue": 9}""");
        Assert.Equal(("carp", 9), (copy.name, copy.initValue));
    }

    /// <summary>A list that runs up and down, in a pager that runs to the side.</summary>
    [Theory]
    [InlineData(80, true)]
    [InlineData(20, false)]
    public void The_first_step_of_a_drag_decides_which_list_moves(float angle, bool isPager)
    {
        var moved = new List<string>();
        ScrollRectBase Add(string name)
        {
            var list = new GameObject(name, typeof(Rectangle)).AddComponent<ScrollRectBase>();
            list.Drag = _ => moved.Add(name);
            return list;
        }
        ScrollRectBase pager = Add("pager"), inner = Add("list");
        var lead = inner.gameObject.AddComponent<MainUIScrollRectInsideCtrl>();
        lead.anotherScrollRect = pager;
        (float sin, float cos) = MathF.SinCos(angle * Maths.ToRadians);
        // The angle is counted from straight up: 80 degrees gives about (9.8, 1.7), mostly
        // sideways, and 20 degrees about (3.4, 9.4), mostly upwards.
        var finger = new PointerEvent { delta = new Vector2(sin, cos) * 10 };
        lead.OnBeginDrag(finger);
        lead.OnDrag(finger);
        lead.OnEndDrag(finger);
        Assert.Equal([isPager ? "pager" : "list"], moved);
        // Whichever list was held back during the drag, both must be usable after it.
        Assert.True(pager.enabled && inner.enabled);
    }
}
