/*
 * Mirrors three stored switches in toggles: OnShow copies the settings into them, and
 * OnBtnListener writes a pressed one back. Both go through Turned, which plays the matching
 * animation and reads the toggle. Sounds and music are kept by SoundManager, vibration by AppData.
 */
namespace RuduvOdururoEnter;

/// <summary>Music, sounds and vibration.</summary>
public class SettingUpDlg : BaseDlg
{
    public ClipPlayer anim;
    public Button button_Back;

    /// <summary>"power" is that of the sounds.</summary>
    public Toggle music, power, shock;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        if (anim == null) anim = GetComponent<ClipPlayer>();
        Show(power, SoundManager.Instance.isEffectOn);
        Show(music, SoundManager.Instance.isMusicOn);
        Show(shock, AppData.Instance.isShock);
    }

    static void Show(Toggle toggle, bool isOn)
    {
        toggle.SetSilently(isOn);
        Turned(toggle);
    }

    /// <summary>
    /// Chooses by the object's name, so renaming a button in the scene disconnects it. The toggle
    /// must have changed before this runs, since its new state is what gets stored.
    /// </summary>
    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        switch (((GameObject)button).name)
        {
            case "Back":
                anim.Play("TankShopDlg_Exit");
                // Hiding waits for the exit clip; closing at once would cut it off.
                StartTask(UIManager.Instance.AnimListener(anim, "TankShopDlg_Exit", () =>
                {
                    UIManager.Instance.HideDlg<SettingUpDlg>(false);
                    MainLayer._instance.OnRefresh();
                }));
                break;
            case "MusicToggle":
                SoundManager.Instance.isMusicOn = Turned(music);
                break;
            case "EffectToggle":
                SoundManager.Instance.isEffectOn = Turned(power);
                break;
            case "ShockToggle":
                AppData.Instance.isShock = Turned(shock);
                break;
        }
    }

    static bool Turned(Toggle toggle)
    {
        toggle.GetComponentInChildren<Animator>().Play(toggle.isOn ? "To_On" : "To_Off");
        return toggle.isOn;
    }
}
