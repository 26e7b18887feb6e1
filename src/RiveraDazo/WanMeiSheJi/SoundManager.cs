namespace WanMeiSheJi;

/// <summary>Plays the game's sounds, and has the timer for the last judgement.</summary>
public class SoundManager : Component
{
    const float LastWait = 0.6f;

    static SoundManager _ins;

    public static SoundManager Ins => _ins;

    /// <summary>In the order of <see cref="SoundType"/>.</summary>
    public SoundClip[] clipCommonList = [];
    [NotStored] public Dictionary<string, SoundClip> soundDic = new();
    [NotStored] public SoundSource audioSource;

    public override void Awake()
    {
        if (_ins == null) _ins = this;
        audioSource = GetComponent<SoundSource>();
    }

    /// <param name="at">What makes the sound; nothing for the manager itself.</param>
    /// <param name="volume">Kept: the player's volume counts, not this.</param>
    public void PlaySoundByType(int type, bool loop, GameObject at, float volume)
    {
        SoundSource source = audioSource;
        if (at != null && !at.TryGetComponent(out source)) source = at.AddComponent<SoundSource>();
        source.clip = clipCommonList[type];
        source.volume = WanMeiSheJiEnter.effectVolume;
        source.loop = loop;
        source.Play();
    }

    public void StopSound(GameObject at)
    {
        SoundSource source = audioSource;
        if (at == null || at.TryGetComponent(out source)) source.Stop();
        else Log.Info("没有指定的组件");
    }

    public void OverOver() => CallLater(nameof(OverOver2), LastWait);
    public void OverOver2() => GameManager.Getinstance.JudgeEnd2();
}
