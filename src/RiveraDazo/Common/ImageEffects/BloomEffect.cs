namespace RiveraDazo.lib_Fendral.ImageEffects;

/// <summary>Lets bright places of a camera's picture glow. The material's four passes pick them, shrink, add up and lay over.</summary>
public abstract class BloomEffect : Component
{
    static readonly int blurAmount = PropertyName.Id("_BlurAmount"), bloomColor = PropertyName.Id("_BloomColor"), bloomDataName = PropertyName.Id("_BloomData"), bloomTexture = PropertyName.Id("_BloomTex");

    /// <summary>Shares of red, green and blue in how bright a colour looks.</summary>
    static readonly Vector3 lm = new(0.2126f, 0.7152f, 0.0722f);

    /// <summary>The number of steps is chosen here, not by the size of the picture.</summary>
    public bool SetBloomIterations;
    public int BloomIterations = 5;

    /// <summary>How far it spreads, from 0 to 1.</summary>
    public float BloomDiffusion = 1;
    public Color BloomColor = Color.white;
    public float BloomAmount = 1;

    /// <summary>What is darker does not glow.</summary>
    public float BloomThreshold = 1;

    /// <summary>The share of the threshold over which the glow sets in.</summary>
    public float BloomSoftness;
    public Material material;

    float knee;
    Vector4 bloomData;

    // Every device that the engine draws on can hold bright colours, so they are never packed into four bytes.
    const TargetFormat format = TargetFormat.Half;

    public override void OnRenderImage(RenderTarget source, RenderTarget destination)
    {
        if (BloomDiffusion == 0 && BloomAmount == 0)
        {
            Drawing.Blit(source, destination);
            return;
        }
        Color tint = Tint(BloomColor);
        bloomData = Threshold();
        if (material == null) return;
        material.SetFloat(blurAmount, 0.05f + 0.9f * Maths.Clamp01(BloomDiffusion));
        material.SetColor(bloomColor, tint * BloomAmount);
        material.SetVector(bloomDataName, bloomData);
        material.DisableKeyword("_USE_RGBM");
        Glow(source, destination, SetBloomIterations ? Math.Max(1, BloomIterations) : LevelsFor(Screen.width, Screen.height));
    }

    /// <summary>The colour alone, without how bright it is.</summary>
    internal static Color Tint(Color color)
    {
        Color linear = color.linear;
        float luminance = linear.r * lm.x + linear.g * lm.y + linear.b * lm.z;
        return luminance > 0 ? linear / luminance : Color.white;
    }

    internal Vector4 Threshold()
    {
        float threshold = Color.ToLinear(BloomThreshold);
        knee = threshold * BloomSoftness;
        return new Vector4(threshold, threshold - knee, 2 * knee, 1 / (4 * knee + 0.0001f));
    }

    internal static int LevelsFor(int width, int height) => Math.Clamp((int)MathF.Floor(MathF.Log2(Math.Max(width / 2, height / 2)) - 1), 1, 9);

    void Glow(RenderTarget source, RenderTarget destination, int levels)
    {
        RenderTarget[] down = new RenderTarget[levels], up = new RenderTarget[levels];
        int width = Screen.width, height = Screen.height;
        for (int i = 0; i < levels; i++)
        {
            (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            down[i] = RenderTarget.Borrow(width, height, format);
            up[i] = RenderTarget.Borrow(width, height, format);
        }
        Drawing.Blit(source, down[0], material, 0);
        for (int i = 1; i < levels; i++) Drawing.Blit(down[i - 1], down[i], material, 1);
        for (int i = levels - 2; i >= 0; i--)
        {
            material.SetTexture(bloomTexture, i == levels - 2 ? down[levels - 1] : up[i + 1]);
            Drawing.Blit(down[i], up[i], material, 2);
        }
        // With a single level there was nothing to add up.
        material.SetTexture(bloomTexture, levels == 1 ? down[0] : up[0]);
        Drawing.Blit(source, destination, material, 3);
        for (int i = 0; i < levels; i++)
        {
            RenderTarget.GiveBack(down[i]);
            RenderTarget.GiveBack(up[i]);
        }
    }
}
