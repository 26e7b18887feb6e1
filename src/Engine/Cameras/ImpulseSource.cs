namespace Engine;

/// <summary>Shakes every camera that has a <see cref="CameraBrain"/>.</summary>
public sealed class ImpulseSource : Component
{
    const float HalfSwingsPerSecond = 10;

    static readonly List<(Func<float, Vector3> offset, float began, float seconds)> shocks = new();

    /// <summary>How far cameras are thrown, in metres along their own axes; they swing back beyond their rest.</summary>
    public Vector3 push = new(0.1f, -0.3f, 0);

    /// <summary>Until they are at rest again.</summary>
    public float seconds = 0.5f;

    public void Fire() => shocks.Add((OffsetTween.Punch(push, seconds, HalfSwingsPerSecond, 1), Clock.time, seconds));

    /// <summary>All shocks of this moment together.</summary>
    internal static Vector3 Now()
    {
        shocks.RemoveAll(static s => Clock.time >= s.began + s.seconds);
        Vector3 sum = default;
        foreach (var (offset, began, seconds) in shocks) sum += offset((Clock.time - began) / seconds);
        return sum;
    }

    internal static void Forget() => shocks.Clear();
}
