namespace LastPiecesEnter;

/// <summary>The bar at the top of both windows: this level and the next, how far it is, and the gold.</summary>
public class TopProxy : Component
{
    const float ANIM_TIME = 0.2f;

    Label txtStart, txtNext;
    Image imgFill;
    AnimText txtGold;

    /// <summary>In place of the next level, where there is none.</summary>
    GameObject star;

    /// <summary>The highest progress so far. The bar never goes back.</summary>
    float tempValue;

    public void Init()
    {
        txtStart = Util.GetChildControl<Label>(gameObject, "Level/txtStartLv");
        txtNext = Util.GetChildControl<Label>(gameObject, "Level/txtEndLv");
        star = transform.Find("Level/star").gameObject;
        imgFill = Util.GetChildControl<Image>(gameObject, "Level/PointRoot/imgFill");
        txtGold = Util.GetChildControl<AnimText>(gameObject, "Gold/txtGold");
    }

    public void OnOpen()
    {
        tempValue = 0;
        txtStart.text = string.Format("{0}", LevelMgr.Instance.CurLevel);
        txtNext.text = string.Format("{0}", LevelMgr.Instance.CurLevel + 1);
        star.SetActive(LevelMgr.Instance.IsLastLevel);
        txtNext.gameObject.SetActive(!star.activeSelf);
        txtGold.SetTarget(CurrencyMgr.Instance.CurrentGold);
        imgFill.fillAmount = 0;
        Listen(true);
    }

    public void OnClose()
    {
        Listen(false);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.GoldChange, OnGoldChange), (SendType.RestartGame, OnRestartGame),
        (SendType.LevelProgressChange, OnLevelProgressChange));

    void OnGoldChange(object[] _) => txtGold.SetTarget(CurrencyMgr.Instance.CurrentGold);
    void OnRestartGame(object[] _) => tempValue = 0;

    void OnLevelProgressChange(object[] _objs)
    {
        float progress = (float)_objs[0];
        if (progress <= tempValue) return;
        tempValue = progress;
        imgFill.TweenFill(progress, ANIM_TIME);
    }
}
