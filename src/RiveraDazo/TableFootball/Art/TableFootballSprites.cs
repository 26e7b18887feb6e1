/*
 * Draws the sprites and the larger pictures of table football from vector shapes. Sprites and
 * Pictures pair each name and pixel size with the method that draws it; Face and Badge serve
 * several entries, told apart by hue and kind. The methods draw in a space of 100 by 100 whatever
 * the pixel size, so shapes stretch on a picture that is not square, unless the method rescales as
 * Pitch does. Later shapes cover earlier ones, so the order of the calls matters: Bubble, Whistle
 * and Badge stroke their outline first and let the fill hide its inner half.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The pitch, faces for joy and anger, and badges of the clubs.</summary>
sealed class TableFootballSprites : GameSprites
{
    protected override string Game => "tablefootball";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("bubble", 300, 300, Bubble),
        new("happy1", 260, 260, c => Face(c, "yellow", false, 0)),
        new("happy2", 260, 260, c => Face(c, "yellow", false, 1)),
        new("happy3", 260, 260, c => Face(c, "yellow", false, 2)),
        new("anger1", 260, 260, c => Face(c, "red", true, 0)),
        new("anger2", 260, 260, c => Face(c, "red", true, 1)),
        new("anger3", 260, 260, c => Face(c, "red", true, 2)),
        new("hold", 200, 200, Hold),
        new("danger", 200, 200, Danger),
        new("aim", 60, 640, Aim),
        new("hit", 200, 200, Hit),
        new("whistle", 160, 160, Whistle),
        new("own", 150, 170, c => Badge(c, "blue", "white", 0)),
        new("club1", 150, 170, c => Badge(c, "red", "yellow", 1)),
        new("club2", 150, 170, c => Badge(c, "orange", "ink", 2)),
        new("club3", 150, 170, c => Badge(c, "purple", "white", 3)),
        new("club4", 150, 170, c => Badge(c, "pink", "purple-dark", 1)),
        new("club5", 150, 170, c => Badge(c, "yellow", "red-dark", 2)),
    ];

    protected override IEnumerable<Drawn> Pictures => [new("pitch", 660, 1240, Pitch), new("floor", 1024, 1024, Floor)];

    static void Bubble(SKCanvas canvas)
    {
        const string shape = "M50 6 A42 40 0 1 1 38 85 L26 97 L27 80 A42 40 0 0 1 50 6 Z";
        canvas.Path(shape, Plain(Hue("ink")).Pen(6));
        canvas.Path(shape, Plain(Hue("white")));
    }

    /// <summary>
    /// The hue is looked up with "-dark" and "-light" added, so a new face needs a colour that has
    /// both.
    /// </summary>
    static void Face(SKCanvas canvas, string hue, bool isAngry, int kind)
    {
        SKPaint ink = Plain(Hue("ink"));
        canvas.DrawCircle(50, 50, 46, Plain(Hue(hue + "-dark")));
        // Five units smaller than the disc below, which stays visible as a dark rim.
        canvas.DrawCircle(50, 50, 41, Filled(Mix(hue + "-light", hue, 0.6f), Hue(hue)));
        if (isAngry)
        {
            canvas.Path("M22 30 L43 40 M78 30 L57 40", Plain(Hue("ink")).Pen(7));
            canvas.DrawCircle(35, 47, 6, ink);
            canvas.DrawCircle(65, 47, 6, ink);
            if (kind == 0) canvas.Path("M32 74 Q50 58 68 74", Plain(Hue("ink")).Pen(7));
            else
            {
                canvas.DrawRoundRect(30, 60, 40, 18, 7, 7, ink);
                // Clenched teeth inside the dark mouth, which ends at 78: for kind 1 they reach
                // down to 74, for kind 2 only to 69.
                canvas.DrawRoundRect(34, 64, 32, kind == 1 ? 10 : 5, 3, 3, Plain(Hue("white")));
            }
            return;
        }
        // Just the eyes tell the happy faces apart: dots for 0, raised arcs for 1, chevrons
        // pointing inwards for 2. The mouth below is shared.
        if (kind == 0)
        {
            canvas.DrawCircle(34, 40, 7, ink);
            canvas.DrawCircle(66, 40, 7, ink);
        }
        else canvas.Path(kind == 1 ? "M24 44 Q34 30 44 44 M56 44 Q66 30 76 44" : "M26 32 L42 40 L26 48 M74 32 L58 40 L74 48", Plain(Hue("ink")).Pen(7));
        canvas.Path("M26 56 H74 Q72 82 50 82 Q28 82 26 56 Z", ink);
        canvas.Path("M36 73 Q50 62 64 73 Q58 79 50 79 Q42 79 36 73 Z", Plain(Hue("red")));
        canvas.Path("M31 59 H69 L67 65 H33 Z", Plain(Hue("white")));
    }

    /// <summary>Below a figure that can shoot.</summary>
    static void Hold(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 50, 44, Plain(Hue("white", 0.25f)));
        canvas.DrawCircle(50, 50, 43, Plain(Hue("white")).Pen(7));
        canvas.DrawCircle(50, 50, 36, Plain(Hue("yellow")).Pen(6));
    }

    /// <summary>Here comes a shot.</summary>
    static void Danger(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 50, 46, Plain(Hue("white")));
        canvas.DrawCircle(50, 50, 36, Plain(Hue("red")).Pen(11));
        canvas.DrawCircle(50, 50, 15, Plain(Hue("red")));
    }

    /// <summary>Dashes from the middle, where the ball lies, to the upper edge.</summary>
    static void Aim(SKCanvas canvas)
    {
        // From y 40 at full strength up to y 0 at alpha 95. The picture is narrow and tall, so a
        // dash of 64 by 5 units becomes about 38 by 32 pixels.
        for (int i = 0; i < 6; i++) canvas.DrawRoundRect(18, 40 - i * 8, 64, 5, 32, 2.5f, Plain(SKColors.White.WithAlpha((byte)(255 - i * 32))));
    }

    static void Hit(SKCanvas canvas)
    {
        string star = "";
        for (int i = 0; i < 24; i++)
        {
            // Points lie 15 degrees apart, clockwise from the top. Odd ones are the notches at 20;
            // even ones alternate between 48 and 38, which makes six long and six short spikes.
            // Point 0 lands at 50, 2.
            float angle = i * MathF.PI / 12, far = i % 2 == 0 ? i % 4 == 0 ? 48 : 38 : 20;
            // Path data needs a decimal point; under a culture that writes commas the numbers
            // would be read wrongly.
            star += FormattableString.Invariant($"{(i == 0 ? 'M' : 'L')}{50 + far * MathF.Sin(angle):0.0} {50 - far * MathF.Cos(angle):0.0} ");
        }
        canvas.Path(star + "Z", Plain(Hue("yellow")));
        canvas.DrawCircle(50, 50, 18, Plain(Hue("white")));
    }

    static void Whistle(SKCanvas canvas)
    {
        canvas.Path("M12 34 H88 V50 H66 A24 24 0 1 1 22 52 L12 50 Z", Plain(Hue("ink")).Pen(12));
        canvas.Path("M12 34 H88 V50 H66 A24 24 0 1 1 22 52 L12 50 Z", Filled(Hue("yellow"), Hue("yellow-dark")));
        canvas.DrawCircle(44, 60, 10, Plain(Hue("ink")));
        canvas.Path("M30 22 L24 10 M48 20 V8 M66 22 L72 10", Plain(Hue("white")).Pen(7));
    }

    static void Badge(SKCanvas canvas, string hue, string second, int kind)
    {
        const string shield = "M12 10 Q50 -2 88 10 V52 Q86 82 50 95 Q14 82 12 52 Z";
        canvas.Path(shield, Plain(Hue("white")).Pen(11));
        // A hue that already has a suffix is cut back to its base name first, so "-dark" is not
        // added twice.
        canvas.Path(shield, Filled(Hue(hue), Hue(hue.Split('-')[0] + "-dark")));
        // Save and Restore confine the clip to the pattern, whose shapes run past the shield's
        // edge.
        canvas.Save();
        using (SKPath edge = SKPath.ParseSvgPathData(shield)) canvas.ClipPath(edge, antialias: true);
        SKPaint mark = Plain(Hue(second));
        switch (kind)
        {
            // Three stripes, at 22, 50 and 78.
            case 1: for (int x = 22; x < 90; x += 28) canvas.DrawRect(x, 0, 14, 100, mark); break;
            case 2: canvas.Path("M0 66 L66 0 H96 L0 96 Z", mark); break;
            case 3: canvas.DrawRect(0, 36, 100, 20, mark); break;
        }
        canvas.Restore();
        // Kind 0 has no pattern; it gets a ball instead, a disc with a dark pentagon.
        if (kind != 0) return;
        canvas.DrawCircle(50, 44, 24, mark);
        canvas.Path("M50 33 L60 41 L56 53 H44 L40 41 Z", Plain(Hue("ink")));
    }

    /// <summary>The carpet below the table.</summary>
    static void Floor(SKCanvas canvas)
    {
        canvas.DrawRect(0, 0, 100, 100, Plain(Hue("sky")));
        // Slanted lines that start well outside on both sides, so that the corners are filled too.
        // Their spacing of 5 divides 100, so the pattern meets itself at opposite edges.
        for (int i = -30; i < 30; i++) canvas.DrawLine(i * 5, 105, i * 5 + 110, -5, Plain(Mix("sky", "sky-light", 0.35f)).Pen(1.6f));
    }

    /// <summary>Mown in stripes; the picture's height is the way from goal to goal.</summary>
    static void Pitch(SKCanvas canvas)
    {
        // The extra 0.1 lets each stripe reach under the next, so no seam shows between them.
        for (int i = 0; i < 12; i++) canvas.DrawRect(0, i * 100 / 12f, 100, 100 / 12f + 0.1f, Plain(i % 2 == 0 ? Hue("green") : Mix("green", "lime", 0.35f)));
        // As many units to the right as down.
        canvas.Scale(100 / 66f, 100 / 124f);
        // From here on the picture measures 66 by 124 units of 10 pixels each, which keeps the
        // circles round.
        SKPaint Chalk() => Plain(Hue("white")).Pen(0.9f);
        canvas.DrawRect(2.5f, 2.5f, 61, 119, Chalk());
        canvas.DrawLine(2.5f, 62, 63.5f, 62, Chalk());
        canvas.DrawCircle(33, 62, 11, Chalk());
        canvas.DrawCircle(33, 62, 1.2f, Plain(Hue("white")));
        foreach (int side in new[] { 0, 1 })
        {
            canvas.Save();
            // Half a turn around the centre spot puts the same markings at the other goal.
            if (side == 1) canvas.RotateDegrees(180, 33, 62);
            canvas.DrawRect(15, 2.5f, 36, 17, Chalk());
            canvas.DrawRect(22, 2.5f, 22, 7.5f, Chalk());
            // Angles run clockwise from the right, so 12 to 168 degrees is the lower part of the
            // oval: the bow just outside the box, whose line is at 19.5.
            canvas.DrawArc(new SKRect(25, 12, 41, 26), 12, 156, false, Chalk());
            canvas.Restore();
        }
    }
}
