/*
 * Draws the pictures for the claw miner's windows from shapes and paths in code. Two lists drive
 * it: Sprites and Pictures pair a name and a size with a drawing method, and they are handed over
 * through overrides of the base class. A method draws on a canvas 100 units wide and paints from
 * back to front, so moving a call changes what covers what. Methods for pictures that are not
 * square call Even first and then count in square units. Trunk, Smile, Coin and Gem are parts that
 * more than one picture shares.
 */
using SkiaSharp;
using static Art.Toon;

namespace Art;

/// <summary>What the claw miner's windows are built of: boards, buttons, prizes, and who is glad or gloats in them.</summary>
sealed class MinerWindowSprites : GameSprites
{
    protected override string Game => "goodminer/prefabs/windows";
    protected override int AtlasWidth => 2048;

    static readonly SKColor plank = new(0xc9, 0x86, 0x4a), plankDark = new(0x9c, 0x5f, 0x33), cream = new(0xff, 0xf3, 0xd6), gold = new(0xff, 0xc8, 0x2e), goldLight = new(0xff, 0xe9, 0x8a);
    static readonly SKColor iron = new(0x8d, 0x99, 0xb4), earth = new(0x9c, 0x5a, 0x45), fur = new(0x75, 0x62, 0x8c);

    /// <summary>
    /// The two numbers after a name are width and height. A method that calls Even repeats them
    /// there, so a size changed here must be changed in that method too. One method may serve
    /// several names, as Dynamite does for prop1 and luck1.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("board", 240, 240, Board, 100), new("sign", 620, 190, Sign), new("press", 160, 160, Press, 68), new("round", 180, 180, Round), new("slot", 260, 130, Slot), new("well", 120, 120, Well, 56),
        new("note", 150, 150, Note), new("speaker", 150, 150, Speaker), new("phone", 150, 150, Phone), new("film", 130, 110, Film),
        new("chest", 640, 540, Chest), new("mystery", 560, 480, Mystery), new("mole", 640, 600, Mole), new("cart", 460, 380, Cart), new("cartwheel", 110, 110, CartWheel),
        new("pointer", 130, 170, Pointer), new("bar", 1200, 90, Bar),
        // What can be bought, and the same as prizes with money beside them. Code looks them up by these names.
        new("prop1", 240, 240, Dynamite), new("prop2", 240, 240, Clover), new("prop3", 240, 240, Potion), new("prop4", 240, 240, Pickaxe),
        new("luck1", 240, 240, Dynamite), new("luck2", 240, 240, Clover), new("luck3", 240, 240, Potion), new("luck4", 240, 240, Pickaxe), new("luck6", 240, 240, Coins), new("luck7", 240, 240, Sack),
    ];

    /// <summary>
    /// Each is half as wide as the atlas, 1024 of 2048, and is listed apart from the sprites.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => [new("wheel", 1024, 1024, Wheel), new("rays", 1024, 1024, Rays)];

    /// <summary>Beyond the height of 100, so that a wide picture is drawn without stretching.</summary>
    static void Even(SKCanvas c, float width, float height) => c.Scale(1, width / height);

    static void Board(SKCanvas c)
    {
        c.Box(2, 2, 96, 96, 15, plank, 3.4f);
        c.Stroke("M22 6.5 H78 M22 93 H78", 1, plankDark);
        foreach ((float x, float y) in new[] { (7.2f, 25f), (92.8f, 25f), (7.2f, 75f), (92.8f, 75f) })
        {
            // A nail: the gleam lies half a unit up and to the left of the dark head, so that
            // light seems to fall from there.
            c.DrawCircle(x, y, 2.4f, Brush.Plain(Ink));
            c.DrawCircle(x - 0.5f, y - 0.5f, 1.2f, Brush.Plain(goldLight));
        }
        // The darker field starts at 12 and the cream one at 15, and both end at 88. What stays
        // visible is a strip of shade 3 units high under the upper edge, which makes the field
        // look sunken. The outline comes last to cover both edges.
        c.DrawRoundRect(12, 12, 76, 76, 9, 9, Brush.Plain(new SKColor(0xe8, 0xcf, 0x9f)));
        c.DrawRoundRect(12, 15, 76, 73, 9, 9, Brush.Plain(cream));
        c.DrawRoundRect(12, 12, 76, 76, 9, 9, Brush.Plain(Ink).Pen(2.4f));
    }

    /// <summary>A plank that hangs from two ropes and carries a title.</summary>
    static void Sign(SKCanvas c)
    {
        // Must come before anything is drawn, since it scales only what follows. The visible
        // height is now 100 * 190 / 620, about 30.6 units, and the plank ends at 29.
        Even(c, 620, 190);
        // Each rope is drawn twice, wide and dark, then narrow and light, which leaves a rim of
        // 0.95 on either side. The ropes start above the picture, at -4, so they seem to come from
        // outside, and the plank drawn next hides their lower ends.
        foreach ((float width, SKColor colour) in new[] { (3.4f, Ink), (1.5f, new SKColor(0xf0, 0xcf, 0x93)) })
            c.Stroke("M18 -4 V11 M82 -4 V11", width, colour);
        c.Shape("M3 11 Q2 8 5 8 L95 7 Q98 7 97 10 L96 18 L98 27 Q98 29 95 29 L5 29 Q2 29 3 26 L5 18 Z", new(0xf0, 0xb3, 0x4e), 1.5f);
        c.Stroke("M9 13 H24 M70 12 H90 M12 24 H34 M76 25 H89", 0.7f, new(0xd2, 0x8c, 0x2f));
        foreach (float x in new[] { 18f, 82f }) c.DrawCircle(x, 11.5f, 1.5f, Brush.Plain(Ink));
    }

    /// <summary>White where it gets its colour from whoever shows it.</summary>
    static void Press(SKCanvas c)
    {
        // The same path is filled first and outlined last, so the ink covers the edges of the
        // layers between.
        using var around = new SKPathBuilder();
        around.AddRoundRect(new SKRect(4, 4, 96, 96), 27, 27);
        using SKPath shape = around.Detach();
        c.DrawPath(shape, Brush.Plain(new SKColor(180, 180, 198)));
        // 12 units shorter than the shape below it, so a darker lip remains at the bottom and the
        // button looks thick.
        c.DrawRoundRect(4, 4, 92, 80, 26, 26, Brush.Plain(new SKColor(238, 238, 242)));
        c.DrawRoundRect(13, 10, 74, 22, 11, 11, Brush.Plain(White));
        c.DrawPath(shape, Brush.Plain(Ink).Pen(6));
    }

    static void Round(SKCanvas c)
    {
        c.DrawCircle(50, 50, 45, Brush.Plain(new SKColor(180, 180, 198)));
        // The oval shares its top with the circle, at 5, but ends at 87 instead of 95. The darker
        // crescent left below is the thickness of the button.
        c.DrawOval(50, 46, 45, 41, Brush.Plain(new SKColor(238, 238, 242)));
        c.Stroke("M22 33 Q33 14 54 14", 7, White);
        c.DrawCircle(50, 50, 45, Brush.Plain(Ink).Pen(6));
    }

    static void Slot(SKCanvas c)
    {
        // Twice as wide as high, so y runs to 50 here.
        Even(c, 260, 130);
        c.DrawRoundRect(2, 2, 96, 46, 23, 23, Brush.Plain(new SKColor(200, 200, 214)));
        // Starts 6 units lower than the grey and ends with it at 48: the shade is at the top, so
        // this looks hollow where a button looks raised.
        c.DrawRoundRect(2, 8, 96, 40, 20, 20, Brush.Plain(White));
        c.DrawRoundRect(2, 2, 96, 46, 23, 23, Brush.Plain(Ink).Pen(3.6f));
    }

    /// <summary>A sunken field, for numbers and bars.</summary>
    static void Well(SKCanvas c)
    {
        c.DrawRoundRect(4, 4, 92, 92, 44, 44, Brush.Plain(new SKColor(212, 212, 222)));
        // Leaves 9 units of shade at the top, from 4 to 13; both layers end at 96.
        c.DrawRoundRect(4, 13, 92, 83, 40, 40, Brush.Plain(White));
        c.DrawRoundRect(4, 4, 92, 92, 44, 44, Brush.Plain(Ink).Pen(7));
    }

    static void Note(SKCanvas c)
    {
        // The whole figure is drawn in ink before any of it in orange. With stem and beam finished
        // one after the other, ink lines would cross the orange where they meet. Widths 17 and 7
        // leave a rim of 5 on either side.
        foreach ((float width, SKColor colour) in new[] { (17f, Ink), (7f, Hue("orange")) })
        {
            c.Stroke("M34 74 V26 L80 16 V64", width, colour);
            c.Stroke("M34 34 L80 24", width + 2, colour);
        }
        c.Oval(25, 76, 14, 11, Hue("orange"), 6);
        c.Oval(71, 66, 14, 11, Hue("orange"), 6);
    }

    static void Speaker(SKCanvas c)
    {
        c.Shape("M10 37 H28 L50 18 V82 L28 63 H10 Z", Hue("sky"), 7);
        // Both arcs have their centre near x = 53, y = 50, so the waves run side by side although
        // their ends differ.
        c.Stroke("M63 38 A16 16 0 0 1 63 62", 8, Ink);
        c.Stroke("M75 24 A34 34 0 0 1 75 76", 8, Ink);
    }

    static void Phone(SKCanvas c)
    {
        // The tilt holds only until Restore; the two waves beside the phone are drawn after it, in
        // upright coordinates.
        c.Save();
        c.RotateDegrees(-12, 50, 50);
        c.Box(30, 12, 40, 76, 9, Hue("green"), 7);
        c.DrawRoundRect(37, 23, 26, 44, 3, 3, Brush.Plain(cream));
        c.DrawCircle(50, 77, 4, Brush.Plain(Ink));
        c.Restore();
        c.Stroke("M15 34 Q8 48 16 62 M86 38 Q93 52 85 66", 7, Ink);
    }

    static void Film(SKCanvas c)
    {
        Even(c, 130, 110);
        c.DrawRoundRect(4, 8, 92, 68, 14, 14, Brush.Plain(White));
        // The pen widens the triangle by half its width, 3.5 units on each side, and the fill
        // below closes the middle.
        c.Path("M40 26 L66 42 L40 58 Z", Brush.Plain(Ink).Pen(7));
        c.Path("M40 26 L66 42 L40 58 Z", Brush.Plain(Ink));
    }

    /// <summary>
    /// The point is the centre and size is half the width; the height is a quarter more. Size 3.8
    /// gives an eye 7.6 wide and 9.5 high, with its gleam at the upper left.
    /// </summary>
    static void Eye(SKCanvas c, float x, float y, float size)
    {
        c.DrawOval(x, y, size, size * 1.25f, Brush.Plain(Ink));
        c.DrawCircle(x - size * 0.3f, y - size * 0.45f, size * 0.42f, Brush.Plain(White));
    }

    /// <summary>The lower half of a chest, with a face below its lock.</summary>
    static void Trunk(SKCanvas c, float top)
    {
        // With top at 42, as both chests pass it, the box ends at 80, inside their visible height
        // of about 84 and 86 units.
        c.Box(9, top, 82, 38, 6, plank, 2);
        // Both callers pass a whole number, so no decimal sign gets into the path, and the current
        // culture can't change it.
        c.Stroke($"M24 {top + 13} H76 M24 {top + 26} H76", 0.9f, plankDark);
        foreach (float x in new[] { 14f, 77f }) c.Box(x, top, 9, 38, 2, gold, 1.8f);
    }

    /// <summary>
    /// Everything hangs from top: eyes 15 below it, mouth from 21 to 33. Chest passes 44, which
    /// puts the eyes at 59 and the chin of the mouth at 77. As in Trunk, top is whole in both
    /// calls, which keeps the path text free of decimals.
    /// </summary>
    static void Smile(SKCanvas c, float top)
    {
        foreach (float x in new[] { 37f, 63f })
        {
            Eye(c, x, top + 15, 3.8f);
            // The cheeks move outward from the middle at 50: from 37 to 31, and from 63 to 69.
            c.DrawOval(x + (x < 50 ? -6 : 6), top + 22.5f, 3.6f, 2.3f, Brush.Plain(Hue("pink").WithAlpha(190)));
        }
        c.Path($"M41 {top + 21} Q50 {top + 24} 59 {top + 21} Q58 {top + 33} 50 {top + 33} Q42 {top + 33} 41 {top + 21} Z", Brush.Plain(Hue("red-dark")));
        // Drawn after the mouth and ending just above its lower edge, as a tongue.
        c.DrawOval(50, top + 30.5f, 4.6f, 2.3f, Brush.Plain(Hue("pink")));
    }

    static void Chest(SKCanvas c)
    {
        Even(c, 640, 540);
        c.Shape("M12 36 Q8 10 26 5 Q50 0 74 5 Q92 10 88 36 Z", plank, 2);
        c.Path("M17 38 Q14 15 29 11 Q50 7 71 11 Q86 15 83 38 Z", Brush.Plain(plankDark));
        // The treasure goes between the dark inside of the lid and the trunk. The gems reach down
        // to 44 and the trunk begins at 42, so it hides their tips and they seem to lie in the
        // chest.
        foreach ((float x, float y, float r) in new[] { (24f, 34f, 7f), (76f, 34f, 7f), (36f, 27f, 7.5f), (64f, 27f, 7.5f), (50f, 23f, 8f), (44f, 34f, 7.5f), (58f, 35f, 7.5f) }) Coin(c, x, y, r);
        Gem(c, 31, 36, 8, Hue("sky"), Hue("sky-light"));
        Gem(c, 69, 37, 7, Hue("pink"), Hue("pink-light"));
        Trunk(c, 42);
        // The lock reaches from 38 to 50 and so bridges the seam at 42; it has to follow Trunk.
        c.Box(44.5f, 38, 11, 12, 3, gold, 1.6f);
        c.DrawCircle(50, 43.5f, 1.7f, Brush.Plain(Ink));
        Smile(c, 44);
    }

    /// <summary>
    /// Outline and rings are shares of r, so a coin keeps its look at any size, from 7 in the chest
    /// to 26 in Coins. The last circle leaves a light ring between 0.36 and 0.58 of r.
    /// </summary>
    static void Coin(SKCanvas c, float x, float y, float r)
    {
        c.Oval(x, y, r, r, gold, r * 0.24f);
        c.DrawCircle(x, y, r * 0.58f, Brush.Plain(goldLight));
        c.DrawCircle(x, y, r * 0.36f, Brush.Plain(gold));
    }

    static void Gem(SKCanvas c, float x, float y, float r, SKColor colour, SKColor light)
    {
        // Kept as a FormattableString so that Invariant can format it. An ordinary interpolated
        // string would use the current culture, and a decimal comma would break the numbers of the
        // path. The stone reaches from 0.8 r above the point to r below it, and r to either side.
        FormattableString edge = $"M{x - r * 0.6f} {y - r * 0.8f} H{x + r * 0.6f} L{x + r} {y - r * 0.2f} L{x} {y + r} L{x - r} {y - r * 0.2f} Z";
        string path = FormattableString.Invariant(edge);
        c.Shape(path, colour, 0);
        c.Path(FormattableString.Invariant($"M{x - r * 0.6f} {y - r * 0.8f} H{x + r * 0.1f} L{x - r * 0.3f} {y - r * 0.2f} H{x - r} Z"), Brush.Plain(light));
        // The outline follows the light facet, which shares an edge with it and would cover its
        // inner half.
        c.Path(path, Brush.Plain(Ink).Pen(r * 0.22f));
    }

    static void Mystery(SKCanvas c)
    {
        Even(c, 560, 480);
        c.Shape("M9 42 Q8 10 30 8 H70 Q92 10 91 42 Z", plank, 2);
        c.Stroke("M26 20 H74 M24 31 H76", 0.9f, plankDark);
        c.Shape("M14 42 V17 Q16 11 23 9 V42 Z M86 42 V17 Q84 11 77 9 V42 Z", gold, 1.8f);
        Trunk(c, 42);
        // The badge spans 26 to 66, over the seam between lid and trunk at 42. The question mark
        // is a stroke and a dot that ends at 63.4, still inside.
        c.Oval(50, 46, 20, 20, cream, 2);
        c.Stroke("M42 41 A8.6 8.6 0 1 1 54 49.5 Q50 51.5 50 54", 5, Hue("purple"));
        c.DrawCircle(50, 60.5f, 2.9f, Brush.Plain(Hue("purple")));
    }

    /// <summary>He was faster, and has the diamond.</summary>
    static void Mole(SKCanvas c)
    {
        Even(c, 640, 600);
        // The layers go from the rear earth and the hole to the mole, his diamond, his paws and at
        // last the front earth, which hides where he comes out of the ground.
        c.Shape("M2 82 Q8 66 26 68 Q50 58 74 68 Q92 66 98 82 Q96 92 50 92 Q4 92 2 82 Z", earth, 2);
        c.DrawOval(50, 77, 33, 7.5f, Brush.Plain(Ink));
        c.Shape("M22 78 Q16 14 50 12 Q84 14 78 78 Q50 86 22 78 Z", fur, 2);
        c.Path("M34 79 Q34 50 50 49 Q66 50 66 79 Q50 83 34 79 Z", Brush.Plain(new(0xb6, 0xa3, 0xc9)));
        c.Stroke("M44 12 Q42 4 36 5 M50 11 Q52 3 58 4", 2, Ink);
        // Round spectacles, which make small eyes big.
        foreach (float x in new[] { 37f, 63f })
        {
            c.DrawCircle(x, 30, 9.6f, Brush.Plain(White));
            c.DrawCircle(x, 30, 9.6f, Brush.Plain(Ink).Pen(2.2f));
            // Both pupils are moved one unit to the right, not mirrored, so he looks to the side.
            c.DrawOval(x + 1, 31.5f, 3.8f, 4.6f, Brush.Plain(Ink));
            c.DrawCircle(x - 0.4f, 29.6f, 1.5f, Brush.Plain(White));
        }
        c.Stroke("M46.6 29 Q50 27 53.4 29", 2.2f, Ink);
        c.Stroke("M28 17 L43 19 M72 17 L57 19", 2.4f, Ink);
        c.Path("M36 46 Q50 51 66 43 Q66 59 51 59 Q38 58 36 46 Z", Brush.Plain(Hue("red-dark")));
        c.Box(44, 47.6f, 5.4f, 6, 1, White, 1);
        c.Box(50, 47.6f, 5.4f, 6, 1, White, 1);
        c.Oval(50, 41, 8.4f, 6, Hue("pink"), 1.8f);
        c.Shine(47, 39, 2.4f, 1.3f);
        Gem(c, 50, 73, 15, Hue("sky"), SKColors.White);
        // The sign mirrors paw and claws about x = 50. The paws are centred at 34 and 66, right at
        // the sides of the diamond, which spans 35 to 65, so they seem to hold it.
        foreach (int side in new[] { -1, 1 })
        {
            c.Oval(50 + side * 16, 72, 7, 6, Hue("pink-light"), 1.8f);
            c.Stroke(FormattableString.Invariant($"M{50 + side * 11} 70 V74 M{50 + side * 14} 69 V74"), 1.1f, Ink);
        }
        c.Shape("M2 84 Q18 76 34 84 Q50 78 66 84 Q84 76 98 84 Q98 93 50 93 Q2 93 2 84 Z", earth, 2);
    }

    static void Cart(SKCanvas c)
    {
        Even(c, 460, 380);
        // The load is drawn before the tub and its rim, which cover the lower coins. No wheels are
        // drawn here: they are a sprite of their own, cartwheel.
        foreach ((float x, float y, float r) in new[] { (25f, 30f, 9f), (75f, 30f, 9f), (38f, 22f, 10f), (62f, 22f, 10f), (50f, 15f, 10f), (50f, 30f, 10f) }) Coin(c, x, y, r);
        Gem(c, 33, 29, 8, Hue("sky"), Hue("sky-light"));
        c.Shape("M6 34 H94 L84 70 H16 Z", iron, 2.4f);
        c.Box(2, 30, 96, 9, 4, plank, 2.2f);
        c.Stroke("M30 40 L34 69 M70 40 L66 69", 1.6f, new(0x62, 0x6e, 0x8c));
        Smile(c, 33);
    }

    static void CartWheel(SKCanvas c)
    {
        c.Oval(50, 50, 42, 42, new(0x5d, 0x68, 0x84), 9);
        c.Stroke("M50 22 V78 M22 50 H78", 8, iron);
        // Covers the place where the spokes cross.
        c.Oval(50, 50, 11, 11, gold, 6);
    }

    /// <summary>Fills a well from the left.</summary>
    static void Bar(SKCanvas c)
    {
        Even(c, 1200, 90);
        // The visible height is 100 * 90 / 1200 = 7.5, and a radius of half that makes the ends
        // fully round. The shapes below are drawn up to 8 and cut off by this clip.
        c.ClipRoundRect(new SKRoundRect(new SKRect(0, 0, 100, 7.5f), 3.75f), SKClipOperation.Intersect, true);
        c.DrawRect(0, 0, 100, 8, Brush.Plain(gold));
        // Stripes 3 wide, one every 6 units, leaning 5 to the right on their way up. Starting at
        // -1 gives a stripe whose top runs from -1 to 2, which fills the upper left corner; the
        // last, at 96, leaves on the right.
        for (int i = -1; i < 17; i++) c.Path($"M{i * 6} 8 L{i * 6 + 5} 0 H{i * 6 + 8} L{i * 6 + 3} 8 Z", Brush.Plain(new(0xff, 0xd9, 0x5c)));
        c.DrawRect(0, 0, 100, 1.6f, Brush.Plain(White.WithAlpha(110)));
        c.DrawRect(0, 6, 100, 2, Brush.Plain(new(0xee, 0x95, 0x1c)));
    }

    static void Pointer(SKCanvas c)
    {
        // Higher than wide: y runs to about 130.8, and the tip is at 126.
        Even(c, 130, 170);
        c.Shape("M50 126 Q6 66 8 42 Q12 6 50 5 Q88 6 92 42 Q94 66 50 126 Z", Hue("red"), 6);
        c.Oval(50, 42, 17, 17, gold, 5);
    }

    static void Dynamite(SKCanvas c)
    {
        c.Stroke("M52 26 Q54 8 72 12", 7, Ink);
        c.Stroke("M52 26 Q54 8 72 12", 3, goldLight);
        c.Path("M80 0 L84 9 L94 8 L87 15 L92 24 L82 20 L75 27 L75 17 L66 13 L76 10 Z", Brush.Plain(Hue("orange")));
        // The middle stick comes last, so its outline lies over those of its neighbours, and
        // stands 6 units higher. It also covers the lower end of the fuse.
        foreach (float x in new[] { 12f, 64f, 38f }) c.Box(x, x == 38 ? 24 : 30, 25, 66, 7, Hue("red"), 4.6f);
        c.Box(8, 50, 85, 17, 5, cream, 4.6f);
        c.Stroke("M40 55 V62 M50 55 V62 M60 55 V62", 3.6f, Hue("red-dark"));
    }

    static void Clover(SKCanvas c)
    {
        c.Stroke("M50 52 Q52 78 66 94", 11, Ink);
        c.Stroke("M50 52 Q52 78 66 94", 4.6f, Hue("green-dark"));
        for (int i = 0; i < 4; i++)
        {
            c.Save();
            // One upright leaf is turned to 45, 135, 225 and 315 degrees about its own tip at 50,
            // 47, where the leaves meet. Without Save and Restore the turns would add up.
            c.RotateDegrees(i * 90 + 45, 50, 47);
            c.Shape("M50 47 Q28 32 32 16 Q40 4 50 14 Q60 4 68 16 Q72 32 50 47 Z", Hue("green"), 4.6f);
            c.Stroke("M50 42 V26", 3, Hue("green-light"));
            c.Restore();
        }
    }

    static void Potion(SKCanvas c)
    {
        c.Shape("M39 18 H61 V38 Q88 48 86 70 Q82 94 50 94 Q18 94 14 70 Q12 48 39 38 Z", new(0xd8, 0xf2, 0xff), 4.6f);
        c.Path("M19 62 Q34 56 50 62 Q66 68 82 61 Q86 90 50 90 Q16 90 19 62 Z", Brush.Plain(Hue("purple")));
        foreach ((float x, float y, float r) in new[] { (38f, 76f, 4f), (58f, 80f, 5f), (64f, 70f, 3f) }) c.DrawCircle(x, y, r, Brush.Plain(Hue("purple-light")));
        // The cork reaches down to 22, past the rim of the neck at 18, so it seems to be stuck in.
        c.Box(36, 6, 28, 16, 4, plank, 4.6f);
        c.Shine(27, 58, 4, 9, 20);
    }

    static void Pickaxe(SKCanvas c)
    {
        c.Stroke("M24 90 L66 30", 16, Ink);
        c.Stroke("M24 90 L66 30", 8, plank);
        // Follows the handle and covers its upper end.
        c.Shape("M22 22 Q58 4 78 26 Q96 48 84 80 Q82 54 66 40 Q48 24 22 22 Z", iron, 4.6f);
        c.Stroke("M44 18 Q64 18 74 32", 3.4f, White);
    }

    static void Coins(SKCanvas c)
    {
        // From the bottom up, at 82, 71, 60 and 49: each coin covers part of the one below and
        // leaves its front edge in sight.
        for (int i = 0; i < 4; i++)
        {
            c.Oval(34, 82 - i * 11, 27, 12, gold, 4.4f);
            c.DrawOval(34, 81 - i * 11, 15, 5.6f, Brush.Plain(goldLight));
        }
        Coin(c, 69, 66, 26);
        c.Shine(58, 55, 4, 7, 35);
    }

    static void Sack(SKCanvas c)
    {
        c.Shape("M34 30 Q24 10 34 8 Q42 14 50 8 Q58 14 66 8 Q76 10 66 30 Z", plank, 4.6f);
        c.Shape("M36 28 H64 Q94 52 90 76 Q86 94 50 94 Q14 94 10 76 Q6 52 36 28 Z", plank, 4.6f);
        // The red band, from 25 to 34, hides the seam where the neck and the body of the sack
        // overlap between 28 and 30.
        c.Box(32, 25, 36, 9, 4, Hue("red"), 4);
        Coin(c, 50, 66, 19);
    }

    static void Wheel(SKCanvas c)
    {
        // Three discs make the rim: ink, red from 47.8 inward, and ink again from 42.2.
        c.DrawCircle(50, 50, 49, Brush.Plain(Ink));
        c.DrawCircle(50, 50, 47.8f, Brush.Plain(Hue("red")));
        c.DrawCircle(50, 50, 42.2f, Brush.Plain(Ink));
        SKColor[] colours = [new(0xff, 0xe1, 0x8a), new(0x8f, 0xdc, 0xf5), new(0xff, 0xf3, 0xd6), new(0xff, 0xb3, 0xc9)];
        for (int i = 0; i < 8; i++)
        {
            c.Save();
            // A sector reaches 22.5 degrees to either side of straight up, so the first is centred
            // at the top, not beside it. Anything that reads a prize from the turn of the wheel
            // must count from there.
            c.RotateDegrees(i * 45, 50, 50);
            (float sin, float cos) = MathF.SinCos(MathF.PI / 8);
            string sector = FormattableString.Invariant($"M50 50 L{50 - sin * 41} {50 - cos * 41} A41 41 0 0 1 {50 + sin * 41} {50 - cos * 41} Z");
            // Four colours go round twice, so neighbours differ and opposite sectors match.
            c.Path(sector, Brush.Plain(colours[i % colours.Length]));
            c.Path(sector, Brush.Plain(Ink).Pen(0.9f));
            c.Restore();
        }
        for (int i = 0; i < 24; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 12);
            // The lamps sit 15 degrees apart on radius 45, the middle of the red band between 42.2
            // and 47.8. Their number is even, so white and gold also alternate where the circle
            // closes.
            c.DrawCircle(50 + sin * 45, 50 - cos * 45, 1.5f, Brush.Plain(i % 2 == 0 ? White : gold));
        }
    }

    static void Rays(SKCanvas c)
    {
        SKPaint fading = Brush.Plain(White);
        // The white fades to nothing at radius 50.
        fading.Shader = SKShader.CreateRadialGradient(new SKPoint(50, 50), 50, [White.WithAlpha(230), White.WithAlpha(120), White.WithAlpha(0)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        for (int i = 0; i < 12; i++)
        {
            (float a, float b) = (i * MathF.Tau / 12, (i + 0.5f) * MathF.Tau / 12);
            // A ray is 15 degrees wide and followed by a gap as wide. Its outer edge is straight,
            // and even its middle is 51.6 from the centre, beyond where the white has faded out,
            // so the edge is not seen.
            c.Path(FormattableString.Invariant($"M50 50 L{50 + MathF.Sin(a) * 52} {50 - MathF.Cos(a) * 52} L{50 + MathF.Sin(b) * 52} {50 - MathF.Cos(b) * 52} Z"), fading);
        }
    }
}
