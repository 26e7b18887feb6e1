/*
 * Plays the level music through one source. Play ignores a track that is already running and
 * otherwise starts Change, which fades the old one out before it swaps clips. SetEnabled stores
 * the choice and, if asked, stops the music or restarts the last track.
 */
using System.Collections;

namespace vuskPimzoZadiEnter;

/// <summary>One track at a time. The old one fades before the next begins.</summary>
public class Music : ScenePart<Music>
{
    public enum Type { None, Home, Main1, Main2, Main3 }

    const string Key = "music_enabled";

    public SoundSource audioSource;

    /// <summary>By type.</summary>
    public SoundClip[] musicClips = [];
    public Type currentType;

    public void Play(Type type)
    {
        if (type != Type.None && !(type == currentType && audioSource.isPlaying)) StartTask(Change(type));
    }

    IEnumerator Change(Type type)
    {
        // From volume 1 this takes five steps of 0.2, about half a second; with nothing playing it
        // ends at once.
        while (audioSource.isPlaying && audioSource.volume >= 0.1f)
        {
            audioSource.volume -= 0.2f;
            yield return Wait.Seconds(0.1f);
        }
        audioSource.Stop();
        // Asked after the fade, so switching music off meanwhile still counts.
        if (IsEnabled())
        {
            currentType = type;
            audioSource.clip = musicClips[(int)type];
            audioSource.Play();
        }
        audioSource.volume = 1;
    }

    public static bool IsEnabled() => GamePrefs.GetBool(Key, true);

    /// <param name="apply">At once, not only from the next track on.</param>
    public static void SetEnabled(bool on, bool apply)
    {
        GamePrefs.SetBool(Key, on);
        if (!apply) return;
        if (!on) instance.audioSource.Stop();
        else instance.Play(instance.currentType != Type.None ? instance.currentType : Type.Main1);
    }
}
