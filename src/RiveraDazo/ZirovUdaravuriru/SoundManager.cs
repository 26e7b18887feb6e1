namespace ZirovUdaravuriru;

/// <summary>Plays clips by number.</summary>
public class SoundManager : Component
{
    static SoundManager _ins;

    public SoundSource audioSource;
    public List<SoundClip> clipCommonList = new();

    public static SoundManager Ins => _ins;

    public override void Awake() { if (_ins == null) _ins = this; }

    /// <param name="type">The clip's number.</param>
    /// <param name="loop">Begin anew at the end.</param>
    /// <param name="target">Where it sounds; without one, here.</param>
    /// <param name="volume">Kept, and not used: the game has one volume.</param>
    public void PlaySoundByType(SoundType type, bool loop = false, GameObject target = null, float volume = 1)
    {
        SoundSource source = target == null ? audioSource : target.GetComponent<SoundSource>();
        if (source == null) source = target.AddComponent<SoundSource>();
        (source.clip, source.loop, source.volume) = (clipCommonList[(int)type], loop, ZirovUdaravuriruEnter.effectVolume);
        source.Play();
    }

    public void StopSound(GameObject target = null)
    {
        SoundSource source = target == null ? audioSource : target.GetComponent<SoundSource>();
        if (source != null) source.Stop();
    }
}
