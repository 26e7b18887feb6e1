namespace Engine;

/// <summary>What a <see cref="ClipMixer"/> plays, and how it comes in.</summary>
public abstract class MixerTransition : DataAsset
{
    /// <summary>Seconds until it has taken over.</summary>
    public float fade = 0.25f;
    public float speed = 1;

    /// <summary>Where it begins, as a share of its length.</summary>
    public float start;

    internal abstract MixerState Make(ClipMixer mixer);
}
