/*
 * Shows the share of the road already run, as a bar and a percentage, read once each time the
 * panel is enabled.
 */
namespace RunAndShootEnter;

/// <summary>How far a race went.</summary>
public class DailyResultPanel : Component
{
    public Image dailyFillImage;
    public Label dailyPercentText;
    public NewUIDlg _dlg;

    public override void OnEnable()
    {
        float run = 1 - SceneControl.Instance.GetCurProgressPercent();
        dailyFillImage.fillAmount = run;
        // The cast cuts rather than rounds: a run of 0.376 shows 37%.
        dailyPercentText.text = (int)(run * 100) + "%";
        if (run < 0.5f) Log.Info("什么都没有.........");
    }

    public void Btn_OnVedioAgainClick() => Log.Info("看广告得机会..........");

    public void Btn_OnReturnMainwindowClick()
    {
        Log.Info("回到主界面..........");
        _dlg.Hide();
    }
}
