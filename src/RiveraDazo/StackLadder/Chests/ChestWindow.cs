/*
 * Shows a round of chests with the keys left for them. OnPreOpen finds the controls, fills the
 * chests and draws the keys; after that Update lets the chests hop and messages do the rest.
 * OpenChest goes on to the chest with that id, and NewChestKey redraws the keys. The number of
 * keys is always read from LevelRewardMgr, and the chest views are made once and used again at
 * later openings.
 */
namespace StackLadderEnter;

/// <summary>Nine chests and three keys. Kept: nothing opens it.</summary>
public class ChestWindow : BaseWindowWrapper<ChestWindow>
{
    public GameObject txtTip, imgKey, chestGO;
    public Button btnClose;
    public Rectangle keyRT, chestRT, imgGoldRT;
    public List<Image> chestKeyList = new();
    public List<ChestItemView> itemProxyList = new();
    public string colorShowKey = "FFCD00FF", colorHideKey = "00000052";
    public int ClickCount;

    protected override void InitCtrl()
    {
        // It is prepared for its first opening before it wakes.
        if (chestRT != null) return;
        txtTip = transform.Find("Root/txtTip").gameObject;
        btnClose = Util.GetChildControl<Button>(gameObject, "Root/btnClose");
        (keyRT, chestRT) = ((Rectangle)transform.Find("Root/OpenChest/Key"), (Rectangle)transform.Find("Root/OpenChest/chestRoot"));
        (imgKey, chestGO) = (keyRT.Find("imgKey").gameObject, chestRT.Find("chest").gameObject);
        imgGoldRT = (Rectangle)transform.Find("Root/txtCoin/ImgCoin");
        // The key and the chest found here serve as patterns and stay hidden. Their copies are
        // shown instead: keys just below, chests in SetData.
        imgKey.SetActive(false);
        chestGO.SetActive(false);
        while (chestKeyList.Count < LevelRewardMgr.DEFAULT_KEY_COUNT)
        {
            GameObject key = Copy(imgKey, keyRT);
            key.SetActive(true);
            chestKeyList.Add(key.GetComponent<Image>());
        }
    }

    protected override void OnPreOpen()
    {
        InitCtrl();
        ClickCount = 0;
        RefreshList();
        RefreshKey();
    }

    public void RefreshList()
    {
        foreach (ChestItemView chest in itemProxyList) chest.ClearData();
        for (int i = 0; i < LevelRewardMgr.CHEST_COUNT; i++)
        {
            int gold = LevelRewardMgr.Instance.GetChestGold();
            // True only while the list is still growing, at the first opening. Later it holds nine
            // and i ends at 8, so views are reused, and a chest's id always equals its place in
            // the list.
            if (i == itemProxyList.Count) itemProxyList.Add(new ChestItemView(Copy(chestGO, chestRT), i));
            itemProxyList[i].SetData(gold);
        }
    }

    /// <summary>
    /// With two keys left, the first two images get the bright colour and the third the faint one.
    /// While keys remain, the row shows and the window cannot be closed by its button. Without keys
    /// the tip and the button appear, and once all chests are open the button alone.
    /// </summary>
    public void RefreshKey()
    {
        LevelRewardMgr rewards = LevelRewardMgr.Instance;
        for (int i = 0; i < chestKeyList.Count; i++) chestKeyList[i].color = ToolMgr.Instance.HtmlToColor(i < rewards.m_keyCount ? colorShowKey : colorHideKey);
        bool all = rewards.IsOpenAllChest(), hasKeys = rewards.IsKeyEnough();
        // When all chests are open the row stays as it was.
        if (!all) keyRT.gameObject.SetActive(hasKeys);
        txtTip.SetActive(!all && !hasKeys);
        btnClose.gameObject.SetActive(all || !hasKeys);
    }

    public override void Update()
    {
        foreach (ChestItemView chest in itemProxyList) chest.OnUpdate();
    }

    protected override void InitMsg()
    {
        btnClose.onClick.AddListener(OnBtnAdCloseClick);
        Listen(true);
    }

    protected override void ClearMsg()
    {
        // The button is null as long as InitCtrl has not run.
        if (btnClose != null) btnClose.onClick.RemoveListener(OnBtnAdCloseClick);
        Listen(false);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.OpenChest, OnOpenChest), (SendType.NewChestKey, OnNewChestKey), (SendType.ShowChestClose, OnShowChestClose));

    void OnNewChestKey(object[] _) => RefreshKey();
    void OnShowChestClose(object[] _) { }

    public void OnOpenChest(object[] args)
    {
        // The arguments come as LevelRewardMgr sends them: id, keys left, kind. An unknown id is
        // passed over.
        itemProxyList.Find(chest => chest.ID == (int)args[0])?.OpenChest((LevelRewardType)args[2]);
        RefreshKey();
    }

    /// <summary>
    /// Also restarts the battle, which OnBtnCloseClick does not.
    /// </summary>
    public void OnBtnAdCloseClick()
    {
        SoundMgr.Instance.PlaySound("click");
        CloseWindow();
        BattleCtrl.Instance.Restart();
        Send.SendMsg(SendType.CloseChest);
    }

    public void OnBtnCloseClick()
    {
        SoundMgr.Instance.PlaySound("click");
        CloseWindow();
        Send.SendMsg(SendType.CloseChest);
        ClickCount = 0;
    }

    public void OnBtnAdClick()
    {
        SoundMgr.Instance.PlaySound("click");
        RewardAddChestKey();
    }

    /// <summary>
    /// LevelRewardMgr answers by filling the keys up to three and turning the doubling on, then
    /// sends NewChestKey, which leads back to RefreshKey.
    /// </summary>
    public void RewardAddChestKey()
    {
        ClickCount = 0;
        Send.SendMsg(SendType.AddChestKey, true);
    }

    protected override void OnClose()
    {
        // The views are only hidden and stay in the list for the next opening.
        foreach (ChestItemView chest in itemProxyList) chest.ClearData();
        base.OnClose();
    }

    public Rectangle GetGoldRT() => imgGoldRT;
}
