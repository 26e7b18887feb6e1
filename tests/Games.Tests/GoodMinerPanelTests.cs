/*
 * Opens the claw miner's windows through the WindowShow of a loaded scene, touches their buttons
 * and checks what becomes of the money, the props and the settings. All of these live in shared
 * objects such as GI.Data, so the constructor sets money and props to known values before each
 * test, and tests that change other shared values set them at their end. Open fetches the window
 * on top, and Seconds lets animations and delayed closing run.
 */
using Engine.Testing;
using GoodMiner;
using Packer;
using Quenmoor;

namespace Games.Tests;

/// <summary>The claw miner's windows with their own templates, as the scene shows them that has a button for each.</summary>
public sealed class GoodMinerPanelTests : EngineTest
{
    readonly WindowShow show;

    public GoodMinerPanelTests() : base(new HostOptions { installFolder = ProjectContent.InstallFolder })
    {
        SettingData.Load();
        DataManager data = GI.Data;
        (data.money, data.prop1, data.prop2, data.prop3, data.prop4) = (0, 1, 1, 1, 1);
        Scenes.Load("minerwindows");
        host.Step(2);
        show = FindObject<WindowShow>();
    }

    public override void Dispose()
    {
        QuenmoorFrameworkLog.SetLogHelper(null);
        base.Dispose();
    }

    /// <summary>
    /// Takes the last panel of the list and fails if it is of another type, a derived one included.
    /// </summary>
    static T Open<T>() where T : UIMonoBehaviour => Assert.IsType<T>(GI.UIMgr.GetAllPanelList()[^1]);
    static int[] props => [GI.Data.prop1, GI.Data.prop2, GI.Data.prop3, GI.Data.prop4];

    /// <summary>
    /// Counts 60 steps to a second and drops a part of a step, so 0.5 gives 30.
    /// </summary>
    void Seconds(float seconds) => host.Step((int)(seconds * 60));

    [Fact]
    public void A_result_reports_before_the_game_closes_and_counts_once()
    {
        var told = new List<string>();
        // Some messages come without values, here null, which leaves "Close " with nothing behind
        // the blank.
        GoldMinerEnter.Instance.Open(2, GoldMinerEnter.Instance.resourceLoader, (message, values) => told.Add(message + " " + string.Join(" ", values ?? [])));
        Expect("goldminerenter");
        show.ShowSuccess();
        var won = Open<SuccessPanel>();
        Assert.Equal(("650", CurState.End), (won.baseMoneyText.text, GI.Data.CurState));
        won.freeReceiveBtn.onClick.Invoke();
        // The second touch must not pay again: the money stays at 650.
        won.freeReceiveBtn.onClick.Invoke();
        Assert.Equal(650, GI.Data.money);
        show.ShowFail();
        Open<FailPanel>().TryAnginBtn.onClick.Invoke();
        Assert.Equal(["Finish True 51", "Close ", "Finish False 51", "Close "], told);
        Seconds(0.5f);
        Assert.Empty(FindObjects<UIMonoBehaviour>());
    }

    [Fact]
    public void Prizes_are_handed_over_and_unknown_ones_give_nothing()
    {
        // A prize is a kind, an item and an amount. With 2, 3, 2 the third prop grows by two, from
        // 1 to 3; kind 1 pays money. There is no fifth prop, so 2, 5, 1 shows an empty text and
        // changes nothing.
        void Give(params int[] prize) => GI.UIMgr.Create(PrefabConfig.RewardPanel_path, prize, PanelMaskMode.None, null);
        Give(2, 3, 2);
        Assert.Equal(("luck3", "x2", 3), (Open<RewardPanel>().icon.sprite.name, Open<RewardPanel>().numText.text, GI.Data.prop3));
        Give(1, 4, 1000);
        Assert.Equal(("luck7", 1000), (Open<RewardPanel>().icon.sprite.name, GI.Data.money));
        Give(2, 5, 1);
        Assert.Equal(("", 1000), (Open<RewardPanel>().numText.text, GI.Data.money));
        Assert.Equal([1, 1, 3, 1], props);
    }

    [Fact]
    public void The_shop_sells_only_what_can_be_paid()
    {
        GI.Data.money = 300;
        show.ShowShop(2);
        var shop = Open<BuyPropPanel>();
        Assert.Equal("400", shop.priceText.text);
        // The price is 400 and there are 300, so an alert opens and both money and prop stay as
        // they were. The first prop then takes 200 and leaves 100.
        shop.moneyGetBtn.onClick.Invoke();
        Assert.Equal("not enough money", Open<Alert>().info.text);
        Assert.Equal((300, 1), (GI.Data.money, GI.Data.prop2));
        show.ShowShop(1);
        Open<BuyPropPanel>().moneyGetBtn.onClick.Invoke();
        Assert.Equal((100, 2), (GI.Data.money, GI.Data.prop1));
        // Long enough for the alert and the shop windows to go without a touch on any close
        // button.
        Seconds(2.6f);
        Assert.Empty(FindObjects<UIMonoBehaviour>());
    }

    [Fact]
    public void The_wheel_stops_at_the_prize_that_it_gives()
    {
        // Only the last sector can come.
        GI.Data.branch1 = [0, 0, 0, 0, 0, 0, 0, 1];
        show.ShowWheel();
        var wheel = Open<LucklySpinPanel>();
        Transform table = wheel.turnTable.GetChild(0);
        for (int spin = 1; spin <= 2; spin++)
        {
            wheel.spin1.onClick.Invoke();
            // A touch on the other button while the wheel turns must not start or pay a second
            // spin.
            wheel.spin2.onClick.Invoke();
            // The prize is due about three seconds after the touch: at 2.9 the money has not
            // changed, and at 3.1 it has grown by 1000.
            Seconds(2.9f);
            Assert.Equal(1000 * (spin - 1), GI.Data.money);
            Seconds(0.2f);
            Assert.Equal(1000 * spin, GI.Data.money);
            // Eight sectors of 45 degrees each put the last, at index 7, at 7 * 45 = 315.
            Assert.Equal(315, table.localEulerAngles.z, 0.1f);
            Assert.Same(wheel.rewardRoot, Open<RewardPanel>().transform.parent);
        }
        // Each prize is logged as a warning with its kind, item and amount; these two are counted
        // and taken out of the list.
        Assert.Equal(2, warnings.RemoveAll(warning => warning == "大分类：1，小分类：3，数量：1000"));
        GI.Data.branch1 = [100, 100, 100, 100, 100, 100, 100, 100];
    }

    [Fact]
    public void The_settings_show_and_keep_what_is_switched()
    {
        GI.AudioMgr.OpenEffectAudio = false;
        Visrator.Instance.IsOn = true;
        show.ShowSettings();
        var settings = Open<SettingPanel>();
        Assert.Equal((true, false, true), (settings.toggle1.isOn, settings.toggle2.isOn, settings.toggle3.isOn));
        // The knobs slide to their sides, so their places are read only after the movement.
        Seconds(0.5f);
        Assert.Equal((55, -55), (Knob(settings.toggle1), Knob(settings.toggle2)));
        settings.toggle1.isOn = settings.toggle3.isOn = false;
        Seconds(0.5f);
        Assert.Equal(-55, Knob(settings.toggle1));
        Assert.Equal((false, false), (GI.AudioMgr.OpenBGMAudio, Visrator.Instance.IsOn));
        Visrator.Instance.IsOn = true;
        settings.closeBtn.onClick.Invoke();
        Seconds(0.5f);
        Assert.Null(FindObject<SettingPanel>());

        static int Knob(Toggle toggle) => (int)MathF.Round(toggle.transform.Find("Knob").localPosition.x);
    }

    [Fact]
    public void Questions_answer_by_the_button_that_was_touched()
    {
        var told = new List<string>();
        void Ask(Func<AlertOK, Button> touched)
        {
            AlertManager.Instance.AlertOkAndCancel("Dig deeper?", () => told.Add("ok"), () => told.Add("cancel"));
            var box = Open<AlertOK>();
            // A question with two answers shows okBtn1 beside the cancel button and hides okBtn.
            Assert.Equal((false, true, true), (box.okBtn.gameObject.activeSelf, box.okBtn1.gameObject.activeSelf, box.cancelBtn.gameObject.activeSelf));
            touched(box).onClick.Invoke();
            // Comes after the question is answered and must not count, not even when cancel was
            // the first touch.
            box.cancelBtn.onClick.Invoke();
            Seconds(0.5f);
        }
        Ask(box => box.cancelBtn);
        Ask(box => box.okBtn1);
        Assert.Equal(["cancel", "ok"], told);
        Assert.Equal(0, GI.UIMgr.AlertCanvasTransform.childCount);

        // Short texts have a wide board all the same, and long ones end at the screen.
        float Width(string text) => ((Rectangle)((Alert)AlertManager.Instance.Show(text)).background.transform).sizeDelta.x;
        Assert.Equal((500, Screen.width * 0.56f), (Width("Gold!"), Width(new string('金', 40))));
    }

    [Fact]
    public void The_circle_lies_around_its_target()
    {
        show.ShowCircle();
        var place = (Rectangle)show.treasure.transform;
        Material drawn = CircleGuidance.instance.GetComponent<Image>().material;
        Vector4 middle = drawn.GetVector("_Center");
        // Both sides are floats from different sums, so the shader's value is rounded before an
        // exact comparison.
        Assert.Equal((place.anchoredPosition.x, place.anchoredPosition.y), (MathF.Round(middle.x, 2), MathF.Round(middle.y, 2)));
        // The radius is half the target's diagonal, so the circle passes through its corners: a
        // target of 60 by 80 gets 50.
        Assert.Equal(place.sizeDelta.magnitude / 2, drawn.GetFloat("_Slider"), 0.01f);
    }
}
