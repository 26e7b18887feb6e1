/*
 * Shows below a skin page the one way to get what the page still lacks, or that it lacks nothing.
 * SetSkinType has to come first, as it stores the page and the price that the buttons work with;
 * ButtonInit then picks the object to show, and Refresh the look of the buy button. Gold and films
 * both end in the page's RandomBuySkin, after which ButtonInit looks again at what is left.
 */
namespace RunAndShootEnter;

/// <summary>Below the pages: how to come by what is missing on this one.</summary>
public class UnlockBtn : Component
{
    const int BodyPrice = 1500, TrailPrice = 750;

    public Label payText;
    public GameObject randomBtn;

    /// <summary>There is not enough gold, or there is.</summary>
    public Sprite[] btnSprites;
    public GameObject vedioGo, boxGo, bossGo, fullGo;
    public SkinDlg _skinDlg;
    SkinItemGroup itemGroup;
    int payNumber = 2000;
    bool isAllUnlock;

    public override void OnEnable() => ActionMgr.Instance.OnChangeSkinRefreshAction += OnChange;
    public override void OnDisable() => ActionMgr.Instance.OnChangeSkinRefreshAction -= OnChange;

    /// <summary>The lottery may have given the last one.</summary>
    void OnChange()
    {
        // The event may come before a page is set, and ButtonInit would fail on null.
        if (itemGroup != null) ButtonInit();
    }

    public void SetSkinType(SkinItemGroup page)
    {
        itemGroup = page;
        payNumber = page.itemSkinType == SkinBaseItem.SkinType.PlayBody ? BodyPrice : TrailPrice;
        payText.text = Common.ConvertIntToString(payNumber);
        ButtonInit();
        Refresh();
    }

    public void ButtonInit()
    {
        isAllUnlock = itemGroup.GetNotUnlockList().Count == 0;
        // While something is missing, at most one of the four shows; when nothing is, only fullGo
        // does.
        void Show(GameObject one, SkinBaseItem.GetSkinType way) => one.SetActive(!isAllUnlock && itemGroup.itemGetType == way);
        Show(randomBtn, SkinBaseItem.GetSkinType.GoldBuy);
        Show(vedioGo, SkinBaseItem.GetSkinType.Vedio);
        Show(boxGo, SkinBaseItem.GetSkinType.Box);
        Show(bossGo, SkinBaseItem.GetSkinType.Boss);
        fullGo.SetActive(isAllUnlock);
    }

    public void Refresh()
    {
        _skinDlg.Refresh();
        // Gold equal to the price is enough: for a trail, 750 gold shows sprite 1 and 749 shows
        // sprite 0.
        randomBtn.GetComponent<Image>().sprite = btnSprites[CurrencyMgr.Instance.GetGold < payNumber ? 0 : 1];
    }

    public void Btn_OnRandomBuyClick()
    {
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        itemGroup.RandomBuySkin(payNumber);
        ButtonInit();
        Refresh();
    }

    public void Btn_OnVedioSkinClick()
    {
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        if (itemGroup.itemSkinType != SkinBaseItem.SkinType.Gun) SDKControl.Instance.ShowAd(AdType.VIDEO, itemGroup.itemSkinType == SkinBaseItem.SkinType.Trailing ? "6" : "5", CallBack);
    }

    public void CallBack(bool isSuccess)
    {
        // Stands before the check, so that time also runs again after a film that failed.
        Clock.timeScale = 1;
        if (!isSuccess) return;
        itemGroup.RandomBuySkin(0);
        ButtonInit();
    }
}
