/*
 * Plays one music clip at a time on the inherited source, with an optional fade before a switch or
 * a stop. One task, musicCorou, does the fading; MusicPlay, MusicStop and VolLerp stop it first,
 * so two fades do not write the volume together. Mute and volume follow AudioManager's music event
 * while the component is enabled.
 */
using System.Collections;

namespace ZivaraRurizuMiniGame;

/// <summary>Plays the music, and fades it.</summary>
public class MusicSubscriber : AudioSubscriber
{
    RunningTask musicCorou;

    public override void Init(Transform parent) => PutBelow(parent);

    public override void OnEnable() => AudioManager.instance.UpdateMusicVolumn += UpdateVolumn;

    public override void OnDisable()
    {
        AudioManager.instance.UpdateMusicVolumn -= UpdateVolumn;
        // A stopped fade does not reach onDone, so a clip waiting behind it is not started.
        StopAllCorou();
    }

    public override void UpdateVolumn() => (audioSource.mute, audioSource.volume) = (AudioManager.muteMusic, AudioManager.musicVol);

    public void MusicPlay(SoundClip audioClip, bool loop)
    {
        StopAllCorou();
        if (audioOn) PlayMusic(audioClip, loop);
    }

    public void MusicPlay(SoundClip audioClip, bool loop, float durationCrossfade)
    {
        StopAllCorou();
        // The new clip starts only when the fade has ended; until then the old one is heard.
        if (audioOn) VolLerp(AudioManager.musicVol, durationCrossfade, () => PlayMusic(audioClip, loop));
    }

    public void PlayMusic(SoundClip audioClip, bool loop)
    {
        audioSource.Stop();
        (audioSource.clip, audioSource.loop, audioSource.volume) = (audioClip, loop, AudioManager.effectVolume);
        audioSource.Play();
    }

    public void VolLerp(float tarVol, float duration, Action onDone)
    {
        StopAllCorou();
        musicCorou = StartTask(Fade(tarVol, duration, onDone));
    }

    IEnumerator Fade(float tarVol, float duration, Action onDone)
    {
        // Starting from the current volume lets a fade take over from an interrupted one without a
        // jump.
        float from = audioSource.volume;
        for (float t = 0; t < duration;)
        {
            t += Clock.deltaTime;
            // The share is capped at 1 for a frame that overshoots. From 1 to 0 over 2 seconds,
            // 0.5 seconds in gives 0.75.
            audioSource.volume = from + (tarVol - from) * MathF.Min(t / duration, 1);
            yield return GameManager.WaitForEndOfFrame;
        }
        // A duration of zero or less skips the loop and its division, and comes straight here.
        audioSource.volume = tarVol;
        onDone?.Invoke();
    }

    public void MusicStop()
    {
        StopAllCorou();
        StopMusic();
    }

    public void MusicStop(float durationCrossfade) => VolLerp(0, durationCrossfade, StopMusic);

    public void StopMusic()
    {
        audioSource.Stop();
        (audioSource.clip, audioSource.volume) = (null, AudioManager.effectVolume);
    }

    public void StopAllCorou() => musicCorou?.Stop();
}
