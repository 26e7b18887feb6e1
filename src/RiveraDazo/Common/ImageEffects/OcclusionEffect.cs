namespace RiveraDazo.lib_Fendral.ImageEffects;

/// <summary>
/// Darkens corners and gaps where little light gets in. The material's three passes find them, blur, and lay over. The camera
/// must offer its depth: see <see cref="SetCameraDepth"/>.
/// </summary>
[Requires(typeof(Camera))]
public abstract class OcclusionEffect : Component
{
    static readonly int blurTexture = PropertyName.Id("_BlurTex"), intensity = PropertyName.Id("_Intensity"), blurAmount = PropertyName.Id("_BlurAmount"),
        radius = PropertyName.Id("_Radius"), area = PropertyName.Id("_Area");

    public float Intensity = 1, BlurAmount = 1, Radius = 1, Area = 1;

    /// <summary>Looks at fewer points.</summary>
    public bool FastMode;
    public Material material;

    public override void OnRenderImage(RenderTarget source, RenderTarget destination)
    {
        if (material == null) return;
        material.SetFloat(intensity, Intensity);
        material.SetFloat(blurAmount, BlurAmount);
        material.SetFloat(radius, Radius * 0.5f);
        material.SetFloat(area, Area + 0.1f);
        if (FastMode) material.EnableKeyword("FAST");
        else material.DisableKeyword("FAST");

        RenderTarget found = RenderTarget.Borrow(Screen.width, Screen.height, source.format);
        RenderTarget half = RenderTarget.Borrow(Screen.width / 2, Screen.height / 2, source.format);
        RenderTarget quarter = RenderTarget.Borrow(Screen.width / 4, Screen.height / 4, source.format);
        Drawing.Blit(source, found, material, 0);
        Drawing.Blit(found, half, material, 1);
        Drawing.Blit(half, quarter, material, 1);
        material.SetTexture(blurTexture, quarter);
        Drawing.Blit(source, destination, material, 2);
        RenderTarget.GiveBack(found);
        RenderTarget.GiveBack(half);
        RenderTarget.GiveBack(quarter);
    }
}
