namespace Gallery;

/// <summary>Swings a thing slowly to both sides, so that it shows its depth and never its back.</summary>
public sealed class Swinging : Component
{
    public float degrees = 40;

    Rotation start;

    public override void Start() => start = transform.localRotation;

    public override void Update() => transform.localRotation = start * Rotation.Euler(0, degrees * MathF.Sin(Clock.timeSinceSceneLoaded), 0);
}
