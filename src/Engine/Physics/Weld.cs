using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Jitter2;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// Tells the solver that two bodies belong together, so that they wake and sleep as one. One weld of each group lets
/// <see cref="WeldedBodies"/> do its part in every pass.
/// </summary>
sealed class Weld : Constraint<Weld.Record>
{
    /// <summary>The library keeps what it needs in the first half of the 128 bytes.</summary>
    [StructLayout(LayoutKind.Explicit)]
    public struct Record
    {
        /// <summary>Place in <see cref="BodySolver.welded"/> of the group that it speaks for, from 1.</summary>
        [FieldOffset(64)] public int group;
    }

    static readonly unsafe uint registered = RegisterSmallConstraint(&Measure, &Level);

    /// <summary>How the second body stands, seen from the first.</summary>
    public JVector place { get; private set; }
    public JQuaternion turn { get; private set; }

    /// <summary>Where the second body is held, as it sees it.</summary>
    public JVector anchor { get; private set; }

    /// <summary>What it held in the last step, in newtons and newton metres.</summary>
    public float pull, twist;

    protected override void Create() => DispatchId = registered;

    static void Measure(ref SmallConstraintData data, in TimeStep step) => GroupOf(ref data)?.Measure();
    static void Level(ref SmallConstraintData data, in TimeStep step) => GroupOf(ref data)?.Level();

    static WeldedBodies GroupOf(ref SmallConstraintData data)
    {
        int group = Unsafe.As<SmallConstraintData, Record>(ref data).group;
        return group > 0 ? Physics.solver.welded[group - 1] : null;
    }

    /// <summary>Both stand as they shall stay.</summary>
    public void Initialize(JVector worldAnchor)
    {
        Data.group = 0;
        JQuaternion back = JQuaternion.Conjugate(Body1.Orientation);
        place = JVector.Transform(Body2.Position - Body1.Position, back);
        turn = back * Body2.Orientation;
        anchor = JVector.Transform(worldAnchor - Body2.Position, JQuaternion.Conjugate(Body2.Orientation));
    }
}
