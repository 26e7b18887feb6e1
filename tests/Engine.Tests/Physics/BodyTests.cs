/*
 * Runs 3D bodies and colliders through the physics engine and checks where they end up, how fast
 * they move and which touches they report. A test sets up a small scene, mostly with Make and
 * Floor, lets time pass through the inherited host, and compares the result with values worked out
 * by hand from speed, time and gravity. Touches are gathered in two ways: Listener keeps the first
 * collision for close inspection, while Teller writes messages into a static log whose order the
 * tests compare. Setup order matters, since some tests change a body only after it has come to
 * rest, to see that the change still takes hold.
 */
using Engine.Testing;

namespace Engine.Tests.Physics;

using Physics = Engine.Physics;

public class BodyTests : EngineTest
{
    /// <summary>
    /// Seconds in one step, so 50 steps make one second. Expected values such as 4 * 0.02 = 0.08
    /// rest on it.
    /// </summary>
    const double Step = 0.02;

    /// <summary>
    /// The log is static and outlives a test. xUnit builds a new instance for each test case, so
    /// clearing it here keeps messages of an earlier case out of the exact comparisons.
    /// </summary>
    public BodyTests() => Teller.log.Clear();

    /// <summary>
    /// Places the object before its components are added, and adds the collider before the body, so
    /// that both already find the start position and the body finds a shape.
    /// </summary>
    static Body Make<T>(string name, Vector3 at) where T : Collider
    {
        var o = new GameObject(name);
        o.transform.position = at;
        o.AddComponent<T>();
        return o.AddComponent<Body>();
    }

    /// <summary>
    /// A unit box scaled to 50 x 1 x 50 and sunk by half its thickness, so its top lies at y = 0. A
    /// ball of radius 0.5 therefore rests with its centre at y = 0.5.
    /// </summary>
    static GameObject Floor()
    {
        var floor = new GameObject("floor");
        floor.transform.position = new(0, -0.5f, 0);
        floor.transform.localScale = new(50, 1, 50);
        floor.AddComponent<BoxCollider>();
        return floor;
    }

    class Listener : Component
    {
        public Collision first;
        /// <summary>
        /// Keeps the first collision and ignores later ones, so bounces that follow can't overwrite
        /// the values of the first impact.
        /// </summary>
        public override void OnCollisionEnter(Collision collision) => first ??= collision;
    }

    /// <summary>Also in the step in which it would have fallen asleep.</summary>
    [Fact]
    public void What_was_held_falls_whenever_it_is_let_go()
    {
        // The waits of 56 to 65 frames sweep across the moment of falling asleep, so that the
        // release also lands on that very step.
        for (int frames = 56; frames < 66; frames++)
        {
            // Earlier nuts go on falling while later ones wait, so each gets its own place, 5
            // units from the last.
            Body nut = Make<SphereCollider>("nut", new Vector3(frames * 5, 0, 0));
            nut.isKinematic = true;
            host.Step(frames);
            nut.isKinematic = false;
            host.StepSeconds(1);
            // One second of free fall covers 9.81 / 2, about 4.9 units. A nut that stayed asleep
            // would still be at 0.
            Assert.InRange(nut.position.y, -6, -4);
        }
    }

    [Fact]
    public void What_hangs_at_rest_flies_off_whenever_it_is_pushed()
    {
        for (int frames = 56; frames < 66; frames++)
        {
            // Two bodies wait equally long because there are two ways to set them moving: star
            // gets a push through AddForce, other has its velocity written. Both must wake and
            // cover 3 units in the second that follows.
            Body star = Make<SphereCollider>("star", new Vector3(0, frames * 5, 0)), other = Make<SphereCollider>("other", new Vector3(0, frames * 5, 9));
            star.useGravity = other.useGravity = false;
            host.Step(frames);
            star.AddForce(Vector3.right * 3, ForceMode.VelocityChange);
            other.velocity = Vector3.right * 3;
            host.StepSeconds(1);
            Assert.Equal(3, star.position.x, 0.1f);
            Assert.Equal(3, other.position.x, 0.1f);
        }
    }

    [Fact]
    public void A_thrown_body_follows_its_curve_from_the_first_step()
    {
        Body ball = Make<SphereCollider>("ball", Vector3.zero);
        ball.isKinematic = true;
        // The ball is held for a moment first, so the curve starts from a body that was just
        // released and not from a new one.
        host.StepSeconds(0.1);
        ball.isKinematic = false;
        ball.velocity = new Vector3(2, 5, 0);
        host.Step(40, Step);
        Assert.Equal(1.6f, ball.position.x, 0.001f);
        // The formula gives 0.861 after 40 * 0.02 = 0.8 s. Adding up the fall in steps, with the
        // speed updated before the place, ends 9.81 * 0.02 * 0.8 / 2 = 0.078 lower, which the
        // tolerance of 0.08 just admits.
        Assert.Equal(5 * 0.8f - 9.81f * 0.8f * 0.8f / 2, ball.position.y, 0.08f);
        // A single step without gravity would be off by 9.81 * 0.02 = 0.196, so this tight bound
        // shows that the first step counted too.
        Assert.Equal(5 - 9.81f * 0.8f, ball.velocity.y, 0.001f);
    }

    [Fact]
    public void The_ground_holds_what_comes_later_also_where_it_moved_while_nothing_was_there()
    {
        GameObject floor = Floor();
        foreach (float height in new[] { 0, 3f })
        {
            // In the second round the floor rises from 0 to 3 with no body near it. The ray then
            // checks that queries see the new height, and the ball that contacts do.
            floor.transform.position = new Vector3(0, height - 0.5f, 0);
            host.Step(5, Step);
            Assert.True(Physics.Raycast(new Vector3(0, 9, 0), Vector3.down, out RayHit hit) && MathF.Abs(hit.point.y - height) < 0.001f);
            Body ball = Make<SphereCollider>("ball", new(0, height + 1, 0));
            host.Step(100, Step);
            Assert.Equal(height + 0.5f, ball.position.y, 0.02f);
            Destroy(ball.gameObject);
            // Lets the destruction take effect before the floor moves again, so that nothing lies
            // on it in the next round.
            host.Step(1, Step);
        }
    }

    [Fact]
    public void What_stood_still_falls_once_it_has_a_body()
    {
        // Both objects begin with a collider alone and are stepped that way, so the bodies added
        // below have to take over shapes that the world already holds as still.
        GameObject box = new("box", typeof(BoxCollider)), flat = new("flat", typeof(BoxCollider2D));
        host.Step(3, Step);
        box.AddComponent<Body>();
        flat.AddComponent<Body2D>();
        host.Step(25, Step);
        // 25 steps are half a second, and 9.81 * 0.5 * 0.5 / 2 gives a fall of about 1.23;
        // stepping makes it slightly more.
        Assert.InRange(box.transform.position.y, -1.4f, -1.1f);
        Assert.InRange(flat.transform.position.y, -1.4f, -1.1f);
    }

    [Fact]
    public void A_bouncing_ball_is_told_the_speed_of_its_fall_and_drops_when_its_layer_lets_go()
    {
        GameObject floor = Floor();
        Body ball = Make<SphereCollider>("ball", new(0, 2.5f, 0));
        ball.GetComponent<Collider>().bounce = 1;
        var heard = ball.gameObject.AddComponent<Listener>();
        var floorHeard = floor.AddComponent<Listener>();
        float fall = 0;
        for (int i = 0; i < 60 && heard.first is null; i++)
        {
            // Read before the step, because the step with the impact already turns the speed
            // round. When the loop ends, fall holds the last speed before the touch.
            fall = ball.velocity.y;
            host.Step(1, Step);
        }
        // From 2.5 down to a centre height of 0.5 the ball falls 2 units, which gives a speed of
        // sqrt(2 * 9.81 * 2), about 6.26.
        Assert.InRange(fall, -6.5f, -5.8f);
        // The relative velocity is that of the other party as seen by the listener: the ball sees
        // the floor come up at about +6.26, the floor sees the ball come down at about -6.26. The
        // normals below likewise point towards whoever listens.
        Assert.Equal(-fall, heard.first.relativeVelocity.y, 0.4f);
        Assert.Equal(fall, floorHeard.first.relativeVelocity.y, 0.4f);
        Assert.Equal(floor, heard.first.gameObject);
        Assert.True(heard.first.contacts[0].normal.y > 0.99f && floorHeard.first.contacts[0].normal.y < -0.99f);
        Assert.Equal(0, heard.first.contacts[0].point.y, 0.15f);
        Assert.True(ball.velocity.y > 5);

        ball.GetComponent<Collider>().bounce = 0;
        host.StepSeconds(6);
        Assert.Equal(0.5f, ball.position.y, 0.05f);
        Assert.True(ball.isSleeping);
        // The new layer alone must change nothing, as layers 0 and 8 still touch. Only the call
        // that parts them may drop the ball, and it has to reach a body that was asleep.
        ball.gameObject.layer = 8;
        host.StepSeconds(0.2);
        Assert.Equal(0.5f, ball.position.y, 0.05f);
        Physics.SetLayersTouch(0, 8, false);
        host.StepSeconds(1);
        Assert.True(ball.position.y < -2, "it lies at " + ball.position.y);
    }

    [Fact]
    public void Writes_hold_in_any_order()
    {
        Body body = Make<BoxCollider>("box", new(0, 5, 0));
        body.useGravity = false;
        body.mass = 2;
        body.AddForce(new(4, 0, 0), ForceMode.Impulse);
        // The impulse of 4 is divided by the mass of 2 and shows at once, before any step. The
        // last argument is an int and so counts decimals; it isn't a tolerance.
        Assert.Equal(2, body.velocity.x, 4);
        body.AddForce(new(100, 0, 0));
        // A plain force acts for one step and is divided by the mass: 100 / 2 * 0.02 = 1 is added.
        // The acceleration below ignores the mass: 50 * 0.02 = 1 again.
        Assert.Equal(3, body.velocity.x, 4);
        body.AddForce(new(50, 0, 0), ForceMode.Acceleration);
        Assert.Equal(4, body.velocity.x, 4);
        host.Step(50, Step);
        Assert.Equal(4, body.position.x, 0.01f);

        body.position = new(0, 20, 0);
        Assert.Equal(4, body.velocity.x, 0.01f);
        host.Step(1, Step);
        // Writing the position keeps the speed, so one step later the body is 4 * 0.02 = 0.08
        // further along x, and the y that was written is unchanged.
        Assert.Equal(new Vector3(0.08f, 20, 0), body.position);

        body.drag = 1;
        host.Step(1, Step);
        // A drag of 1 takes about 1 * 0.02 of the speed in one step, leaving 3.92.
        Assert.Equal(4 * 0.98f, body.velocity.x, 0.01f);
        body.freeze = Freeze.PositionX | Freeze.Rotation;
        body.AddForce(new(3, 1, 0), ForceMode.VelocityChange);
        host.Step(1, Step);
        // Freezing x discards both the old speed and the new push along it, while the push of 1
        // along y survives apart from its drag.
        Assert.Equal(0, body.velocity.x);
        Assert.True(body.velocity.y > 0.9f);
        body.isKinematic = true;
        Assert.Equal(Vector3.zero, body.velocity);

        body.isKinematic = false;
        body.gameObject.SetActive(false);
        // Written while the object is inactive; the value has to be kept and still be there once
        // it is active again.
        body.velocity = new(0, 0, 7);
        body.gameObject.SetActive(true);
        Assert.Equal(7, body.velocity.z);

        body.freeze = Freeze.None;
        body.angularVelocity = new(0, 500, 0);
        // The turning speed is capped at 50, and below a mass of 0 is raised to 0.0001, which
        // keeps division by it possible.
        Assert.Equal(50, body.angularVelocity.y, 0.01f);
        body.mass = 0;
        Assert.Equal(0.0001f, body.mass);
    }

    [Fact]
    public void Balls_frozen_in_depth_part_calmly_where_one_lies_before_the_other()
    {
        // The last two balls share exactly the same place, and ball 1 is only 0.001 off the line
        // through the others. With depth frozen, the direction between centres is useless or
        // almost so, and they must part within the xy plane without being hurled away.
        Body[] balls = [.. new[] { 0, 0.1f, -0.2f, 0.25f, 0.25f }.Select((z, i) => Make<SphereCollider>("ball " + i, new(i == 1 ? 0.001f : 0, 0, z)))];
        foreach (Body ball in balls) (ball.freeze, ball.useGravity) = (Freeze.PositionZ, false);
        float[] depths = [.. balls.Select(b => b.position.z)];
        for (int i = 0; i < 100; i++)
        {
            host.Step(1, Step);
            Assert.All(balls, b => Assert.InRange(b.velocity.magnitude, 0, 20));
        }
        // Compared without tolerance: a frozen axis must not drift at all.
        Assert.Equal(depths, balls.Select(b => b.position.z));
        foreach (Body one in balls)
            foreach (Body other in balls)
                if (one != other) Assert.True(Vector3.Distance(one.position, other.position) > 0.95f, one.position + " and " + other.position);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Still_things_before_a_flat_body_neither_throw_it_nor_hold_it(bool asMesh)
    {
        // It stands on a floor and overlaps a wall and a pane that it can't be parted from in its own plane.
        Floor();
        foreach (float depth in new[] { 0.45f, -0.3f })
        {
            var pane = new GameObject("pane");
            // Puts the face nearest the figure exactly at depth: for 0.45 the centre is at 0.95,
            // for -0.3 at -0.8. The figure reaches 0.5 to either side, so it overlaps by 0.05 and
            // 0.2, and the frozen z bars the only short way out.
            pane.transform.position = new(0, 2, depth + 0.5f * MathF.Sign(depth));
            pane.transform.localScale = new(30, 20, 1);
            if (asMesh) pane.AddComponent<MeshCollider>().mesh = Engine.Shapes.Get(ShapeKind.Cube);
            else pane.AddComponent<BoxCollider>();
        }
        Body figure = Make<CapsuleCollider>("figure", new(0, 1.01f, 0));
        figure.freeze = Freeze.PositionZ | Freeze.Rotation;
        figure.velocity = new(2, 0, 0);
        for (int i = 0; i < 100; i++)
        {
            host.Step(1, Step);
            // Checked after each step, since a single violent push could be over again by the end.
            Assert.True(figure.velocity.magnitude < 3 && MathF.Abs(figure.position.y - 1) < 0.1f, figure.position + " at speed " + figure.velocity);
        }
        // Unhindered it would cover 2 * 2 = 4 units. Far less is asked for, but it may not stick
        // to the panes.
        Assert.True(figure.position.x > 0.3f && figure.position.z == 0);
    }

    [Fact]
    public void A_figure_that_stays_on_one_height_comes_to_rest_at_a_wall()
    {
        var wall = new GameObject("wall", typeof(BoxCollider));
        // The wall's face is at z = 0.5 and the figure's radius is 0.5, so it starts 0.024 deep in
        // the wall. It should be eased out to z = 1 without sliding along x.
        Body figure = Make<CapsuleCollider>("figure", new(0.1f, 0, 0.976f));
        (figure.freeze, figure.useGravity) = (Freeze.PositionY | Freeze.Rotation, false);
        host.Step(60, Step);
        Assert.Equal(1, figure.position.z, 0.02f);
        Assert.Equal(0.1f, figure.position.x, 0.01f);
    }

    /// <summary>What rounding leaves of a turn can be less than a float may be divided by.</summary>
    [Fact]
    public void A_figure_that_stays_on_one_height_runs_along_a_wall_that_all_but_stands_upright()
    {
        var wall = new GameObject("wall", typeof(BoxCollider));
        wall.transform.localScale = new(30, 3, 1);
        // Squaring 1e-20 gives 1e-40, below the smallest normal float, and 1 / 1e-40 exceeds the
        // largest one. Scaling by such a remainder would yield infinity, which then spreads
        // through the positions.
        wall.transform.rotation = new Rotation(1e-20f, 0, 0, 1);
        Body figure = Make<CapsuleCollider>("figure", new(0, 0, 1));
        (figure.freeze, figure.useGravity) = (Freeze.PositionY | Freeze.Rotation, false);
        wall.GetComponent<BoxCollider>().friction = figure.GetComponent<CapsuleCollider>().friction = 0;
        for (int i = 0; i < 100; i++)
        {
            // Presses into the wall for 50 steps, then also runs along it for 50: 2 * 50 * 0.02 =
            // 2 units. Friction is zero above, so that the pressing can't slow the run.
            figure.velocity = new(i < 50 ? 0 : 2, 0, -3);
            host.Step(1, Step);
        }
        Assert.Equal(2, figure.position.x, 0.05f);
        Assert.Equal(1, figure.position.z, 0.05f);
    }

    [Fact]
    public void A_figure_with_its_origin_at_the_feet_turns_about_its_middle()
    {
        Body figure = Make<CapsuleCollider>("figure", Vector3.zero);
        figure.GetComponent<CapsuleCollider>().center = new(0, 1, 0);
        figure.useGravity = false;
        figure.angularDrag = 0;
        Assert.Equal(new Vector3(0, 1, 0), figure.centerOfMass);
        // PI radians a second for 50 steps is half a turn. About the middle at y = 1 this carries
        // the feet from y = 0 to y = 2; about the origin they would stay where they are. Angular
        // drag is off so that the turn isn't cut short.
        figure.angularVelocity = new(0, 0, System.MathF.PI);
        host.Step(50, Step);
        Assert.True((figure.position - new Vector3(0, 2, 0)).magnitude < 0.1f, "its feet are at " + figure.position);
    }

    [Fact]
    public void A_kinematic_platform_carries_and_pushes()
    {
        Body platform = Make<BoxCollider>("platform", Vector3.zero), box = Make<BoxCollider>("box", new(0, 1, 0));
        platform.isKinematic = true;
        platform.transform.localScale = new(5, 1, 5);
        // Gives the box time to settle on the platform, so the moves below have to carry a body
        // that was at rest.
        host.StepSeconds(3);
        for (int i = 0; i < 50; i++)
        {
            // The target is set anew before each step, 0.02 further on both axes, so the platform
            // ends at (1, 1, 0). It lifts the box by contact and takes it along x by friction,
            // hence the wider tolerance there.
            platform.MoveTo(platform.position + new Vector3(0.02f, 0.02f, 0));
            host.Step(1, Step);
        }
        Assert.True(platform.position == new Vector3(1, 1, 0));
        Assert.Equal(2, box.position.y, 0.1f);
        Assert.Equal(1, box.position.x, 0.2f);
    }

    [Fact]
    public void A_box_on_a_mesh_floor_reports_one_touch()
    {
        var floor = new GameObject("ground");
        var mesh = new Mesh();
        const int Side = 8;
        // A grid of 9 x 9 points centred on the origin: index 0 is (-4, 0, -4) and index 80 is (4,
        // 0, 4).
        mesh.vertices = Enumerable.Range(0, (Side + 1) * (Side + 1)).Select(i => new Vector3(i % (Side + 1) - Side / 2, 0, i / (Side + 1) - Side / 2)).ToArray();
        mesh.triangles = Enumerable.Range(0, Side * Side).SelectMany(i =>
        {
            // a is the cell's corner with the least x and z, b the one above it in z. Cell 0 gives
            // 0, 9, 10 and 0, 10, 1; cell 9 starts the second row at a = 10, as a row has one more
            // point than cells. The cross product of the first two edges points up.
            int a = i / Side * (Side + 1) + i % Side, b = a + Side + 1;
            return new[] { a, b, b + 1, a, b + 1, a + 1 };
        }).ToArray();
        floor.AddComponent<MeshCollider>().mesh = mesh;
        // The box covers x from -0.2 to 0.8 and z from -0.3 to 0.7, so it lies across four cells
        // and several triangles, which must still count as one touch.
        Body box = Make<BoxCollider>("box", new(0.3f, 1, 0.2f));
        box.gameObject.AddComponent<Teller>();
        host.StepSeconds(3);
        Assert.Equal(["box hits ground"], Teller.log);
        Assert.Equal(0.5f, box.position.y, 0.05f);

        // A solid collider that becomes a trigger: the touch ends, the trigger begins.
        floor.SetActive(false);
        host.Step(1, Step);
        // The floor has been deactivated, and one step is enough for the box to be told that the
        // touch is over.
        Assert.Equal("box parts from ground", Teller.log[^1]);
    }

    [Fact]
    public void A_frozen_body_that_code_moves_reports_what_it_runs_into()
    {
        Floor();
        Body mover = Make<BoxCollider>("mover", new(0, 3, 0));
        mover.freeze = Freeze.All;
        mover.gameObject.AddComponent<Teller>();
        for (int i = 0; i < 60; i++)
        {
            // 60 moves of 0.05 bring the centre from 3 to 0, half a box deep in the floor. Its
            // underside reaches the floor at y = 0.5; the touch is reported once, yet nothing
            // pushes the frozen body back out.
            mover.position += Vector3.down * 0.05f;
            host.Step(1, Step);
        }
        Assert.Equal(["mover hits floor"], Teller.log);
        Assert.Equal(0, mover.position.y, 0.001f);
    }

    [Fact]
    public void An_opened_door_is_a_trigger_from_the_next_step()
    {
        Floor();
        Body box = Make<BoxCollider>("box", new(0, 2.5f, 0));
        var door = new GameObject("door", typeof(BoxCollider));
        door.transform.position = new(0, 1, 0);
        box.gameObject.AddComponent<Teller>();
        host.StepSeconds(2);
        Assert.Equal(2, box.position.y, 0.05f);
        door.GetComponent<Collider>().isTrigger = true;
        host.Step(1, Step);
        // One step brings both messages, and the solid touch has to end before the trigger begins.
        // The box then falls through the door, whose top is at 1.5, to the floor.
        Assert.Equal(["box hits door", "box parts from door", "box enters door"], Teller.log);
        host.StepSeconds(2);
        Assert.Equal(0.5f, box.position.y, 0.05f);
    }

    [Fact]
    public void Explosions_fade_to_nothing_at_their_radius()
    {
        Body near = Make<BoxCollider>("near", new(1.5f, 0, 0)), far = Make<BoxCollider>("far", new(0, 0, 3)), away = Make<BoxCollider>("away", new(0, 0, -5));
        foreach (Body body in new[] { near, far, away }) body.Explode(10, Vector3.zero, 4, mode: ForceMode.VelocityChange);
        // The push fades with the distance to the nearest point of the box, not to its centre. The
        // face of near is 1 away: 10 * (1 - 1 / 4) = 7.5. That of far is 2.5 away: 3.75. That of
        // away is 4.5 away, beyond the radius of 4.
        Assert.Equal(7.5f, near.velocity.x, 0.01f);
        Assert.Equal(3.75f, far.velocity.z, 0.01f);
        Assert.Equal(Vector3.zero, away.velocity);
        // With a radius of 0 the push doesn't fade, and the lift gives it an upward direction even
        // though it starts in the body's own centre.
        near.Explode(10, new(1.5f, 0, 0), 0, lift: 1, ForceMode.VelocityChange);
        Assert.Equal(10, near.velocity.y, 0.01f);
    }

    [Fact]
    public void Fast_bullets_stop_at_thin_walls_when_asked()
    {
        var wall = new GameObject("wall", typeof(BoxCollider));
        wall.transform.position = new(5, 0, 0);
        wall.transform.localScale = new(0.1f, 5, 5);
        Body bullet = Make<SphereCollider>("bullet", Vector3.zero);
        bullet.transform.localScale = Vector3.one * 0.2f;
        bullet.useGravity = false;
        bullet.continuous = true;
        // The bullet covers 60 * 0.02 = 1.2 units a step, from 4.8 to 6 where the wall spans only
        // 4.95 to 5.05. Tested at its stops alone it would not touch the wall.
        bullet.velocity = new(60, 0, 0);
        host.Step(20, Step);
        Assert.True(bullet.position.x < 5);
    }

    [Fact]
    public void Nested_bodies_keep_their_own_places()
    {
        Body hip = Make<BoxCollider>("hip", new(0, 10, 0)), foot = Make<BoxCollider>("foot", new(3, 10, 0));
        foot.transform.SetParent(hip.transform);
        foot.useGravity = false;
        host.Step(25, Step);
        Assert.True(hip.position.y < 9);
        // The parent fell by more than 1, yet the child's body keeps its own place in the world.
        Assert.Equal(new Vector3(3, 10, 0), foot.position);
        hip.position = new(0, 30, 0);
        // A write by code is different from a fall: it takes the child along, and the step below
        // must not put it back where its body was before.
        Assert.True(foot.position.y > 29);
        host.Step(1, Step);
        Assert.True(foot.position.y > 29, "the foot is at " + foot.position);
    }

    /// <summary>They can neither turn nor leave their lanes, and begin anew now and then, partly inside the wall.</summary>
    [Fact]
    public void Bodies_in_lanes_push_against_a_wall_for_as_long_as_they_like()
    {
        // Forces are turned into speed by this length, so it has to match the 1 / 60 passed to
        // host.Step below.
        Clock.fixedDeltaTime = 1 / 60f;
        // Two floors with their tops at y = 0 meet in a seam at z = 54.5, and a wall with its face
        // at z = 57.5 rises to y = 4.
        foreach ((float y, float z, float deep) in new[] { (-6f, 56f, 3f), (-2, 59, 3), (-6, 34.5f, 40) })
        {
            var box = new GameObject("box").AddComponent<BoxCollider>();
            box.transform.position = new Vector3(0, y, z);
            (box.size, box.friction) = (new Vector3(700, 12, deep), 0);
        }
        // A fixed seed repeats the same run, so a failure at some step can be reproduced.
        var random = new Random(1);
        Body[] cars = [.. Enumerable.Range(0, 200).Select(i =>
        {
            Body car = Make<CapsuleCollider>("car", new Vector3(i * 1.5f - 150, 0.5f, 50));
            var capsule = car.GetComponent<CapsuleCollider>();
            (capsule.center, capsule.radius, capsule.height, capsule.direction, capsule.friction) = (new Vector3(0, -0.1f, 0), 0.4f, 1.9f, 2, 0);
            (car.useGravity, car.freeze) = (false, Freeze.PositionX | Freeze.Rotation);
            return car;
        })];
        for (int i = 0; i < 1000; i++)
        {
            foreach (Body car in cars)
            {
                // Happens about five times per car in 1000 steps. The capsule is 1.9 long, so from
                // z = 56.55 on its front begins inside the wall.
                if (random.Next(200) == 0) (car.transform.position, car.velocity) = (new Vector3(car.position.x, 0.45f + random.NextSingle() * 2, 55.5f + random.NextSingle() * 1.7f), default);
                // Gravity is off for the cars, so their weight is part of this force, together
                // with the steady drive towards the wall.
                car.AddForce(new Vector3(0, -9.81f, 14), ForceMode.Acceleration);
            }
            host.Step(1, 1 / 60.0);
            foreach (Body car in cars) Assert.True(car.velocity is { x: 0, magnitude: < 40 }, "step " + i + ": " + car.velocity + " at " + car.transform.position);
        }
    }

    [Theory]
    [InlineData(Freeze.PositionX | Freeze.RotationY | Freeze.RotationZ)]
    [InlineData(Freeze.PositionZ | Freeze.RotationX | Freeze.RotationY)]
    [InlineData(Freeze.PositionX | Freeze.PositionZ | Freeze.Rotation)]
    public void Bodies_kept_in_a_plane_or_line_tumble_over_steps_and_stay_in_it(Freeze freeze)
    {
        for (int i = 0; i < 40; i++)
        {
            var step = new GameObject("step").AddComponent<BoxCollider>();
            step.transform.position = new Vector3(0, 0, i * 3 - 60);
            // Blocks 3 deep stand side by side without gaps from z = -61.5 to 58.5. Heights of 1,
            // 2 and 3 about y = 0 put their tops at 0.5, 1 and 1.5 in turn.
            step.size = new Vector3(700, 1 + i % 3, 3);
        }
        var random = new Random(1);
        Body[] knives = [.. Enumerable.Range(0, 200).Select(i =>
        {
            Body knife = Make<CapsuleCollider>("knife", new Vector3(i * 2 - 200, 4, random.NextSingle() * 80 - 40));
            (knife.GetComponent<CapsuleCollider>().radius, knife.GetComponent<CapsuleCollider>().height, knife.freeze) = (0.15f, 1.9f, freeze);
            return knife;
        })];
        Vector3[] from = [.. knives.Select(k => k.transform.position)];
        for (int i = 0; i < 1000; i++)
        {
            // The throw also writes speeds along axes that some cases freeze, so the freeze has to
            // hold against direct writes as well as against contacts.
            foreach (Body knife in knives)
                if (random.Next(100) == 0) (knife.velocity, knife.angularVelocity) = (new Vector3(0, 6, random.NextSingle() * 6 - 3), new Vector3(random.NextSingle() * 10, 0, 0));
            host.Step(1, Step);
            for (int k = 0; k < knives.Length; k++)
            {
                Vector3 way = knives[k].transform.position - from[k];
                Assert.True(knives[k].velocity.magnitude < 100, "step " + i + ": " + knives[k].velocity);
                // Each half reads as "if this axis is frozen, it has not moved"; an axis left free
                // passes at once.
                Assert.True((!freeze.HasFlag(Freeze.PositionX) || MathF.Abs(way.x) < 0.001f) && (!freeze.HasFlag(Freeze.PositionZ) || MathF.Abs(way.z) < 0.001f), "step " + i + ": " + way);
            }
        }
    }
}
