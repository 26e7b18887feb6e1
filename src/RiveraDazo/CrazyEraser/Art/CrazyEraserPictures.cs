/*
 * Paints the riddles' scenes and pieces as vector shapes, so that a piece covers exactly the spot
 * of its scene where it belongs. Pictures lists the entries by name and size, with a delegate that
 * paints them. Scene and Piece set up the canvas, then call a painter, which works in the
 * coordinates of the whole scene. The painters build on small helpers such as Form, Flesh, Eyes
 * and Smile, and paint from back to front, so the order of calls decides what hides what. No state
 * is kept between pictures.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Riddles: each has a scene of 1000 x 1200, and pieces that lie on it where they were cut from it.</summary>
sealed partial class CrazyEraserPictures : GameSprites
{
    /// <summary>
    /// The rounded frame, the gradient of Back and the mirroring in LegHair count on these as well;
    /// the paths have their numbers written out.
    /// </summary>
    const int Width = 1000, Height = 1200;

    protected override string Game => "crazyeraser";

    /// <summary>
    /// The four numbers of a piece are its window on the scene: left, top, width, height. It must
    /// hold the shape and its edge: the bow spans x 405 to 595, its edge adds 6 on either side, and
    /// the window runs from 390 to 610. Apple and rubber have windows at 0, 0, as their painters
    /// are given places near that corner.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        Scene("date", Man), Piece("beard", 260, 540, 480, 440, Beard), Piece("hair", 270, 150, 460, 220, Hair), Piece("bow", 390, 985, 220, 120, Bow),
        Piece("smile", 400, 590, 200, 130, c => Smile(c, 500, 620, 80)),
        Scene("legs", Legs), Piece("lefthair", 270, 330, 230, 560, LegHair), Piece("righthair", 500, 330, 230, 560, LegHair), Piece("shoes", 210, 860, 580, 200, Shoes), Piece("flowers", 770, 580, 190, 470, Flowers),
        Scene("room", Room), Piece("lamp", 230, 700, 560, 300, c => Lamp(c, "brown", false)), Piece("moon", 690, 110, 180, 180, Moon), Piece("genie", 250, 160, 560, 600, Genie),
        Scene("sea", Sea), Piece("shark", 490, 500, 460, 420, Shark), Piece("ring", 110, 700, 330, 180, Ring), Piece("sun", 690, 70, 220, 220, Sun),
        Piece("relief", 200, 540, 150, 80, c => Smile(c, 275, 560, 40)),
        Scene("tree", Tree), Piece("fish", 440, 330, 240, 150, Fish), Piece("apple", 0, 0, 130, 140, c => Apple(c, 65, 75)),
        Scene("sky", Sky), Piece("balloons", 330, 80, 340, 560, Balloons), Piece("turtle", 290, 620, 420, 260, c => Turtle(c, 500, 760)), Piece("cloud", 60, 420, 260, 150, c => Cloud(c, 190, 500)),
        Piece("glee", 650, 990, 56, 50, c => Smile(c, 678, 1010, 16)),
        new("desk", 540, 960, Desk),
        Piece("rubber", 0, 0, 150, 110, Rubber),
        .. Late,
    ];

    static SKColor Skin => Mix("orange-light", "cream", 0.35f);
    /// <summary>
    /// Besides edging Flesh, this paints the man's ears and nose.
    /// </summary>
    static SKColor SkinShade => Mix("orange-light", "orange", 0.3f);

    /// <summary>
    /// A piece whose window is the whole scene, with its corners cut round.
    /// </summary>
    static Drawn Scene(string name, Action<SKCanvas> paint) => Piece(name, 0, 0, Width, Height, c =>
    {
        // Disposed only when the delegate returns, after paint has run.
        using var frame = new SKRoundRect(new SKRect(0, 0, Width, Height), 60);
        // Set before painting, so shapes may run past the border: the man's jacket goes down to
        // 1260 and is cut at 1200.
        c.ClipRoundRect(frame, antialias: true);
        paint(c);
    });

    /// <summary>
    /// Maps the window onto a canvas that counts 100 units both across and down, whatever the size
    /// of the picture.
    /// </summary>
    static Drawn Piece(string name, int x, int y, int width, int height, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        c.Scale(100f / width, 100f / height);
        // After the scaling, so the shift is in scene units. The bow's knot at 500, 1045 comes to
        // (500 - 390) * 100 / 220 = 50 and (1045 - 985) * 100 / 120 = 50, the middle of its
        // picture.
        c.Translate(-x, -y);
        paint(c);
    });

    /// <summary>
    /// The gradient runs over the full height, so what is drawn later sees only its part of it.
    /// </summary>
    static void Back(SKCanvas c, SKColor above, SKColor below) => c.DrawRect(0, 0, Width, Height, Filled(above, below, 0, Height));

    /// <summary>In its hue, with a darker edge.</summary>
    static void Form(SKCanvas c, string hue, string path, float edge = 12)
    {
        // Neutral ones have no shades.
        c.Path(path, Plain(Hue(hue is "slate" or "ink" ? "ink" : hue + "-dark")).Pen(edge));
        // Covers the inner half of the stroke below it, so an edge of 12 shows as 6 outside the
        // path. Windows need that much room around a form.
        c.Path(path, Plain(Hue(hue)));
    }

    /// <summary>An arm: a thick line with the edge of a form.</summary>
    static void Limb(SKCanvas c, string hue, string path, float width)
    {
        // Wider by 12, which leaves 6 on either side, as with the default edge of Form. The hue
        // needs a "-dark" shade here, without the exception for neutral ones.
        c.Path(path, Plain(Hue(hue + "-dark")).Pen(width + 12));
        c.Path(path, Plain(Hue(hue)).Pen(width));
    }

    /// <summary>
    /// Same order as in Form, edge first, but with the mixed skin tones, which have no hue name to
    /// pass.
    /// </summary>
    static void Flesh(SKCanvas c, string path)
    {
        c.Path(path, Plain(SkinShade).Pen(12));
        c.Path(path, Plain(Skin));
    }

    /// <summary>
    /// The distance apart is counted from the middle to one eye: the man's 90 around x 500 puts
    /// them at 410 and 590. A size of 24 gives ovals reaching 24 sideways and 30 up and down.
    /// </summary>
    static void Eyes(SKCanvas c, float x, float y, float apart, float size)
    {
        foreach (float side in new[] { -1f, 1f })
        {
            c.DrawOval(x + side * apart, y, size, size * 1.25f, Plain(Hue("ink")));
            // Shifted to the right in both eyes, not mirrored, so that the light seems to come
            // from one side.
            c.DrawCircle(x + side * apart + size * 0.3f, y - size * 0.45f, size * 0.35f, Plain(SKColors.White));
        }
    }

    static void Smile(SKCanvas c, float x, float y, float half)
    {
        // The curve sinks only half as deep as its control point: for a half of 80 at y 620 the
        // control lies at 772 and the lip at 696. Invariant formatting keeps a decimal comma of
        // the player's culture out of the path.
        string mouth = FormattableString.Invariant($"M{x - half} {y} Q{x} {y + half * 1.9f} {x + half} {y} Z");
        c.Path(mouth, Plain(Hue("red-dark")).Pen(10));
        c.Path(mouth, Plain(SKColors.White));
    }

    /// <summary>
    /// Painted without hair, beard or bow, which are pieces of their own.
    /// </summary>
    static void Man(SKCanvas c)
    {
        Back(c, Hue("pink-light"), Mix("pink-light", "cream", 0.7f));
        foreach ((float x, float y, float size) in new[] { (130f, 190f, 1.3f), (860f, 260f, 1.7f), (160f, 620f, 0.9f), (880f, 700f, 1.1f) }) Heart(c, x, y, size);
        Form(c, "blue", "M60 1260 Q90 1010 330 950 L670 950 Q910 1010 940 1260 Z");
        c.Path("M370 940 L500 1230 L630 940 Z", Plain(SKColors.White));
        Flesh(c, "M420 800 L420 950 Q500 1040 580 950 L580 800 Z");
        // Ears come before the head, which then hides their inner halves.
        c.DrawCircle(285, 520, 52, Plain(SkinShade));
        c.DrawCircle(715, 520, 52, Plain(SkinShade));
        Flesh(c, "M290 440 Q290 200 500 200 Q710 200 710 440 Q720 820 500 830 Q280 820 290 440 Z");
        Eyes(c, 500, 450, 90, 24);
        c.Path("M370 390 Q410 365 445 385 M555 385 Q590 365 630 390", Plain(Hue("brown-dark")).Pen(16));
        c.Path("M500 480 Q535 550 490 555", Plain(SkinShade).Pen(14));
        // Bends upwards in the middle, a sad mouth. The beard's upper rim passes x 500 at about
        // 580, so the beard covers it; the smile piece has its place here too.
        c.Path("M440 650 Q500 630 560 650", Plain(Hue("red-dark")).Pen(12));
    }

    /// <summary>
    /// Moves first and scales second, so x and y stay scene units while the heart grows around
    /// them: at size 1.7 its tip lies 68 below y. Restore keeps that from the shapes that follow.
    /// </summary>
    static void Heart(SKCanvas c, float x, float y, float size)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        c.Path("M0 40 C-70 -10 -35 -60 0 -25 C35 -60 70 -10 0 40 Z", Plain(Hue("pink", 0.5f)));
        c.Restore();
    }

    /// <summary>
    /// The teeth of the lower rim and the upper rim are one closed path, so the strands have to
    /// come after the fill.
    /// </summary>
    static void Beard(SKCanvas c)
    {
        Form(c, "brown", "M285 560 Q330 640 410 600 Q500 560 590 600 Q670 640 715 560 Q735 760 660 850 L625 830 L600 930 L555 880 L500 965 L445 880 L400 930 L375 830 L340 850 Q265 760 285 560 Z");
        c.Path("M350 700 L365 790 M430 720 L435 830 M500 700 L500 860 M570 720 L565 830 M650 700 L635 790", Plain(Hue("brown-dark")).Pen(10));
    }

    /// <summary>
    /// The fringe sinks to about 292 in the middle, which leaves the brows at 365 and below free.
    /// </summary>
    static void Hair(SKCanvas c) => Form(c, "brown", "M290 350 Q270 170 480 165 Q730 150 712 350 Q660 330 640 270 Q520 320 400 260 Q360 330 290 350 Z");

    static void Bow(SKCanvas c)
    {
        Form(c, "red", "M500 1045 L405 1000 L405 1090 Z M500 1045 L595 1000 L595 1090 Z");
        // Hides the point where the two loops meet.
        c.DrawCircle(500, 1045, 24, Plain(Hue("red-dark")));
    }

    static void Legs(SKCanvas c)
    {
        Back(c, Hue("teal-light"), Mix("teal-light", "white", 0.6f));
        c.DrawRect(0, 980, Width, 220, Plain(Mix("orange-light", "brown-light", 0.5f)));
        Flesh(c, "M310 260 L470 260 Q480 620 440 880 Q440 950 470 990 L270 1000 Q250 970 330 930 Q290 560 310 260 Z");
        Flesh(c, "M530 260 L690 260 Q710 560 670 930 Q750 970 730 1000 L530 990 Q560 950 560 880 Q520 620 530 260 Z");
        // Over the legs, to hide their upper ends at 260. It starts at -20, so the scene's border
        // cuts its upper edge away.
        Form(c, "purple", "M250 -20 L750 -20 L830 340 Q760 380 700 345 Q640 390 570 350 Q500 390 430 350 Q360 390 300 345 Q240 380 170 340 Z");
        foreach ((float x, float y) in new[] { (330f, 90f), (500f, 160f), (670f, 90f), (280f, 250f), (720f, 250f), (500f, 290f) }) c.DrawCircle(x, y, 22, Plain(Hue("purple-light")));
    }

    /// <summary>
    /// Paints both legs, and serves both hair pieces: their windows part at x 500 and show one leg
    /// each. Nothing may cross that line; the shades stop at 470 and 530.
    /// </summary>
    static void LegHair(SKCanvas c)
    {
        SKPaint shade = Plain(Mix("orange-light", "brown", 0.35f)), hair = Plain(Hue("brown-dark")).Pen(7);
        c.Path("M318 390 L470 390 Q466 640 436 880 L330 880 Q300 640 318 390 Z", shade);
        c.Path("M682 390 L530 390 Q534 640 564 880 L670 880 Q700 640 682 390 Z", shade);
        for (int row = 0; row < 13; row++)
            for (int column = 0; column < 4; column++)
            {
                // Odd rows are shifted by 10, so the hairs don't stand in columns. The last one,
                // row 12 and column 3, starts at 442, 825.
                float x = 340 + column * 34 + row % 2 * 10, y = 405 + row * 35;
                c.DrawLine(x, y, x - 10, y + 26, hair);
                // The same hair mirrored about x 500: one at 340 has its twin at 660.
                c.DrawLine(Width - x, y, Width - x + 10, y + 26, hair);
            }
    }

    /// <summary>
    /// The two outlines mirror each other about x 500, so a change to one needs the other changed
    /// to match: 225 on the left is 775 on the right.
    /// </summary>
    static void Shoes(SKCanvas c)
    {
        Form(c, "red", "M330 890 Q390 930 440 890 L480 1010 L480 1040 L225 1040 Q225 970 330 940 Z");
        Form(c, "red", "M670 890 Q610 930 560 890 L520 1010 L520 1040 L775 1040 Q775 970 670 940 Z");
    }

    static void Flowers(SKCanvas c)
    {
        // Stems first: the blossoms hide their upper ends, and the vase, whose rim is at 880,
        // hides the point at 900 where they meet.
        c.Path("M865 900 L865 700 M865 900 L820 760 M865 900 L910 770", Plain(Hue("green-dark")).Pen(12));
        foreach ((float x, float y, string hue) in new[] { (865f, 660f, "yellow"), (815f, 745f, "pink"), (912f, 755f, "orange") })
        {
            // 1.257 is about a fifth of a full turn in radians, so five petals close the ring.
            for (int i = 0; i < 5; i++) c.DrawCircle(x + 26 * MathF.Cos(i * 1.257f), y + 26 * MathF.Sin(i * 1.257f), 20, Plain(Hue(hue)));
            // The petals leave a gap of about 6 around the middle, which this disc fills.
            c.DrawCircle(x, y, 16, Plain(Hue("brown")));
        }
        Form(c, "sky", "M795 880 L935 880 L910 1035 L820 1035 Z");
    }

    static void Room(SKCanvas c)
    {
        Back(c, Hue("violet-dark"), Hue("violet"));
        // Radii of half the width make the window round. The moon's place, 690 to 870 by 110 to
        // 290, lies inside it.
        c.DrawRoundRect(620, 60, 320, 330, 160, 160, Plain(Hue("ink")));
        foreach ((float x, float y) in new[] { (720f, 330f), (890f, 210f), (680f, 170f), (840f, 350f) }) c.DrawCircle(x, y, 7, Plain(Hue("yellow-light")));
        c.DrawRect(0, 960, Width, 240, Plain(Hue("brown-dark")));
        Form(c, "red", "M90 1010 L910 1010 L980 1130 L20 1130 Z");
        c.Path("M150 1040 L850 1040 M100 1100 L900 1100", Plain(Hue("yellow")).Pen(12));
        // The lamp piece comes from the same painter in brown and without shine, so its outline
        // fits over this one exactly. Move the lamp only inside Lamp, and the piece's window with
        // it.
        Lamp(c, "yellow", true);
    }

    static void Lamp(SKCanvas c, string hue, bool shines)
    {
        // The handle goes under the body, which overlaps its ends.
        c.Path("M690 800 Q790 760 770 860 Q740 920 660 900", Plain(Hue(hue + "-dark")).Pen(26));
        Form(c, hue, "M250 740 Q330 770 380 810 Q500 740 680 810 Q720 880 620 930 L590 945 L640 985 L400 985 L440 945 Q340 930 250 740 Z");
        Form(c, hue, "M440 790 Q520 720 600 790 Z");
        c.DrawCircle(520, 735, 18, Plain(Hue(hue + "-dark")));
        // Either a gleam or dull marks; only the colour and these strokes tell the two lamps
        // apart.
        if (shines) c.Path("M420 850 Q500 820 590 835", Plain(Hue("white")).Pen(16));
        else c.Path("M420 850 L450 880 M500 840 L480 890 M560 850 L590 890 M620 840 L640 870", Plain(Hue("grey")).Pen(12));
    }

    static void Moon(SKCanvas c) => c.Path("M800 130 Q700 150 710 230 Q730 300 820 270 Q750 230 800 130 Z", Plain(Hue("yellow-light")));

    static void Genie(SKCanvas c)
    {
        Form(c, "sky", "M275 745 Q430 705 425 625 Q325 560 330 470 Q345 405 430 400 L580 400 Q665 405 680 470 Q685 560 585 625 Q500 705 275 745 Z");
        Limb(c, "sky", "M350 465 Q305 575 400 580 L575 545", 62);
        c.Path("M524 526 L535 581", Plain(Hue("yellow")).Pen(20));
        // The second arm lies over the first and its band, which makes them look crossed; its own
        // band must follow it.
        Limb(c, "sky", "M660 465 Q705 575 610 580 L440 528", 62);
        c.Path("M503 581 L520 525", Plain(Hue("yellow")).Pen(20));
        Form(c, "sky", "M400 330 Q400 230 505 230 Q610 230 610 330 Q610 430 505 435 Q400 430 400 330 Z");
        // After the head, since it covers the top of it.
        Form(c, "yellow", "M395 265 Q505 130 615 265 Q505 230 395 265 Z");
        Eyes(c, 505, 315, 45, 13);
        Smile(c, 505, 355, 38);
    }

    static void Sea(SKCanvas c)
    {
        Back(c, Hue("sky-light"), Mix("sky-light", "white", 0.5f));
        // The gradient starts at 620 too, where the water does, not at the top of the scene.
        c.DrawRect(0, 620, Width, 580, Filled(Hue("sky"), Hue("blue"), 620, Height));
        // From back to front: hair, face, body, suit, then eyes and open mouth.
        Form(c, "brown", "M170 570 Q150 380 275 375 Q400 380 380 570 Q400 690 275 690 Q150 690 170 570 Z");
        Flesh(c, "M200 500 Q200 415 275 415 Q350 415 350 500 Q350 600 275 605 Q200 600 200 500 Z");
        Flesh(c, "M225 640 L325 640 Q400 700 380 800 L170 800 Q150 700 225 640 Z");
        Form(c, "purple", "M205 705 Q275 745 345 705 L375 800 L175 800 Z", 8);
        Eyes(c, 275, 495, 34, 12);
        c.DrawOval(275, 568, 15, 19, Plain(Hue("red-dark")));
        // The remainder staggers the rows: 830, 960 and 1090 leave 20, 60 and 10, so they start at
        // x -20, 20 and -30. Each wave is 90 long and the next begins 190 further on.
        foreach (int y in new[] { 830, 960, 1090 })
            for (int x = -40 + y % 90; x < Width; x += 190) c.Path($"M{x} {y} Q{x + 45} {y - 34} {x + 90} {y}", Plain(Hue("white", 0.55f)).Pen(12));
    }

    static void Ring(SKCanvas c)
    {
        SKPaint Band(string hue, float width) => Plain(Hue(hue)).Pen(width);
        // A stroke of 64 under one of 50 leaves an edge of 7 both outside and inside the ring. The
        // outer edge spans x 113 to 437, just within the window of 110 to 440.
        c.DrawOval(275, 790, 130, 46, Band("red-dark", 64));
        c.DrawOval(275, 790, 130, 46, Band("red", 50));
        c.Path("M165 765 L150 820 M385 765 L400 820 M275 815 L275 858", Band("white", 40));
    }

    static void Shark(SKCanvas c)
    {
        Form(c, "violet", "M520 760 Q600 620 760 620 L800 520 Q860 560 850 640 Q900 690 925 900 L560 900 Q600 850 560 830 Z");
        c.Path("M545 770 Q640 760 690 850 Q640 890 580 890 Q600 840 560 825 Z", Plain(Hue("red-dark")));
        // Over the red of the mouth, as the teeth are only strokes.
        c.Path("M560 768 L580 800 L605 772 L625 808 L650 790 L660 828 M590 880 L605 850 L625 882 L642 852 L660 870", Plain(SKColors.White).Pen(9));
        c.DrawCircle(680, 710, 22, Plain(SKColors.White));
        c.DrawCircle(673, 713, 11, Plain(Hue("ink")));
        c.Path("M650 672 L710 690", Plain(Hue("ink")).Pen(12));
    }

    static void Sun(SKCanvas c)
    {
        // 0.5236 is about a twelfth of a turn. The rays start in the centre, but the disc of 68
        // leaves only their outer 32 in sight.
        for (int i = 0; i < 12; i++) c.DrawLine(800, 180, 800 + 100 * MathF.Cos(i * 0.5236f), 180 + 100 * MathF.Sin(i * 0.5236f), Plain(Hue("yellow")).Pen(16));
        c.DrawCircle(800, 180, 68, Plain(Hue("orange")));
        c.DrawCircle(800, 180, 58, Plain(Hue("yellow")));
    }

    static void Tree(SKCanvas c)
    {
        Back(c, Hue("sky-light"), Mix("sky-light", "white", 0.6f));
        c.DrawRect(0, 1000, Width, 200, Plain(Hue("lime")));
        Form(c, "brown", "M420 1060 Q450 850 430 640 L580 640 Q560 850 600 1060 Z");
        // The crown hangs down to about 730 in the middle and so hides the top of the trunk at
        // 640.
        Form(c, "green", "M210 690 Q60 640 120 500 Q60 330 230 290 Q300 110 490 150 Q690 90 760 270 Q940 320 880 490 Q940 650 790 690 Q500 770 210 690 Z");
        c.Path("M230 400 Q280 350 330 380 M600 220 Q650 190 700 230 M640 620 Q700 640 750 600", Plain(Hue("green-light")).Pen(18));
        // In the middle of the fish piece's window, 440 to 680 by 330 to 480. Whoever moves one
        // must move the other.
        Apple(c, 560, 405);
    }

    /// <summary>
    /// Drawn around its own origin, so that it serves both the tree at 560, 405 and a picture of
    /// its own, 130 x 140, at 65, 75.
    /// </summary>
    static void Apple(SKCanvas c, float x, float y)
    {
        c.Save();
        c.Translate(x, y);
        Form(c, "red", "M0 -25 Q-55 -50 -50 8 Q-40 56 0 48 Q40 56 50 8 Q55 -50 0 -25 Z", 10);
        c.Path("M0 -25 Q0 -50 14 -58", Plain(Hue("brown-dark")).Pen(9));
        c.Path("M-30 -5 Q-30 -18 -18 -22", Plain(Hue("white", 0.8f)).Pen(8));
        c.Restore();
    }

    static void Fish(SKCanvas c)
    {
        Form(c, "orange", "M460 405 Q520 335 600 385 L665 345 L665 465 L600 425 Q520 475 460 405 Z");
        c.Path("M540 375 Q560 405 540 435 M575 385 Q590 405 575 425", Plain(SKColors.White).Pen(12));
        c.DrawCircle(497, 395, 12, Plain(Hue("ink")));
    }

    static void Sky(SKCanvas c)
    {
        Back(c, Hue("sky"), Hue("sky-light"));
        Cloud(c, 800, 760);
        c.DrawRect(0, 1040, Width, 160, Plain(Hue("blue")));
        // Runs past both sides and the bottom, where the frame cuts it.
        Form(c, "yellow", "M-30 1230 Q200 1040 500 1050 Q800 1040 1030 1230 Z");
        c.DrawOval(500, 1120, 190, 26, Plain(Hue("orange", 0.4f)));
    }

    /// <summary>
    /// Reaches 120 to either side, 63 up and 60 down from its point, which the cloud piece's window
    /// of 260 x 150 around 190, 500 holds.
    /// </summary>
    static void Cloud(SKCanvas c, float x, float y)
    {
        SKPaint white = Plain(SKColors.White);
        c.DrawRoundRect(x - 120, y - 5, 240, 65, 32, 32, white);
        c.DrawCircle(x - 45, y - 10, 50, white);
        c.DrawCircle(x + 35, y - 5, 58, white);
    }

    static void Balloons(SKCanvas c)
    {
        // Not to be seen, but to be rubbed: a cut through the strings takes as much as a balloon.
        c.DrawRect(430, 320, 140, 310, Plain(SKColors.White.WithAlpha(2)));
        // Before the balloons, which hide the upper ends. The strings meet at 630, just above the
        // window's end at 640.
        c.Path("M420 300 L500 630 M580 300 L500 630 M500 230 L500 630", Plain(Hue("slate")).Pen(7));
        foreach ((float x, float y, string hue) in new[] { (420f, 250f, "red"), (580f, 250f, "yellow"), (500f, 190f, "purple") })
        {
            c.DrawOval(x, y, 78, 96, Plain(Hue(hue + "-dark")));
            c.DrawOval(x, y, 70, 88, Plain(Hue(hue)));
            c.DrawOval(x - 26, y - 36, 13, 20, Plain(Hue("white", 0.8f)));
        }
    }

    static void Turtle(SKCanvas c, float x, float y)
    {
        c.Save();
        c.Translate(x, y);
        // Head, legs and tail go under the shell, which covers where they join.
        Form(c, "lime", "M120 20 Q140 -80 190 -60 Q215 -10 150 50 Z M-110 40 L-140 100 L-70 100 L-60 50 Z M70 50 L90 100 L150 95 L120 35 Z M-140 40 L-185 55 L-140 70 Z");
        Form(c, "green", "M-150 50 Q-130 -120 0 -120 Q130 -120 150 50 Q0 80 -150 50 Z");
        c.Path("M-60 -90 L-40 50 M60 -90 L40 50 M-125 -20 L125 -20", Plain(Hue("green-dark")).Pen(10));
        c.DrawCircle(172, -28, 9, Plain(Hue("ink")));
        c.Restore();
    }

    /// <summary>In units of the game's screen: the picture lies on it, pencils below.</summary>
    static void Desk(SKCanvas c)
    {
        // Does for the desk what Piece does for the others: its entry gives the painter as it is,
        // so the mapping of 1080 x 1920 onto 100 x 100 happens here.
        c.Scale(100 / 1080f, 100 / 1920f);
        c.DrawRect(0, 0, 1080, 1920, Filled(Mix("sky-light", "teal-light", 0.4f), Mix("sky", "teal-light", 0.5f), 0, 1500));
        c.DrawRect(0, 1440, 1080, 480, Filled(Mix("brown-light", "orange-light", 0.5f), Mix("brown-light", "orange", 0.25f), 1440, 1920));
        foreach (int y in new[] { 1440, 1600, 1770 }) c.DrawRect(0, y, 1080, 5, Plain(Hue("brown", 0.35f)));
        c.Path("M120 1520 Q260 1508 400 1522 M560 1682 Q760 1668 960 1686 M90 1858 Q220 1848 330 1860", Plain(Hue("brown", 0.25f)).Pen(5));
        c.DrawRoundRect(22, 337, 1036, 1236, 70, 70, Plain(Hue("ink", 0.16f)));
        // The sheet covers its shadow but for a strip of 12 at the bottom. It is 36 larger than a
        // scene both ways, a border of 18 around one that lies centred at full size.
        c.DrawRoundRect(22, 325, 1036, 1236, 70, 70, Plain(SKColors.White));
        foreach ((float x, float y, float turn, string hue) in new[] { (90f, 1690f, 7f, "red"), (150f, 1770f, -5f, "green"), (110f, 1850f, 3f, "violet") }) Pencil(c, x, y, turn, hue);
    }

    static void Pencil(SKCanvas c, float x, float y, float turn, string hue)
    {
        c.Save();
        c.Translate(x, y);
        // After the move, so the pencil turns about its blunt end at x, y and not about the corner
        // of the desk.
        c.RotateDegrees(turn);
        c.DrawRoundRect(4, 20, 440, 34, 12, 12, Plain(Hue("ink", 0.14f)));
        c.DrawRoundRect(0, -17, 360, 34, 10, 10, Plain(Hue(hue + "-dark")));
        // Only 20 of the 34 high, so the darker shade below stays as the side away from the light.
        c.DrawRoundRect(0, -17, 360, 20, 10, 10, Plain(Hue(hue)));
        c.Path("M352 -17 L436 0 L352 17 Z", Plain(Mix("orange-light", "cream", 0.4f)));
        c.Path("M408 -6 L438 0 L408 6 Z", Plain(Hue(hue + "-dark")));
        c.Restore();
    }

    static void Rubber(SKCanvas c)
    {
        // About the middle of the 150 x 110 window. Turned, the rubber reaches less than 71
        // sideways and 53 up and down, so it stays inside 75 and 55.
        c.RotateDegrees(-18, 75, 55);
        c.DrawRoundRect(12, 22, 126, 70, 18, 18, Plain(Hue("blue-dark")));
        c.DrawRoundRect(18, 28, 114, 58, 14, 14, Plain(Hue("blue")));
        c.DrawRoundRect(18, 28, 46, 58, 14, 14, Plain(Hue("pink-light")));
    }
}
