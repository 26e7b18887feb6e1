/*
 * Checks the 3D joints and the limp figure built from them by stepping small scenes and comparing
 * poses, angles and forces with hand-made numbers. Make puts a box with a joint at a place and
 * ties it to a body or, given null, to the world; Hook supplies a kinematic body to hang things
 * from. Joints that break are destroyed while their objects live on, which the tests use to see
 * what happens afterwards.
 */
using Engine.Testing;

namespace Engine.Tests.Physics;

public class JointTests : EngineTest
{
    /// <summary>
    /// Seconds per step, handed over where a test counts its steps: 50 of them are one second.
    /// </summary>
    const double Step = 0.02;

    static T Make<T>(Vector3 at, Body to = null) where T : Joint
    {
        var o = new GameObject(typeof(T).Name, typeof(BoxCollider));
        o.transform.position = at;
        var joint = o.AddComponent<T>();
        joint.connectedBody = to;
        return joint;
    }

    /// <summary>
    /// Being kinematic, it is not moved by gravity or by the load on a joint, only by what a test
    /// tells it.
    /// </summary>
    static Body Hook(Vector3 at)
    {
        var hook = new GameObject("hook", typeof(BoxCollider)).AddComponent<Body>();
        hook.transform.position = at;
        hook.isKinematic = true;
        return hook;
    }

    /// <summary>
    /// Has to sit on the joint's own object, and keeps the force it was last told.
    /// </summary>
    class Listener : Component
    {
        public float force;
        public override void OnJointBreak(float force) => this.force = force;
    }

    [Fact]
    public void A_fixed_joint_holds_until_the_pull_is_too_strong()
    {
        // At 0.8 apart the two unit boxes overlap, so the joint must also keep them from pushing
        // each other away.
        FixedJoint joint = Make<FixedJoint>(new(0.8f, 0, 0), Hook(Vector3.zero));
        joint.body.mass = 2;
        var heard = joint.gameObject.AddComponent<Listener>();
        host.StepSeconds(1);
        Assert.True((joint.body.position - new Vector3(0.8f, 0, 0)).magnitude < 0.05f, "it hangs at " + joint.body.position);

        // A mass of 2 pulls with 19.62: less than 30, so the joint holds, but more than the 15 set
        // next, so it breaks and reports that force.
        joint.breakForce = 30;
        host.StepSeconds(0.5);
        Assert.True(joint != null);
        joint.breakForce = 15;
        host.StepSeconds(0.1);
        Assert.True(joint == null);
        Assert.Equal(2 * 9.81f, heard.force, 1f);
        host.StepSeconds(1);
        Assert.True(heard.transform.position.y < -2);
    }

    [Fact]
    public void A_welded_body_goes_with_its_holder_whatever_it_keeps_to_alone()
    {
        Body hook = Hook(Vector3.zero);
        FixedJoint joint = Make<FixedJoint>(new(0, 2, 0), hook);
        // Alone the body could move neither along x nor turn. The weld has to win over this, or it
        // would stay at x = 0.
        joint.body.freeze = Freeze.PositionX | Freeze.Rotation;
        for (int i = 1; i <= 50; i++)
        {
            hook.MoveTo(new Vector3(i * 0.05f, 0, 0));
            host.Step(1, Step);
        }
        // 50 moves of 0.05 make 2.5; the tolerance allows a lag of about one move.
        Assert.Equal(2.5f, joint.body.position.x, 0.06f);
    }

    /// <summary>Twenty pieces of half a metre in a row, each welded to the one before.</summary>
    static List<FixedJoint> Beam(Vector3 from, Body before)
    {
        var beam = new List<FixedJoint>();
        for (int i = 0; i < 20; i++)
        {
            beam.Add(Make<FixedJoint>(from + new Vector3(i * 0.5f, 0, 0), before));
            beam[i].GetComponent<BoxCollider>().size = new(0.5f, 0.2f, 0.2f);
            before = beam[i].body;
        }
        return beam;
    }

    [Fact]
    public void A_row_of_welded_pieces_neither_sags_nor_shakes_and_breaks_at_its_root()
    {
        List<FixedJoint> beam = Beam(new(0.5f, 0, 0), Hook(Vector3.zero));
        host.StepSeconds(1);
        // The pieces start at 0.5 and are 0.5 apart, so the twentieth lies at 0.5 + 19 * 0.5 = 10.
        Assert.True((beam[^1].transform.position - new Vector3(10, 0, 0)).magnitude < 0.001f, "its tip is at " + beam[^1].transform.position);
        // The root carries 20 pieces, 5 metres away on average.
        foreach (FixedJoint joint in beam) joint.breakTorque = 20 * 9.81f * 4.5f;
        // The limit is about 883 against a load of about 981 at the root. Once the root has gone
        // the rest falls freely and its welds bear hardly anything, so they must hold.
        host.Step(2);
        Assert.True(beam[0] == null && beam[1] != null && beam[2] != null);

        // A free one is as heavy as all its pieces, and turns as one.
        List<FixedJoint> free = Beam(new(0, 0, 20), null);
        Transform first = free[0].transform;
        // Built with null, the beam is welded to the world by its first piece. Without that joint
        // it floats free, the other 19 still holding it together.
        DestroyNow(free[0]);
        foreach (Body body in FindObjects<Body>()) body.useGravity = false;
        host.Step();
        free[^1].body.AddForce(new(0, 20, 0), ForceMode.Impulse);
        host.Step();
        // An impulse of 20 on 20 pieces of mass 1 gives the centre a speed of 1. The beam also
        // spins, so the speed is taken midway between pieces 9 and 10, where the centre lies.
        Assert.Equal(1, (free[9].body.velocity.y + free[10].body.velocity.y) / 2, 0.01f);
        host.StepSeconds(1);
        // Freezing one piece must hold the whole beam: the far end keeps its height and the length
        // stays 19 * 0.5 = 9.5.
        free[5].body.freeze = Freeze.PositionY | Freeze.RotationX | Freeze.RotationY | Freeze.RotationZ;
        Vector3 held = first.position;
        host.StepSeconds(1);
        Assert.Equal(held.y, first.position.y, 0.001f);
        Assert.Equal(9.5f, Vector3.Distance(first.position, free[^1].transform.position), 0.001f);
    }

    [Fact]
    public void A_hinge_turns_by_its_motor_up_to_its_limit()
    {
        HingeJoint door = Make<HingeJoint>(Vector3.zero);
        door.axis = Vector3.up;
        door.anchor = new(-0.5f, 0, 0);
        door.useMotor = true;
        door.motorSpeed = 90;
        door.motorForce = 20;
        host.Step(50, Step);
        Assert.Equal(90, door.angle, 3f);
        Assert.Equal(90, door.transform.eulerAngles.y, 3f);
        // The hinge's own point must not drift while the door turns about it.
        Assert.True((door.transform.TransformPoint(door.anchor) - new Vector3(-0.5f, 0, 0)).magnitude < 0.03f);
        door.useLimits = true;
        door.most = 120;
        // Two more seconds of motor would bring it to 270 degrees; the limit stops it at 120.
        host.Step(100, Step);
        Assert.Equal(120, door.angle, 4f);

        // Switched off and on again it still knows its rest.
        door.gameObject.SetActive(false);
        door.gameObject.SetActive(true);
        host.Step(1, Step);
        // Were the rest pose taken anew on switching on, the angle would start again near 0.
        Assert.Equal(120, door.angle, 5f);
    }

    [Fact]
    public void Limbs_swing_within_their_cone()
    {
        RagdollJoint limb = Make<RagdollJoint>(new(1, 0, 0), Hook(Vector3.zero));
        // The limb reaches to the right from (0.5, 0, 0), so gravity tips it down until it meets
        // the edge of its cone.
        limb.anchor = new(-0.5f, 0, 0);
        limb.swing = 30;
        host.StepSeconds(4);
        Assert.Equal(30, Vector3.Angle(Vector3.right, limb.transform.right), 4f);
        // Widening the cone on a running joint must take effect: the limb sinks on to 60.
        limb.swing = 60;
        host.StepSeconds(4);
        Assert.Equal(60, Vector3.Angle(Vector3.right, limb.transform.right), 4f);
        Assert.True((limb.transform.TransformPoint(limb.anchor) - new Vector3(0.5f, 0, 0)).magnitude < 0.03f);
    }

    [Fact]
    public void A_limp_figure_falls_as_told_and_stands_up_again()
    {
        var figure = new GameObject("figure", typeof(CapsuleCollider), typeof(Body));
        // Kept switched off while it is put together, so that the skeleton is whole when
        // LimpFigure comes to life.
        figure.SetActive(false);
        figure.GetComponent<Body>().useGravity = false;
        Body before = null;
        foreach (string name in new[] { "hips", "chest", "head" })
        {
            RagdollJoint bone = Make<RagdollJoint>(Vector3.zero, before);
            bone.name = name;
            // Each bone hangs below the one before it in the hierarchy and 0.5 above it in space:
            // hips 0.5, chest 1, head 1.5.
            bone.transform.SetParent(before == null ? figure.transform : before.transform);
            bone.transform.localPosition = Vector3.up * 0.5f;
            bone.GetComponent<BoxCollider>().size = Vector3.one * 0.4f;
            before = bone.body;
        }
        // The hips were made with nothing to connect to, so their joint would pin the figure to
        // the world. Their body stays.
        DestroyNow(figure.transform.Find("hips").GetComponent<RagdollJoint>());
        var limp = figure.AddComponent<LimpFigure>();
        figure.SetActive(true);
        host.StepSeconds(1);
        // While it stands, the bones neither fall nor drift, and their colliders are off.
        Assert.Equal(new Vector3(0, 1.5f, 0), limp.bones[2].position);
        Assert.All(limp.colliders, c => Assert.False(c.enabled));

        figure.GetComponent<Body>().velocity = new(0, 0, 3);
        limp.Fall();
        host.StepSeconds(1);
        // Three colliders, one for each bone: the capsule on the figure itself is not among them.
        Assert.True(limp.isLimp && limp.colliders.Count == 3 && limp.colliders.All(c => c.enabled));
        Assert.Equal(3, limp.root.position.z, 0.3f);
        // The figure's speed of 3 along z passes to the bones. From a height of 0.5 they fall
        // about 4.9 in a second, to roughly -4.4.
        Assert.InRange(limp.root.position.y, -5, -4);
        limp.Stand();
        host.StepSeconds(1);
        // Compared relative to the figure, which has been moving along by its own velocity.
        Assert.Equal(new Vector3(0, 1.5f, 0), limp.bones[2].transform.position - figure.transform.position);
        // This speed is given in the call and shows in the bones themselves after two steps.
        limp.Fall(new(4, 0, 0));
        host.Step(2);
        Assert.Equal(4, limp.bones[2].velocity.x, 0.3f);
    }
}
