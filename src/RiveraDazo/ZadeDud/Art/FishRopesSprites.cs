/*
 * Draws the sprites of the rope game and names its wall pieces so that the level builder finds
 * them. Walls lists the combinations of neighbours, filled corners and looks; Sprites turns each
 * into a picture through Band, and FishRopesLevels builds an equal Wall to get the same name.
 * Drawings use a canvas of 100 by 100, which Band rescales until one cell measures 100 units. The
 * place of a wall in Walls seeds its specks, so reordering that list changes pictures.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Channels, their walls, pegs and ropes.</summary>
sealed class FishRopesSprites : GameSprites
{
    protected override string Game => "zadedud/fishropes";

    /// <summary>Half a metre.</summary>
    const int Cell = Drawn.PixelsPerUnit / 2;

    /// <summary>By the neighbours of a cell: down, left, up, right.</summary>
    static readonly string[] corners = ["", "d", "l", "u", "r", "dl", "du", "dr", "lu", "lr", "ur", "dlu", "dlr", "dur", "lur", "dlur"];

    static readonly SKColor stone = Mix("orange-light", "pink", 0.42f), shade = Mix("orange", "pink-dark", 0.5f), light = Mix("cream", "orange-light", 0.35f);

    /// <summary>Between two neighbours lies a corner, unless a cell fills that, too: then its number is part of the sum.</summary>
    public static readonly (char above, char beside, int number)[] Bends = [('d', 'l', 1), ('d', 'r', 2), ('u', 'l', 4), ('u', 'r', 8)];

    /// <summary>
    /// Level makes this record for a placed piece, so type needs its letters in the same order as
    /// in corners. Width 1 and sum 0 stay out of the name: ("dl", 1, 1, 1) gives "dl_1f1", ("lr",
    /// 3, 2, 0) gives "lr3_2".
    /// </summary>
    public sealed record Wall(string type, int width, int look, int filled)
    {
        /// <summary>Its first part is the key of a piece of wall.</summary>
        public string name => type + (width > 1 ? width : "") + "_" + look + (filled > 0 ? "f" + filled : "");
    }

    /// <summary>
    /// A sum is kept only if the type has both letters for each of its bits: "dlu" allows 0, 1, 4
    /// and 5. That makes 47 single cells and, with six longer pieces, 53 for each look.
    /// </summary>
    public static IEnumerable<Wall> Walls => from look in new[] { 1, 2 }
        from wall in corners.SelectMany(type => Enumerable.Range(0, 16).Where(filled => Bends.All(bend => (filled & bend.number) == 0 || type.Contains(bend.above) && type.Contains(bend.beside))).Select(filled => new Wall(type, 1, look, filled)))
            .Concat(new[] { "du", "lr" }.SelectMany(type => new[] { 2, 3, 4 }.Select(width => new Wall(type, width, look, 0))))
        select wall;

    protected override IEnumerable<Drawn> Sprites =>
    [
        .. Walls.Select((wall, i) => new Drawn(wall.name, wall.type == "lr" ? wall.width * Cell : Cell, wall.type == "du" ? wall.width * Cell : Cell, c => Band(c, wall, i))),
        new("lr01_1", 36, Cell, c => c.DrawRect(0, 0, 100, 100, Plain(shade))),
        new("du01_1", Cell, 36, c => c.DrawRect(0, 0, 100, 100, Plain(shade))),
        new("water", 2 * Cell + 20, 2 * Cell + 20, c => c.DrawRect(0, 0, 100, 100, Plain(Mix("teal-light", "sky-light", 0.5f)))),
        new("peg", 100, 100, Peg),
        new("knot", 100, 100, Knot),
        new("bubble", 48, 48, c => { c.Oval(50, 50, 38, 38, Toon.White, 11); c.Shine(38, 36, 9, 6); }),
        new("exit", 300, 300, Exit),
        new("swirl", 260, 260, Swirl),
    ];

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("rope", 512, 64, c => Rope(c, Hue("white"), Hue("grey"))),
        new("wrong", 512, 64, c => Rope(c, Hue("red"), Hue("red-dark"))),
    ];

    /// <summary>A band that goes on towards its neighbours.</summary>
    static void Band(SKCanvas c, Wall wall, int chosen)
    {
        (string type, int width) = (wall.type, wall.width);
        float wide = type == "lr" ? width * 100 : 100, high = type == "du" ? width * 100 : 100;
        c.Scale(100 / wide, 100 / high);
        SKPath shape = new();
        // Replaces shape by its union with one more part, so that fill, shading and outline follow
        // a single contour without seams; the former path is disposed on leaving.
        void Add(float left, float top, float right, float bottom, float round = 0)
        {
            using var part = new SKPathBuilder();
            part.AddRoundRect(new SKRect(left, top, right, bottom), round, round);
            using SKPath added = part.Detach(), before = shape;
            shape = before.Op(added, SKPathOp.Union);
        }
        Add(0, 0, wide, high, 34);
        // Towards a neighbour the rounded end is squared and runs 40 units past the picture, so no
        // outline is drawn across the joint.
        if (type.Contains('d')) Add(0, high / 2, 100, high + 40);
        if (type.Contains('u')) Add(0, -40, 100, high / 2);
        if (type.Contains('l')) Add(-40, 0, wide / 2, 100);
        if (type.Contains('r')) Add(wide / 2, 0, wide + 40, 100);
        // With "dl" the contour turns at (0, 100), and its outline would leave a dark spot there.
        // If the diagonal cell is rock, this square from (-40, 60) to (40, 140) moves the contour
        // out of the picture.
        foreach ((char above, char beside, int number) in Bends)
            if ((wall.filled & number) > 0) Add(beside == 'l' ? -40 : 60, above == 'u' ? -40 : 60, beside == 'l' ? 40 : 140, above == 'u' ? 40 : 140);
        c.DrawPath(shape, Plain(stone));
        c.Save();
        c.ClipPath(shape, SKClipOperation.Intersect, true);
        // Light falls from above.
        c.Translate(0, -10);
        // Moved up by 10, the stroke shows inside lower edges, while at upper ones the clip cuts
        // it off. The next move of 20 ends 10 below the start and does the reverse for the light.
        c.DrawPath(shape, Plain(shade.WithAlpha(150)).Pen(14));
        c.Translate(0, 20);
        c.DrawPath(shape, Plain(light.WithAlpha(190)).Pen(10));
        c.Restore();
        var chance = new System.Random(chosen * 7 + 1);
        for (int i = 0; i < width + wall.look % 2; i++)
        {
            // A speck reaches at most 13 sideways and 10 up or down, so it keeps 13 units from the
            // sides and clear of the shading at top and bottom.
            float x = 26 + (float)chance.NextDouble() * (wide - 52), y = 34 + (float)chance.NextDouble() * (high - 62), size = 4 + (float)chance.NextDouble() * 6;
            c.DrawOval(x, y, size * 1.3f, size, Plain(shade.WithAlpha(170)));
        }
        // Restore has dropped the first clip along with the moves. Clipped again, only the inner
        // half of the pen, 8.5 units, remains.
        c.ClipPath(shape, SKClipOperation.Intersect, true);
        c.DrawPath(shape, Plain(Toon.Ink).Pen(17));
    }

    static void Peg(SKCanvas c)
    {
        c.DrawCircle(50, 54, 42, Plain(Toon.Ink.WithAlpha(70)));
        c.Oval(50, 48, 36, 36, Hue("cream"), 9);
        c.Oval(50, 46, 16, 16, Mix("orange", "brown", 0.5f), 6);
        c.Shine(36, 32, 9, 5);
    }

    /// <summary>White, so that each rope can have its colour.</summary>
    static void Knot(SKCanvas c)
    {
        c.Oval(50, 48, 40, 40, Toon.White, 10);
        c.Path("M28 34 Q48 52 72 36 M26 52 Q50 72 74 54", Plain(Toon.Ink.WithAlpha(80)).Pen(7));
    }

    static void Exit(SKCanvas c)
    {
        c.DrawCircle(50, 50, 48, Plain(Toon.Ink));
        c.DrawCircle(50, 50, 45, Plain(Hue("yellow")));
        c.DrawCircle(50, 50, 45, Plain(Hue("orange").WithAlpha(120)).Pen(4));
        // Covers the yellow disc up to radius 35 and leaves a ring to 45; the eight dots sit on
        // its middle, at 40.
        c.DrawCircle(50, 50, 35, Plain(Toon.Ink));
        c.DrawCircle(50, 50, 32, Plain(Mix("violet", "blue", 0.5f)));
        for (int i = 0; i < 8; i++)
        {
            double turn = i * Math.Tau / 8;
            c.DrawCircle(50 + 40 * (float)Math.Cos(turn), 50 + 40 * (float)Math.Sin(turn), 3, Plain(Toon.White));
        }
    }

    static void Swirl(SKCanvas c)
    {
        for (int arm = 0; arm < 3; arm++)
        {
            var path = new System.Text.StringBuilder("M50 50");
            for (int i = 1; i <= 20; i++)
            {
                // Arms start a third of a turn apart. The last point is 42 from the centre, so
                // half the pen still fits within 50.
                double turn = arm * Math.Tau / 3 + i * 0.16, far = i * 2.1;
                path.Append(FormattableString.Invariant($" L{50 + far * Math.Cos(turn):0.#} {50 + far * Math.Sin(turn):0.#}"));
            }
            c.Path(path.ToString(), Plain(Toon.White.WithAlpha(210)).Pen(7));
        }
    }

    /// <summary>Twisted strands with dark edges, from one end to the other.</summary>
    static void Rope(SKCanvas c, SKColor above, SKColor below)
    {
        c.DrawRect(0, 0, 100, 100, Plain(Toon.Ink));
        c.Save();
        c.ClipRect(new SKRect(0, 17, 100, 83));
        c.DrawRect(0, 0, 100, 100, Plain(above));
        // Strands run from 90 to 10, beyond the clip at 83 and 17, which hides their ends.
        // Starting at -8 covers the left edge despite the slant.
        for (int x = -8; x < 108; x += 9) c.Path(FormattableString.Invariant($"M{x} 90 L{x + 7} 10 h3 L{x + 3} 90 Z"), Plain(below));
        c.Restore();
    }
}
