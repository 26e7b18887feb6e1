namespace RunAndShootEnter;

/// <summary>What the player wants to hear and feel.</summary>
public class SettingDlg : PopUp
{
    public SwitchUI voiceSwitch, vibrateSwitch;

    public override void OnEnable()
    {
        Refresh();
        base.OnEnable();
    }

    public void Refresh()
    {
        vibrateSwitch.InitData(SoundManager.Instance.GetCurVibrateState());
        voiceSwitch.InitData(SoundManager.Instance.GetCurVoiceState());
    }

    public void Btn_OnVibrateSwitchClick() => vibrateSwitch.OnHandleClick(SoundManager.Instance.SetVibrateStatus);

    public void Btn_OnVoiceSwitchClick() => voiceSwitch.OnHandleClick(() =>
    {
        // Kept: music and sounds are two settings, and each of them flips.
        SoundManager.Instance.SetBgMusicStatus();
        SoundManager.Instance.SetSoundEffectStatus();
        SoundSys.Instance.refresh();
    });

    public void Btn_OnExitClick() => Shut();

    public void Btn_OnExitGameClick()
    {
        Application.Quit();
        Shut();
    }
}
