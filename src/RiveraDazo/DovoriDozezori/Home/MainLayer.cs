/*
 * Runs the home screen: each time it is shown, it works out the hero's points, refreshes the shop
 * rows and scene cards and sets up the stage. Hp comes from the worn hero and attack from the worn
 * weapon; AtkHpNum writes both to AppData and to the live player. Shop rows work back through the
 * static instance: they preview points with RefreshAtkHp, load the buy button with BuyAct and call
 * AtkHpNum after wearing something. Scene cards share unLockSceneIng, which blocks entering a
 * scene while a lock is opening.
 */
namespace DovoriDozezoriEnter;

/// <summary>The home screen: scenes, what the hero wears, and what money raises.</summary>
public partial class MainLayer : BaseLayer
{
    const string Shown = "SetAnimShow", Hidden = "SetAnimHide";

    public static MainLayer instance;

    public ClipPlayer setAnim;
    public string setAnimName = Hidden;

    /// <summary>Signs for on and off.</summary>
    public List<GameObject> soundType = new(), vibrationType = new();
    public HeroEffectInfo heroEffectInfo = new();
    public List<SceneItem> sceneItemList = new();

    /// <summary>A scene's lock is just opening.</summary>
    [NotStored] public bool unLockSceneIng;
    public Rectangle scrollView;
    public Vector3 longV3;
    public Vector2 longV2 = new(720, 480);

    /// <summary>Lower panels and buttons for what is locked, by their kinds.</summary>
    public List<GameObject> upAndBuyInfo = new(), buyType = new();
    /// <summary>
    /// What the buy button will do for the row looked at; null when the item comes from signing in,
    /// and cleared once a purchase starts.
    /// </summary>
    [NotStored] public Action buyAct;
    public Label buyNum, signDay;
    public ResultAtkHPInfo atkInfo = new(), hpInfo = new();
    public Image heroIcon, weaponIcon;
    public string str = "";
    public int showAtkHpFour, hp, atk;

    public AppData ThisAppData => AppData.instance;

    public override void Awake()
    {
        instance = this;
        // Only long screens get the other size and place of the scroll view; elsewhere it stays as
        // laid out.
        if (!App.instance.longScreen) return;
        scrollView.sizeDelta = longV2;
        scrollView.localPosition = longV3;
    }

    public override void Start() => DatasInfo.instance.TimeInfo(false);

    public override void OnShow(object obj)
    {
        AppData data = ThisAppData;
        upInfo.upAnim.gameObject.SetActive(false);
        // Must be cleared before SceneItemInit, because a card that is due to open sets it again
        // there.
        unLockSceneIng = false;
        AtkHpNum();
        ShowHeroEffectList(0);
        base.OnShow(obj);
        setAnimName = Hidden;
        UIManager.instance.HideDlg<TopLevelsDlg>(false);
        HeroItemInit();
        SceneItemInit();
        EffectItemInit();
        WeaponItemInit();
        UpLvInit();
        SoundManager.instance.Play(SoundId.BGMMain, true);
        ShowStage(0);
        ShowUpAndBuy(MainBtnType.up);
        if (UIPool.instance != null) UIPool.instance.RestoreAll();
        // With useTryBool set, the trial ends here. Otherwise tryType stays, and its row goes on
        // showing the tryIng panel when clicked.
        if (data.useTryBool) data.tryType = TryType.No;
    }

    /// <summary>What he wears.</summary>
    void ShowStage(int badge)
    {
        RewardPlayer stage = RewardPlayer.instance;
        stage.Init(ThisAppData.nowPlayerId, true);
        // ShowWeapon also starts the pose that belongs to the weapon, so nothing here has to call
        // PlayAnim.
        stage.ShowType(badge);
        stage.ShowWeapon(ThisAppData.weaponId);
    }

    /// <summary>Takes over how strong hero and weapon are.</summary>
    public void AtkHpNum()
    {
        AppData data = ThisAppData;
        hp = ConfigManager.instance.SkinConfig.GetInfo(data.nowPlayerId).hp;
        atk = ConfigManager.instance.weaponConfig.GetInfo(data.weaponId).atk;
        TakeOver(hp, atk);
        RefreshAtkHp(data.nowPlayerId, data.weaponId);
    }

    /// <summary>
    /// Sets the player's current hp to the full value as well as the stored maximum. Without a
    /// player object only AppData is written.
    /// </summary>
    void TakeOver(int hp, int atk)
    {
        (ThisAppData.maxbloodVolume, ThisAppData.atk) = (hp, atk);
        PlayerControl player = PlayerControl.instance;
        if (player != null) (player.bloodVolume, player.attackNum) = (hp, atk);
    }

    /// <summary>
    /// Display only: stored points stay as they are, so a locked item can be previewed with ids
    /// that are not worn. Both ids are also positions in the icon lists.
    /// </summary>
    public void RefreshAtkHp(int heroId, int weapeonId)
    {
        hpInfo.Show(ConfigManager.instance.SkinConfig.GetInfo(heroId).hp);
        showAtkHpFour = atkInfo.Show(ConfigManager.instance.weaponConfig.GetInfo(weapeonId).atk);
        heroIcon.sprite = UIManager.instance.heroList[heroId];
        weaponIcon.sprite = UIManager.instance.weaponIcon[weapeonId];
    }

    /// <summary>
    /// The id is 0 for heroes, 1 for weapons and 2 for trails, so the button order here must match
    /// heroEffectList. With id 1 the weapon button gets btnBg1[0] and the other two get btnBg1[1].
    /// </summary>
    public void ShowHeroEffectList(int id)
    {
        HeroEffectInfo tabs = heroEffectInfo;
        for (int i = 0; i < tabs.heroEffectList.Count; i++) tabs.heroEffectList[i].SetActive(i == id);
        foreach ((int i, Image button) in new[] { tabs.heroBtn, tabs.weaponBtn, tabs.tailBtn }.Index()) button.sprite = tabs.btnBg1[i == id ? 0 : 1];
    }

    public void HeroItemInit() => heroEffectInfo.heroItemList.ForEach(i => i.Init());
    /// <summary>
    /// May start an opening animation, since each card's Init ends by checking whether its scene is
    /// due.
    /// </summary>
    public void SceneItemInit() => sceneItemList.ForEach(i => i.Init());
    public void EffectItemInit() => heroEffectInfo.effectItemList.ForEach(i => i.Init());
    public void WeaponItemInit() => heroEffectInfo.weaponItemList.ForEach(i => i.Init());

    /// <summary>
    /// Compares the position in the list, while callers pass a row's own index, so the two must
    /// agree or the wrong row lights up.
    /// </summary>
    static void LookAt(IEnumerable<ShopRow> rows, int index)
    {
        foreach ((int i, ShopRow row) in rows.Index()) row.lockSelect.SetActive(i == index);
    }

    public void HeroItemLockSelect(int index) => LookAt(heroEffectInfo.heroItemList, index);
    public void WeaponItemLockSelect(int index) => LookAt(heroEffectInfo.weaponItemList, index);
    public void EffectItemLockSelect(int index) => LookAt(heroEffectInfo.effectItemList, index);

    /// <summary>
    /// The enum's number is the panel's position; a value with no panel hides them all.
    /// </summary>
    public void ShowUpAndBuy(MainBtnType index)
    {
        for (int i = 0; i < upAndBuyInfo.Count; i++) upAndBuyInfo[i].SetActive(i == (int)index);
    }

    /// <summary>The button for something that is locked.</summary>
    public void BuyAct(Action act, BuyBtnType buyBtnType, int buyNum, string signDay)
    {
        // Only the text for the chosen kind is written; the other keeps its old value. It ends by
        // showing the buy panel, so a caller that wants another panel must call ShowUpAndBuy
        // afterwards.
        buyAct = act;
        for (int i = 0; i < buyType.Count; i++) buyType[i].SetActive(i == (int)buyBtnType);
        if (buyBtnType == BuyBtnType.buy) this.buyNum.text = buyNum.ToString();
        if (buyBtnType == BuyBtnType.signIn) this.signDay.text = signDay;
        ShowUpAndBuy(MainBtnType.buy);
    }

    public void RefreshSkin() { }
    public void ShoeBuyType(int index) { }
}
