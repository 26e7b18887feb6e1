/*
 * Shows the home screen and passes its buttons on to other panels. Show opens the top bar,
 * restarts the entry animation, refreshes the texts and decides the red dots; OnButtonClick then
 * starts a game by event or changes the panel, mostly through GoTo. The language listener lasts
 * from InitComponents to OnDestroy, so the texts also follow a change while the panel is hidden.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>Home: on with the next level, or to the list, the prizes, the shop and the settings. Red dots tell what waits there.</summary>
public class MainPanel : BasePanel
{
    public override void InitComponents()
    {
        FindComponent<Button>();
        FindComponent<Image>();
        FindComponent<Label>();
        EventManager.Instance.AddListener<LanguageType>(EventDefine.CHANGE_LANGUAGE, RefreshI18n);
    }

    public override void OnDestroy() => EventManager.Instance.RemoveListener<LanguageType>(EventDefine.CHANGE_LANGUAGE, RefreshI18n);

    public void RefreshI18n(LanguageType language)
    {
        GetUIComponent<Label>("Text_Start").text = I18nUtil.Get("Start");
        GetUIComponent<Label>("Text_Quiz").text = I18nUtil.Get("Quiz") + " " + GameDataMgr.Instance.LevelIndex;
    }

    public override void Show(object info)
    {
        UIManager.Instance.OpenImmediately<TopBarPanel>(UIDefine.TopBarPanel, UILayer.top, null);
        var animator = GetComponent<Animator>();
        animator.SetTrigger("Enter");
        animator.SetBool("Stay", false);
        RefreshI18n(ResourceLoad.CurLang);
        // A result of 0 from CheckSignIn lights the dot.
        SetShown("Img_Red_Sign", SignInPanel.CheckSignIn() == 0);
        // No entry under key 2 means no dot; otherwise the money must reach its CostCount, and an
        // equal sum is enough.
        SetShown("Img_Red_Shop", StaticPool.Get<StoreStatic>().GetByKey(2) is { } cheapest && GameDataMgr.Instance.Money >= cheapest.CostCount);
        GameDataMgr.Instance.SignTipFirstOpenEvent();
    }

    public void GameStart() => EventManager.Instance.TriggerEvent(EventDefine.START_GAME);
    public void ShowLevel() => GoTo<LevelPanel>(UIDefine.LevelPanel);

    static void GoTo<T>(string panel) where T : BasePanel
    {
        UIManager.Instance.Hide(UIDefine.MainPanel);
        UIManager.Instance.OpenSafeImmediately<T>(panel, UILayer.mid, null);
    }

    // Called by its animation.
    public void TopBarEnterAni()
    {
        // The bar may not be there, and then there is nothing to animate.
        if (UIManager.Instance.GetPanel<TopBarPanel>(UIDefine.TopBarPanel).Exists(out TopBarPanel bar)) bar.GetComponent<Animator>().SetTrigger("Enter");
    }

    /// <summary>
    /// Sets again what Show cleared: Stay is false during the entry and true from here on.
    /// </summary>
    public void StayAni()
    {
        var animator = GetComponent<Animator>();
        animator.SetBool("Stay", true);
        animator.SetBool("Red", true);
    }

    public override void OnButtonClick(string name)
    {
        if (!enabled) return;
        switch (name)
        {
            case "Btn_Start": GameStart(); break;
            case "Btn_Level": ShowLevel(); break;
            case "Btn_SignIn": GoTo<SignInPanel>(UIDefine.SignInPanel); break;
            case "Btn_Shop": GoTo<ShopPanel>(UIDefine.ShopPanel); break;
            // Opened on the top layer with the home screen left in place, unlike the panels
            // reached by GoTo.
            case "Btn_Setting": UIManager.Instance.OpenSafe<SettingPanel>(UIDefine.SettingPanel, UILayer.top, null); break;
        }
        GameMgr.I.PlaySound(false, "Click", 0);
    }
}
