/*
 * Runs the dialog around the boxes: it counts the opened ones, shows the keys that are left, and
 * chooses between offering a film and letting the player go. BoxGroup reports the drawn award
 * through HeightestAwardCtr, before a box is opened. BoxItem raises OnOpenBoxAction after each
 * opening, which counts the box and redraws. The boxes share isBoxPointDown: the one that opens
 * sets it and clears it at its end, so that two don't open at once.
 */
namespace RunAndShootEnter;

/// <summary>Nine boxes, one key for each. The best award is shown above them.</summary>
public class BoxDlg : PopUp
{
    const int Boxes = 9;

    public Label goldText;
    public GameObject[] keyGo;
    public GameObject keyControlGo, vedioButtonGo, homeButtonGo;

    /// <summary>The best award: a body, gold, or a trail.</summary>
    public GameObject skinGo, goldAwardGo, trailGo;
    public Label awardGoldText;
    GameObject mode;

    /// <summary>A box has opened.</summary>
    public Action OnOpenBoxAction;

    /// <summary>One is opening.</summary>
    public bool isBoxPointDown;
    public int openBoxNumber;

    public override void OnEnable()
    {
        (isBoxPointDown, openBoxNumber) = (false, 0);
        // Needs the count to be 0 already: with nine left from the last visit it would show the
        // dialog as done.
        Refresh();
        // Paired with the removal in OnDisable. Without that, a second showing would count each
        // box twice.
        OnOpenBoxAction += KeyChangeFollowOpenBox;
        base.OnEnable();
    }

    public override void OnDisable() => OnOpenBoxAction -= KeyChangeFollowOpenBox;

    public void Refresh()
    {
        int keys = CurrencyMgr.Instance.GetKey;
        for (int i = 0; i < keyGo.Length; i++) keyGo[i].SetActive(i < keys);
        bool isDone = openBoxNumber >= Boxes;
        // With 2 keys and 4 boxes open only the keys show; with 0 keys the film and home buttons;
        // with 9 open only the home button, whatever keys are left.
        keyControlGo.SetActive(keys > 0 && !isDone);
        vedioButtonGo.SetActive(keys < 1 && !isDone);
        // With keys left and no box for them he would be caught.
        homeButtonGo.SetActive(keys < 1 || isDone);
        goldText.text = Common.ConvertIntToString(CurrencyMgr.Instance.GetGold);
    }

    public void KeyChangeFollowOpenBox()
    {
        openBoxNumber++;
        Refresh();
    }

    public void HeightestAwardCtr(int indexId, int type, int goldNumber)
    {
        goldAwardGo.SetActive(type == (int)AwardType.Gold);
        skinGo.SetActive(type == (int)AwardType.PlayMode);
        trailGo.SetActive(type == (int)AwardType.Trailing);
        awardGoldText.text = Common.ConvertIntToString(goldNumber);
        if (type == (int)AwardType.PlayMode) CreateModeWithLoots(indexId);
        else if (type == (int)AwardType.Trailing) trailGo.GetComponent<Image>().sprite = Exhibit.TrailIcon(indexId);
    }

    public void CreateModeWithLoots(int index)
    {
        Exhibit.Put(ref mode, Exhibit.Body(index), skinGo.transform);
        mode.GetComponent<AvatarControl>().MaterialControl(true);
    }

    /// <summary>Now and then a body or trail is offered.</summary>
    public void OpenDlg()
    {
        if (!GameNodeMgr.Instance.IsFullIntitalTime()) return;
        SkinMgr skins = SkinMgr.Instance;
        if (skins.GetNotUnlockPlayMode(SkinBaseItem.GetSkinType.Vedio).Count + skins.GetNotUnlockTrailing(SkinBaseItem.GetSkinType.Vedio).Count > 0)
            UIMgr.Instance.ShowDlg(UIDlgId.VictoryVedioDlg);
        // Set even when there was nothing left to offer.
        GameNodeMgr.Instance.OnTrialTime = KeptTime.now;
    }

    public void Btn_OnVedioGetThreeKeyClick() => SDKControl.Instance.ShowAd(AdType.VIDEO, "4", CallBack);

    public void CallBack(bool isSuccess)
    {
        // Comes before the check, so that a film that failed doesn't leave the game at another
        // speed.
        Clock.timeScale = 1;
        if (!isSuccess) return;
        CurrencyMgr.Instance.AddCurrency(CurrencyType.Key, 3);
        Refresh();
        Log.Info("看广告获取钥匙...........");
        Click();
    }

    public void Btn_OnGoBackMainWindowClick()
    {
        Click();
        UIAnimaPool_2.Instance.CreateGoldEffect();
        ActionMgr.Instance.OnRefreshKeyImageAction?.Invoke();
        Shut();
    }
}
