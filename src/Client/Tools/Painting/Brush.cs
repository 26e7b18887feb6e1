namespace Dovvin.GOP;

/// <summary>Marks the painting tool's own object, which games don't need.</summary>
public class Brush : Component
{
    public override void Awake() => Destroy(gameObject);
}
