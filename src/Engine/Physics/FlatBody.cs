using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine;

/// <summary>One body of the 2D solver and the colliders that give it its shape: those of a <see cref="Body2D"/>, or one that stands still.</summary>
sealed class FlatBody
{
    /// <summary>Solver units per world unit.</summary>
    public static float scale = 1;

    public nkast.Aether.Physics2D.Dynamics.Body rigid;
    public readonly List<ColliderEntry> carried = new();

    /// <summary>The shapes no longer fit the colliders.</summary>
    public bool stale = true;

    public static SolverVector ToSolver(Vector2 v) => new(v.x * scale, v.y * scale);
    public static Vector2 FromSolver(SolverVector v) => new(v.X / scale, v.Y / scale);

    public static BodyType TypeOf(BodyKind kind) => kind switch
    {
        BodyKind.Dynamic => BodyType.Dynamic,
        BodyKind.Kinematic => BodyType.Kinematic,
        _ => BodyType.Static,
    };

    /// <summary>How far a transform is turned in the plane, in degrees.</summary>
    public static float AngleOf(Transform transform)
    {
        Vector3 right = transform.right;
        return MathF.Atan2(right.y, right.x) * Maths.ToDegrees;
    }

    /// <summary>About the centre of mass, in world units.</summary>
    public float inertia => rigid is null ? 0 : (rigid.Inertia - rigid.Mass * rigid.LocalCenter.LengthSquared()) / (scale * scale);

    /// <summary>The library leaves sleepers hanging in the air when what they lie on goes away.</summary>
    public void WakeTouching()
    {
        rigid.Awake = true;
        for (ContactEdge edge = rigid.ContactList; edge is not null; edge = edge.Next) edge.Other.Awake = true;
    }

    public void SetPose(Vector2 position, float degrees)
    {
        SolverVector at = ToSolver(position);
        float angle = degrees * Maths.ToRadians;
        if (rigid.Position == at && MathF.Abs(rigid.Rotation - angle) < 1e-6f) return;
        WakeTouching();
        rigid.SetTransform(at, angle);
        WakeTouching();
    }

    /// <summary>Makes the shapes anew and keeps the body.</summary>
    /// <param name="mass">0 for what stands still: then the library need not weigh it after each shape.</param>
    public void Fit(Vector2 position, float degrees, float mass)
    {
        stale = false;
        WakeTouching();
        for (int i = rigid.FixtureList.Count - 1; i >= 0; i--) rigid.Remove(rigid.FixtureList[i]);

        var shapes = new List<(Shape shape, ColliderEntry owner)>();
        float area = 0;
        foreach (ColliderEntry entry in carried)
        {
            if (entry.isTrigger) continue;
            entry.Seen(position, Rotation.Euler(0, 0, degrees));
            int first = shapes.Count;
            if (entry.part is EdgeCollider2D { edgeRadius: 0 }) AddLines(entry, shapes);
            else foreach (Solid solid in entry.seen) AddShape(solid, entry, shapes);
            for (int i = first; i < shapes.Count; i++) area += shapes[i].shape.MassData.Mass;
        }
        // By density, so that the inertia fits the mass.
        float density = area > 0 ? mass / area : 0;
        foreach ((Shape shape, ColliderEntry owner) in shapes)
        {
            shape.Density = density;
            rigid.Add(new Fixture(shape) { Tag = owner, Friction = owner.shaped.friction, Restitution = owner.shaped.bounce });
        }
        if (density == 0 && rigid.BodyType == BodyType.Dynamic)
        {
            rigid.Mass = mass;
            rigid.Inertia = mass * scale * scale;
        }
    }

    static void AddShape(in Solid solid, ColliderEntry owner, List<(Shape, ColliderEntry)> shapes)
    {
        Vector3 center = solid.center;
        float radius = solid.radius;
        switch (solid.kind)
        {
            case Solid.Kind.Ball:
                AddCircle(solid.center);
                break;
            case Solid.Kind.Capsule:
                Vector2 end = solid.turn * solid.half, side = new Vector2(-end.y, end.x).normalized * solid.radius, middle = solid.center;
                AddCircle(middle + end);
                if (end == Vector2.zero) break;
                AddCircle(middle - end);
                AddPolygon([middle - end - side, middle + end - side, middle + end + side, middle - end + side], 0);
                break;
            default:
                AddPolygon(Array.ConvertAll(solid.corners, c => (Vector2)(c + center)), solid.radius);
                break;
        }

        void AddCircle(Vector2 at)
        {
            if (radius > 0) shapes.Add((new CircleShape(radius * scale, 1) { Position = ToSolver(at) }, owner));
        }

        void AddPolygon(Vector2[] corners, float round)
        {
            float area = 0;
            for (int i = 1; i + 1 < corners.Length; i++)
            {
                Vector2 a = corners[i] - corners[0], b = corners[i + 1] - corners[0];
                area += a.x * b.y - a.y * b.x;
            }
            // Without an area the library would divide by zero.
            if (MathF.Abs(area) * scale * scale < 1e-7f) return;
            var shape = new PolygonShape(new Vertices(Array.ConvertAll(corners, ToSolver)), 1);
            if (round > 0) shape.Radius += round * scale;
            shapes.Add((shape, owner));
        }
    }

    /// <summary>Thin lines, each knowing its neighbours: nothing catches on the joints.</summary>
    static void AddLines(ColliderEntry entry, List<(Shape, ColliderEntry)> shapes)
    {
        for (int i = 0; i < entry.seen.Length; i++)
        {
            var edge = new EdgeShape(End(i, -1), End(i, 1));
            if (i > 0) { edge.HasVertex0 = true; edge.Vertex0 = End(i - 1, -1); }
            if (i + 1 < entry.seen.Length) { edge.HasVertex3 = true; edge.Vertex3 = End(i + 1, 1); }
            shapes.Add((edge, entry));
        }

        SolverVector End(int at, int side) => ToSolver(entry.seen[at].center + entry.seen[at].turn * entry.seen[at].half * side);
    }
}
