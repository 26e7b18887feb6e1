/*
 * Makes the mesh of each kind of body: Get keeps one shared mesh for each kind, Make builds a new
 * one, and both end in Add, which can also put several bodies into one builder. Add chooses the
 * way by kind: boxes, planes and quads are laid out here, round bodies are a Profile that Turn
 * leads around the y axis, and the rest goes to the methods for outlines and facets. Several ways
 * change the builder's placement, which Add saves first and restores last. Grids count on points
 * being numbered in the order they are added.
 */
namespace Engine;

/// <summary>The mesh kit: friendly bodies made in code, smooth, with texture coordinates.</summary>
public static partial class Shapes
{
    /// <summary>
    /// The kind's number is the index, so the enum must count from 0 without gaps.
    /// </summary>
    static readonly Mesh[] known = new Mesh[Enum.GetValues<ShapeKind>().Length];

    /// <summary>The one shared mesh of a shape in its own measures.</summary>
    public static Mesh Get(ShapeKind kind)
    {
        // Built at the first request only. All who ask get the same mesh, so a change to it shows
        // everywhere; Make gives one of your own.
        if (known[(int)kind] == null) known[(int)kind] = Make(kind, Measures.Of(kind));
        return known[(int)kind];
    }

    /// <summary>
    /// Empties the places only, and the next Get builds anew. Whoever still holds an old mesh keeps
    /// it.
    /// </summary>
    internal static void Forget() => Array.Clear(known);

    public static Mesh Make(ShapeKind kind, Measures measures)
    {
        var into = new MeshBuilder();
        Add(into, kind, measures);
        return into.ToMesh(kind.ToString());
    }

    /// <summary>Adds a shape to a mesh that is being put together.</summary>
    public static void Add(MeshBuilder into, ShapeKind kind, Measures measures)
    {
        // For a rock count is the seed and not an amount, so it keeps its full range below. For
        // the others it decides how many points are made.
        Measures m = measures.Or(Measures.Of(kind));
        // Sides, steps or teeth: a number in a file could ask for all memory.
        if (kind != ShapeKind.Rock) m.count = Math.Min(m.count, 1000);
        Vector3 size = m.size;
        // Each case may multiply onto this, and the last line puts it back. A case that returned
        // early would shift whatever is added next.
        Matrix before = into.placement;
        switch (kind)
        {
            case ShapeKind.Cube:
            case ShapeKind.RoundedBox:
                Box(into, size, m.round);
                break;
            case ShapeKind.Plane:
                Plane(into, size);
                break;
            case ShapeKind.Quad:
                // The corners go from bottom left up and over to bottom right, with the clock as
                // seen from -z.
                into.Quad(QuadPoint(into, size, -1, -1), QuadPoint(into, size, -1, 1), QuadPoint(into, size, 1, 1), QuadPoint(into, size, 1, -1));
                break;
            case ShapeKind.Rock:
                into.placement = before * Matrix.Scale(size);
                Rock(into, m.count);
                break;
            case ShapeKind.Gem:
                into.placement = before * Matrix.Scale(size);
                Gem(into, Math.Max(3, m.count));
                break;
            case ShapeKind.Wedge:
            case ShapeKind.Stairs:
                // The side view is drawn in x and y and given depth along z. This turn makes its x
                // the z of the body, which is why the next line fits it to size.z and takes size.x
                // as depth.
                into.placement = before * Matrix.Rotate(Rotation.Euler(0, -90, 0));
                Extrude(into, Rim.Fit(Rim.Round(kind == ShapeKind.Wedge ? Ramp(size, m.round) : Steps(size, m), true, 3), new Vector2(size.z, size.y)), null, size.x, m.round);
                break;
            case ShapeKind.Coin:
                Coin(into, size, m.round);
                break;
            case ShapeKind.Arch or ShapeKind.Star or ShapeKind.Heart or ShapeKind.Arrow or ShapeKind.Gear:
                Cut(into, kind, size, m);
                break;
            default:
                // An oval plan is a round one, stretched.
                into.placement = before * Matrix.Scale(new Vector3(1, 1, size.x == 0 ? 1 : size.z / size.x));
                // Ring and tube have a hole, so their cut is a loop away from the axis. The others
                // start and end on the axis and need no closing.
                bool closed = kind is ShapeKind.Ring or ShapeKind.Tube;
                // A corner is about a quarter of a circle, so it gets a quarter of the sides: 32
                // gives 8, and very small counts still give 2. Without a count the sides are 32.
                List<Rim> profile = Rim.Round(Profile(kind, size.x / 2, size.y / 2, m), closed, m.count > 0 ? Math.Max(2, m.count / 4) : kind == ShapeKind.Sphere ? 8 : 6);
                // Its rounded foot is a little narrower than the corner was.
                if (kind == ShapeKind.Cone) profile = Rim.Stretch(profile, new Vector2(size.x / 2 / Rim.Box(profile).max.x, 1));
                Turn(into, profile, closed, m.count > 0 ? m.count : 32);
                break;
        }
        into.placement = before;
    }

    /// <summary>
    /// x and y are -1 or 1 and become half the size to either side, and 0 or 1 in the texture.
    /// </summary>
    static int QuadPoint(MeshBuilder into, Vector3 size, int x, int y) =>
        into.Point(new Vector3(size.x * x / 2, size.y * y / 2, 0), Vector3.back, new Vector2((x + 1) / 2f, (y + 1) / 2f));

    static void Plane(MeshBuilder into, Vector3 size)
    {
        // Cut into ten by ten, so that waves and bends have points to move.
        const int Cells = 10;
        for (int z = 0; z <= Cells; z++)
            for (int x = 0; x <= Cells; x++)
            {
                Vector2 uv = new(x / (float)Cells, z / (float)Cells);
                // Eleven points a side make the ten cells. A row behind is Cells + 1 points back,
                // hence the - 2 for its left neighbour.
                int here = into.Point(new Vector3((uv.x - 0.5f) * size.x, 0, (uv.y - 0.5f) * size.z), Vector3.up, uv);
                if (x > 0 && z > 0) into.Quad(here, here - 1, here - Cells - 2, here - Cells - 1);
            }
    }

    /// <summary>Six faces whose outer points bend around the edges.</summary>
    static void Box(MeshBuilder into, Vector3 size, float round)
    {
        Vector3 half = size / 2;
        // More than half the shortest side would turn the inner box inside out.
        round = MathF.Min(round, MathF.Min(half.x, MathF.Min(half.y, half.z)));
        // Rounded, a face has 10 by 10 points; sharp, just its 4 corners. Faces share no points,
        // so sharp edges keep separate normals.
        int steps = round > 0 ? 4 : 0, side = 2 * (steps + 1);
        Vector3 inner = half - Vector3.one * round;
        for (int face = 0; face < 6; face++)
        {
            // Faces 0 and 1 look along x, 2 and 3 along y, 4 and 5 along z, the even one towards
            // plus. The other two axes follow in turn.
            int axis = face / 2, across = (axis + 1) % 3, up = (axis + 2) % 3;
            for (int v = 0; v < side; v++)
                for (int u = 0; u < side; u++)
                {
                    Vector3 normal = default, corner = default;
                    normal[axis] = face % 2 == 0 ? 1 : -1;
                    // Bend gives the tangent of the angle, as the face's own axis is 1 here. It
                    // ends at 1, which is 45 degrees, where the neighbouring face ends too, so the
                    // two meet.
                    normal[across] = Bend(u, steps);
                    normal[up] = Bend(v, steps);
                    normal = normal.normalized;
                    corner[axis] = face % 2 == 0 ? inner[axis] : -inner[axis];
                    corner[across] = u <= steps ? -inner[across] : inner[across];
                    corner[up] = v <= steps ? -inner[up] : inner[up];
                    // Each point lies on a ball of the rounding's size around a corner of the
                    // inner box. The points in the middle share the face's normal, and the wide
                    // quads between them are the flat part.
                    Vector3 at = corner + normal * round;
                    // The small limit avoids dividing by zero for a box without extent on that
                    // side.
                    int here = into.Point(at, normal, new Vector2(at[across] / MathF.Max(size[across], 1e-6f) + 0.5f, at[up] / MathF.Max(size[up], 1e-6f) + 0.5f));
                    if (u > 0 && v > 0) into.Quad(here, here - 1, here - side - 1, here - side);
                }
        }
    }

    /// <summary>From -1 at the edge to 0 on the flat part and on to 1, in even angles.</summary>
    static float Bend(int place, int steps) =>
        steps == 0 ? 0 : MathF.Tan((place <= steps ? place - steps : place - steps - 1) / (float)steps * MathF.PI / 4);

    /// <summary>Right half of the upright cut through a round body, from its foot to its top.</summary>
    static Corner[] Profile(ShapeKind kind, float r, float h, Measures m) => kind switch
    {
        ShapeKind.Sphere => [new(0, -h), new(r, -h, r), new(r, h, r), new(0, h)],
        ShapeKind.Capsule => [new(0, -h), new(r, -h, r), new(r, h, r), new(0, h)],
        ShapeKind.Cone => [new(0, -h), new(r, -h, m.round), new(m.round, h, r), new(0, h)],
        ShapeKind.Ring => [new(r - m.thick, -h, r), new(r, -h, r), new(r, h, r), new(r - m.thick, h, r)],
        ShapeKind.Tube => [new(r - m.thick, -h, m.round), new(r, -h, m.round), new(r, h, m.round), new(r - m.thick, h, m.round)],
        _ => [new(0, -h), new(r, -h, m.round), new(r, h, m.round), new(0, h)],
    };

    /// <summary>Turns a profile once around the y axis.</summary>
    static void Turn(MeshBuilder into, List<Rim> profile, bool closed, int sides = 32)
    {
        // The first place comes again so that the last strip closes the loop. This changes the
        // caller's list, which should not be used as an outline afterwards.
        if (closed) profile.Add(profile[0]);
        float length = 0;
        for (int i = 0; i < profile.Count; i++)
        {
            (Vector2 p, Vector2 n) = profile[i];
            if (i > 0) length += Vector2.Distance(p, profile[i - 1].point);
            for (int k = 0; k <= sides; k++)
            {
                (float sin, float cos) = MathF.SinCos(k * MathF.Tau / sides);
                // Each place makes a circle of sides + 1 points; the last lies on the first but
                // has 1 instead of 0 in the texture. Across the circle the texture follows the
                // length of the profile, not a share of it.
                int here = into.Point(new Vector3(p.x * cos, p.y, p.x * sin), new Vector3(n.x * cos, n.y, n.x * sin), new Vector2(k / (float)sides, length));
                if (i > 0 && k > 0) into.Quad(here, here - 1, here - sides - 2, here - sides - 1);
            }
        }
    }
}
