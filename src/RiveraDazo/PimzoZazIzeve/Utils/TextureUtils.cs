namespace ZAZIzeves.Scripts.Utils;

/// <summary>Pictures of the level editor.</summary>
public static class TextureUtils
{
    /// <summary>Lays one picture over another of the same size.</summary>
    public static Picture AlphaBlend(Picture bottom, Picture top)
    {
        Color32[] below = bottom.GetPixels(), above = top.GetPixels();
        for (int i = 0; i < below.Length; i++)
        {
            (Color b, Color t) = (below[i], above[i]);
            float rest = b.a * (1 - t.a), alpha = t.a + rest;
            below[i] = alpha <= 0 ? Color.clear : new Color((t.r * t.a + b.r * rest) / alpha, (t.g * t.a + b.g * rest) / alpha, (t.b * t.a + b.b * rest) / alpha, alpha);
        }
        return Made(bottom.width, bottom.height, below);
    }

    /// <summary>Turned by 90 degrees.</summary>
    public static Picture rotateTexture(Picture picture, bool clockwise) =>
        Made(picture.height, picture.width, rotateTextureGrid(picture.GetPixels(), picture.width, picture.height, clockwise));

    /// <param name="pixels">Row by row, the lowest first.</param>
    /// <param name="width">Before the turn.</param>
    /// <param name="height">Before the turn.</param>
    /// <param name="clockwise">The other way if not.</param>
    public static Color32[] rotateTextureGrid(Color32[] pixels, int width, int height, bool clockwise)
    {
        var turned = new Color32[pixels.Length];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                turned[clockwise ? (width - 1 - x) * height + y : x * height + height - 1 - y] = pixels[y * width + x];
        return turned;
    }

    static Picture Made(int width, int height, Color32[] pixels)
    {
        var picture = new Picture(width, height);
        picture.SetPixels(pixels);
        picture.Apply();
        return picture;
    }
}
