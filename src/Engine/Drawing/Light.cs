namespace Engine;

/// <summary>
/// The sun (directional) or a lamp. The brightest enabled sun counts, unless <see cref="Surroundings.sun"/> names one; it
/// alone throws shadows. Of the lamps, the four nearest light a renderer.
/// </summary>
public sealed class Light : Component
{
    internal static readonly List<Light> working = new();

    public LightKind kind = LightKind.Directional;
    public Color color = new(1, 0.957f, 0.839f);
    public float intensity = 1;

    /// <summary>How far a lamp reaches, in metres.</summary>
    public float range = 10;

    /// <summary>The whole angle of a spot in degrees.</summary>
    public float spotAngle = 30;

    public ShadowKind shadows = ShadowKind.Soft;

    /// <summary>0 leaves shadows as bright as the light, 1 lets only the surroundings light them.</summary>
    public float shadowStrength = 1;

    /// <summary>Pixels of the shadow's picture; 0 takes them from <see cref="Quality"/>.</summary>
    public int shadowResolution;
    public float shadowBias = 0.05f;

    /// <summary>Object layers it lights.</summary>
    public LayerMask cullingMask = -1;

    /// <summary>How much of its light was painted into light maps.</summary>
    public LightBaking baking;

    public override void OnEnable() => working.Add(this);
    public override void OnDisable() => working.Remove(this);
}
