using RiveraDazo.TinyFish.Common;

namespace RiveraDazo.TinyFish.Manager;

/// <summary>Plays the game's sounds by name, each on the first source that is idle.</summary>
public class SoundManager : MonoSingleton<SoundManager>
{
    /// <summary>A source, and what it was last asked to play.</summary>
    public class SoundModel
    {
        public SoundSource AudioSource { get; set; }
        public string Path { get; set; }
    }

    public int AudioPoolCount = 30;

    /// <summary>Nothing plays on it: music takes a source of the pool, too.</summary>
    public SoundSource musicAudioSource;
    [NotStored] public List<SoundModel> soundAudioSourceList = new();

    public override void Awake()
    {
        musicAudioSource = gameObject.AddComponent<SoundSource>();
        for (int i = 0; i < AudioPoolCount; i++)
        {
            var holder = new GameObject("audioClipSource" + i);
            holder.transform.SetParent(transform);
            var source = holder.AddComponent<SoundSource>();
            source.playOnStart = false;
            soundAudioSourceList.Add(new SoundModel { AudioSource = source });
        }
    }

    public void PlayAssetBundleSound(string name) => PlayAudio(FishSourceManager.Instance.GetAudioClip(name), name, false);
    public void PlayBackgroundMusic(string name) => PlayAudio(FishSourceManager.Instance.GetAudioClip(name), name, true);

    public void PlayAudio(SoundClip clip, string name, bool loop)
    {
        if (clip == null || GetAudioSource() is not { } idle)
        {
            Log.Error("play : " + name);
            return;
        }
        idle.Path = name;
        idle.AudioSource.clip = clip;
        idle.AudioSource.volume = 1;
        idle.AudioSource.loop = loop;
        idle.AudioSource.Play();
    }

    public void StopSound(string name)
    {
        if (string.IsNullOrWhiteSpace(name)) return;
        foreach (SoundModel one in soundAudioSourceList)
            if (one.Path == name) one.AudioSource.Stop();
    }

    public void StopAll()
    {
        foreach (SoundModel one in soundAudioSourceList) one.AudioSource.Stop();
    }

    public bool IsPlaying(string name)
    {
        if (!string.IsNullOrWhiteSpace(name)) return soundAudioSourceList.Exists(one => one.Path == name && one.AudioSource.isPlaying);
        Log.Info("无效的音效路径" + name);
        return false;
    }

    public void SetVolume(float music, float sound)
    {
        ChangeMusicVolume(music);
        ChangeSoundVolume(sound);
    }

    public void ChangeMusicVolume(float volume) => musicAudioSource.volume = volume;

    /// <summary>Of what plays now. A new sound begins at full volume.</summary>
    public void ChangeSoundVolume(float volume)
    {
        foreach (SoundModel one in soundAudioSourceList) one.AudioSource.volume = volume;
    }

    /// <returns>One that is idle, or null.</returns>
    public SoundModel GetAudioSource() => soundAudioSourceList.Find(one => !one.AudioSource.isPlaying);

    /// <summary>Does nothing: all sounds of the sea are heard alike.</summary>
    public void Play3dSound(string name, Vector3 position) { }
}
