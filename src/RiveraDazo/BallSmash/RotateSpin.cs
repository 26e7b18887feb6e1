namespace BallSmash;

/// <summary>Turns its object around the vertical, as the game's time says.</summary>
public class RotateSpin : Component
{
    /// <summary>Radians a second.</summary>
    public float m_speed;

    /// <summary>Each game begins with the same side in front.</summary>
    float began;

    public override void Awake() => began = Clock.time;

    public override void Update() => transform.rotation = Rotation.AngleAxis((Clock.time - began) * m_speed * 180 / MathF.PI, Vector3.up);
}
