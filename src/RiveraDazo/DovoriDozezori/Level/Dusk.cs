namespace DovoriDozezoriEnter;

/// <summary>Lies on the ground, below everybody: it gets dark while time is slow, so that the blow shines.</summary>
public class Dusk : Component
{
    /// <summary>How opaque it gets, and how fast: in a second of real time.</summary>
    const float Darkest = 0.62f, Speed = 7;

    public MeshRenderer shade;
    public Color color;
    readonly MaterialBlock block = new();
    float dark;

    public override void Update()
    {
        // Time that stands is a pause, not a blow.
        float wanted = Clock.timeScale is > 0 and < 1 ? Darkest : 0;
        dark = dark < wanted ? Math.Min(wanted, dark + Speed * Clock.unscaledDeltaTime) : Math.Max(wanted, dark - Speed * Clock.unscaledDeltaTime);
        shade.enabled = dark > 0;
        block.SetColor("_Color", new Color(color.r, color.g, color.b, dark));
        shade.SetBlock(block);
    }
}
