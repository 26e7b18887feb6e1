using vuskVuduzUzizo.SampleFrame02.Scripts.PostEffect;

namespace vuskVuduzUzizo.Scripts;

/// <summary>Covers a camera's picture with a colour, around a circle that stays free.</summary>
public class ChangePost : PostEffectBase
{
    public Shader ChangeShader;
    public Color color;

    /// <summary>Of the free circle, in heights of the picture.</summary>
    public float radius;

    /// <summary>Where it is dark the colour covers less. None is needed.</summary>
    public Texture maskTex;

    /// <summary>Of the mask: how often it repeats, and how far it is moved.</summary>
    public Vector4 TillingAndOffset = new(1, 1, 1, 1);

    Material _material;

    public Material material => _material = CheckShaderAndCreateMaterial(ChangeShader, _material);

    public override void OnRenderImage(RenderTarget source, RenderTarget destination)
    {
        if (!material.Exists(out Material change))
        {
            Drawing.Blit(source, destination);
            return;
        }
        change.SetColor("_Color", color);
        change.SetFloat("_Radius", radius);
        change.SetVector("_MaskTex_ST", TillingAndOffset);
        if (maskTex != null) change.SetTexture("_MaskTex", maskTex);
        Drawing.Blit(source, destination, change);
    }
}
