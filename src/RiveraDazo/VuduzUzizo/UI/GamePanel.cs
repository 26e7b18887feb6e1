/*
 * Runs the buttons and the hint around an open level. Open adds the event listeners, Show resets
 * the view, and clicks arrive in OnButtonClick, which goes to Leave, to GiveHint or to an advert
 * that ends in SkipLevel. The field isShowHint decides whether ReFresh shows the hint button or
 * the skip button, so ReFresh has to follow a change of it. Hide clears it, and the next Show
 * starts without the hint.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;
using vuskVuduzUzizo.Scripts.Vusk;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>The frame around a level: its number, a hint, and the ways out. Puzzles switch the component off while nothing may be pressed.</summary>
public class GamePanel : AdvertPanel
{
    static readonly Color defColor = new(0.196f, 0.196f, 0.196f), dark = new(0.2f, 0.16f, 0.28f, 0.9f);

    Label txt_Title, txt_Hint;
    Image img_Hint;
    GameObject pl_Hint;
    bool isShowHint;

    public override void InitComponents()
    {
        FindComponent<Button>();
        FindComponent<Image>();
        FindComponent<Label>();
        // The title label is reached as the first child of Img_Title, so that child has to stay
        // first.
        txt_Title = GetUIComponent<Image>("Img_Title").transform.GetChild(0).GetComponent<Label>();
        (txt_Hint, img_Hint) = (GetUIComponent<Label>("Txt_Hint"), GetUIComponent<Image>("Img_Hint"));
        pl_Hint = txt_Hint.transform.parent.gameObject;
    }

    public override void Open(object info)
    {
        base.Open(info);
        EventManager events = EventManager.Instance;
        events.AddListener(EventDefine.UPDATE_TITLE, OnUpdateTitle);
        events.AddListener(EventDefine.LEVEL_PASSED, OnLevelPassed);
        events.AddListener(EventDefine.OPEN_RESULT_PANEL, OnOpenResultPanel);
        events.AddListener(EventDefine.HIDE_Hint, HideTxtHint);
    }

    public override void Show(object info)
    {
        UIManager.Instance.Hide(UIDefine.TopBarPanel);
        OnUpdateTitle();
        pl_Hint.SetActive(isShowHint);
        ReFresh();
        SetShown("Img_Ad_Load", false);
    }

    public override void Hide(object info)
    {
        isShowHint = false;
        EventManager events = EventManager.Instance;
        events.RemoveListener(EventDefine.UPDATE_TITLE, OnUpdateTitle);
        events.RemoveListener(EventDefine.LEVEL_PASSED, OnLevelPassed);
        events.RemoveListener(EventDefine.OPEN_RESULT_PANEL, OnOpenResultPanel);
    }

    /// <summary>
    /// Hide(null) takes off three listeners even if the panel is destroyed without being hidden;
    /// HIDE_Hint, which Hide leaves on, is removed here.
    /// </summary>
    public override void OnDestroy()
    {
        base.OnDestroy();
        Hide(null);
        EventManager.Instance.RemoveListener(EventDefine.HIDE_Hint, HideTxtHint);
    }

    public void OnUpdateTitle() => txt_Title.text = I18nUtil.Get("Quiz") + GameDataMgr.Instance.LevelIndex;
    /// <summary>
    /// From here until OnOpenResultPanel, OnButtonClick drops presses, so a solved level cannot be
    /// left or skipped in between.
    /// </summary>
    public void OnLevelPassed() => enabled = false;
    public void OnOpenResultPanel() => enabled = true;

    /// <summary>Who has read the hint and is still stuck may skip the level.</summary>
    public override void ReFresh()
    {
        SetShown("Btn_Hint", !isShowHint);
        SetShown("Btn_Skip", isShowHint);
        // PlayAdvert makes this button inert, so showing it again is not enough.
        GetUIComponent<Button>("Btn_Skip").interactable = isShowHint;
        // Without a service nothing is played.
        SetShown("Img_ADS", isShowHint && ADCenter.Instance.GetDefault() is not null);
    }

    /// <summary>The level begins anew.</summary>
    public void HideTxtHint()
    {
        isShowHint = false;
        pl_Hint.SetActive(false);
        SetShown("Img_Ad_Load", false);
        ReFresh();
    }

    public override void OnButtonClick(string name)
    {
        if (!enabled) return;
        GameMgr.I.PlaySound(false, "Click", 0);
        if (name == "Btn_Return") Leave();
        if (name == "Btn_Hint") GiveHint();
        if (name == "Btn_Skip") PlayAdvert(name, SkipLevel);
    }

    static void Leave()
    {
        EventManager.Instance.TriggerEvent(EventDefine.CANCEL_LEVEL);
        GameMgr.I.HideTitle();
        UIManager.Instance.Hide(UIDefine.GamePanel);
        LevelMgr.Instance.CloseCur();
        VuduzUzizoEnter.Instance.Close();
    }

    void GiveHint()
    {
        GameDataMgr data = GameDataMgr.Instance;
        AnalysisCenter.Instance.OnLevelTip(data.LevelIndex, GameMgr.I.GetTimeCost());
        GameMgr.I.PlaySound(false, "Tips", 0);
        // Kept: nobody is refused a hint, so the count may fall below zero.
        data.Bulb--;
        LevelInfo level = data.LevelInfo;
        // For OTHER the hint is left to the listeners of SHOW_HINT, and pl_Hint is not touched
        // here; the skip button appears either way.
        if (level.hintType == HintType.OTHER) EventManager.Instance.TriggerEvent(EventDefine.SHOW_HINT);
        else ShowHint(level);
        isShowHint = true;
        ReFresh();
    }

    /// <summary>
    /// Hint serves as the text or as the resource path of the picture, depending on hintType; of
    /// the two objects only the fitting one is active.
    /// </summary>
    void ShowHint(LevelInfo level)
    {
        bool isPicture = level.hintType == HintType.IMAGE, isLight = level.Index is 9 or 61;
        pl_Hint.SetActive(true);
        img_Hint.gameObject.SetActive(isPicture);
        txt_Hint.gameObject.SetActive(!isPicture);
        txt_Hint.color = isLight ? Color.white : defColor;
        pl_Hint.GetComponent<Image>().color = isLight ? dark : Color.white;
        // The size below starts at 44 and falls by 2 until the text fits or 28 is reached, at most
        // eight steps. Starting over at 44 keeps a long hint from shrinking the next one.
        txt_Hint.text = level.Hint;
        // As large as fits: some hints are four times as long as others.
        txt_Hint.fontSize = 44;
        while (txt_Hint.fontSize > 28 && txt_Hint.preferredHeight > txt_Hint.rectangle.rect.height) txt_Hint.fontSize -= 2;
        if (isPicture) ResMgr.Instance.LoadAsync<Texture>(level.Hint, picture =>
        {
            // The load may end after the panel is destroyed, or bring no picture; both leave the
            // image alone.
            if (picture != null && img_Hint != null) img_Hint.sprite = new Sprite(picture, new Rect(0, 0, picture.width, picture.height), new Vector2(0.5f, 0.5f));
        });
    }

    public void SkipLevel(Error error)
    {
        // The level is closed and the result opened only for null, the earned reward; with an
        // error the level stays and EndAdvert reports it.
        if (error is null)
        {
            GameMgr.I.HideTitle();
            LevelMgr.Instance.CloseCur();
            UIManager.Instance.Hide(UIDefine.GamePanel);
            UIManager.Instance.OpenSafe<ResultPanel>(UIDefine.ResultPanel, UILayer.mid, null);
            AnalysisCenter.Instance.OnLevelSkip(GameDataMgr.Instance.LevelIndex, GameMgr.I.GetTimeCost());
        }
        EndAdvert(error);
    }
}
