/*
 * Draws the game's flat signs and its splat atlas with vector shapes. Sprites and Pictures pair a
 * name and a pixel size with a drawing action, and the larger drawings have methods of their own.
 * Coordinates run from 0 to 100 across and down whatever the pixel size, so on an oblong canvas
 * the two radii of a corner must differ to look round. Rims come from order: the wide or larger
 * shape is drawn first, and the narrower one covers its middle.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Signs of the four teams, the controls, and the splats that the ground keeps.</summary>
sealed class PaintSprites : GameSprites
{
    /// <summary>A shade lighter than the paint, which shines.</summary>
    static readonly SKColor[] teams = [new(22, 200, 48), new(232, 40, 222), new(52, 178, 255), new(48, 64, 255)];

    protected override string Game => "zorareve";

    /// <summary>
    /// Team names count from 1 though the index counts from 0, so "bar1" has teams[0]. In the bars
    /// a corner of 7 by 50 is nearly round: 7% of 108 pixels is 7.6, and 50% of 14 is 7. The arrows
    /// lie on a white pen of 16 under a coloured one of 4, which leaves a white rim of 6.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. teams.Index().Select(team => new Drawn("bar" + (team.Index + 1), 108, 14, c => c.DrawRoundRect(0, 0, 100, 100, 7, 50, Plain(team.Item)))),
        .. teams.Index().Select(team => new Drawn("flag" + (team.Index + 1), 64, 64, c => Flag(c, team.Item, team.Index))),
        .. teams.Index().SelectMany(team => new Drawn[]
        {
            new("mark" + (team.Index + 1), 128, 128, c => { c.DrawCircle(50, 50, 49, Plain(SKColors.White)); c.DrawCircle(50, 50, 42, Plain(team.Item)); }),
            new("arrow" + (team.Index + 1), 64, 64, c => { c.Path("M18 12 L88 50 L18 88 Z", Plain(SKColors.White).Pen(16)); c.Path("M18 12 L88 50 L18 88 Z", Plain(team.Item).Pen(4)); c.Path("M18 12 L88 50 L18 88 Z", Plain(team.Item)); }),
        }),
        new("base", 96, 96, Base),
        new("gun", 96, 96, c =>
        {
            // The pen adds 2.5 around the shape, and the fill on the next line closes its inside.
            c.Path("M14 40 L60 40 L60 62 L42 62 L36 86 L20 86 L24 62 L14 62 Z", Plain(SKColors.White).Pen(5));
            c.Path("M14 40 L60 40 L60 62 L42 62 L36 86 L20 86 L24 62 L14 62 Z", Plain(SKColors.White));
            // Drops that leave the muzzle; the last reaches exactly to the right edge, 96 + 4 =
            // 100.
            foreach ((float x, float y, float r) in new[] { (74f, 50f, 6f), (86f, 40f, 5f), (87f, 60f, 5f), (96f, 50f, 4f) }) c.DrawCircle(x, y, r, Plain(SKColors.White));
        }),
        new("turret", 96, 96, c =>
        {
            // Foot and gun are two closed figures, 4 apart at y 56 to 60. The pen adds 3 to both
            // and so joins them; a pen thinner than 4 would leave a slit.
            c.Path("M22 88 L78 88 L68 60 L32 60 Z M30 30 L92 22 L92 40 L66 56 L30 56 Z", Plain(SKColors.White).Pen(6));
            c.Path("M22 88 L78 88 L68 60 L32 60 Z M30 30 L92 22 L92 40 L66 56 L30 56 Z", Plain(SKColors.White));
        }),
        new("stickback", 256, 256, c => { c.DrawCircle(50, 50, 46, Plain(new SKColor(42, 28, 51, 70))); c.DrawCircle(50, 50, 46, Plain(SKColors.White.WithAlpha(220)).Pen(4)); }),
        new("stick", 128, 128, c => { c.DrawCircle(50, 50, 48, Plain(SKColors.White)); c.DrawCircle(50, 50, 38, Filled(new SKColor(255, 214, 106), new SKColor(255, 172, 40), 12, 88)); }),
        new("dive", 256, 256, Dive),
        new("alarm", 620, 110, c => { c.DrawRoundRect(0, 0, 100, 100, 8.8f, 50, Plain(SKColors.White)); c.DrawRoundRect(1.2f, 7, 97.6f, 86, 7.6f, 43, Plain(new SKColor(232, 52, 64))); }),
        new("flash", 620, 110, c => c.DrawRoundRect(0, 0, 100, 100, 8.8f, 50, Plain(new SKColor(255, 196, 46, 130)))),
        new("aim", 256, 256, Aim),
        new("reach", 512, 512, c =>
        {
            using SKPaint pen = Plain(SKColors.White).Pen(1.4f);
            // Thirty dashes of 7 degrees with gaps of 5. The circle is inset by 1 because half the
            // pen, 0.7, lies outside it.
            for (int turn = 0; turn < 360; turn += 12) c.DrawArc(new SKRect(1, 1, 99, 99), turn, 7, false, pen);
        }),
        new("ahead", 128, 128, c => { c.Path("M16 78 L50 22 L84 78 L50 60 Z", Plain(SKColors.White).Pen(16)); c.Path("M16 78 L50 22 L84 78 L50 60 Z", Plain(new SKColor(255, 157, 46)).Pen(4)); c.Path("M16 78 L50 22 L84 78 L50 60 Z", Plain(new SKColor(255, 157, 46))); }),
        new("pointer", 128, 128, c => { c.Path("M36 8 L64 8 L64 52 L88 52 L50 94 L12 52 L36 52 Z", Plain(new SKColor(42, 28, 51)).Pen(12)); c.Path("M36 8 L64 8 L64 52 L88 52 L50 94 L12 52 L36 52 Z", Plain(new SKColor(255, 196, 46))); }),
    ];

    /// <summary>
    /// An atlas of two columns and two rows; a brush that stamps single blots from it needs splatsX
    /// and splatsY of 2.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => [new("splats", 256, 256, Splats)];

    /// <summary>
    /// The count of drops tells the teams apart without colour: team 0 has one large drop, the
    /// others have team + 1 smaller ones in a ring.
    /// </summary>
    static void Flag(SKCanvas c, SKColor color, int team)
    {
        c.DrawCircle(50, 50, 48, Plain(SKColors.White));
        c.DrawCircle(50, 50, 41, Plain(color));
        // A drop, two, three or four.
        for (int i = 0; i <= team; i++)
        {
            // The ring starts at the top and goes clockwise, hence sine for x and minus cosine for
            // y: team 1 gets (50, 33) and (50, 67). With four drops the neighbours are 24 apart,
            // just more than their width of 22.
            float x = 50 + (team == 0 ? 0 : 17 * MathF.Sin(i * MathF.Tau / (team + 1))), y = 50 - (team == 0 ? 0 : 17 * MathF.Cos(i * MathF.Tau / (team + 1)));
            c.DrawCircle(x, y, team == 0 ? 17 : 11, Plain(SKColors.White));
        }
    }

    static void Base(SKCanvas c)
    {
        // A plinth, and above it a dome: the arc is half an ellipse from x 26 to 74 with its top
        // at y 36. The gap of 6 between them is just closed by the pen, which adds 3 to both.
        c.Path("M20 84 L80 84 L80 72 L20 72 Z M26 66 A24 30 0 0 1 74 66 Z", Plain(SKColors.White).Pen(6));
        c.Path("M20 84 L80 84 L80 72 L20 72 Z M26 66 A24 30 0 0 1 74 66 Z", Plain(SKColors.White));
    }

    /// <summary>Four arcs with a tick each: no team has their colour.</summary>
    static void Aim(SKCanvas c)
    {
        // The whole figure is drawn in white before the orange goes over it, so no white end of a
        // tick cuts an orange arc. The rim is (11 - 6) / 2 = 2.5 wide.
        foreach ((SKColor color, float wide) in new[] { (SKColors.White, 11f), (new SKColor(255, 122, 24), 6f) })
        {
            using SKPaint pen = Plain(color).Pen(wide);
            for (int i = 0; i < 4; i++)
            {
                // Arcs from 20 to 70 degrees, 110 to 160 and so on, which leaves gaps of 40.
                c.DrawArc(new SKRect(9, 9, 91, 91), i * 90 + 20, 50, false, pen);
                (float y, float x) = MathF.SinCos((i * 90 + 45) * MathF.PI / 180);
                // The tick sits in the middle of its arc, at 45 degrees for the first, and points
                // inward from the arc's radius of 41 to 32.
                c.DrawLine(50 + 41 * x, 50 + 41 * y, 50 + 32 * x, 50 + 32 * y, pen);
            }
        }
    }

    /// <summary>Two eyes in a puddle, and the key that does the same.</summary>
    static void Dive(SKCanvas c)
    {
        c.DrawCircle(50, 50, 49, Plain(SKColors.White));
        c.DrawCircle(50, 50, 43, Filled(new SKColor(92, 114, 240), new SKColor(56, 72, 196), 8, 92));
        // The puddle comes before the eyes, which overlap its upper edge and seem to rise out of
        // it.
        c.DrawOval(50, 60, 32, 13, Plain(SKColors.White.WithAlpha(235)));
        foreach (int s in new[] { -1, 1 })
        {
            c.DrawCircle(50 + 12 * s, 45, 11.5f, Plain(SKColors.White));
            c.DrawCircle(50 + 12 * s, 44, 5.5f, Plain(new SKColor(42, 28, 51)));
        }
    }

    /// <summary>Four blots with soft edges, which the ground makes sharp again.</summary>
    static void Splats(SKCanvas c)
    {
        // A fixed seed gives the same blots in each run. One more or one fewer draw from it
        // changes the arms that follow.
        var random = new Random(5);
        for (int cell = 0; cell < 4; cell++)
        {
            // Cells go left to right, then down: (25, 25), (75, 25), (25, 75), (75, 75), which is
            // how Brush.getTile counts them.
            float x = 25 + cell % 2 * 50, y = 25 + cell / 2 * 50;
            using var paint = Plain(SKColors.White);
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.2f);
            c.DrawCircle(x, y, 13.5f, paint);
            int arms = 7 + cell;
            for (int i = 0; i < arms; i++)
            {
                // An arm strays by at most 0.6 of the step between arms, so they stay in order and
                // at least 0.4 of a step apart.
                float turn = (i + random.NextSingle() * 0.6f) * MathF.Tau / arms, far = 11 + random.NextSingle() * 6, size = 3 + random.NextSingle() * 2.6f;
                // Circles shrink from 1.2 times the size near the body towards 0.9 at the tip. The
                // farthest reach is about 17 + 5.6 * 0.9 = 22 of the cell's 25, which leaves room
                // for the blur; longer arms would spill into the next cell.
                for (float share = 0.4f; share <= 1; share += 0.15f) c.DrawCircle(x + MathF.Cos(turn) * far * share, y + MathF.Sin(turn) * far * share, size * (1.4f - share * 0.5f), paint);
            }
        }
    }
}
