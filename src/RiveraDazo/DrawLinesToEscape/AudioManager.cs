namespace DrawLinesToEscape;

/// <summary>Plays what belongs to no single animal.</summary>
public class AudioManager : Component
{
    public static AudioManager Instance;
    SoundSource audioSource;

    public override void Start()
    {
        Instance = this;
        audioSource = GetComponent<SoundSource>();
        audioSource.volume = DrawLinesToEscapeEnter.effectVolume;
    }

    public void PlayOnce(SoundClip clip, float volume) => audioSource.PlayOnce(clip, volume);

    /// <summary>In place of what this one played before.</summary>
    public void Play(SoundClip clip, float volume, bool loop)
    {
        (audioSource.clip, audioSource.volume, audioSource.loop) = (clip, volume, loop);
        audioSource.Play();
    }

    public void Stop() => audioSource.Stop();
}
