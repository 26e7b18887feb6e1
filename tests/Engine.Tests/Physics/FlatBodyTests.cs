/*
 * Checks flat bodies, their colliders and the settings of Physics2D in the same manner as a small
 * laboratory: build a few shapes, step the host, compare with values worked out by hand. Make
 * builds a body of a given kind, Listener keeps the first collision, and Teller's static log
 * records touches in order. Many cases let a body fall asleep first and then change its
 * surroundings, since such changes have to reach sleeping bodies too. Several tests also write the
 * world's gravity, scale or running state.
 */
using Engine.Testing;

namespace Engine.Tests.Physics;

public class FlatBodyTests : EngineTest
{
    const double Step = 0.02;

    /// <summary>
    /// Runs before each test case, as xUnit builds a new instance for it; otherwise messages of an
    /// earlier case would spoil the comparisons with the static log.
    /// </summary>
    public FlatBodyTests() => Teller.log.Clear();

    /// <summary>
    /// Collider and body already exist when the position and kind are written, so the body has to
    /// take both over before its first step.
    /// </summary>
    static Body2D Make<T>(string name, Vector3 at, BodyKind kind = BodyKind.Dynamic) where T : Collider2D
    {
        var o = new GameObject(name, typeof(T), typeof(Body2D));
        o.transform.position = at;
        o.GetComponent<Body2D>().kind = kind;
        return o.GetComponent<Body2D>();
    }

    class Listener : Component
    {
        public Collision2D first;
        public override void OnCollisionEnter2D(Collision2D collision) => first ??= collision;
    }

    [Fact]
    public void A_heap_of_balls_comes_to_rest()
    {
        Physics2D.gravity = new Vector2(0, -30);
        // An open line of four points: two walls at x = -2 and 2, 9 high, joined by a floor at y =
        // 0.
        new GameObject("cup", typeof(EdgeCollider2D)).GetComponent<EdgeCollider2D>().points = [new(-2, 9), new(-2, 0), new(2, 0), new(2, 9)];
        var balls = new List<Body2D>();
        for (int i = 0; i < 20; i++)
        {
            // The x values run through -1.2, 0, 1.2, -0.6 and 0.6 and then repeat 1.5 higher, so
            // balls in one column start apart. Their diameters take turns at 0.4, 0.5 and 0.6.
            balls.Add(Make<CircleCollider2D>("ball", new Vector3(i * 7 % 5 * 0.6f - 1.2f, 0.5f + i * 0.3f)));
            balls[i].transform.localScale = Vector3.one * (0.4f + i % 3 * 0.1f);
        }
        host.StepSeconds(8);
        Assert.All(balls, ball => Assert.True(ball.isSleeping));
    }

    [Theory, InlineData(1), InlineData(100)]
    public void A_box_sleeps_on_a_platform_until_it_is_written_away(float size)
    {
        // In a world that counts in pixels the same happens, a hundred times as large.
        Physics2D.worldScale = 1 / size;
        // Gravity grows with the lengths, so a fall takes the same time at either size, and
        // dividing by size below makes the results comparable.
        Physics2D.gravity *= size;
        var platform = new GameObject("platform", typeof(BoxCollider2D));
        platform.transform.localScale = new Vector3(4, 1, 1) * size;
        // The z of 7 plays no part in the flat world, but must still be there when the simulation
        // writes the position back.
        Body2D box = Make<BoxCollider2D>("box", new Vector3(0, 1.5f, 7) * size);
        box.transform.localScale = Vector3.one * size;
        box.gameObject.AddComponent<Teller>();
        host.StepSeconds(3);
        Assert.True(box.isSleeping);
        Assert.Equal(1, box.position.y / size, 0.03f);
        Assert.Equal(7 * size, box.transform.position.z);
        Assert.Equal(["box hits platform"], Teller.log);

        // The support is moved away from under a sleeping box. It must wake and fall about 4.9
        // units from y = 1, so to about -3.9.
        platform.transform.position = new Vector3(10, 0, 0) * size;
        host.StepSeconds(1);
        Assert.InRange(box.position.y / size, -5, -3);
        Assert.Equal("box parts from platform", Teller.log[^1]);
    }

    [Fact]
    public void A_bouncing_ball_is_told_the_speed_of_its_fall()
    {
        var floor = new GameObject("floor", typeof(EdgeCollider2D), typeof(Listener));
        // The middle point splits the floor into two segments. The ball comes down at x = 0.3,
        // close to their joint, and must still get an upright normal.
        floor.GetComponent<EdgeCollider2D>().points = [new(-5, 0), new(0, 0), new(5, 0)];
        Body2D ball = Make<CircleCollider2D>("ball", new(0.3f, 2.5f, 0));
        ball.GetComponent<Collider2D>().bounce = 1;
        var heard = ball.gameObject.AddComponent<Listener>();
        float fall = 0;
        for (int i = 0; i < 60 && heard.first is null; i++)
        {
            // Taken before the step, because after the impact the ball already moves upwards.
            fall = ball.velocity.y;
            host.Step(1, Step);
        }
        Assert.Equal(-fall, heard.first.relativeVelocity.y, 0.4f);
        Assert.Equal(fall, floor.GetComponent<Listener>().first.relativeVelocity.y, 0.4f);
        Assert.True(heard.first.contacts[0].normal.y > 0.99f);
        Assert.True(ball.velocity.y > 5);
    }

    [Fact]
    public void Writes_hold_in_any_order()
    {
        Body2D body = Make<BoxCollider2D>("box", Vector3.zero);
        body.gravityScale = 0;
        body.mass = 2;
        body.AddForce(new(4, 0), ForceMode.Impulse);
        Assert.Equal(2, body.velocity.x, 4);
        // Angles are in degrees here: 90 a second for 50 steps of 0.02 makes a quarter turn. Drag
        // is off so that it isn't cut short.
        body.angularVelocity = 90;
        body.angularDrag = 0;
        host.Step(50, Step);
        Assert.Equal(2, body.position.x, 0.01f);
        Assert.Equal(90, body.rotation, 0.1f);
        Assert.Equal(90, body.transform.eulerAngles.z, 0.1f);

        body.freeze = Freeze.PositionX | Freeze.RotationZ;
        body.gravityScale = -1;
        host.Step(50, Step);
        Assert.Equal(2, body.position.x, 0.01f);
        // A gravity scale of -1 lets the body fall upwards, 9.81 / 2 or about 4.9 in a second,
        // while the frozen x stays at 2.
        Assert.InRange(body.position.y, 4.5f, 5.5f);

        // A unit square of mass 2 has the inertia 1/3.
        body.freeze = Freeze.None;
        body.velocity = default;
        body.AddForceAt(new(0, 1), body.position + new Vector2(0.5f, 0), ForceMode.Impulse);
        // A push of 1 on an arm of 0.5 gives 0.5, and divided by 1/3 that is 1.5 radians a second.
        // The property counts in degrees, hence the conversion.
        Assert.Equal(1.5f, body.angularVelocity * Maths.ToRadians, 0.05f);

        body.simulated = false;
        Vector2 at = body.position;
        host.Step(10, Step);
        Assert.Equal(at, body.position);
        // A body that isn't simulated stands still and can't be found by queries either. Stopping
        // the whole world below also halts it, but there the query still finds its collider.
        Assert.Null(Physics2D.At(at));
        body.simulated = true;
        Physics2D.running = false;
        host.Step(10, Step);
        Assert.Equal(at, body.position);
        Assert.Equal(body.GetComponent<Collider2D>(), Physics2D.At(at));
    }

    [Fact]
    public void Layers_platforms_and_chains_follow_changes_in_play()
    {
        var chain = new GameObject("chain", typeof(EdgeCollider2D));
        var line = chain.GetComponent<EdgeCollider2D>();
        line.points = [new(-5, 0), new(5, 0)];
        Body2D box = Make<BoxCollider2D>("box", new(0, 0.6f, 0));
        host.StepSeconds(2);
        Assert.True(box.isSleeping);
        for (int i = 0; i < 50; i++)
        {
            // Replaces the points in each step, under a box that was asleep, so the box has to
            // notice and follow. The last line lies at -49 * 0.02 = -0.98, which puts the centre
            // at -0.48.
            line.points = [new(-5, -i * 0.02f), new(5, -i * 0.02f)];
            host.Step(1, Step);
        }
        host.StepSeconds(1);
        Assert.Equal(-0.48f, box.position.y, 0.05f);

        box.gameObject.layer = 8;
        Physics2D.SetLayersTouch(8, 0, false);
        host.StepSeconds(1);
        Assert.True(box.position.y < -3);
    }

    [Fact]
    public void A_new_world_scale_in_play_moves_nothing()
    {
        new GameObject("floor", typeof(BoxCollider2D)).transform.localScale = new(10, 1, 1);
        Body2D box = Make<BoxCollider2D>("box", new(0, 1, 0)), flying = Make<CircleCollider2D>("ball", new(3, 20, 0));
        box.gameObject.AddComponent<Teller>();
        flying.gravityScale = 0;
        flying.velocity = new(2, 0);
        host.StepSeconds(1);
        // Changed while one body rests and another flies. Speeds and places in the caller's units
        // must read the same as before: 3 + 2 * 2 = 7 after both seconds.
        Physics2D.worldScale = 0.25f;
        Assert.Equal(new Vector2(2, 0), flying.velocity);
        host.StepSeconds(1);
        Assert.Equal(7, flying.position.x, 0.1f);
        // The solver keeps a hundredth of its own units between things.
        Assert.Equal(1, box.position.y, 0.09f);
        // A single message shows that the change of scale didn't end the touch and begin it anew.
        Assert.Equal(["box hits floor"], Teller.log);
    }

    [Fact]
    public void A_kinematic_platform_pushes()
    {
        Body2D pusher = Make<BoxCollider2D>("pusher", Vector3.zero, BodyKind.Kinematic), box = Make<BoxCollider2D>("box", new(1.5f, 0, 0));
        box.gravityScale = 0;
        for (int i = 0; i < 50; i++)
        {
            // Each step moves the pusher by 0.04, in all by 2. It first closes a gap of 0.5 and
            // then shoves the box ahead, whose centre should end near 2 + 0.5 + 0.5 = 3.
            pusher.MoveTo(pusher.position + new Vector2(0.04f, 0));
            host.Step(1, Step);
        }
        Assert.Equal(2, pusher.position.x, 0.001f);
        Assert.True(box.position.x > 2.95f, "it is at " + box.position);
    }
}
