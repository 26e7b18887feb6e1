/*
 * Fills two toggles from the stored settings and saves each change as it is made, while clicks
 * open and close the panel.
 */
namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Switches for sound and vibration.</summary>
public class SettingUI : MsgBehaviour
{
    public GameObject SettingContent;
    public Toggle SoundToggle, ShakeToggle;

    static SettingData settingData => DataManager.Instance.settingData;

    public override void Awake() => InitUI();

    public void InitUI()
    {
        SettingContent.SetActive(false);
        // Set silently, so that showing the stored values does not count as a change, which would
        // save again and start or stop the music.
        SoundToggle.SetSilently(settingData.isOpenSound);
        ShakeToggle.SetSilently(settingData.isOpenShake);
    }

    /// <summary>
    /// The button opens and closes in turn; a click on the background only closes.
    /// </summary>
    public void OnSettingBtnClick() => SettingContent.SetActive(!SettingContent.activeSelf);
    public void OnSettingContentBgClick() => SettingContent.SetActive(false);

    public void OnSoundToggleChanged()
    {
        settingData.isOpenSound = SoundToggle.isOn;
        settingData.Save(true);
        if (SoundToggle.isOn) SoundManager.Instance.StartPlayBgMusic(null);
        else SoundManager.Instance.StopPlayBgMusic();
    }

    public void OnShakeToggleChanged()
    {
        settingData.isOpenShake = ShakeToggle.isOn;
        settingData.Save(true);
    }
}
