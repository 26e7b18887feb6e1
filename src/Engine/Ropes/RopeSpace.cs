using Point = System.Numerics.Vector3;

namespace Engine;

/// <summary>
/// The space in which the ropes below it live. They move with this object as one thing; moving a rope's own object moves only
/// what it is tied to.
/// </summary>
public sealed class RopeSpace : Component
{
    /// <summary>The pull that would make a rope twice as long, in newtons.</summary>
    const float Stretch = 2000;

    /// <summary>In seconds. Less is what rounding leaves of a frame, and would make speeds endless.</summary>
    const float ShortestStep = 1e-4f;

    /// <summary>In the world.</summary>
    public Vector3 gravity = new(0, -9.81f, 0);

    /// <summary>The share of its speed that a rope loses a second.</summary>
    public float drag = 4;

    /// <summary>How much ropes hold on to what they lie on.</summary>
    public float friction = 0.5f;

    /// <summary>Colliders on these layers are in the way of ropes, but for what they are tied to.</summary>
    public LayerMask solidLayers = Physics.DefaultLayers;

    internal readonly List<RopeBody> ropes = new();
    readonly RopeSolver solver = new();
    readonly List<RopeLoad> loads = new();
    readonly List<Solid> pieces = new();
    Vector3[] points = [];

    public override void OnEnable() => RopesModule.spaces.Add(this);
    public override void OnDisable() => RopesModule.spaces.Remove(this);

    internal void Step(float seconds)
    {
        if (seconds < ShortestStep || ropes.Count == 0) return;
        Matrix toSpace = transform.worldToLocal, toWorld = transform.localToWorld;
        (solver.gravity, solver.drag, solver.friction) = (toSpace.MultiplyVector(gravity), drag, friction);
        solver.strands.Clear();
        solver.walls.Clear();
        loads.Clear();
        foreach (RopeBody rope in ropes)
        {
            Strand strand = rope.strand;
            (strand.link, strand.radius, strand.touches) = (rope.restLength * rope.stretching / (strand.count - 1), rope.radius, rope.touches);
            Array.Fill(strand.ease, strand.count / rope.mass);
            Array.Clear(strand.carried);
            Array.Fill(strand.stiffness, Stretch / rope.spacing);
            foreach (RopeTie tie in rope.ties) Tie(rope, tie, toSpace);
            solver.strands.Add(strand);
            if (rope.touches && solidLayers != 0) FindWalls(rope, toSpace, toWorld, seconds);
        }
        foreach (RopeLoad load in loads) load.Share();
        solver.moved = loads.Count == 0 ? null : () =>
        {
            foreach (RopeLoad load in loads) load.Pull(toSpace, toWorld);
        };
        solver.Step(seconds);
        foreach (RopeLoad load in loads) load.End();
    }

    void Tie(RopeBody rope, RopeTie tie, in Matrix toSpace)
    {
        if (tie.target == null) return;
        tie.rope = rope;
        tie.Measure();
        Strand strand = rope.strand;
        int at = tie.particle;
        Vector3 point = tie.point;
        for (int link = Math.Max(0, at - 1); link <= at && tie.softness > 0; link++) strand.stiffness[link] = 1 / (1 / strand.stiffness[link] + tie.softness);
        Body body = tie.pullsBody ? tie.target.GetComponentInParent<Body>() : null;
        if (body == null || body.isKinematic || body.rigid is null)
        {
            strand.ease[at] = 0;
            strand.goals[at] = toSpace.MultiplyPoint3x4(point);
            return;
        }
        if (loads.Find(l => l.body == body) is not { } load) loads.Add(load = new RopeLoad(body));
        load.Add(strand, at, point, (rope.PlaceOf(at > 0 ? at - 1 : 1) - point).normalized, toSpace);
    }

    /// <summary>Finds the hard things that a rope may meet in this step.</summary>
    void FindWalls(RopeBody rope, in Matrix toSpace, in Matrix toWorld, float seconds)
    {
        const int Group = 8;
        Strand strand = rope.strand;
        if (points.Length < strand.count) points = new Vector3[strand.count];
        float fastest = 0;
        var all = new Bounds(rope.PlaceOf(0), Vector3.zero);
        for (int i = 0; i < strand.count; i++)
        {
            all.Encapsulate(points[i] = toWorld.MultiplyPoint3x4(strand.places[i]));
            fastest = MathF.Max(fastest, strand.speeds[i].Length());
        }
        float near = rope.radius * 2 + (fastest + gravity.magnitude * seconds) * seconds;
        all.Expand(near * 2);
        foreach (ColliderEntry entry in Physics.world.Overlap(Solid.Box(all.center, Rotation.identity, all.extents), solidLayers, withTriggers: false))
        {
            if (IsTied(rope, entry.part.transform)) continue;
            for (int first = 0; first < strand.count; first += Group)
            {
                int end = Math.Min(first + Group, strand.count);
                var few = new Bounds(points[first], Vector3.zero);
                for (int i = first + 1; i < end; i++) few.Encapsulate(points[i]);
                few.Expand(near * 2);
                if (!few.Intersects(entry.bounds)) continue;
                pieces.Clear();
                entry.PiecesIn(few, pieces);
                foreach (Solid piece in pieces)
                    for (int i = first; i < end; i++)
                    {
                        float above = piece.Above(points[i], out Vector3 normal);
                        if (above < near)
                            solver.walls.Add(new RopeSolver.Wall { strand = strand, particle = i, point = toSpace.MultiplyPoint3x4(points[i] - normal * above), normal = Point.Normalize(toSpace.MultiplyVector(normal)) });
                    }
            }
        }
    }

    static bool IsTied(RopeBody rope, Transform solid)
    {
        foreach (RopeTie tie in rope.ties)
            if (tie.target != null && (solid.IsChildOf(tie.target) || tie.target.IsChildOf(solid))) return true;
        return false;
    }
}
