namespace BallSmash;

/// <summary>On a layer's template: how fast towers of it turn.</summary>
public class Pace : Component
{
    /// <summary>Radians a second.</summary>
    public float speed = 1;
}
