using System.Globalization;
using TinyStaticData;

namespace DazidAzu;

/// <summary>The time that is left, and the news that the rival is there.</summary>
public class RunLayer : Component
{
    public Label TxtTimer, TxtTipAiSuccess;
    public Image ImgAiSucc;

    public override void Awake()
    {
        EventMgr.Instance.EvtTimer += UpdateTimer;
        EventMgr.Instance.EvtAiSucc += UpdateAiSuccTip;
        TxtTimer.gameObject.SetActive(false);
        ImgAiSucc.gameObject.SetActive(false);
    }

    public override void OnDestroy()
    {
        EventMgr.Instance.EvtTimer -= UpdateTimer;
        EventMgr.Instance.EvtAiSucc -= UpdateAiSuccTip;
    }

    public void UpdateTimer(EvtTimerUpdate record)
    {
        TxtTimer.gameObject.SetActive(record.IsShow);
        TxtTimer.text = MathF.Ceiling(record.Time).ToString(CultureInfo.InvariantCulture);
    }

    public void UpdateAiSuccTip(bool show)
    {
        TxtTipAiSuccess.text = TinyLang.Get(24710006);
        ImgAiSucc.gameObject.SetActive(show);
    }
}
