/*
 * Checks what moves a camera: a CameraBrain together with target groups, impulses, and rigs that
 * follow a target or a spline. Make builds the camera with its brain and At places bare transforms
 * to aim at. The tests then step the host and compare the camera with the position and size it was
 * given, because each influence has to leave those values intact once it ends.
 */
using Engine.Testing;

namespace Engine.Tests;

public class CameraRigTests : EngineTest
{
    static Transform At(string name, float x, float y)
    {
        var one = new GameObject(name);
        one.transform.position = new Vector3(x, y, 0);
        return one.transform;
    }

    /// <summary>
    /// Position (0, 1, -10) and size 5 are the resting values that the tests expect to see again.
    /// </summary>
    static (Camera camera, CameraBrain brain) Make(bool orthographic = true)
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.orthographic = orthographic;
        camera.orthographicSize = 5;
        camera.transform.position = new Vector3(0, 1, -10);
        return (camera, camera.gameObject.AddComponent<CameraBrain>());
    }

    [Fact]
    public void A_group_is_empty_without_a_living_member_that_weighs()
    {
        var group = new GameObject("group").AddComponent<TargetGroup>();
        Transform a = At("a", 0, 0), b = At("b", 1, 0);
        Assert.True(group.isEmpty);
        group.Add(a, 1, 0.5f);
        // A weight of 0.0001 is too small to count, so the group is empty as soon as a is
        // destroyed, although b still belongs to it.
        group.Add(b, 0.0001f, 0.5f);
        Assert.Equal((1, -1, false), (group.Find(b), group.Find(group.transform), group.isEmpty));
        DestroyNow(a.gameObject);
        Assert.True(group.isEmpty);
        // The destroyed a keeps its entry, so b is still at index 1.
        group.members[1].weight = 1;
        Assert.False(group.isEmpty);
        group.Remove(b);
        // Removing what is no longer a member does nothing; the single entry left is that of the
        // destroyed a.
        group.Remove(b);
        Assert.Single(group.members);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_camera_leans_and_widens_softly_and_comes_back_to_what_others_set(bool orthographic)
    {
        (Camera camera, _) = Make(orthographic);
        var group = new GameObject("group").AddComponent<TargetGroup>();
        foreach (Transform one in new[] { At("a", -2, -3), At("b", 2, -3), At("c", -2, 3), At("d", 2, 3) }) group.Add(one, 1, 0.5f);
        host.Step(5);
        camera.orthographicSize = 6.4f; // the layout sets its size later than the group exists
        host.Step(60);
        // Equal weights placed evenly around the middle give no reason to lean, so a size set late
        // by someone else must stand untouched.
        Assert.Equal((6.4f, new Vector3(0, 1, -10)), (camera.orthographicSize, camera.transform.position));

        (group.members[1].weight, group.members[1].radius) = (1.8f, 3);
        host.Step();
        float first = camera.transform.position.x;
        host.Step(180);
        Vector3 leant = camera.transform.position;
        // Softness: the first step may cover at most a quarter of the way that the camera has
        // leant after 180 more.
        Assert.InRange(first, 0.0001f, leant.x / 4);
        // Member b lies at y -3, so its greater weight draws the camera down from 1 as well as to
        // the right.
        Assert.True(leant.y < 1);
        // An orthographic camera widens by its size, a perspective one by moving back from z -10.
        Assert.True(orthographic ? camera.orthographicSize > 6.5f : leant.z < -10.2f);

        (group.members[1].weight, group.members[1].radius) = (1, 0.5f);
        host.Step(300);
        Assert.Equal(6.4f, camera.orthographicSize, 4);
        Assert.True((camera.transform.position - new Vector3(0, 1, -10)).magnitude < 0.001f);
    }

    [Fact]
    public void A_shock_shakes_the_camera_and_leaves_it_at_rest()
    {
        Camera camera = Make().camera;
        host.Step();
        Vector3 rest = camera.transform.position;
        var source = new GameObject("source").AddComponent<ImpulseSource>();
        (source.push, source.seconds) = (new Vector3(0, 1, 0), 0.5f);
        source.Fire();
        var heights = new List<float>();
        for (int i = 0; i < 30; i++)
        {
            host.Step();
            heights.Add(camera.transform.position.y - rest.y);
        }
        // The camera must swing to both sides of its rest, not just jump up once.
        Assert.True(heights.Max() > 0.5f && heights.Min() < -0.4f, string.Join(" ", heights));
        host.Step(2);
        // Compared exactly: a shock may leave no drift behind.
        Assert.Equal(rest, camera.transform.position);
    }

    [Fact]
    public void The_camera_goes_to_the_enabled_rig_and_back()
    {
        (Camera camera, CameraBrain brain) = Make();
        Transform target = At("target", 3, 0);
        var rig = new GameObject("rig").AddComponent<RigCamera>();
        (rig.follow, rig.size) = (target, 2);
        host.Step(60);
        // The rig supplies x and y from its target and the size 2, while the depth stays at -10.
        Assert.Equal((new Vector3(3, 0, -10), 2f), (camera.transform.position, camera.orthographicSize));

        target.position = new Vector3(5, 0, 0);
        // With no time passed, Refresh still puts the rig at the target's new place at once.
        rig.Refresh(brain.defaultUp, 0);
        Assert.Equal(new Vector3(5, 0, -10), rig.transform.position);
        // A rig without a target holds its place, so moving the old target to the origin must
        // change nothing.
        rig.follow = null;
        target.position = default;
        host.Step(10);
        Assert.Equal(new Vector3(5, 0, -10), camera.transform.position);

        rig.enabled = false;
        host.Step(60);
        // With no rig enabled the camera returns to the place and size it had before the rig came.
        Assert.Equal((new Vector3(0, 1, -10), 5f), (camera.transform.position, camera.orthographicSize));
    }

    [Fact]
    public void A_rig_travels_by_points_that_move()
    {
        var path = new GameObject("path").AddComponent<Spline>();
        path.points.AddRange([default, new(1, 0, 0), new(5, 0, 0)]);
        var rig = new GameObject("rig").AddComponent<RigCamera>();
        (rig.path, rig.pathPosition) = (path, 1);
        rig.Refresh(Vector3.up, 0);
        // Position 1 is the point at x 1, not the path's end at x 5, so it is no fraction of the
        // whole path.
        Assert.True((rig.transform.position - new Vector3(1, 0, 0)).magnitude < 0.001f);
        // Moved after the rig has already read the path, so a place remembered from the first
        // Refresh would fail below.
        path.SetPoint(0, new Vector3(0, 4, 2));
        rig.pathPosition = 0;
        rig.Refresh(Vector3.up, 0);
        Assert.True((rig.transform.position - new Vector3(0, 4, 2)).magnitude < 0.001f);
    }
}
