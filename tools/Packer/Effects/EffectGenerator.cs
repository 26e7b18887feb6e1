/*
 * Yields the effect pictures as PNG files and the materials as short texts, below one folder.
 * Sheet.Paint calls painters from EffectPictures for the pictures, while the arrow is drawn here
 * and goes through Atlas.Paint. Make is an iterator, so a picture is painted only when the caller
 * asks for the next file.
 */
using System.Text;
using SkiaSharp;
using static Art.Brush;

namespace Packer.Effects;

/// <summary>The pictures and materials from which the templates in art/effects put skills together.</summary>
sealed class EffectGenerator : Generator
{
    const string Folder = "art/effects/";

    public override IEnumerable<GeneratedFile> Make()
    {
        // Moments in four rows of four.
        foreach ((string name, int size, Sheet.Painter painter) in new (string, int, Sheet.Painter)[]
        {
            ("slash", 224, EffectPictures.Slash), ("fire", 160, EffectPictures.Fire), ("smoke", 128, EffectPictures.Smoke), ("swirl", 128, EffectPictures.Swirl), ("dome", 224, EffectPictures.Dome),
        }) yield return Picture(name, Sheet.Paint(size, 4, 4, painter));
        // Fewer moments than the sheets above: 2 by 2 makes four here, and 4 by 2 makes eight for
        // the bolt.
        yield return Picture("rush", Sheet.Paint(256, 2, 2, EffectPictures.Rush));
        yield return Picture("bolt", Sheet.Paint(128, 4, 2, EffectPictures.Bolt));
        // These have a single moment, hence the grid of 1 by 1.
        foreach ((string name, int size, Sheet.Painter painter) in new (string, int, Sheet.Painter)[]
        {
            ("glint", 192, EffectPictures.Glint), ("spark", 64, EffectPictures.Spark), ("wave", 256, EffectPictures.Wave), ("pool", 128, EffectPictures.Pool), ("scorch", 256, EffectPictures.Scorch),
            ("rune", 512, EffectPictures.Rune), ("column", 256, EffectPictures.Column), ("plus", 96, EffectPictures.Plus), ("nebula", 256, EffectPictures.Nebula), ("stars", 640, EffectPictures.Stars), ("rise", 128, EffectPictures.Rise), ("shard", 64, EffectPictures.Shard),
        }) yield return Picture(name, Sheet.Paint(size, 1, 1, painter));

        // The rect is written by hand and has to agree with the 256 by 248 of the drawing. The 264
        // leaves 4 on either side of its width.
        yield return new GeneratedFile(Folder + "arrow.png", Atlas.Paint([new Drawn("arrow", 256, 248, Arrow)], 264).picture, "sprites: [{name: arrow, rect: [4, 4, 256, 248]}]\n");

        yield return File("light.mat", "shader: Effect\nvalues: {_DstBlend: 1, _Core: 0.5}\n");
        // Light on the ground stays coloured.
        yield return File("glow.mat", "shader: Effect\nvalues: {_DstBlend: 1}\n");
        // Many flames over each other stay flames, where added light would be a white spot.
        yield return File("flame.mat", "shader: Effect\nvalues: {_Core: 1}\n");
        // Sets no values at all, so the shader's own defaults hold for both _DstBlend and _Core.
        yield return File("cover.mat", "shader: Effect\n");
    }

    /// <summary>Points up: things that fly are turned that way.</summary>
    static void Arrow(SKCanvas canvas)
    {
        // Later strokes cover earlier ones, so the shaft comes first and the head last. The
        // lighter line is 3 wide on one of 6, which leaves a dark rim of 1.5 on each side.
        canvas.Path("M50 20 L50 92", Plain(Hue("brown-dark")).Pen(6));
        canvas.Path("M50 20 L50 92", Plain(Hue("orange-light")).Pen(3));
        canvas.Path("M50 72 L40 82 L40 98 L50 89 L60 98 L60 82 Z", Plain(Hue("green-dark")).Pen(4));
        // The same path again, over the inner half of its outline. The numbers 72 and 98 are the
        // path's top and bottom, so they move with it.
        canvas.Path("M50 72 L40 82 L40 98 L50 89 L60 98 L60 82 Z", Filled(Hue("lime-light"), Hue("green"), 72, 98));
        canvas.Path("M50 2 L61 26 L50 20 L39 26 Z", Plain(Hue("slate")).Pen(5));
        canvas.Path("M50 2 L61 26 L50 20 L39 26 Z", Filled(Hue("white"), Hue("sky-light"), 2, 26));
    }

    static GeneratedFile Picture(string name, byte[] picture) => new(Folder + name + ".png", picture);
    /// <summary>
    /// The name comes with its ending, unlike in Picture. Inside this class File means this method,
    /// not System.IO.File.
    /// </summary>
    static GeneratedFile File(string name, string text) => new(Folder + name, text);
}
