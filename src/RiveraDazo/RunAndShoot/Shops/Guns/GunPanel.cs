/*
 * Shows the numbers of the picked gun and sells the gun or its next level. OnRefreshClick is the
 * centre: enabling the panel, picking a gun and paying all lead to it, and it stores the gun's id,
 * data and two prices for the buttons to use. Both buttons go through Pay, which asks ExpendMgr
 * for the gold and runs the given action only if it was paid. After that the panel turns to the
 * gun in use, and events tell the shop's items to redraw.
 */
namespace RunAndShootEnter;

/// <summary>The gun that was picked: what it can do, what it costs, and how it gets better.</summary>
public class GunPanel : Component
{
    public GunGroup gunGroup;

    /// <summary>Damage now and at most, speed, the prices of the next level and of the gun, and the player's gold.</summary>
    public Label fireText, shootText, goldText, payText, coinNumberText;

    /// <summary>One of these four is shown.</summary>
    public GameObject buyBtn, levelBtn, fullBtn, unLockTitle;
    public GameObject upHintEffect;

    /// <summary>Of a button whose price is too high, of the one that buys, and of the one that improves.</summary>
    public Sprite[] btnSprite;
    public GameObject gunTransParent, upLevelEffect, buyEffect;
    GameObject upLevelMode, buyMode;
    int coin, payNumber, curGunId = 1;
    GunInfoStruct gunStruct;

    static SkinMgr skins => SkinMgr.Instance;
    static int gold => CurrencyMgr.Instance.GetGold;

    public override void OnEnable()
    {
        ActionMgr.Instance.OnChangeGunAction += OnRefreshClick;
        // Has to come before the hint, which reads the gunStruct and coin that this call sets.
        OnRefreshClick(skins.GetGunModeIndex);
        upHintEffect.SetActive(TaskMgr.Instance.levelHint < 1 && !gunStruct.isFullLevel && gold >= coin);
        // An effect from the last visit would otherwise still hang there when the panel opens
        // again.
        if (upLevelMode != null) Destroy(upLevelMode);
        if (buyMode != null) Destroy(buyMode);
    }

    public override void OnDisable() => ActionMgr.Instance.OnChangeGunAction -= OnRefreshClick;

    public void OnRefreshClick(int gunId)
    {
        coinNumberText.text = Common.ConvertIntToString(gold);
        curGunId = gunId;
        gunStruct = skins.GetGunInfoStruct(gunId);
        fireText.text = gunStruct.curHurt + "/" + gunStruct.heighestHurt;
        shootText.text = gunStruct.shootSpeed.ToString();
        // Stored in the same step as it is written, so the button asks the price that the label
        // shows.
        goldText.text = Common.ConvertIntToString(coin = gunStruct.levelPay);
        payText.text = Common.ConvertIntToString(payNumber = gunStruct.payNumber);
        unLockTitle.GetComponentInChildren<Label>(true).text = string.Format(RunAndShootEnter.Instance.passFirst, gunStruct.passLevel);

        // The two flags and isFullLevel leave just one of the four objects on: owned gives
        // levelBtn or fullBtn, not owned gives buyBtn or unLockTitle. With passLevel 3,
        // HeightestLevel has to be 4.
        bool isOwned = skins.JudgeGunSwitch(gunId), isPassed = gunStruct.passLevel < GameMgr.Instance.HeightestLevel;
        buyBtn.SetActive(isPassed && !isOwned);
        // Too little gold changes only the sprite. The button can still be pressed, and a refused
        // payment then shows the hint.
        buyBtn.GetComponent<Image>().sprite = btnSprite[gold >= payNumber ? 1 : 0];
        levelBtn.SetActive(isOwned && !gunStruct.isFullLevel);
        levelBtn.GetComponent<Image>().sprite = btnSprite[gold >= coin ? 2 : 0];
        fullBtn.SetActive(isOwned && gunStruct.isFullLevel);
        unLockTitle.SetActive(!isOwned && !isPassed);
    }

    public void Btn_OnLevelUpClick() => Pay(coin, () =>
    {
        skins.GunLevelUp(curGunId, 1);
        OnLevelUpClick();
    });

    public void Btn_OnBuyClick() => Pay(payNumber, () =>
    {
        // Comes first, because the steps after it ask SkinMgr for the gun in use and what is
        // owned.
        skins.AddSkin(curGunId, SkinBaseItem.SkinType.Gun);
        SkinSys.Instance.SetSinComponent(SkinBaseItem.SkinType.Gun);
        OnRefreshBuyClick();
        OnRefreshClick(skins.GetGunModeIndex);
    });

    void Pay(int price, Action paid)
    {
        // At full level nothing is charged and no sound is played.
        if (gunStruct.isFullLevel) return;
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        ExpendMgr.Instance.Buy(CurrencyType.Gold, price, isPaid =>
        {
            if (isPaid) paid();
            else ShowDynamicTextMgr.Instance.ShowHintText(RunAndShootEnter.Instance.noGold);
        });
    }

    public void OnLevelUpClick()
    {
        OnRefreshClick(skins.GetGunModeIndex);
        // Lets the item of the gun in use write its new damage.
        ActionMgr.Instance.OnLevelUpAction?.Invoke();
        Show(ref upLevelMode, upLevelEffect);
    }

    public void OnRefreshBuyClick()
    {
        ActionMgr.Instance.OnBuyGunAction?.Invoke(skins.GetGunModeIndex);
        Show(ref buyMode, buyEffect);
    }

    void Show(ref GameObject shown, GameObject effect)
    {
        // The ref leads to upLevelMode or buyMode, through which OnEnable later destroys the
        // effect.
        Exhibit.Put(ref shown, Copy(effect), gunTransParent.transform);
        shown.SetActive(true);
    }
}
