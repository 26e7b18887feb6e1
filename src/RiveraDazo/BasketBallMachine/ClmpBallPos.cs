namespace BasketBallMachine;

/// <summary>Where a held ball may be.</summary>
public struct ClmpBallPos
{
    public Vector3 min, max;

    /// <returns>Flat: how near a ball is held doesn't follow the finger.</returns>
    public readonly Vector3 Clmp(Vector3 v) => new(Math.Clamp(v.x, min.x, max.x), Math.Clamp(v.y, min.y, max.y), 0);
}
