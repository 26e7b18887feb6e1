using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;
using vuskVuduzUzizo.Scripts.Common;
using vuskVuduzUzizo.Scripts.UI;

namespace Games.Tests;

/// <summary>The screens around the brain-teasers, one after the other as a player meets them.</summary>
public class TeaserScreensTests : TeaserTest
{
    static GameDataMgr data => GameDataMgr.Instance;

    static GameObject Open(string panel) => GameObject.Find(panel);
    static string Text(string panel, string label) => Open(panel).GetComponent<BasePanel>().GetUIComponent<Label>(label).text;

    /// <summary>Clicks a button that shows, and lets animations and flying icons come to their end.</summary>
    void Click(string panel, string button, int frames = 150)
    {
        Button pressed = Open(panel).GetComponentsInChildren<Button>().Single(b => b.name == button);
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
        var result = Open("ResultPanel").GetComponent<ResultPanel>();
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
        Assert.DoesNotContain(Open("SignInPanel").GetComponentsInChildren<Button>(), b => b.name == "Btn_Get");
        Click("SignInPanel", "Btn_Return");
        Assert.True(Open("SignInPanel") == null);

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
        Button[] levels = Open("LevelPanel").GetComponentsInChildren<Button>().Where(b => int.TryParse(b.name, out _)).ToArray();
        Assert.Equal((90, 2), (levels.Length, levels.Count(level => level.interactable)));
        Click("LevelPanel", "2");
        Assert.Equal("Quiz2", Text("GamePanel", "Txt_Title"));

        // All of it is there at the next opening.
        scripts.Run("require('hub').back()");
        host.Step(5);
        scripts.Run("require('hub').play('vuduzuzizo', 1)");
        Until("the level", () => LevelMgr.Instance.curLevel != null);
        Assert.Equal((0, 2, 1, 1, 0), (data.Money, data.Bulb, data.SignCount, data.PassedIndex, data.MuteMusic));
        Assert.Empty(errors);
    }
}
