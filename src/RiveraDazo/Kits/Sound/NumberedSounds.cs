namespace RiveraDazo.Kits;

/// <summary>Plays a game's clips by their number. A new sound cuts the one before on the same source.</summary>
/// <typeparam name="TSelf">The game's own class.</typeparam>
public abstract class NumberedSounds<TSelf> : Component where TSelf : NumberedSounds<TSelf>
{
    static TSelf _ins;

    /// <summary>Where what has no place of its own sounds.</summary>
    public SoundSource audioSource;
    public List<SoundClip> clipCommonList = new();

    /// <summary>The first that woke.</summary>
    public static TSelf Ins => _ins;

    /// <summary>Of every sound; the client may set it.</summary>
    protected abstract float loudness { get; }

    public override void Awake() { if (_ins == null) _ins = (TSelf)this; }

    /// <param name="type">The clip's number.</param>
    /// <param name="loop">Begin anew at the end.</param>
    /// <param name="target">Where it sounds; without one, here.</param>
    /// <param name="volume">Kept, and not used: the game has one loudness.</param>
    public void PlaySoundByType(int type, bool loop = false, GameObject target = null, float volume = 1)
    {
        SoundSource source = target == null ? audioSource : target.AddCompIfNull<SoundSource>();
        (source.clip, source.loop, source.volume) = (clipCommonList[type], loop, loudness);
        source.Play();
    }

    public void StopSound(GameObject target = null)
    {
        SoundSource source = target == null ? audioSource : target.GetComponent<SoundSource>();
        if (source != null) source.Stop();
    }
}
