using Dovvin.GOP;
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests.Tools;

public sealed class DeveloperToolTests : EngineTest
{
    [Fact]
    public void Layouts_go_on_top_of_the_one_that_always_holds()
    {
        var screen = new GameObject("Screen").AddComponent<UILayoutTool>();
        var title = (Rectangle)new GameObject("Title", typeof(Rectangle), typeof(Label)).transform;
        title.SetParent(screen.transform);
        var label = title.GetComponent<Label>();
        (label.fontSize, label.alignment, title.sizeDelta) = (30, Alignment.LowerRight, new Vector2(200, 50));
        screen.uiLayoutDataNormal.listLayoutData = [new UILayoutItemData("Title", title), new UILayoutItemData { strGameObjectPath = "gone" }];
        Assert.True(screen.AddLayout(GameLanguageType.ZH));
        Assert.False(screen.AddLayout(GameLanguageType.ZH));
        label.fontSize = 44;
        screen.arrUiLayoutData[0].listLayoutData = [new UILayoutItemData("Title", title)];
        (label.fontSize, label.alignment) = (1, Alignment.UpperLeft);

        screen.ShowLayoutByKey("zh", 0);
        Assert.Equal((44, Alignment.LowerRight, false), (label.fontSize, label.alignment, screen._isUseNormal));
        Assert.Equal(new Vector2(200, 50), title.sizeDelta);
        screen.ShowLayoutByKey("zh", 2);
        Assert.Equal((30, true), (label.fontSize, screen._isUseNormal));
        Assert.True(screen.DeleteItem("Normal", "gone") && screen.DeleteLayout("Zh"));
    }

    [Fact]
    public void A_tap_code_must_be_quick_and_right()
    {
        var secret = new DebugSecret([1, 3, 2]);
        bool Tap(int third, int framesAfter = 2)
        {
            Vector2 place = new(Screen.width * (third - 0.5f) / 3, 100);
            Input.Inject(new InputEvent(InputEvent.Kind.Press, place));
            host.Step(1);
            secret.Check();
            Input.Inject(new InputEvent(InputEvent.Kind.Release, place));
            bool matched = false;
            for (int i = 0; i < framesAfter; i++)
            {
                host.Step(1);
                matched = secret.Check();
            }
            return matched;
        }
        Assert.False(Tap(1) || Tap(2) || Tap(3, 80));
        Assert.False(Tap(2) || Tap(2));
        Assert.True(!Tap(1) && !Tap(3) && Tap(2));
        secret.Reset();
        Assert.False(secret.IsChecked());
    }

    [Fact]
    public void Scenery_varies_within_its_limits()
    {
        var randomizer = new GameObject("Randomizer").AddComponent<GORandomizer>();
        var tree = new GameObject("Tree");
        randomizer.RandomizeTransform(tree, Vector3.up, false);
        Assert.Equal((Vector3.zero, Vector3.one), (tree.transform.position, tree.transform.localScale));
        (randomizer.randomPosition, randomizer.randomRotation, randomizer.fixRotationStep) = (true, true, new Vector3(0, 90, 0));
        for (int i = 0; i < 20; i++)
        {
            Vector3 before = tree.transform.position;
            randomizer.RandomizeTransform(tree, Vector3.up, false);
            Vector3 moved = tree.transform.position - before;
            Assert.True(moved.y == 0 && System.Math.Abs(moved.x) <= 1.001f && System.Math.Abs(moved.z) <= 1.001f);
            Assert.Equal(0, System.Math.Round(tree.transform.eulerAngles.y) % 90);
        }
        var removed = new PaintAction(tree, PaintAction.ActionType.Removed);
        tree.transform.position = Vector3.zero;
        tree.SetActive(false);
        removed.Undo(false);
        Assert.True(tree.activeSelf && tree.transform.position == removed.positions[0]);
    }

    [Fact]
    public void Objects_are_switched_in_turn()
    {
        var switcher = new GameObject("Switch").AddComponent<QieQie>();
        switcher.gos = Enumerable.Range(0, 3).Select(i => new GameObject("part " + i)).ToArray();
        switcher.isKeepOne = true;
        string[] seen = Enumerable.Range(0, 6).Select(_ =>
        {
            switcher.Change();
            return string.Concat(switcher.gos.Select(g => g.activeSelf ? '1' : '0'));
        }).ToArray();
        Assert.Equal(["100", "010", "001", "000", "111", "100"], seen);
    }

    [Fact]
    public void Scripts_can_be_tried_apart_from_the_game()
    {
        var holder = new GameObject("Trial");
        holder.SetActive(false);
        var trial = holder.AddComponent<LuaBehaviourInEditor>();
        trial.injections = [new Injection { name = "target", value = holder }];
        (trial.startWhenPlay, trial.Script) = (true, "target.name = 'Done' own = 1");
        holder.SetActive(true);
        host.Step(2);
        Assert.Equal("Done", holder.name);
        Assert.Equal(true, trial.ExeScript("return own == nil")[0]);
    }
}
