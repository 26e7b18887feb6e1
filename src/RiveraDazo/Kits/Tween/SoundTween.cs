namespace RiveraDazo.Kits.Tweening;

/// <summary>A tween of one property of its sound source.</summary>
public abstract class SoundTween : StateTween<float>
{
    public bool startState;

    /// <summary>The values are added to what the source had at first; wins over <see cref="multiplier"/>.</summary>
    public bool relative;

    /// <summary>The values are shares of what the source had at first.</summary>
    public bool multiplier;

    float? originValue;

    protected SoundSource audioSource { get; private set; }

    protected SoundTween() => (valueIn, valueOut) = (2, 1);

    public float OriginValue => originValue ??= audioSource != null ? current : 0;

    protected abstract float current { get; set; }

    /// <summary>The volume that the source gets when it is made; null leaves its own.</summary>
    protected virtual float? startVolume => null;

    public override void Awake()
    {
        audioSource = GetComponent<SoundSource>();
        if (audioSource != null && startVolume is { } volume) audioSource.volume = volume;
    }

    public override void Start()
    {
        if (!ignoreStartState) ForceSetState(startState);
    }

    public override void SetValue(float value)
    {
        curValue = value;
        if (audioSource != null) current = relative ? OriginValue + value : multiplier ? OriginValue * value : value;
    }

    protected override Tween Lead(float end, float seconds) => Tweens.To(() => curValue, SetValue, end, seconds);
}
