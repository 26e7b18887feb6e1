namespace DrawPunchEnter;

/// <summary>Spins its object.</summary>
public class RotateProxy : Component
{
    /// <summary>Degrees a second, about its own z axis.</summary>
    public float speed;

    public override void Update() => transform.Rotate(0, 0, speed * Clock.deltaTime);
}
