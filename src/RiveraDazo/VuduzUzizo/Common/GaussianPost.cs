/*
 * Replaces a camera's finished picture with a blurred one. OnRenderImage copies the picture into a
 * smaller borrowed target, sends it to and fro through the two passes of the shader, and draws the
 * result at full size.
 */
using vuskVuduzUzizo.SampleFrame02.Scripts.PostEffect;

namespace vuskVuduzUzizo.Scripts;

/// <summary>Blurs a camera's picture, for what lies behind a panel.</summary>
public class GaussianPost : PostEffectBase
{
    const int Rounds = 3;

    /// <summary>Blurs upright in its first pass, sideways in its second.</summary>
    public Shader gaussianShader;
    /// <summary>
    /// At 0 the picture keeps its full size; otherwise DownSample applies.
    /// </summary>
    public float BlurSize = 1;

    /// <summary>How many times smaller the blurred picture is.</summary>
    public int DownSample = 2;

    Material _material;

    /// <summary>
    /// Checks the shader at each reading and hands over the last material, so read it once per
    /// picture.
    /// </summary>
    public Material material => _material = CheckShaderAndCreateMaterial(gaussianShader, _material);

    public override void OnRenderImage(RenderTarget source, RenderTarget destination)
    {
        if (!material.Exists(out Material blur))
        {
            // Without a usable material the picture passes unchanged; leaving the destination
            // undrawn would lose it.
            Drawing.Blit(source, destination);
            return;
        }
        // Whole-number division: 1920 x 1080 with a DownSample of 2 becomes 960 x 540. DownSample
        // must not be 0.
        int smaller = BlurSize == 0 ? 1 : DownSample, width = source.width / smaller, height = source.height / smaller;
        RenderTarget picture = RenderTarget.Borrow(width, height);
        Drawing.Blit(source, picture);
        for (int i = 0; i < Rounds; i++)
        {
            // The blur widens with each round: a BlurSize of 1 gives 1, 1.6 and 2.2.
            blur.SetFloat("_BlurSize", BlurSize + i * 0.6f);
            for (int pass = 0; pass < 2; pass++)
            {
                RenderTarget next = RenderTarget.Borrow(width, height);
                Drawing.Blit(picture, next, blur, pass);
                // The source goes back once it has been drawn from, so at most two targets are
                // borrowed at a time and the last one is returned after the loop.
                RenderTarget.GiveBack(picture);
                picture = next;
            }
        }
        Drawing.Blit(picture, destination);
        RenderTarget.GiveBack(picture);
    }
}
