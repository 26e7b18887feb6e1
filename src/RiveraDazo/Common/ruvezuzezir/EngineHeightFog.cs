/*
 * Copies the fog settings into the engine's global shader values. OnRenderObject sends them afresh
 * each time, so a change to m_fogData needs no further call, while EnableFog also sends the switch
 * at once. The value names come from the fields through nameof, so renaming a field of FogData
 * changes the name that the shaders have to read.
 */
namespace ruvezuzezir;

/// <summary>Tells the scene's shaders of its fog, each time a camera has drawn. Their values are called like the fields of <see cref="FogData"/>, so there is no list of names beside it.</summary>
public class EngineHeightFog : Component
{
    const string Enabled = nameof(FogData._FogEnabled);

    public FogData m_fogData = new();

    /// <summary>The one that was made last.</summary>
    public static EngineHeightFog Instance { get; private set; }

    public override void Awake() => Instance = this;

    public void EnableFog(bool enable)
    {
        // Kept in the data as well, because the next OnRenderObject sends the switch from there
        // and would undo a change made in the shader value alone.
        m_fogData._FogEnabled = enable;
        Shader.global.SetFloat(Enabled, enable ? 1 : 0);
    }

    public override void OnRenderObject()
    {
        FogData fog = m_fogData;
        GlobalValues values = Shader.global;
        // Sent before the early return, so that shaders also learn that the fog is off. The other
        // values then stay as they were last sent.
        values.SetFloat(Enabled, fog._FogEnabled ? 1 : 0);
        if (!fog._FogEnabled) return;
        values.SetFloat(nameof(fog._FogIntensity), fog._FogIntensity);
        values.SetColor(nameof(fog._FogStartColor), fog._FogStartColor);
        values.SetColor(nameof(fog._FogEndColor), fog._FogEndColor);
        values.SetFloat(nameof(fog._HeightFogIntensity), fog._HeightFogIntensity);
        values.SetFloat(nameof(fog._HeightFogStart), fog._HeightFogStart);
        values.SetFloat(nameof(fog._HeightFogEnd), fog._HeightFogEnd);
        values.SetFloat(nameof(fog._HeightFogFalloff), fog._HeightFogFalloff);
        values.SetFloat(nameof(fog._DistanceFogIntensity), fog._DistanceFogIntensity);
        values.SetFloat(nameof(fog._DistanceFogStart), fog._DistanceFogStart);
        values.SetFloat(nameof(fog._DistanceFogEnd), fog._DistanceFogEnd);
        values.SetFloat(nameof(fog._DistanceFogFalloff), fog._DistanceFogFalloff);
        values.SetFloat(nameof(fog._DirectionalIntensity), fog._DirectionalIntensity);
        values.SetColor(nameof(fog._DirectionalColor), fog._DirectionalColor);
        values.SetFloat(nameof(fog._DirectionalFalloff), fog._DirectionalFalloff);
        values.SetFloat(nameof(fog._NoiseIntensity), fog._NoiseIntensity);
        values.SetFloat(nameof(fog._NoiseMin), fog._NoiseMin);
        values.SetFloat(nameof(fog._NoiseMax), fog._NoiseMax);
        values.SetFloat(nameof(fog._NoiseScale), fog._NoiseScale);
        // The speed has two numbers and the shader value four, so (0.1, 0.1) goes out as (0.1,
        // 0.1, 0, 0).
        values.SetVector(nameof(fog._NoiseSpeed), new Vector4(fog._NoiseSpeed.x, fog._NoiseSpeed.y, 0, 0));
        values.SetFloat(nameof(fog._NoiseDistanceEnd), fog._NoiseDistanceEnd);
        // Goes out as the enum's number, Multiple as 0 and Additive as 1, so reordering the enum
        // changes what shaders receive.
        values.SetFloat(nameof(fog._FogMode), (int)fog._FogMode);
    }
}
