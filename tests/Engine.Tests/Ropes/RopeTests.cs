/*
 * Runs ropes of particles in a RopeSpace and checks where the particles end up: ropes piled on a
 * board, moved, copied, reeled in, drawn and hit by rays. Make builds a rope between two end
 * objects, and the tests then move those ends, the rope or its space and step the host. WidestGap
 * shows whether a rope was torn apart, Above which of two ropes lies on top. Positions are
 * compared with tolerances where the simulation decides them, and exactly where a tie or a fresh
 * laying does.
 */
using Engine.Testing;
using Gallery;

namespace Engine.Tests.Ropes;

public class RopeTests : EngineTest
{
    readonly RopeSpace space = new GameObject("space").AddComponent<RopeSpace>();

    RopeBody Make(Vector3 from, Vector3 to)
    {
        var o = new GameObject("rope");
        // The object stays inactive until line and ties are set, because activation is what wakes
        // the component, and it must find them filled.
        o.SetActive(false);
        o.transform.SetParent(space.transform);
        var rope = o.AddComponent<RopeBody>();
        rope.line = [from, to];
        rope.ties = [new RopeTie(0, End(from)), new RopeTie(1, End(to))];
        o.SetActive(true);
        return rope;

        Transform End(Vector3 at)
        {
            var end = new GameObject("end").transform;
            // The ends are children of the rope object, so they move with it and a copy of the
            // rope brings its own.
            end.SetParent(o.transform);
            end.position = at;
            return end;
        }
    }

    /// <summary>
    /// Largest distance between neighbouring particles; a big value means that the rope was
    /// stretched or torn. It needs at least two particles, as Max throws on an empty sequence.
    /// </summary>
    static float WidestGap(RopeBody rope)
    {
        Vector3[] places = rope.places;
        return Enumerable.Range(1, places.Length - 1).Max(i => Vector3.Distance(places[i - 1], places[i]));
    }

    /// <summary>How far one rope lies above another where they cross, seen from the front.</summary>
    static List<float> Above(RopeBody upper, RopeBody lower)
    {
        // Compares each particle of one rope with each of the other and takes pairs less than
        // 0.045 apart in x and y. Smaller z is nearer to the viewer, so a positive number means
        // that the first rope is on top. Ropes that do not cross give an empty list.
        var found = new List<float>();
        foreach (Vector3 a in upper.places)
            foreach (Vector3 b in lower.places)
                if (((Vector2)(a - b)).magnitude < 0.045f) found.Add(b.z - a.z);
        return found;
    }

    [Theory]
    [InlineData(0.8f)]
    [InlineData(1.1f)]
    public void Ropes_never_slip_through_each_other_and_soon_lie_still(float slack)
    {
        // Gravity pulls along z onto the board, whose front face is at 0.6 - 0.5 = 0.1.
        space.gravity = new(0, 0, 10);
        var board = new GameObject("board", typeof(BoxCollider));
        board.transform.position = new(0, 0, 0.6f);
        board.transform.localScale = new(10, 10, 1);
        RopeBody[] ropes = [.. Enumerable.Range(0, 4).Select(i => Make(new(i - 1.5f, 2, 0), new(i - 1.5f, -1.5f, 0)))];
        // The ties are 3.5 apart, so 0.8 makes the ropes too short and taut, while 1.1 leaves them
        // slack.
        foreach (RopeBody rope in ropes) rope.restLength *= slack;
        host.Step(30);
        Transform plug = ropes[0].ties[1].target;
        // Up, across the board in a quarter of a second, and down.
        Vector3[] way = [new(-1.5f, -1.5f, -0.6f), new(2, -1.5f, -0.6f), new(2, -1.5f, 0)];
        foreach (Vector3 next in way)
        {
            Vector3 from = plug.position;
            for (int i = 1; i <= 15; i++)
            {
                plug.position = Vector3.Lerp(from, next, i / 15f);
                host.Step();
                // Checked after each frame, since a rope that is torn on the way could close up
                // again before the end.
                Assert.All(ropes, r => Assert.InRange(WidestGap(r), 0, 0.1f));
            }
        }
        host.Step(18);
        Vector3[] rested = [.. ropes.SelectMany(r => r.places)];
        foreach (RopeBody other in ropes[1..]) Assert.All(Above(ropes[0], other), z => Assert.InRange(z, 0.07f, 0.2f));
        // Assert.All passes on an empty list, so the check above means something only if the ropes
        // do cross.
        Assert.All(ropes[1..], r => Assert.NotEmpty(Above(ropes[0], r)));
        host.Step(30);
        Vector3[] later = [.. ropes.SelectMany(r => r.places)];
        // Half a second later no particle may have moved more than 0.03, or the pile is still
        // creeping.
        Assert.All(Enumerable.Range(0, later.Length), i => Assert.InRange(Vector3.Distance(rested[i], later[i]), 0, 0.03f));
    }

    [Fact]
    public void Only_the_ends_follow_their_object_and_the_whole_follows_its_space()
    {
        RopeBody rope = Make(new(0, 0, 0), new(2, 0, 0));
        space.gravity = default;
        rope.restLength = 3;
        host.Step(2);
        Vector3 middle = rope.places[25];
        // Moves the two ends, which are children, by 0.2. Only they jump along; the middle has one
        // frame to react and must stay within 0.05.
        rope.transform.position += new Vector3(0, 0.2f, 0);
        host.Step();
        Assert.Equal(0.2f, rope.places[0].y, 0.001f);
        Assert.InRange(rope.places[25].y - middle.y, -0.05f, 0.05f);
        Vector3[] before = rope.places;
        space.transform.position = new(0, 0, 50);
        host.Step();
        // Moving the space carries particle 25 the whole 50 in a single frame, where moving the
        // rope object did not.
        Assert.Equal(50, rope.PlaceOf(25).z, 0.01f);
        Assert.Equal(before[25].x, rope.places[25].x, 0.05f);
    }

    [Fact]
    public void A_copy_hangs_on_its_own_ends()
    {
        RopeBody first = Make(new(0, 0, 0), new(2, 0, 0));
        first.gameObject.SetActive(false);
        RopeBody copy = Copy(first.gameObject, space.transform).GetComponent<RopeBody>();
        // Set while the copy is still inactive, as its source was, so that the rope is laid at the
        // new height when it wakes.
        copy.transform.localPosition = new(0, 3, 0);
        copy.gameObject.SetActive(true);
        host.Step();
        Assert.All(copy.ties, t => Assert.True(t.target.IsChildOf(copy.transform)));
        Assert.Equal(new Vector3(2, 3, 0), copy.places[^1]);
        // The plug is put elsewhere at once, and the rope comes after it.
        copy.ties[1].target.position = new(0, 4, 0);
        host.StepSeconds(0.5);
        Assert.Equal(new Vector3(0, 4, 0), copy.places[^1]);
        Assert.InRange(WidestGap(copy), 0, 0.05f);
    }

    [Fact]
    public void A_rope_is_reeled_in_to_nothing_stored_and_laid_anew()
    {
        RopeBody rope = Make(new(0, 0, 0), new(0, -2, 0));
        host.Step();
        (Vector3[] places, Vector3[] velocities) = (rope.places, rope.velocities);
        int count = rope.particleCount;
        // Frees the lower end, so that nothing holds it back when the rope is reeled in.
        rope.ties[1].target = null;
        float longest = rope.restLength;
        for (int i = 0; i < 60; i++)
        {
            // 60 frames take off 4 in all, twice the length of 2, so the length has to stop at 0
            // instead of going negative.
            rope.restLength -= 4 / 60f;
            host.Step();
        }
        Assert.Equal(0, rope.restLength);
        Assert.All(rope.places, p => Assert.InRange(p.magnitude, 0, 0.1f));
        // Reeling in changes the length only; the particles crowd together near the upper tie and
        // none is removed.
        Assert.Equal(count, rope.particleCount);

        rope.restLength = longest;
        rope.Lay();
        Assert.Equal(new Vector3(0, -2, 0), rope.places[^1]);
        (rope.places, rope.velocities) = (places, velocities);
        Assert.Equal(places, rope.places);
        rope.stretching = 0.5f;
        host.StepSeconds(3);
        // The lower end is still free, so a rope of length 2 at a stretching of 0.5 hangs down to
        // -1.
        Assert.Equal(-1, rope.places[^1].y, 0.05f);
        rope.Lay([new(0, 0, 0), new(0, 1, 0), new(3, 1, 0)]);
        Assert.Equal(4, rope.restLength, 0.001f);
        // The path is 1 + 3 = 4 long and its corner comes after 1, so a quarter of the particles
        // lie before it.
        Assert.Equal(new Vector3(0, 1, 0), rope.places[rope.particleCount / 4]);
    }

    [Fact]
    public void A_skin_and_four_corners_a_particle_follow_each_frame()
    {
        RopeBody rope = Make(new(0, 0, 0), new(1, 0, 0));
        rope.transform.position = new(0, 5, 0);
        var skin = rope.gameObject.AddComponent<MeshRenderer>();
        var quads = new RopeQuads();
        int calls = 0;
        rope.shown += r => { calls++; quads.Build(r); };
        host.Step(3, 0.01);
        Assert.Equal(3, calls);
        Vector3[] corners = quads.meshes.Single().vertices;
        Assert.Equal(rope.particleCount * 4, corners.Length);
        // All four corners of a particle sit at its centre. Division by 4 maps corners 0 to 3 to
        // particle 0, 4 to 7 to particle 1, and so on.
        Assert.All(Enumerable.Range(0, corners.Length), i => Assert.Equal(rope.PlaceOf(i / 4), corners[i]));
        Bounds around = skin.bounds;
        Assert.Equal(0.5f, around.center.x, 0.1f);
        // Its hull can be touched by rays.
        rope.gameObject.AddComponent<MeshCollider>().mesh = skin.sharedMesh;
        Vector3 middle = rope.PlaceOf(rope.particleCount / 2);
        Assert.True(Engine.Physics.Raycast(middle + Vector3.back * 3, Vector3.forward, out RayHit hit));
        // The ray starts 3 in front of the centre line and meets the hull one radius earlier.
        Assert.Equal(3 - rope.radius, hit.distance, 0.01f);
    }

    [Fact]
    public void The_board_of_the_gallery_untangles_itself()
    {
        var demo = Demo.Open<RopeBoard>();
        host.StepSeconds(2);
        // After 2 s rope 0 must still lie across the next three, and on top of them; 6 s later all
        // of it has come to about y = 6.
        Assert.All(demo.ropes.Skip(1).Take(3), r => Assert.NotEmpty(Above(demo.ropes[0], r)));
        Assert.All(demo.ropes.Skip(1).Take(3), r => Assert.All(Above(demo.ropes[0], r), z => Assert.True(z > 0.1f)));
        host.StepSeconds(6);
        Assert.All(demo.ropes[0].places, p => Assert.Equal(6, p.y, 0.3f));
        Assert.Equal(-4, demo.weight.position.y, 0.15f);
        Assert.InRange(demo.weight.velocity.magnitude, 0, 0.3f);
    }

    [Fact]
    public void A_weight_hangs_on_through_long_frames()
    {
        var demo = Demo.Open<RopeBoard>();
        host.StepSeconds(1);
        // Five physics steps each, and what rounding leaves.
        host.Step(60, 0.1);
        // The weight must end at the same height as with short frames, though with twice the
        // tolerance.
        Assert.Equal(-4, demo.weight.position.y, 0.3f);
    }
}
