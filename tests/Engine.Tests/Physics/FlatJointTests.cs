/*
 * Builds small 2D and 3D joint scenes, lets the simulation run and compares where the bodies end
 * up with values worked out by hand. Make (2D) and Solid (3D) create an object with a collider and
 * a joint; the test then sets the joint's fields and only afterwards steps the host it has from
 * EngineTest. Expected values come from plain geometry and statics, so the tolerances leave room
 * for the solver's error and for leftover motion.
 */
using Engine.Testing;

namespace Engine.Tests.Physics;

public class FlatJointTests : EngineTest
{
    /// <summary>
    /// The object gets only a collider and the joint, yet the tests use the joint's body at once,
    /// so adding the joint is what supplies the body.
    /// </summary>
    static T Make<T>(Vector2 at) where T : Joint2D
    {
        var o = new GameObject(typeof(T).Name, typeof(CircleCollider2D));
        o.transform.position = at;
        return o.AddComponent<T>();
    }

    class Listener : Component
    {
        public Joint2D heard;
        public override void OnJointBreak2D(Joint2D joint) => heard = joint;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0.01f)]
    public void A_hinge_turns_about_its_anchor_within_its_limits(float scale)
    {
        // Both scales share the same expected numbers, so angles and positions must not depend on
        // worldScale. It is set before the first body is made.
        Physics2D.worldScale = scale;
        HingeJoint2D door = Make<HingeJoint2D>(new(1, 0));
        // The anchor is local: a body at (1, 0) with anchor (-1, 0) turns about the world's
        // origin. Gravity swings it down to -30 degrees, still 1 away.
        door.anchor = new(-1, 0);
        (door.useLimits, door.least, door.most) = (true, -30, 0);
        host.StepSeconds(2);
        Assert.Equal(-30, door.angle, 1f);
        Assert.Equal(1, door.transform.position.magnitude, 0.05f);
        (door.useLimits, door.useMotor, door.motorSpeed) = (false, true, 90);
        // The door starts this second at about -30, so the motor's 90 degrees are measured as a
        // difference.
        float before = door.angle;
        host.StepSeconds(1);
        Assert.Equal(90, door.angle - before, 5f);
    }

    [Fact]
    public void Strings_rods_and_springs_keep_their_length()
    {
        // The rod's distance is not set here; the 3 expected below is the gap it starts with. The
        // string starts 1 below its anchor with a length of 2, so it is slack and falls until y is
        // -2.
        DistanceJoint2D rod = Make<DistanceJoint2D>(new(3, 0)), str = Make<DistanceJoint2D>(new(10, -1));
        rod.connectedAnchor = Vector2.zero;
        str.connectedAnchor = new(10, 0);
        (str.distance, str.isString) = (2, true);
        SpringJoint2D spring = Make<SpringJoint2D>(new(20, -3));
        spring.connectedAnchor = new(20, 0);
        (spring.distance, spring.frequency, spring.damping) = (1, 4, 1);
        host.StepSeconds(3);
        Assert.Equal(3, rod.transform.position.magnitude, 0.05f);
        Assert.Equal(-2, str.transform.position.y, 0.05f);
        // The resting length puts it at -1 and its weight stretches it a little further, so the
        // range reaches only downwards from there.
        Assert.InRange(spring.transform.position.y, -1.3f, -1);
    }

    [Fact]
    public void A_chain_of_a_hundred_pieces_carries_a_hundred_times_their_weight()
    {
        Body2D before = null;
        for (int i = 0; i < 100; i++)
        {
            HingeJoint2D piece = Make<HingeJoint2D>(new(0, i * -0.1f));
            // Neighbours are 0.1 apart with a radius of 0.05, so each anchor lies where a piece
            // touches the one above. The first has no connected body and hangs from the world.
            piece.GetComponent<CircleCollider2D>().radius = 0.05f;
            (piece.anchor, piece.connectedBody, piece.body.mass) = (new(0, 0.05f), before, 0.1f);
            before = piece.body;
        }
        // The last piece weighs 100 times any other. A chain that stretched under it would end
        // well below 99 * -0.1 = -9.9.
        before.mass = 10;
        // What falls beside it keeps its own gravity.
        Body2D feather = Make<HingeJoint2D>(new(5, 0)).body;
        // Only the joint goes; the body stays and falls freely beside the chain.
        DestroyNow(feather.GetComponent<HingeJoint2D>());
        feather.gravityScale = 0.5f;
        host.StepSeconds(1);
        Assert.Equal(-9.81f / 2, feather.velocity.y, 0.1f);
        host.StepSeconds(2);
        Assert.Equal(-9.9f, before.position.y, 0.2f);
    }

    [Fact]
    public void A_joint_lets_go_when_its_other_body_goes_and_tells_when_it_breaks()
    {
        var hook = new GameObject("hook").AddComponent<Body2D>();
        hook.kind = BodyKind.Kinematic;
        HingeJoint2D first = Make<HingeJoint2D>(Vector2.zero), second = Make<HingeJoint2D>(new(5, 0));
        first.connectedBody = hook;
        var heard = second.gameObject.AddComponent<Listener>();
        second.body.mass = 2;
        host.StepSeconds(1);
        Assert.Equal(0, first.transform.position.y, 0.01f);
        // The first hinge loses the body it hangs from and must fall, not stay pinned in the air.
        hook.gameObject.SetActive(false);
        // A mass of 2 pulls with about 19.6, nearly twice this limit.
        second.breakForce = 10;
        host.StepSeconds(1);
        // The broken joint is destroyed but its object lives on, so the listener can still be
        // read. A second of free fall is about 4.9, well past -2.
        Assert.True(first.transform.position.y < -2 && second == null && heard.transform.position.y < -2);
        // The destroyed joint compares equal to null, so the cast makes plain that only the
        // reference counts.
        Assert.NotNull((object)heard.heard);
        hook.gameObject.SetActive(true);
        // Nothing is asserted: the step must merely get through with the hook back and its old
        // joint still there.
        host.StepSeconds(1);
    }

    [Fact]
    public void A_dynamic_body_travels_and_is_stopped()
    {
        var wall = new GameObject("wall", typeof(BoxCollider2D));
        wall.transform.position = new Vector3(3, 0, 0);
        var runner = new GameObject("runner", typeof(BoxCollider2D)).AddComponent<Body2D>();
        runner.gravityScale = 0;
        runner.velocity = new(0, 0.5f);
        runner.MoveTo(new(1, 0));
        host.Step(2, 0.02);
        // MoveTo gets the body to its goal, and its own velocity of 0.5 along y outlasts the move.
        Assert.Equal(1, runner.position.x, 0.01f);
        Assert.Equal(0.5f, runner.velocity.y, 0.01f);
        runner.MoveTo(new(8, 0));
        host.Step(2, 0.02);
        // With boxes one wide the wall begins at 2.5, so the runner's centre stops near 2 instead
        // of reaching 8.
        Assert.InRange(runner.position.x, 1.5f, 2.1f);
    }

    static T Solid<T>(Vector3 at) where T : Joint
    {
        var o = new GameObject(typeof(T).Name, typeof(BoxCollider));
        o.transform.position = at;
        return o.AddComponent<T>();
    }

    [Theory]
    [InlineData(50, 2)]
    [InlineData(1000000, 0)]
    public void A_spring_in_space_comes_to_rest_however_stiff_it_is(float stiffness, float damper)
    {
        SpringJoint spring = Solid<SpringJoint>(new(0, 0, 0));
        spring.connectedAnchor = new(0, 3, 0);
        (spring.spring, spring.damper, spring.looseWithin) = (stiffness, damper, 1);
        host.StepSeconds(6);
        // The spring pulls only beyond a distance of 1 from y = 3, so without weight it would rest
        // at 2. The weight lowers it by 9.81 / stiffness: about 0.2 for 50, next to nothing for
        // 1000000.
        Assert.Equal(2 - 9.81f / stiffness, spring.transform.position.y, 0.1f);
        Assert.True(spring.body.velocity.magnitude < 0.3f, "it still moves by " + spring.body.velocity);
    }

    [Fact]
    public void A_driven_joint_turns_its_body_as_wanted()
    {
        DrivenJoint arm = Solid<DrivenJoint>(Vector3.zero);
        arm.body.useGravity = false;
        arm.target = Rotation.Euler(new Vector3(0, 0, 120));
        host.StepSeconds(3);
        Assert.Equal(120, arm.transform.eulerAngles.z, 2f);
        arm.mostTorque = 0.001f;
        // This target is not of unit length. It must be read back as written, while the tiny
        // torque keeps the body from leaving 120 degrees.
        arm.target = new Rotation(0, 0, 0, 2);
        host.StepSeconds(0.2);
        Assert.Equal(120, arm.transform.eulerAngles.z, 2f);
        Assert.Equal(2, arm.target.w);
    }
}
