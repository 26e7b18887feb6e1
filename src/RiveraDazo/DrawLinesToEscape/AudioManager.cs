namespace DrawLinesToEscape;

/// <summary>Plays the star's whistle and the cries of dogs.</summary>
/// <remarks>It falls silent when a star ends: whatever shall be heard beyond that has a source of its own.</remarks>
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
