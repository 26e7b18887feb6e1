namespace RunAndShootEnter;

/// <summary>Light, fog and sky of a part of the road.</summary>
[Serializable]
public class Set
{
    public Color lightColor = Color.white;
    public float intensity = 1, shadowStrength;
    public Color ambientColor = Color.white, fogColor = Color.white;
    public float fogStart, fogEnd = 300;

    /// <summary>(The names are fixed.)</summary>
    public SkyParamInfo skyMatiral = new();
    public MaterialInfo springUpMatiral = new();
    public Color pointColor = Color.white;
    public float pointIntensity;
}
