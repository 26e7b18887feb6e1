/*
 * Holds the scenes of six riddles and the pieces that lie on them. Late lists them, a scene first
 * and then its pieces, and ties each name to the function that paints it. Most pieces are painted
 * in the coordinates of their scene, so a piece fits its place without being moved; cap, glasses
 * and daisy are painted from 0, 0 instead. In each painter the order of the calls is the order of
 * the layers, and what comes later covers what came before.
 */
using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>Riddles whose answer is not what the text names.</summary>
sealed partial class CrazyEraserPictures
{
    /// <summary>
    /// The four numbers of a piece are left, top, width and height of its box. The painter has to
    /// stay inside: the carrot's box goes from 40, 550 to 210, 640, and its path lies within.
    /// Whoever moves a drawing has to move its box too.
    /// </summary>
    static IEnumerable<Drawn> Late =>
    [
        Scene("meadow", Meadow), Piece("stripes", 110, 240, 740, 780, Stripes), Piece("hay", 790, 850, 200, 200, Hay), Piece("carrot", 40, 550, 170, 90, Carrot),
        Scene("mirror", Mirror), Piece("cap", 0, 0, 300, 150, Cap), Piece("glasses", 0, 0, 220, 90, Glasses), Piece("daisy", 0, 0, 120, 120, Daisy),
        Scene("gym", Gym), Piece("shirt", 250, 470, 500, 470, Shirt), Piece("weight", 60, 970, 300, 150, Weight), Piece("poster", 710, 110, 230, 300, Poster), Piece("proud", 430, 370, 140, 90, c => Smile(c, 500, 390, 46)),
        Scene("deep", Deep), Piece("net", 170, 330, 660, 560, Net), Piece("boat", 330, 60, 340, 200, Boat), Piece("crab", 690, 990, 220, 150, Crab),
        Scene("space", Space), Piece("rocket", 380, 180, 240, 440, Rocket), Piece("flame", 420, 600, 160, 230, Flame), Piece("planet", 670, 130, 260, 200, Planet), Piece("star", 90, 250, 130, 130, FarStar),
        Scene("snow", Snow), Piece("greycloud", 560, 70, 400, 280, GreyCloud), Piece("snowman", 60, 640, 230, 400, Snowman), Piece("scarf", 400, 800, 280, 180, Scarf), Piece("warm", 440, 690, 200, 110, c => Smile(c, 540, 715, 42)),
    ];

    /// <summary>Looks to the left. Each part is filled by itself, for the pattern of its coat.</summary>
    static readonly string[] donkey =
    [
        "M765 640 Q850 680 815 810 L795 805 Q815 700 755 670 Z",
        "M360 760 L418 760 L412 1000 L364 1000 Z M450 780 L506 780 L500 1000 L454 1000 Z M640 780 L696 780 L692 1000 L646 1000 Z M716 740 L772 740 L766 1000 L722 1000 Z",
        "M330 640 Q500 580 720 610 Q800 650 775 790 Q700 850 520 840 Q380 850 335 790 Z",
        "M345 760 Q300 600 225 500 L335 410 Q400 540 480 630 Z",
        "M285 410 Q240 290 285 260 Q335 290 328 400 Z M325 405 Q335 285 382 272 Q400 330 352 425 Z",
        "M345 430 Q310 365 240 390 Q170 465 130 540 Q130 605 190 600 Q265 580 345 490 Z",
    ];

    static void Meadow(SKCanvas c)
    {
        Back(c, Hue("sky-light"), Mix("sky-light", "white", 0.7f));
        c.DrawRect(0, 720, Width, 480, Filled(Hue("lime"), Hue("green"), 720, Height));
        // The fence comes before the donkey, so that the animal stands in front of it.
        for (int x = 40; x < Width; x += 150) c.DrawRoundRect(x, 620, 34, 150, 12, 12, Plain(Hue("cream")));
        foreach (int y in new[] { 650, 705 }) c.DrawRoundRect(-20, y, 1040, 22, 10, 10, Plain(Hue("cream")));
        // Stripes paints the same parts in the same place, so a change to the array changes both
        // the animal and its coat.
        foreach (string part in donkey) Form(c, "slate", part, 10);
        c.DrawOval(165, 560, 48, 42, Plain(Hue("grey")));
        c.DrawCircle(248, 452, 15, Plain(Hue("ink")));
        c.DrawCircle(145, 550, 7, Plain(Hue("ink")));
    }

    static void Stripes(SKCanvas c)
    {
        foreach (string part in donkey)
        {
            // The stroke is 14 wide, half inside and half outside the part. The white that follows
            // covers the inner half and leaves an outline of 7.
            c.Path(part, Plain(Hue("ink")).Pen(14));
            using SKPath shape = SKPath.ParseSvgPathData(part);
            c.Save();
            // Restore has to end this clip before the next part, since clips only ever narrow: the
            // next part would be cut down to what both have in common.
            c.ClipPath(shape, antialias: true);
            c.DrawRect(0, 0, Width, Height, Plain(SKColors.White));
            // The lines don't depend on the part, so they run on from one part to the next. They
            // go from 230 to 1010 and so cover the whole height of the animal.
            for (int x = 90; x < 900; x += 62) c.Path(FormattableString.Invariant($"M{x} 230 Q{x + 46} 620 {x - 6} 1010"), Plain(Hue("ink")).Pen(25));
            c.Restore();
        }
        c.DrawOval(165, 560, 48, 42, Plain(Hue("ink")));
        // The eye lies exactly on that of the donkey in Meadow; the white below keeps it visible
        // among the stripes.
        c.DrawCircle(248, 452, 21, Plain(SKColors.White));
        c.DrawCircle(248, 452, 15, Plain(Hue("ink")));
    }

    static void Hay(SKCanvas c)
    {
        Form(c, "yellow", "M800 1035 Q805 870 890 862 Q975 870 980 1035 Z");
        c.Path("M840 1010 L860 920 M885 1015 L890 890 M935 1010 L920 925", Plain(Hue("yellow-dark")).Pen(9));
    }

    static void Carrot(SKCanvas c)
    {
        c.Path("M70 580 L105 595 M62 605 L105 600 M78 630 L108 606", Plain(Hue("green-dark")).Pen(13));
        Form(c, "orange", "M110 575 L200 605 L110 625 Q90 600 110 575 Z", 8);
    }

    static void Mirror(SKCanvas c)
    {
        Back(c, Hue("purple-light"), Mix("purple-light", "cream", 0.6f));
        c.DrawRect(0, 1060, Width, 140, Plain(Hue("brown-light")));
        c.DrawRoundRect(520, 170, 450, 900, 200, 200, Plain(Hue("yellow-dark")));
        c.DrawRoundRect(530, 180, 430, 880, 190, 190, Plain(Hue("yellow")));
        // The same shape serves as the pane and as the clip for the reflection. It lies 35 inside
        // the yellow frame on all sides.
        using var glass = new SKRoundRect(new SKRect(565, 215, 925, 1025), 170);
        c.DrawRoundRect(glass, Filled(Mix("sky-light", "white", 0.4f), Hue("sky-light"), 215, 1025));
        Boy(c, 250);
        c.Save();
        c.ClipRoundRect(glass, antialias: true);
        // The reflection is the same boy, moved but not flipped. 745 is the middle of the glass,
        // between 565 and 925, and the clip cuts off his body below 1025.
        Boy(c, 745);
        // Drawn after the boy but before Restore, so the shine lies over the reflection and stays
        // inside the glass.
        c.Path("M600 420 L700 270 M620 500 L760 290", Plain(Hue("white", 0.5f)).Pen(16));
        c.Restore();
    }

    static void Boy(SKCanvas c, float x)
    {
        c.Save();
        // Puts x 0 in the middle of the boy, so that one set of paths serves for both places where
        // Mirror wants him.
        c.Translate(x, 0);
        Form(c, "teal", "M-165 1070 Q-165 800 -60 780 L60 780 Q165 800 165 1070 Z");
        Flesh(c, "M-40 730 L-40 790 Q0 830 40 790 L40 730 Z");
        // The ears come before the head, which covers their inner halves.
        foreach (int side in new[] { -1, 1 }) c.DrawCircle(side * 132, 610, 28, Plain(SkinShade));
        Flesh(c, "M-130 560 Q-130 460 0 460 Q130 460 130 560 Q135 750 0 755 Q-135 750 -130 560 Z");
        Eyes(c, 0, 600, 48, 14);
        Smile(c, 0, 672, 38);
        c.Restore();
    }

    static void Cap(SKCanvas c)
    {
        // Painted from its own corner, as its box starts at 0, 0. The brim comes second and covers
        // the lower edge of the crown.
        Form(c, "red", "M25 125 Q20 15 150 15 Q280 15 275 125 Z");
        Form(c, "red", "M20 112 Q150 84 280 112 Q290 138 270 138 L30 138 Q10 138 20 112 Z", 8);
    }

    static void Glasses(SKCanvas c)
    {
        // The lenses are only strokes, so the eyes show through. Their middles lie 96 apart, twice
        // the 48 that Boy hands to Eyes.
        foreach (int x in new[] { 62, 158 }) c.DrawCircle(x, 45, 36, Plain(Hue("ink")).Pen(11));
        c.Path("M98 40 Q110 30 122 40", Plain(Hue("ink")).Pen(11));
    }

    static void Daisy(SKCanvas c)
    {
        // Six petals at steps of 60 degrees, 1.047 in radians. They reach 30 + 21 = 51 from the
        // middle at 60, so they stay inside the box of 120.
        for (int i = 0; i < 6; i++) c.DrawCircle(60 + 30 * MathF.Cos(i * 1.047f), 60 + 30 * MathF.Sin(i * 1.047f), 21, Plain(SKColors.White));
        c.DrawCircle(60, 60, 19, Plain(Hue("orange")));
    }

    static void Gym(SKCanvas c)
    {
        Back(c, Mix("orange-light", "cream", 0.5f), Hue("cream"));
        c.DrawRect(0, 1030, Width, 170, Plain(Hue("teal-dark")));
        c.DrawRect(0, 1030, Width, 14, Plain(Hue("teal")));
        Form(c, "ink", "M380 900 L620 900 L650 1120 L530 1120 L500 980 L470 1120 L350 1120 Z");
        // Arms come before the chest, whose edge then covers the shoulders. The chest is painted
        // in full, since the shirt is a piece of its own.
        Flesh(c, "M300 520 Q190 560 200 700 Q190 800 270 850 L330 800 Q290 720 340 640 Z M700 520 Q810 560 800 700 Q810 800 730 850 L670 800 Q710 720 660 640 Z");
        Flesh(c, "M310 500 Q500 460 690 500 Q720 640 640 740 L625 915 L375 915 L360 740 Q280 640 310 500 Z");
        c.Path("M340 640 Q420 700 495 640 Q580 700 660 640 M500 520 L500 880 M420 745 Q455 765 490 748 M580 745 Q545 765 510 748 M425 815 Q455 835 490 818 M575 815 Q545 835 510 818", Plain(SkinShade).Pen(13));
        Flesh(c, "M400 300 Q400 190 500 190 Q600 190 600 300 Q605 450 500 460 Q395 450 400 300 Z");
        Form(c, "brown", "M395 290 Q390 165 500 165 Q610 165 605 290 Q560 220 500 235 Q440 220 395 290 Z", 8);
        Eyes(c, 500, 315, 40, 12);
        // This mouth hangs down at its ends and belongs to the scene. The smile is the piece
        // "proud", placed at 500, 390, nearly the same spot.
        c.Path("M465 400 Q500 385 535 400", Plain(Hue("red-dark")).Pen(10));
    }

    static void Shirt(SKCanvas c)
    {
        Form(c, "sky", "M420 485 Q500 520 580 485 Q690 500 730 620 L735 880 L665 880 L650 925 L350 925 L335 880 L265 880 L270 620 Q310 500 420 485 Z");
        c.Path("M350 640 L345 860 M650 640 L655 860", Plain(Hue("sky-dark")).Pen(10));
        c.Path("M455 690 Q500 650 545 690 Q545 740 500 780 Q455 740 455 690 Z", Plain(SKColors.White));
    }

    static void Weight(SKCanvas c)
    {
        c.DrawRoundRect(110, 1032, 200, 26, 10, 10, Plain(Hue("slate")));
        // The plates come after the bar and cover its ends, which lie at 110 and 310.
        foreach (int x in new[] { 75, 285 }) Form(c, "ink", FormattableString.Invariant($"M{x} 990 L{x + 55} 990 L{x + 55} 1100 L{x} 1100 Z"));
    }

    static void Poster(SKCanvas c)
    {
        c.DrawRoundRect(718, 118, 214, 284, 14, 14, Plain(Hue("red-dark")));
        c.DrawRoundRect(728, 128, 194, 264, 8, 8, Plain(Hue("yellow-light")));
        c.Path("M760 300 Q745 225 790 215 L860 215 Q905 225 890 300 M825 215 L825 340 M795 385 L825 335 L855 385", Plain(Hue("red")).Pen(30));
        c.DrawCircle(825, 178, 28, Plain(Hue("red")));
        c.DrawCircle(762, 285, 24, Plain(Hue("red")));
        c.DrawCircle(888, 285, 24, Plain(Hue("red")));
    }

    static void Deep(SKCanvas c)
    {
        Back(c, Hue("sky-light"), Hue("sky-light"));
        c.DrawRect(0, 220, Width, 980, Filled(Hue("sky"), Hue("blue-dark"), 220, Height));
        // The ropes belong to the scene. They start at the hull of the boat and end at the upper
        // corners of the net, near 300, 350 and 700, 350, so these three have to move together.
        c.Path("M500 230 L300 360 M500 230 L700 360", Plain(Hue("brown-light")).Pen(9));
        Form(c, "yellow", "M-30 1230 L-30 1080 Q240 1040 520 1090 Q800 1130 1030 1060 L1030 1230 Z");
        // Each weed has its root at 1100, in the sand, and rises by tall. The pair 90, 260 bends
        // by way of 50, 970 and ends at 100, 840. The halving is in whole numbers, which is exact
        // for these even heights.
        foreach ((int x, int tall) in new[] { (90, 260), (150, 180), (560, 150), (940, 240) })
            c.Path(FormattableString.Invariant($"M{x} 1100 Q{x - 40} {1100 - tall / 2} {x + 10} {1100 - tall}"), Plain(Hue("green")).Pen(22));
        foreach ((float x, float y, float r) in new[] { (880f, 420f, 16f), (910f, 360f, 10f), (90f, 620f, 14f), (120f, 560f, 9f) }) c.DrawCircle(x, y, r, Plain(Hue("white", 0.6f)).Pen(6));
    }

    static void Net(SKCanvas c)
    {
        const string bag = "M300 350 Q500 400 700 350 Q830 560 790 740 Q700 880 500 880 Q300 880 210 740 Q170 560 300 350 Z";
        using SKPath shape = SKPath.ParseSvgPathData(bag);
        c.Save();
        c.ClipPath(shape, antialias: true);
        // Each step draws two ropes that cross the bag at 45 degrees, 620 sideways and 620 down.
        // The range therefore starts and ends more than 620 outside the bag, or its lower corners
        // would stay empty. Invariant keeps the minus of the first values readable as path data in
        // every culture.
        for (int x = -500; x < 1500; x += 66) c.Path(FormattableString.Invariant($"M{x} 300 L{x + 620} 920 M{x} 300 L{x - 620} 920"), Plain(Hue("cream")).Pen(10));
        c.Restore();
        // Drawn after Restore, as the clip would cut away the outer half of the stroke. It also
        // covers the ends of the ropes.
        c.Path(bag, Plain(Hue("brown-light")).Pen(16));
    }

    static void Boat(SKCanvas c)
    {
        c.Path("M500 160 L500 80", Plain(Hue("brown-dark")).Pen(14));
        c.Path("M515 80 L600 150 L515 150 Z", Plain(SKColors.White));
        Form(c, "red", "M345 165 L655 165 Q640 240 580 245 L420 245 Q360 240 345 165 Z");
        c.Path("M365 190 L635 190", Plain(SKColors.White).Pen(12));
    }

    static void Crab(SKCanvas c)
    {
        // Legs and arms come first, so that the body covers the ends that run into it.
        c.Path("M730 1080 L705 1125 M765 1095 L750 1132 M835 1095 L850 1132 M870 1080 L895 1125 M735 1050 L712 1020 M865 1050 L888 1020", Plain(Hue("red-dark")).Pen(13));
        foreach (int x in new[] { 716, 884 }) c.DrawCircle(x, 1014, 20, Plain(Hue("red")));
        Form(c, "red", "M720 1070 Q730 1020 800 1020 Q870 1020 880 1070 Q860 1115 800 1115 Q740 1115 720 1070 Z", 8);
        Eyes(c, 800, 1048, 24, 9);
    }

    static void Space(SKCanvas c)
    {
        Back(c, Hue("ink"), Hue("violet-dark"));
        // Stars are scattered by remainders, not by chance, so the sky is the same each time: the
        // first lie at 0, 0, then 397, 263, then 794, 526. All stay above 900, and i % 3 gives
        // three sizes.
        for (int i = 0; i < 46; i++) c.DrawCircle(i * 397 % 1000, i * 263 % 900, 2.5f + i % 3 * 1.6f, Plain(Hue("white", 0.75f)));
        Form(c, "purple", "M-30 1230 L-30 1040 Q240 985 500 1000 Q780 985 1030 1045 L1030 1230 Z");
        foreach ((float x, float y, float w) in new[] { (160f, 1100f, 90f), (420f, 1150f, 60f), (830f, 1110f, 100f) }) c.DrawOval(x, y, w, w * 0.24f, Plain(Hue("purple-dark")));
    }

    static void Rocket(SKCanvas c)
    {
        // The fins come before the hull, which covers their inner edges.
        Form(c, "red", "M425 470 Q385 530 392 610 L455 560 Z M575 470 Q615 530 608 610 L545 560 Z");
        c.Path("M500 195 Q600 300 585 480 Q580 560 555 595 L445 595 Q420 560 415 480 Q400 300 500 195 Z", Plain(Hue("cream")));
        // The red nose follows the sides of the cream hull closely; a change to the curve of one
        // needs the same in the other.
        c.Path("M500 195 Q555 250 577 325 L423 325 Q445 250 500 195 Z", Plain(Hue("red")));
        c.DrawCircle(500, 420, 50, Plain(Hue("slate")));
        c.DrawCircle(500, 420, 38, Plain(Hue("sky-light")));
        Eyes(c, 500, 415, 14, 6);
    }

    static void Flame(SKCanvas c)
    {
        // Starts at 605, just below the hull's end at 595, so that the flame seems to come out of
        // the rocket.
        c.Path("M435 605 Q425 720 500 820 Q575 720 565 605 Z", Plain(Hue("orange")));
        c.Path("M462 605 Q455 680 500 750 Q545 680 538 605 Z", Plain(Hue("yellow")));
    }

    static void Planet(SKCanvas c)
    {
        c.DrawCircle(800, 230, 78, Plain(Hue("teal")));
        c.Path("M735 205 Q800 225 865 200 M730 250 Q800 270 872 245", Plain(Hue("teal-light")).Pen(13));
        // The ring comes last and passes in front of the planet.
        c.Path("M690 270 Q800 320 915 180", Plain(Hue("yellow")).Pen(15));
    }

    static void FarStar(SKCanvas c) => Form(c, "yellow", "M155 265 L172 302 L210 306 L181 332 L190 370 L155 350 L120 370 L129 332 L100 306 L138 302 Z", 8);

    static void Snow(SKCanvas c)
    {
        Back(c, Mix("sky-light", "slate", 0.15f), Mix("sky-light", "white", 0.7f));
        // Twelve rays at steps of 30 degrees, 0.5236 in radians. They start in the middle, but the
        // disc of 108 covers all except the outer 62.
        for (int i = 0; i < 12; i++) c.DrawLine(760, 210, 760 + 170 * MathF.Cos(i * 0.5236f), 210 + 170 * MathF.Sin(i * 0.5236f), Plain(Hue("yellow")).Pen(20));
        c.DrawCircle(760, 210, 108, Plain(Hue("orange")));
        c.DrawCircle(760, 210, 96, Plain(Hue("yellow")));
        c.Path("M-20 960 Q300 880 560 930 Q820 960 1020 900 L1020 1220 L-20 1220 Z", Plain(SKColors.White));
        foreach ((float x, float y) in new[] { (880f, 640f), (80f, 560f) })
            for (int i = 0; i < 3; i++) Form(c, "green", FormattableString.Invariant($"M{x} {y + i * 90 - 70} L{x + 60 + i * 22} {y + i * 90 + 70} L{x - 60 - i * 22} {y + i * 90 + 70} Z"), 8);
        // The flakes come before the bear, so that none lies on it.
        for (int i = 0; i < 40; i++) c.DrawCircle(i * 373 % 1000, i * 211 % 900, 6, Plain(Hue("white", 0.9f)));
        Form(c, "brown", "M390 1090 Q350 860 460 810 L620 810 Q730 860 690 1090 Q540 1130 390 1090 Z");
        foreach (int x in new[] { 440, 640 }) c.DrawCircle(x, 565, 44, Plain(Hue("brown-dark")));
        Form(c, "brown", "M405 670 Q405 545 540 545 Q675 545 675 670 Q680 820 540 825 Q400 820 405 670 Z");
        c.DrawOval(540, 730, 72, 56, Plain(Hue("brown-light")));
        c.DrawOval(540, 700, 22, 15, Plain(Hue("ink")));
        Eyes(c, 540, 640, 56, 14);
        // The shivering mouth is part of the scene; the smile is the piece "warm", placed at 540,
        // 715 close by.
        c.Path("M505 752 L520 742 L535 752 L550 742 L565 752 L575 744", Plain(Hue("ink")).Pen(8));
        c.Path("M370 640 L352 655 L370 672 L352 690 M712 640 L730 655 L712 672 L730 690", Plain(Hue("sky")).Pen(10));
    }

    static void GreyCloud(SKCanvas c)
    {
        // All three shapes share one paint and have no outline, so they melt into one cloud. It
        // lies around the sun that Snow draws at 760, 210.
        SKPaint grey = Plain(Mix("grey", "slate", 0.35f));
        c.DrawRoundRect(575, 220, 370, 115, 57, 57, grey);
        c.DrawCircle(680, 200, 95, grey);
        c.DrawCircle(815, 185, 108, grey);
    }

    static void Snowman(SKCanvas c)
    {
        // From the bottom to the top, so that each ball covers the upper edge of the one below.
        // The blue disc shows as a rim of 6.
        foreach ((float y, float r) in new[] { (950f, 88f), (820f, 66f), (720f, 48f) })
        {
            c.DrawCircle(175, y, r, Plain(Hue("sky")));
            c.DrawCircle(175, y, r - 6, Plain(SKColors.White));
        }
        Eyes(c, 175, 712, 16, 6);
        Form(c, "orange", "M178 728 L225 738 L178 746 Z", 4);
        Form(c, "ink", "M130 685 L220 685 L220 675 L200 675 L200 650 L150 650 L150 675 L130 675 Z", 6);
    }

    static void Scarf(SKCanvas c)
    {
        // Fits the neck of the bear in Snow, where the head ends at about 825 and the body begins
        // at 810.
        Form(c, "red", "M415 812 Q540 860 665 812 L670 860 Q540 905 410 860 Z M600 870 L660 860 L668 965 L612 968 Z");
        c.Path("M450 835 L446 870 M520 850 L518 885 M590 845 L592 880", Plain(SKColors.White).Pen(12));
    }
}
