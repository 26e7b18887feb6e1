/*
 * Adds six cars to those that the base class makes. Make hands each building method to Car
 * together with the name of its file. Each method starts with a Chassis, stacks boxes or round
 * shapes on it from the hull upwards, and ends with the Eyes. Parts are placed by hand, so moving
 * one means checking those that rest on it.
 */
using Engine;

namespace Art;

/// <summary>The cars of the drift parking: the toys of the parking jam, and six more that one can tell apart from above.</summary>
sealed class DriftParkCars : ToyCars
{
    const string Cream = "#fff3df";

    protected override string Folder => DriftParkLevels.Folder + "cars/";

    /// <summary>
    /// DriftParkLevels picks parked cars by file name, "taxi" and "police" among them, so those two
    /// names must stay the same in both places.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make() =>
        [.. base.Make(), Car("racer", Racer), Car("taxi", Taxi), Car("police", Police), Car("duck", Duck), Car("rocket", Rocket), Car("burger", Burger)];

    void Racer()
    {
        Chassis(1, 2, 0.56f);
        Box(0.34f, 0, 0.8f, 0.24f, 1.84f, null, 0.11f);
        Box(0.52f, -0.14f, 0.6f, 0.24f, 0.8f, Glass, 0.11f);
        Box(0.64f, -0.18f, 0.54f, 0.1f, 0.6f, null, 0.05f);
        foreach (int s in new[] { -1, 1 })
        {
            // The stripes lie just on what is below them: the roof ends at 0.64 + 0.05 = 0.69 and
            // the bonnet at 0.34 + 0.12 = 0.46. If either rises, they sink into it.
            Box(0.71f, -0.18f, 0.1f, 0.03f, 0.56f, "#ffffff", 0.01f, s * 0.1f);
            Box(0.47f, 0.66f, 0.1f, 0.03f, 0.34f, "#ffffff", 0.01f, s * 0.1f);
            Box(0.6f, -0.8f, 0.06f, 0.3f, 0.12f, Ink, 0.02f, s * 0.28f);
        }
        Box(0.76f, -0.82f, 0.86f, 0.06f, 0.24f, null, 0.03f);
        Eyes(0.52f, 0.44f);
    }

    void Taxi()
    {
        Chassis(1, 2, 0.55f);
        Box(0.37f, 0, 0.82f, 0.32f, 1.8f, null, 0.12f);
        Box(0.61f, -0.16f, 0.7f, 0.28f, 1.0f, Glass, 0.09f);
        Box(0.76f, -0.2f, 0.66f, 0.1f, 0.84f, null, 0.05f);
        // A chequered band over the boot, and the sign.
        for (int i = 0; i < 8; i++) Box(0.54f, -0.72f - i % 2 * 0.1f, 0.1f, 0.03f, 0.1f, i % 2 == 0 ? Ink : "#ffffff", 0.01f, (i - 3.5f) * 0.1f);
        // The dark box is narrower and shallower than the white one, but its top is at 0.98
        // instead of 0.96, so it shows as a strip along the top of the sign.
        Box(0.88f, -0.18f, 0.42f, 0.16f, 0.2f, "#ffffff", 0.05f);
        Box(0.9f, -0.18f, 0.3f, 0.16f, 0.1f, Ink, 0.02f);
        Eyes(0.6f, 0.46f);
    }

    void Police()
    {
        Chassis(1, 2, 0.55f);
        Box(0.37f, 0, 0.82f, 0.32f, 1.8f, null, 0.12f);
        Box(0.38f, -0.14f, 0.84f, 0.26f, 0.72f, "#ffffff", 0.06f);
        Box(0.61f, -0.18f, 0.7f, 0.28f, 0.98f, Glass, 0.09f);
        Box(0.76f, -0.2f, 0.66f, 0.1f, 0.8f, "#ffffff", 0.05f);
        // Two lamps, each 0.26 wide and 0.15 off the middle, leave a gap of 0.04 between them.
        Box(0.87f, -0.16f, 0.26f, 0.14f, 0.2f, "#ff3b4e", 0.05f, -0.15f);
        Box(0.87f, -0.16f, 0.26f, 0.14f, 0.2f, "#2d8cff", 0.05f, 0.15f);
        Eyes(0.6f, 0.46f);
    }

    void Duck()
    {
        Chassis(1, 2, 0.55f);
        Shape(ShapeKind.Sphere, 0, 0.42f, -0.06f, 0.86f, 0.66f, 1.76f, count: 20);
        Shape(ShapeKind.Sphere, 0, 0.82f, 0.34f, 0.6f, 0.56f, 0.6f, count: 18);
        Shape(ShapeKind.Sphere, 0, 0.76f, 0.68f, 0.34f, 0.12f, 0.3f, "#ff7a1f", count: 12);
        Shape(ShapeKind.Cone, 0, 0.72f, -0.84f, 0.3f, 0.34f, 0.3f, null, turn: "-40, 0, 0", count: 12);
        foreach (int s in new[] { -1, 1 }) Shape(ShapeKind.Sphere, s * 0.38f, 0.5f, -0.2f, 0.16f, 0.32f, 0.76f, Cream, count: 12);
        Eyes(0.92f, 0.5f, 0.16f, 0.2f);
    }

    void Rocket()
    {
        Chassis(1, 2, 0.5f);
        // Size is given before the turn: the 1.8 is the capsule's height, which the quarter turn
        // lays along the car. The white ring is 0.02 wider than the capsule, so it stands out all
        // round.
        Shape(ShapeKind.Capsule, 0, 0.48f, 0.02f, 0.66f, 1.8f, 0.66f, turn: "90, 0, 0", count: 18);
        Shape(ShapeKind.Cylinder, 0, 0.48f, -0.3f, 0.68f, 0.2f, 0.68f, "#ffffff", turn: "90, 0, 0", count: 18);
        Shape(ShapeKind.Cone, 0, 0.48f, -0.98f, 0.4f, 0.3f, 0.4f, "#ffcd56", turn: "-90, 0, 0", count: 14);
        foreach (int s in new[] { -1, 1 }) Box(0.46f, -0.64f, 0.2f, 0.08f, 0.52f, "#ff3b4e", 0.04f, s * 0.4f);
        Box(0.86f, -0.64f, 0.07f, 0.3f, 0.46f, "#ff3b4e", 0.03f);
        Ball(0, 0.74f, -0.02f, 0.28f, "#7fe3ff");
        Eyes(0.66f, 0.46f);
    }

    void Burger()
    {
        Chassis(1, 2, 0.56f);
        Box(0.32f, 0, 0.84f, 0.22f, 1.8f, null, 0.1f);
        Box(0.46f, -0.1f, 0.88f, 0.1f, 1.56f, "#6dc247", 0.05f);
        Box(0.55f, -0.1f, 0.82f, 0.13f, 1.48f, "#7a3b1e", 0.06f);
        Box(0.63f, -0.1f, 0.86f, 0.05f, 1.5f, "#ffcd3c", 0.02f);
        Shape(ShapeKind.Sphere, 0, 0.66f, -0.12f, 0.84f, 0.58f, 1.44f, "#f0a64a", count: 20);
        for (int i = 0; i < 11; i++)
        {
            // Steps of 2.4 radians scatter the seeds without lining them up, and i % 3 varies how
            // far along the bun they go, by 0.5, 0.75 or 1.
            float x = 0.24f * MathF.Cos(i * 2.4f), z = 0.46f * MathF.Sin(i * 2.4f) * (0.5f + i % 3 * 0.25f);
            // The seeds sink with their distance from the middle to follow the bun's curve: the
            // first, at x 0.24, lies at 0.94 - 0.058 = 0.882.
            Box(0.94f - x * x - z * z * 0.35f, z - 0.12f, 0.05f, 0.04f, 0.09f, Cream, 0.02f, x);
        }
        Eyes(0.62f, 0.66f);
    }
}
