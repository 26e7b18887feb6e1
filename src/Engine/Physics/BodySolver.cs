using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Steps the 3D bodies and keeps them and their transforms together.</summary>
sealed class BodySolver : ISolver, IBroadPhaseFilter
{
    /// <summary>The solver stays steady with steps up to this length; longer ones are divided.</summary>
    const float LongestStep = 1 / 60f;

    /// <summary>So many awake bodies are worth waking other threads for.</summary>
    const int Many = 64;

    /// <summary>True while poses go from the solver into transforms.</summary>
    public static bool writing;

    /// <summary>With real time. Otherwise tests and recorded play end the same each time the program runs.</summary>
    readonly bool isFree = Clock.realSource is not null;

    public readonly Jitter2.World solver = new();
    readonly ColliderWorld world;
    public readonly List<Joint> joints = new();
    public readonly List<WeldedBodies> welded = new();
    public bool weldsChanged;
    readonly List<Body> bodies = new();
    readonly List<(Joint joint, float force)> broken = new();
    readonly Dictionary<ulong, ColliderEntry> owners = new();
    bool unsorted;

    public BodySolver(ColliderWorld world)
    {
        this.world = world;
        solver.BroadPhaseFilter = this;
        // Otherwise each step goes through all pairs of neighbours that stand still.
        solver.DynamicTree.Filter = static (a, b) => Jitter2.World.DefaultDynamicTreeFilter(a, b) && !(StandsStill(a) && StandsStill(b));
        solver.NarrowPhaseFilter = new FrozenAxes(solver.NarrowPhaseFilter);
        // It makes a step a quarter longer.
        if (!isFree) solver.SolveMode = Jitter2.SolveMode.Deterministic;
        world.solver = this;
        solver.PostSubStep += _ =>
        {
            foreach (WeldedBodies group in welded) group.Place();
        };
    }

    static bool StandsStill(IDynamicTreeProxy shape) => ((RigidBodyShape)shape).RigidBody.MotionType == MotionType.Static;

    public void Add(Body body)
    {
        body.solid.rigid = solver.CreateRigidBody();
        body.rigid.Tag = body;
        body.rigid.Damping = (0, 0);
        RigidBody rigid = body.rigid;
        rigid.BeginCollide += arbiter => Began(rigid, arbiter);
        body.solid.stale = true;
        body.Apply();
        body.solid.SetPose(body.transform.position, body.transform.rotation);
        body.moved = body.dragged = false;
        body.transform.Watch(body);
        bodies.Add(body);
        unsorted = true;
        if (bodies.Count > 1) return;
        foreach (ColliderEntry entry in world.entries) world.MarkStale(entry);
    }

    public void Remove(Body body)
    {
        body.transform.Unwatch(body);
        foreach (RigidBodyShape shape in body.rigid.Shapes) owners.Remove(shape.ShapeId);
        solver.Remove(body.rigid);
        body.solid.rigid = null;
        bodies.Remove(body);
    }

    /// <summary>A body got another parent; parents must come before children.</summary>
    public void DepthChanged() => unsorted = true;

    void Sort()
    {
        foreach (Body body in bodies)
        {
            body.depth = 0;
            for (Transform t = body.transform.parent; t is not null; t = t.parent) body.depth++;
        }
        bodies.Sort(static (a, b) => a.depth != b.depth ? a.depth.CompareTo(b.depth) : a.instanceId.CompareTo(b.instanceId));
        unsorted = false;
    }

    /// <summary>Brings shape, mass and place of a body up to date.</summary>
    public void Prepare(Body body)
    {
        if (body.rigid is null) return;
        if (body.solid.stale)
        {
            world.Refresh();
            body.solid.Fit(owners, body.transform.position, body.transform.rotation, body.mass);
            body.moved = true;
        }
        if (!body.moved) return;
        body.moved = false;
        body.solid.SetPose(body.transform.position, body.transform.rotation);
    }

    public void Step()
    {
        // An empty step of the library still goes through all its tables.
        if (bodies.Count == 0) return;
        float step = Clock.fixedDeltaTime;
        if (unsorted) Sort();
        foreach (Body body in bodies)
        {
            Prepare(body);
            BeforeStep(body, step);
        }
        foreach (Joint joint in joints) joint.Prepare(this);
        if (weldsChanged)
        {
            weldsChanged = false;
            WeldedBodies.Find(this);
        }
        foreach (Joint joint in joints)
            if (joint.isJoined) joint.Drive(step);
        solver.Gravity = Physics.gravity.ToSolver();
        solver.SubstepCount = (int)MathF.Ceiling(step / LongestStep - 0.001f);
        foreach (Body body in bodies)
        {
            if (!body.isFresh || body.isKinematic) continue;
            if (body.useGravity) body.solid.rigid.Data.DeltaVelocity = body.Free(Physics.gravity * (step / solver.SubstepCount)).ToSolver();
        }
        // A group of welded bodies reaches beyond the two that a thread has locked.
        solver.Step(step, multiThread: isFree && welded.Count == 0 && solver.RigidBodies.ActiveCount >= Many);
        foreach (WeldedBodies group in welded) group.Weigh(step);
        foreach (Joint joint in joints)
            if (joint.Broken(step / solver.SubstepCount) is > 0 and var force) broken.Add((joint, force));

        writing = true;
        try
        {
            foreach (Body body in bodies) WriteBack(body);
        }
        finally { writing = false; }
    }

    /// <summary>Tells of the joints that broke, and ends them.</summary>
    public void TellBroken()
    {
        foreach ((Joint joint, float force) in broken)
        {
            if (joint.destroyed) continue;
            joint.gameObject.Send(Callback.OnJointBreak, force, static (c, f) => c.OnJointBreak(f), disabledToo: true);
            Life.EndNow(joint);
        }
        broken.Clear();
    }

    /// <summary>A body passes through others now, or no longer.</summary>
    public void PassesChanged(Body body)
    {
        world.asksRules = true;
        foreach (ColliderEntry entry in body.solid.carried) RulesChanged(entry);
    }

    static void BeforeStep(Body body, float step)
    {
        RigidBody rigid = body.rigid;
        if (body.isKinematic)
        {
            if (body.goal is not { } goal) return;
            Rotation turn = goal.rotation * Rotation.Inverse(rigid.Orientation.ToEngine());
            if (turn.w < 0) turn = new Rotation(-turn.x, -turn.y, -turn.z, -turn.w);
            var axis = new Vector3(turn.x, turn.y, turn.z);
            float half = MathF.Atan2(axis.magnitude, turn.w);
            rigid.Velocity = ((goal.position - rigid.Position.ToEngine()) / step).ToSolver();
            rigid.AngularVelocity = (axis.normalized * (2 * half / step)).ToSolver();
            return;
        }
        if (!rigid.IsActive) return;
        ref RigidBodyData data = ref rigid.Data;
        data.Velocity *= MathF.Max(0, 1 - body.drag * step);
        data.AngularVelocity = body.Limited(data.AngularVelocity.ToEngine() * MathF.Max(0, 1 - body.angularDrag * step)).ToSolver();
    }

    static void WriteBack(Body body)
    {
        RigidBody rigid = body.rigid;
        if (body.isFresh && !body.isKinematic)
        {
            // In the very step in which it would have fallen asleep it still does, and would hang in the air.
            body.isFresh = !rigid.IsActive;
            if (body.isFresh) body.WakeUp();
        }
        if (body.isPushed && !body.isKinematic && !rigid.IsActive) body.WakeUp();
        body.isPushed = false;
        if (body.goal is { } goal)
        {
            body.goal = null;
            rigid.Velocity = rigid.AngularVelocity = default;
            body.solid.SetPose(goal.position, goal.rotation);
        }
        else if (body.isKinematic)
        {
            // One that hangs on a moving body goes with it.
            body.moved |= body.dragged;
            body.dragged = false;
            return;
        }
        else if (!body.dragged && !rigid.IsActive) return;
        if (body.loosened != Freeze.None && body.solid.welded is null)
        {
            (Vector3 position, Rotation rotation) = body.solid.GetPose();
            Vector3 before = body.transform.position;
            body.solid.SetPose(before + body.Free(position - before), rotation);
            rigid.Velocity = body.Free(rigid.Velocity.ToEngine()).ToSolver();
        }
        PutBack(body);
    }

    static void PutBack(Body body)
    {
        (Vector3 position, Rotation rotation) = body.solid.GetPose();
        body.transform.SetPose(position, rotation);
        // Read once, so that the next write by code is told of.
        _ = body.transform.position;
        body.dragged = false;
    }

    /// <summary>Undoes what has moved these bodies since the last step: they hang below something that moves without them.</summary>
    /// <param name="bodies">Those above others first.</param>
    public static void Hold(IEnumerable<Body> bodies)
    {
        writing = true;
        foreach (Body body in bodies)
        {
            PutBack(body);
            body.moved = false;
        }
        writing = false;
    }

    public void Rebuilt(ColliderEntry entry)
    {
        if (entry.body is Body body)
        {
            // A collider that stood still until now would leave its shape there.
            Left(entry);
            if (entry.Seen(body.transform.position, body.transform.rotation)) body.solid.stale = true;
            return;
        }
        // Without any body nothing can push against what stands still.
        if (entry.isTrigger || bodies.Count == 0)
        {
            Left(entry);
            return;
        }
        // A collider without a body stands still in the solver. Its shape is kept while only its place changes.
        Vector3 position = entry.part.transform.position;
        Rotation rotation = entry.part.transform.rotation;
        bool changed = entry.Seen(position, rotation);
        if (entry.solverPart is not SolverBody solid)
        {
            entry.solverPart = solid = new SolverBody { rigid = solver.CreateRigidBody() };
            solid.rigid.MotionType = MotionType.Static;
            solid.carried.Add(entry);
            changed = true;
        }
        if (changed || entry.shapeWritten) solid.Fit(owners, position, rotation, 1);
        solid.SetPose(position, rotation);
    }

    public void Left(ColliderEntry entry)
    {
        if (entry.solverPart is not SolverBody solid) return;
        entry.solverPart = null;
        foreach (RigidBodyShape shape in solid.rigid.Shapes) owners.Remove(shape.ShapeId);
        solver.Remove(solid.rigid);
    }

    static RigidBody RigidOf(ColliderEntry entry) => entry.body is Body body ? body.rigid : (entry.solverPart as SolverBody)?.rigid;

    public void RulesChanged(ColliderEntry entry)
    {
        if (RigidOf(entry) is not { } rigid) return;
        foreach (Arbiter contact in rigid.Contacts)
        {
            contact.Body1.SetActivationState(true);
            contact.Body2.SetActivationState(true);
        }
        // Otherwise what touches now would go on touching for ever.
        rigid.ClearContactCache();
        rigid.SetActivationState(true);
    }

    /// <summary>Asked by several threads at once: it only reads.</summary>
    bool IBroadPhaseFilter.Filter(IDynamicTreeProxy a, IDynamicTreeProxy b)
    {
        if (!world.hasRules) return true;
        return owners.TryGetValue(((Shape)a).ShapeId, out ColliderEntry one) && owners.TryGetValue(((Shape)b).ShapeId, out ColliderEntry two) &&
            world.MayMeet(one, two) && !(one.body is Body body && (body.solid.passes.Contains(two.body as Body) || WeldedBodies.AreOne(body, two.body as Body)));
    }

    /// <summary>The library uses its contact objects again, so each is known by its key too.</summary>
    sealed record ArbiterRecord(Arbiter arbiter, ArbiterKey key)
    {
        public bool isValid => !arbiter.Handle.IsZero && arbiter.Handle.Data.Key == key;
    }

    /// <summary>Both bodies report the beginning; one of them counts.</summary>
    void Began(RigidBody teller, Arbiter arbiter)
    {
        if (arbiter.Body1 != teller && arbiter.Body1.Tag is Body) return;
        ArbiterKey key = arbiter.Handle.Data.Key;
        if (!owners.TryGetValue(key.Key1, out ColliderEntry first) || !owners.TryGetValue(key.Key2, out ColliderEntry second)) return;
        TouchingPair touch = world.Touching(first, second, solid: true);
        if (touch.records.Count == 0)
        {
            touch.velocity = (touch.a == first ? arbiter.Body2.Velocity - arbiter.Body1.Velocity : arbiter.Body1.Velocity - arbiter.Body2.Velocity).ToEngine();
            touch.firstPoints.Clear();
        }
        touch.records.Add(new ArbiterRecord(arbiter, key));
        ReadPoints(arbiter, touch.a == first, touch.firstPoints);
    }

    public bool StillTouches(TouchingPair touch)
    {
        for (int i = touch.records.Count - 1; i >= 0; i--)
        {
            if (!((ArbiterRecord)touch.records[i]).isValid) touch.records.RemoveAt(i);
        }
        return touch.records.Count > 0;
    }

    public void ReadPoints(TouchingPair touch, List<ContactPoint> into)
    {
        foreach (ArbiterRecord record in touch.records)
            if (record.isValid) ReadPoints(record.arbiter, owners.GetValueOrDefault(record.key.Key1) == touch.a, into);
    }

    static void ReadPoints(Arbiter arbiter, bool firstIsA, List<ContactPoint> into)
    {
        ref ContactData data = ref arbiter.Handle.Data;
        JVector from = arbiter.Body1.Position;
        // The solver's normals point from its first body to the second.
        float side = firstIsA ? -1 : 1;
        if ((data.UsageMask & ContactData.MaskContact0) != 0) Add(data.Contact0);
        if ((data.UsageMask & ContactData.MaskContact1) != 0) Add(data.Contact1);
        if ((data.UsageMask & ContactData.MaskContact2) != 0) Add(data.Contact2);
        if ((data.UsageMask & ContactData.MaskContact3) != 0) Add(data.Contact3);

        void Add(in ContactData.Contact contact) =>
            into.Add(new ContactPoint { point = (from + contact.RelativePosition1).ToEngine(), normal = contact.Normal.ToEngine() * side });
    }

    public void Dispose() => solver.Dispose();
}
