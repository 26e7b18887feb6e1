/*
 * Keeps the display of one upgrade in step with the player's data and sells its next level. The
 * field type picks the case in each switch: damage, health or, as the default, the coin
 * multiplier. Refresh stores price and isFull, and the click methods decide by these stored
 * values, so it has to run after each change of gold or level. OnEnable runs it and ties it to the
 * currency event until OnDisable; LevelUp runs it again. A click pays through ExpendMgr, and the
 * level rises in the callback once isPaid is true.
 */
namespace RunAndShootEnter;

/// <summary>Sells the levels of one upgrade.</summary>
public class PropertiesItem : Component
{
    const string Glow = "Upgrade_Animation_Fire";

    public PropertiesType type;
    public Label propertiesNum;

    /// <summary>The price; its parent is shown with it.</summary>
    public Label coinNum;

    /// <summary>There is not enough gold.</summary>
    public GameObject coinMaskGo;
    public ClipPlayer iconAni, upGradeAni;

    /// <summary>The top level; and the next one can be had.</summary>
    public GameObject fullGo, upGradeHintGo;
    public GameObject levelUpEffect;
    bool isFull;
    int price, level;

    static PlayerDataMgr data => PlayerDataMgr.Instance;

    public override void OnEnable()
    {
        levelUpEffect.SetActive(false);
        Refresh();
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Refresh;
    }

    /// <summary>
    /// Has to mirror OnEnable: without it the event would go on calling a disabled item, and each
    /// new OnEnable would add one more call.
    /// </summary>
    public override void OnDisable() => CurrencyMgr.Instance.OnRefreshCurrencyAction -= Refresh;

    public void Refresh()
    {
        (level, propertiesNum.text, price, isFull) = type switch
        {
            PropertiesType.Damage => (data.curDamageLevel, data.GetCurDamagePercent(), data.GetLevelUpDamageNeedCoin(), data.IsFullDamageCheck()),
            PropertiesType.Hp => (data.curHpLevel, data.GetCurHpMessage(), data.GetLevelUpHpNeedCoin(), data.IsFullHpCheck()),
            _ => (data.curCoinLevel, data.GetMultiplierPercent(), data.GetLevelUpCoinMultiplierNeedCoin(), data.IsFullCoinMultiplierCheck()),
        };
        coinNum.text = Common.ConvertIntToString(price);
        // The price itself is enough: at a price of 100, 100 gold is not short and 99 is.
        bool isShort = CurrencyMgr.Instance.GetGold < price;
        coinMaskGo.SetActive(isShort);
        if (isShort || isFull)
        {
            iconAni.Rewind();
            iconAni.Stop();
        }
        else iconAni.CrossFade(Glow, 0.1f);
        fullGo.SetActive(isFull);
        coinNum.transform.parent.gameObject.SetActive(!isFull);
        upGradeHintGo.SetActive(!isShort && !isFull);
    }

    public void LevelUpClick()
    {
        GuideMgr.Instance.OnCloseGuideDlgAction?.Invoke();
        if (isFull) return;
        ExpendMgr.Instance.Buy(CurrencyType.Gold, price, isPaid =>
        {
            if (isPaid) LevelUp(isFree: false);
            else UIMgr.Instance.ShowDlg(UIDlgId.SupplyDlg);
        });
    }

    /// <summary>
    /// Goes past ExpendMgr, so no gold is asked for or taken here; a full upgrade stays as it is.
    /// </summary>
    public void LevelUpFree()
    {
        if (!isFull) LevelUp(isFree: true);
    }

    void LevelUp(bool isFree)
    {
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        switch (type)
        {
            case PropertiesType.Damage:
                data.LevelUpDamageLevel();
                // The level is raised first, because TakeNewGun compares the level now reached
                // with the one before it.
                PlayerController.Instance.CreateUpGradeEffect(TakeNewGun(isFree));
                break;
            case PropertiesType.Hp:
                data.LevelUpHealthLevel();
                PlayerController.Instance.CreateUpGradeEffect(false);
                break;
            default:
                data.LevelUpCoinMultiplier();
                FreeGoldShow.Instance.PlayEarningAnimation();
                break;
        }
        upGradeAni.CrossFade("up_grade_icon_ani", 0.1f);
        upGradeAni.Queue("up_grade_icon_ani_idle");
        Refresh();
        // OnEnable hides the effect again; until then it stays on.
        if (isFree) levelUpEffect.SetActive(true);
        UpdateStatictis();
        TaskMgr.Instance.UpdateTask(5, 1);
    }

    /// <summary>Some levels of power bring the next gun.</summary>
    static bool TakeNewGun(bool isFree)
    {
        int gun = data.GetDamageGrowthInfo(data.curDamageLevel).gunId;
        // If level 4 has gunId 2 and level 5 has gunId 3, reaching 5 adds gun 3; with the same
        // gunId on both, nothing is added.
        if (data.GetDamageGrowthInfo(data.curDamageLevel - 1).gunId == gun) return false;
        SkinMgr.Instance.AddSkin(gun, SkinBaseItem.SkinType.Gun);
        if (!isFree) SkinSys.Instance.SetGunModeComponent();
        return true;
    }

    /// <summary>(The name is fixed.)</summary>
    public void UpdateStatictis() => SDKControl.Instance.DoStatistics("005_火力血量收益升级", type switch { PropertiesType.Damage => "火力升级", PropertiesType.Hp => "血量升级", _ => "日常收益升级" });
}
