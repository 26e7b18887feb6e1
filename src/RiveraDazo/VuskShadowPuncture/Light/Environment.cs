namespace VuskShadowPuncture;

/// <summary>Light, fog and shadows of a level. Three of its values are carried along for its templates alone: the renderer has no use for them.</summary>
public class Environment
{
    /// <summary>No use here: shadows take their colour from the surrounding light.</summary>
    public Color realtimeShadowColor;
    public AmbientKind lightMode;

    /// <summary>Of reflections.</summary>
    public float intensityMutiplier;
    public Color ambientColor;
    public bool isFog;
    public Color fogColor;

    /// <summary>Metres from the camera.</summary>
    public float fogStart, fogEnd;
    public FogKind fogMode;
    public Material skyBox;

    /// <summary>0 none, 1 hard ones, 2 soft ones as well.</summary>
    public int shadowQuality;
    public int shadowResolution;
    public float shadowDistance;
    public int shadowCascades;

    /// <summary>No use here: the renderer always fits shadows in a steady way.</summary>
    public int shadowProjection;
    public float shadowNearPlaneOffset;
}
