namespace Art;

/// <summary>A clip in postures at moments.</summary>
/// <param name="frames">Seconds and what differs from the stance.</param>
public sealed record Motion(string name, bool loop, params (double at, string posture)[] frames)
{
    public double Length => frames[^1].at;
}
