/*
 * Turns one row of text into a piece with two matching shapes: a flat outline and the mesh lines
 * of a solid. Parse splits the row into sign, optional colour and numbers, whose meaning depends
 * on the sign. Outline serves for drawing and for finding where pieces meet, Bodies for the mesh.
 * Both read the same values, so a change to how one uses width, height or turn must be matched in
 * the other, while depth along the light does not alter the shadow.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Art;

/// <summary>
/// One piece of a thing: its outline as the lamp sees it, and a body that has this outline from there alone. Lengths are tenths, y
/// runs up.
/// </summary>
/// <param name="sign">o a ball, b a box, v a cone, l a line of places and radii, q a ring.</param>
/// <param name="color">None: junk of any kind.</param>
sealed record ShadowPart(char sign, string color, float[] values)
{
    static readonly string[] paints = ["#f0443c", "#ffc61f", "#2f9bf0", "#ff8424", "#5cc63a", "#ff5ca0", "#9a5cf0", "#18b8a8", "#fff0d0", "#3c62d8"];

    public static ShadowPart Parse(string line)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Without a colour the numbers start one word earlier: "b #f0443c 0 0 4 2" and "b 0 0 4 2"
        // both give the values 0, 0, 4, 2, the second with a null colour.
        string color = words[1][0] == '#' ? words[1] : null;
        return new(words[0][0], color, [.. words.Skip(color is null ? 1 : 2).Select(w => float.Parse(w, CultureInfo.InvariantCulture))]);
    }

    /// <summary>
    /// An optional fifth value in degrees. Lines return before it is asked for, as their fifth
    /// value is a coordinate.
    /// </summary>
    float turn => values.Length > 4 ? values[4] : 0;

    /// <summary>
    /// In tenths, at the piece's own place. The caller owns the path and disposes of it.
    /// </summary>
    public SKPath Outline()
    {
        using var path = new SKPathBuilder { FillType = SKPathFillType.Winding };
        float x = values[0], y = values[1];
        if (sign == 'l')
        {
            for (int i = 0; i < values.Length; i += 3) path.AddCircle(values[i], values[i + 1], values[i + 2]);
            for (int i = 3; i < values.Length; i += 3)
            {
                var (from, to) = (new SKPoint(values[i - 3], values[i - 2]), new SKPoint(values[i], values[i + 1]));
                float way = SKPoint.Distance(from, to);
                // A vector of length 1 across the way, so successive places must differ. From (0,
                // 0) with radius 2 to (10, 0) with radius 1 it is (0, 1), which gives the corners
                // (0, 2), (0, -2), (10, -1) and (10, 1).
                var side = new SKPoint((from.Y - to.Y) / way, (to.X - from.X) / way);
                float a = values[i - 1], b = values[i + 2];
                // Turning like the circles, or they would cut each other out.
                path.AddPoly([new(from.X + side.X * a, from.Y + side.Y * a), new(from.X - side.X * a, from.Y - side.Y * a), new(to.X - side.X * b, to.Y - side.Y * b), new(to.X + side.X * b, to.Y + side.Y * b)], true);
            }
            return path.Detach();
        }
        float wide = values[2] / 2, high = (sign == 'q' ? values[2] : values[3]) / 2;
        // The corner of 0.4 tenths is the 0.04 by which Bodies rounds a plain box.
        if (sign == 'b') path.AddRoundRect(new SKRect(-wide, -high, wide, high), 0.4f, 0.4f);
        else if (sign == 'v') path.AddPoly([new(-wide, -high), new(wide, -high), new(0, high)], true);
        else path.AddOval(new SKRect(-wide, -high, wide, high));
        if (sign == 'q')
        {
            // Even-odd filling makes the inner circle a hole: the values 0 0 10 2 give an outer
            // radius of 5 and a hole of radius 3.
            path.FillType = SKPathFillType.EvenOdd;
            path.AddCircle(0, 0, wide - values[3]);
        }
        SKPath shape = path.Detach();
        // Turned around its own middle first and moved afterwards; the other order would swing it
        // round the origin.
        shape.Transform(SKMatrix.CreateTranslation(x, y).PreConcat(SKMatrix.CreateRotationDegrees(turn)));
        return shape;
    }

    /// <summary>How far a ball comes out along the light at this place.</summary>
    public float Front(float x, float y)
    {
        // Both are 1 at the rim. For the values 0 0 10 6 the front is 3 in the middle and, at x =
        // 3, 3 * sqrt(1 - 0.36) = 2.4. Beyond the rim it is 0.
        float across = (x - values[0]) / values[2] * 2, up = (y - values[1]) / values[3] * 2;
        return Math.Min(values[2], values[3]) / 2 * MathF.Sqrt(Math.Max(0, 1 - across * across - up * up));
    }

    /// <summary>Lines of a ".mesh" file.</summary>
    /// <param name="z">Its place along the light.</param>
    /// <param name="number">Chooses what kind of junk it is.</param>
    public string Bodies(float z, int number)
    {
        var text = new StringBuilder();
        // 7 shares no factor with the ten paints, so ten pieces in a row get ten different ones.
        // The second paint lies three further on and thus always differs.
        string paint = color ?? paints[number * 7 % paints.Length], other = paints[(number * 7 + 3) % paints.Length];
        void Line(FormattableString line) => text.Append("- {").Append(line.ToString(CultureInfo.InvariantCulture)).Append("}\n");
        static float m(float tenths) => tenths / 10;
        if (sign == 'l')
        {
            // Seen from the side it winds.
            var points = new List<string>();
            // Every second place of a junk line moves 4 tenths along the light, back for even
            // numbers and forth for odd ones. The lamp looks along that way, so the outline stays
            // as it was.
            for (int i = 0; i < values.Length; i += 3)
                points.Add(FormattableString.Invariant($"[{m(values[i])}, {m(values[i + 1])}, {m(z + (color is null && i / 3 % 2 == 1 ? (number % 2 * 2 - 1) * 4 : 0))}, {m(values[i + 2])}]"));
            Line($"path: [{string.Join(", ", points)}], count: 12, color: [\"{paint}\", \"{(color is null ? other : paint)}\"]");
            return text.ToString();
        }

        float x = m(values[0]), y = m(values[1]), deep = m(z), wide = m(values[2]), high = m(values[3]);
        float less = Math.Min(wide, high);
        // A coloured piece always takes the plain form 0; junk goes through three forms by its
        // number.
        int kind = color is null ? number % 3 : 0;
        switch (sign)
        {
            case 'q':
                Line($"shape: Ring, size: [{wide}, {high}, {wide}], thick: {high}, at: [{x}, {y}, {deep}], turn: [90, 0, 0], color: \"{paint}\"");
                break;
            case 'v':
                Line($"shape: Cone, size: [{wide}, {high}, {(kind == 1 ? wide * 1.6f : wide)}], round: 0, at: [{x}, {y}, {deep}], turn: [0, 0, {turn}], color: \"{paint}\"");
                break;
            case 'b' when kind == 1:
                // A book.
                Line($"shape: RoundedBox, size: [{wide}, {high}, 0.08], round: 0.02, at: [{x}, {y}, {deep - 0.2f}], turn: [0, 0, {turn}], color: \"{paint}\"");
                // The pages are a little smaller than the covers, so the covers alone make the
                // outline.
                Line($"shape: RoundedBox, size: [{wide * 0.94f}, {high * 0.94f}, 0.34], round: 0.02, at: [{x}, {y}, {deep}], turn: [0, 0, {turn}], color: \"#fff6e0\"");
                Line($"shape: RoundedBox, size: [{wide}, {high}, 0.08], round: 0.02, at: [{x}, {y}, {deep + 0.2f}], turn: [0, 0, {turn}], color: \"{paint}\"");
                break;
            case 'b':
                Line($"shape: RoundedBox, size: [{wide}, {high}, {(color is not null ? less : kind == 0 ? 0.3f : 0.9f)}], round: 0.04, at: [{x}, {y}, {deep}], turn: [0, 0, {turn}], color: \"{paint}\"");
                break;
            // Junk balls no larger than 0.5 pass over the tin and the plate and end as plain
            // spheres. The quarter turn below lays the cylinder's length along the light.
            case 'o' when kind == 1 && less > 0.5f:
                // A tin, seen from above.
                Line($"shape: RoundedCylinder, size: [{wide}, {0.5f + less * 0.7f}, {high}], round: 0.04, at: [{x}, {y}, {deep}], turn: [90, 0, 0], color: \"{paint}\"");
                // Slightly wider than the tin, so that the band shows on its surface.
                Line($"shape: Cylinder, size: [{wide * 1.004f}, {less * 0.3f}, {high * 1.004f}], at: [{x}, {y}, {deep}], turn: [90, 0, 0], color: \"{other}\"");
                break;
            case 'o' when kind == 2 && less > 0.5f:
                // A plate.
                Line($"shape: RoundedCylinder, size: [{wide}, 0.14, {high}], round: 0.06, at: [{x}, {y}, {deep}], turn: [90, 0, 0], color: \"{paint}\"");
                Line($"shape: RoundedCylinder, size: [{wide * 0.66f}, 0.2, {high * 0.66f}], round: 0.06, at: [{x}, {y}, {deep}], turn: [90, 0, 0], color: \"{other}\"");
                break;
            case 'o':
                Line($"shape: Sphere, size: [{wide}, {high}, {less}], at: [{x}, {y}, {deep}], color: \"{paint}\"");
                // A ball with a stripe.
                if (color is null && less > 0.5f) Line($"shape: Cylinder, size: [{wide * 1.004f}, {high * 0.17f}, {less * 1.004f}], at: [{x}, {y}, {deep}], color: \"{other}\"");
                break;
            // Outline takes an unknown sign for an oval, so a wrong letter is only reported here.
            default: throw new FormatException("There is no piece '" + sign + "'");
        }
        return text.ToString();
    }
}
