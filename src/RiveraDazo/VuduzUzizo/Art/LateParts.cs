/*
 * Paints the parts of the late puzzles, some of them as a whole beside its pieces, or in two
 * states that can take each other's place. Shared painters keep those alike: Half cuts the picture
 * that House paints, and Worm serves the two-coloured worm and both loose halves. Page and Someone
 * build the tale pictures, with figures that Put fetches by name. One part can rest on another in
 * a chain: the hat shows link-card-apple, which itself shows apple.
 */
using SkiaSharp;

namespace Art;

/// <summary>What the late puzzles need: a house, a number and a sweet that can be cut in two, lamps, a fairy tale, a hat.</summary>
sealed class LateParts : PartSheet
{
    protected override string Name => "late";

    protected override IEnumerable<Drawn> Parts =>
    [
        Part("late-house", 620, 620, House),
        Part("late-house-left", 310, 620, c => Half(c, false)),
        Part("late-house-right", 310, 620, c => Half(c, true)),
        Part("late-eight", 260, 420, c =>
        {
            // An arc whose ends coincide draws nothing, so each ring ends 0.1 beside its start and
            // Z closes it. The rings have their middles at y = 116 and 296; at 58 thick one
            // reaches down to 223 and the other up to 179, so they merge into one figure.
            c.Limb("M130 38 a78 78 0 1 0 0.1 0 Z M130 208 a88 88 0 1 0 0.1 0 Z", 58, Toon.Hue("orange-light"));
            c.Stroke("M130 38 a78 78 0 1 0 0.1 0 Z M130 208 a88 88 0 1 0 0.1 0 Z", 8, Toon.White);
        }),
        Part("late-zero", 260, 230, c =>
        {
            // Radius 84 lies between the eight's 78 and 88, with the same thickness, so this ring
            // resembles either half of it.
            c.Limb("M130 32 a84 84 0 1 0 0.1 0 Z", 58, Toon.Hue("orange-light"));
            c.Stroke("M130 32 a84 84 0 1 0 0.1 0 Z", 8, Toon.White);
        }),
        Part("late-worm", 480, 110, c =>
        {
            // Red is painted at full length, then yellow in the same place but clipped at x = 240.
            // Thus the stripes and the outline run on across the seam.
            Worm(c, 5, 470, "red");
            c.Save();
            c.ClipRect(new SKRect(-12, -12, 240, 122));
            Worm(c, 5, 470, "yellow");
            c.Restore();
        }),
        Part("late-worm-yellow", 250, 110, c => Worm(c, 5, 240, "yellow")),
        Part("late-worm-red", 250, 110, c => Worm(c, 5, 240, "red")),
        Part("late-ticket", 460, 330, c =>
        {
            c.Box(5, 5, 450, 320, 24, Toon.Hue("pink"));
            foreach (int x in new[] { 60, 145, 230, 315, 400 }) c.Put("star", x, 48, 0.42f);
            c.Box(40, 90, 380, 200, 12, Toon.White);
            foreach (int x in new[] { 105, 230, 355 }) c.Put("fish", x, 190, 0.72f);
        }),
        Part("late-oil-lamp", 300, 170, c =>
        {
            c.Limb("M214 70 Q290 50 270 100 Q250 128 206 118", 18, Toon.Hue("yellow"));
            c.Shape("M60 84 Q20 70 8 40 Q44 44 84 66 H216 Q226 132 150 136 Q84 136 60 84 Z", Toon.Hue("yellow"));
            c.Shape("M108 64 Q146 20 186 64 Z", Toon.Hue("orange"));
            c.Oval(147, 30, 10, 10, Toon.Hue("red"));
            c.Shape("M108 134 H188 L204 162 H92 Z", Toon.Hue("orange"));
        }),
        // A note of somebody who has moved out.
        Part("late-moved", 190, 110, c =>
        {
            c.Box(5, 5, 180, 100, 10, Toon.White);
            c.Put("ghost", 48, 58, 0.55f);
            c.Shape("M88 46 H128 V26 L172 56 L128 86 V66 H88 Z", Toon.Hue("red"));
        }),
        Part("late-cloth", 150, 120, c =>
        {
            c.Shape("M14 26 Q50 4 84 22 Q120 0 138 30 Q128 62 142 94 Q104 118 74 100 Q40 120 12 96 Q24 60 14 26 Z", Toon.Hue("sky"));
            c.Stroke("M40 30 Q36 60 44 92 M76 30 Q70 62 78 90 M110 30 Q104 62 112 92", 5, Toon.White);
        }),
        Part("late-genie", 200, 240, c =>
        {
            c.Shape("M60 120 Q30 190 100 232 Q92 204 128 190 Q170 160 142 120 Z", Toon.Hue("purple"));
            c.Limb("M50 140 Q16 150 30 176 M150 140 Q186 150 170 176", 24, Toon.Hue("purple"));
            c.Oval(100, 78, 64, 58, Toon.Hue("purple"));
            c.Shape("M52 46 Q100 -18 148 46 Q100 30 52 46 Z", Toon.Hue("yellow"));
            c.Oval(100, 26, 11, 11, Toon.Hue("red"));
        }),
        Part("late-bear", 360, 440, Bear),
        Part("late-sponge", 150, 110, c =>
        {
            c.Box(6, 14, 138, 86, 24, Toon.Hue("yellow"));
            foreach ((int x, int y, int r) in new[] { (36, 42, 9), (70, 70, 11), (108, 46, 8), (44, 78, 6), (116, 80, 7), (78, 36, 6) }) c.DrawCircle(x, y, r, Brush.Plain(Toon.Hue("orange")));
        }),
        // The first two pictures of a tale, and the three that nobody wants to hear.
        Part("late-tale", 280, 220, c =>
        {
            Page(c, 0, "lime-light");
            Someone(c, "girl", "happy", 44, 128, 0.55f);
            c.Put("frog", 98, 146, 0.45f);
            // Placed by hand and not by Someone, whose offset would put it at 146 - 25 * 0.45,
            // about 135.
            c.Put("face-love", 98, 141, 0.42f);
            Page(c, 1, "pink-light");
            Someone(c, "girl", "love", 180, 138, 0.55f);
            Someone(c, "king", "love", 236, 138, 0.55f);
            c.Put("heart", 208, 42, 0.5f);
        }),
        Part("late-tale-rest", 420, 220, c =>
        {
            Page(c, 0, "sky-light");
            c.Put("raincloud", 70, 52, 0.5f);
            Someone(c, "girl", "angry", 40, 142, 0.5f);
            Someone(c, "king", "cry", 100, 142, 0.5f);
            Page(c, 1, "cream");
            c.Put("pot", 210, 162, 0.55f);
            c.Put("cup", 190, 124, 0.5f);
            c.Put("pot", 222, 100, 0.5f);
            c.Put("cup", 208, 62, 0.5f);
            Page(c, 2, "orange-light");
            c.Put("snail", 350, 60, 0.6f);
            c.Put("snail", 350, 112, 0.6f);
            c.Put("snail", 350, 164, 0.6f);
        }),
        Part("late-hat", 220, 280, c =>
        {
            // Painted before the hat, which hides what lies behind it from y = 104 down. At 0.48
            // the card is about 115 by 144, so with its middle at 118 the upper part looks out.
            c.Put("link-card-apple", 126, 118, 0.48f, turn: 10);
            c.Shape("M44 104 H176 L166 240 H54 Z", Toon.Hue("purple-dark"));
            c.Shape("M51 196 H169 L166 236 H54 Z", Toon.Hue("red"), 4);
            c.Oval(110, 244, 102, 20, Toon.Hue("purple-dark"));
        }),
        Part("late-trap", 300, 160, c =>
        {
            c.Limb("M110 122 L52 24", 14, Toon.Hue("grey"));
            c.Box(6, 116, 288, 34, 8, Toon.Hue("orange-light"));
            c.Oval(110, 118, 16, 14, Toon.Hue("grey"));
        }),
        Part("late-trap-shut", 300, 160, c =>
        {
            // Board and hinge repeat the numbers of the open trap, so that they do not jump when
            // one picture replaces the other. Here the arm comes last, since it lies on the board;
            // the open arm is painted first and has its foot covered.
            c.Box(6, 116, 288, 34, 8, Toon.Hue("orange-light"));
            c.Oval(110, 118, 16, 14, Toon.Hue("grey"));
            c.Limb("M110 112 H226", 14, Toon.Hue("grey"));
        }),
        Part("late-trophy", 190, 230, c =>
        {
            c.Limb("M46 40 Q0 40 16 84 Q26 112 62 114 M144 40 Q190 40 174 84 Q164 112 128 114", 16, Toon.Hue("yellow"));
            c.Shape("M40 14 H150 Q156 128 108 140 L112 176 H78 L82 140 Q34 128 40 14 Z", Toon.Hue("yellow"));
            c.Box(48, 174, 94, 46, 8, Toon.Hue("brown"));
            c.Put("star", 95, 74, 0.42f);
            c.Shine(60, 52, 6, 22, 8);
        }),
        Part("late-carpet", 620, 420, c => c.Shape("M210 6 H410 L614 414 H6 Z", Toon.Hue("red"))),
        Part("late-stage", 700, 150, c =>
        {
            c.Box(6, 6, 688, 138, 16, Toon.Hue("purple"));
            c.Box(6, 6, 688, 36, 14, Toon.Hue("purple-light"));
        }),
        Part("late-match", 26, 170, c =>
        {
            c.Box(7, 14, 12, 152, 4, Toon.Hue("orange-light"), 4);
            c.Oval(13, 16, 11, 15, Toon.Hue("red"), 4);
        }),
        Part("late-lift", 700, 840, c =>
        {
            c.Box(6, 6, 688, 828, 20, Toon.Hue("grey"));
            c.Box(44, 96, 612, 700, 6, Toon.Hue("cream"));
            c.Stroke("M44 420 H656", 16, Toon.Hue("brown"));
            c.Box(280, 22, 140, 56, 10, Toon.Ink);
            // Draws a 1 and, beside it, an arrow that points down.
            c.Stroke("M318 62 V38 L310 46 M372 38 V62 M360 52 L372 64 L384 52", 6, Toon.Hue("lime"));
        }),
        Part("late-limp", 80, 150, c =>
        {
            c.Stroke("M40 74 Q24 100 44 120 T40 148", 5);
            c.Shape("M40 74 Q10 58 14 34 Q22 16 40 24 Q62 14 66 36 Q68 58 40 74 Z M30 70 H50 L46 84 H34 Z", Toon.Hue("red"));
            c.Stroke("M28 38 Q38 46 32 56 M50 34 Q44 46 52 54", 4);
        }),
        Part("late-smell", 220, 150, c =>
        {
            c.Shape("M40 120 Q4 118 10 84 Q18 58 46 64 Q52 18 100 22 Q138 16 152 52 Q200 44 208 84 Q210 122 170 122 Z", Toon.Hue("lime"));
            c.Stroke("M64 92 Q74 76 84 92 T104 92 M120 78 Q130 62 140 78 T160 78", 6, Toon.Hue("green"));
        }),
        Part("late-tub", 560, 200, c =>
        {
            c.Shape("M20 30 H540 Q530 180 430 184 H130 Q30 180 20 30 Z", Toon.White);
            c.Box(4, 8, 552, 36, 18, Toon.White);
        }),
        Part("late-page", 130, 130, c =>
        {
            c.Box(5, 12, 120, 112, 10, Toon.White);
            c.Box(5, 12, 120, 26, 8, Toon.Hue("red"));
            c.Stroke("M34 2 V22 M96 2 V22", 8);
        }),
    ];

    static void House(SKCanvas c)
    {
        c.Box(40, 230, 540, 380, 6, Toon.Hue("yellow-light"));
        // Stays 3 inside the wall's box at both sides and below, to spare its outline.
        c.DrawRect(43, 540, 534, 67, Brush.Plain(Toon.Hue("brown-light")));
        c.Stroke("M40 540 H580", 5);
        c.Shape("M4 250 L310 8 L616 250 Z", Toon.Hue("red"));
        c.Oval(310, 170, 38, 38, Toon.Hue("sky-light"));
        c.Put("window", 130, 360, 0.8f);
        c.Put("clock", 490, 350, 0.75f);
        c.Put("sofa", 310, 490, 1.05f);
    }

    static void Half(SKCanvas c, bool right)
    {
        c.Save();
        // The shift comes before the clip, so that the clip and House can both use the coordinates
        // of the whole house. The right half, 310 to 620, then lands at 0 to 310 of its own part.
        if (right) c.Translate(-310, 0);
        c.ClipRect(right ? new SKRect(310, -12, 632, 632) : new SKRect(-12, -12, 310, 632));
        House(c);
        // The clip is still on, so of this line of 12 each half keeps 6 along the cut.
        c.Stroke("M310 8 V610", 12);
        c.Restore();
    }

    /// <summary>
    /// Needs a hue that also has a "-dark" form, for the stripes.
    /// </summary>
    static void Worm(SKCanvas c, int left, int length, string hue)
    {
        c.Box(left, 18, length, 74, 37, Toon.Hue(hue));
        // Stripes keep off the round ends, which are 37 long. With left 5 and length 240 they
        // start at 65, 109, 153 and 197; the next, 241, is past the limit of 215.
        for (int x = left + 60; x < left + length - 30; x += 44) c.Stroke($"M{x} 26 Q{x + 12} 55 {x} 84", 5, Toon.Hue(hue + "-dark"));
        c.Shine(left + 40, 34, 16, 5, 0);
    }

    static void Bear(SKCanvas c)
    {
        foreach (int x in new[] { 84, 276 }) c.Oval(x, 62, 42, 42, Toon.White);
        foreach (int x in new[] { 78, 282 }) c.Oval(x, 312, 42, 74, Toon.White);
        c.Oval(180, 322, 112, 108, Toon.White);
        foreach (int x in new[] { 110, 250 }) c.Oval(x, 410, 56, 26, Toon.White);
        // Painted last, the head covers the lower part of the ears and the top of the belly, which
        // begins at 214 while the head reaches down to 264.
        c.Oval(180, 146, 146, 118, Toon.White);
    }

    /// <summary>
    /// Pages are 132 wide and 140 apart: page 1 spans 144 to 276. Things on a page are placed in
    /// the coordinates of the whole part, not of the page.
    /// </summary>
    static void Page(SKCanvas c, int number, string ground) => c.Box(4 + number * 140, 5, 132, 210, 8, Toon.Hue(ground));

    /// <summary>
    /// The face is lifted by 25 times the scale, so that it keeps its place on the body at any
    /// size: 13.75 at 0.55. The mood must be one for which FaceParts has a face.
    /// </summary>
    static void Someone(SKCanvas c, string who, string mood, float x, float y, float scale)
    {
        c.Put(who, x, y, scale);
        c.Put("face-" + mood, x, y - 25 * scale, scale);
    }
}
