namespace Engine;

/// <summary>Writes states of clips onto one object again and again, and remembers where their fields are.</summary>
public sealed class ClipSampler(GameObject target)
{
    readonly Pose pose = new(target.transform);

    public GameObject target { get; } = target;

    /// <summary>As <see cref="Clip.Sample"/>.</summary>
    public void Sample(Clip clip, float time)
    {
        pose.Mix(clip, time, 1);
        pose.Write();
    }
}
