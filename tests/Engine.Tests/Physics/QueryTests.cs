/*
 * Checks rays, sweeps, overlaps and point tests in 3D and 2D against shapes whose surfaces are
 * easily worked out by hand. Nothing here steps the host, so a query has to take in by itself
 * whatever was written to transforms, colliders and meshes just before it. Make builds an object
 * with one component and lets a callback set it up, Near compares points with a tolerance, and
 * Square gives a mesh that is seen from above only.
 */
using Engine.Testing;

namespace Engine.Tests.Physics;

using Physics = Engine.Physics;

public class QueryTests : EngineTest
{
    /// <summary>
    /// setUp runs once the component is attached and may change the transform too; null keeps the
    /// defaults.
    /// </summary>
    static T Make<T>(Vector3 at, Action<T> setUp = null, string name = "thing") where T : Component
    {
        var o = new GameObject(name);
        o.transform.position = at;
        var part = o.AddComponent<T>();
        setUp?.Invoke(part);
        return part;
    }

    static void Near(Vector3 wanted, Vector3 found, float within = 0.002f) =>
        Assert.True((wanted - found).magnitude <= within, "wanted " + wanted + ", found " + found);

    static Mesh Square(float half)
    {
        // Seen from above its corners run clockwise.
        var mesh = new Mesh { vertices = [new(-half, 0, -half), new(-half, 0, half), new(half, 0, half), new(half, 0, -half)] };
        // Two triangles that share the diagonal from corner 0 to corner 2, both facing up.
        mesh.triangles = [0, 1, 2, 0, 2, 3];
        mesh.uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];
        return mesh;
    }

    [Fact]
    public void A_ray_sees_what_was_written_on_the_line_before()
    {
        var box = Make<BoxCollider>(new(10, 0, 0));
        // The box is off to the side. This first query comes before the writes, so the later ones
        // must notice each change.
        Assert.False(Physics.Raycast(Vector3.zero, Vector3.forward));

        box.transform.position = new(0, 0, 5);
        Assert.True(Physics.Raycast(Vector3.zero, Vector3.forward, out RayHit hit));
        // The box is one deep, so its near face is at 5 - 0.5; with a depth of 4 it is at 5 - 2 =
        // 3.
        Near(new(0, 0, 4.5f), hit.point);
        Near(Vector3.back, hit.normal);
        Assert.Equal(4.5f, hit.distance, 4);

        box.size = new(1, 1, 4);
        Physics.Raycast(Vector3.zero, Vector3.forward, out hit);
        Assert.Equal(3, hit.distance, 4);

        var parent = new GameObject("parent");
        parent.transform.position = box.transform.position;
        box.transform.SetParent(parent.transform);
        // Only the parent changes from here on. The depth of 4 is halved to 2 and the centre goes
        // to 7, so the face is at 7 - 1 = 6.
        parent.transform.localScale = new(1, 1, 0.5f);
        parent.transform.position = new(0, 0, 7);
        Physics.Raycast(Vector3.zero, Vector3.forward, out hit);
        Assert.Equal(6, hit.distance, 4);

        box.gameObject.layer = 2;
        // Layer 2 is passed over unless the mask names it.
        Assert.False(Physics.Raycast(Vector3.zero, Vector3.forward));
        Assert.True(Physics.Raycast(Vector3.zero, Vector3.forward, layers: 1 << 2));
        box.gameObject.layer = 0;
        box.isTrigger = true;
        Assert.True(Physics.Raycast(Vector3.zero, Vector3.forward));
        Assert.False(Physics.Raycast(Vector3.zero, Vector3.forward, triggers: false));
        box.enabled = false;
        Assert.False(Physics.Raycast(Vector3.zero, Vector3.forward));
        // A disabled collider has empty bounds.
        Assert.Equal(Vector3.zero, box.bounds.size);
    }

    [Fact]
    public void A_start_inside_is_passed_over_in_3D_and_hit_in_2D()
    {
        var box = Make<BoxCollider>(Vector3.zero);
        var behind = Make<SphereCollider>(new(5, 0, 0));
        Physics.Raycast(Vector3.zero, Vector3.right, out RayHit hit);
        Assert.Equal(behind, hit.collider);
        Assert.Equal([behind], Physics.RaycastAll(new Ray(Vector3.zero, Vector3.right)).Select(h => h.collider));

        // The two flat shapes are 60 apart along z, which must not matter to a 2D query.
        var flat = Make<BoxCollider2D>(new(0, 0, 30));
        var flatBehind = Make<CircleCollider2D>(new(5, 0, -30));
        RayHit2D first = Physics2D.Raycast(Vector2.zero, Vector2.right);
        Assert.Equal(flat, first.collider);
        Assert.Equal(0, first.distance);
        Assert.Equal([flat, flatBehind], Physics2D.RaycastAll(Vector2.zero, Vector2.right).Select(h => h.collider));
        // Without direction or length the ray is a point test: the circle of radius 0.5 around 5
        // holds 5.4 but not 5.6.
        Assert.Equal(flatBehind, Physics2D.Raycast(new(5.4f, 0), Vector2.zero, 0).collider);
        Assert.False(Physics2D.Raycast(new(5.6f, 0), Vector2.zero, 0));

        // The same holds for moved shapes, but "all" always includes what they overlap at the start.
        Physics.Sweep(Probe.Sphere(Vector3.zero, 0.25f), Vector3.right, out hit);
        Assert.Equal(behind, hit.collider);
        // The ball's centre stops at 5 - 0.5 - 0.25 = 4.25.
        Assert.Equal(4.25f, hit.distance, 3);
        Assert.Equal([0, 4.25f], Physics.SweepAll(Probe.Sphere(Vector3.zero, 0.25f), Vector3.right).Select(h => MathF.Round(h.distance, 2)));
        Assert.Equal(0, Physics2D.Sweep(Probe2D.Circle(Vector2.zero, 0.25f), Vector2.right).distance);
        Assert.NotNull(box);
    }

    /// <summary>
    /// Each shape is centred 10 below the origin, and the number is the way down to its top. The
    /// turned box stands on an edge, so half its diagonal, the root of 0.5, is taken off; the lying
    /// capsule is turned upright by its rotation and reaches up by 1.
    /// </summary>
    public static TheoryData<string, float> Shapes => new()
    {
        { "box", 9.5f }, { "turned box", 10 - MathF.Sqrt(0.5f) }, { "sphere", 9.5f }, { "capsule", 9.5f }, { "lying capsule", 9 },
        { "mesh", 10 }, { "hull", 9.5f },
    };

    [Theory, MemberData(nameof(Shapes))]
    public void Rays_and_sweeps_meet_every_shape_at_its_surface(string shape, float far)
    {
        Vector3 at = new(0, -10, 0), down = Vector3.down;
        // The sphere's radius of 0.25 grows by its largest scale, 2, to 0.5. The capsule with
        // direction 0 lies along x, so only its radius counts upwards.
        Collider collider = shape switch
        {
            "box" => Make<BoxCollider>(at),
            "turned box" => Make<BoxCollider>(at, b => b.transform.rotation = Rotation.Euler(0, 0, 45)),
            "sphere" => Make<SphereCollider>(at, s => { s.transform.localScale = new(0.1f, 2, 0.1f); s.radius = 0.25f; }),
            "capsule" => Make<CapsuleCollider>(at, c => { c.direction = 0; c.height = 3; }),
            "lying capsule" => Make<CapsuleCollider>(at, c => { c.transform.rotation = Rotation.Euler(90, 0, 0); c.direction = 2; }),
            "mesh" => Make<MeshCollider>(at, m => m.mesh = Square(3)),
            _ => Make<MeshCollider>(at, m =>
            {
                // The triangles name only three of the five points. With a body the collider is
                // the hull of them all, so its flat top at 0.5 is what gets hit.
                m.mesh = new Mesh { vertices = [new(-1, .5f, -1), new(1, .5f, -1), new(1, .5f, 1), new(-1, .5f, 1), new(0, -1, 0)], triangles = [0, 1, 2] };
                m.gameObject.AddComponent<Body>();
            }),
        };
        Assert.True(Physics.Raycast(Vector3.zero, down, out RayHit hit));
        Assert.Equal(far, hit.distance, 0.002f);
        // The turned box is met on its edge, where no single normal is right.
        if (shape != "turned box") Near(Vector3.up, hit.normal, 0.02f);
        Assert.True(Physics.Sweep(Probe.Sphere(Vector3.zero, 0.2f), down, out hit));
        Assert.Equal(far - 0.2f, hit.distance, 0.003f);
        Assert.True(Physics.Sweep(Probe.Box(new(0.01f, 0, 0), new(0.001f, 1, 0.001f)), down, out hit));
        // The probe reaches 1 down from its centre. It stands 0.01 to the side, where the turned
        // box is that much lower, hence the wider tolerance.
        Assert.Equal(far - 1, hit.distance, 0.02f);
        Assert.True(Physics.Sweep(Probe.Capsule(new(0, -1, 0), new(0, 1, 0), 0.5f), down, out hit));
        // The lower end is 1 down and has a radius of 0.5, so it reaches 1.5 below the start.
        Assert.Equal(far - 1.5f, hit.distance, 0.003f);

        Near(new(0, -far, 0), collider.ClosestPoint(Vector3.zero), 0.01f);
        Assert.True(Physics.Touches(Probe.Sphere(new(0, -far, 0), 0.05f)));
        // Raised by 0.1, a ball of 0.05 leaves a gap of 0.05.
        Assert.False(Physics.Touches(Probe.Sphere(new(0, -far + 0.1f, 0), 0.05f)));
        Assert.False(Physics.Raycast(new(50, 0, 0), down));
        Assert.False(Physics.Raycast(Vector3.zero, down, far - 0.1f));
    }

    [Fact]
    public void What_is_drawn_is_met_without_a_collider()
    {
        var drawn = new GameObject("drawn").AddComponent<MeshRenderer>();
        // Without a mesh the answer is a plain no.
        Assert.False(drawn.Raycast(new Ray(new(0, 5, 0), Vector3.down), out _));
        drawn.sharedMesh = Square(1);
        (drawn.transform.position, drawn.transform.localScale) = (new(0, 1, 0), new(3, 2, 3));
        // A half width of 1 scaled by 3 ends at 3, so 2.9 hits and 3.1 misses. The square lies at
        // y = 1, 4 below the start; from underneath it is not met.
        Assert.True(drawn.Raycast(new Ray(new(2.9f, 5, 0), Vector3.down), out float distance));
        Assert.Equal(4, distance, 4);
        Assert.False(drawn.Raycast(new Ray(new(3.1f, 5, 0), Vector3.down), out _));
        Assert.False(drawn.Raycast(new Ray(new(0, -5, 0), Vector3.up), out _));
    }

    [Fact]
    public void Meshes_are_hit_from_the_front_with_both_texture_coordinates()
    {
        Mesh mesh = Square(1);
        // The second set is ten times the first, so mixing them up would show.
        mesh.SetUVs(1, [new(0, 0, 0, 0), new(0, 10, 0, 0), new(10, 10, 0, 0), new(10, 0, 0, 0)]);
        Make<MeshCollider>(Vector3.zero, m => { m.mesh = mesh; m.transform.localScale = new(2, 1, 2); });
        Assert.True(Physics.Raycast(new(1, 5, -1), Vector3.down, out RayHit hit));
        // Undoing the scale of 2 turns (1, -1) into (0.5, -0.5), and on a square from -1 to 1 that
        // is 0.75 and 0.25 of the way.
        Near(new(0.75f, 0.25f, 0), hit.textureCoord);
        Near(new(7.5f, 2.5f, 0), hit.textureCoord2, 0.01f);
        Assert.False(Physics.Raycast(new(1, -5, -1), Vector3.up));

        // The mesh is changed after the collider has been hit with it. The new height of 3 must
        // count: 5 - 3 = 2.
        mesh.vertices = [new(-1, 3, -1), new(-1, 3, 1), new(1, 3, 1), new(1, 3, -1)];
        Physics.Raycast(new(1, 5, -1), Vector3.down, out hit);
        Assert.Equal(2, hit.distance, 4);
    }

    [Fact]
    public void Buffers_are_filled_nearest_first()
    {
        // Made from the farthest to the nearest, so the order expected below cannot come from the
        // order of creation.
        for (int i = 5; i > 0; i--) Make<BoxCollider>(new(i * 2, 0, 0), name: "box " + i);
        var two = new RayHit[2];
        // Five boxes lie on the ray but only two fit; the count returned is what was written.
        Assert.Equal(2, Physics.RaycastAll(new Ray(Vector3.zero, Vector3.right), two));
        Assert.Equal(["box 1", "box 2"], two.Select(h => h.gameObject.name));
        // The probe spans x from 2 to 6 and meets the boxes at 2, 4 and 6; the next begins at 7.5.
        Assert.Equal(3, Physics.Overlap(Probe.Box(new(4, 0, 0), new(2, 1, 1))).Length);
    }

    [Fact]
    public void Flat_shapes_of_every_kind_hold_their_points()
    {
        var ring = Make<PolygonCollider2D>(Vector3.zero, p =>
        {
            p.pathCount = 2;
            // The point (0, 2) cuts a notch into the top, and the second path is a hole. So (0,
            // 1.5) is inside, between hole and notch, while (0, 0) and (0, 2.5) are not.
            p.SetPath(0, [new(-4, -4), new(4, -4), new(4, 4), new(0, 2), new(-4, 4)]);
            p.SetPath(1, [new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)]);
        });
        foreach ((float x, float y, bool inside) in new[] { (0f, 0f, false), (0, 1.5f, true), (0, 2.5f, false), (3, 3, true), (-3.9f, 0, true), (4.1f, 0, false) })
            Assert.True(ring.Contains(new(x, y)) == inside, x + ", " + y);

        // Out of the way of the edge tests; (103, 3) at the end is the earlier (3, 3) moved along.
        ring.transform.position = new(100, 0, 0);
        var edge = Make<EdgeCollider2D>(Vector3.zero, e => e.points = [new(-5, 1), new(5, 1), new(5, 5)]);
        Assert.Equal(1, Physics2D.Raycast(Vector2.zero, Vector2.up).distance, 0.002f);
        // The line at y = 1 is met from above as well as from below.
        Assert.Equal(4, Physics2D.Raycast(new(0, 5), Vector2.down).distance, 0.002f);
        // Standing at 0.5 with a height of 1.1 the capsule reaches 1.05 and crosses the line; the
        // lying one ends at 0.5.
        Assert.True(edge.Overlaps(Make<CapsuleCollider2D>(new(0, 0.5f, 0), c => c.size = new(0.2f, 1.1f))));
        Assert.False(edge.Overlaps(Make<CapsuleCollider2D>(new(0, 0.4f, 0), c => { c.size = new(1, 0.2f); c.lying = true; })));
        // An edge collider is only a line, so a point beside it is in nothing.
        Assert.Null(Physics2D.At(new(0, 3)));
        Assert.Equal(ring, Physics2D.At(new(103, 3)));
    }

    [Fact]
    public void Many_random_rays_agree_with_a_plain_search()
    {
        var random = new Random(5);
        float Next(float reach) => (random.NextSingle() * 2 - 1) * reach;
        var balls = Enumerable.Range(0, 300).Select(_ => Make<SphereCollider>(new(Next(20), Next(20), Next(20)), s => s.radius = 0.3f + random.NextSingle())).ToList();
        int hits = 0;
        for (int round = 0; round < 2000; round++)
        {
            // One ball moves before each ray, so whatever the search keeps between queries has to
            // be brought up to date every time.
            SphereCollider moved = balls[random.Next(balls.Count)];
            moved.transform.position = new(Next(20), Next(20), Next(20));
            var ray = new Ray(new(Next(25), Next(25), Next(25)), new(Next(1), Next(1), Next(1)));
            Collider wanted = null;
            float nearest = float.PositiveInfinity;
            foreach (SphereCollider ball in balls)
            {
                // The plain search asks each ball by itself and keeps the nearest hit; its answer
                // is what the world query must match.
                if (!ball.Raycast(ray, out RayHit one) || one.distance >= nearest) continue;
                nearest = one.distance;
                wanted = ball;
            }
            Physics.Raycast(ray, out RayHit hit);
            Assert.Equal(wanted, hit.collider);
            if (wanted != null) hits++;
        }
        // Rays that nearly all missed or nearly all hit would prove little.
        Assert.InRange(hits, 150, 1900);
    }

    [Fact]
    public void Many_rays_see_the_world_of_their_call()
    {
        const int Count = 2000;
        BoxCollider[] boxes = Enumerable.Range(0, Count / 2).Select(i => Make<BoxCollider>(new Vector3(i * 4, 0, 0))).ToArray();
        // Rays are 2 apart and boxes 4, so even rays come down on a box and odd ones between two.
        // The direction has length 3, yet the points found must be right.
        RayQuery[] rays = Enumerable.Range(0, Count).Select(i => new RayQuery(new Vector3(i * 2, 10, 0), Vector3.down * 3, 100)).ToArray();
        var hits = new RayHit[Count];
        JobHandle job = Physics.RaycastLater(rays, hits, Count);
        // Neither may disturb them.
        foreach (BoxCollider box in boxes) box.transform.position += Vector3.up * 5;
        // An ordinary ray sees the boxes where they are now, 5 higher, with their tops at 5.5.
        Assert.True(Physics.Raycast(new Vector3(0, 10, 0), Vector3.down, out RayHit now));
        // Ray 2 was cast at this box and must still report its hit.
        DestroyNow(boxes[1].gameObject);
        // The hits may be read only once the job is done. Nothing here waits for it, so it must
        // have ended by this line.
        Assert.True(job.isDone);
        Near(new Vector3(0, 5.5f, 0), now.point);
        for (int i = 0; i < Count; i++)
        {
            if (i % 2 == 1) Assert.Null(hits[i].collider);
            else Near(new Vector3(i * 2, 0.5f, 0), hits[i].point);
        }
    }
}
