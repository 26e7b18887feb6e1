/*
 * Lists the drawings of the game and paints some of them: pinwheel, rocket, missile, bomb and
 * ball. Sprites and Pictures pair a name and a size with a paint method, and Piece wraps that
 * method so that it can draw in its own pixels while the result comes out smaller. Blocks,
 * obstacles and the meadow are painted by other classes, which share the sizes, the colour names
 * and Piece from here. Within a drawing, later calls cover earlier ones, so dark outlines come
 * before their fillings.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A garden of square animals: blocks, what they leave, and what gets in their way. 260 pixels are a cell.</summary>
sealed class PimzoZazIzeveSprites : GameSprites
{
    /// <summary>
    /// Blocks and the obstacles that lie in or over a cell use this one size, so they match when
    /// stacked. It exceeds the cell of 260 by 12 across and 24 down.
    /// </summary>
    public const int Width = 272, Height = 284;

    /// <summary>By the number of the colour.</summary>
    public static readonly string[] Hues = ["red", "yellow", "blue", "green", "purple", "orange"];

    /// <summary>By the number of the bonus; the first is the bare animal.</summary>
    public static readonly string[] Signs = ["", "-rocket", "-bomb", "-pinwheel"];

    /// <summary>Cells are seldom larger on the screen.</summary>
    const float Share = 0.8f;

    protected override string Game => "pimzozazizeve";
    protected override int AtlasWidth => 2048;

    /// <summary>
    /// Six hues times four signs give 24 blocks, from "red" and "red-rocket" to "orange-pinwheel".
    /// The names are put together from the two arrays, so a changed entry there renames sprites. A
    /// hue must also be a colour name that Brush knows, with its "-light" and "-dark" forms.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. from hue in Hues from sign in Signs select Piece(hue + sign, Width, Height, c => PimzoZazIzeveAnimals.Block(c, hue, sign)),
        .. from hue in Hues select Piece("wheel-" + hue, 280, 280, c => Wheel(c, hue)),
        Piece("rocket", 300, 220, Rocket), Piece("missile", 300, 160, Missile), Piece("bomb", 280, 280, Bomb), Piece("ball", 280, 280, Ball),
        .. PimzoZazIzeveThings.All,
    ];

    /// <summary>
    /// The meadow scales its canvas itself and keeps its full 540 by 960. The acorn goes through
    /// Piece and becomes 208 by 232.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => [new("meadow", 540, 960, PimzoZazIzeveMeadow.Paint), Piece("acorn", 260, 290, PimzoZazIzeveThings.Acorn)];

    /// <summary>Painted in its own pixels.</summary>
    public static Drawn Piece(string name, int width, int height, Action<SKCanvas> paint, int border = 0) => new(name, (int)(width * Share), (int)(height * Share), c =>
    {
        // Undoes the size for the painter: a canvas of 100 by 100 units takes coordinates up to
        // width and height. The stored size is cut to whole pixels, so 272 by 284 becomes 217 by
        // 227, and the drawing is squeezed to fit.
        c.Scale(100f / width, 100f / height);
        paint(c);
    }, border);

    /// <summary>Two colours that turn.</summary>
    static void Wheel(SKCanvas c, string hue)
    {
        // The first pass draws the outlines of the four blades, the second their fillings. In a
        // single pass, the outline of a blade would run over the filling of its neighbour.
        for (int pass = 0; pass < 2; pass++)
            for (int i = 0; i < 4; i++)
            {
                // Without saving and restoring, the turns would add up: the third blade would
                // stand at 0 + 90 + 180 = 270 degrees instead of 180.
                c.Save();
                c.RotateDegrees(i * 90, 140, 140);
                const string Blade = "M140 140 L140 26 Q214 20 226 84 Q200 128 140 140 Z", Fold = "M140 140 L140 26 Q150 90 140 140 Z";
                if (pass == 0) c.Path(Blade, Plain(Mix(hue + "-dark", "ink", 0.35f)).Pen(22));
                else
                {
                    // Even blades are coloured and odd ones white, so opposite blades match.
                    c.Path(Blade, i % 2 == 0 ? Filled(Mix(hue + "-light", hue, 0.3f), Hue(hue), 20, 140) : Filled(SKColors.White, Mix(hue + "-light", "white", 0.4f), 20, 140));
                    c.Path(Fold, Plain(Hue(hue + "-dark")));
                    c.Path("M156 44 Q196 46 206 80", Plain(SKColors.White.WithAlpha(170)).Pen(9));
                }
                c.Restore();
            }
        // The hub comes last, to hide where the blades meet.
        c.DrawCircle(140, 140, 27, Plain(Mix("yellow-dark", "ink", 0.3f)));
        c.DrawCircle(140, 140, 20, Filled(Hue("yellow-light"), Hue("yellow"), 120, 160));
    }

    /// <summary>Flies to both sides.</summary>
    static void Rocket(SKCanvas c)
    {
        // The body is used twice: a pen of 18 along its edge, then the filling, which hides the
        // inner half and leaves a rim of 9. The fins come before both, so the body covers their
        // roots. The two ends mirror each other about x 150: 12 on the left is 288 on the right.
        const string Body = "M12 110 Q52 44 106 44 H194 Q248 44 288 110 Q248 176 194 176 H106 Q52 176 12 110 Z";
        c.Path("M118 50 L96 12 H204 L182 50 M118 170 L96 208 H204 L182 170", Plain(Mix("red-dark", "ink", 0.35f)).Pen(18));
        c.Path("M118 50 L96 12 H204 L182 50 Z M118 170 L96 208 H204 L182 170 Z", Plain(Hue("orange")));
        c.Path(Body, Plain(Mix("red-dark", "ink", 0.35f)).Pen(18));
        c.Path(Body, Filled(SKColors.White, Mix("grey", "white", 0.2f), 44, 176));
        c.Path("M12 110 Q42 60 84 47 V173 Q42 160 12 110 Z", Filled(Hue("red-light"), Hue("red"), 44, 176));
        c.Path("M288 110 Q258 60 216 47 V173 Q258 160 288 110 Z", Filled(Hue("red-light"), Hue("red"), 44, 176));
        c.DrawCircle(150, 110, 37, Plain(Hue("blue-dark")));
        c.DrawCircle(150, 110, 28, Filled(Hue("sky-light"), Hue("sky"), 84, 136));
        c.Path("M134 104 Q138 92 150 90", Plain(SKColors.White).Pen(8));
        c.Path("M40 92 Q56 72 74 64 M226 64 Q244 70 258 88", Plain(SKColors.White.WithAlpha(190)).Pen(9));
    }

    /// <summary>On its way, to the right.</summary>
    static void Missile(SKCanvas c)
    {
        // The flame reaches x 120 and the body begins at 112, so the flame must come first to seem
        // to leave from behind it.
        c.Path("M120 80 Q60 30 4 80 Q60 130 120 80 Z", Plain(Hue("orange")));
        c.Path("M122 80 Q80 52 44 80 Q80 108 122 80 Z", Plain(Hue("yellow-light")));
        c.Path("M128 46 L96 16 H168 L190 46 M128 114 L96 144 H168 L190 114", Plain(Mix("red-dark", "ink", 0.35f)).Pen(14));
        c.Path("M128 46 L96 16 H168 L190 46 Z M128 114 L96 144 H168 L190 114 Z", Plain(Hue("orange")));
        const string Body = "M112 42 H206 Q262 42 292 80 Q262 118 206 118 H112 Z";
        c.Path(Body, Plain(Mix("red-dark", "ink", 0.35f)).Pen(14));
        c.Path(Body, Filled(SKColors.White, Mix("grey", "white", 0.2f), 42, 118));
        c.Path("M222 43 Q266 48 292 80 Q266 112 222 117 Z", Filled(Hue("red-light"), Hue("red"), 42, 118));
        c.DrawCircle(172, 80, 18, Plain(Hue("sky")));
    }

    /// <summary>In all colours: it goes with each.</summary>
    static void Ball(SKCanvas c)
    {
        c.DrawCircle(140, 140, 132, Plain(Mix("purple-dark", "ink", 0.4f)));
        for (int i = 0; i < Hues.Length; i++)
        {
            (float x0, float y0) = Rim(i);
            (float x1, float y1) = Rim(i + 1);
            // Steps of five through six hues take each once, in another order than the array: 1,
            // 0, 5, 4, 3, 2, so yellow, red, orange, purple, green, blue. The 6 here and in Rim
            // must equal the length of Hues. The invariant format keeps a decimal comma of the
            // user's culture out of the path.
            c.Path(FormattableString.Invariant($"M140 140 L{x0} {y0} A120 120 0 0 1 {x1} {y1} Z"), Plain(Hue(Hues[(i * 5 + 1) % 6])));
        }
        static (float x, float y) Rim(int slice)
        {
            (float sin, float cos) = MathF.SinCos(slice * MathF.Tau / 6);
            // Sine goes to x and negative cosine to y, so slice 0 starts at the top, at (140, 20),
            // and the slices follow clockwise: slice 1 starts near (243.9, 80).
            return (140 + 120 * sin, 140 - 120 * cos);
        }
        // Covers the inner parts of the slices and leaves a coloured ring 44 wide.
        c.DrawCircle(140, 140, 76, Plain(SKColors.White));
        PimzoZazIzeveAnimals.Eyes(c, 140, 132, 30, 20);
        c.Path("M114 164 Q140 194 166 164 Z", Plain(Hue("red")).Pen(6));
        c.Path("M46 108 Q62 58 108 44", Plain(SKColors.White.WithAlpha(200)).Pen(13));
    }

    static void Bomb(SKCanvas c)
    {
        // The fuse starts at (180, 74), inside the cap that is drawn over it later; the round body
        // in turn covers the foot of the cap.
        c.Path("M180 74 Q196 26 236 40", Plain(Mix("brown-dark", "ink", 0.3f)).Pen(18));
        c.Path("M180 74 Q196 26 236 40", Plain(Hue("brown-light")).Pen(9));
        c.Path("M238 8 L244 28 L266 26 L250 42 L262 62 L240 54 L226 72 L224 48 L204 42 L226 32 Z", Plain(Hue("orange")));
        c.DrawCircle(238, 42, 12, Plain(Hue("yellow-light")));
        c.DrawRoundRect(146, 56, 64, 42, 12, 12, Plain(Hue("ink")));
        c.DrawCircle(132, 162, 108, Plain(Hue("ink")));
        c.DrawCircle(132, 162, 98, Filled(Mix("purple-dark", "slate", 0.45f), Mix("ink", "purple-dark", 0.25f), 60, 262));
        c.Path("M58 136 Q66 98 104 84", Plain(SKColors.White.WithAlpha(190)).Pen(14));
        PimzoZazIzeveAnimals.Eyes(c, 132, 150, 36, 21);
        c.Path("M104 196 Q132 228 162 196 Q132 206 104 196 Z", Plain(Hue("red")));
        c.Path("M104 196 Q132 228 162 196", Plain(SKColors.White).Pen(8));
        c.Path("M74 112 L110 128 M190 112 L154 128", Plain(Hue("orange")).Pen(10));
    }
}
