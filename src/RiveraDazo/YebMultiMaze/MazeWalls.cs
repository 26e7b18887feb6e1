namespace YebMultiMaze;

/// <summary>Builds the walls of a maze from a few numbers: parts of circles and straight bars, with round ends. One mesh shows them all.</summary>
public class MazeWalls : Component
{
    /// <summary>How far a straight piece may leave the circle, in metres.</summary>
    const float Error = 0.015f;
    const float Bevel = 0.05f;

    /// <summary>Around the middle: radius at the beginning and at the end, first and last degree. Degrees begin on the right and go against the clock.</summary>
    public List<Vector4> arcs = new();

    /// <summary>Straight ones: x and y of both ends.</summary>
    public List<Vector4> bars = new();

    public float thick = 0.24f, deep = 1.1f;

    /// <summary>Over the edge of a wall, from behind on one side to behind on the other: across and deep.</summary>
    Vector2[] edge;

    public override void Awake()
    {
        float side = thick / 2, front = -deep / 2;
        edge = [new(-side, -front), new(-side, front + Bevel), new(Bevel - side, front), new(side - Bevel, front), new(side, front + Bevel), new(side, -front)];
        var mesh = new MeshBuilder();
        foreach (Vector4 arc in arcs)
        {
            float step = 2 * MathF.Acos(1 - Error / MathF.Max(arc.x, arc.y)) * 180 / MathF.PI;
            int pieces = Math.Max(1, (int)MathF.Ceiling((arc.w - arc.z) / step));
            Vector2 On(int piece)
            {
                float share = (float)piece / pieces, angle = (arc.z + (arc.w - arc.z) * share) * MathF.PI / 180;
                return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * (arc.x + (arc.y - arc.x) * share);
            }
            Build(mesh, [.. Enumerable.Range(0, pieces + 1).Select(On)], isRing: arc.x == arc.y && arc.w - arc.z >= 360);
        }
        foreach (Vector4 bar in bars) Build(mesh, [new Vector2(bar.x, bar.y), new Vector2(bar.z, bar.w)], isRing: false);
        gameObject.GetComponent<MeshRenderer>().sharedMesh = mesh.ToMesh("walls");
    }

    void Build(MeshBuilder mesh, Vector2[] way, bool isRing)
    {
        for (int i = 0; i + 1 < way.Length; i++)
        {
            Touch(way[i], way[i + 1]);
            Vector2 first = Across(way, i, isRing), second = Across(way, i + 1, isRing);
            for (int k = 0; k + 1 < edge.Length; k++)
            {
                Vector2 looks = edge[k + 1] - edge[k];
                looks = new Vector2(looks.y, -looks.x).normalized;
                mesh.Quad(Point(way[i], first, edge[k]), Point(way[i], first, edge[k + 1]), Point(way[i + 1], second, edge[k + 1]), Point(way[i + 1], second, edge[k]));

                int Point(Vector2 at, Vector2 across, Vector2 place)
                {
                    Vector2 flat = at + across * place.x, aside = across * looks.x;
                    return mesh.Point(new Vector3(flat.x, flat.y, place.y), new Vector3(aside.x, aside.y, looks.y), Vector2.zero);
                }
            }
        }
        if (isRing) return;
        End(mesh, way[0]);
        End(mesh, way[^1]);
    }

    /// <summary>Square to the wall, of length 1.</summary>
    static Vector2 Across(Vector2[] way, int at, bool isRing)
    {
        int last = way.Length - 1;
        Vector2 before = way[at > 0 ? at - 1 : isRing ? last - 1 : 0], after = way[at < last ? at + 1 : isRing ? 1 : last];
        Vector2 along = (after - before).normalized;
        return new Vector2(along.y, -along.x);
    }

    void End(MeshBuilder mesh, Vector2 at)
    {
        mesh.placement = Matrix.Pose(new Vector3(at.x, at.y), Rotation.Euler(90, 0, 0), Vector3.one);
        Shapes.Add(mesh, ShapeKind.RoundedCylinder, new Measures(new Vector3(thick, deep, thick), Bevel));
        mesh.placement = Matrix.identity;
        var capsule = Piece<CapsuleCollider>(at, 0);
        (capsule.radius, capsule.height, capsule.direction) = (thick / 2, deep + thick, 2);
    }

    void Touch(Vector2 from, Vector2 to)
    {
        Vector2 way = to - from;
        Piece<BoxCollider>((from + to) / 2, MathF.Atan2(way.y, way.x) * 180 / MathF.PI).size = new Vector3(way.magnitude, thick, deep);
    }

    T Piece<T>(Vector2 at, float degrees) where T : Collider
    {
        var piece = new GameObject("wall");
        piece.transform.SetParent(transform, false);
        piece.transform.SetLocalPose(new Vector3(at.x, at.y), Rotation.Euler(0, 0, degrees));
        var collider = piece.AddComponent<T>();
        // Balls that cling to the walls jam in the gaps.
        collider.friction = 0;
        return collider;
    }
}
