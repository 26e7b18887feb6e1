using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>A short text that goes by itself, but for that of a dead hostage. "0" is a hint of its own.</summary>
public class TipDlg : BaseDlg
{
    public Label tip;
    public GameObject speedTip, tipBg;

    public override void OnShow(object param)
    {
        string text = param?.ToString() ?? "";
        tipBg.SetActive(text != "0");
        speedTip.SetActive(text == "0");
        tip.text = text;
        base.OnShow(param);
        if (text != RuduvOdururoEnter.Instance.hostageText) StartTask(Go());
    }

    static IEnumerator Go()
    {
        yield return Wait.Seconds(2);
        UIManager.Instance.HideDlg<TipDlg>(false);
    }
}
