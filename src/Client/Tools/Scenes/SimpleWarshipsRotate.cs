namespace Wembrook.SimpleWarships;

/// <summary>Turns its object about its own axis.</summary>
public class Rotate : Component
{
    /// <summary>In degrees a second.</summary>
    public float speed;

    public override void Update() => transform.Rotate(0, speed * Clock.deltaTime, 0);
}
