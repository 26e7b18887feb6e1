/*
 * Shows and changes the settings, with the ticks themselves as the switches. ReFresh sets the
 * ticks from GameDataMgr and the current language; a click on music, sound or shake goes through
 * Flip, which turns the tick over and returns the new state to be applied. A language click sets
 * CurLang first, and ReFresh then moves the tick. These changes are announced by an event.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>Music, sounds, feedback and the language. A tick tells what is on.</summary>
public class SettingPanel : BasePanel
{
    static readonly Dictionary<string, LanguageType> languages = new()
    {
        ["Btn_English"] = LanguageType.en_us, ["Btn_Spanish"] = LanguageType.es_es, ["Btn_Portuguese"] = LanguageType.pt_pt,
        // The way back for those who began in it.
        ["Btn_Chinese"] = LanguageType.zh_cn,
    };

    public override void InitComponents() => FindComponent<Button>();

    public override void Show(object info)
    {
        transform.SetAsLastSibling();
        ReFresh();
    }

    GameObject Tick(string button) => GetUIComponent<Button>(button).transform.Find("Img_Done").gameObject;

    public override void ReFresh()
    {
        foreach ((string button, LanguageType language) in languages) Tick(button).SetActive(language == ResourceLoad.CurLang);
        GameDataMgr data = GameDataMgr.Instance;
        // A value other than 0 is shown as on, also for the two named Mute.
        Tick("Btn_Music").SetActive(data.MuteMusic != 0);
        Tick("Btn_Sound").SetActive(data.MuteSound != 0);
        Tick("Btn_Shake").SetActive(data.Shake != 0);
    }

    /// <returns>Whether it is on now.</returns>
    bool Flip(string button)
    {
        GameObject tick = Tick(button);
        tick.SetActive(!tick.activeSelf);
        return tick.activeSelf;
    }

    public override void OnButtonClick(string name)
    {
        EventManager events = EventManager.Instance;
        switch (name)
        {
            case "Btn_Music":
                // StopMusic and MuteSound take the opposite of the tick: a tick now set passes
                // false.
                GameMgr.I.StopMusic(!Flip(name));
                events.TriggerEvent(EventDefine.CHANGE_MUSIC);
                break;
            case "Btn_Sound":
                GameMgr.I.MuteSound(!Flip(name));
                events.TriggerEvent(EventDefine.CHANGE_SOUND);
                break;
            case "Btn_Shake":
                GameDataMgr.Instance.Shake = Flip(name) ? 1 : 0;
                events.TriggerEvent(EventDefine.CHANGE_SHAKE);
                break;
            case "Btn_Close": UIManager.Instance.Hide(UIDefine.SettingPanel); break;
            // Other names are looked up as languages, and one missing there throws, so a new
            // button needs its own case above.
            default:
                ResourceLoad.CurLang = languages[name];
                ReFresh();
                events.TriggerEvent(EventDefine.CHANGE_LANGUAGE, ResourceLoad.CurLang);
                break;
        }
        // Comes after the switch, so a click on Btn_Sound asks for its sound under the new
        // setting.
        GameMgr.I.PlaySound(false, "Click", 0);
    }
}
