/*
 * Draws the soldiers' faces, the boats, the bars and two signs as vector pictures. Sprites pairs a
 * name and a size in pixels with a drawing method, and the coordinates run from 0 to 100 both ways
 * whatever that size is. Later shapes cover earlier ones, so the order of calls decides what lies
 * in front. A soldier is built around Bust: what he holds behind him is drawn before it, hat,
 * beard and things in front after it. The static colours are shared, so changing one recolours
 * several pictures.
 */
using SkiaSharp;

namespace Art;

/// <summary>Faces of the soldiers for their cards, boats for the row that waits, and bars.</summary>
sealed class IslandWarSprites : GameSprites
{
    static readonly SKColor coat = new(0x3f, 0x8c, 0xff), shade = new(0x24, 0x58, 0xc4), steel = new(0xc9, 0xcf, 0xdf), steel2 = new(0x8f, 0x9a, 0xb8),
        gold = new(0xff, 0xc8, 0x3d), wood = new(0xa8, 0x6b, 0x3c), cream = new(0xff, 0xf3, 0xdf), ice = new(0xbf, 0xe9, 0xff);

    protected override string Game => "islandwar";

    /// <summary>
    /// The lambdas fix a colour, so that one method serves several sprites. A boat that is gone has
    /// no hull at all, just waves.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("infantry", 200, 200, Infantry), new("ironguard", 200, 200, Ironguard), new("royalguard", 200, 200, RoyalGuard), new("arcticwolf", 200, 200, ArcticWolf),
        new("axethrower", 200, 200, AxeThrower), new("archer", 200, 200, Archer), new("hunter", 200, 200, Hunter), new("firemage", 200, 200, FireMage),
        new("iceman", 200, 200, IceMan), new("bombman", 200, 200, Bombman),
        new("boat_empty", 200, 160, c => Boat(c, wood)), new("boat_loaded", 200, 160, c => Boat(c, coat)),
        new("boat_next", 200, 160, c => Boat(c, gold)), new("boat_gone", 200, 160, Waves),
        new("bar_player", 96, 24, c => Bar(c, new(0x52, 0xd0, 0x5c))), new("bar_low", 96, 24, c => Bar(c, new(0xff, 0xb0, 0x2e))), new("bar_enemy", 96, 24, c => Bar(c, new(0xf2, 0x50, 0x4e))),
        new("notice", 160, 160, Notice),
        new("swipe", 300, 120, Swipe),
    ];

    /// <summary>
    /// The two radii differ because the square of 100 is stretched to 96 by 24: 10 across and 40
    /// down both become 9.6 pixels, which makes the corners round. The second colour has four
    /// fifths of each channel, cut to whole numbers: 0x52, or 82, becomes 65.
    /// </summary>
    static void Bar(SKCanvas c, SKColor color) => c.DrawRoundRect(0, 0, 100, 100, 10, 40, Brush.Filled(color, new((byte)(color.Red * 0.8f), (byte)(color.Green * 0.8f), (byte)(color.Blue * 0.8f))));

    /// <summary>Shoulders and a face, over which each puts his hat.</summary>
    static void Bust(SKCanvas c, SKColor? dress = null, SKColor? skin = null)
    {
        // Null stands for the coat, since a static colour cannot be a default argument. The lower
        // edge lies at 104, outside the picture, so no outline closes the shoulders at the bottom.
        c.Shape("M14 104 Q16 72 50 72 Q84 72 86 104 Z", dress ?? coat, 5);
        c.Oval(50, 54, 27, 25, skin ?? Toon.Skin, 5);
        foreach (int x in new[] { 40, 60 }) c.Oval(x, 57, 3.6f, 6, Toon.Ink, 0);
    }

    static void Helmet(SKCanvas c, SKColor color, SKColor rim)
    {
        // Call it after Bust, or the face, which reaches up to 29, would cover the dome. The rim
        // spans 43 to 52 and so hides the dome's lower edge at 48.
        c.Shape("M20 48 Q20 16 50 16 Q80 16 80 48 Z", color, 5);
        c.Box(16, 43, 68, 9, 4, rim, 4);
    }

    static void Sword(SKCanvas c)
    {
        // The tip at 88 is also the middle of the guard, which spans 77 to 99; shift both
        // together.
        c.Shape("M84 92 L84 38 L88 28 L92 38 L92 92 Z", steel, 4);
        c.Box(77, 76, 22, 7, 3, gold, 4);
    }

    static void Infantry(SKCanvas c)
    {
        Bust(c);
        Helmet(c, coat, steel);
        c.Oval(50, 14, 5, 5, gold, 4);
        Sword(c);
    }

    static void Ironguard(SKCanvas c)
    {
        // Drawn before the bust, so the shoulder lies in front where they touch. The sword of
        // Infantry comes last and lies over it.
        c.Shape("M86 100 L86 24 L91 8 L96 24 L96 100 Z", steel, 4);
        Bust(c, steel);
        Helmet(c, steel, steel2);
        c.Shape("M44 26 Q38 4 56 4 Q76 6 84 30 Q70 16 56 24 Z", coat, 4);
    }

    static void RoyalGuard(SKCanvas c)
    {
        Bust(c, shade);
        Helmet(c, gold, coat);
        c.Shape("M24 30 L22 8 L37 20 L50 4 L63 20 L78 8 L76 30 Z", gold, 4);
        c.Shape("M4 64 L36 64 L36 88 Q20 102 4 88 Z", coat, 4);
        // The cross is centred on 20, the middle of the shield that spans 4 to 36.
        c.Path("M20 68 L20 92 M8 77 L32 77", Brush.Plain(gold).Pen(5));
    }

    static void ArcticWolf(SKCanvas c)
    {
        SKColor fur = new(0xf4, 0xf8, 0xff);
        // Ears go first, so that the head overlaps them. The fur then replaces the skin in Bust,
        // while the coat stays.
        c.Shape("M20 48 L16 8 L44 30 Z", fur, 5);
        c.Shape("M80 48 L84 8 L56 30 Z", fur, 5);
        Bust(c, coat, fur);
        c.Oval(50, 68, 13, 10, new(0xd4, 0xe0, 0xf4), 4);
        c.Oval(50, 63, 5, 4, Toon.Ink, 0);
        // The brows end lower at the nose, 49 against 46, because y grows downwards; that makes
        // the look grim.
        c.Path("M42 49 L34 46 M58 49 L66 46", Brush.Plain(Toon.Ink).Pen(4));
    }

    static void AxeThrower(SKCanvas c)
    {
        c.Limb("M88 98 L88 30", 9, wood);
        // The blade runs to 104 and is cut off by the picture's edge at 100.
        c.Shape("M72 20 Q88 30 104 20 L104 50 Q88 40 72 50 Z", steel, 4);
        Bust(c, wood);
        c.Shape("M24 60 Q30 94 50 94 Q70 94 76 60 Q62 72 50 70 Q38 72 24 60 Z", new(0xf0, 0x95, 0x3a), 4);
        Helmet(c, coat, steel2);
        c.Shape("M20 40 Q2 34 4 10 Q14 26 26 26 Z", cream, 4);
        c.Shape("M76 40 Q94 30 94 6 Q84 24 72 26 Z", cream, 4);
    }

    static void Archer(SKCanvas c)
    {
        // A stroke has no outline of its own, so the same curve is drawn twice: 10 wide in ink,
        // then 5 wide in wood, which leaves 2.5 of ink on both sides. Change both curves together,
        // and the string, which joins their ends.
        c.Path("M88 20 Q106 58 84 98", Brush.Plain(Toon.Ink).Pen(10));
        c.Path("M88 20 Q106 58 84 98", Brush.Plain(wood).Pen(5));
        c.Path("M88 20 L84 98", Brush.Plain(cream).Pen(2));
        Bust(c);
        c.Shape("M16 66 Q10 20 50 12 Q66 8 84 2 Q82 24 84 66 Q76 38 50 38 Q24 38 16 66 Z", shade, 5);
    }

    static void Hunter(SKCanvas c)
    {
        c.Limb("M90 98 L90 22", 9, steel2);
        Bust(c);
        c.Shape("M28 36 Q28 10 50 10 Q72 10 72 36 Z", shade, 5);
        // The brim follows the crown to hide its lower edge at 36, and the feather follows both.
        c.Shape("M4 42 Q50 24 96 42 Q50 50 4 42 Z", shade, 5);
        c.Shape("M66 26 Q74 2 98 4 Q88 10 90 18 Q80 16 72 30 Z", cream, 4);
    }

    static void FireMage(SKCanvas c)
    {
        Bust(c);
        c.Shape("M26 42 Q36 30 42 4 Q56 4 64 12 Q56 12 60 20 Q64 34 74 42 Z", shade, 5);
        c.Shape("M6 46 Q50 30 94 46 Q50 56 6 46 Z", shade, 5);
        c.Shape("M88 98 Q70 88 80 72 Q82 80 86 76 Q84 62 94 54 Q94 68 100 76 Q104 92 88 98 Z", new(0xff, 0x7a, 0x1f), 4);
        // The bright core must come after the flame, which would hide it.
        c.Oval(89, 88, 5, 7, gold, 0);
    }

    static void IceMan(SKCanvas c)
    {
        Bust(c);
        c.Shape("M22 58 Q24 102 50 102 Q76 102 78 58 Q62 70 50 66 Q38 70 22 58 Z", Toon.White, 4);
        c.Shape("M22 44 Q24 10 50 8 Q76 10 78 44 Z", ice, 5);
        c.Box(14, 38, 72, 13, 6, Toon.White, 4);
        c.Shape("M90 46 L100 64 L90 88 L80 64 Z", new(0x63, 0xd4, 0xff), 4);
    }

    static void Bombman(SKCanvas c)
    {
        Bust(c);
        c.Shape("M22 44 Q24 18 50 18 Q76 18 78 44 Z", coat, 5);
        c.Box(18, 40, 64, 8, 4, shade, 4);
        // The fuse starts at 62, the top of the bomb (80 - 18), and comes first so that the bomb
        // covers its end.
        c.Path("M84 62 Q86 50 96 52", Brush.Plain(cream).Pen(4));
        c.Oval(80, 80, 18, 18, new(0x39, 0x34, 0x4f), 4);
        c.Shine(74, 72, 6, 4);
        c.Oval(96, 50, 5, 5, gold, 3);
    }

    /// <summary>The row puts the faces of those aboard above it.</summary>
    static void Boat(SKCanvas c, SKColor hull)
    {
        // The hull starts at 46, which leaves the upper part of the picture empty.
        c.Shape("M6 46 L94 46 Q92 84 74 86 L24 86 Q10 82 6 46 Z", hull, 5);
        c.Path("M12 60 L90 60", Brush.Plain(Toon.Ink.WithAlpha(90)).Pen(4));
    }

    static void Waves(SKCanvas c)
    {
        // The curve goes only half the way to its control points: for y = 54 they lie at 42 and
        // 66, and the wave swings between 48 and 60.
        foreach (int y in new[] { 54, 76 }) c.Path($"M14 {y} Q26 {y - 12} 38 {y} Q50 {y + 12} 62 {y} Q74 {y - 12} 86 {y}", Brush.Plain(new SKColor(255, 255, 255, 150)).Pen(7));
    }

    /// <summary>"!"</summary>
    static void Notice(SKCanvas c)
    {
        c.Shape("M34 8 L66 8 L59 62 L41 62 Z", new(0xff, 0xd8, 0x3a), 7);
        c.Oval(50, 82, 11, 11, new(0xff, 0xd8, 0x3a), 7);
    }

    /// <summary>To both sides.</summary>
    static void Swipe(SKCanvas c)
    {
        // The shaft stops 5 short of the tips at 9 and 91, so its thick ends do not stick out
        // beyond them.
        c.Path("M14 50 L86 50", Brush.Plain(SKColors.White).Pen(9));
        c.Path("M22 26 L9 50 L22 74 M78 26 L91 50 L78 74", Brush.Plain(SKColors.White).Pen(9));
    }
}
