/*
 * Lists the game's drawings for its base class: Sprites holds the man and the movable pieces,
 * Pictures the rooms, the three landscapes and the frames around a chosen room. Piece lets each
 * painter count in the pixels of its own picture. Most depth comes from one habit, a wide dark
 * stroke first and a narrower or filled shape in colour over it. Painters that turn or shift the
 * canvas midway save and restore it where later strokes need the old position.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A doll's house in bright colours, and all that may stand, snap and turn in it.</summary>
sealed class FindToiletSprites : GameSprites
{
    protected override string Game => "findtoilet";

    /// <summary>
    /// The two states of trap, plate and toilet have equal sizes, so one can take the place of the
    /// other without a jump.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. FindToiletMan.All,
        Piece("ladder", 110, 500, Ladder), Piece("stairs", 310, 480, Stairs), Piece("shelf", 110, 320, Shelf),
        Piece("hole", 190, 80, Coned), Piece("hatch", 190, 80, Hatch), Piece("cracks", 190, 28, Cracks), Piece("slide", 230, 110, Slide),
        Piece("spikes", 130, 60, Spikes), Piece("gear", 150, 150, Gear),
        Piece("trap", 160, 90, c => Trap(c, false)), Piece("trapshut", 160, 90, c => Trap(c, true)),
        Piece("plate", 130, 44, c => Plate(c, false)), Piece("plateon", 130, 44, c => Plate(c, true)),
        Piece("socket", 70, 40, c => c.Path("M6 36 L14 8 H56 L64 36 Z", Plain(Hue("slate")))),
        Piece("beam", 40, 200, c => { c.DrawRect(8, 0, 24, 200, Plain(SKColors.White.WithAlpha(90))); c.DrawRect(15, 0, 10, 200, Plain(SKColors.White)); }),
        Piece("door", 170, 260, Door), Piece("swirl", 120, 120, Swirl),
        Piece("toilet", 210, 240, c => Toilet(c, false)), Piece("toiletshut", 210, 240, c => Toilet(c, true)),
        Piece("wc", 130, 80, Sign), Piece("padlock", 100, 120, Padlock), Piece("chain", 96, 48, Chain),
        Piece("chimney", 100, 130, c => { Form(c, "red", "M20 20 H80 V126 H20 Z", 10); c.DrawRoundRect(8, 6, 84, 26, 8, 8, Plain(Hue("red-dark"))); }),
        Piece("puff", 100, 100, c => c.DrawCircle(50, 50, 46, Plain(SKColors.White))),
    ];

    /// <summary>Rooms are 330 wide and 220 high on the canvas, and the floor takes 14 of them.</summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        .. FindToiletRooms.All,
        new("tilemap", 540, 960, c => FindToiletRooms.Town(c)), new("sandmap", 540, 960, c => FindToiletRooms.Beach(c)), new("woodmap", 540, 960, c => FindToiletRooms.Forest(c)),
        Frame("chosen", 338, 228), Frame("chosenbig", 668, 228),
    ];

    /// <summary>Painted in its own pixels.</summary>
    static Drawn Piece(string name, int width, int height, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        // Undoes the canvas's 100 x 100 units: for the ladder, 110 across and 500 down both become
        // 100.
        c.Scale(100f / width, 100f / height);
        paint(c);
    });

    /// <summary>Lies around the room that a finger holds.</summary>
    static Drawn Frame(string name, int width, int height) => Piece(name, width, height, c =>
    {
        c.DrawRoundRect(6, 6, width - 12, height - 12, 14, 14, Plain(Hue("yellow", 0.5f)).Pen(12));
        c.DrawRoundRect(6, 6, width - 12, height - 12, 12, 12, Plain(Hue("white")).Pen(6));
    });

    /// <summary>
    /// The values above and below are the heights between which the colour runs; give them the top
    /// and bottom of the shape, or only part of the change will show.
    /// </summary>
    static void Form(SKCanvas c, string hue, string path, float edge = 10, float above = 0, float below = 200)
    {
        c.Path(path, Plain(Hue(hue + "-dark")).Pen(edge));
        c.Path(path, Filled(Mix(hue, hue + "-light", 0.35f), Hue(hue), above, below));
    }

    static void Ladder(SKCanvas c)
    {
        // Called once per colour for the whole ladder. Were each rung finished by itself, the dark
        // edge of the rails would cut across it. Widths of 20 and 11 leave an edge of 4.5.
        void Draw(SKColor color, float width)
        {
            for (int y = 36; y < 500; y += 46) c.Path(FormattableString.Invariant($"M20 {y} H90"), Plain(color).Pen(width));
            c.Path("M16 8 V494 M94 8 V494", Plain(color).Pen(width));
        }
        Draw(Mix("brown-dark", "ink", 0.3f), 20);
        Draw(Hue("orange"), 11);
    }

    /// <summary>Up to the right, through the ceiling.</summary>
    static void Stairs(SKCanvas c)
    {
        const int Steps = 11;
        var path = new System.Text.StringBuilder("M20 470 ");
        // Each step goes to a new height and then 24 to the right: the first is at 432 from 20 to
        // 44, the last at 32 from 260 to 284. The path then drops to 78 and returns along a
        // slanted underside, a point that fits eleven steps only.
        for (int i = 0; i < Steps; i++) path.Append(FormattableString.Invariant($"L{20 + i * 24} {432 - i * 40} H{44 + i * 24} "));
        path.Append("V78 L70 470 Z");
        c.Path(path.ToString(), Plain(Mix("teal-dark", "ink", 0.3f)).Pen(12));
        c.Path(path.ToString(), Filled(Mix("teal", "teal-light", 0.3f), Hue("teal"), 0, 470));
        // A light tread on each step, 18 long with 3 left free at either end.
        for (int i = 0; i < Steps; i++) c.Path(FormattableString.Invariant($"M{24 + i * 24} {432 - i * 40} h18"), Plain(Mix("teal-light", "white", 0.5f)).Pen(8));
    }

    static void Coned(SKCanvas c)
    {
        // The hole is 28 thick, so 52 sets it on the lower edge of a picture 80 high. The cones
        // count from the hole's top, hence their negative heights.
        c.Translate(0, 52);
        Hole(c);
        foreach (int x in new[] { 18, 172 })
        {
            string cone = FormattableString.Invariant($"M{x - 15} 2 L{x - 3} -44 H{x + 3} L{x + 15} 2 Z");
            c.Path(cone, Plain(Hue("ink")).Pen(7));
            c.Path(cone, Plain(Hue("orange")));
            c.Path(FormattableString.Invariant($"M{x - 8} -15 H{x + 8}"), Plain(Hue("white")).Pen(9));
        }
    }

    /// <summary>As thick as the floor.</summary>
    static void Hole(SKCanvas c)
    {
        // Cracks uses the same 182 x 28 from x = 4, so boards and hole cover the same stretch.
        c.DrawRect(4, 0, 182, 28, Plain(Hue("brown-dark")));
        c.Path("M12 0 L28 9 L20 17 L34 28 H156 L168 18 L160 9 L178 0 Z", Plain(Mix("ink", "brown-dark", 0.2f)));
    }

    /// <summary>A hole with a rope ladder hung into it.</summary>
    static void Hatch(SKCanvas c)
    {
        // Only the hole is shifted. The ropes below count from the picture's own corner and need
        // the canvas restored.
        c.Save();
        c.Translate(0, 52);
        Hole(c);
        c.Restore();
        // Ropes and rungs of one colour are drawn together before the next colour, so that the
        // yellow joins without dark lines between.
        foreach ((SKColor color, float width) in new[] { (Hue("ink"), 14f), (Hue("yellow"), 7f) })
        {
            c.Path("M70 80 V30 Q70 10 52 14 L40 40 M120 80 V30 Q120 10 138 14 L150 40", Plain(color).Pen(width));
            c.Path("M70 40 H120 M70 64 H120", Plain(color).Pen(width));
        }
    }

    /// <summary>Boards that will not hold.</summary>
    static void Cracks(SKCanvas c)
    {
        c.DrawRect(4, 0, 182, 28, Plain(Mix("orange-light", "brown", 0.4f)));
        c.Path("M4 2 H186", Plain(Hue("orange-light")).Pen(5));
        c.Path("M30 0 L40 12 L32 28 M64 28 L70 14 L62 0 M96 0 L88 12 L104 18 L98 28 M132 0 L126 14 L138 28 M160 28 L156 12 L166 0", Plain(Hue("ink")).Pen(5));
    }

    /// <summary>Down to the left: its rail keeps off who comes from there.</summary>
    static void Slide(SKCanvas c)
    {
        // 82 + 28 = 110, so the hole again ends at the picture's lower edge.
        c.Translate(20, 82);
        Hole(c);
        foreach ((SKColor color, float width) in new[] { (Hue("ink"), 22f), (Hue("pink"), 14f) })
            c.Path("M40 24 Q80 6 120 -26 Q150 -54 196 -50 V18", Plain(color).Pen(width));
    }

    static void Shelf(SKCanvas c)
    {
        Form(c, "brown", "M10 10 H100 V314 H10 Z", 12, 0, 320);
        string[] hues = ["red", "yellow", "teal", "violet", "orange", "green", "pink", "sky"];
        for (int row = 0; row < 4; row++)
        {
            // Four compartments, 74 apart and 62 high; the last ends at 302, inside the case.
            float y = 18 + row * 74;
            c.DrawRect(18, y, 74, 62, Plain(Mix("brown-dark", "ink", 0.35f)));
            // The rest of 12 is added to the top and taken from the height, so every book ends at
            // y + 62. In the first row it is 0, 7, 2, 9, 4, which gives heights of 50, 43, 48, 41,
            // 46. Colours move on by three per row and start over after the eighth.
            for (int i = 0; i < 5; i++) c.DrawRoundRect(20 + i * 14, y + 12 + (i * 7 + row * 5) % 12, 12, 50 - (i * 7 + row * 5) % 12, 3, 3, Plain(Hue(hues[(i + row * 3) % hues.Length])));
        }
    }

    static void Spikes(SKCanvas c)
    {
        for (int i = 0; i < 4; i++)
        {
            // Spikes are 28 wide and 29 apart, so the last one ends at 123 of 130.
            string spike = FormattableString.Invariant($"M{8 + i * 29} 56 L{22 + i * 29} 8 L{36 + i * 29} 56 Z");
            c.Path(spike, Plain(Hue("red-dark")).Pen(7));
            c.Path(spike, Filled(Hue("white"), Hue("red"), 10, 60));
        }
    }

    static void Gear(SKCanvas c)
    {
        for (int i = 0; i < 9; i++)
        {
            // Without saving and restoring, the turns would add up. Nine times 40 makes the full
            // circle, so count and angle belong together.
            c.Save();
            c.RotateDegrees(i * 40, 75, 75);
            c.Path("M62 22 L68 4 H82 L88 22 Z", Plain(Hue("slate")).Pen(6));
            c.Restore();
        }
        // Drawn after the teeth to hide their roots, which end 53 from the centre, inside this
        // circle of 56.
        c.DrawCircle(75, 75, 56, Plain(Hue("slate")));
        c.DrawCircle(75, 75, 48, Filled(Hue("white"), Hue("grey"), 25, 125));
        c.DrawCircle(75, 75, 18, Plain(Hue("red")));
    }

    /// <summary>A mouth in the floor.</summary>
    static void Trap(SKCanvas c, bool isShut)
    {
        string jaw = isShut ? "M22 84 Q24 10 80 8 Q136 10 138 84 Z" : "M8 34 Q30 46 80 46 Q130 46 152 34 L138 84 H22 Z";
        c.Path(jaw, Plain(Hue("ink")).Pen(11));
        c.Path(jaw, Filled(Hue("red"), Hue("red-dark"), 10, 88));
        for (int i = 0; i < 6; i++)
        {
            // Open, the teeth follow the curved lip: the outer ones stand at 40, the two middle
            // ones at 44.8. Shut, they all start from the line at 54.
            float x = 26 + i * 21.6f, y = isShut ? 54 : 46 - MathF.Abs(i - 2.5f) * 2.4f;
            // Shut, i % 2 * 2 - 1 gives -1 or 1, so the tips point up to 34 and down to 74 in turn
            // and the teeth interlock. Open, they all point up by 28.
            string tooth = isShut ? FormattableString.Invariant($"M{x - 9} {y} L{x} {y + (i % 2 * 2 - 1) * 20} L{x + 9} {y} Z") : FormattableString.Invariant($"M{x - 10} {y} L{x} {y - 28} L{x + 10} {y} Z");
            c.Path(tooth, Plain(Hue("ink")).Pen(6));
            c.Path(tooth, Plain(Hue("white")));
        }
        // Covers the row where upper and lower teeth meet.
        if (isShut) c.Path("M26 54 H134", Plain(Hue("ink")).Pen(4));
        else c.DrawOval(80, 66, 16, 7, Plain(Hue("yellow")));
    }

    static void Plate(SKCanvas c, bool isDown)
    {
        // Up or down, the button ends at y = 38; only its top moves, from 4 to 20.
        if (!isDown) c.DrawRoundRect(22, 4, 86, 34, 12, 12, Plain(SKColors.White));
        else c.DrawRoundRect(22, 20, 86, 18, 8, 8, Plain(new SKColor(200, 205, 215)));
        // Drawn last, so that the button seems to sink into it.
        c.DrawRoundRect(8, 28, 114, 16, 6, 6, Plain(Hue("slate")));
    }

    /// <summary>A wardrobe that leads elsewhere. White: each pair has its colour.</summary>
    static void Door(SKCanvas c)
    {
        // Three shapes lie inside each other: a grey rim 10 wide, a white frame, and the dark
        // opening.
        c.DrawRoundRect(4, 4, 162, 254, 60, 60, Plain(new SKColor(150, 150, 165)));
        c.DrawRoundRect(14, 14, 142, 242, 52, 52, Plain(SKColors.White));
        c.DrawRoundRect(30, 32, 110, 222, 44, 44, Plain(Hue("ink")));
    }

    static void Swirl(SKCanvas c)
    {
        for (int arm = 0; arm < 3; arm++)
        {
            c.Save();
            // Turned about the middle of a picture of 120, so the three arms lie evenly and the
            // swirl can spin in place.
            c.RotateDegrees(arm * 120, 60, 60);
            c.Path("M60 60 Q90 60 88 34 Q84 10 56 10", Plain(SKColors.White.WithAlpha(230)).Pen(9));
            c.Restore();
        }
    }

    /// <summary>Seen from the side, its bowl to the right. Shut, boards keep everybody off.</summary>
    static void Toilet(SKCanvas c, bool isShut)
    {
        void White(string path)
        {
            c.Path(path, Plain(Mix("blue-dark", "ink", 0.5f)).Pen(11));
            c.Path(path, Filled(SKColors.White, Mix("sky-light", "white", 0.35f), 20, 240));
        }
        // From back to front: cistern, its lid, the button, the bowl and the seat. Each outline
        // covers the part before it where they meet.
        White("M14 58 H74 V146 H14 Z");
        White("M8 40 H80 V58 H8 Z");
        c.DrawRoundRect(34, 28, 22, 12, 5, 5, Plain(Hue("yellow")));
        White("M70 150 H196 Q194 190 150 204 L154 232 H72 L82 196 Q70 180 70 150 Z");
        White("M62 136 H200 Q206 150 198 154 H62 Z");
        if (isShut)
        {
            foreach (string board in new[] { "M56 96 L196 206", "M196 96 L56 206" })
            {
                // Each board gets both its colours before the next begins, so the second visibly
                // lies across the first.
                c.Path(board, Plain(Hue("brown-dark")).Pen(24));
                c.Path(board, Plain(Mix("orange-light", "brown", 0.35f)).Pen(15));
            }
        }
        else c.Path("M88 166 Q92 186 104 194", Plain(SKColors.White).Pen(7));
    }

    static void Sign(SKCanvas c)
    {
        c.DrawRoundRect(4, 4, 122, 72, 18, 18, Plain(Hue("blue-dark")));
        c.DrawRoundRect(8, 8, 114, 64, 14, 14, Plain(Hue("blue")));
        // The letters are two strokes of a pen, so no typeface is needed.
        c.Path("M22 24 L30 56 L40 32 L50 56 L58 24 M106 30 Q84 14 76 40 Q84 66 106 50", Plain(SKColors.White).Pen(9));
    }

    static void Padlock(SKCanvas c)
    {
        // The shackle runs down to 56 and the body drawn after it starts at 52, which hides the
        // open ends.
        c.Path("M28 56 V36 A22 22 0 0 1 72 36 V56", Plain(Hue("ink")).Pen(20));
        c.Path("M28 56 V36 A22 22 0 0 1 72 36 V56", Plain(Hue("grey")).Pen(11));
        Form(c, "yellow", "M14 52 H86 V110 H14 Z", 10, 50, 112);
        c.DrawCircle(50, 74, 9, Plain(Hue("ink")));
        c.Path("M50 76 V94", Plain(Hue("ink")).Pen(8));
    }

    static void Chain(SKCanvas c)
    {
        void Link(string path) { c.Path(path, Plain(Hue("ink")).Pen(15)); c.Path(path, Plain(Hue("grey")).Pen(8)); }
        // The link cut off at the left, -10 to 10, comes back 96 further on at 86 to 106. As the
        // picture is 96 wide, copies set side by side join into one chain, so keep these numbers
        // in step with the width.
        Link("M-10 24 H10 M38 24 H58 M86 24 H106");
        // Drawn second, so these round links lie over the ends of the flat ones.
        Link("M14 24 A9 9 0 0 1 23 14 H25 A9 9 0 0 1 25 34 H23 A9 9 0 0 1 14 24 Z M62 24 A9 9 0 0 1 71 14 H73 A9 9 0 0 1 73 34 H71 A9 9 0 0 1 62 24 Z");
    }
}
