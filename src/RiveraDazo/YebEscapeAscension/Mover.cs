namespace YebEscapeAscension;

/// <summary>What all that moves in a level has in common.</summary>
static class Mover
{
    /// <summary>Legs a second at a speed of 1.</summary>
    public const float Pace = 0.5f;

    public static Vector3 Place(Component mover, Vector3 point, bool isLocal) => isLocal && mover.transform.parent != null ? mover.transform.parent.TransformPoint(point) : point;

    /// <param name="elapsed">Legs since it began.</param>
    /// <returns>How much of its leg it has behind it, and whether that leads back.</returns>
    public static (float share, bool isBack) Yoyo(float elapsed, Ease ease) => (Math.Clamp(Easing.Evaluate(ease, elapsed % 1), 0, 1), elapsed % 2 >= 1);
}
