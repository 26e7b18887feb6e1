/*
 * Draws the game's pictures with Skia: a fixed set of button and eye sprites, and one answer
 * picture for each level map. Shapes are laid out on a field of 100 by 100 with its centre at 50,
 * 50, whatever the pixel size of the picture. The answers are drawn from the same level maps that
 * describe the thing, so a changed map changes its picture too.
 */
using SkiaSharp;

namespace Art;

/// <summary>The answers, wallpapers, and what the shadow is made of on each of them.</summary>
sealed class WexloShadowTrickSprites : GameSprites
{
    protected override string Game => "wexloshadowtrick";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("eye", 200, 200, c =>
        {
            c.DrawCircle(50, 50, 49, Brush.Plain(SKColors.White));
            c.DrawCircle(56, 50, 30, Brush.Plain(Toon.Ink));
            c.DrawCircle(64, 40, 10, Brush.Plain(SKColors.White));
        }),
        new("bulb", 200, 200, c => Bulb(c, Toon.Hue("yellow"), SKColors.White, SKColor.Parse("#ff8424"))),
        new("nobulb", 200, 200, c => Bulb(c, SKColor.Parse("#d8d0e4"), SKColor.Parse("#f4f0fa"), SKColor.Parse("#8a7ca8"))),
        new("flip", 260, 260, c =>
        {
            c.DrawCircle(50, 50, 49, Brush.Plain(SKColor.Parse("#ff8424")));
            c.DrawCircle(50, 48, 45, Brush.Plain(SKColor.Parse("#ffa04c")));
            c.Stroke("M50 16 V84", 4, SKColors.White.WithAlpha(150));
            c.Path("M43 30 V70 L18 70 Z", Brush.Plain(SKColors.White));
            c.Path("M57 30 V70 L82 70 Z", Brush.Plain(SKColors.White.WithAlpha(130)));
            c.Stroke("M36 20 Q50 8 64 20", 5, SKColors.White);
            c.Path("M58 22 L72 26 L68 11 Z", Brush.Plain(SKColors.White));
        }),
        new("roll", 260, 260, c =>
        {
            c.Stroke("M24 74 A36 36 0 1 1 76 74", 10, SKColors.White);
            c.Path("M64 66 L90 68 L78 92 Z", Brush.Plain(SKColors.White));
        }),
        new("degrees", 260, 260, c =>
        {
            c.DrawCircle(50, 50, 49, Brush.Plain(SKColor.Parse("#ffd65c")));
            c.DrawCircle(50, 50, 42, Brush.Plain(SKColor.Parse("#fff6dc")));
            c.Stroke("M28 36 H72 M28 36 L60 16", 5, SKColor.Parse("#ff8424"));
            c.Stroke("M50 36 A22 22 0 0 0 46 25", 4, SKColor.Parse("#ff8424"));
        }),
    ];

    /// <summary>
    /// Shared by the lit and the unlit bulb, so that the two differ in colour alone and keep the
    /// same outline.
    /// </summary>
    static void Bulb(SKCanvas c, SKColor glass, SKColor ground, SKColor rim)
    {
        c.DrawCircle(50, 50, 49, Brush.Plain(rim));
        c.DrawCircle(50, 50, 42, Brush.Plain(ground));
        c.Shape("M50 18 C72 18 78 42 62 56 L60 66 H40 L38 56 C22 42 28 18 50 18 Z", glass, 4);
        c.Stroke("M42 73 H58 M45 80 H55", 5);
    }

    /// <summary>
    /// The order of the maps gives the number: index 0 becomes answer1. Moving a map therefore
    /// renames its answer and those after it.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => LevelMaps(WexloShadowTrickLevels.Folder).Select((rows, i) => Answer(i + 1, new ShadowThing(rows)));

    static Drawn Answer(int level, ShadowThing thing) => new("answer" + level, 640, 640, c =>
    {
        c.DrawCircle(50, 50, 50, Brush.Plain(new SKColor(0xff, 0xe9, 0xa8)));
        c.DrawCircle(50, 50, 45, Brush.Plain(new SKColor(0xff, 0xf6, 0xd6)));
        // Puts the origin in the middle and turns y upward, because canvas y grows downward while
        // the thing is drawn with y up. The circles above must come before this, as they use the
        // plain field.
        c.Translate(50, 50);
        c.Scale(2.2f, -2.2f);
        thing.Draw(c, Brush.Plain(Toon.Ink));
        foreach ((float x, float y, float size) in thing.eyes) c.DrawCircle(x, y, size / 2, Brush.Plain(SKColors.White));
        // A second pass, so that no white covers a pupil where eyes overlap. With size 10 the
        // white has radius 5 and the pupil radius 3, centred 1 to the right, so its edge reaches 4
        // and stays inside.
        foreach ((float x, float y, float size) in thing.eyes) c.DrawCircle(x + size * 0.1f, y, size * 0.3f, Brush.Plain(Toon.Ink));
    });
}
