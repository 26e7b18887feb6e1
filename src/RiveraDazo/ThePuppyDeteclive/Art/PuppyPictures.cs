/*
 * Draws the parts of the dogs as separate pictures: a head for each look, and a body and a tail
 * for each coat. All yields named pieces whose painting waits in a lambda; Piece sets the scale,
 * then Head, Body or Tail paints from back to front. They take their colours from Coat, so the
 * parts of one dog match. Head leaves ears, markings, eyes, nose and mouth to helpers, and the
 * order of these calls decides what covers what.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>
/// The 35 dogs: five breeds in seven looks. In the first breed the coats differ, in the second the ears, then the patches, then the
/// eyes, and in the last one only the mouth.
/// </summary>
static class PuppyPictures
{
    /// <summary>
    /// The switches below are written for just these numbers. An eighth look would get no ears in
    /// breed 2 and no eyes in breed 4, and would repeat the orange coat in breed 1.
    /// </summary>
    public const int Breeds = 5, Looks = 7;

    /// <summary>Pixels of a head, a body and a tail.</summary>
    public const int HeadWidth = 220, HeadHeight = 200, BodyWidth = 150, BodyHeight = 130, TailWidth = 70, TailHeight = 80;

    /// <summary>Only the first breed has a coat for each look.</summary>
    public static int Coats(int breed) => breed == 1 ? Looks : 1;

    public static IEnumerable<Drawn> All
    {
        // Yields 35 heads, 11 bodies and 11 tails. The name ends in breed and look, or breed and
        // coat: head37 goes with body31, since breed 3 has one coat.
        get
        {
            for (int breed = 1; breed <= Breeds; breed++)
            {
                for (int look = 1; look <= Looks; look++)
                {
                    (int b, int l) = (breed, look);
                    // The lambda holds the copies b and l, because a for loop has one variable for
                    // all its rounds: painted after the loop, it would otherwise see look 8.
                    yield return Piece("head" + b + l, HeadWidth, HeadHeight, c => Head(c, b, l));
                }
                for (int coat = 1; coat <= Coats(breed); coat++)
                {
                    (int b, int l) = (breed, coat);
                    yield return Piece("body" + b + l, BodyWidth, BodyHeight, c => Body(c, b, Coat(b, l)));
                    yield return Piece("tail" + b + l, TailWidth, TailHeight, c => Tail(c, b, Coat(b, l)));
                }
            }
        }
    }

    /// <summary>Painted in its own pixels.</summary>
    public static Drawn Piece(string name, int width, int height, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        // Maps the piece's own width and height to 100 units each, so x = 110 in a head 220 wide
        // lands at 50. It must come before the painting.
        c.Scale(100f / width, 100f / height);
        paint(c);
    });

    /// <summary>
    /// Look counts only for breed 1, where 7 takes the last arm. The other breeds give the same
    /// coat for each look, so their single body fits all seven heads.
    /// </summary>
    static PuppyCoat Coat(int breed, int look) => breed switch
    {
        1 => look switch
        {
            1 => Beagle("brown", 0.35f), 2 => Beagle("slate", 0.3f), 3 => Beagle("yellow", 0.4f), 4 => Beagle("ink", 0.16f), 5 => Beagle("blue", 0.4f), 6 => Beagle("pink", 0.4f),
            _ => Beagle("orange", 0.35f),
        },
        2 => new(Mix("brown", "brown-dark", 0.4f), Mix("orange-light", "yellow-light", 0.5f), Mix("orange-light", "yellow", 0.35f), Mix("cream", "white", 0.4f), Mix("orange", "brown-light", 0.5f), Hue("teal")),
        3 => new(Mix("slate", "ink", 0.5f), Hue("white"), Mix("white", "grey", 0.35f), Hue("white"), Mix("ink", "slate", 0.2f), Hue("red")),
        4 => new(Mix("brown-dark", "ink", 0.3f), Mix("cream", "orange-light", 0.35f), Mix("orange-light", "brown-light", 0.45f), Mix("brown-dark", "ink", 0.35f), Mix("brown-dark", "ink", 0.35f), Hue("violet")),
        _ => new(Mix("slate", "ink", 0.55f), Mix("sky", "slate", 0.5f), Mix("blue", "slate", 0.7f), Hue("white"), Mix("blue", "slate", 0.75f), Hue("yellow")),
    };

    /// <summary>
    /// The ink coat is the exception throughout: it has no dark variant to mix with, its light tone
    /// leans to grey instead of white, and its ears are plain ink. Fur gets only 0.35 of the given
    /// light, for example 0.14 for 0.4, and so stays closer to the hue than the light tone. Orange
    /// and pink dogs wear a blue collar, the others a red one.
    /// </summary>
    static PuppyCoat Beagle(string hue, float light) => new(Mix(hue == "ink" ? "ink" : hue + Dark(hue), "ink", 0.35f), Mix(hue, hue == "ink" ? "grey" : "white", light), Mix(hue, "white", light * 0.35f),
        Mix("cream", "white", 0.5f), hue == "ink" ? Hue("ink") : Mix(hue, hue + Dark(hue), 0.55f), hue is "orange" or "pink" ? Hue("blue") : Hue("red"));

    /// <summary>Neutrals have no dark variant.</summary>
    static string Dark(string hue) => hue is "slate" or "ink" ? "" : "-dark";

    /// <summary>
    /// The stroke is centred on the path and the fill then covers its inner half, so a width of 9
    /// leaves an outline of about 4.5. Filling first would let the line eat into the shape.
    /// </summary>
    static void Form(SKCanvas c, string path, SKColor edge, SKPaint fill, float width = 9)
    {
        c.Path(path, Plain(edge).Pen(width));
        c.Path(path, fill);
    }

    /// <summary>
    /// Top and bottom are heights in the picture, not in the shape, so each caller passes the span
    /// over which its own shape should shade.
    /// </summary>
    static SKPaint Fur(PuppyCoat coat, float top, float bottom) => Filled(coat.Light, coat.Fur, top, bottom);
    static SKPaint Ink(float width) => Plain(Hue("ink")).Pen(width);

    /// <summary>
    /// Paints the left side as given, then again flipped about x = 110, so 70 becomes 150. It fits
    /// heads only, since the axis is half of HeadWidth.
    /// </summary>
    static void Mirrored(SKCanvas c, Action paint)
    {
        paint();
        c.Save();
        c.Scale(-1, 1, HeadWidth / 2f, 0);
        paint();
        c.Restore();
    }

    static void Body(SKCanvas c, int breed, PuppyCoat coat)
    {
        // Haunches, trunk, belly, front legs.
        Form(c, "M34 72 Q8 84 14 112 Q18 124 44 122 Z M116 72 Q142 84 136 112 Q132 124 106 122 Z", coat.Edge, Fur(coat, 60, 124));
        // The trunk comes after the haunches and hides their inner edges.
        Form(c, "M44 6 Q24 66 36 122 L114 122 Q126 66 106 6 Z", coat.Edge, Fur(coat, 0, 124));
        // These spots go on before the belly, which covers any part of them that reaches it.
        if (breed == 3) foreach ((float x, float y, float r) in new[] { (48f, 52f, 7f), (106f, 66f, 9f), (98f, 30f, 5f), (124f, 100f, 6f), (24f, 100f, 7f) }) c.DrawCircle(x, y, r, Plain(coat.Ear));
        // The muzzle colour of breed 4 is nearly black, so its belly takes the light fur instead.
        c.Path("M58 20 Q48 66 60 102 L90 102 Q102 66 92 20 Z", Plain(breed == 4 ? coat.Light : coat.Muzzle));
        c.Path("M75 70 V112", Plain(coat.Edge).Pen(5));
        foreach (float x in new[] { 55f, 95f })
        {
            // Path text needs a point in its numbers; under a culture with a decimal comma, a
            // fraction would be read as two numbers.
            Form(c, FormattableString.Invariant($"M{x - 17} 116 Q{x - 15} 100 {x} 100 Q{x + 15} 100 {x + 17} 116 Q{x + 15} 124 {x} 124 Q{x - 15} 124 {x - 17} 116 Z"), coat.Edge, Plain(coat.Muzzle), 7);
            c.Path(FormattableString.Invariant($"M{x - 5} 122 V113 M{x + 5} 122 V113"), Plain(coat.Edge).Pen(3));
        }
        // Same curve twice: the wider dark stroke leaves a rim of 3.5 on both sides of the collar.
        // The tag below does likewise with two circles, radius 10 under radius 7.
        c.Path("M42 14 Q75 34 108 14", Plain(coat.Edge).Pen(17));
        c.Path("M42 14 Q75 34 108 14", Plain(coat.Collar).Pen(10));
        c.DrawCircle(75, 33, 10, Plain(coat.Edge));
        c.DrawCircle(75, 33, 7, Plain(Hue("yellow")));
    }

    static void Tail(SKCanvas c, int breed, PuppyCoat coat)
    {
        // The curl is an open line and can't be filled like the other tails. A stroke of 12 over
        // one of 20 gives it a body and a rim of 4.
        if (breed == 4)
        {
            // A pug's curl.
            const string curl = "M8 66 Q40 70 48 44 Q50 22 32 22 Q18 26 24 40 Q32 46 36 38";
            c.Path(curl, Plain(coat.Edge).Pen(20));
            c.Path(curl, Plain(coat.Fur).Pen(12));
            return;
        }
        string path = breed is 2 or 5 ? "M4 74 Q20 22 54 8 Q74 34 44 60 Q26 76 4 76 Z" : "M4 76 Q34 60 44 12 Q60 8 60 22 Q54 68 14 78 Z";
        Form(c, path, coat.Edge, Fur(coat, 0, 80), 8);
        c.Path(breed is 2 or 5 ? "M44 22 Q60 26 50 42 Q40 40 44 22 Z" : "M46 20 Q54 14 55 24 Q52 34 46 36 Z", Plain(coat.Muzzle));
    }

    /// <summary>
    /// Ears that stand up are painted before the skull, which hides their roots; ears that hang
    /// come after the markings and lie over the face. Eyes, nose and mouth follow, so that no patch
    /// covers them.
    /// </summary>
    static void Head(SKCanvas c, int breed, int look)
    {
        PuppyCoat coat = Coat(breed, look);
        string skull = breed switch
        {
            1 => "M110 28 Q182 28 186 104 Q184 184 110 186 Q36 184 34 104 Q38 28 110 28 Z",
            2 => "M110 36 Q176 34 182 108 Q180 186 110 188 Q40 186 38 108 Q44 34 110 36 Z",
            3 => "M110 30 Q170 30 178 100 Q176 186 110 188 Q44 186 42 100 Q50 30 110 30 Z",
            4 => "M110 40 Q196 36 194 118 Q190 188 110 188 Q30 188 26 118 Q24 36 110 40 Z",
            _ => "M110 42 Q164 40 184 112 L196 138 L178 146 Q160 188 110 188 Q60 188 42 146 L24 138 L36 112 Q56 40 110 42 Z",
        };
        // Called again after the markings with isBehind false. Each call paints only the ears that
        // belong to its layer.
        if (breed == 2) Ears(c, coat, look, isBehind: true);
        if (breed == 5) Mirrored(c, () =>
        {
            Form(c, "M44 100 Q34 40 50 12 Q88 34 100 62 Z", coat.Edge, Fur(coat, 0, 100));
            c.Path("M56 76 Q50 46 57 32 Q76 46 84 62 Z", Plain(Hue("pink-light")));
        });
        if (breed == 4) Mirrored(c, () => Form(c, "M36 92 Q14 66 30 38 Q64 34 84 50 Z", coat.Edge, Plain(coat.Ear)));
        Form(c, skull, coat.Edge, Fur(coat, 30, 190));
        // The tuft on the crown needs the skull beneath it, and goes before the hanging ears so
        // they can overlap it.
        if (breed == 2) Form(c, "M74 50 Q70 22 94 28 Q104 8 122 24 Q146 18 146 46 Q130 62 110 56 Q88 64 74 50 Z", coat.Edge, Fur(coat, 10, 70), 7);
        Markings(c, breed, look, coat);
        if (breed == 1) Mirrored(c, () => Form(c, "M70 40 Q20 28 12 92 Q6 146 30 152 Q56 140 56 96 Q60 66 74 52 Z", coat.Edge, Plain(coat.Ear)));
        if (breed == 3) Mirrored(c, () => Form(c, "M68 42 Q32 26 20 66 Q14 104 34 110 Q52 100 54 78 Q60 58 72 52 Z", coat.Edge, Plain(coat.Ear)));
        if (breed == 2) Ears(c, coat, look, isBehind: false);
        // Only breed 4 varies its eyes, and only breed 5 its mouth; the rest pass a fixed value.
        Eyes(c, breed, breed == 4 ? look : 1);
        Nose(c, breed);
        // Breed 4 passes 9, which has no case of its own in Mouth and takes the default there.
        Mouth(c, breed, breed == 5 ? look : breed switch { 1 => 8, 2 => 8, 3 => 2, _ => 9 });
    }

    /// <summary>Of the second breed.</summary>
    static void Ears(SKCanvas c, PuppyCoat coat, int look, bool isBehind)
    {
        const string pricked = "M52 76 Q34 34 46 8 Q84 22 98 52 Z", pink = "M58 58 Q50 38 55 26 Q74 36 82 50 Z";
        const string hanging = "M70 46 Q22 36 14 100 Q8 156 32 162 Q58 148 56 104 Q60 74 74 58 Z";
        void Left(bool up)
        {
            // A pricked ear is painted only in the call behind the skull, a hanging one only in
            // the call in front. The switch can therefore name both ears in both calls, and each
            // still appears once.
            if (up != isBehind) return;
            Form(c, up ? pricked : hanging, coat.Edge, Plain(coat.Ear));
            if (up) c.Path(pink, Plain(Hue("pink-light")));
        }
        // Left inside a flipped canvas, so both ears share the same paths and the same test for
        // the layer.
        void Right(bool up)
        {
            c.Save();
            c.Scale(-1, 1, HeadWidth / 2f, 0);
            Left(up);
            c.Restore();
        }
        switch (look)
        {
            case 1: Left(false); Right(false); break;
            case 2: Left(true); Right(true); break;
            // One ear up and one down: the left is painted in the first call, the right in the
            // second. Look 7 is the mirror image.
            case 3: Left(true); Right(false); break;
            // Looks 4 and 5 lie wholly behind the skull. In the second call their condition fails,
            // no case matches, and nothing is painted.
            case 4 when isBehind: Mirrored(c, () => { c.DrawCircle(52, 54, 34, Plain(coat.Edge)); c.DrawCircle(52, 54, 29, Plain(coat.Ear)); c.DrawCircle(52, 54, 16, Plain(Hue("pink-light"))); }); break;
            case 5 when isBehind: Mirrored(c, () => Form(c, "M62 74 Q28 50 4 64 Q6 98 52 112 Z", coat.Edge, Plain(coat.Ear))); break;
            // The tips fold over.
            case 6: Mirrored(c, () => { if (isBehind) Form(c, "M52 76 Q38 46 44 26 Q76 30 98 52 Z", coat.Edge, Plain(coat.Ear)); else Form(c, "M44 26 Q72 22 84 40 Q66 66 46 60 Z", coat.Edge, Plain(coat.Light), 7); }); break;
            case 7: Left(false); Right(true); break;
        }
    }

    /// <summary>
    /// Runs between skull and eyes. Only breed 3 looks at the look; the others always get the same
    /// markings.
    /// </summary>
    static void Markings(SKCanvas c, int breed, int look, PuppyCoat coat)
    {
        SKPaint patch = Plain(coat.Ear);
        const string left = "M60 84 Q66 62 88 68 Q106 80 100 108 Q84 128 64 116 Q54 102 60 84 Z";
        switch (breed)
        {
            case 1:
                c.Path("M110 34 Q122 62 120 108 L100 108 Q98 62 110 34 Z", Plain(coat.Muzzle));
                c.DrawOval(110, 148, 52, 38, Plain(coat.Muzzle));
                break;
            case 2:
                c.DrawOval(110, 150, 46, 35, Plain(coat.Muzzle));
                break;
            case 3:
                // Looks 1 to 7 give: left eye, right eye, both, crown, left eye and crown, right
                // eye and cheek, heart. Each mix occurs once, which is what tells these dogs
                // apart, so a change here must keep them distinct.
                if (look is 1 or 3 or 5) c.Path(left, patch);
                if (look is 2 or 3 or 6)
                {
                    // The same patch flipped about the middle of the head. It lies around the
                    // right eye at x = 146 as the original lies around the left one at 74.
                    c.Save();
                    c.Scale(-1, 1, HeadWidth / 2f, 0);
                    c.Path(left, patch);
                    c.Restore();
                }
                if (look is 4 or 5) c.DrawOval(112, 58, 19, 15, patch);
                if (look == 6) c.DrawCircle(66, 150, 11, patch);
                // A heart, of course.
                if (look == 7) c.Path("M110 78 Q84 56 92 44 Q102 36 110 48 Q118 36 128 44 Q136 56 110 78 Z", patch);
                foreach ((float x, float y, float r) in new[] { (150f, 150f, 5f), (162f, 128f, 4f), (70f, 168f, 4f) }) c.DrawCircle(x, y, r, patch);
                break;
            case 4:
                c.Path("M110 100 Q160 104 162 146 Q156 184 110 184 Q64 184 58 146 Q60 104 110 100 Z", Plain(coat.Muzzle));
                // Two wrinkles on the forehead, above the dark mask.
                c.Path("M92 58 Q110 68 128 58 M86 74 Q110 86 134 74", Plain(Mix("brown", "brown-light", 0.35f)).Pen(6));
                break;
            default:
                c.Path("M110 84 Q118 62 146 70 Q176 84 174 128 Q166 180 110 184 Q54 180 46 128 Q44 84 74 70 Q102 62 110 84 Z", Plain(coat.Muzzle));
                break;
        }
    }

    static void Eyes(SKCanvas c, int breed, int look)
    {
        float y = breed == 4 ? 104 : 104, apart = breed switch { 4 => 46, 5 => 34, _ => 36 }, size = breed == 4 ? 18 : 15;
        // Side is -1 for the left and 1 for the right, so breed 4 has its eyes at 110 - 46 = 64
        // and 156. LookX and lookY move the pupil, and grow scales the whole eye.
        void Eye(int side, bool open, float lookX = 0, float lookY = 0, float grow = 1)
        {
            float x = 110 + side * apart;
            if (!open)
            {
                c.Path(FormattableString.Invariant($"M{x - size} {y + 4} Q{x} {y - size} {x + size} {y + 4}"), breed == 4 ? Ink(12) : Ink(8));
                // A closed eye of breed 4 is a white line of 5 on an ink line of 12, so 3.5 of ink
                // stays visible on each side.
                if (breed == 4) c.Path(FormattableString.Invariant($"M{x - size} {y + 4} Q{x} {y - size} {x + size} {y + 4}"), Plain(Hue("white")).Pen(5));
                return;
            }
            float r = size * grow;
            // A ring 3 wider than the eye, then the white or the blue iris. The other breeds skip
            // both and have an eye wholly of ink.
            if (breed is 4 or 5) c.DrawCircle(x, y, r + 3, Plain(Hue("ink")));
            if (breed is 4 or 5) c.DrawCircle(x, y, r, Plain(breed == 5 ? Mix("sky", "sky-light", 0.4f) : Hue("white")));
            c.DrawCircle(x + lookX, y + lookY, breed is 4 or 5 ? r * 0.58f : r, Plain(Hue("ink")));
            // The glint moves with the pupil and sits at its upper left in both eyes; it isn't
            // mirrored.
            c.DrawCircle(x + lookX - r * 0.25f, y + lookY - r * 0.3f, r * 0.28f, Plain(SKColors.White));
        }
        if (breed != 4)
        {
            Eye(-1, true);
            Eye(1, true);
            return;
        }
        switch (look)
        {
            case 1: Eye(-1, true); Eye(1, true); break;
            case 2: Eye(-1, false); Eye(1, false); break;
            // Opposite shifts turn both pupils towards the nose. A pupil has radius 18 × 0.58 =
            // 10.4, so moved by 7 it still stays inside the eye.
            case 3: Eye(-1, true, 7); Eye(1, true, -7); break;
            case 4: Eye(-1, false); Eye(1, true); break;
            case 5:
                Eye(-1, true, 0, 6);
                Eye(1, true, 0, 6);
                // Half asleep.
                foreach (int side in new[] { -1, 1 }) c.Path(FormattableString.Invariant($"M{110 + side * apart - 23} {y} Q{110 + side * apart} {y - 44} {110 + side * apart + 23} {y} Z"), Plain(Mix("orange-light", "brown-light", 0.55f)));
                // Closes the lower edge of the lids with a dark line. Eyes, lids and lines must
                // keep this order, as each covers part of the one before.
                foreach (int side in new[] { -1, 1 }) c.Path(FormattableString.Invariant($"M{110 + side * apart - 21} {y} H{110 + side * apart + 21}"), Ink(6));
                break;
            // One eye grows to radius 24.3 and the other shrinks to 13.5.
            case 6: Eye(-1, true, 0, 0, 1.35f); Eye(1, true, 0, 0, 0.75f); break;
            case 7: Eye(-1, true); Eye(1, false); break;
        }
    }

    static void Nose(SKCanvas c, int breed)
    {
        // Shape and glint are both placed from y, so this one number moves the whole nose; it sits
        // 4 higher in breed 4.
        float y = breed == 4 ? 126 : 130;
        c.Path(FormattableString.Invariant($"M92 {y - 5} Q110 {y - 16} 128 {y - 5} Q126 {y + 10} 110 {y + 13} Q94 {y + 10} 92 {y - 5} Z"), Plain(Hue("ink")));
        c.DrawOval(104, y - 5, 7, 4, Plain(SKColors.White.WithAlpha(170)));
    }

    /// <param name="kind">1 to 7 are those of the last breed.</param>
    static void Mouth(SKCanvas c, int breed, int kind)
    {
        const string smile = "M78 150 Q94 166 110 150 Q126 166 142 150";
        // Turns about its root at x, 156, so only the tip swings: 14 degrees at 92 sends it to the
        // left, -14 at 128 to the right. The callers stroke the smile afterwards, and the line of
        // the lips lies over the root.
        void Tongue(float x, float turn)
        {
            c.Save();
            c.RotateDegrees(turn, x, 156);
            Form(c, FormattableString.Invariant($"M{x - 12} 156 L{x - 12} 176 Q{x} 194 {x + 12} 176 L{x + 12} 156 Z"), Hue("red-dark"), Plain(Hue("pink")), 5);
            c.Path(FormattableString.Invariant($"M{x} 160 V174"), Plain(Hue("red")).Pen(4));
            c.Restore();
        }
        switch (kind)
        {
            case 1: c.Path("M84 156 H136", Ink(7)); break;
            case 2: c.Path(smile, Ink(7)); break;
            case 3: Form(c, "M84 150 Q110 158 136 150 Q134 180 110 180 Q86 180 84 150 Z", Hue("ink"), Plain(Hue("red-dark")), 7); break;
            case 4: Tongue(92, 14); c.Path(smile, Ink(7)); break;
            case 5:
                c.Path(smile, Ink(7));
                // The teeth are filled as closed triangles but outlined without their upper side,
                // so no second line runs beneath the smile.
                c.Path("M86 157 L93 172 L100 157 Z M120 157 L127 172 L134 157 Z", Plain(SKColors.White));
                c.Path("M86 157 L93 172 L100 157 M120 157 L127 172 L134 157", Ink(4));
                break;
            case 6: Tongue(110, 0); c.Path(smile, Ink(7)); break;
            case 7: Tongue(128, -14); c.Path(smile, Ink(7)); break;
            case 8:
                Form(c, "M92 154 Q110 164 128 154 Q126 178 110 178 Q94 178 92 154 Z", Hue("ink"), Plain(Hue("red-dark")), 6);
                c.DrawOval(110, 172, 10, 6, Plain(Hue("pink")));
                c.Path(smile, Ink(7));
                break;
            // The corners hang at 162, below the middle at 150. Brown is used because ink would
            // hardly show on the dark mask of breed 4.
            default: c.Path("M82 162 Q96 146 110 150 Q124 146 138 162", Plain(Mix("brown-light", "brown", 0.2f)).Pen(6)); break;
        }
    }
}
