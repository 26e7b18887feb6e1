/*
 * Paints the pictures of the game's washable things with Skia shapes, listed by name in Pictures.
 * Thing wraps a painter for a square picture and Around one for a strip twice as wide as high, and
 * both scale the canvas so that painters work in units of 512, or 1024 by 512. Painters layer from
 * back to front, so the order of calls decides which outlines stay visible. Some build on others:
 * Mouse on Sneaker, Captain on Duck, Driver on Robot. Sneaker, Mouse and Boot leave the canvas
 * transformed, so whatever is drawn after them in the same picture is moved too.
 */
using SkiaSharp;

namespace Art;

/// <summary>What gets dirty, in its bright colours. Each stands on the lower edge of a square of 512; what turns is painted all around.</summary>
sealed class ChoresThings : GameSprites
{
    const int Side = 512;
    /// <summary>
    /// Outline widths in painter units: Edge for the large bodies, Thin for details laid on them.
    /// </summary>
    const float Edge = 9, Thin = 6;

    protected override string Game => "chores";

    /// <summary>
    /// Boot and Plate serve several entries through lambdas that fix the colours, the mirroring or
    /// the sign. The painters are private, so a new one shows up only through an entry here or a
    /// call from another painter.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        Thing("sneaker", Sneaker), Thing("mouse", Mouse), Thing("car", Car), Thing("bear", Bear), Thing("duck", Duck), Thing("captain", Captain), Thing("robot", Robot), Thing("driver", Driver), Thing("cushion", Cushion), Thing("dog", Dog),
        Thing("bootleft", c => Boot(c, "yellow", "orange", flip: false)), Thing("bootright", c => Boot(c, "yellow", "orange", flip: true)),
        Thing("plateblue", c => Plate(c, "blue", Flower)), Thing("platepink", c => Plate(c, "pink", Heart)), Thing("plategreen", c => Plate(c, "green", Star)),
        Around("ball", Ball), Around("vase", Vase), Around("globe", Globe),
    ];

    static Drawn Thing(string name, Action<SKCanvas> paint) => new(name, Side, Side, c =>
    {
        // Maps 512 painter units onto 100 canvas units, so x = 256 lands at 50.
        c.Scale(100f / Side);
        paint(c);
    });

    /// <summary>A strip of 1024 × 512.</summary>
    static Drawn Around(string name, Action<SKCanvas> paint) => new(name, 1024, Side, c =>
    {
        // Each axis gets its own factor, because both must end at 100: the middle of the strip,
        // (512, 256), becomes (50, 50).
        c.Scale(100f / 1024, 100f / Side);
        paint(c);
    });

    static SKColor Hue(string name) => Toon.Hue(name);
    static SKColor Pale(string name, float share = 0.4f) => Brush.Mix(name, "white", share);
    static void Dot(SKCanvas c, float x, float y, float size, SKColor color) => c.DrawCircle(x, y, size, Brush.Plain(color));

    static void Sneaker(SKCanvas c)
    {
        // Lowers the shoe so that the sole's lowest point, y 454, comes to 491, near the bottom of
        // the square. The shift is not undone, so a caller has to draw the sneaker last or save
        // the canvas first.
        c.Translate(0, 37);
        c.Shape("M36 76 Q60 26 140 28 Q220 32 268 62 Q276 170 350 222 Q470 262 488 350 L488 400 L30 400 Q18 240 36 76 Z", Hue("red"), Edge);
        c.Path("M40 78 Q66 34 140 36 Q214 40 263 66 L267 106 Q150 76 36 118 Z", Brush.Plain(Hue("sky")));
        c.Shape("M352 400 Q338 300 392 252 Q478 282 488 352 L488 400 Z", Hue("white"), Thin);
        c.Shape("M22 380 L494 380 Q504 452 470 454 L48 454 Q14 450 22 380 Z", Hue("white"), Edge);
        c.Stroke("M26 416 L498 416", 9, Hue("sky"));
        // Each lace is stroked twice along the same line, 19 wide in ink and then 11 in white,
        // which leaves a dark rim of 4 on either side. Invariant formatting keeps a decimal comma
        // out of the path text, where a comma separates coordinates.
        foreach ((float x, float y) in new[] { (268f, 122f), (284f, 170f), (318f, 212f), (356f, 240f) })
        {
            c.Stroke(FormattableString.Invariant($"M{x - 62} {y + 34} L{x} {y}"), 19, Toon.Ink);
            c.Stroke(FormattableString.Invariant($"M{x - 62} {y + 34} L{x} {y}"), 11, SKColors.White);
        }
        Star(c, 110, 232, 56);
    }

    /// <summary>The sneaker has been let.</summary>
    static void Mouse(SKCanvas c)
    {
        SKColor fur = Brush.Mix("grey", "slate", 0.3f);
        // The ears come before the head, so that its fill hides their inner edges; side mirrors
        // them around x = 170.
        foreach (int side in new[] { -1, 1 })
        {
            c.Oval(170 + side * 92, 66, 56, 56, fur, Edge);
            Dot(c, 170 + side * 92, 68, 32, Hue("pink-light"));
        }
        c.Oval(170, 144, 112, 100, fur, Edge);
        c.DrawOval(170, 176, 74, 52, Brush.Plain(Pale("grey", 0.7f)));
        // The head is painted already, so the shoe covers its lower part and the mouse seems to
        // sit inside. With the sneaker's own shift of 37, the sole's y of 454 ends at 152 + 0.7 ×
        // 491, about 496. Translating before scaling keeps the offset itself unscaled.
        c.Translate(24, 152);
        c.Scale(0.9f, 0.7f);
        Sneaker(c);
    }

    /// <summary>
    /// The path is drawn around the origin, reaching 48 units at most, and size / 50 scales it, so
    /// a size of 50 gives it as written. Save and Restore keep the caller's coordinates intact.
    /// Star, Heart and Flower share one signature so that Plate can take any of them as its sign.
    /// </summary>
    static void Star(SKCanvas c, float x, float y, float size)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size / 50);
        c.Shape("M0 -48 L15 -16 L48 -12 L23 12 L30 46 L0 29 L-30 46 L-23 12 L-48 -12 L-15 -16 Z", Hue("yellow"), Thin);
        c.Restore();
    }

    /// <summary>
    /// Works like Star, with its own path around the origin; the car's size of 15 shrinks it to
    /// 0.3.
    /// </summary>
    static void Heart(SKCanvas c, float x, float y, float size)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size / 50);
        c.Shape("M0 44 Q-62 -4 -36 -34 Q-12 -50 0 -20 Q12 -50 36 -34 Q62 -4 0 44 Z", Hue("red"), Thin);
        c.Restore();
    }

    static void Flower(SKCanvas c, float x, float y, float size)
    {
        // The step of 1.257 is a fifth of a full turn in radians, and petal 0 points straight up.
        // Petals sit 0.58 of the size away with a radius of 0.42, so the flower reaches exactly
        // size from its centre: 17.4 + 12.6 = 30 for a size of 30.
        for (int i = 0; i < 5; i++) Dot(c, x + size * 0.58f * MathF.Sin(i * 1.257f), y - size * 0.58f * MathF.Cos(i * 1.257f), size * 0.42f, Hue("orange"));
        Dot(c, x, y, size * 0.34f, Hue("yellow"));
    }

    static void Car(SKCanvas c)
    {
        // The wheels go first: they start at y 400 and the body reaches down to 422, which hides
        // their tops.
        foreach (float x in new[] { 52f, 372f }) c.Box(x, 400, 88, 92, 22, new SKColor(0x4a, 0x44, 0x5c), Edge);
        c.Shape("M112 60 Q124 24 170 22 L342 22 Q388 24 400 60 L442 208 L70 208 Z", Hue("lime"), Edge);
        c.Shape("M142 72 Q148 54 172 54 L340 54 Q364 54 370 72 L402 196 L110 196 Z", Pale("sky", 0.45f), Thin);
        c.Path("M180 60 L238 60 L190 190 L130 190 Z", Brush.Plain(SKColors.White.WithAlpha(110)));
        // Covers the lower rim of the cabin, which ends at 208, while this box starts at 196.
        c.Box(22, 196, 468, 226, 62, Hue("lime"), Edge);
        c.Path("M40 300 L472 300 L472 330 L40 330 Z", Brush.Plain(SKColors.White));
        foreach (int side in new[] { -1, 1 })
        {
            c.Oval(256 + side * 164, 268, 46, 46, Hue("yellow"), Edge);
            // The glint is shifted by -14 for both lamps and not mirrored with side, so the light
            // seems to come from the same direction on each.
            Dot(c, 256 + side * 164 - 14, 254, 13, SKColors.White);
        }
        c.Box(44, 364, 424, 52, 24, Pale("slate", 0.6f), Edge);
        c.Box(196, 370, 120, 40, 8, SKColors.White, Thin);
        Heart(c, 256, 390, 15);
    }

    static void Bear(SKCanvas c)
    {
        // Ears and arms lie beneath belly and head, which are painted later and cover the inner
        // edges. The feet have a loop of their own further down because they must lie over the
        // belly.
        foreach (int side in new[] { -1, 1 })
        {
            c.Oval(256 + side * 118, 82, 62, 62, Hue("orange"), Edge);
            Dot(c, 256 + side * 118, 86, 34, Hue("pink-light"));
            c.Oval(256 + side * 176, 344, 56, 74, Hue("orange"), Edge);
        }
        c.Oval(256, 366, 176, 120, Hue("orange"), Edge);
        c.DrawOval(256, 384, 112, 88, Brush.Plain(Hue("yellow-light")));
        foreach (int side in new[] { -1, 1 })
        {
            c.Oval(256 + side * 124, 442, 70, 50, Hue("orange"), Edge);
            c.DrawOval(256 + side * 124, 446, 40, 28, Brush.Plain(Hue("pink-light")));
        }
        c.Oval(256, 182, 178, 148, Hue("orange"), Edge);
        c.DrawOval(256, 214, 104, 78, Brush.Plain(Hue("yellow-light")));
        // Painted after the head, whose chin reaches y 330, so that the scarf, which starts at
        // 322, overlaps it.
        c.Shape("M196 322 Q256 350 316 322 L336 364 L272 348 L256 372 L240 348 L176 364 Z", Hue("sky"), Thin);
    }

    /// <summary>He has been in everybody's way, and then in the mud.</summary>
    static void Dog(SKCanvas c)
    {
        SKColor fur = Brush.Mix("brown-light", "orange-light", 0.15f), ear = Brush.Mix("brown", "orange", 0.3f), belly = Brush.Mix("cream", "white", 0.5f);
        // The wider stroke below forms the tail's outline: (42 - 24) / 2 = 9 on either side, the
        // same as Edge. If one width changes, the other must follow. The body then covers the
        // tail's root.
        c.Stroke("M404 420 Q486 400 478 306", 42);
        c.Stroke("M404 420 Q486 400 478 306", 24, fur);
        c.Oval(256, 376, 158, 116, fur, Edge);
        c.DrawOval(256, 396, 84, 88, Brush.Plain(belly));
        foreach (int side in new[] { -1, 1 })
        {
            c.Oval(256 + side * 130, 446, 66, 46, fur, Edge);
            c.Box(256 + side * 58 - 36, 352, 72, 138, 34, fur, Thin);
            c.Stroke(FormattableString.Invariant($"M{256 + side * 58 - 12} 488 l0 -22 M{256 + side * 58 + 12} 488 l0 -22"), 6);
        }
        c.Oval(256, 170, 168, 146, fur, Edge);
        c.DrawOval(256, 226, 96, 68, Brush.Plain(belly));
        // The two ears are mirror images, each x of the second path being 512 minus that of the
        // first, so a change to one has to be made in both.
        c.Shape("M118 70 Q30 62 36 196 Q44 276 92 262 Q138 226 132 120 Z", ear, Edge);
        c.Shape("M394 70 Q482 62 476 196 Q468 276 420 262 Q374 226 380 120 Z", ear, Edge);
        c.Shape("M150 296 Q256 348 362 296 L366 330 Q256 384 146 330 Z", Hue("red"), Thin);
        c.Oval(256, 356, 26, 26, Hue("yellow"), Thin);
    }

    static void Duck(SKCanvas c)
    {
        c.Shape("M60 236 Q14 220 22 300 Q30 484 250 490 Q480 488 490 316 Q492 232 446 226 Q400 262 340 232 L120 232 Z", Hue("yellow"), Edge);
        c.Oval(236, 158, 150, 140, Hue("yellow"), Edge);
        // A patch without an outline paints over parts of the rims where head and body overlap, so
        // that they read as one shape.
        c.DrawRect(120, 236, 220, 54, Brush.Plain(Hue("yellow")));
        c.Shape("M214 26 Q206 2 236 10 Q242 -8 260 12 Q282 10 266 34 Z", Hue("yellow"), Thin);
        c.Shape("M250 330 Q380 290 430 326 Q420 430 316 428 Q256 412 250 330 Z", Hue("orange"), Thin);
        c.Stroke("M300 392 Q350 396 384 360", 7);
        c.Shape("M96 288 Q230 330 352 288 L356 318 Q230 364 92 318 Z", Hue("red"), Thin);
        // Five dots follow the sagging scarf along half a sine wave: y runs from 314 down to 328
        // in the middle and back to about 314.
        for (int i = 0; i < 5; i++) Dot(c, 130 + i * 48, 314 + 14 * MathF.Sin(i * 0.78f), 8, SKColors.White);
    }

    /// <summary>A duck that goes to sea.</summary>
    static void Captain(SKCanvas c)
    {
        c.Save();
        // Shrinks the duck towards the middle of the bottom edge, which stays in place, and so
        // makes room for the hat above. Hat coordinates below zero are therefore still inside: y =
        // -92 becomes 512 - 0.84 × 604, about 5. The hat is drawn at the same scale, so it keeps
        // to the duck's coordinates.
        c.Scale(0.84f, 0.84f, Side / 2f, Side);
        Duck(c);
        c.Shape("M92 44 Q60 -20 130 -52 Q236 -92 342 -52 Q412 -20 380 44 Q236 4 92 44 Z", SKColors.White, Edge);
        c.Shape("M92 44 Q236 4 380 44 L374 82 Q236 44 98 82 Z", Hue("blue"), Edge);
        c.Shape("M112 78 Q236 40 360 78 Q330 112 236 104 Q142 112 112 78 Z", Toon.Ink, 0);
        Star(c, 236, -14, 34);
        c.Restore();
    }

    static void Robot(SKCanvas c)
    {
        c.Stroke("M256 40 L256 8", 12);
        c.Oval(256, 18, 16, 14, Hue("red"), Thin);
        // Arms, legs and ears are painted before the head and torso boxes, which overlap their
        // inner edges and make them look attached.
        foreach (int side in new[] { -1, 1 })
        {
            c.Box(256 + side * 194 - 34, 286, 68, 130, 28, Hue("purple"), Edge);
            c.Box(256 + side * 82 - 52, 428, 104, 64, 20, Hue("purple"), Edge);
            c.Box(256 + side * 176 - 22, 110, 44, 70, 12, Hue("yellow"), Edge);
        }
        c.Box(96, 36, 320, 220, 52, Hue("sky"), Edge);
        c.Box(122, 62, 268, 168, 34, Pale("sky", 0.75f), Thin);
        c.Box(90, 262, 332, 184, 40, Hue("sky"), Edge);
        c.Box(130, 292, 150, 116, 18, Pale("yellow"), Thin);
        c.Stroke("M146 360 L176 360 L192 318 L214 388 L230 348 L264 348", 8, Hue("red"));
        foreach ((float y, string hue) in new[] { (310f, "red"), (352f, "green"), (394f, "yellow") }) c.Oval(348, y, 18, 18, Hue(hue), Thin);
    }

    /// <summary>So that is who drives the robot.</summary>
    static void Driver(SKCanvas c)
    {
        Robot(c);
        // The dark opening covers the robot's panel and its three lamps, which lie within x 130 to
        // 366. If those are moved beyond this box, they show beside it.
        c.Box(112, 278, 288, 152, 34, Brush.Mix("purple-dark", "ink", 0.5f), Edge);
        c.Oval(256, 398, 84, 66, Hue("yellow"), Thin);
        c.Box(112, 418, 288, 26, 10, Hue("sky"), Thin);
        c.Shape("M246 322 Q238 296 256 302 Q272 290 270 322 Z", Hue("yellow"), Thin);
        foreach (int side in new[] { -1, 1 })
        {
            Dot(c, 256 + side * 34, 366, 9, Toon.Ink);
            Dot(c, 259 + side * 34, 363, 3, SKColors.White);
            c.Stroke(FormattableString.Invariant($"M{256 + side * 112} 418 L{256 + side * 104} 362"), 12);
            c.Oval(256 + side * 104, 352, 18, 18, Hue("red"), Thin);
        }
        c.Shape("M236 378 L276 378 L256 402 Z", Hue("orange"), Thin);
    }

    static void Cushion(SKCanvas c)
    {
        c.Shape("M26 90 Q20 40 76 50 Q256 76 436 50 Q492 40 486 90 Q462 270 486 440 Q492 498 436 488 Q256 462 76 488 Q20 498 26 440 Q50 270 26 90 Z", Hue("violet"), Edge);
        // Drawn with a pen of 8, this is a line inside the cushion's rim and not a filled area.
        c.Path("M62 104 Q256 122 450 104 Q432 270 450 436 Q256 416 62 436 Q80 270 62 104 Z", Brush.Plain(Hue("yellow-light")).Pen(8));
        foreach ((float x, float y) in new[] { (136f, 180f), (376f, 180f), (136f, 374f), (376f, 374f), (256f, 404f) })
        {
            c.DrawOval(x, y + 10, 24, 20, Brush.Plain(Hue("pink-light")));
            // Three toes above each pad: the middle one is 18 above the given point, the outer two
            // only 11, which gives the paw its arch.
            for (int i = -1; i <= 1; i++) Dot(c, x + i * 20, y - 18 + Math.Abs(i) * 7, 9, Hue("pink-light"));
        }
    }

    static void Boot(SKCanvas c, string hue, string trim, bool flip)
    {
        // Mirrors around x = 256, so the toe at 488 moves to 24 and one set of paths serves both
        // boots. It has to precede the drawing and stays in force to the end of the picture.
        if (flip) c.Scale(-1, 1, Side / 2, 0);
        c.Shape("M56 52 L316 52 L322 238 Q400 262 458 316 Q494 350 488 440 L36 440 Q62 240 56 52 Z", Hue(hue), Edge);
        c.Box(38, 22, 296, 68, 30, Hue(trim), Edge);
        c.Shape("M24 430 L496 430 Q500 490 470 492 L48 492 Q18 488 24 430 Z", Hue(trim), Edge);
        foreach ((float x, float y) in new[] { (110f, 150f), (276f, 170f), (96f, 384f), (210f, 396f), (330f, 392f), (424f, 372f) }) Flower(c, x, y, 30);
    }

    static void Plate(SKCanvas c, string hue, Action<SKCanvas, float, float, float> sign)
    {
        c.Oval(256, 256, 238, 236, SKColors.White, Edge);
        // A pen of 46 on a radius of 205 gives a ring from 182 to 228. The disc of 160 on the next
        // line leaves a white band between the two.
        c.DrawCircle(256, 256, 205, Brush.Plain(Hue(hue)).Pen(46));
        c.DrawCircle(256, 256, 160, Brush.Plain(Pale(hue, 0.72f)));
        // Ten dots run along the middle of the ring, a tenth of a turn (0.6283) apart, starting at
        // the top.
        for (int i = 0; i < 10; i++) Dot(c, 256 + 205 * MathF.Sin(i * 0.6283f), 256 - 205 * MathF.Cos(i * 0.6283f), 11, SKColors.White);
        // The four signs keep the centre of the plate bare, roughly from y 166 to 302.
        sign(c, 256, 372, 44);
        foreach (int side in new[] { -1, 1 }) sign(c, 256 + side * 92, 330, 28);
        sign(c, 256, 136, 30);
    }

    static void Strip(SKCanvas c, float x, float y, float scale, Action<SKCanvas> face)
    {
        // Saving and restoring lets callers place several strips in a loop without their offsets
        // adding up. As the translation comes first, x and y count in units of the whole picture.
        c.Save();
        c.Translate(x, y);
        // The strip is stretched around the body.
        c.Scale(scale * 0.72f, scale);
        face(c);
        c.Restore();
    }

    static void Ball(SKCanvas c)
    {
        string[] hues = ["red", "white", "sky", "white", "yellow", "white", "green", "white"];
        for (int i = 0; i < 8; i++) c.DrawRect(i * 128, 0, 128, 512, Brush.Plain(Hue(hues[i])));
        // Nine lines for eight panels: the first and last are each cut in half by the picture's
        // edge and make up one full line where the ends of the strip meet.
        for (int i = 0; i <= 8; i++) c.DrawRect(i * 128 - 4, 0, 8, 512, Brush.Plain(Toon.Ink));
        foreach (int y in new[] { 0, 470 })
        {
            c.DrawRect(0, y, 1024, 42, Brush.Plain(Hue("orange")));
            // The dark line lies on the inner side of each band, at 42 to 50 above and 462 to 470
            // below.
            c.DrawRect(0, y == 0 ? 42 : 462, 1024, 8, Brush.Plain(Toon.Ink));
        }
        // 192 + i * 256 is the middle of a white panel, the first of which spans 128 to 256.
        // Reordering the hues would put the strips on other colours.
        for (int i = 0; i < 4; i++) Strip(c, 192 + i * 256 - 41, 200, 0.92f, ChoresSprites.Clean);
    }

    static void Vase(SKCanvas c)
    {
        c.DrawRect(0, 0, 1024, 512, Brush.Plain(Hue("teal")));
        foreach ((float y, float height, string hue) in new[] { (0f, 40f, "yellow"), (64f, 18f, "white"), (388f, 18f, "white"), (420f, 92f, "orange") }) c.DrawRect(0, y, 1024, height, Brush.Plain(Hue(hue)));
        // Eight columns of 128 fill the 1024 exactly. A blossom reaches 32 + 22 = 54 from its
        // middle, so it stays within its column and is not cut at the join; the even count lets
        // the two colours go on alternating across it.
        for (int i = 0; i < 8; i++)
        {
            c.Stroke(FormattableString.Invariant($"M{i * 128 + 64} 372 Q{i * 128 + 40} 300 {i * 128 + 64} 230"), 9, Hue("green-dark"));
            c.DrawOval(i * 128 + 84, 316, 22, 10, Brush.Plain(Hue("green")));
            for (int leaf = 0; leaf < 6; leaf++) Dot(c, i * 128 + 64 + 32 * MathF.Sin(leaf * 1.047f), 190 - 32 * MathF.Cos(leaf * 1.047f), 22, Hue(i % 2 == 0 ? "pink" : "yellow"));
            Dot(c, i * 128 + 64, 190, 20, Hue(i % 2 == 0 ? "yellow" : "red"));
            c.Path(FormattableString.Invariant($"M{i * 128} 512 L{i * 128 + 64} 426 L{i * 128 + 128} 512 Z"), Brush.Plain(Hue("red")));
        }
    }

    static void Globe(SKCanvas c)
    {
        c.DrawRect(0, 0, 1024, 512, Brush.Filled(Hue("sky"), Hue("blue"), 0, 512));
        // The lands keep between x 50 and 930, so none is cut where the left and right ends of the
        // strip meet.
        foreach (string land in new[]
        {
            "M60 120 Q150 70 250 110 Q300 170 230 210 Q180 230 200 280 Q120 260 90 200 Q50 170 60 120 Z", "M190 300 Q270 280 290 340 Q270 430 220 460 Q180 390 190 300 Z",
            "M430 110 Q520 70 560 130 Q590 180 520 190 Q440 190 430 110 Z", "M440 220 Q540 200 590 260 Q580 340 520 410 Q470 380 470 310 Q420 280 440 220 Z",
            "M610 90 Q760 60 900 110 Q930 190 840 220 Q800 290 740 240 Q650 230 610 90 Z", "M800 330 Q890 300 920 360 Q900 420 830 400 Q780 380 800 330 Z",
        })
            c.Shape(land, Hue("lime"), Thin);
        // Each ice cap ends at the same height on both sides, 34 here and 476 for the lower one,
        // so that its rim runs on across the join. Change both ends together.
        c.Path("M0 0 L1024 0 L1024 34 Q960 60 900 36 Q820 62 740 38 Q640 64 560 36 Q450 60 360 36 Q240 62 160 38 Q80 60 0 34 Z", Brush.Plain(SKColors.White));
        c.Path("M0 512 L1024 512 L1024 476 Q900 450 780 474 Q640 448 500 476 Q340 450 200 474 Q80 452 0 476 Z", Brush.Plain(SKColors.White));
        for (int i = 0; i < 3; i++) Strip(c, 120 + i * 340, 196, 0.9f, ChoresSprites.Clean);
    }
}
