/*
 * Draws the rendered picture through a material, whose two settings are written anew for each
 * picture, so changed fields show in the next one.
 */
namespace vusk.MiniGameBase;

/// <summary>Smooths the edges of a camera's finished picture.</summary>
public class FXAA : Component
{
    static readonly int sharpness = PropertyName.Id("_Sharpness"), threshold = PropertyName.Id("_Threshold");

    public Material material;
    public float Sharpness = 4, Threshold = 0.2f;

    public override void OnRenderImage(RenderTarget source, RenderTarget destination)
    {
        material.SetFloat(sharpness, Sharpness);
        material.SetFloat(threshold, Threshold);
        Drawing.Blit(source, destination, material);
    }
}
