/*
 * Offers the gold gathered without playing, once for nothing or twice for a film. The amount comes
 * as a whole number through onParamChange. Both ways end in GetAward, which pays, restarts the
 * gathering and closes; the close button leaves the gold to gather on.
 */
namespace RunAndShootEnter;

/// <summary>Pays the gold that came without playing.</summary>
public class OffLineEarningDlg : PopUp
{
    public Label goldText;
    NewUIDlg _dlg;
    int awardGold;

    public override void Awake() => _dlg = GetComponent<NewUIDlg>();

    public override void OnEnable()
    {
        _dlg.onParamChange += OnSetParams;
        base.OnEnable();
        SDKControl.Instance.DoStatistics("009_日常收益双倍", "日常收益双倍出现");
    }

    public override void OnDisable() => _dlg.onParamChange -= OnSetParams;

    public void OnSetParams(Params.Params p)
    {
        if (p is null) return;
        awardGold = p.GetInt();
        goldText.text = Common.ConvertIntToString(awardGold);
    }

    public void Btn_OnCloseClick() => Shut();
    public void Btn_OnNormalAwardClick() => GetAward(1);

    public void Btn_OnVedioAwardClick()
    {
        SDKControl.Instance.ShowAd(AdType.VIDEO, "21", CallBack);
        SDKControl.Instance.DoStatistics("009_日常收益双倍", "日常收益双倍点击");
    }

    public void CallBack(bool isSuccess)
    {
        Clock.timeScale = 1;
        // A failed film pays nothing and leaves the dialog open, so the plain award can still be
        // taken.
        if (isSuccess) GetAward(2);
    }

    public void GetAward(int multip)
    {
        // With 120 gathered, the plain button pays 120 and the film 240.
        CurrencyMgr.Instance.AddCurrency(CurrencyType.Gold, multip * awardGold);
        UIAnimPool.Instance.CreateGoldEffect();
        // Before the refresh, which counts from this time: the other way round it would still show
        // the gold just paid.
        GameNodeMgr.Instance.OffLineTime = KeptTime.now;
        if (FreeGoldShow.Instance != null) FreeGoldShow.Instance.GetAwardRefresh();
        // A second press while it shrinks away pays nothing.
        awardGold = 0;
        Shut();
    }
}
