namespace BallSmash;

/// <summary>Turns its object around the vertical, as the game's time says.</summary>
public class RotateSpin : Component
{
    /// <summary>Radians a second.</summary>
    public float m_speed;

    public override void Update() => transform.rotation = Rotation.AngleAxis(Clock.time * m_speed * 180 / MathF.PI, Vector3.up);
}
