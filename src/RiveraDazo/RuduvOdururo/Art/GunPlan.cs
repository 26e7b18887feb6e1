/*
 * Describes each gun as a list of flat boxes in metres and turns that list into either a picture
 * or the text of a model. Of picks the parts by the gun's number; Draw and Mesh then read the same
 * parts, so a change to one box shows in both. Draw paints the parts in their order, later ones on
 * top, with both colours, while Mesh takes only the last colour of each.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A gun seen from its side, its grip at 0: one list of parts for the picture on the board and the model in the hand.</summary>
/// <param name="Length">From the grip to the muzzle, in metres.</param>
sealed record GunPlan(double Length, params GunPlan.Part[] Parts)
{
    /// <summary>A rounded box.</summary>
    /// <param name="X">Its middle.</param>
    /// <param name="Color">Two colours make a run from below to above.</param>
    public sealed record Part(double X, double Y, double Wide, double High, string Color, double Turn = 0, double Thick = 0.05, double Round = 0.02);

    const string Steel = "#3c4257 #6d7690", Dark = "#23283a #3c4257", Wood = "#8a4f2c #b97a44";

    /// <summary>What a gun is made of, by its rank: nine coats, from plain to royal.</summary>
    static readonly string[] coats = ["#596177 #8b95ad", "#8a4f2c #c08650", "#1f8f7a #38c6a4", "#2a6fd0 #57a3f2", "#7a45c9 #a67af0", "#d0484e #f47c6c", "#d98a1e #ffc24a", "#23283a #525b78", "#c9962a #ffe07a"];

    /// <summary>All guns, from 1.</summary>
    public const int Count = 20;

    /// <summary>The kinds, as the gun table names them.</summary>
    public static string Type(int gun) => gun switch { <= 5 => "SQ", <= 9 => "CFQ", <= 12 => "XDQ", <= 15 => "BQ", <= 17 => "JJQ", <= 19 => "JTL", _ => "LDQ" };

    public static GunPlan Of(int gun)
    {
        // The nine coats come round again: gun 10 wears that of gun 1. A number below 1 gives a
        // negative index and throws.
        string coat = coats[(gun - 1) % coats.Length];
        // Grows by 0.012 from gun to gun and starts anew after each five: gun 8 gets 0.024, which
        // makes its length 0.444.
        double more = 0.012 * ((gun - 1) % 5);
        return Type(gun) switch
        {
            "SQ" => new(0.27 + more, Grip(coat), new(0.1, 0.085, 0.32 + 2 * more, 0.075, Steel), new(0.16 + more, 0.1, 0.2, 0.045, coat), new(0.09, 0.02, 0.1, 0.03, Dark), new(-0.04, 0.13, 0.03, 0.03, Dark)),
            "CFQ" => new(0.42 + more, Grip(coat), new(0.08, 0.09, 0.42, 0.11, coat), new(0.35, 0.09, 0.16, 0.04, Steel), new(0.16, -0.06, 0.06, 0.22, Dark, -8), new(-0.16, 0.08, 0.12, 0.05, Steel), new(0.1, 0.16, 0.14, 0.03, Steel)),
            "XDQ" => new(0.6 + more, Grip(Wood), new(-0.2, 0.03, 0.26, 0.1, Wood, 14), new(0.14, 0.09, 0.34, 0.1, coat), new(0.42, 0.11, 0.38, 0.04, Steel), new(0.42, 0.06, 0.38, 0.04, Steel), new(0.36, 0.05, 0.16, 0.08, Wood)),
            "BQ" => new(0.68 + more, Grip(coat), new(-0.22, 0.05, 0.26, 0.11, coat, 6), new(0.12, 0.09, 0.4, 0.11, Steel), new(0.4, 0.1, 0.24, 0.08, coat), new(0.6, 0.1, 0.18, 0.035, Dark), new(0.18, -0.07, 0.08, 0.22, Dark, -16), new(0.1, 0.17, 0.2, 0.04, Dark)),
            "JJQ" => new(0.86, Grip(coat), new(-0.24, 0.04, 0.3, 0.12, coat, 8), new(0.12, 0.09, 0.44, 0.09, coat), new(0.56, 0.1, 0.56, 0.035, Steel), new(0.12, 0.2, 0.3, 0.06, Dark), new(0.28, 0.2, 0.05, 0.09, "#47e0ff"), new(0.82, 0.1, 0.08, 0.06, Dark)),
            "JTL" => new(0.74, Grip(coat), new(0.04, 0.1, 0.34, 0.2, coat, Thick: 0.16, Round: 0.05), new(0.46, 0.16, 0.52, 0.035, Steel), new(0.46, 0.1, 0.52, 0.035, Steel, Thick: 0.14), new(0.46, 0.04, 0.52, 0.035, Steel), new(0.68, 0.1, 0.05, 0.18, Dark, Thick: 0.18), new(0.02, -0.08, 0.16, 0.16, "#d98a1e #ffc24a")),
            _ => new(0.8, Grip(coat), new(0.06, 0.1, 0.5, 0.16, "#c9962a #ffe07a", Thick: 0.12, Round: 0.06), new(0.42, 0.1, 0.34, 0.1, "#7a45c9 #a67af0", Thick: 0.1), new(0.66, 0.1, 0.18, 0.16, "#c9962a #ffe07a", Thick: 0.16, Round: 0.06), new(0.76, 0.1, 0.06, 0.1, "#47e0ff", Thick: 0.1), new(0.1, 0.2, 0.2, 0.05, "#47e0ff")),
        };
    }

    /// <summary>
    /// Tilted by -14 degrees and placed close to 0, the point from which the other parts are
    /// measured.
    /// </summary>
    static Part Grip(string coat) => new(-0.02, -0.02, 0.075, 0.17, coat, -14);

    /// <summary>The model; it lies along x.</summary>
    public string Mesh() => string.Concat(Parts.Select(p =>
        $"- {{shape: RoundedBox, at: {Figure.Text([p.X, p.Y, 0])}, size: {Figure.Text([p.Wide, p.High, p.Thick])}, turn: [0, 0, {Figure.Text(p.Turn)}], round: {Figure.Text(Math.Min(p.Round, Math.Min(p.High, p.Thick) * 0.45))}, color: \"{p.Color.Split(' ')[^1]}\"}}\n"));

    /// <summary>The picture, in a square of 200.</summary>
    public void Draw(SKCanvas c)
    {
        double left = Parts.Min(p => p.X - p.Wide / 2), right = Parts.Max(p => p.X + p.Wide / 2), low = Parts.Min(p => p.Y - p.High / 2), high = Parts.Max(p => p.Y + p.High / 2);
        // A gun fills 168 of the 200 units, but one shorter than 0.42 is not blown up: gun 1 is
        // 0.32 wide, gets a scale of 400 and takes 128, so a pistol still looks small beside a
        // rifle.
        float scale = (float)(168 / Math.Max(right - left, 0.42));
        // Points pass through these steps from the last to the first: centred in metres, scaled
        // with y turned upwards, tilted with the muzzle up, then put in the middle. Nothing is
        // restored at the end; that is left to the caller.
        c.Translate(100, 100);
        c.RotateDegrees(-18);
        c.Scale(scale, -scale);
        c.Translate((float)-(left + right) / 2, (float)-(low + high) / 2);
        // All outlines come before all fills, so dark lines remain only around the whole gun and
        // not between overlapping parts.
        foreach (bool isLine in new[] { true, false })
            foreach (Part p in Parts)
            {
                c.Save();
                c.Translate((float)p.X, (float)p.Y);
                c.RotateDegrees((float)p.Turn);
                (float w, float h) = ((float)p.Wide / 2, (float)p.High / 2);
                // Stays below half of the shorter side: a barrel 0.035 high gets 0.01575 in place
                // of 0.02.
                float r = (float)Math.Min(p.Round, Math.Min(w, h) * 0.9);
                // Divided by the scale, the outline is 4.5 units wide in the picture for long and
                // short guns alike.
                float line = isLine ? 4.5f / scale : 0;
                string[] hues = p.Color.Split(' ');
                using SKPaint paint = isLine ? Plain(SKColor.Parse("#191327")) : Filled(SKColor.Parse(hues[0]), SKColor.Parse(hues[^1]), -h, h);
                c.DrawRoundRect(new SKRoundRect(new SKRect(-w - line, -h - line, w + line, h + line), r + line), paint);
                c.Restore();
            }
    }
}
