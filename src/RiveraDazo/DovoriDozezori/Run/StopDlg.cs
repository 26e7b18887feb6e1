/*
 * Freezes the game clock while the pause is up and now and then asks for an advert. OnShow puts
 * the player camera's depth at 0 and stops time, and OnHide lets time run again. BtnClick tells
 * the buttons apart by object name: one goes back to the run, the other ends it with the result.
 */
namespace DovoriDozezoriEnter;

/// <summary>The pause.</summary>
public class StopDlg : BaseDlg
{
    public ClipPlayer anim;

    public override void OnShow(object obj)
    {
        PlayerControl.instance.UiPlayerCameraDepth(0);
        base.OnShow(obj);
        // Clips, turns and grenades know nothing of a pause.
        Clock.timeScale = 0;
        AppData data = AppData.instance;
        // With stopClickIn at 3, the first two pauses return here; the third sets the count back,
        // even if haveInterBool then forbids the advert.
        if (++data.stopClickNum < data.stopClickIn) return;
        data.stopClickNum = 0;
        if (data.haveInterBool) SDKControl.Instance.ShowAd(AdType.INTERSTITIAL, null);
    }

    public override void OnHide()
    {
        base.OnHide();
        Clock.timeScale = 1;
    }

    public void BtnClick(GameObject button)
    {
        UIManager manager = UIManager.instance;
        manager.HideMoveTips();
        SoundManager.instance.Play(SoundId.UIBtn);
        if (button.name == "CloseBtn")
            Leave(anim, () =>
            {
                PlayerControl.instance.UiPlayerCameraDepth(8);
                PlayerControl.instance.stopBool = false;
                manager.HideDlg<StopDlg>(false);
            });
        else if (button.name == "GiveUpBtn")
        {
            manager.HideDlg<RunDlg>(false);
            PlayerControl.instance.uiPlayerCamera.SetActive(false);
            Leave(anim, () =>
            {
                manager.ShowDlg<ResultDlg>(new Dictionary<string, object> { ["unlockScenes"] = false });
                manager.HideDlg<StopDlg>(false);
            });
        }
    }
}
