/*
 * Holds the settings that EngineHeightFog sends to the shaders under these very field names; it
 * checks no ranges itself.
 */
namespace ruvezuzezir;

/// <summary>A fog that lies low, thickens with the distance, glows towards the sun and drifts.</summary>
[Serializable]
public class FogData
{
    /// <summary>
    /// Off in a new object, and while it is off EngineHeightFog sends nothing but this switch.
    /// </summary>
    public bool _FogEnabled;
    /// <summary>
    /// Starts at 0, unlike the height, distance, directional and noise intensities, which start at
    /// 1.
    /// </summary>
    public float _FogIntensity;
    public Color _FogStartColor = Color.white, _FogEndColor = Color.white;
    public float _HeightFogIntensity = 1, _HeightFogStart, _HeightFogEnd = 100, _HeightFogFalloff = 1;
    public float _DistanceFogIntensity = 1, _DistanceFogStart, _DistanceFogEnd = 120, _DistanceFogFalloff = 1;
    public float _DirectionalIntensity = 1;
    public Color _DirectionalColor = new(1, 0.8f, 0.8f, 1);
    public float _DirectionalFalloff = 1;
    public float _NoiseIntensity = 1, _NoiseMin, _NoiseMax = 1, _NoiseScale = 10;
    public Vector2 _NoiseSpeed = new(0.1f, 0.1f);
    public float _NoiseDistanceEnd = 80;
    public FogMode _FogMode;
}
