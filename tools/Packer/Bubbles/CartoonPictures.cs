/*
 * Paints a comic of three square pages as PNG files, once per language, and the button that turns
 * them. All lends two decoded backgrounds to one closure per page, and Paint runs that closure on
 * a fresh surface. The helpers draw straight onto the canvas, so the order of calls decides what
 * lies in front: ground, light, figures, then words. CutsceneGenerator puts "hill" before the
 * names and lists the same names in its prefab, so both have to change together.
 */
using Engine;
using Packer.Figures;
using SkiaSharp;
using static Art.Brush;

namespace Packer.Bubbles;

/// <summary>A story of three pictures, with its words in English and in Chinese.</summary>
static class CartoonPictures
{
    const int Size = 960;
    static readonly SKColor ink = new(29, 22, 54);

    /// <summary>Names like "1-zh".</summary>
    public static IEnumerable<(string name, byte[] picture)> All()
    {
        using SKImage day = SKImage.FromEncodedData(StagePictures.Meadow()), night = SKImage.FromEncodedData(StagePictures.Moonlight());
        // Pages are painted while the caller enumerates. Paint runs its closure before the yield,
        // so the backgrounds are still alive when they are drawn.
        foreach (bool chinese in new[] { false, true })
        {
            string language = chinese ? "-zh" : "-en";
            yield return ("1" + language, Paint(canvas =>
            {
                Ground(canvas, day, 420);
                Stand(canvas, Portrait.Whole(new Fox(), 440, turn: 24), 60, 330);
                Stand(canvas, Portrait.Whole(new Healer(), 430, turn: -24), 480, 330);
                // Drawn last and 70 lower, so the knight stands in front of the other two.
                Stand(canvas, Portrait.Whole(new Knight(), 500, true, -6), 240, 400);
                Caption(canvas, chinese ? "草地上的一个早晨，风平浪静。" : "A quiet morning on the meadow.", 44, 44, chinese);
            }));
            yield return ("2" + language, Paint(canvas =>
            {
                Ground(canvas, night, 380);
                Glow(canvas, 480, 470, 520, new SKColor(150, 110, 255, 190));
                Stand(canvas, Portrait.Whole(new Golem(), 860, true, -12), 50, 110);
                // Clear down to y 600, then darker towards the bottom edge, which gives the
                // caption at 820 a calm ground.
                canvas.DrawRect(0, 0, Size, Size, new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 600), new(0, Size), [SKColors.Transparent, new SKColor(16, 8, 46, 210)], SKShaderTileMode.Clamp) });
                Caption(canvas, chinese ? "忽然，山丘站了起来。" : "Then the hill stood up.", 44, 820, chinese);
            }));
            yield return ("3" + language, Paint(canvas =>
            {
                // The three shapes share their slanted edges, from 380 to 250 and from 690 to 560.
                // The white strokes drawn afterwards follow the same coordinates and cover the
                // seams, so move an edge in all of these places.
                Strip(canvas, "M0 0 H960 V250 L0 380 Z", new(70, 150, 255), new(24, 60, 170), new Knight(), 20, -60, -20);
                Strip(canvas, "M0 380 L960 250 V560 L0 690 Z", new(255, 150, 60), new(190, 56, 40), new Fox(), 470, 216, 24);
                Strip(canvas, "M0 690 L960 560 V960 H0 Z", new(176, 110, 255), new(76, 36, 160), new Witch(), -20, 545, -20);
                canvas.Path("M0 380 L960 250 M0 690 L960 560", Plain(SKColors.White).Pen(16));
                using var font = Letters(chinese ? 124 : 108, chinese);
                string shout = chinese ? "一起上！" : "Together!";
                canvas.Save();
                // The edges rise 130 over 960, and atan(130 / 960) is about 7.7 degrees, so the
                // shout runs parallel to them.
                canvas.RotateDegrees(-7.7f, 700, 840);
                // Measured from the right, so that a text of any width ends at 920 before the
                // turn.
                float left = Size - 40 - font.MeasureText(shout);
                // The outline goes first. Its stroke is centred on the letters' edge, so the fill
                // hides the inner half and 17 of the 34 remain visible.
                canvas.DrawText(shout, left, 880, SKTextAlign.Left, font, Plain(ink).Pen(34));
                canvas.DrawText(shout, left, 880, SKTextAlign.Left, font, Filled(SKColors.White, new SKColor(255, 224, 120), 760, 890));
                canvas.Restore();
            }));
        }
    }

    /// <summary>The control for the next picture, in one language.</summary>
    public static Drawn Next(bool chinese) => new(chinese ? "zh" : "en", 400, 144, canvas =>
    {
        canvas.Save();
        // A sprite is drawn in a space of 100 by 100 whatever its pixels, as in FaceGenerator.
        // This scale lets the lines below count in pixels: 400 * 0.25 and 144 * 100 / 144 both
        // give 100.
        canvas.Scale(0.25f, 100 / 144f);
        canvas.DrawRoundRect(0, 0, 400, 144, 60, 60, Plain(new SKColor(196, 110, 24)));
        // 14 shorter than the darker shape beneath, which shows as a rim at the bottom.
        canvas.DrawRoundRect(0, 0, 400, 130, 60, 60, Filled(new SKColor(255, 206, 84), new SKColor(252, 148, 50), 0, 130));
        using SKFont font = Letters(66, chinese);
        canvas.DrawText(chinese ? "继续" : "Next", 165, 88, SKTextAlign.Center, font, Plain(SKColors.White));
        canvas.Path("M300 42 L326 66 L300 90", Plain(SKColors.White).Pen(13));
        canvas.Restore();
    });

    /// <summary>
    /// Returns a finished PNG, so nothing of the surface outlives the call.
    /// </summary>
    static byte[] Paint(Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Size, Size));
        paint(surface.Canvas);
        using SKImage image = surface.Snapshot();
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>
    /// Shrinks a square of 1100 pixels to the page. The picture has to reach x 1200 and y top +
    /// 1100, which is 1520 for the day, or part of the page stays empty.
    /// </summary>
    static void Ground(SKCanvas canvas, SKImage picture, int top) => canvas.DrawImage(picture, new SKRect(100, top, 1200, top + 1100), new SKRect(0, 0, Size, Size), new SKSamplingOptions(SKFilterMode.Linear));

    /// <summary>
    /// Takes the upper left corner of the figure, not its feet. The shadow comes first, centred at
    /// 94.5% of the height: a figure of 400 by 500 at 0, 0 gets an oval 240 wide and 48 high around
    /// 200, 472.5.
    /// </summary>
    static void Stand(SKCanvas canvas, SKImage figure, float x, float y)
    {
        canvas.DrawOval(x + figure.Width / 2f, y + figure.Height * 0.945f, figure.Width * 0.3f, figure.Width * 0.06f, Plain(new SKColor(20, 14, 50, 90)));
        canvas.DrawImage(figure, x, y, SKSamplingOptions.Default);
    }

    /// <summary>Somebody who shouts, before lines that run towards them.</summary>
    static void Strip(SKCanvas canvas, string shape, SKColor light, SKColor dark, Hero hero, float x, float y, float turn)
    {
        using SKPath path = SKPath.ParseSvgPathData(shape);
        canvas.Save();
        // Keeps colour, rays and face inside the strip until the last Restore lifts the clip.
        canvas.ClipPath(path, antialias: true);
        canvas.DrawPaint(Filled(light, dark, y, y + 460));
        // A fixed seed repeats the same rays on every run. Heroes whose names are equally long
        // share a pattern.
        var random = new Random(hero.Name.Length);
        for (int i = 0; i < 26; i++)
        {
            float angle = random.NextSingle() * MathF.Tau, width = 6 + 16 * random.NextSingle();
            canvas.Save();
            // Rays turn around the middle of the face's width, 20 below the middle of its height.
            canvas.Translate(x + 230, y + 250);
            canvas.RotateRadians(angle);
            // A wedge with its tip 250 from the centre, beyond the face's half width of 230, and 2
            // * width broad at its far end. Invariant formatting matters, because a decimal comma
            // would be read as a separator in path data.
            canvas.Path(FormattableString.Invariant($"M250 0 L1100 {-width} V{width} Z"), Plain(SKColors.White.WithAlpha(90)));
            canvas.Restore();
        }
        canvas.DrawImage(Portrait.Face(hero, 460, 460, true, turn), x, y, SKSamplingOptions.Default);
        canvas.Restore();
    }

    static void Caption(SKCanvas canvas, string text, float x, float y, bool chinese)
    {
        using SKFont font = Letters(46, chinese);
        // Adds 28 on either side. Text is not wrapped, so at x 44 it may measure up to 860 before
        // the box leaves the page.
        float width = font.MeasureText(text) + 56;
        canvas.DrawRoundRect(x, y, width, 88, 14, 14, Plain(ink).Pen(10));
        canvas.DrawRoundRect(x, y, width, 88, 14, 14, Filled(new SKColor(255, 252, 236), new SKColor(255, 234, 186), y, y + 88));
        canvas.DrawText(text, x + 28, y + 60, SKTextAlign.Left, font, Plain(ink));
    }

    /// <summary>
    /// The gradient ends at the circle's own radius with alpha 0, so no rim shows.
    /// </summary>
    static void Glow(SKCanvas canvas, float x, float y, float size, SKColor color) =>
        canvas.DrawCircle(x, y, size, new SKPaint { Shader = SKShader.CreateRadialGradient(new SKPoint(x, y), size, [color, color.WithAlpha(0)], SKShaderTileMode.Clamp) });

    /// <summary>
    /// The caller owns the font and disposes it.
    /// </summary>
    static SKFont Letters(float size, bool chinese) => new(SKTypeface.FromFile(chinese ? SystemFonts.Files[1] : SystemFonts.Bold), size) { Embolden = chinese };
}
