/*
 * A loop of 12 seconds in Update steers everything that Start sets up. Up to second 4 the weights
 * in the group change while both rigs are off; then the follower is on, then the traveller, and
 * from 11 both are off again. Figures, follower and path share one view direction, so the picture
 * shifts without turning.
 */
namespace Gallery;

/// <summary>A camera leans towards whom it is told to, then follows the knight, then travels along a path, and comes back.</summary>
public sealed class CameraRigs : Demo
{
    TargetGroup group;
    RigCamera follower, traveller;
    Transform runner;

    public CameraBrain brain { get; private set; }

    public override void Start()
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.orthographic, camera.orthographicSize, camera.clearFlags, camera.backgroundColor) = (true, 6.4f, CameraClear.Color, Palette.Get("lime-light"));
        Rotation down = Rotation.Euler(38, 0, 0);
        camera.transform.SetPose(down * new Vector3(0, 0, -30), down);
        brain = camera.gameObject.AddComponent<CameraBrain>();

        group = new GameObject("Group").AddComponent<TargetGroup>();
        for (int i = 0; i < 6; i++)
        {
            GameObject one = HeroStage.Make(HeroStage.names[i], null);
            // Two rows of three, at z -4 and 4, turned to face each other.
            one.transform.SetPose(new Vector3((i % 3 - 1) * 2.3f, 0, i < 3 ? -4 : 4), Rotation.Euler(0, i < 3 ? 0 : 180, 0));
            group.Add(one.transform, 1, 0.5f);
        }
        runner = group.members[0].target;

        follower = Rig(down);
        (follower.follow, follower.followOffset, follower.size) = (runner, down * new Vector3(0, 0, -30) + Vector3.up, 3);
        traveller = Rig(down);
        traveller.size = 3;
        traveller.path = new GameObject("Path").AddComponent<Spline>();
        // The points are fixed now, with the follower's offset, so the runner's later moves do not
        // bend the path.
        foreach (GroupMember member in group.members) traveller.path.points.Add(member.target.position + down * new Vector3(0, 0, -30) + Vector3.up);
    }

    static RigCamera Rig(Rotation turn)
    {
        var rig = new GameObject("Rig").AddComponent<RigCamera>();
        rig.transform.rotation = turn;
        // Starts off, because Update decides when a rig takes part.
        rig.enabled = false;
        return rig;
    }

    public override void Update()
    {
        float time = Clock.timeSinceSceneLoaded % 12;
        for (int i = 0; i < group.members.Count; i++)
            (group.members[i].weight, group.members[i].radius) = time < 4 && i == (int)time + 1 ? (1.8f, 3f) : (1f, 0.5f);
        follower.enabled = time is > 4.5f and < 7;
        // Held at its starting place until 4.5, then it runs between z -4 and -0.4, 1.2 seconds
        // each way.
        runner.position = new Vector3(-2.3f, 0, -4 + 3 * Maths.PingPong(MathF.Max(0, time - 4.5f), 1.2f));
        traveller.enabled = time is > 7 and < 11;
        // Goes from 0 to 5.6 while the traveller is on; before second 7 it is negative, but then
        // the rig is off.
        traveller.pathPosition = (time - 7) * 1.4f;
    }
}
