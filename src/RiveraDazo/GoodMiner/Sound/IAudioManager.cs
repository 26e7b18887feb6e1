namespace GoodMiner;

public interface IAudioManager
{
    float VolumeBGM { get; set; }
    float VolumeEffect { get; set; }
    bool OpenEffectAudio { get; set; }
    bool OpenBGMAudio { get; set; }

    /// <summary>Cuts off the effect before it.</summary>
    void PlayBlockEffect(string effectPath);
    void PlayBlockEffect(SoundClip clip);
    void PlayEffect(string effectPath);
    void PlayEffect(SoundClip clip);
    void PlayBGM(SoundClip clip, bool loop);
    void PlayBGM(string bgmPath, bool loop);

    /// <param name="durationStartTime">Seconds in which the new music rises.</param>
    /// <param name="durationEndTime">Seconds in which the old music sinks.</param>
    void PlayBGMWithTween(string bgmPath, bool loop, float durationStartTime, float durationEndTime);
    void PauseBGM();
    void StopBGM();
    void RestartBGM();
}
