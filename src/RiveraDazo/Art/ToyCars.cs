/*
 * Builds each car as a text list of simple shapes and wraps it as a mesh file. Make hands a
 * drawing method to Car, which empties the shared buffer, runs the method and turns the buffer
 * into the file. The drawing methods begin with Chassis, stack the body on it and end with Eyes;
 * Box and Ball are shorthands that lead to Shape, which appends one line per shape. As the buffer
 * is shared, one car must be finished before the next is begun.
 */
using System.Text;
using Engine;

namespace Art;

/// <summary>
/// Toy cars with eyes, for games with parking cars: meshes that look along z around their middle and stand on y 0, a metre of yard for
/// each metre of length. Part 0 takes its hue from the material, part 1 has its own.
/// </summary>
public abstract class ToyCars : Generator
{
    protected const string Ink = "#33264d", Glass = "#5a4a86", Tyre = "#2f2740";

    /// <summary>Space between a car and the edge of its cells.</summary>
    const float Gap = 0.08f;

    readonly StringBuilder text = new();

    /// <summary>
    /// Put straight before the car's name, so it has to end with its own separator.
    /// </summary>
    protected abstract string Folder { get; }

    /// <summary>
    /// Runs lazily: a car is drawn when the caller asks for it, and its text is already a string of
    /// its own by the time the next one clears the buffer.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return Car("mini", Mini);
        yield return Car("beetle", Beetle);
        yield return Car("pickup", Pickup);
        yield return Car("bus", Bus);
        yield return Car("icecream", IceCream);
    }

    protected GeneratedFile Car(string name, Action draw)
    {
        text.Clear();
        draw();
        return new GeneratedFile(Folder + name + ".mesh", text.ToString());
    }

    /// <summary>
    /// Here round and count below zero mean "not written", while a round of 0 is written. Without a
    /// color the shape goes to part 0. Mini's first box becomes "- {shape: RoundedBox, at: [0,
    /// 0.37, 0], size: [0.82, 0.32, 1.8], round: 0.15, part: 0}".
    /// </summary>
    protected void Shape(ShapeKind kind, float x, float y, float z, float wide, float high, float long_, string color = null, float round = -1, string turn = null, int count = -1)
    {
        // Invariant, because a decimal comma from the machine's culture would split one number
        // into two list entries.
        text.Append(FormattableString.Invariant($"- {{shape: {kind}, at: [{x}, {y}, {z}], size: [{wide}, {high}, {long_}]"));
        if (round >= 0) text.Append(FormattableString.Invariant($", round: {round}"));
        if (turn is not null) text.Append($", turn: [{turn}]");
        if (count > 0) text.Append($", count: {count}");
        text.Append(color is null ? ", part: 0}\n" : $", color: \"{color}\", part: 1}}\n");
    }

    /// <summary>
    /// Height and z come first and x last, since most boxes sit on the middle line and can leave x
    /// out.
    /// </summary>
    protected void Box(float y, float z, float wide, float high, float long_, string color = null, float round = 0.1f, float x = 0) => Shape(ShapeKind.RoundedBox, x, y, z, wide, high, long_, color, round);
    /// <summary>
    /// Here flat scales the height alone: size 0.36 with flat 0.8 is 0.288 high.
    /// </summary>
    protected void Ball(float x, float y, float z, float size, string color, float flat = 1) => Shape(ShapeKind.Sphere, x, y, z, size, size * flat, size, color, count: 14);

    /// <summary>Wheels, bumpers, lamps: what all of them have below.</summary>
    protected void Chassis(float wide, float length, float axle)
    {
        // A car of 1 by 2 gets half 0.42 and end 0.92; everything below is placed from these two,
        // so it follows the size of the car.
        float half = wide / 2 - Gap, end = length / 2 - Gap;
        foreach (int s in new[] { -1, 1 })
        {
            foreach (float z in new[] { axle, -axle })
            {
                // The turn lays the cylinder on its side, so its height of 0.16 becomes the tyre's
                // thickness. The centre at 0.17 is half of 0.34, which puts the tyre exactly on y
                // 0.
                Shape(ShapeKind.Cylinder, s * (half - 0.06f), 0.17f, z, 0.34f, 0.16f, 0.34f, Tyre, turn: "0, 0, 90", count: 18);
                // As thick as the tyre but 0.02 further out, so the hub shows. Its face ends at
                // half + 0.04, for a width of 1 at 0.46, still inside the cell's edge at 0.5.
                Shape(ShapeKind.Cylinder, s * (half - 0.04f), 0.17f, z, 0.18f, 0.16f, 0.18f, "#fff3df", turn: "0, 0, 90", count: 12);
            }
            // Lamps go to the positive end of z and the red lights to the negative one, which
            // makes positive z the front.
            Ball(s * (half - 0.14f), 0.36f, end - 0.04f, 0.17f, "#fff6b0");
            Box(0.36f, -end + 0.03f, 0.16f, 0.1f, 0.08f, "#ff3b4e", 0.03f, s * (half - 0.14f));
        }
        Box(0.2f, end - 0.03f, wide - 2 * Gap - 0.02f, 0.12f, 0.14f, "#fff3df", 0.05f);
        Box(0.2f, -end + 0.03f, wide - 2 * Gap - 0.02f, 0.12f, 0.14f, "#fff3df", 0.05f);
    }

    /// <summary>Big enough to be seen from above, and looking ahead.</summary>
    protected void Eyes(float y, float z, float apart = 0.17f, float size = 0.27f)
    {
        foreach (int s in new[] { -1, 1 })
        {
            Ball(s * apart, y, z, size, "#ffffff");
            // The pupil is moved up and forward until it breaks through the white ball. At size
            // 0.27 it reaches about 0.17 from the centre, while the white ends at 0.135.
            Ball(s * apart * 0.94f, y + size * 0.2f, z + size * 0.27f, size * 0.58f, Ink);
            // The glint's own shift in x is not multiplied by s, so it sits on the same side in
            // both eyes instead of being mirrored.
            Ball(s * apart * 0.94f + size * 0.08f, y + size * 0.42f, z + size * 0.36f, size * 0.18f, "#ffffff");
        }
    }

    void Mini()
    {
        // Layers overlap so that no gap opens: the body ends at 0.53, the glass spans 0.47 to 0.73
        // and the roof 0.69 to 0.81. The stripes are centred on those top faces, so half their
        // thickness shows.
        Chassis(1, 2, 0.55f);
        Box(0.37f, 0, 0.82f, 0.32f, 1.8f, null, 0.15f);
        Box(0.6f, -0.2f, 0.7f, 0.26f, 1.02f, Glass, 0.1f);
        Box(0.75f, -0.24f, 0.66f, 0.12f, 0.8f, null, 0.06f);
        // A white stripe from nose to tail.
        Box(0.81f, -0.24f, 0.2f, 0.04f, 0.7f, "#ffffff", 0.02f);
        Box(0.53f, 0.7f, 0.2f, 0.03f, 0.2f, "#ffffff", 0.01f);
        Eyes(0.6f, 0.42f);
    }

    void Beetle()
    {
        Chassis(1, 2, 0.56f);
        Shape(ShapeKind.Sphere, 0, 0.36f, 0, 0.84f, 0.56f, 1.84f, count: 20);
        Shape(ShapeKind.Sphere, 0, 0.55f, -0.14f, 0.72f, 0.5f, 1.06f, Glass, count: 18);
        Shape(ShapeKind.Sphere, 0, 0.66f, -0.18f, 0.62f, 0.4f, 0.84f, count: 18);
        // Off to the beach.
        Shape(ShapeKind.RoundedBox, 0.02f, 0.9f, -0.2f, 0.28f, 0.06f, 1.3f, "#fff3df", 0.03f, "0, 8, 0");
        // Shares the board's middle and its turn of 8 degrees; change one without the other and
        // the stripe slides off.
        Shape(ShapeKind.RoundedBox, 0.02f, 0.93f, -0.2f, 0.07f, 0.03f, 1.1f, "#ff4f8b", 0.01f, "0, 8, 0");
        Eyes(0.6f, 0.45f);
    }

    void Pickup()
    {
        Chassis(1, 3, 0.95f);
        Box(0.36f, 0, 0.84f, 0.3f, 2.8f, null, 0.12f);
        Box(0.62f, 0.45f, 0.74f, 0.3f, 0.84f, Glass, 0.1f);
        Box(0.79f, 0.42f, 0.7f, 0.12f, 0.68f, null, 0.06f);
        // The floor's top at 0.53 lies just above the body's at 0.51, otherwise the body would
        // hide it.
        Box(0.5f, -0.72f, 0.68f, 0.06f, 1.2f, Ink, 0.02f);
        foreach (int s in new[] { -1, 1 }) Box(0.56f, -0.72f, 0.09f, 0.2f, 1.32f, null, 0.04f, s * 0.37f);
        Box(0.56f, -1.36f, 0.8f, 0.2f, 0.09f, null, 0.04f);
        // Pumpkins for the market.
        foreach ((float x, float z, float size) in new[] { (-0.15f, -0.38f, 0.36f), (0.17f, -0.6f, 0.32f), (-0.14f, -0.82f, 0.33f), (0.14f, -1.08f, 0.36f) })
        {
            Ball(x, 0.66f, z, size, "#ff9a2e", 0.8f);
            // A pumpkin's half height is size * 0.4, so 0.42 puts the stalk's centre just above
            // the top and its lower half inside.
            Box(0.66f + size * 0.42f, z, 0.06f, 0.1f, 0.06f, "#3f9b4f", 0.02f, x);
        }
        Eyes(0.62f, 0.97f);
    }

    void Bus()
    {
        Chassis(1, 4, 1.35f);
        Box(0.45f, 0, 0.84f, 0.5f, 3.82f, null, 0.14f);
        Box(0.76f, -0.1f, 0.8f, 0.3f, 3.5f, Glass, 0.1f);
        Box(0.94f, -0.14f, 0.8f, 0.14f, 3.4f, null, 0.07f);
        // One box right across gives a post on both sides, 0.015 proud of the glass, at z -1.45,
        // -0.6, 0.25 and 1.1.
        for (int i = 0; i < 4; i++) Box(0.76f, -1.45f + i * 0.85f, 0.83f, 0.3f, 0.1f, null, 0.03f);
        // Luggage on the roof.
        Box(1.07f, -1.1f, 0.5f, 0.18f, 0.6f, "#fff3df", 0.05f);
        Box(1.08f, -1.1f, 0.52f, 0.19f, 0.1f, "#ff4f8b", 0.02f);
        Box(1.07f, -0.35f, 0.42f, 0.16f, 0.5f, "#47c9c0", 0.05f, 0.06f);
        Ball(-0.05f, 1.12f, 0.35f, 0.36f, "#ff6b5e");
        Eyes(0.86f, 1.72f, 0.19f, 0.3f);
    }

    void IceCream()
    {
        Chassis(2, 3, 0.9f);
        Box(0.4f, 0, 1.82f, 0.4f, 2.8f, null, 0.14f);
        Box(0.86f, -0.42f, 1.7f, 0.7f, 1.84f, "#fff3df", 0.14f);
        Box(0.8f, 0.66f, 1.56f, 0.4f, 0.4f, Glass, 0.12f);
        Box(1.24f, -0.42f, 1.8f, 0.12f, 1.96f, null, 0.06f);
        // A cone that has fallen on its nose.
        foreach ((float x, float z, float size, string color) in new[] { (0f, -0.42f, 1.0f, "#ff8fc0"), (-0.3f, -0.8f, 0.72f, "#fff7e6"), (0.34f, -0.76f, 0.72f, "#8ee6c8") }) Ball(x, 1.44f, z, size, color, 0.9f);
        Shape(ShapeKind.Cone, 0, 2.05f, -0.42f, 0.44f, 0.6f, 0.44f, "#e8a24c", count: 16);
        // Steps of 2.4 radians, about 137.5 degrees, spread nine sprinkles around a circle of 0.3
        // without repeating an angle. The remainder by 3 picks both height and colour: 1.76, 1.68
        // or 1.6.
        for (int i = 0; i < 9; i++) Box(1.76f - i % 3 * 0.08f, -0.42f + 0.3f * MathF.Sin(i * 2.4f), 0.05f, 0.05f, 0.14f, i % 3 == 0 ? "#ffd34d" : i % 3 == 1 ? "#47c9c0" : "#ff4f4f", 0.02f, 0.3f * MathF.Cos(i * 2.4f));
        Eyes(0.78f, 1.04f, 0.36f, 0.44f);
    }
}
