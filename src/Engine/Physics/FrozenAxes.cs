using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// Parts bodies only along axes on which one of them can give way. The solver alone would push them along the others with a
/// force without bounds.
/// </summary>
sealed class FrozenAxes(INarrowPhaseFilter next) : INarrowPhaseFilter
{
    const MotionAxes Linear = MotionAxes.LinearX | MotionAxes.LinearY | MotionAxes.LinearZ;

    /// <summary>Less of the way out than this says nothing about where to go.</summary>
    const float LeastShare = 0.05f;

    /// <summary>So far at least a normal leans out of the free plane.</summary>
    const float Lean = 1e-5f;

    public bool Filter(RigidBodyShape shapeA, RigidBodyShape shapeB, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        if (next is not null && !next.Filter(shapeA, shapeB, ref pointA, ref pointB, ref normal, ref penetration)) return false;
        RigidBody a = shapeA.RigidBody, b = shapeB.RigidBody;
        MotionAxes free = Free(a) | Free(b);
        if (free is Linear or MotionAxes.None) return true;
        if (!Part(a, b, free, ref pointA, ref pointB, ref normal, ref penetration)) return false;

        // Along a frozen axis bodies that never turn can't give way to friction. Where one of its two directions were all but that axis,
        // the solver would divide by next to nothing, and they would be nowhere. Both stand upright on the normal, so it leans.
        if (Turns(a) || Turns(b)) return true;
        if ((free & MotionAxes.LinearX) == 0 && MathF.Abs(normal.X) < Lean) normal.X = Lean;
        if ((free & MotionAxes.LinearY) == 0 && MathF.Abs(normal.Y) < Lean) normal.Y = Lean;
        if ((free & MotionAxes.LinearZ) == 0 && MathF.Abs(normal.Z) < Lean) normal.Z = Lean;
        return true;
    }

    static bool Part(RigidBody a, RigidBody b, MotionAxes free, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        JVector across = On(free, normal);
        float share = across.Length();
        if (share > 0.999f) return true;
        if (share < LeastShare)
        {
            // What stands still before it is no hindrance.
            if (a.MotionType != MotionType.Dynamic || b.MotionType != MotionType.Dynamic) return false;
            // One lies right before the other. Any way will do, but many in one place should not all take the same, and the same
            // bodies in the same places always the same. Seen from the other body it is the opposite one.
            JVector apart = a.Position - b.Position;
            float angle = apart.LengthSquared() * 1000;
            across = On(free, new JVector(MathF.Cos(angle), MathF.Sin(angle), MathF.Cos(angle * 1.7f))) * (apart.X + apart.Y + apart.Z < 0 ? -1 : 1);
            share = across.Length();
            if (share < LeastShare) return true;
        }
        normal = across * (1 / share);
        penetration *= share;
        pointB = pointA - normal * penetration;
        return true;
    }

    static MotionAxes Free(RigidBody body) => body.MotionType == MotionType.Dynamic ? Linear & ~(MotionAxes)(int)((Body)body.Tag).freeze : MotionAxes.None;

    static bool Turns(RigidBody body) => body.MotionType == MotionType.Dynamic && (((Body)body.Tag).freeze & Freeze.Rotation) != Freeze.Rotation;

    static JVector On(MotionAxes free, JVector way) =>
        new((free & MotionAxes.LinearX) != 0 ? way.X : 0, (free & MotionAxes.LinearY) != 0 ? way.Y : 0, (free & MotionAxes.LinearZ) != 0 ? way.Z : 0);
}
