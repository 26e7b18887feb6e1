/*
 * Paints eight square pictures for the chores game, in pairs of an outside and what it hides: egg
 * and dragon, lamp and genie, chest and treasure, stone and throne. Thing gives every painter a
 * grid of 512 units with 256 as its middle. Shapes are laid from back to front, so moving a line
 * changes what covers what. Edge and Thin are the two usual widths of ink on that grid, and
 * mirrored parts come from loops over -1 and 1.
 */
using SkiaSharp;

namespace Art;

/// <summary>What nobody expects under the dirt: each hides the next one.</summary>
sealed class ChoresSurprises : GameSprites
{
    const int Side = 512;
    const float Edge = 9, Thin = 6;

    protected override string Game => "chores";

    protected override IEnumerable<Drawn> Pictures =>
    [
        Thing("egg", Egg), Thing("dragon", Dragon), Thing("lamp", Lamp), Thing("genie", Genie),
        Thing("chest", Chest), Thing("treasure", Treasure), Thing("stone", Stone), Thing("throne", Throne),
    ];

    static Drawn Thing(string name, Action<SKCanvas> paint) => new(name, Side, Side, c =>
    {
        // The canvas arrives 100 units wide; this makes one unit one pixel of the 512.
        c.Scale(100f / Side);
        paint(c);
    });

    static SKColor Hue(string name) => Toon.Hue(name);
    static SKColor Pale(string name, float share = 0.4f) => Brush.Mix(name, "white", share);
    static void Dot(SKCanvas c, float x, float y, float size, SKColor color) => c.DrawCircle(x, y, size, Brush.Plain(color));

    /// <summary>Somebody looks out.</summary>
    static void Egg(SKCanvas c)
    {
        c.Shape("M256 16 Q404 60 428 300 Q418 492 256 494 Q94 492 84 300 Q108 60 256 16 Z", Pale("sky", 0.55f), Edge);
        foreach ((float x, float y, float size, string hue) in new[]
        {
            (180f, 130f, 26f, "pink"), (322f, 110f, 20f, "violet"), (260f, 70f, 15f, "yellow"), (140f, 400f, 30f, "violet"), (250f, 440f, 24f, "pink"),
            (366f, 396f, 30f, "yellow"), (388f, 190f, 18f, "pink"), (124f, 196f, 14f, "yellow"),
        })
            Dot(c, x, y, size, Hue(hue));
        // The hole is plain ink over shell and spots, so the eyes that follow seem to look out of
        // the dark.
        c.Shape("M100 262 L152 222 L196 252 L242 210 L290 250 L340 216 L376 250 L414 236 L420 306 L372 340 L326 306 L276 346 L226 310 L176 344 L136 312 L92 326 Z", Toon.Ink, Thin);
        foreach (int side in new[] { -1, 1 })
        {
            Dot(c, 256 + side * 50, 280, 30, SKColors.White);
            // Pupils are moved by 6 and glints by 12 to the right in both eyes, so the two look
            // the same way.
            Dot(c, 262 + side * 50, 284, 16, Hue("green-dark"));
            Dot(c, 268 + side * 50, 276, 6, SKColors.White);
        }
    }

    static void Dragon(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
        {
            c.Save();
            // Mirrors about x = 256 for side -1, so that a wing or horn has to be described once:
            // x = 340 lands on 172. Restore undoes it before the next side.
            c.Scale(side, 1, 256, 0);
            c.Shape("M340 320 Q420 200 492 190 Q476 240 500 274 Q456 276 456 320 Q410 316 372 366 Z", Hue("orange"), Edge);
            c.Shape("M318 84 Q340 20 384 24 Q388 74 362 108 Z", Hue("yellow"), Thin);
            c.Restore();
        }
        c.Shape("M210 64 L232 14 L256 50 L280 14 L302 64 Z", Hue("orange"), Thin);
        c.Oval(256, 366, 126, 112, Hue("green"), Edge);
        c.DrawOval(256, 380, 78, 90, Brush.Plain(Pale("yellow")));
        c.Oval(256, 180, 158, 132, Hue("green"), Edge);
        c.DrawOval(256, 226, 104, 66, Brush.Plain(Pale("green", 0.5f)));
        foreach (int side in new[] { -1, 1 }) c.Oval(256 + side * 130, 356, 34, 28, Hue("green"), Thin);
        // The broken shell comes after body and paws and hides their lower part, so the dragon
        // sits in it. Colour and dots match those in Egg, which ties the two pictures together.
        c.Shape("M84 392 L128 348 L172 396 L214 350 L256 398 L298 350 L340 396 L384 348 L428 392 Q420 494 256 496 Q92 494 84 392 Z", Pale("sky", 0.55f), Edge);
        foreach ((float x, float y, string hue) in new[] { (140f, 430f, "violet"), (220f, 456f, "pink"), (310f, 440f, "yellow"), (376f, 428f, "violet") }) Dot(c, x, y, 18, Hue(hue));
    }

    /// <summary>Whoever rubs it should not be surprised.</summary>
    static void Lamp(SKCanvas c)
    {
        // Ink 54 wide under orange 36 wide leaves 9 on each side, the same as Edge. The body comes
        // later and covers the places where the handle joins it.
        c.Stroke("M404 262 Q496 214 484 312 Q470 386 384 366", 54);
        c.Stroke("M404 262 Q496 214 484 312 Q470 386 384 366", 36, Hue("orange"));
        c.Shape("M196 380 Q70 372 14 214 Q66 190 98 226 Q126 274 206 262 Z", Hue("yellow"), Edge);
        c.Shape("M196 400 L316 400 L338 450 L174 450 Z", Hue("orange"), Edge);
        c.Box(142, 444, 228, 50, 24, Hue("yellow"), Edge);
        c.Oval(262, 322, 166, 96, Hue("yellow"), Edge);
        c.Shape("M164 248 Q180 164 262 160 Q344 164 360 248 Q262 274 164 248 Z", Hue("orange"), Edge);
        c.Oval(262, 142, 26, 26, Hue("red"), Thin);
        c.Stroke("M112 320 Q262 372 412 320", 10, Hue("orange-dark"));
        // The stones come after the band, on which they sit.
        foreach ((float x, float y, string hue) in new[] { (176f, 326f, "sky"), (262f, 340f, "red"), (348f, 326f, "sky") }) c.Oval(x, y, 21, 21, Hue(hue), Thin);
    }

    static void Genie(SKCanvas c)
    {
        c.Shape("M104 306 Q256 236 408 306 Q430 408 330 436 Q270 452 318 490 Q196 506 184 440 Q180 412 138 396 Q92 376 104 306 Z", Hue("sky"), Edge);
        c.Shape("M150 404 Q256 446 362 404 L352 436 Q256 474 166 436 Z", Hue("red"), Thin);
        // Each arm gets its ink and then its colour before the next begins. With both inks laid
        // first, the outline would vanish where the arms cross.
        foreach (string arm in new[] { "M112 318 Q150 400 330 366", "M400 318 Q362 400 182 366" })
        {
            c.Stroke(arm, 66);
            c.Stroke(arm, 48, Hue("sky"));
        }
        foreach (int side in new[] { -1, 1 })
        {
            // Half the width of 32 is taken off, which centres the bracelets 70 from the middle,
            // on the crossed arms.
            c.Box(256 + side * 70 - 16, 346, 32, 56, 10, Hue("yellow"), Thin);
            // Ears come before the head, which covers their inner halves.
            c.Oval(256 + side * 154, 176, 26, 36, Hue("sky"), Edge);
            c.DrawCircle(256 + side * 162, 226, 17, Brush.Plain(Hue("yellow")).Pen(9));
        }
        c.Oval(256, 168, 146, 122, Hue("sky"), Edge);
        c.Shape("M106 130 Q120 24 256 26 Q392 24 406 130 Q256 66 106 130 Z", Hue("violet"), Edge);
        c.Stroke("M150 92 Q256 30 362 92", 9, Hue("purple"));
        c.Oval(256, 70, 26, 28, Hue("red"), Thin);
        c.Shape("M256 40 Q226 12 262 2 Q298 14 256 40 Z", Hue("yellow"), Thin);
        c.Shape("M220 276 Q256 296 292 276 Q286 330 256 346 Q226 330 220 276 Z", Toon.Ink, 0);
    }

    static void Chest(SKCanvas c)
    {
        c.Shape("M40 236 Q40 70 150 66 L362 66 Q472 70 472 236 Z", Hue("brown"), Edge);
        c.Box(30, 226, 452, 262, 26, Brush.Mix("brown", "orange", 0.4f), Edge);
        // The seams run the full width and vanish under the metal bands that follow.
        foreach (int y in new[] { 312, 396 }) c.Stroke(FormattableString.Invariant($"M40 {y} L472 {y}"), 6, Hue("brown-dark"));
        foreach (int x in new[] { 84, 376 })
        {
            c.Box(x, 70, 52, 416, 10, Hue("yellow"), Thin);
            // Nails sit at x + 26, the middle of a band 52 wide. Their heights leave out 222 to
            // 256, where the rim is laid across the bands.
            foreach (int y in new[] { 108, 190, 290, 370, 450 }) Dot(c, x + 26, y, 8, Hue("orange-dark"));
        }
        c.Box(30, 222, 452, 34, 10, Hue("yellow"), Thin);
        c.Box(204, 206, 104, 120, 24, Hue("orange"), Edge);
        Dot(c, 256, 250, 17, Toon.Ink);
        c.Stroke("M256 254 L256 290", 15);
    }

    /// <summary>The gold has always been looked after by somebody.</summary>
    static void Treasure(SKCanvas c)
    {
        c.Shape("M36 210 Q30 34 150 30 L362 30 Q482 34 476 210 Z", Hue("brown-dark"), Edge);
        c.Shape("M74 200 Q74 70 160 66 L352 66 Q438 70 438 200 Z", Hue("red-dark"), Thin);
        c.Shape("M50 306 Q60 176 150 168 Q200 112 256 118 Q330 106 366 170 Q452 178 462 306 Z", Hue("yellow"), Edge);
        // Coins at y = 300 reach down to 328, but the box and its rim come later and hide their
        // lower parts, so they seem to lie inside.
        foreach ((float x, float y) in new[] { (96f, 262f), (150f, 206f), (372f, 204f), (424f, 262f), (86f, 300f), (434f, 300f) })
        {
            c.Oval(x, y, 28, 28, Hue("yellow"), Thin);
            Dot(c, x, y, 14, Hue("orange-light"));
        }
        c.Shape("M168 124 L156 28 L206 72 L256 8 L306 72 L356 28 L344 124 Z", Hue("orange"), Edge);
        foreach ((float x, string hue) in new[] { (200f, "red"), (256f, "sky"), (312f, "lime") }) Dot(c, x, 100, 14, Hue(hue));
        // Box and bands keep the left edge, width and lower end that they have in Chest, so the
        // open chest fits the closed one.
        c.Box(30, 300, 452, 188, 26, Brush.Mix("brown", "orange", 0.4f), Edge);
        c.Stroke("M40 396 L472 396", 6, Hue("brown-dark"));
        foreach (int x in new[] { 84, 376 }) c.Box(x, 300, 52, 186, 10, Hue("yellow"), Thin);
        c.Box(30, 296, 452, 34, 10, Hue("yellow"), Thin);
        // The gems are 52 wide and 66 apart, which leaves 14 between them.
        foreach ((float x, string hue) in new[] { (190f, "violet"), (256f, "red"), (322f, "lime") })
            c.Shape(FormattableString.Invariant($"M{x} 374 L{x + 26} 404 L{x} 444 L{x - 26} 404 Z"), Hue(hue), Thin);
    }

    /// <summary>Something golden glimmers in its cracks.</summary>
    static void Stone(SKCanvas c)
    {
        c.Shape("M70 250 Q60 120 170 84 Q250 14 350 70 Q462 110 452 240 Q506 360 438 440 Q400 496 256 492 Q110 498 72 436 Q10 350 70 250 Z", Brush.Mix("grey", "slate", 0.25f), Edge);
        c.Path("M110 250 Q110 140 196 116 Q160 190 170 270 Q120 330 110 250 Z", Brush.Plain(SKColors.White.WithAlpha(90)));
        // The three side cracks start at corners of the first one, 284,196 and 240,270 and
        // 300,330. A corner that moves has to take its branch along.
        foreach (string crack in new[] { "M250 60 L232 140 L284 196 L240 270 L300 330 L276 400 L310 486", "M284 196 L360 214 L410 180", "M240 270 L150 300 L120 360", "M300 330 L380 340 L424 396" })
        {
            c.Stroke(crack, 26);
            c.Stroke(crack, 13, Hue("yellow"));
        }
    }

    /// <summary>The king's, and nobody else's.</summary>
    static void Throne(SKCanvas c)
    {
        c.Shape("M104 270 Q112 420 196 432 L176 492 L336 492 L316 432 Q400 420 408 270 Z", Hue("yellow"), Edge);
        c.Box(104, 62, 304, 196, 34, Hue("yellow"), Edge);
        c.Box(84, 34, 344, 56, 26, Hue("orange"), Edge);
        c.Oval(256, 20, 30, 18, Hue("red"), Thin);
        // The seat reaches from 224 to 356 and so hides the gap between the upper part, which ends
        // at 258, and the bowl, which starts at 270.
        c.Oval(256, 290, 190, 66, Pale("pink", 0.3f), Edge);
        // The blue oval is smaller than the seat and leaves a pink ring around it; the pale streak
        // that follows makes it shine like water.
        c.Oval(256, 292, 118, 34, Hue("sky"), Thin);
        c.DrawOval(236, 284, 50, 9, Brush.Plain(SKColors.White.WithAlpha(170)));
        foreach ((float x, string hue) in new[] { (190f, "red"), (256f, "sky"), (322f, "red") }) c.Oval(x, 398, 17, 17, Hue(hue), Thin);
    }
}
