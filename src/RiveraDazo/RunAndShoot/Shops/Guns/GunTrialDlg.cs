/*
 * Draws one of two buffs each time it opens and shows its title and picture. If the film succeeds,
 * CallBack notes the drawn buff in SceneControl, starts the game and closes; the exit button
 * closes without a buff.
 */
namespace RunAndShootEnter;

/// <summary>Offers a stronger or faster gun for the next run, for a film.</summary>
public class GunTrialDlg : PopUp
{
    public Label titleText;
    public GameObject fireGo, shootSpeedGo;
    public StartBuffType startBuffType;

    public override void OnEnable()
    {
        base.OnEnable();
        RandomRangeStartBuff();
    }

    public void RandomRangeStartBuff()
    {
        // 49 gives fire, 50 gives speed.
        bool isFast = Chance.Range(0, 100) > 49;
        startBuffType = isFast ? StartBuffType.ShootSpeed : StartBuffType.Fire;
        titleText.text = isFast ? RunAndShootEnter.Instance.tryFast : RunAndShootEnter.Instance.tryFire;
        shootSpeedGo.SetActive(isFast);
        fireGo.SetActive(!isFast);
    }

    public void Btn_OnExitClick() => Shut();
    public void Btn_OnVedioTrailClick() => SDKControl.Instance.ShowAd(AdType.VIDEO, "15", CallBack);

    public void CallBack(bool isSuccess)
    {
        // Before the check, so that time runs normally after a failed film too.
        Clock.timeScale = 1;
        if (!isSuccess) return;
        // Noted before OnStartGame, so the run starts with the flag already set.
        if (startBuffType == StartBuffType.Fire) SceneControl.Instance.isStartFireUp = true;
        else if (startBuffType == StartBuffType.ShootSpeed) SceneControl.Instance.isStartShootSpeedUp = true;
        MainWindow.Instance.OnStartGame();
        Shut();
    }
}
