namespace DovoriDozezoriEnter;

/// <summary>The courtyard and its garden get dark while time is slow, so that the blow shines.</summary>
public class Dusk : Component
{
    /// <summary>How far it goes towards the colour, and how fast: in a second of real time.</summary>
    const float Darkest = 0.62f, Speed = 7;

    public List<MeshRenderer> grounds = new();
    public Color color;
    readonly MaterialBlock block = new();
    float dark;

    public override void Update()
    {
        // Time that stands is a pause, not a blow.
        float wanted = Clock.timeScale is > 0 and < 1 ? Darkest : 0;
        dark = dark < wanted ? Math.Min(wanted, dark + Speed * Clock.unscaledDeltaTime) : Math.Max(wanted, dark - Speed * Clock.unscaledDeltaTime);
        block.SetColor("_Color", Color.Lerp(Color.white, color, dark));
        foreach (MeshRenderer ground in grounds) ground.SetBlock(block);
    }
}
