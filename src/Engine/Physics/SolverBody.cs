/*
 * Builds a rigid body's shapes, friction, bounce and mass from its colliders, and converts between
 * the object's pose and the solver's, which lies at the centre of mass. Fit chooses massCenter,
 * and SetPose and GetPose add and subtract it. As Fit leaves the solver's position alone, SetPose
 * has to follow a Fit that moved massCenter before GetPose gives the object's place again.
 */
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>One body of the 3D solver and the colliders that give it its shape: those of a <see cref="Body"/>, or one that stands still.</summary>
sealed class SolverBody
{
    /// <summary>The solver refuses shapes without any thickness.</summary>
    const float LeastSize = 0.001f;

    public RigidBody rigid;
    public readonly List<ColliderEntry> carried = new();

    /// <summary>Bodies that it is joined to and does not touch.</summary>
    public readonly List<Body> passes = new();

    /// <summary>All that fixed joints make one with it.</summary>
    public WeldedBodies welded;

    /// <summary>The shapes no longer fit the colliders.</summary>
    public bool stale = true;

    /// <summary>Where the centre of mass lies, seen from the object. The solver's own position is there.</summary>
    public Vector3 massCenter;

    public void SetPose(Vector3 position, Rotation rotation)
    {
        JVector at = (position + rotation * massCenter).ToSolver();
        JQuaternion turn = rotation.ToSolver();
        // Only a pose that differs is written, so the solver's setters, with all they set off, do
        // not run for a body that stayed.
        if (rigid.Position != at) rigid.Position = at;
        if (rigid.Orientation != turn) rigid.Orientation = turn;
    }

    /// <summary>Where the solver has the object.</summary>
    public (Vector3 position, Rotation rotation) GetPose()
    {
        Rotation rotation = rigid.Orientation.ToEngine();
        return (rigid.Position.ToEngine() - rotation * massCenter, rotation);
    }

    /// <summary>Makes the shapes anew.</summary>
    public void Fit(Dictionary<ulong, ColliderEntry> owners, Vector3 position, Rotation rotation, float mass)
    {
        stale = false;
        // The ids have to leave owners first: once the shapes are cleared, nothing here knows
        // them. Preserve puts off the mass, which is set once at the end.
        foreach (RigidBodyShape old in rigid.Shapes) owners.Remove(old.ShapeId);
        rigid.ClearShapes(MassInertiaUpdateMode.Preserve);

        var shapes = new List<(RigidBodyShape shape, Vector3 at, Rotation turn, ColliderEntry owner)>();
        float friction = 0, bounce = 0;
        foreach (ColliderEntry entry in carried)
        {
            if (entry.isTrigger) continue;
            // The largest value among the solid colliders counts for the whole body; triggers add
            // neither shape nor friction.
            friction = MathF.Max(friction, entry.shaped.friction);
            bounce = MathF.Max(bounce, entry.shaped.bounce);
            entry.Seen(position, rotation);
            if (entry.mesh is not null) AddTriangles(entry, shapes);
            for (int i = 0; i < entry.count; i++) shapes.Add((Shape(entry.seen[i]), entry.seen[i].center, entry.seen[i].turn, entry));
        }
        rigid.Friction = friction;
        rigid.Restitution = Math.Clamp(bounce, 0, 1);

        bool hasVolume = false;
        // Only a dynamic body gets a mass centre of its own. For others it stays zero, and the
        // solver's position is the object's.
        massCenter = rigid.MotionType == MotionType.Dynamic ? MassCenter(shapes, out hasVolume) : default;
        foreach ((RigidBodyShape shape, Vector3 at, Rotation turn, ColliderEntry owner) in shapes)
        {
            RigidBodyShape placed = shape;
            if ((at - massCenter).sqrMagnitude > 1e-12f || turn != Rotation.identity)
                placed = new TransformedShape(shape, (at - massCenter).ToSolver(), JMatrix.CreateFromQuaternion(turn.ToSolver()));
            // The id is taken from the shape that is really added: a wrapped shape goes by its
            // wrapper's id, not by that of the shape within.
            owners[placed.ShapeId] = owner;
            rigid.AddShape(placed, MassInertiaUpdateMode.Preserve);
        }
        if (rigid.MotionType != MotionType.Dynamic) return;
        // Without volume, as when all colliders are triggers, there is nothing to derive the
        // inertia from, so it becomes the mass times the identity.
        if (hasVolume) rigid.SetMassInertia(mass);
        else rigid.SetMassInertia(JSymmetricMatrix.Identity * mass, mass);
    }

    static Vector3 MassCenter(List<(RigidBodyShape shape, Vector3 at, Rotation turn, ColliderEntry owner)> shapes, out bool hasVolume)
    {
        hasVolume = true;
        // A single ball, box or capsule has its mass centre in its middle. A point cloud is placed
        // by the mean of its corners, which need not be its mass centre, so it is calculated.
        if (shapes.Count == 1 && shapes[0].shape is not PointCloudShape) return shapes[0].at;
        Vector3 sum = default;
        float total = 0;
        foreach ((RigidBodyShape shape, Vector3 at, Rotation turn, _) in shapes)
        {
            shape.CalculateMassInertia(out _, out JVector center, out float mass);
            // The shape's centre is turned and moved to the object's axes before it is weighed:
            // masses 1 at x = 0 and 3 at x = 4 give 12 / 4 = 3.
            sum += (at + turn * center.ToEngine()) * mass;
            total += mass;
        }
        hasVolume = total > 1e-9f;
        return hasVolume ? sum / total : default;
    }

    static RigidBodyShape Shape(in Solid solid)
    {
        switch (solid.kind)
        {
            case Solid.Kind.Ball: return new SphereShape(MathF.Max(LeastSize, solid.radius));
            // The solver wants whole lengths where a solid keeps half: half.y = 0.5 becomes a
            // length of 1.
            case Solid.Kind.Capsule: return new CapsuleShape(MathF.Max(LeastSize, solid.radius), MathF.Max(LeastSize, solid.half.y * 2));
            case Solid.Kind.Box: return new BoxShape(Vector3.Max(solid.half * 2, Vector3.one * LeastSize).ToSolver());
            default: return new PointCloudShape(Array.ConvertAll(solid.corners, SolverValues.ToSolver));
        }
    }

    static void AddTriangles(ColliderEntry entry, List<(RigidBodyShape, Vector3, Rotation, ColliderEntry)> shapes)
    {
        // The corners themselves are moved by meshSeen, so each triangle goes in with no offset or
        // turn, and all share one owner.
        JVector[] corners = Array.ConvertAll(entry.mesh.corners, c => entry.meshSeen.MultiplyPoint3x4(c).ToSolver());
        TriangleMesh mesh = TriangleMesh.Create<JVector>(corners, entry.mesh.triangles, ignoreDegenerated: true);
        foreach (TriangleShape triangle in TriangleShape.CreateAllShapes(mesh)) shapes.Add((triangle, default, Rotation.identity, entry));
    }
}
