/*
 * Tests the texts that float up over actors: shortening of numbers, lifetime, reuse of a running
 * text, and pooling. The constructor builds the template hierarchy FloatText, Tween, Text and
 * three styles, and activates the layer last. Show starts a text and returns its id, by which
 * FindFloatText gets it until its time is over. Clear returns objects to the pools, and the next
 * Show must find them as if new.
 */
using Engine.Testing;
using Ostrel.Battle;

namespace Battle.Tests;

public class FloatTextTests : EngineTest
{
    public override void Dispose()
    {
        // These entries must be gone before the base class disposes, so that only unexpected
        // errors are left for it.
        errors.RemoveAll(static e => e.Contains("BattleHudManager", StringComparison.Ordinal)); // This stage has no bars.
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    readonly BattleFloatTextManager texts;
    readonly Transform anchor = new GameObject("Anchor").transform;

    public FloatTextTests()
    {
        var hub = new GameObject("Stage").AddComponent<BattleComponentHub>();
        hub.battleCamera = new GameObject("Camera").AddComponent<Camera>();
        var layer = new GameObject("Texts", typeof(Rectangle));
        // The layer stays inactive until the styles are assigned, so the manager wakes with them
        // already there.
        layer.SetActive(false);
        layer.transform.SetParent(hub.transform, false);
        Transform parent = layer.transform;
        foreach (string name in new[] { "FloatText", "Tween", "Text" })
        {
            Transform made = new GameObject(name, typeof(Rectangle)).transform;
            made.SetParent(parent, false);
            parent = made;
        }
        parent.gameObject.AddComponent<RichLabel>().outlineWidth = 0.3f;
        texts = layer.AddComponent<BattleFloatTextManager>();
        texts.styles = new BattleFloatTextStyleCollection
        {
            styles = [Style("plain", new()), Style("buff", new()), Style("held", new() { durationType = BattleFloatTextStyle.AnimationDuration.FixedTime, duration = 3 })],
        };
        texts.styles.styles[1].type = TextType.buff;
        texts.styles.OnEnable();
        layer.SetActive(true);
        host.Step(1);
    }

    static BattleFloatTextStyle Style(string name, BattleFloatTextStyle.AnimationInfo info) => new() { styleName = name, animation = new Clip { length = 1 }, animationInfo = info };

    int Show(string style, string text = "-5", float delay = 0, BattleFloatText again = null, string colors = null) =>
        texts.FloatText(style, text, anchor, delay, false, Vector2.zero, null, again, null, -1, colors);

    /// <summary>
    /// Up to 99999 a number stays whole; above that it is cut, not rounded: 123456 becomes 123K. M
    /// begins only beyond 1000000, which is still 1000K. The text must start with a sign, but then
    /// a number in brackets is shortened too.
    /// </summary>
    [Theory]
    [InlineData("-99999", "-99999")]
    [InlineData("-123456", "-123K")]
    [InlineData("+  250000", "+  250K")]
    [InlineData("+1000000", "+1000K")]
    [InlineData("+1000001", "+1M")]
    [InlineData("+1.5", "+1")]
    [InlineData("x123456", "x123456")]
    [InlineData("+100000 (100000)", "+100K (100K)")]
    public void Signed_numbers_are_shortened(string text, string shown)
    {
        List<double> numbers = null;
        Assert.Equal(shown, texts.FormatByUnits(text, ref numbers));
    }

    [Theory]
    [InlineData("plain", 0, 1)]
    [InlineData("plain", 0.5f, 1.5f)]
    [InlineData("held", 0, 3)]
    public void A_text_lives_as_long_as_its_style_says(string style, float delay, float seconds)
    {
        int id = Show(style, delay: delay);
        // A delayed text exists at once and can be found, but its root stays hidden until the
        // delay is over.
        Assert.Equal(delay == 0, texts.FindFloatText(id).root.activeSelf);
        // Two frames before the end the text is still there; four frames after it is gone. The
        // delay adds to the lifetime: 0.5 + 1 = 1.5 s.
        host.Step((int)(seconds * 60) - 2);
        Assert.True(texts.FindFloatText(id).root.activeSelf);
        host.Step(6);
        Assert.Null(texts.FindFloatText(id));
    }

    [Fact]
    public void A_row_of_hits_keeps_one_text()
    {
        int id = Show("plain");
        host.Step(50);
        Assert.Equal(id, Show("plain", "-10", again: texts.FindFloatText(id)));
        // 100 frames in all exceed the lifetime of 60, so the text survives only because the
        // second hit restarted it under the same id.
        host.Step(50);
        Assert.Equal("-10", texts.FindFloatText(id).animated.GetComponentInChildren<RichLabel>().text);
        Assert.Single(texts.textList);
    }

    [Fact]
    public void Objects_come_back_as_new_and_none_is_lost()
    {
        // Tabs separate the parts of one text: two styles, two strings, two sets of colors. The
        // first part gets an outline of 0.4 and the second none, so neither keeps the template's
        // 0.3.
        Show("buff\tbuff", "burn\tfreeze", colors: "ffffff-ffcc00-402000\t");
        GameObject shown = texts.textList.First.Value.root;
        Assert.Equal([0.4f, 0f], shown.GetComponentsInChildren<RichLabel>().Select(label => label.outlineWidth));
        // A battle is cleared while a text still shows.
        texts.Clear();
        Assert.Empty(texts.textList);

        Show("nobody knows");
        Expect("can not find style:nobody knows");
        // The failed call must not cost anything: the root and the additional text are both still
        // in their pools.
        Assert.Equal((1, 1), (texts.goPools.Count, texts.textPools.Count));
        Show("plain");
        Assert.True(texts.textList.First.Value.root == shown);
        // The reused root has lost the second label, and the outline is back at the template's
        // value.
        RichLabel only = Assert.Single(shown.GetComponentsInChildren<RichLabel>());
        Assert.Equal(0.3f, only.outlineWidth);
        texts.Clear();
        Show("buff\tbuff", "burn\tfreeze");
        Assert.Equal(2, shown.GetComponentsInChildren<RichLabel>(true).Length);
        texts.Clear();

        // The curve moves the animated child to 50. The plain style has no such curve, so the
        // child is at 0 afterwards only if its position is reset on reuse.
        texts.styles.GetStyleByName("held").animation.tracks.Add(new ClipTrack { field = "at.y", curve = Curve.Linear(0, 50, 1, 80) });
        Show("held");
        host.Step(1);
        Assert.Equal(50, shown.transform.GetChild(0).localPosition.y);
        texts.Clear();
        Show("plain");
        Assert.Equal(0, shown.transform.GetChild(0).localPosition.y);

        // It hung on bars that are gone; the others play on.
        int next = Show("plain");
        // Destroying one root from outside must drop just that entry from the list and not stop
        // the update of the next.
        Destroy(shown);
        host.Step(5);
        Assert.Equal(next, Assert.Single(texts.textList).uuid);
    }
}
