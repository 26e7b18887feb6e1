namespace RunAndShootEnter;

/// <summary>Shows the gold that comes without playing.</summary>
public class FreeGoldShow : Component
{
    public static FreeGoldShow Instance;

    /// <summary>The whole period, and the time until the next look at it.</summary>
    public Image _fillImage, _circleFillImage;
    public Label _curGoldNumText;
    public GameObject earningEffectGo;

    /// <summary>Seconds between two looks, and since the last one.</summary>
    public float countTime = 10;
    float curTime;

    /// <summary>Seconds that are paid at most, and those that count now.</summary>
    int _dayTotalTime;
    double _dayCurTime, _curGoldNum;
    bool isFull;

    public override void Awake()
    {
        Instance = this;
        _dayTotalTime = 14400;
    }

    public override void OnEnable()
    {
        RefreshEarningState();
        _circleFillImage.fillAmount = curTime / countTime;
    }

    public override void Update()
    {
        if (isFull) return;
        curTime += Clock.deltaTime;
        if (curTime >= countTime)
        {
            curTime -= countTime;
            RefreshEarningState();
        }
        _circleFillImage.fillAmount = curTime / countTime;
    }

    public void RefreshEarningState()
    {
        double gone = (KeptTime.now - GameNodeMgr.Instance.OffLineTime).TotalSeconds;
        if (gone <= 0)
        {
            // The clock was set back.
            (_dayCurTime, _curGoldNum) = (0, 0);
            Log.Error("时间差值为负.........");
        }
        else
        {
            if (gone > _dayTotalTime) (gone, isFull) = (_dayTotalTime, true);
            (_dayCurTime, _curGoldNum) = (gone, gone / 3600 * PlayerDataMgr.Instance.GetMultiplierByLevel());
        }
        _curGoldNumText.text = Common.ConvertIntToString((int)_curGoldNum);
        _fillImage.fillAmount = (float)(_dayCurTime / _dayTotalTime);
    }

    public void GetAwardRefresh()
    {
        RefreshEarningState();
        isFull = false;
    }

    public void Btn_OnOffLineEarningTipClick()
    {
        if (_dayCurTime < 1) ShowDynamicTextMgr.Instance.ShowHintText(RunAndShootEnter.Instance.noEarnings);
        else UIMgr.Instance.ShowDlg(UIDlgId.OffLineEarningDlg, Params.Factory.Create((int)_curGoldNum));
    }

    public void PlayEarningAnimation() => earningEffectGo.SetActive(true);
}
