/*
 * Plays sounds through one source, which the other methods reach by PlaySound. Hear mutes both
 * source and mixer, and PlayLimitSound uses clipsPlaying to keep a clip from overlapping itself.
 */
using System.Collections;

namespace DadorevUvurazEnter;

/// <summary>Plays the sounds of the game.</summary>
public class SoundBase : Component
{
    public static SoundBase Instance;

    public SoundClip click;
    public SoundClip[] powerup_click;
    public SoundClip powerup_fill;
    public SoundClip[] combo, swish;
    public SoundClip bug, bugDissapier, pops, boiling, hit, kreakWheel, spark, winSound, gameOver;
    public SoundClip[] scoringStar;
    public SoundClip scoring, alert, aplauds, OutOfMoves, Boom, black_hole, coins, lightning;
    public SoundClip[] baby, character;
    public SoundClip bubble_cannon, leaf, wave;

    /// <summary>Of a single bubble.</summary>
    public SoundClip[] popping;

    /// <summary>Its value "soundVolume" is in decibels.</summary>
    public SoundMixer mixer;
    public SoundSource audioSource;

    /// <summary>Those that do not start again while they sound.</summary>
    public List<SoundClip> clipsPlaying = new();

    public bool isHeard => audioSource.volume > 0;

    public override void Awake()
    {
        // A second copy destroys itself, so the first keeps its place in Instance.
        if (Instance != null && Instance != this) Destroy(gameObject);
        else Instance = this;
    }

    public void Hear(bool isHeard)
    {
        audioSource.volume = isHeard ? 1 : 0;
        // In decibels, so silence is -80, where the source takes 0.
        if (mixer != null) mixer.SetFloat("soundVolume", isHeard ? 1 : -80);
    }

    public void PlaySound(SoundClip clip)
    {
        if (clip != null) audioSource.PlayOnce(clip);
    }

    public void PlaySoundsRandom(SoundClip[] clips)
    {
        // An empty list stays silent, but a null one throws.
        if (clips.Length > 0) PlaySound(clips[Chance.Range(0, clips.Length)]);
    }

    public void PlayLimitSound(SoundClip clip)
    {
        // Only this method looks at the list; PlaySound can still overlap the same clip.
        if (clip == null || clipsPlaying.Contains(clip)) return;
        clipsPlaying.Add(clip);
        PlaySound(clip);
        StartTask(Forget(clip));
    }

    IEnumerator Forget(SoundClip clip)
    {
        // The clip is free again after its own length, even if it was muted meanwhile.
        yield return Wait.Seconds(clip.length);
        clipsPlaying.Remove(clip);
    }
}
