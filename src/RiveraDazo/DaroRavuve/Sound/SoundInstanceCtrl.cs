namespace vuskDaroRavuve.Scripts;

public enum SoundType { CommonSound, BackMusic }

public enum SoundPlayEventType
{
    /// <summary>When its object is switched on.</summary>
    OnEnable,
    OnConllision,
}

/// <summary>Plays its clip, as music or as a sound, when its object is switched on. What hits the object is heard in any case.</summary>
public class SoundInstanceCtrl : Component
{
    /// <summary>Metres a second at which a hit is as loud as can be.</summary>
    const float LoudestHit = 80;

    public SoundType soundType;
    public SoundPlayEventType EventType;
    public SoundClip clip;
    SoundSource myAudioSource;
    public bool loop, is2D = true;

    static bool isOn => DataManager.Instance.settingData.isOpenSound;

    public override void Awake()
    {
        myAudioSource = GetComponent<SoundSource>();
        myAudioSource.playOnStart = false;
        myAudioSource.spatialBlend = 1;
    }

    public override void OnEnable()
    {
        if (DataManager.Instance.settingData is null)
        {
            Log.Error("DataManager 还未初始化!");
            return;
        }
        if (clip == null || EventType != SoundPlayEventType.OnEnable) return;
        if (soundType == SoundType.BackMusic)
        {
            // It waits for the player to switch the sound on.
            if (isOn) SoundManager.Instance.StartPlayBgMusic(clip);
            else SoundManager.Instance.SetPlayBgMusic(clip);
        }
        else if (isOn)
        {
            (myAudioSource.clip, myAudioSource.loop, myAudioSource.mute, myAudioSource.spatialBlend) = (clip, loop, false, is2D ? 0 : 1);
            myAudioSource.Play();
        }
    }

    public override void OnDisable()
    {
        if (clip != null) (myAudioSource.loop, myAudioSource.mute) = (false, true);
    }

    public override void OnCollisionEnter(Collision collision)
    {
        if (!isOn) return;
        if (soundType == SoundType.BackMusic) SoundManager.Instance.StartPlayBgMusic(clip);
        else SoundManager.Instance.Play3DSound(clip, collision.relativeVelocity.magnitude / LoudestHit, collision.contacts[0].point);
    }
}
