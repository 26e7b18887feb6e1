using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;
using vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;
using vuskVuduzUzizo.Scripts.Common;
using vuskVuduzUzizo.Scripts.UI;
using vuskVuduzUzizo.Scripts.Vusk;

namespace Games.Tests;

/// <summary>The screens around the brain-teasers, one after the other as a player meets them.</summary>
public class VuduzUzizoScreensTests : VuduzUzizoTest
{
    static GameDataMgr data => GameDataMgr.Instance;

    static GameObject Shown(string panel) => GameObject.Find(panel);
    static string Text(string panel, string label) => Shown(panel).GetComponent<BasePanel>().GetUIComponent<Label>(label).text;

    /// <summary>Clicks a button that shows, and lets animations and flying icons come to their end.</summary>
    void Click(string panel, string button, int frames = 150)
    {
        Button pressed = Shown(panel).GetComponentsInChildren<Button>().Single(b => b.name == button);
        Assert.True(pressed.IsInteractable());
        InGame(pressed.onClick.Invoke);
        host.Step(frames);
    }

    [Fact]
    public void A_reward_is_paid_once_and_leads_home_to_prizes_shop_and_settings()
    {
        Open(template: 90);
        Click("GamePanel", "Btn_Hint");
        Assert.Equal(data.LevelInfo.Hint, Text("GamePanel", "Txt_Hint"));
        Assert.Equal(-1, data.Bulb);
        Solve(() => Press("Elephant"));

        // 20 coins, three times as many after an advert; the same button pressed once more pays nothing.
        var result = Shown("ResultPanel").GetComponent<ResultPanel>();
        InGame(() =>
        {
            result.OnButtonClick("Btn_GetDouble");
            result.OnButtonClick("Btn_Get");
        });
        host.Step(120);
        Assert.Equal((60, 1), (data.Money, data.PassedIndex));

        // Once a day the way home leads to the prizes.
        Click("ResultPanel", "Btn_Home");
        Assert.Equal(2, data.LevelIndex);
        Click("SignInPanel", "Btn_GetDouble");
        Assert.Equal((1, 1), (data.Bulb, data.SignCount));
        Assert.DoesNotContain(Shown("SignInPanel").GetComponentsInChildren<Button>(), b => b.name == "Btn_Get");
        Click("SignInPanel", "Btn_Return");
        Assert.True(Shown("SignInPanel") == null);

        Click("MainPanel", "Btn_Shop");
        Click("ShopPanel", "Btn_GetByMoney3");
        Assert.Equal((60, 1), (data.Money, data.Bulb));
        // What was paid arrives, also when the shop is left at once.
        Click("ShopPanel", "Btn_GetByMoney2", frames: 5);
        Click("ShopPanel", "Btn_Close");
        Assert.Equal((0, 2), (data.Money, data.Bulb));

        Click("MainPanel", "Btn_Setting");
        Click("SettingPanel", "Btn_Chinese");
        Assert.Equal("开始", Text("MainPanel", "Text_Start"));
        Click("SettingPanel", "Btn_English");
        Click("SettingPanel", "Btn_Music");
        Assert.Equal((LanguageType.en_us, 0), (ResourceLoad.CurLang, data.MuteMusic));
        Click("SettingPanel", "Btn_Close");

        Click("MainPanel", "Btn_Level");
        Button[] levels = Shown("LevelPanel").GetComponentsInChildren<Button>().Where(b => int.TryParse(b.name, out _)).ToArray();
        Assert.Equal((90, 2), (levels.Length, levels.Count(level => level.interactable)));
        // The prizes have shown themselves today.
        Click("LevelPanel", "Btn_Return");
        Assert.True(Shown("SignInPanel") == null);
        Click("MainPanel", "Btn_Level");
        Click("LevelPanel", "2");
        Assert.Equal("Quiz2", Text("GamePanel", "Txt_Title"));

        // All of it is there at the next opening.
        Leave();
        host.Step(5);
        Open("vuduzuzizo");
        Assert.Equal((0, 2, 1, 1, 0), (data.Money, data.Bulb, data.SignCount, data.PassedIndex, data.MuteMusic));
        Assert.Empty(errors);
    }

    /// <summary>Plays each advert until the test says how it ended.</summary>
    class Adverts : ADSDK;

    /// <summary>Presses a button that asks for an advert, and ends that advert.</summary>
    void Watch(string panel, string button, bool toItsEnd)
    {
        Click(panel, button, frames: 5);
        Assert.NotNull(Shown("AdMaskPanel"));
        InGame(() => ADCenter.Instance.CallDidGameRewardADEvent(ADCenter.ADEvent.CallFinish, toItsEnd ? null : new Error { Code = 3 }, false));
        host.Step(150);
        Assert.True(Shown("AdMaskPanel") == null);
        if (!toItsEnd) Click("AdFailPanel", "Btn_Sure", frames: 2);
        Assert.True(Shown("AdFailPanel") == null);
    }

    [Fact]
    public void Only_an_advert_that_was_seen_skips_a_level_or_multiplies_a_reward()
    {
        ADCenter.Instance.AddSDK(new Adverts());
        try
        {
            Open(template: 90);
            Click("GamePanel", "Btn_Hint");
            Watch("GamePanel", "Btn_Skip", toItsEnd: false);
            Assert.NotNull(LevelMgr.Instance.curLevel);
            // Begun anew the level offers it again.
            InGame(VuduzUzizoEnter.Instance.Reset);
            host.Step(30);
            Click("GamePanel", "Btn_Hint");
            Watch("GamePanel", "Btn_Skip", toItsEnd: true);

            host.Step(200);
            Watch("ResultPanel", "Btn_GetDouble", toItsEnd: false);
            Assert.Equal((0, 0), (data.Money, data.PassedIndex));
            Click("ResultPanel", "Btn_Get");
            Assert.Equal((20, 1), (data.Money, data.PassedIndex));

            Click("ResultPanel", "Btn_Replay");
            Assert.Equal((1, "Level90(Clone)"), (data.LevelIndex, LevelMgr.Instance.curLevel.name));
            Solve(() => Press("Elephant"));
            host.Step(300);
            Click("ResultPanel", "Btn_Get");
            Click("ResultPanel", "Btn_Next");
            Assert.Equal((2, "Quiz2", false), (data.LevelIndex, Text("GamePanel", "Txt_Title"), RiveraDazo.Kits.AgainButton.isOver));

            // The wall hears of it, also when the next one is begun anew and left.
            InGame(VuduzUzizoEnter.Instance.Reset);
            Leave();
            host.Step(5);
            Assert.Equal((1, 0), (Preferences.GetInt("won riveradazo/vuduzuzizo 1"), Preferences.GetInt("won riveradazo/vuduzuzizo 2")));
            Assert.Empty(errors);
        }
        finally { ADCenter.Instance.Destroy(); }
    }

    [Fact]
    public void After_the_seventh_day_the_prizes_begin_anew()
    {
        Open(template: 90);
        InGame(() =>
        {
            data.SignCount = 6;
            UIManager.Instance.OpenImmediately<MainPanel>("MainPanel", UILayer.mid, null);
        });
        int[] Taken() => Enumerable.Range(1, 7).Where(day => Shown("SignInPanel").GetComponentsInChildren<Transform>().Any(t => t.name == "Img_check" && t.parent.name == "Img_Item" + day)).ToArray();
        Assert.Equal([1, 2, 3, 4, 5, 6], Taken());
        Click("SignInPanel", "Btn_Get", frames: 10);
        Assert.Equal([1, 2, 3, 4, 5, 6, 7], Taken());
        host.Step(300);
        Assert.Equal(5, data.Bulb);
        // The client may begin the level anew also while the player is at home.
        InGame(VuduzUzizoEnter.Instance.Reset);
        Assert.True(Shown("SignInPanel") == null && Shown("GamePanel") != null);
        Assert.Empty(errors);
    }
}
