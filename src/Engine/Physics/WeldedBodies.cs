/*
 * Keeps bodies joined by fixed joints moving as one rigid thing. Find sorts them into groups, each
 * a tree of members that hangs from a holder or starts at a free body. Within a step, Weld calls
 * Measure for the common mass and then Level, which evens out the velocities and adds up what each
 * member was given. Place then puts the members back in their stored poses, and Weigh turns the
 * sums into the load on each weld and clears them.
 */
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// Bodies that fixed joints make one. A chain of single ties would sag and shake, so all get the movement of one stiff
/// thing with their common mass, in every pass of the solver.
/// </summary>
sealed class WeldedBodies
{
    struct Member
    {
        public Body body;
        public Weld weld;
        /// <summary>
        /// Index in members of the body it was reached from, or -1 at the root. A parent is added
        /// before its children, so this is below the member's own index; Weigh relies on that.
        /// </summary>
        public int parent;

        /// <summary>How it stands, seen from the first member or from what holds them all.</summary>
        public JVector place;
        public JQuaternion turn;

        /// <summary>
        /// Measure renews these three. The inertia is about the body's own mass centre and arm
        /// leads there from the common centre, both along the world's axes, so Level can add them
        /// up without turning them.
        /// </summary>
        public float mass;
        public JSymmetricMatrix inertia;
        public JVector arm;

        /// <summary>What the others gave it in this step.</summary>
        public JVector push, twist;
    }

    readonly List<Member> members = new();

    /// <summary>What only code moves, or the world, if they are welded to it.</summary>
    RigidBody holder;
    /// <summary>
    /// The common mass centre, or the holder's position if there is one. ease, the inverse of the
    /// common inertia, is worked out for free groups only.
    /// </summary>
    JVector center;
    float mass;
    JMatrix ease;
    /// <summary>
    /// Measure sets the first and Place trades it for the second, which Weigh clears. So a group
    /// that the solver passed over is neither placed nor weighed.
    /// </summary>
    bool isMeasured, isMoved;

    /// <summary>What one may not do, none does.</summary>
    Freeze frozen;

    /// <summary>
    /// A holder counts as one with the group it holds, but two bodies that hang from it separately
    /// are in different groups and do not. The last null check keeps a body without a rigid from
    /// matching a missing holder.
    /// </summary>
    public static bool AreOne(Body a, Body b) =>
        a is not null && b is not null && (a.solid.welded is { } group && (group == b.solid.welded || group.holder == b.rigid) || b.solid.welded?.holder == a.rigid && a.rigid is not null);

    /// <summary>Finds the groups anew.</summary>
    public static void Find(BodySolver solver)
    {
        var before = new Dictionary<Body, int>();
        foreach (WeldedBodies old in solver.welded)
            foreach (Member member in old.members)
            {
                // The old size of each body's group is kept for the comparison at the end. A body
                // that was in none reads as 0 there, so it counts as changed.
                before[member.body] = old.members.Count;
                member.body.solid.welded = null;
            }
        solver.welded.Clear();
        var welds = new List<Weld>();
        foreach (Joint joint in solver.joints)
            if (joint is FixedJoint { weld: { IsValid: true } weld }) welds.Add(weld);
        // Those that something holds are found from there.
        foreach (Weld weld in welds)
            if (weld.Body1.MotionType != MotionType.Dynamic != (weld.Body2.MotionType != MotionType.Dynamic)) Gather(solver, weld, welds);
        // By now every held chain is complete. With wall-A-B, the weld at the wall has gathered
        // both A and B, and the weld A-B finds A taken. Begun at A-B, the group would have had no
        // holder.
        foreach (Weld weld in welds)
            if (weld.Body1.MotionType == MotionType.Dynamic && weld.Body2.MotionType == MotionType.Dynamic) Gather(solver, weld, welds);
        foreach (WeldedBodies group in solver.welded)
            foreach (Member member in group.members)
                if (before.GetValueOrDefault(member.body) != group.members.Count) solver.PassesChanged(member.body);
    }

    static void Gather(BodySolver solver, Weld first, List<Weld> welds)
    {
        bool firstHolds = first.Body1.MotionType != MotionType.Dynamic, secondHolds = first.Body2.MotionType != MotionType.Dynamic;
        var start = (Body)(firstHolds ? first.Body2 : first.Body1).Tag;
        if (start.solid.welded is not null) return;
        var group = new WeldedBodies();
        if (firstHolds || secondHolds)
        {
            group.holder = firstHolds ? first.Body1 : first.Body2;
            group.Add(first, -1, firstHolds);
        }
        else
        {
            start.solid.welded = group;
            // The first member of a free group is the frame for the others: its place is zero and
            // its turn the identity.
            group.members.Add(new Member { body = start, parent = -1, turn = JQuaternion.Identity });
        }
        // The list grows while it is walked, so welds of members just added are followed too,
        // until no new body turns up.
        for (int i = 0; i < group.members.Count; i++)
            foreach (Weld weld in welds)
            {
                RigidBody own = group.members[i].body.rigid;
                if (weld.Body1 == own) group.Add(weld, i, forward: true);
                else if (weld.Body2 == own) group.Add(weld, i, forward: false);
            }
        solver.welded.Add(group);
        // Counted from 1, because 0 tells Weld that it speaks for no group.
        first.Data.group = solver.welded.Count;
    }

    /// <summary>Adds the body on the weld's other side, unless it is in a group already.</summary>
    void Add(Weld weld, int parent, bool forward)
    {
        // A weld that closes a ring ends here, as its body is taken; it becomes no member's weld,
        // so Weigh writes nothing to it.
        if ((forward ? weld.Body2 : weld.Body1).Tag is not Body body || body.isKinematic || body.solid.welded is not null) return;
        (JVector place, JQuaternion turn) = (weld.place, weld.turn);
        if (!forward)
        {
            // The weld stores the second body seen from the first; going the other way needs the
            // inverse. Place (2, 0, 0) with a quarter turn about z becomes (0, 2, 0) with a
            // quarter turn back.
            turn = JQuaternion.Conjugate(turn);
            place = JVector.Transform(-place, turn);
        }
        if (parent >= 0)
        {
            place = members[parent].place + JVector.Transform(place, members[parent].turn);
            turn = members[parent].turn * turn;
        }
        body.solid.welded = this;
        members.Add(new Member { body = body, weld = weld, parent = parent, place = place, turn = turn });
    }

    /// <summary>Before the solver's passes: the common mass, where it lies and how easily it turns.</summary>
    public void Measure()
    {
        isMeasured = true;
        mass = 0;
        center = default;
        frozen = Freeze.None;
        Span<Member> all = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(members);
        foreach (ref Member member in all)
        {
            RigidBody rigid = member.body.rigid;
            member.mass = rigid.Mass;
            frozen |= member.body.freeze;
            JSymmetricMatrix.Inverse(rigid.InverseInertia, out JSymmetricMatrix inertia);
            member.inertia = JSymmetricMatrix.Transform(inertia, JMatrix.CreateFromQuaternion(rigid.Orientation));
            mass += member.mass;
            center += rigid.Position * member.mass;
        }
        // A held group turns about its holder, so the arms start there instead of at the mass
        // centre.
        center = holder is null ? center * (1 / mass) : holder.Position;
        JSymmetricMatrix whole = JSymmetricMatrix.Zero;
        foreach (ref Member member in all)
        {
            member.arm = member.body.rigid.Position - center;
            // The parallel axis theorem: a mass of 2 with arm (3, 0, 0) adds 18 about y and about
            // z, and nothing about x.
            whole += member.inertia + (JSymmetricMatrix.Identity * member.arm.LengthSquared() - JSymmetricMatrix.Outer(member.arm)) * member.mass;
        }
        if (holder is not null) return;
        // A frozen axis is cut loose from the other two before inverting, so that it does not
        // alter how they turn. Level then sets the spin about it to zero.
        if ((frozen & Freeze.RotationX) != 0) (whole.M11, whole.M21, whole.M31) = (1, 0, 0);
        if ((frozen & Freeze.RotationY) != 0) (whole.M22, whole.M21, whole.M32) = (1, 0, 0);
        if ((frozen & Freeze.RotationZ) != 0) (whole.M33, whole.M31, whole.M32) = (1, 0, 0);
        JMatrix.Inverse(whole.ToMatrix(), out ease);
    }

    static JVector Free(JVector way, Freeze frozen, Freeze x, Freeze y, Freeze z) =>
        new((frozen & x) == 0 ? way.X : 0, (frozen & y) == 0 ? way.Y : 0, (frozen & z) == 0 ? way.Z : 0);

    /// <summary>Gives all of them the movement that their common push and spin make.</summary>
    public void Level()
    {
        JVector velocity = default, spin = default;
        Span<Member> all = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(members);
        if (holder is not null) (velocity, spin) = (holder.Velocity, holder.AngularVelocity);
        else
        {
            foreach (ref Member member in all)
            {
                ref RigidBodyData data = ref member.body.rigid.Data;
                JVector push = data.Velocity * member.mass;
                velocity += push;
                // Angular momentum about the common centre: that of the body's path and that of
                // its own spin.
                spin += member.arm % push + JVector.Transform(data.AngularVelocity, member.inertia.ToMatrix());
            }
            velocity = Free(velocity * (1 / mass), frozen, Freeze.PositionX, Freeze.PositionY, Freeze.PositionZ);
            spin = Free(JVector.Transform(spin, ease), frozen, Freeze.RotationX, Freeze.RotationY, Freeze.RotationZ);
        }
        foreach (ref Member member in all)
        {
            ref RigidBodyData data = ref member.body.rigid.Data;
            JVector wanted = velocity + spin % member.arm;
            // The change of momentum adds up over all passes until Weigh. Two bodies of mass 1
            // with speeds 4 and 0 both get 2, and their pushes are -2 and +2.
            member.push += (wanted - data.Velocity) * member.mass;
            member.twist += JVector.Transform(spin - data.AngularVelocity, member.inertia.ToMatrix());
            data.Velocity = wanted;
            data.AngularVelocity = spin;
        }
    }

    /// <summary>After a part of a step: puts them where they belong, for turning makes them drift apart.</summary>
    public void Place()
    {
        if (!isMeasured) return;
        (isMeasured, isMoved) = (false, true);
        Level();
        JQuaternion turn = holder?.Orientation ?? members[0].body.rigid.Orientation;
        JVector origin = holder?.Position ?? default;
        if (holder is null)
        {
            // Each member tells where the origin would be by its own position, and the mean by
            // mass is taken. This leaves the common mass centre where the solver moved it.
            foreach (Member member in members) origin += (member.body.rigid.Position - JVector.Transform(member.place, turn)) * member.mass;
            origin *= 1 / mass;
        }
        foreach (Member member in members)
        {
            ref RigidBodyData data = ref member.body.rigid.Data;
            data.Position = origin + JVector.Transform(member.place, turn);
            data.Orientation = turn * member.turn;
        }
    }

    /// <summary>After a step: what each weld held, which sleepers keep. One that closes a ring holds nothing until another one breaks.</summary>
    public void Weigh(float step)
    {
        if (!isMoved) return;
        isMoved = false;
        Span<Member> all = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(members);
        // Moments can only be summed about one point, so each is moved from the member's own
        // centre to the common one.
        foreach (ref Member member in all) member.twist += member.arm % member.push;
        // Backwards, children come before their parents, so a member's sums already hold
        // everything beyond its weld. In a chain A-B-C from A, the weld A-B bears B and C.
        for (int i = all.Length - 1; i >= 0; i--)
        {
            ref Member member = ref all[i];
            if (member.parent >= 0)
            {
                all[member.parent].push += member.push;
                all[member.parent].twist += member.twist;
            }
            if (member.weld is { } weld)
            {
                JVector at = weld.Body2.Position + JVector.Transform(weld.anchor, weld.Body2.Orientation) - center;
                weld.pull = member.push.Length() / step;
                // The moment is moved on to the weld's anchor, and dividing by the step makes
                // force of impulse: 5 newton seconds in 0.02 s are 250 newtons.
                weld.twist = (member.twist - at % member.push).Length() / step;
            }
            member.push = member.twist = default;
        }
    }
}
