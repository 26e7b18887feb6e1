/*
 * Steps the flat bodies through the library's world and carries poses both ways between it and the
 * transforms. Step brings bodies and then joints up to date, runs the library in one or more
 * parts, writes the poses back and at last tells of broken joints. Colliders without a body come
 * in through Rebuilt, which gives those that are no triggers a still rigid body of their own, and
 * go out through Left. Contacts that the library begins and ends are kept as records in the
 * touching pairs of the ColliderWorld, from which StillTouches and ReadPoints answer.
 */
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine;

/// <summary>Steps the flat bodies and keeps them and their transforms together.</summary>
sealed class FlatSolver : ISolver
{
    /// <summary>The solver holds so many joints in a row; for longer chains each step is divided.</summary>
    const int ShortChain = 12, MostParts = 8;

    /// <summary>True while poses go from the solver into transforms.</summary>
    public static bool writing;

    readonly ColliderWorld world;
    /// <summary>
    /// Step goes through them in this order, parents first once Sort has run.
    /// </summary>
    readonly List<Body2D> bodies = new();
    public readonly List<Joint2D> joints = new();
    /// <summary>
    /// Filled in Step and emptied by TellBroken in the same step.
    /// </summary>
    readonly List<Joint2D> broken = new();
    public nkast.Aether.Physics2D.Dynamics.World solver;

    /// <summary>What joints without another body hold on to.</summary>
    public nkast.Aether.Physics2D.Dynamics.Body ground;
    bool unsorted;
    int parts = 1;
    public bool jointsChanged;

    public FlatSolver(ColliderWorld world)
    {
        this.world = world;
        world.solver = this;
        MakeSolver();
    }

    /// <summary>
    /// The filter and both contact calls read the fixtures' Tag as a ColliderEntry, so a fixture
    /// must carry its entry there. Rescale calls this again, which replaces both the world and the
    /// ground: a reference to the old ones must not be kept.
    /// </summary>
    void MakeSolver()
    {
        solver = new nkast.Aether.Physics2D.Dynamics.World(new FlatPairs());
        solver.ContactManager.ContactFilter = (a, b) => !world.hasRules || world.MayMeet((ColliderEntry)a.Tag, (ColliderEntry)b.Tag);
        solver.ContactManager.BeginContact = Began;
        solver.ContactManager.EndContact = Ended;
        ground = solver.CreateBody();
    }

    /// <summary>Another scale means other numbers everywhere: all bodies are made anew.</summary>
    public void Rescale(float scale)
    {
        // Joints, bodies and standing colliders leave the old world first, for after MakeSolver
        // the field points to the new one and could not remove them.
        foreach (Joint2D joint in joints) joint.Dissolve();
        // Speeds and sleep live in the rigid bodies that go now, so they are read before and given
        // back after Create.
        var speeds = bodies.ConvertAll(static b => (b.velocity, b.angularVelocity, b.isSleeping));
        foreach (Body2D body in bodies) solver.Remove(body.solid.rigid);
        foreach (ColliderEntry entry in world.entries) Left(entry);
        FlatBody.scale = scale;
        MakeSolver();
        for (int i = 0; i < bodies.Count; i++)
        {
            Create(bodies[i]);
            (bodies[i].velocity, bodies[i].angularVelocity, bool sleeps) = speeds[i];
            // Sleep comes last, so that nothing set before it wakes the body again.
            if (sleeps) bodies[i].Sleep();
        }
        foreach (ColliderEntry entry in world.entries) world.MarkStale(entry);
    }

    void Create(Body2D body)
    {
        body.solid.rigid = solver.CreateBody(FlatBody.ToSolver(body.position), body.rotation * Maths.ToRadians, FlatBody.TypeOf(body.kind));
        body.solid.rigid.Tag = body;
        // BeforeStep slows bodies by their own drag; damping by the library would come on top of
        // it.
        body.solid.rigid.LinearDamping = body.solid.rigid.AngularDamping = 0;
        // The new rigid body has no shapes yet, so the next Prepare must fit them. It was made in
        // the present pose, so moved can be cleared.
        body.solid.stale = true;
        body.moved = body.dragged = false;
        body.Apply();
    }

    public void Add(Body2D body)
    {
        Create(body);
        body.transform.Watch(body);
        bodies.Add(body);
        unsorted = true;
    }

    /// <summary>
    /// The order matters: what touches the body is woken while its contacts still exist, and joints
    /// dissolve while both their ends are there. Clearing rigid afterwards makes a late Prepare or
    /// RulesChanged return at once.
    /// </summary>
    public void Remove(Body2D body)
    {
        body.transform.Unwatch(body);
        body.solid.WakeTouching();
        foreach (Joint2D joint in joints)
            if (joint.Uses(body)) joint.Dissolve();
        solver.Remove(body.solid.rigid);
        body.solid.rigid = null;
        bodies.Remove(body);
    }

    /// <summary>A body got another parent; parents must come before children.</summary>
    public void DepthChanged() => unsorted = true;

    /// <summary>
    /// Depth counts the transforms above, with or without a body. Writing a parent's pose moves its
    /// children, so a child written before its parent would be carried off again. The sort does not
    /// keep the order of equals, so the instance id settles it and steps come out the same.
    /// </summary>
    void Sort()
    {
        foreach (Body2D body in bodies)
        {
            body.depth = 0;
            for (Transform t = body.transform.parent; t is not null; t = t.parent) body.depth++;
        }
        bodies.Sort(static (a, b) => a.depth != b.depth ? a.depth.CompareTo(b.depth) : a.instanceId.CompareTo(b.instanceId));
        unsorted = false;
    }

    /// <summary>Brings shape, mass and place of a body up to date.</summary>
    public void Prepare(Body2D body)
    {
        // Pose and shapes are checked apart: a body that was only moved gets a new pose and keeps
        // its shapes.
        if (body.solid.rigid is null) return;
        if (body.moved)
        {
            body.moved = false;
            body.solid.SetPose(body.position, body.rotation);
        }
        if (!body.solid.stale) return;
        world.Refresh();
        body.solid.Fit(body.position, body.rotation, body.mass);
    }

    public void Step()
    {
        if (!Physics2D.running) return;
        float step = Clock.fixedDeltaTime;
        if (unsorted) Sort();
        foreach (Body2D body in bodies)
        {
            Prepare(body);
            if (body.simulated) BeforeStep(body, step);
        }
        // Joints come after the loop above, when the rigid bodies have their present pose and
        // shapes.
        foreach (Joint2D joint in joints) joint.Prepare(this);
        // Rounded up: 12 joints make (12 + 11) / 12 = 1 part, 13 make 2, and from 85 on it stays
        // at 8. Without joints the division gives 0, which the clamp lifts to 1. The result is
        // kept until jointsChanged is set again.
        if (jointsChanged) parts = Math.Clamp((LongestChain() + ShortChain - 1) / ShortChain, 1, MostParts);
        solver.Gravity = FlatBody.ToSolver(Physics2D.gravity);
        // From here on step is the length of one part, also for IsBroken below. BeforeStep has
        // used the whole length, so a goal 1 away in 0.02 s gives speed 50, and two parts of 0.01
        // s cover it.
        step /= parts;
        for (int i = 0; i < parts; i++)
        {
            // A force lasts for one step of the library, so it is applied anew before each part.
            foreach (Body2D body in bodies) Pull(body);
            solver.Step(step);
        }
        foreach (Joint2D joint in joints)
            if (joint.IsBroken(step)) broken.Add(joint);

        // Cleared in finally, for a flag left on by an exception would make later writes by code
        // look like the solver's.
        writing = true;
        try
        {
            foreach (Body2D body in bodies) WriteBack(body);
        }
        finally { writing = false; }
        // Told after all poses are written and the flag is off, so callbacks see the finished step
        // and may move things themselves.
        TellBroken();
    }

    void TellBroken()
    {
        foreach (Joint2D joint in broken)
        {
            // The callback of an earlier joint may have destroyed this one.
            if (joint.destroyed) continue;
            joint.gameObject.Send(Callback.OnJointBreak2D, joint, static (c, j) => c.OnJointBreak2D(j), disabledToo: true);
            Life.EndNow(joint);
        }
        broken.Clear();
    }

    static void BeforeStep(Body2D body, float step)
    {
        var rigid = body.solid.rigid;
        if (body.goal is { } goal)
        {
            // The speeds that reach the goal are only lent: WriteBack gives a dynamic body its
            // former ones back.
            body.before = (body.velocity, body.angularVelocity);
            rigid.Awake = true;
            // Gravity would pull a dynamic body off its straight way to the goal.
            rigid.IgnoreGravity = body.kind == BodyKind.Dynamic;
            body.velocity = (goal.position - body.position) / step;
            body.angularVelocity = Maths.DeltaAngle(body.rotation, goal.degrees) / step;
            return;
        }
        if (body.kind != BodyKind.Dynamic || !rigid.Awake) return;

        // Held at 0, for a strong drag would turn the speed round: drag 60 at 0.02 s gives 1 - 1.2
        // = -0.2.
        Vector2 velocity = body.velocity * MathF.Max(0, 1 - body.drag * step);
        // The speed at which a body covers greatestTravel in one whole step; faster ones keep
        // their direction and are cut to it.
        float fastest = Physics2D.greatestTravel / step;
        if (velocity.sqrMagnitude > fastest * fastest) velocity = velocity.normalized * fastest;
        if ((body.freeze & Freeze.PositionX) != 0) velocity.x = 0;
        if ((body.freeze & Freeze.PositionY) != 0) velocity.y = 0;
        body.velocity = velocity;
        body.angularVelocity *= MathF.Max(0, 1 - body.angularDrag * step);

        // Written at each step of an awake dynamic body, which also takes back what a goal had
        // set. Pull stands in for the gravity left out here.
        rigid.IgnoreGravity = body.gravityScale != 1;
    }

    /// <summary>Gravity of its own, for the library knows only all or nothing.</summary>
    static void Pull(Body2D body)
    {
        var rigid = body.solid.rigid;
        // The mass in the force cancels out, so a scale of 0.5 gives half the acceleration
        // whatever the mass, and 0 lets the body float.
        if (body.gravityScale != 1 && body.goal is null && body.kind == BodyKind.Dynamic && body.simulated && rigid.Awake)
            rigid.ApplyForce(FlatBody.ToSolver(Physics2D.gravity * (body.gravityScale * rigid.Mass)));
    }

    /// <summary>How many joints hang together at most. What does not move by itself ends a chain.</summary>
    int LongestChain()
    {
        // Joined bodies share one list, and a chain counts as its bodies less one: joints A-B, C-D
        // and B-C end in a list of four, so 3. Branches count too: 13 bodies hung on one make 13.
        jointsChanged = false;
        var chains = new Dictionary<Body2D, List<Body2D>>();
        int longest = 0;
        foreach (Joint2D joint in joints)
        {
            Body2D one = joint.body, other = joint.connectedBody;
            if (other == null || one.kind != BodyKind.Dynamic || other.kind != BodyKind.Dynamic) continue;
            List<Body2D> first = ChainOf(one), second = ChainOf(other);
            // The same list means that this joint closes a ring and adds no body.
            if (first == second) continue;
            // The shorter list goes into the longer one, so fewer bodies have to be pointed to a
            // new list.
            if (first.Count < second.Count) (first, second) = (second, first);
            first.AddRange(second);
            foreach (Body2D body in second) chains[body] = first;
            longest = Math.Max(longest, first.Count - 1);
        }
        return longest;

        List<Body2D> ChainOf(Body2D body) => chains.TryGetValue(body, out List<Body2D> chain) ? chain : chains[body] = [body];
    }

    static void WriteBack(Body2D body)
    {
        var rigid = body.solid.rigid;
        if (body.goal is not null && body.kind == BodyKind.Dynamic)
        {
            // A dynamic body stays where the solver brought it, which may be short of the goal if
            // something stood in its way.
            body.goal = null;
            (body.velocity, body.angularVelocity) = body.before;
        }
        if (body.goal is { } goal)
        {
            // Bodies that are not dynamic are set exactly on the goal and stop there, so the speed
            // lent for one step does not carry them further.
            body.goal = null;
            body.velocity = default;
            body.angularVelocity = 0;
            rigid.SetTransform(FlatBody.ToSolver(goal.position), goal.degrees * Maths.ToRadians);
        }
        else if (body.kind == BodyKind.Static || !body.simulated || (body.kind == BodyKind.Kinematic && body.velocity == Vector2.zero && body.angularVelocity == 0))
        {
            // One that hangs on a moving body goes with it.
            body.moved |= body.dragged;
            // The mark was handed on to moved, so the next Prepare takes the body's pose into the
            // solver rather than the other way round.
            body.dragged = false;
            return;
        }
        else if (!body.dragged && !rigid.Awake) return;

        Transform transform = body.transform;
        Vector3 before = transform.position;
        Vector2 now = FlatBody.FromSolver(rigid.Position);
        // For a dragged body the transform's place is no longer its own old one, so the frozen
        // axes can't be held to it.
        if (body.freeze != Freeze.None && !body.dragged) now = Held(body, before, now);
        transform.position = new Vector3(now.x, now.y, before.z);
        // Only by the difference: an object may be turned out of the plane too, as mirrored figures are.
        float turned = Maths.DeltaAngle(body.rotation, rigid.Rotation * Maths.ToDegrees);
        // Multiplied from the left, the turn goes about the world's z axis, whatever way the
        // object is tilted.
        if (MathF.Abs(turned) > 1e-4f) transform.rotation = Rotation.Euler(0, 0, turned) * transform.rotation;
        // Read once, so that the next write by code is told of.
        _ = transform.position;
        body.dragged = false;
    }

    /// <summary>The library freezes rotation only: a held axis gets its old value back and loses its speed.</summary>
    static Vector2 Held(Body2D body, Vector2 before, Vector2 now)
    {
        Vector2 velocity = body.velocity;
        if ((body.freeze & Freeze.PositionX) != 0) { now.x = before.x; velocity.x = 0; }
        if ((body.freeze & Freeze.PositionY) != 0) { now.y = before.y; velocity.y = 0; }
        if (velocity != body.velocity) body.velocity = velocity;
        SolverVector at = FlatBody.ToSolver(now);
        // SetTransform also moves the shapes in the broad phase and looks for new contacts, so it
        // is spared when the place is the same.
        if (at != body.solid.rigid.Position) body.solid.rigid.SetTransform(at, body.solid.rigid.Rotation);
        return now;
    }

    public void Rebuilt(ColliderEntry entry)
    {
        if (entry.body is Body2D body)
        {
            // A collider that stood still until now would leave its shape there.
            Left(entry);
            // Described as seen from the body: the shapes are fitted anew only if Seen reports a
            // change there.
            if (entry.Seen(body.position, Rotation.Euler(0, 0, body.rotation))) body.solid.stale = true;
            return;
        }
        // A trigger without a body has no part in the solver.
        if (entry.isTrigger)
        {
            Left(entry);
            return;
        }
        Vector2 position = entry.part.transform.position;
        float degrees = FlatBody.AngleOf(entry.part.transform);
        bool changed = entry.Seen(position, Rotation.Euler(0, 0, degrees));
        if (entry.solverPart is not FlatBody solid)
        {
            // This rigid body only fills the place: changed is set, so it is replaced below by one
            // in the right pose.
            entry.solverPart = solid = new FlatBody { rigid = solver.CreateBody() };
            solid.carried.Add(entry);
            changed = true;
        }
        if (changed || entry.shapeWritten)
        {
            // The library takes shapes away one by one, each time with a look at all others: for long outlines a new body is far quicker.
            solid.WakeTouching();
            solver.Remove(solid.rigid);
            // Without a type the library makes a static body, so the mass of 0 does no harm.
            solid.rigid = solver.CreateBody(FlatBody.ToSolver(position), degrees * Maths.ToRadians);
            solid.Fit(position, degrees, mass: 0);
        }
        else solid.SetPose(position, degrees);
    }

    public void Left(ColliderEntry entry)
    {
        // Does nothing for a collider without a rigid body of its own, such as one carried by a
        // Body2D.
        if (entry.solverPart is not FlatBody solid) return;
        entry.solverPart = null;
        solid.WakeTouching();
        solver.Remove(solid.rigid);
    }

    public void RulesChanged(ColliderEntry entry)
    {
        FlatBody solid = entry.body is Body2D body ? body.solid : entry.solverPart as FlatBody;
        if (solid?.rigid is null) return;
        foreach (Fixture fixture in solid.rigid.FixtureList)
        {
            // A body's fixtures may belong to several colliders; those of the others keep their
            // contacts.
            if (fixture.Tag != entry) continue;
            // Only a change makes the library ask again about what touches now.
            fixture.CollidesWith = Category.None;
            fixture.CollidesWith = Category.All;
        }
        solid.WakeTouching();
    }

    bool Began(Contact contact)
    {
        var first = (ColliderEntry)contact.FixtureA.Tag;
        TouchingPair touch = world.Touching(first, (ColliderEntry)contact.FixtureB.Tag, solid: true);
        // The pair has its own order of a and b, which need not be that of the contact's fixtures.
        bool firstIsA = touch.a == first;
        if (touch.records.Count == 0)
        {
            // Kept as the speed of b seen from a, hence the minus when fixture A is b. Two
            // colliders can touch with several fixtures, and the first contact alone sets the
            // speed and clears the old points.
            SolverVector velocity = contact.FixtureB.Body.LinearVelocity - contact.FixtureA.Body.LinearVelocity;
            touch.velocity = FlatBody.FromSolver(firstIsA ? velocity : -velocity);
            touch.firstPoints.Clear();
        }
        touch.records.Add(contact);
        ReadPoints(contact, firstIsA, touch.firstPoints);
        // False would switch the contact off in the library.
        return true;
    }

    /// <summary>
    /// The pair goes on touching while other contacts are left in its records.
    /// </summary>
    void Ended(Contact contact) =>
        world.Touching((ColliderEntry)contact.FixtureA.Tag, (ColliderEntry)contact.FixtureB.Tag, solid: true).records.Remove(contact);

    public bool StillTouches(TouchingPair touch) => touch.records.Count > 0;

    public void ReadPoints(TouchingPair touch, List<ContactPoint> into)
    {
        foreach (Contact contact in touch.records) ReadPoints(contact, contact.FixtureA.Tag == touch.a, into);
    }

    /// <summary>
    /// Turns normals so that they point from b to a. With a lying on b and a as fixture A, the
    /// library gives (0, -1) and this (0, 1).
    /// </summary>
    static void ReadPoints(Contact contact, bool firstIsA, List<ContactPoint> into)
    {
        contact.GetWorldManifold(out SolverVector normal, out FixedArray2<SolverVector> points);
        // The library's normals point from its first shape to the second.
        float side = firstIsA ? -1 : 1;
        // The array has room for two points, of which the first PointCount are filled.
        for (int i = 0; i < contact.Manifold.PointCount; i++)
            into.Add(new ContactPoint { point = FlatBody.FromSolver(points[i]), normal = new Vector3(normal.X, normal.Y) * side });
    }
}
