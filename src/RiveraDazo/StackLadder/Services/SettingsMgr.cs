/*
 * Keeps two switches in memory and in LocalSave and applies them to sound and vibration. Init
 * loads both, on when nothing is saved, and sets the volumes, as the OpenMusic setter does after
 * saving. Vibrate looks at m_vibrate first and spaces out Continuous pulses with canVib and
 * curTime, which Update counts down.
 */
using vusk.MiniGameBase;

namespace StackLadderEnter;

/// <summary>The player's switches for sound and vibration.</summary>
public class SettingsMgr : Singleton<SettingsMgr>
{
    public const string MUSIC_KEY = "OpenMusic", VIBRATE_KEY = "OpenVibrate";

    public bool m_music, m_vibrate;
    public float curTime;

    /// <summary>Seconds between two pulses of a vibration that goes on.</summary>
    public float coolTime = 0.2f;

    public bool canVib = true;

    public void Init()
    {
        m_music = LocalSave.GetBool(MUSIC_KEY, true);
        m_vibrate = LocalSave.GetBool(VIBRATE_KEY, true);
        SetVolumes();
    }

    public void Clear() { }

    /// <summary>One switch for music and sounds.</summary>
    void SetVolumes()
    {
        // Both calls get the inverse of the switch, so true means that sound is off.
        SoundMgr.Instance.SetMusicVol(1, !m_music);
        SoundMgr.Instance.SetSoundVo(1, !m_music);
    }

    public bool OpenMusic
    {
        get => m_music;
        set
        {
            LocalSave.SetBool(MUSIC_KEY, m_music = value);
            SetVolumes();
        }
    }

    public bool OpenVibrate
    {
        get => m_vibrate;
        set => LocalSave.SetBool(VIBRATE_KEY, m_vibrate = value);
    }

    public void Vibrate(VibrateType type)
    {
        if (!m_vibrate) return;
        // Only Continuous is held back: a call within coolTime of the last pulse is dropped, not
        // queued. Other types neither wait nor start the pause.
        if (type == VibrateType.Continuous)
        {
            if (!canVib) return;
            canVib = false;
            curTime = coolTime;
        }
        // Little and Continuous have no case of their own and fall through to LightImpact.
        MiniVibration.PlayPreset(type switch
        {
            VibrateType.None => MiniVibration.PresetType.Selection,
            VibrateType.Medium => MiniVibration.PresetType.MediumImpact,
            VibrateType.Heavy => MiniVibration.PresetType.HeavyImpact,
            VibrateType.GetCoin => MiniVibration.PresetType.Failure,
            _ => MiniVibration.PresetType.LightImpact,
        });
    }

    /// <summary>Once a step of physics.</summary>
    public void Update()
    {
        if (canVib) return;
        // With steps of 0.02 seconds, a pause of 0.2 is over after about ten of them.
        curTime -= Clock.fixedDeltaTime;
        canVib = curTime <= 0;
    }
}
