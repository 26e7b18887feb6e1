namespace AttackHole;

/// <summary>Plays the game's sounds: one source for level-ups, and one for all others, where a new sound cuts off the last.</summary>
public class SoundManager : Component
{
    static SoundManager _ins;

    public static SoundManager Ins => _ins;

    /// <summary>By their <see cref="SoundType"/>.</summary>
    public List<SoundClip> clipCommonList = new();

    /// <summary>Kept: nothing fills it.</summary>
    [NotStored] public Dictionary<string, SoundClip> soundDic = new();

    /// <summary>The music.</summary>
    public SoundSource audioSource;
    [NotStored] public SoundSource audioSource_1, audioSource_2;

    public override void Awake()
    {
        if (_ins == null) _ins = this;
        audioSource.volume = AttackHoleEnter.fbgmVolume;
        audioSource_1 = SourceOf(gameObject);
        audioSource_2 = gameObject.AddComponent<SoundSource>();
    }

    static SoundSource SourceOf(GameObject one) => one.GetComponent<SoundSource>().Exists(out SoundSource source) ? source : one.AddComponent<SoundSource>();

    public void PlaySoundByType(SoundType type, bool loop, GameObject trans = null) => Play(trans != null ? SourceOf(trans) : audioSource_1, type, loop);

    public void PlaySoundByLevelUp(SoundType type, bool loop, GameObject trans = null) => Play(trans != null ? SourceOf(trans) : audioSource_2, type, loop);

    /// <summary>Softer than the hits that follow, and over all else.</summary>
    internal void PlayShot() => audioSource_2.PlayOnce(clipCommonList[(int)SoundType.colbullet], 0.4f);

    void Play(SoundSource source, SoundType type, bool loop)
    {
        (source.clip, source.volume, source.loop) = (clipCommonList[(int)type], AttackHoleEnter.feffectVolume, loop);
        source.Play();
    }

    /// <summary>Silences the sounds, or one source of an object.</summary>
    /// <param name="num">Which of its sources, from 0.</param>
    public void StopSound(GameObject trans = null, int num = 0)
    {
        if (trans == null)
        {
            audioSource_1.Stop();
            return;
        }
        SoundSource[] sources = trans.GetComponents<SoundSource>();
        if (num < sources.Length) sources[num].Stop();
        else Log.Info("没有指定的组件");
    }
}
