/*
 * Makes scaled copies of pictures and cuts sprites out of larger ones, filling a new picture and
 * then calling Apply on it.
 */
namespace ZivaraRurizuMiniGame;

public static class TextureTools
{
    public static Picture ScaleTexture(this Picture source, int targetWidth, int targetHeight)
    {
        var scaled = new Picture(targetWidth, targetHeight);
        // Each target pixel samples the source at its share of the size: x = 50 of 200 reads at
        // 0.25. The casts prevent whole-number division.
        for (int y = 0; y < targetHeight; y++)
            for (int x = 0; x < targetWidth; x++) scaled.SetPixel(x, y, source.GetPixelBilinear((float)x / targetWidth, (float)y / targetHeight));
        scaled.Apply();
        return scaled;
    }

    /// <summary>A sprite's picture alone, when it is only a part of a larger one.</summary>
    public static Picture ToTexture2D(this Sprite sprite)
    {
        var whole = (Picture)sprite.texture;
        Rect part = sprite.rect;
        // Here the caller gets the sprite's own picture, not a copy, so changing the result
        // changes the source.
        if ((int)part.width == whole.width) return whole;
        var cut = new Picture((int)part.width, (int)part.height);
        cut.SetPixels(whole.GetPixels((int)part.x, (int)part.y, cut.width, cut.height));
        cut.Apply();
        return cut;
    }
}
