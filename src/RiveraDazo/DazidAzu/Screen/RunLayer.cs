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
        // A whole number: the last frame leaves a little less than nothing, which would read "-0".
        TxtTimer.text = ((int)MathF.Ceiling(record.Time)).ToString(CultureInfo.InvariantCulture);
    }

    public void UpdateAiSuccTip(bool show)
    {
        TxtTipAiSuccess.text = TinyLang.Get(24710006);
        ImgAiSucc.gameObject.SetActive(show);
    }
}
