using System.Runtime.CompilerServices;

namespace ZorarEve;

/// <summary>How much of each point of a splat atlas is paint, ready to be asked a few thousand times a frame.</summary>
sealed class SplatShape
{
    static readonly ConditionalWeakTable<Texture, SplatShape> known = new();

    readonly int width, height;
    readonly byte[] covered;

    SplatShape(Texture atlas)
    {
        // Without a picture a splat is a full square.
        Picture picture = atlas is Picture drawn ? drawn : Picture.white;
        (width, height) = (picture.width, picture.height);
        covered = Array.ConvertAll(picture.GetPixels(), c => c.a);
    }

    public static SplatShape Of(Texture atlas) => known.GetValue(atlas == null ? Picture.white : atlas, static a => new SplatShape(a));

    /// <param name="u">A share of the atlas, as <paramref name="v"/>.</param>
    public byte At(float u, float v) => covered[Math.Min((int)(v * height), height - 1) * width + Math.Min((int)(u * width), width - 1)];
}
