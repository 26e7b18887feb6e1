/*
 * Plays each sound on a source that is idle, or on a new one if none is, so that it cuts off no
 * other.
 */
namespace FlexyRing;

/// <summary>Sounds by number. They overlap freely.</summary>
public class PlayAudios : BaseManager<PlayAudios>
{
    /// <summary>
    /// These are indices into allClips, so its order must match them.
    /// </summary>
    public const int Stretched = 0, LevelComplete = 2, RingComplete = 3, Snap = 4;

    /// <summary>Idle sources beyond this many are one too many.</summary>
    const int MostIdle = 2;

    public SoundClip[] allClips = [];
    public SoundSource myAudioSource;
    public List<SoundSource> allAudioSource = new();

    public override void Start()
    {
        if (myAudioSource != null) return;
        Add();
        myAudioSource = Add();
    }

    SoundSource Add()
    {
        SoundSource source = gameObject.AddComponent<SoundSource>();
        allAudioSource.Add(source);
        return source;
    }

    public void PlaySound(int subScript, bool isLoop = false)
    {
        SoundSource[] idle = [.. allAudioSource.Where(source => !source.isPlaying)];
        // With three or more idle, the first is kept for this sound. The others leave the list
        // before they are destroyed, so that no later call picks one.
        if (idle.Length > MostIdle)
            foreach (SoundSource spare in idle[1..])
            {
                allAudioSource.Remove(spare);
                Destroy(spare);
            }
        SoundSource free = idle.Length > 0 ? idle[0] : Add();
        (free.clip, free.loop) = (allClips[subScript], isLoop);
        free.Play();
    }
}
