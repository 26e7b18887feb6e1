/*
 * Paints the sprites and pictures of the chores game with SkiaSharp. The two lists pair a name and
 * a size in pixels with a painter, which draws on a canvas of 100 by 100 units whatever that size
 * is; faces and scenes first rescale it to a grid of their own. Dirt comes from Blotches in
 * different colours, and both kinds of scene share Laundry, Bloom and Tools. Shapes are laid from
 * back to front, so their order matters, and random numbers have fixed seeds, so that a picture
 * comes out the same again.
 */
using SkiaSharp;

namespace Art;

/// <summary>Faces of the things, what floats about them, their dirt, and the room in which they are washed.</summary>
sealed class ChoresSprites : GameSprites
{
    protected override string Game => "chores";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("dirty", 248, 168, c => Face(c, Dirty)), new("tickled", 248, 168, c => Face(c, Tickled)), new("clean", 248, 168, c => Face(c, Clean)),
        new("breath", 248, 168, c => Face(c, Breath)), new("sneeze", 248, 168, c => Face(c, Sneeze)),
        new("mudball", 128, 128, MudBall), new("target", 200, 200, Target), new("chosen", 200, 200, Chosen), new("no", 128, 128, No),
        new("bubble", 96, 96, Bubble), new("twinkle", 96, 96, c => c.Path("M50 0 Q55 45 100 50 Q55 55 50 100 Q45 55 0 50 Q45 45 50 0 Z", Brush.Plain(SKColors.White))),
    ];

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("bath", 540, 960, c => Room(c, "sky", "teal", "pink", "pink")), new("kitchen", 540, 960, c => Room(c, "yellow", "orange", "red", "sky")), new("garden", 540, 960, Garden),
        new("mud", 256, 256, Mud), new("soot", 256, 256, Soot), new("slime", 256, 256, Slime),
        new("dust", 256, 256, c => Blotches(c, new SKColor(0xb4, 0xaa, 0x9c), new SKColor(0x9a, 0x90, 0x84), new SKColor(0xce, 0xc6, 0xba))),
        new("foam", 256, 256, Foam), new("patches", 256, 256, c => Patches(c, "mud")), new("ooze", 256, 256, c => Patches(c, "slime")),
    ];

    static void Face(SKCanvas c, Action<SKCanvas> face)
    {
        // Faces are drawn on a grid of 124 by 84. The factors differ because the canvas counts 100
        // both ways; on 248 by 168 pixels one unit comes to 2 pixels across and down, so circles
        // stay round.
        c.Scale(100f / 124, 100f / 84);
        face(c);
    }

    /// <summary>
    /// A larger look lowers pupils and glints together: 6 puts the pupils at 42, in whites centred
    /// on 34.
    /// </summary>
    static void Eyes(SKCanvas c, float look)
    {
        foreach (int side in new[] { -1, 1 })
        {
            c.Oval(62 + side * 27, 34, 15, 18, SKColors.White, 4);
            // Pupils sit 25 from the middle and whites 27, which turns the eyes slightly inwards.
            // The glint below is moved by 3 to the right in both eyes, as if from one light.
            c.DrawCircle(62 + side * 25, 36 + look, 8.5f, Brush.Plain(Toon.Ink));
            c.DrawCircle(62 + side * 25 + 3, 32 + look, 3, Brush.Plain(SKColors.White));
        }
    }

    static void Cheeks(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 }) c.DrawOval(62 + side * 47, 57, 10, 7, Brush.Plain(Toon.Hue("pink").WithAlpha(190)));
    }

    static void Dirty(SKCanvas c)
    {
        Eyes(c, 6);
        // The brows rise towards the middle, which makes him look worried.
        c.Stroke("M18 12 L40 6 M106 12 L84 6", 5);
        c.Stroke("M46 74 Q54 62 62 69 Q70 76 78 66", 5);
    }

    static void Tickled(SKCanvas c)
    {
        // The eyes are squeezed shut into two wedges that point at the nose.
        c.Stroke("M24 24 L44 34 L24 44 M100 24 L80 34 L100 44", 6);
        Cheeks(c);
        c.Shape("M42 54 Q62 60 82 54 Q80 80 62 80 Q44 80 42 54 Z", Toon.Hue("red-dark"), 4);
        // The tongue ends at 79, just inside the mouth's lower edge at 80, and has to follow the
        // mouth to be seen.
        c.DrawOval(62, 74, 10, 5, Brush.Plain(Toon.Hue("pink")));
    }

    /// <summary>Ah... ah...</summary>
    static void Breath(SKCanvas c)
    {
        // The lids sag, since their middle control points lie lower than their ends.
        c.Stroke("M22 30 Q35 44 48 30 M76 30 Q89 44 102 30", 6);
        c.Stroke("M16 14 L42 8 M108 14 L82 8", 5);
        c.DrawCircle(62, 44, 8, Brush.Plain(Toon.Hue("red")));
        c.Oval(62, 66, 12, 14, Toon.Hue("red-dark"), 4);
    }

    /// <summary>...choo!</summary>
    static void Sneeze(SKCanvas c)
    {
        c.Stroke("M20 20 L46 32 L20 40 M104 20 L78 32 L104 40", 7);
        c.DrawCircle(62, 42, 9, Brush.Plain(Toon.Hue("red")));
        // The mouth is 64 wide, against 24 in Breath, so that swapping the two pictures reads as a
        // burst.
        c.Shape("M30 58 Q62 46 94 58 Q92 82 62 82 Q32 82 30 58 Z", Toon.Hue("red-dark"), 4);
    }

    /// <summary>
    /// The eyes arch upwards, the reverse of Breath.
    /// </summary>
    internal static void Clean(SKCanvas c)
    {
        c.Stroke("M20 38 Q34 16 48 38 M76 38 Q90 16 104 38", 6);
        Cheeks(c);
        c.Shape("M38 50 Q62 58 86 50 Q84 80 62 80 Q40 80 38 50 Z", Toon.Hue("red-dark"), 4);
        // The teeth follow the upper lip a little inside it. They come after the mouth and before
        // the tongue.
        c.Path("M42 53 Q62 60 82 53 L80 61 Q62 66 44 61 Z", Brush.Plain(SKColors.White));
        c.DrawOval(62, 75, 11, 5, Brush.Plain(Toon.Hue("pink")));
    }

    static void MudBall(SKCanvas c)
    {
        c.Shape("M50 6 Q74 4 84 24 Q100 44 90 66 Q80 94 52 94 Q22 96 12 72 Q0 48 16 28 Q26 6 50 6 Z", new SKColor(0x9a, 0x6e, 0x46), 6);
        foreach ((float x, float y, float size) in new[] { (62f, 66f, 13f), (30f, 60f, 7f), (72f, 38f, 6f) }) c.DrawCircle(x, y, size, Brush.Plain(new SKColor(0x7c, 0x55, 0x35)));
        // The pale streak at the upper left rounds the ball.
        c.Stroke("M24 42 Q28 22 46 18", 8, new SKColor(0xd0, 0xa8, 0x7a));
    }

    /// <summary>Where something will land: four wedges point at it.</summary>
    static void Target(SKCanvas c)
    {
        c.DrawCircle(50, 50, 36, Brush.Plain(SKColors.White.WithAlpha(90)));
        // Ink 12 wide under red 7 wide leaves a rim of 2.5 on both sides of the ring.
        c.DrawCircle(50, 50, 36, Brush.Plain(Toon.Ink).Pen(12));
        c.DrawCircle(50, 50, 36, Brush.Plain(Toon.Hue("red")).Pen(7));
        for (int i = 0; i < 4; i++)
        {
            c.Save();
            // Save and Restore keep the turns from adding up, so wedge i stands at i times 90
            // degrees. Its tip at y = 26 lies inside the ring, whose line runs at 14.
            c.RotateDegrees(i * 90, 50, 50);
            c.Shape("M38 2 L62 2 L50 26 Z", SKColors.White, 4);
            c.Restore();
        }
    }

    /// <summary>Light around the tool that is in use.</summary>
    static void Chosen(SKCanvas c)
    {
        c.DrawCircle(50, 50, 42, Brush.Plain(Toon.Hue("yellow-light").WithAlpha(190)));
        // The same trick as in Target: 7 under 4 leaves 1.5 of orange on either side.
        c.DrawCircle(50, 50, 43, Brush.Plain(Toon.Hue("orange")).Pen(7));
        c.DrawCircle(50, 50, 43, Brush.Plain(Toon.Hue("yellow")).Pen(4));
    }

    static void No(SKCanvas c)
    {
        c.Oval(50, 50, 43, 43, Toon.Hue("red"), 7);
        c.Stroke("M33 33 L67 67 M67 33 L33 67", 13, SKColors.White);
    }

    static void Bubble(SKCanvas c)
    {
        // The fill is half transparent and the rim nearly solid, so that the background shows
        // through the middle.
        c.DrawCircle(50, 50, 46, Brush.Plain(new SKColor(255, 255, 255, 120)));
        c.DrawCircle(50, 50, 44, Brush.Plain(new SKColor(190, 236, 255, 230)).Pen(6));
        c.Stroke("M24 42 Q28 24 46 20", 9, SKColors.White);
        c.DrawCircle(70, 70, 6, Brush.Plain(new SKColor(255, 210, 240, 220)));
    }

    /// <summary>A crust of a middle colour with darker and lighter spots.</summary>
    static void Blotches(SKCanvas c, SKColor middle, SKColor dark, SKColor light)
    {
        c.DrawRect(0, 0, 100, 100, Brush.Plain(middle));
        // With one seed the spots fall in the same places for each colour. The order of the draws,
        // size, x, y and then strength, is part of the picture: one more call in between would
        // move all that follows.
        var chance = new Random(5);
        for (int i = 0; i < 260; i++)
        {
            // The cube favours small spots: a draw of 0.5 gives 1 + 0.125 * 13 = 2.6, while the
            // largest come close to 14.
            float size = 1 + MathF.Pow(chance.NextSingle(), 3) * 13;
            SKColor color = i % 2 == 0 ? dark : light;
            c.DrawOval(chance.NextSingle() * 100, chance.NextSingle() * 100, size * 1.3f, size, Brush.Plain(color.WithAlpha((byte)chance.Next(50, 130))));
        }
    }

    static void Mud(SKCanvas c) => Blotches(c, new SKColor(0x9a, 0x6e, 0x46), new SKColor(0x7c, 0x55, 0x35), new SKColor(0xb4, 0x89, 0x5c));
    static void Soot(SKCanvas c) => Blotches(c, new SKColor(0x5c, 0x58, 0x6c), new SKColor(0x42, 0x3e, 0x52), new SKColor(0x7a, 0x76, 0x8a));
    static void Slime(SKCanvas c) => Blotches(c, new SKColor(0x8c, 0xa8, 0x34), new SKColor(0x6a, 0x86, 0x24), new SKColor(0xb6, 0xd0, 0x58));

    /// <summary>Two kinds at once: big spots of soot. Its cold colour tells the game which is which.</summary>
    static void Patches(SKCanvas c, string rest)
    {
        // Any name but "mud" gives slime.
        if (rest == "mud") Mud(c);
        else Slime(c);
        using var spots = new SKPathBuilder();
        // Spots are a quarter wider than high: the first, of size 17, reaches from -1.25 to 41.25
        // across and from 65 to 99 down.
        foreach ((float x, float y, float size) in new[] { (20f, 82f, 17f), (62f, 74f, 14f), (84f, 42f, 15f), (36f, 40f, 16f), (74f, 10f, 14f), (10f, 12f, 15f) }) spots.AddOval(new SKRect(x - size * 1.25f, y - size, x + size * 1.25f, y + size));
        c.Save();
        // Soot fills its whole square, so the clip is what confines it to the spots. Restore lifts
        // the clip again.
        c.ClipPath(spots.Detach(), antialias: true);
        Soot(c);
        c.Restore();
    }

    static void Foam(SKCanvas c)
    {
        c.DrawRect(0, 0, 100, 100, Brush.Plain(new SKColor(0xe2, 0xf3, 0xfb)));
        var chance = new Random(5);
        // White bubbles are opaque, so later ones cut into the rims of earlier ones and the foam
        // looks heaped. Squaring the draw keeps most of them small: 0.5 gives 2.2 out of at most
        // 5.2.
        for (int i = 0; i < 420; i++)
        {
            (float x, float y, float size) = (chance.NextSingle() * 100, chance.NextSingle() * 100, 1.2f + 4 * MathF.Pow(chance.NextSingle(), 2));
            c.DrawCircle(x, y, size, Brush.Plain(SKColors.White));
            c.DrawCircle(x, y, size, Brush.Plain(new SKColor(0xa8, 0xd8, 0xee)).Pen(0.5f));
        }
    }

    /// <summary>A tiled wall, a board, and a towel on which the thing stands.</summary>
    static void Room(SKCanvas c, string upper, string lower, string flower, string towel)
    {
        // From here on one unit is one pixel of the 540 by 960 picture.
        c.Scale(100f / 540, 100f / 960);
        c.DrawRect(0, 0, 540, 960, Brush.Filled(Brush.Mix(upper + "-light", "white", 0.25f), Brush.Mix(lower + "-light", "white", 0.3f), 0, 700));
        SKPaint joint = Brush.Plain(SKColors.White.WithAlpha(130)).Pen(5);
        for (int i = 0; i <= 6; i++) c.DrawLine(i * 90, 0, i * 90, 700, joint);
        for (int i = 0; i <= 8; i++) c.DrawLine(0, i * 90 - 20, 540, i * 90 - 20, joint);
        // Joints lie at multiples of 90 across, but 20 higher than that down, so the middle of a
        // tile is at x * 90 + 45 and y * 90 + 25: tile (0, 2) has its flower at 45, 205.
        foreach ((int x, int y) in new[] { (0, 2), (1, 5), (5, 4), (0, 6) }) Bloom(c, x * 90 + 45, y * 90 + 25, 1, flower);
        Laundry(c);
        c.DrawRect(0, 690, 540, 270, Brush.Filled(Brush.Mix("orange-light", "cream", 0.3f), Brush.Mix("orange-light", "orange", 0.5f), 690, 960));
        c.DrawRect(0, 690, 540, 16, Brush.Plain(Brush.Mix("cream", "white", 0.5f)));
        for (int i = 0; i < 4; i++) c.Stroke(FormattableString.Invariant($"M0 {750 + i * 56} Q180 {738 + i * 56} 300 {752 + i * 56} Q420 {764 + i * 56} 540 {748 + i * 56}"), 3, Toon.Hue("orange").WithAlpha(90));
        c.Shape("M60 700 L480 700 L520 790 L20 790 Z", Toon.Hue(towel), 0);
        // The stripes keep to the slanted sides of the towel. At y = 720 the left side has moved
        // from 60 to about 51, and the stripe starts at 52; other corners for the towel need other
        // stripes.
        c.Path("M52 720 L488 720 L494 734 L46 734 Z M34 760 L506 760 L512 774 L28 774 Z", Brush.Plain(Toon.Hue(towel + "-light")));
        // The fringe runs from 24 to 519 along the lower edge, which spans 20 to 520. The
        // invariant format matters here: a decimal comma would be read as a separator between two
        // numbers of the path.
        for (int i = 0; i < 26; i++) c.Stroke(FormattableString.Invariant($"M{24 + i * 19.8f} 790 l0 9"), 6, Toon.Hue(towel + "-light"));
        Tools(c);
    }

    static void Garden(SKCanvas c)
    {
        c.Scale(100f / 540, 100f / 960);
        c.DrawRect(0, 0, 540, 700, Brush.Filled(Toon.Hue("sky-light"), Brush.Mix("sky-light", "white", 0.7f), 0, 560));
        foreach ((float x, float y, float size) in new[] { (90f, 270f, 1f), (430f, 320f, 1.2f) })
            foreach ((float dx, float r) in new[] { (-34f, 22f), (0f, 32f), (36f, 24f) }) c.DrawCircle(x + dx * size, y - r * 0.4f, r * size, Brush.Plain(SKColors.White));
        // The bushes come before the fence and so look out from behind it.
        foreach ((float x, float size) in new[] { (30f, 90f), (170f, 70f), (390f, 80f), (520f, 96f) }) c.DrawCircle(x, 520, size, Brush.Plain(Brush.Mix("green-light", "green", 0.35f)));
        // Pales are 44 wide and 56 apart, which leaves gaps of 12. Ten of them reach from -4 to
        // 544 and cover the width.
        for (int i = 0; i < 10; i++) c.Shape(FormattableString.Invariant($"M{i * 56 - 4} 700 L{i * 56 - 4} 512 L{i * 56 + 18} 488 L{i * 56 + 40} 512 L{i * 56 + 40} 700 Z"), Brush.Mix("cream", "white", 0.5f), 0);
        foreach (int y in new[] { 548, 620 }) c.DrawRect(0, y, 540, 18, Brush.Plain(Brush.Mix("cream", "grey", 0.3f)));
        Laundry(c);
        // The lawn begins at 668 and hides the feet of the pales, which go down to 700, so it has
        // to follow the fence.
        c.DrawRect(0, 668, 540, 292, Brush.Filled(Toon.Hue("lime"), Toon.Hue("green"), 668, 960));
        var chance = new Random(3);
        for (int i = 0; i < 60; i++) c.Stroke(FormattableString.Invariant($"M{chance.Next(540)} {chance.Next(690, 955)} l-4 -12 m4 12 l5 -13"), 3, Toon.Hue("green-dark").WithAlpha(110));
        foreach ((float x, float y, string hue) in new[] { (24f, 690f, "pink"), (514f, 700f, "yellow"), (226f, 862f, "white"), (320f, 930f, "pink"), (500f, 916f, "yellow"), (206f, 940f, "yellow") }) Bloom(c, x, y, 0.7f, hue);
        // A puddle on a stone.
        c.Oval(270, 742, 246, 46, Brush.Mix("grey", "white", 0.4f), 0);
        c.DrawOval(300, 756, 150, 18, Brush.Plain(Toon.Hue("sky-light")));
        Tools(c);
    }

    static void Bloom(SKCanvas c, float x, float y, float size, string hue)
    {
        // 1.257 is about a fifth of a full turn in radians, so five petals close the ring, the
        // first at the top. White skips the "-light" shade that the other hues take.
        for (int i = 0; i < 5; i++) c.DrawCircle(x + 15 * size * MathF.Sin(i * 1.257f), y - 15 * size * MathF.Cos(i * 1.257f), 10 * size, Brush.Plain(hue == "white" ? SKColors.White : Toon.Hue(hue + "-light")));
        // A yellow flower gets an orange heart, as a yellow one would be lost in it.
        c.DrawCircle(x, y, 8 * size, Brush.Plain(Toon.Hue(hue == "yellow" ? "orange" : "yellow")));
    }

    /// <summary>The shadow of the thing, a bucket, and the tray on which the tools wait.</summary>
    static void Tools(SKCanvas c)
    {
        c.DrawOval(270, 716, 190, 16, Brush.Plain(Toon.Ink.WithAlpha(50)));
        Bucket(c);
        // The tray starts at 190, clear of the bucket, whose shadow ends at 176.
        c.Box(190, 804, 338, 74, 36, Toon.Hue("sky"), 5);
        c.DrawRoundRect(204, 812, 310, 50, 25, 25, Brush.Plain(Brush.Mix("sky-light", "white", 0.4f)));
    }

    /// <summary>What is clean already hangs on a line.</summary>
    static void Laundry(SKCanvas c)
    {
        c.Stroke("M-10 148 Q270 186 550 148", 4, Brush.Mix("brown-light", "white", 0.3f));
        // Paths are drawn around the point where the piece hangs, with 0, 0 on the line; the peg
        // reaches from 10 above it to 12 below.
        void Hang(float x, float y, string path, string hue)
        {
            c.Save();
            c.Translate(x, y);
            // Pale and without ink, so that nobody wants to wash it.
            c.Path(path, Brush.Plain(Brush.Mix(hue + "-light", "white", 0.3f)));
            c.DrawRoundRect(-4, -10, 8, 22, 3, 3, Brush.Plain(Brush.Mix("brown-light", "white", 0.2f)));
            c.Restore();
        }
        const string Sock = "M-17 0 L17 0 L17 44 Q46 48 44 66 Q40 78 14 76 Q-14 78 -17 56 Z";
        // The heights follow the sag of the line, which is at about 157 for x = 62 and lowest at
        // 167 in the middle. Whoever moves a piece sideways must adjust its height too.
        Hang(62, 157, Sock, "red");
        Hang(128, 162, Sock, "red");
        Hang(242, 167, "M-30 0 Q0 16 30 0 L62 22 L46 46 L32 38 L32 86 L-32 86 L-32 38 L-46 46 L-62 22 Z", "yellow");
        Hang(352, 165, "M-34 0 L34 0 L40 74 L8 74 L0 34 L-8 74 L-40 74 Z", "blue");
        Hang(452, 158, "M-36 0 L36 0 L36 62 L-36 62 Z", "green");
    }

    /// <summary>A pail of water with a little foam: more of it looks good enough to eat.</summary>
    static void Bucket(SKCanvas c)
    {
        c.DrawOval(98, 902, 78, 14, Brush.Plain(Toon.Ink.WithAlpha(50)));
        c.Shape("M26 812 L170 812 L150 892 Q98 914 46 892 Z", Toon.Hue("blue"), 6);
        c.Path("M42 838 L58 840 L70 894 L58 892 Z", Brush.Plain(SKColors.White.WithAlpha(120)));
        c.Oval(98, 812, 73, 19, Toon.Hue("blue-dark"), 6);
        // The water is smaller than the dark oval before it, and what is left of that forms the
        // rim.
        c.DrawOval(98, 815, 63, 12, Brush.Plain(Toon.Hue("sky-light")));
        foreach ((float x, float y, float size) in new[] { (66f, 809f, 12f), (84f, 804f, 15f), (104f, 808f, 11f) }) c.DrawCircle(x, y, size, Brush.Plain(SKColors.White.WithAlpha(235)));
        // The handle hangs down in front.
        c.Stroke("M26 816 Q98 888 170 816", 12);
        // Grey 5 wide over ink 12 wide leaves 3.5 of outline on both sides.
        c.Stroke("M26 816 Q98 888 170 816", 5, Toon.Hue("grey"));
        // These bubbles float free: the lowest ends at 783, above the rim, whose top is at 793.
        foreach ((float x, float y, float size) in new[] { (130f, 770f, 13f), (58f, 762f, 9f), (100f, 744f, 7f) })
        {
            c.DrawCircle(x, y, size, Brush.Plain(SKColors.White.WithAlpha(120)));
            c.DrawCircle(x, y, size, Brush.Plain(Toon.Hue("sky")).Pen(3));
        }
    }
}
