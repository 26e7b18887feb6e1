/*
 * Paints the scenes and loose pieces of ten picture riddles. Late names each scene, then its
 * pieces, with a painter for each. Most painters of pieces use the coordinates of the whole
 * picture, so that a piece fits the scene without any shift; a few draw from their own top left
 * corner instead. Where a piece must match what lies below it, both use the same path or method,
 * such as donkey, chest, digits or Face. Within a painter the order of calls is the order of
 * layers: what comes later covers what came before.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Riddles whose answer is not what the text names.</summary>
sealed partial class CrazyEraserPictures
{
    /// <summary>
    /// The numbers of a piece are left, top, width and height of its box, and its drawing has to
    /// stay inside. The carrot's box spans 40 to 210 and 550 to 640, its paths 62 to 200 and 575 to
    /// 630, which leaves room for the thick lines. Small boxes at 0, 0 belong to painters that draw
    /// from their own corner, so moving a drawing elsewhere means moving its box too.
    /// </summary>
    static IEnumerable<Drawn> Late =>
    [
        Scene("meadow", Meadow), Piece("stripes", 110, 240, 740, 780, Stripes), Piece("hay", 790, 850, 200, 200, Hay), Piece("carrot", 40, 550, 170, 90, Carrot),
        Scene("mirror", Mirror), Piece("cap", 0, 0, 300, 150, Cap), Piece("glasses", 0, 0, 220, 90, Glasses), Piece("daisy", 0, 0, 120, 120, Daisy),
        Scene("gym", Gym), Piece("shirt", 250, 470, 500, 470, Shirt), Piece("weight", 60, 970, 300, 150, Weight), Piece("poster", 710, 110, 230, 300, Poster), Piece("proud", 430, 370, 140, 90, c => Smile(c, 500, 390, 46)),
        Scene("deep", Deep), Piece("net", 170, 284, 660, 606, Net), Piece("boat", 330, 60, 340, 200, Boat), Piece("crab", 690, 990, 220, 150, Crab),
        Scene("space", Space), Piece("rocket", 380, 180, 240, 440, Rocket), Piece("flame", 420, 600, 160, 230, Flame), Piece("planet", 670, 130, 260, 200, Planet), Piece("star", 90, 250, 130, 130, FarStar),
        Scene("snow", Snow), Piece("cold", 0, 0, Width, Height, Cold), Piece("greycloud", 560, 70, 400, 280, GreyCloud), Piece("snowman", 60, 640, 230, 400, Snowman), Piece("scarf", 400, 800, 280, 180, Scarf), Piece("warm", 440, 690, 200, 110, c => Smile(c, 540, 715, 42)),
        Scene("wizards", Wizards), Piece("hat", 0, 0, 340, 290, Hat), Piece("falsebeard", 0, 0, 300, 330, FalseBeard), Piece("disguise", 575, 400, 350, 620, Disguise),
        Scene("bedroom", Bedroom), Piece("curtain", 520, 90, 420, 480, Curtain), Piece("clock", 60, 560, 190, 210, AlarmClock), Piece("snores", 390, 470, 130, 170, Snores), Piece("woken", 230, 680, 230, 190, Woken),
        Scene("blocks", Blocks), Piece("paint", 380, 245, 240, 260, Paint), Piece("cat", 370, 200, 270, 290, Cat), Piece("ball", 380, 790, 240, 240, Ball),
        Scene("hall", Hall), Piece("drape", 560, 180, 300, 760, Drape), Piece("chest", 30, 735, 350, 330, Chest), Piece("pot", 380, 640, 170, 420, Pot),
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

    /// <summary>
    /// Paints the animal from the paths that Stripes uses again, so a change to donkey alters both
    /// alike. The muzzle and the eye are no part of those paths; their numbers stand in both
    /// methods and must be kept equal.
    /// </summary>
    static void Meadow(SKCanvas c)
    {
        Back(c, Hue("sky-light"), Mix("sky-light", "white", 0.7f));
        c.DrawRect(0, 720, Width, 480, Filled(Hue("lime"), Hue("green"), 720, Height));
        for (int x = 40; x < Width; x += 150) c.DrawRoundRect(x, 620, 34, 150, 12, 12, Plain(Hue("cream")));
        // The rails begin at -20, so their round left ends lie outside the picture.
        foreach (int y in new[] { 650, 705 }) c.DrawRoundRect(-20, y, 1040, 22, 10, 10, Plain(Hue("cream")));
        foreach (string part in donkey) Form(c, "slate", part, 10);
        c.DrawOval(165, 560, 48, 42, Plain(Hue("grey")));
        c.DrawCircle(248, 452, 15, Plain(Hue("ink")));
        c.DrawCircle(145, 550, 7, Plain(Hue("ink")));
    }

    /// <summary>
    /// Lays a striped coat over the animal in Meadow. The parts are done one after the other, the
    /// head last, so that it covers the lines of the neck and ears behind it.
    /// </summary>
    static void Stripes(SKCanvas c)
    {
        foreach (string part in donkey)
        {
            // Drawn before the clip is set: the white that follows covers the inner half of this
            // line, and 7 of its 14 remain around the part.
            c.Path(part, Plain(Hue("ink")).Pen(14));
            using SKPath shape = SKPath.ParseSvgPathData(part);
            // Clips can only shrink until they are restored. Without Save and Restore the second
            // part would be cut to its overlap with the first, and so on.
            c.Save();
            c.ClipPath(shape, antialias: true);
            c.DrawRect(0, 0, Width, Height, Plain(SKColors.White));
            // Fourteen stripes, from 90 to 896, cross the whole height, and the clip cuts them to
            // the part. The control point 46 to the right bows each by about 21 at its middle.
            for (int x = 90; x < 900; x += 62) c.Path(FormattableString.Invariant($"M{x} 230 Q{x + 46} 620 {x - 6} 1010"), Plain(Hue("ink")).Pen(25));
            c.Restore();
        }
        // The coat has covered the muzzle and eye of the scene, so they are painted anew. The
        // white ring keeps the eye apart from a dark stripe.
        c.DrawOval(165, 560, 48, 42, Plain(Hue("ink")));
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
        // The leaves come first, so that the body covers the ends where they meet.
        c.Path("M70 580 L105 595 M62 605 L105 600 M78 630 L108 606", Plain(Hue("green-dark")).Pen(13));
        Form(c, "orange", "M110 575 L200 605 L110 625 Q90 600 110 575 Z", 8);
    }

    static void Mirror(SKCanvas c)
    {
        Back(c, Hue("purple-light"), Mix("purple-light", "cream", 0.6f));
        c.DrawRect(0, 1060, Width, 140, Plain(Hue("brown-light")));
        c.DrawRoundRect(520, 170, 450, 900, 200, 200, Plain(Hue("yellow-dark")));
        c.DrawRoundRect(530, 180, 430, 880, 190, 190, Plain(Hue("yellow")));
        // Used twice, to paint the glass and to clip the reflection, so the two have the same
        // edge.
        using var glass = new SKRoundRect(new SKRect(565, 215, 925, 1025), 170);
        c.DrawRoundRect(glass, Filled(Mix("sky-light", "white", 0.4f), Hue("sky-light"), 215, 1025));
        Boy(c, 250);
        c.Save();
        c.ClipRoundRect(glass, antialias: true);
        // 745 is the middle of the glass, which runs from 565 to 925. The figure is 330 wide and
        // fits between, but its hem at 1070 lies below the glass's end at 1025, and the clip cuts
        // it off.
        Boy(c, 745);
        c.Path("M600 420 L700 270 M620 500 L760 290", Plain(Hue("white", 0.5f)).Pen(16));
        c.Restore();
    }

    /// <summary>
    /// Draws around zero and shifts the canvas, so x is the middle of the figure, while its height
    /// in the picture is fixed. Mirror and Wizards both call it twice, so a change here shows in
    /// both scenes.
    /// </summary>
    static void Boy(SKCanvas c, float x)
    {
        c.Save();
        c.Translate(x, 0);
        Form(c, "teal", "M-165 1070 Q-165 800 -60 780 L60 780 Q165 800 165 1070 Z");
        Flesh(c, "M-40 730 L-40 790 Q0 830 40 790 L40 730 Z");
        // The ears come before the face, which covers their inner halves.
        foreach (int side in new[] { -1, 1 }) c.DrawCircle(side * 132, 610, 28, Plain(SkinShade));
        Flesh(c, "M-130 560 Q-130 460 0 460 Q130 460 130 560 Q135 750 0 755 Q-135 750 -130 560 Z");
        Eyes(c, 0, 600, 48, 14);
        Smile(c, 0, 672, 38);
        c.Restore();
    }

    /// <summary>
    /// Stays within 300 by 150 from its own corner, with its middle at 150, because Disguise also
    /// puts it on a head by way of At.
    /// </summary>
    static void Cap(SKCanvas c)
    {
        Form(c, "red", "M25 125 Q20 15 150 15 Q280 15 275 125 Z");
        Form(c, "red", "M20 112 Q150 84 280 112 Q290 138 270 138 L30 138 Q10 138 20 112 Z", 8);
    }

    static void Glasses(SKCanvas c)
    {
        foreach (int x in new[] { 62, 158 }) c.DrawCircle(x, 45, 36, Plain(Hue("ink")).Pen(11));
        // The bridge runs from 98 to 122, just where the lenses of radius 36 around 62 and 158
        // end.
        c.Path("M98 40 Q110 30 122 40", Plain(Hue("ink")).Pen(11));
    }

    static void Daisy(SKCanvas c)
    {
        // Six petals at steps of 1.047 radians, a sixth of a turn. They reach 30 + 21 = 51 from
        // the middle at 60, so from 9 to 111 in a box of 120.
        for (int i = 0; i < 6; i++) c.DrawCircle(60 + 30 * MathF.Cos(i * 1.047f), 60 + 30 * MathF.Sin(i * 1.047f), 21, Plain(SKColors.White));
        c.DrawCircle(60, 60, 19, Plain(Hue("orange")));
    }

    /// <summary>
    /// Builds the man from the shoes up. The trunk follows the neck, arms and hands, so that it
    /// covers the joints, and the muscle lines have to come after the trunk.
    /// </summary>
    static void Gym(SKCanvas c)
    {
        Back(c, Mix("orange-light", "cream", 0.5f), Hue("cream"));
        c.DrawRect(0, 1030, Width, 170, Plain(Hue("teal-dark")));
        c.DrawRect(0, 1030, Width, 14, Plain(Hue("teal")));
        Form(c, "red", "M345 1090 L478 1090 L478 1150 L315 1150 Q312 1115 345 1090 Z M655 1090 L522 1090 L522 1150 L685 1150 Q688 1115 655 1090 Z");
        Form(c, "ink", "M380 900 L620 900 L650 1110 L530 1110 L500 980 L470 1110 L350 1110 Z");
        Flesh(c, "M440 420 L560 420 L575 530 L425 530 Z");
        Flesh(c, "M300 520 Q190 560 200 700 Q190 800 270 850 L330 800 Q290 720 340 640 Z M700 520 Q810 560 800 700 Q810 800 730 850 L670 800 Q710 720 660 640 Z");
        Flesh(c, "M252 880 Q248 832 300 832 Q346 834 344 885 Q342 936 298 936 Q256 934 252 880 Z M748 880 Q752 832 700 832 Q654 834 656 885 Q658 936 702 936 Q744 934 748 880 Z");
        Flesh(c, "M310 500 Q500 460 690 500 Q720 640 640 740 L625 915 L375 915 L360 740 Q280 640 310 500 Z");
        c.Path("M340 640 Q420 700 495 640 Q580 700 660 640 M500 520 L500 880 M420 745 Q455 765 490 748 M580 745 Q545 765 510 748 M425 815 Q455 835 490 818 M575 815 Q545 835 510 818", Plain(SkinShade).Pen(13));
        Flesh(c, "M400 300 Q400 190 500 190 Q600 190 600 300 Q605 450 500 460 Q395 450 400 300 Z");
        Form(c, "brown", "M395 290 Q390 165 500 165 Q610 165 605 290 Q560 220 500 235 Q440 220 395 290 Z", 8);
        Eyes(c, 500, 315, 40, 12);
        // The middle of this mouth, at 392.5, is higher than its ends at 400, so the corners hang.
        // The piece proud has its smile in the same place, at 500, 390.
        c.Path("M465 400 Q500 385 535 400", Plain(Hue("red-dark")).Pen(10));
    }

    static void Shirt(SKCanvas c)
    {
        // Wider and longer than the bare trunk in Gym: it reaches from 265 to 735 and down to 925,
        // where the trunk stops at 915. A broader trunk needs a broader shirt.
        Form(c, "sky", "M420 485 Q500 520 580 485 Q690 500 730 620 L735 880 L665 880 L650 925 L350 925 L335 880 L265 880 L270 620 Q310 500 420 485 Z");
        c.Path("M350 640 L345 860 M650 640 L655 860", Plain(Hue("sky-dark")).Pen(10));
        c.Path("M455 690 Q500 650 545 690 Q545 740 500 780 Q455 740 455 690 Z", Plain(SKColors.White));
    }

    static void Weight(SKCanvas c)
    {
        c.DrawRoundRect(110, 1032, 200, 26, 10, 10, Plain(Hue("slate")));
        // The numbers are left edges. The plates span 75 to 130 and 285 to 340 and so cover both
        // ends of the bar, which runs from 110 to 310.
        foreach (int x in new[] { 75, 285 }) Form(c, "ink", FormattableString.Invariant($"M{x} 990 L{x + 55} 990 L{x + 55} 1100 L{x} 1100 Z"));
    }

    static void Poster(SKCanvas c)
    {
        c.DrawRoundRect(718, 118, 214, 284, 14, 14, Plain(Hue("red-dark")));
        c.DrawRoundRect(728, 128, 194, 264, 8, 8, Plain(Hue("yellow-light")));
        // One thick line makes both arms, the trunk and the legs; the discs that follow cover the
        // ends of the arms.
        c.Path("M760 300 Q745 225 790 215 L860 215 Q905 225 890 300 M825 215 L825 340 M795 385 L825 335 L855 385", Plain(Hue("red")).Pen(30));
        c.DrawCircle(825, 178, 28, Plain(Hue("red")));
        c.DrawCircle(762, 285, 24, Plain(Hue("red")));
        c.DrawCircle(888, 285, 24, Plain(Hue("red")));
    }

    static void Deep(SKCanvas c)
    {
        Back(c, Hue("sky-light"), Hue("sky-light"));
        c.DrawRect(0, 220, Width, 980, Filled(Hue("sky"), Hue("blue-dark"), 220, Height));
        // Only the upper part of the ropes belongs to the scene. It ends at 284, where the box of
        // the net begins, and lies on the same lines: from 500, 230 towards 300, 360 the rope
        // passes 417 at that height.
        c.Path("M500 230 L417 284 M500 230 L583 284", Plain(Hue("brown-light")).Pen(12));
        // Reaches beyond the left and lower edges, so that only the top of the sand shows an
        // outline.
        Form(c, "yellow", "M-30 1230 L-30 1080 Q240 1040 520 1090 Q800 1130 1030 1060 L1030 1230 Z");
        // The second number is the height of the weed. For 90 and 260 it grows from 90, 1100 to
        // 100, 840, bowed to the left by a control point halfway up.
        foreach ((int x, int tall) in new[] { (90, 260), (150, 180), (560, 150), (940, 240) })
            c.Path(FormattableString.Invariant($"M{x} 1100 Q{x - 40} {1100 - tall / 2} {x + 10} {1100 - tall}"), Plain(Hue("green")).Pen(22));
        foreach ((float x, float y, float r) in new[] { (880f, 420f, 16f), (910f, 360f, 10f), (90f, 620f, 14f), (120f, 560f, 9f) }) c.DrawCircle(x, y, r, Plain(Hue("white", 0.6f)).Pen(6));
    }

    /// <summary>
    /// Cuts a mesh of ropes to the shape of the bag and then draws the rim. One string serves for
    /// both, so the mesh cannot stand out beyond the rim's path.
    /// </summary>
    static void Net(SKCanvas c)
    {
        // Not to be seen, but to be rubbed: a cut through the ropes takes as much as a hole in the net.
        c.DrawRect(280, 288, 440, 58, Plain(SKColors.White.WithAlpha(2)));
        // Starts above the box of this piece to keep the slope of the ropes in Deep, so both parts
        // join into straight lines.
        c.Path("M500 230 L300 360 M500 230 L700 360", Plain(Hue("brown-light")).Pen(12));
        const string bag = "M300 350 Q500 400 700 350 Q830 560 790 740 Q700 880 500 880 Q300 880 210 740 Q170 560 300 350 Z";
        using SKPath shape = SKPath.ParseSvgPathData(bag);
        c.Save();
        c.ClipPath(shape, antialias: true);
        // The lines fall 620 over a height of 620, to both sides. They have to start far outside:
        // the one through 210, 740 at the lower left begins near x = -230. Invariant formatting
        // matters, since some cultures write a minus sign that a path cannot hold.
        for (int x = -500; x < 1500; x += 66) c.Path(FormattableString.Invariant($"M{x} 300 L{x + 620} 920 M{x} 300 L{x - 620} 920"), Plain(Hue("cream")).Pen(10));
        c.Restore();
        // Drawn after Restore, as the clip would cut away the outer half of the rim.
        c.Path(bag, Plain(Hue("brown-light")).Pen(16));
    }

    /// <summary>
    /// The hull goes down to 245 and the water in Deep begins at 220, so the boat sits a little
    /// below the surface. It also lies over the start of the ropes at 500, 230.
    /// </summary>
    static void Boat(SKCanvas c)
    {
        c.Path("M500 160 L500 80", Plain(Hue("brown-dark")).Pen(14));
        c.Path("M515 80 L600 150 L515 150 Z", Plain(SKColors.White));
        Form(c, "red", "M345 165 L655 165 Q640 240 580 245 L420 245 Q360 240 345 165 Z");
        c.Path("M365 190 L635 190", Plain(SKColors.White).Pen(12));
    }

    static void Crab(SKCanvas c)
    {
        c.Path("M730 1080 L705 1125 M765 1095 L750 1132 M835 1095 L850 1132 M870 1080 L895 1125 M735 1050 L712 1020 M865 1050 L888 1020", Plain(Hue("red-dark")).Pen(13));
        foreach (int x in new[] { 716, 884 }) c.DrawCircle(x, 1014, 20, Plain(Hue("red")));
        // Follows the legs and claws, so that it covers their inner ends.
        Form(c, "red", "M720 1070 Q730 1020 800 1020 Q870 1020 880 1070 Q860 1115 800 1115 Q740 1115 720 1070 Z", 8);
        Eyes(c, 800, 1048, 24, 9);
    }

    static void Space(SKCanvas c)
    {
        Back(c, Hue("ink"), Hue("violet-dark"));
        // Remainders scatter the stars without chance, so the picture is the same at each
        // painting: they start at 0, 0, then 397, 263, then 794, 526, then 191, 789. The radius
        // goes round through 2.5, 4.1 and 5.7.
        for (int i = 0; i < 46; i++) c.DrawCircle(i * 397 % 1000, i * 263 % 900, 2.5f + i % 3 * 1.6f, Plain(Hue("white", 0.75f)));
        Form(c, "purple", "M-30 1230 L-30 1040 Q240 985 500 1000 Q780 985 1030 1045 L1030 1230 Z");
        foreach ((float x, float y, float w) in new[] { (160f, 1100f, 90f), (420f, 1150f, 60f), (830f, 1110f, 100f) }) c.DrawOval(x, y, w, w * 0.24f, Plain(Hue("purple-dark")));
    }

    static void Rocket(SKCanvas c)
    {
        // The fins come before the hull, which covers their inner edges.
        Form(c, "red", "M425 470 Q385 530 392 610 L455 560 Z M575 470 Q615 530 608 610 L545 560 Z");
        c.Path("M500 195 Q600 300 585 480 Q580 560 555 595 L445 595 Q420 560 415 480 Q400 300 500 195 Z", Plain(Hue("cream")));
        c.Path("M500 195 Q555 250 577 325 L423 325 Q445 250 500 195 Z", Plain(Hue("red")));
        c.DrawCircle(500, 420, 50, Plain(Hue("slate")));
        c.DrawCircle(500, 420, 38, Plain(Hue("sky-light")));
        Eyes(c, 500, 415, 14, 6);
    }

    /// <summary>
    /// Begins at 605, close below the hull that ends at 595 in Rocket. The two pieces share the
    /// picture's coordinates and fit only as long as both stay in place.
    /// </summary>
    static void Flame(SKCanvas c)
    {
        c.Path("M435 605 Q425 720 500 820 Q575 720 565 605 Z", Plain(Hue("orange")));
        c.Path("M462 605 Q455 680 500 750 Q545 680 538 605 Z", Plain(Hue("yellow")));
    }

    static void Planet(SKCanvas c)
    {
        c.DrawCircle(800, 230, 78, Plain(Hue("teal")));
        c.Path("M735 205 Q800 225 865 200 M730 250 Q800 270 872 245", Plain(Hue("teal-light")).Pen(13));
        c.Path("M690 270 Q800 320 915 180", Plain(Hue("yellow")).Pen(15));
    }

    /// <summary>
    /// Its middle lies at 155, 320. Star relies on that point, so both must change together.
    /// </summary>
    static void FarStar(SKCanvas c) => Form(c, "yellow", "M155 265 L172 302 L210 306 L181 332 L190 370 L155 350 L120 370 L129 332 L100 306 L138 302 Z", 8);

    static void Snow(SKCanvas c)
    {
        Back(c, Mix("sky-light", "slate", 0.15f), Mix("sky-light", "white", 0.7f));
        // Twelve rays, 30 degrees apart, start at the centre. The disc of radius 108 then covers
        // their inner part and leaves 62 of the 170.
        for (int i = 0; i < 12; i++) c.DrawLine(760, 210, 760 + 170 * MathF.Cos(i * 0.5236f), 210 + 170 * MathF.Sin(i * 0.5236f), Plain(Hue("yellow")).Pen(20));
        c.DrawCircle(760, 210, 108, Plain(Hue("orange")));
        c.DrawCircle(760, 210, 96, Plain(Hue("yellow")));
        c.Path("M-20 960 Q300 880 560 930 Q820 960 1020 900 L1020 1220 L-20 1220 Z", Plain(SKColors.White));
        // Three tiers for each tree, growing by 22 to either side. For the tree at 880, 640 the
        // tops lie at 570, 660 and 750 and the lower edges at 710, 800 and 890, so each tier
        // overlaps the one before by 50.
        foreach ((float x, float y) in new[] { (880f, 640f), (80f, 560f) })
            for (int i = 0; i < 3; i++) Form(c, "green", FormattableString.Invariant($"M{x} {y + i * 90 - 70} L{x + 60 + i * 22} {y + i * 90 + 70} L{x - 60 - i * 22} {y + i * 90 + 70} Z"), 8);
        Form(c, "brown", "M390 1090 Q350 860 460 810 L620 810 Q730 860 690 1090 Q540 1130 390 1090 Z");
        // Mirrors the arm and foot around 540, the middle of the bear. With side at -1 the arm
        // starts at 435 and ends at 465, with 1 it starts at 645 and ends at 615.
        foreach (int side in new[] { -1, 1 })
        {
            Limb(c, "brown", FormattableString.Invariant($"M{540 + side * 105} 880 Q{540 + side * 165} 990 {540 + side * 75} 1010"), 52);
            Form(c, "brown", FormattableString.Invariant($"M{540 + side * 45} 1085 Q{540 + side * 50} 1030 {540 + side * 105} 1030 Q{540 + side * 165} 1032 {540 + side * 162} 1090 Q{540 + side * 155} 1140 {540 + side * 105} 1140 Q{540 + side * 50} 1138 {540 + side * 45} 1085 Z"));
            c.DrawOval(540 + side * 105, 1090, 32, 28, Plain(Hue("brown-light")));
        }
        foreach (int x in new[] { 440, 640 }) c.DrawCircle(x, 565, 44, Plain(Hue("brown-dark")));
        Form(c, "brown", "M405 670 Q405 545 540 545 Q675 545 675 670 Q680 820 540 825 Q400 820 405 670 Z");
        c.DrawOval(540, 730, 72, 56, Plain(Hue("brown-light")));
        c.DrawOval(540, 700, 22, 15, Plain(Hue("ink")));
        // The bear gets no mouth here. Cold brings a wavering one and the piece warm a smile, and
        // a mouth in the scene would show along with them.
        Eyes(c, 540, 640, 56, 14);
    }

    /// <summary>
    /// One piece as large as the picture, so the snowfall, the shivering lines and the unhappy
    /// mouth come and go together.
    /// </summary>
    static void Cold(SKCanvas c)
    {
        for (int i = 0; i < 40; i++) c.DrawCircle(i * 373 % 1000, i * 211 % 900, 6, Plain(Hue("white", 0.9f)));
        c.Path("M370 640 L352 655 L370 672 L352 690 M712 640 L730 655 L712 672 L730 690", Plain(Hue("sky")).Pen(10));
        c.Path("M505 752 L520 742 L535 752 L550 742 L565 752 L575 744", Plain(Hue("ink")).Pen(8));
    }

    static void GreyCloud(SKCanvas c)
    {
        // One paint for three overlapping shapes, so that they look like a single cloud.
        SKPaint grey = Plain(Mix("grey", "slate", 0.35f));
        c.DrawRoundRect(575, 220, 370, 115, 57, 57, grey);
        c.DrawCircle(680, 200, 95, grey);
        c.DrawCircle(815, 185, 108, grey);
    }

    static void Snowman(SKCanvas c)
    {
        // From the bottom up, each ball overlapping the one below: the lowest ends at 862, and the
        // next reaches down to 886. The blue rim of 6 sets the white balls off from the white
        // ground.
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
        // Lies over the seam in Snow where the head, down to 825, meets the body, which starts at
        // 810.
        Form(c, "red", "M415 812 Q540 860 665 812 L670 860 Q540 905 410 860 Z M600 870 L660 860 L668 965 L612 968 Z");
        c.Path("M450 835 L446 870 M520 850 L518 885 M590 845 L592 880", Plain(SKColors.White).Pen(12));
    }

    /// <summary>
    /// Puts two equal boys side by side and dresses only the right one, with cloak, staff and
    /// beard. The left one stays plain, and the pieces hat and falsebeard repeat what a wizard
    /// wears.
    /// </summary>
    static void Wizards(SKCanvas c)
    {
        Back(c, Hue("ink"), Hue("purple-dark"));
        for (int i = 0; i < 40; i++) c.DrawCircle(i * 397 % 1000, i * 263 % 1000, 2.5f + i % 3 * 1.6f, Plain(Hue("yellow-light", 0.8f)));
        c.DrawRect(0, 1060, Width, 140, Plain(Hue("violet-dark")));
        Boy(c, 250);
        Boy(c, 750);
        Form(c, "violet", "M585 1070 Q585 800 690 780 L810 780 Q915 800 915 1070 Z");
        // The stars stand 55 apart from 612 to 887, and every second one is 22 higher.
        for (int i = 0; i < 6; i++) Star(c, 612 + i * 55, 1040 - i % 2 * 22, 0.3f);
        c.Path("M860 1000 L915 725", Plain(Hue("brown")).Pen(18));
        Star(c, 918, 712, 0.75f);
        // The middle of the beard is at 150 in its own drawing, so 600 brings it to 750, the
        // middle of the boy.
        At(c, 600, 650, WhiteBeard);
    }

    /// <summary>
    /// The shifts act on the drawing in reverse order: the star's middle goes to zero, is scaled
    /// there and then moves to x, y. Without the inner shift a smaller star would also wander. At
    /// size 0.3 and y = 1040 its tip, 55 above the middle, comes to 1023.5.
    /// </summary>
    static void Star(SKCanvas c, float x, float y, float size)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        c.Translate(-155, -320);
        FarStar(c);
        c.Restore();
    }

    /// <summary>
    /// Lets a painter that draws from its own corner be used at x, y. Restore also ends whatever
    /// shift or clip the painter leaves behind.
    /// </summary>
    static void At(SKCanvas c, float x, float y, Action<SKCanvas> paint)
    {
        c.Save();
        c.Translate(x, y);
        paint(c);
        c.Restore();
    }

    /// <summary>A man on his way home in the cold; the hem of his cloak looks out below.</summary>
    static void Disguise(SKCanvas c)
    {
        // Ends at 1005, while the cloak in Wizards goes down to 1070 and has its stars at 1018 and
        // 1040. A longer coat would hide them and with them the answer.
        Form(c, "brown", "M582 1005 Q580 795 690 770 L810 770 Q920 795 918 1005 Z");
        c.Path("M750 860 L750 1000", Plain(Hue("brown-dark")).Pen(9));
        foreach (int y in new[] { 890, 960 }) c.DrawCircle(775, y, 11, Plain(Hue("yellow")));
        // Together with the coat this has to cover the white beard, which hangs from 680 to 968 in
        // the scene.
        Form(c, "orange", "M612 668 Q680 712 750 704 Q820 712 888 668 Q915 770 860 810 Q750 870 640 810 Q585 770 612 668 Z");
        c.Path("M640 745 Q750 800 860 745", Plain(Hue("orange-dark")).Pen(10));
        Form(c, "orange", "M645 805 L715 828 L700 950 L632 940 Z", 10);
        // Centred on 750 like the head; the brim comes to about 548, well below the top of the
        // head at 460.
        At(c, 600, 410, Cap);
    }

    static void Hat(SKCanvas c)
    {
        Form(c, "violet", "M60 240 Q120 130 190 20 Q200 130 280 240 Z");
        // The brim follows the cone, so that it covers the cone's lower edge.
        Form(c, "violet", "M20 250 Q170 205 320 250 Q330 280 300 280 L40 280 Q10 280 20 250 Z", 8);
        foreach ((float x, float y, float r) in new[] { (170f, 110f, 12f), (135f, 185f, 15f), (215f, 190f, 11f) }) c.DrawCircle(x, y, r, Plain(Hue("yellow")));
    }

    static void WhiteBeard(SKCanvas c)
    {
        const string beard = "M22 30 Q60 75 150 55 Q240 75 278 30 Q290 200 150 318 Q10 200 22 30 Z";
        // The line is drawn first and the white over it, so only its outer half remains as a rim.
        c.Path(beard, Plain(Hue("slate")).Pen(11));
        c.Path(beard, Plain(SKColors.White));
        c.Path("M95 110 Q100 190 130 250 M150 120 L150 275 M205 110 Q200 190 170 250", Plain(Hue("grey")).Pen(9));
    }

    /// <summary>The same, with its price on it.</summary>
    static void FalseBeard(SKCanvas c)
    {
        // The very drawing of the real beard, so nothing but the tag tells the two apart.
        WhiteBeard(c);
        c.Path("M232 150 L250 205", Plain(Hue("ink")).Pen(5));
        // Drawn after the string, whose lower end it covers.
        Form(c, "yellow", "M215 205 L285 205 L285 265 L215 265 Z", 6);
        c.Path("M232 252 L268 218", Plain(Hue("red-dark")).Pen(7));
        foreach ((int x, int y) in new[] { (234, 222), (266, 248) }) c.DrawCircle(x, y, 6, Plain(Hue("red-dark")));
    }

    static void Bedroom(SKCanvas c)
    {
        Back(c, Hue("blue"), Mix("blue", "sky", 0.5f));
        c.DrawRect(0, 1020, Width, 180, Plain(Hue("brown-light")));
        c.DrawRoundRect(555, 125, 350, 410, 20, 20, Plain(Hue("cream")));
        c.DrawRect(580, 150, 300, 360, Filled(Hue("sky-light"), Hue("yellow-light"), 150, 510));
        c.DrawCircle(730, 330, 92, Plain(Hue("orange")));
        c.DrawCircle(730, 330, 80, Plain(Hue("yellow")));
        Form(c, "brown", "M60 770 L150 770 L150 1120 L60 1120 Z M880 900 L950 900 L950 1120 L880 1120 Z");
        Form(c, "sky", "M150 850 Q150 800 220 800 L470 800 Q520 800 520 860 L520 930 L150 930 Z");
        Face(c);
        // A small q counts from the current point: each lid goes 36 to the right and sags by 7 at
        // its middle.
        c.Path("M285 775 q18 14 36 0 M365 775 q18 14 36 0", Plain(Hue("ink")).Pen(9));
        Form(c, "red", "M400 900 Q620 800 900 900 L900 1060 L150 1060 L150 930 Z");
        c.Path("M420 930 L420 1050 M560 890 L560 1050 M700 880 L700 1050 M830 900 L830 1050", Plain(Hue("red-light")).Pen(16));
    }

    /// <summary>
    /// Used for the sleeper in Bedroom and again in Woken, at the same place in the picture.
    /// </summary>
    static void Face(SKCanvas c)
    {
        Flesh(c, "M240 770 Q240 685 342 685 Q445 685 445 770 Q445 865 342 865 Q240 865 240 770 Z");
        Form(c, "brown", "M240 750 Q245 670 342 670 Q440 670 445 750 Q395 715 342 725 Q290 715 240 750 Z", 7);
    }

    static void Woken(SKCanvas c)
    {
        // Paints the whole face anew, so that fresh skin covers the closed lids before the open
        // eyes are set on it.
        Face(c);
        Eyes(c, 342, 775, 40, 13);
        Smile(c, 342, 812, 30);
    }

    static void Curtain(SKCanvas c)
    {
        // Larger than the window frame on all sides: 535 to 925 and 105 to 560, around 555 to 905
        // and 125 to 535.
        Form(c, "purple", "M535 105 L925 105 L925 560 L535 560 Z");
        // Plain interpolation is enough here, since x is a positive whole number, which looks the
        // same in all cultures.
        for (int x = 585; x < 920; x += 55) c.Path($"M{x} 120 L{x} 548", Plain(Hue("purple-dark")).Pen(10));
        c.DrawRoundRect(525, 95, 410, 26, 12, 12, Plain(Hue("yellow-dark")));
    }

    static void AlarmClock(SKCanvas c)
    {
        foreach (int x in new[] { 110, 200 }) c.DrawCircle(x, 600, 28, Plain(Hue("red-dark")));
        c.Path("M110 740 L95 762 M200 740 L215 762", Plain(Hue("red-dark")).Pen(14));
        // Comes after the bells and feet and covers their inner ends.
        c.DrawCircle(155, 675, 78, Plain(Hue("red-dark")));
        c.DrawCircle(155, 675, 66, Plain(SKColors.White));
        c.Path("M155 675 L155 632 M155 675 L185 690", Plain(Hue("ink")).Pen(10));
    }

    static void Snores(SKCanvas c) => c.Path("M405 585 L445 585 L405 630 L445 630 M455 490 L505 490 L455 548 L505 548", Plain(SKColors.White).Pen(13));

    /// <summary>
    /// Open strokes for 1 to 9 on a tile of 100 by 100. Digit d stands at index d - 1 and there is
    /// no zero, so Brick fails for any digit outside 1 to 9.
    /// </summary>
    static readonly string[] digits =
    [
        "M38 32 L54 18 L54 82", "M32 36 Q32 18 50 18 Q68 18 68 36 Q68 50 32 82 L70 82", "M32 24 Q66 8 66 32 Q66 48 48 48 Q70 48 70 66 Q68 90 30 78",
        "M58 82 L58 18 L28 62 L72 62", "M66 18 L36 18 L34 46 Q70 38 68 62 Q66 88 30 78", "M62 18 Q32 34 32 62 Q34 82 50 82 Q68 82 68 62 Q66 46 50 46 Q36 46 33 58",
        "M30 18 L70 18 L44 82", "M50 48 Q32 44 34 32 Q36 18 50 18 Q64 18 66 32 Q68 44 50 48 Q30 52 30 66 Q32 82 50 82 Q68 82 70 66 Q70 52 50 48 Z", "M67 42 Q64 54 50 54 Q32 54 32 38 Q34 18 50 18 Q68 18 68 38 Q68 66 38 82",
    ];

    /// <summary>
    /// Places count from 0, row by row. Place 7 is column 1 of row 2, so its corner is at 125 + 255
    /// = 380 and 245 + 544 = 789. A tile of 100 becomes 240 wide, which leaves gaps of 15 across
    /// and 32 down.
    /// </summary>
    static void Brick(SKCanvas c, int place, int digit, string hue)
    {
        c.Save();
        c.Translate(125 + place % 3 * 255, 245 + place / 3 * 272);
        c.Scale(2.4f);
        Form(c, hue, "M6 6 L94 6 L94 94 L6 94 Z", 8);
        c.Path(digits[digit - 1], Plain(SKColors.White).Pen(12));
        c.Restore();
    }

    /// <summary>Toy bricks from 1 to 9.</summary>
    static void Blocks(SKCanvas c)
    {
        Back(c, Hue("lime-light"), Mix("lime-light", "cream", 0.6f));
        c.DrawRect(0, 1028, Width, 172, Plain(Hue("orange-light")));
        string[] hues = ["red", "sky", "yellow", "green", "orange", "purple", "teal", "pink", "blue"];
        // All nine bricks are painted, also the 2 and the 8, over which the cat and the ball have
        // their boxes.
        for (int i = 0; i < 9; i++) Brick(c, i, i + 1, hues[i]);
    }

    /// <summary>Makes an 8 of the 2, but runs down, and a corner was forgotten.</summary>
    static void Paint(SKCanvas c)
    {
        // The drips run down to 494, past the brick's lower edge at about 471.
        c.Path("M400 266 L600 266 L600 440 L572 464 L560 464 L560 488 M520 464 L520 476 M440 464 L440 494", Plain(Hue("pink")).Pen(14));
        // The slanted edge from 600, 430 to 565, 466 spares the lower right corner, where the
        // brick's own colour stays in view. The pink is that of the real 8 in Blocks.
        c.Path("M400 264 L600 264 L600 430 L565 466 L400 466 Z", Plain(Hue("pink")));
        c.Save();
        // The shift and scale that Brick uses for place 1, so the new digit lies just over the 2.
        // They must follow any change to the grid there.
        c.Translate(380, 245);
        c.Scale(2.4f);
        c.Path(digits[7], Plain(SKColors.White).Pen(12));
        c.Restore();
    }

    /// <summary>
    /// Sits in front of the 2, whose strokes run from about 457 to 548 and 288 to 442. The tail
    /// comes first and the head last, as each part covers the end of the one before.
    /// </summary>
    static void Cat(SKCanvas c)
    {
        c.Path("M600 440 Q640 400 615 330", Plain(Hue("brown-dark")).Pen(26));
        Form(c, "orange", "M400 480 Q380 330 505 325 Q630 330 605 480 Z");
        Form(c, "orange", "M405 300 L400 215 L455 250 Q505 235 555 250 L610 215 L605 300 Q600 385 505 388 Q410 385 405 300 Z");
        Eyes(c, 505, 300, 42, 13);
        c.Path("M488 335 Q505 350 505 335 Q505 350 522 335 M430 325 L392 318 M430 340 L394 348 M580 325 L618 318 M580 340 L616 348", Plain(Hue("ink")).Pen(6));
    }

    static void Ball(SKCanvas c)
    {
        // The middle of brick 8 is at 500, 909, so the ball hides the digit, while the brick's
        // corners reach beyond the radius of 114.
        c.DrawCircle(500, 910, 114, Plain(Hue("ink")));
        c.DrawCircle(500, 910, 105, Plain(SKColors.White));
        c.Path("M500 870 L538 898 L524 942 L476 942 L462 898 Z", Plain(Hue("ink")));
        // The seams start at the five corners of the patch and stop short of the rim.
        c.Path("M500 870 L500 810 M538 898 L596 880 M524 942 L560 990 M476 942 L440 990 M462 898 L404 880", Plain(Hue("ink")).Pen(8));
    }

    static void Hall(SKCanvas c)
    {
        Back(c, Hue("teal-dark"), Hue("teal"));
        c.DrawRect(0, 980, Width, 220, Plain(Hue("brown")));
        c.DrawRoundRect(120, 200, 300, 240, 12, 12, Plain(Hue("yellow-dark")));
        c.DrawRect(142, 222, 256, 196, Plain(Hue("sky-light")));
        c.Path("M150 410 L230 290 L290 360 L330 310 L392 410 Z", Plain(Hue("green")));
        c.DrawRoundRect(540, 165, 340, 26, 12, 12, Plain(Hue("yellow")));
        c.DrawRect(600, 200, 220, 740, Plain(Hue("brown-dark")));
        // The shoes go down to 1000, and the drape ends near 937, so their tips look out below it
        // although nobody stands there.
        Form(c, "ink", "M635 800 L700 800 L700 1000 L612 1000 Q612 965 635 955 Z M720 800 L785 800 L785 955 Q808 965 808 1000 L720 1000 Z", 6);
        // The dark inside of the chest, painted before the thief so that he sits in it.
        c.Path(chest, Plain(Hue("orange-dark")));
        Thief(c);
    }

    /// <summary>Crouches, in his socks.</summary>
    static void Thief(SKCanvas c)
    {
        // The same string colours the shirt and clips its stripes, so the white bands end at its
        // outline.
        const string shirt = "M95 1040 Q90 915 205 910 Q320 915 315 1040 Z";
        Form(c, "red", shirt);
        using SKPath shape = SKPath.ParseSvgPathData(shirt);
        c.Save();
        c.ClipPath(shape, antialias: true);
        foreach (int y in new[] { 935, 985 }) c.DrawRect(80, y, 250, 24, Plain(SKColors.White));
        c.Restore();
        Form(c, "slate", "M112 1042 Q105 975 155 975 Q202 980 200 1042 Z M298 1042 Q305 975 255 975 Q208 980 210 1042 Z", 8);
        Flesh(c, "M130 860 Q130 775 205 775 Q280 775 280 860 Q280 950 205 950 Q130 950 130 860 Z");
        // The mask has to come after the head and before the eyes, which lie on top of it.
        c.Path("M129 835 L281 835 L281 880 L129 880 Z", Plain(Hue("ink")));
        foreach (int x in new[] { 175, 235 }) c.DrawOval(x, 857, 15, 12, Plain(SKColors.White));
        foreach (int x in new[] { 175, 235 }) c.DrawCircle(x, 857, 6, Plain(Hue("ink")));
        c.DrawOval(205, 915, 12, 14, Plain(Hue("red-dark")));
        Form(c, "ink", "M130 815 Q135 763 205 763 Q275 763 280 815 Z", 8);
    }

    static void Drape(SKCanvas c)
    {
        // Covers the dark opening in Hall, from 600 to 820, with some room at both sides.
        Form(c, "purple", "M575 195 L845 195 L850 925 Q710 950 570 925 Z");
        for (int x = 620; x < 840; x += 48) c.Path($"M{x} 210 L{x} 918", Plain(Hue("purple-dark")).Pen(11));
    }

    /// <summary>
    /// Shared by the inside in Hall and the closed chest, so the piece fits the opening. Thief has
    /// to stay within it, from 45 to 365 and 750 to 1050, or he would show beside the closed chest.
    /// </summary>
    const string chest = "M45 880 Q50 750 205 750 Q360 750 365 880 L365 1050 L45 1050 Z";

    static void Chest(SKCanvas c)
    {
        Form(c, "orange", chest);
        c.Path("M49 885 L361 885", Plain(Hue("orange-dark")).Pen(12));
        // A bit of cloth hangs out below the lid, in the red and white of the thief's shirt; a
        // change of his colours belongs here too.
        Form(c, "red", "M282 888 L332 888 L338 945 L290 950 Z", 7);
        c.Path("M285 905 L334 903 M289 930 L336 927", Plain(SKColors.White).Pen(10));
        c.DrawRoundRect(180, 865, 50, 60, 10, 10, Plain(Hue("yellow")));
    }

    static void Pot(SKCanvas c)
    {
        // The three stems start at 465, 900, just below the pot's upper edge at 890, and the pot
        // painted after them hides where they meet.
        c.Path("M465 900 Q460 780 400 700 M465 900 Q465 760 465 670 M465 900 Q470 780 530 710", Plain(Hue("green")).Pen(34));
        Form(c, "red", "M395 890 L535 890 L515 1045 L415 1045 Z");
    }
}
