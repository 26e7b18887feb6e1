/*
 * Builds a chain of three bones with a muzzle at its end and checks how BoneAim bends the chain
 * towards a target. The constructor gives each test the same upright figure; the tests then move
 * the target, step the host and measure the angle of the muzzle's forward axis.
 */
using Engine.Testing;

namespace Engine.Tests;

public class BoneAimTests : EngineTest
{
    readonly Transform[] bones = new Transform[3];
    readonly Transform muzzle, target = new GameObject("target").transform;
    readonly BoneAim aim;

    public BoneAimTests()
    {
        Transform above = new GameObject("figure").transform;
        for (int i = 0; i < 3; i++)
        {
            bones[i] = new GameObject("bone " + i).transform;
            bones[i].SetParent(above);
            bones[i].localPosition = new(0, 0.5f, 0);
            above = bones[i];
        }
        muzzle = new GameObject("muzzle").transform;
        muzzle.SetParent(above);
        // Set aside from the chain and turned by 5 degrees, so pointing the bones themselves at
        // the target would miss.
        muzzle.SetLocalPose(new(0.3f, 0, 0.6f), Rotation.Euler(0, 5, 0));
        aim = bones[0].parent.gameObject.AddComponent<BoneAim>();
        (aim.bones, aim.aimed) = ([.. bones], muzzle);
    }

    float Off() => Vector3.Angle(muzzle.forward, target.position - muzzle.position);

    [Fact]
    public void The_barrel_points_at_the_target_over_any_pose_and_goes_back()
    {
        var clip = new Clip { name = "sway", length = 1, loop = true };
        // Sways bone 0 alone. Bone 1 has no track to rewrite it, so its return to rest depends on
        // the aim letting go.
        clip.tracks.Add(new ClipTrack { path = "bone 0", field = "turn.x", curve = Curve.Linear(0, 0, 1, 30) });
        var player = aim.gameObject.AddComponent<ClipPlayer>();
        player.AddClip(clip);
        player.Play("sway");
        Rotation rest = bones[1].localRotation;
        aim.target = target;
        foreach (Vector3 at in new[] { new Vector3(3, 1, 4), new(-2, 3, 2), new(0.5f, -1, 2) })
        {
            target.position = at;
            host.Step(20);
            Assert.InRange(Off(), 0, 0.5f);
        }
        aim.target = null;
        host.Step(20);
        Assert.Equal(rest, bones[1].localRotation);
        // The curve climbs 30 degrees in a second: half a second into a pass, bone 0 should stand
        // at 15.
        Assert.Equal(clip.length * 30 * (player.GetTime("sway") % 1), bones[0].localEulerAngles.x, 0.1f);
    }

    [Fact]
    public void It_turns_no_farther_than_its_limit_and_only_its_share()
    {
        Vector3 posed = muzzle.forward;
        // Behind the figure, far beyond 40 degrees, so the limit decides where the barrel stops.
        target.position = new(0, 1.5f, -9);
        (aim.target, aim.limit) = (target, 40);
        host.Step(30);
        Assert.Equal(40, Vector3.Angle(posed, muzzle.forward), 0.5f);
        // Shares do not add up over the frames.
        (aim.limit, aim.share) = (180, 0.5f);
        // So far off that the muzzle's own movement hardly changes the direction. The barrel
        // starts 85 degrees from it and should cover about 42.5, however many frames pass.
        target.position = muzzle.position + Vector3.right * 1000;
        host.Step(30);
        Assert.Equal(Vector3.Angle(posed, Vector3.right) / 2, Vector3.Angle(posed, muzzle.forward), 1);
        aim.enabled = false;
        // No step in between: disabling puts the pose back at once.
        Assert.Equal(posed, muzzle.forward);
    }
}
