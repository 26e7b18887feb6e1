/*
 * Shows the content of a gold or level-up box and offers it for a film. The box type comes through
 * onParamChange, and the gold is priced at that moment and kept for CallBack. After a successful
 * film the dialog closes and BoxMgr is told that the box is gone; the exit button only closes.
 */
namespace RunAndShootEnter;

/// <summary>What a treasure box of the road holds, for a film.</summary>
public class TreasureBoxDlg : PopUp
{
    public GameObject goldGo, levelUpGo;
    public Label goldText;

    /// <summary>A <see cref="BoxType"/>.</summary>
    int boxType;
    NewUIDlg _dlg;
    int goldNumber;

    public override void Awake() => _dlg = GetComponent<NewUIDlg>();

    public override void OnEnable()
    {
        _dlg.onParamChange += OnSetDlgParam;
        base.OnEnable();
    }

    public override void OnDisable() => _dlg.onParamChange -= OnSetDlgParam;

    public void OnSetDlgParam(Params.Params p)
    {
        if (p is null) return;
        goldNumber = GetGoldNumber();
        boxType = p.GetInt();
        // Any other type leaves the panels and the label as they were.
        if (boxType is not ((int)BoxType.Gold or (int)BoxType.LevelUp)) return;
        goldGo.SetActive(boxType == (int)BoxType.Gold);
        levelUpGo.SetActive(boxType == (int)BoxType.LevelUp);
        goldText.text = Common.ConvertIntToString(goldNumber);
    }

    /// <returns>The middle one of the three prices of an upgrade.</returns>
    public int GetGoldNumber()
    {
        PlayerDataMgr data = PlayerDataMgr.Instance;
        // Prices of 300, 100 and 200 give 200; with two equal ones, as 100, 100 and 300, it is
        // that price, 100.
        return new[] { data.GetLevelUpCoinMultiplierNeedCoin(), data.GetLevelUpDamageNeedCoin(), data.GetLevelUpHpNeedCoin() }.Order().ElementAt(1);
    }

    public void Btn_OnExitClick() => Shut();
    public void Btn_OnVedioAwardClick() => SDKControl.Instance.ShowAd(AdType.VIDEO, "13", CallBack);

    public void CallBack(bool isSuccess)
    {
        Clock.timeScale = 1;
        if (!isSuccess) return;
        // Only a gold box adds gold here, but closing and the event follow for both types.
        if (boxType == (int)BoxType.Gold)
        {
            CurrencyMgr.Instance.AddCurrency(CurrencyType.Gold, goldNumber);
            UIAnimPool.Instance.CreateGoldEffect();
        }
        Shut();
        BoxMgr.Instance.OnBoxDisappearAction?.Invoke();
    }

    /// <summary>One that can still be improved; there has to be one.</summary>
    public PropertiesType RandomPropertiesType()
    {
        PlayerDataMgr data = PlayerDataMgr.Instance;
        // A draw that falls on a full property is thrown away and repeated: 40 means Damage, but
        // if that is full, the next number decides. Coins (0 to 32) and damage (33 to 65) hold 33
        // numbers each. With all three full it would never end.
        while (true)
        {
            int drawn = Chance.Range(0, 100);
            if (drawn <= 32 && !data.IsFullCoinMultiplierCheck()) return PropertiesType.CoinMultiplier;
            if (drawn is > 32 and <= 65 && !data.IsFullDamageCheck()) return PropertiesType.Damage;
            if (drawn > 65 && !data.IsFullHpCheck()) return PropertiesType.Hp;
        }
    }
}
