/*
 * Builds two chains of bones and lets a BoneAim on each foot turn them towards a moving ball. Aim
 * stacks the bones by parenting each to the last and hangs the aimed piece on the top one. The
 * ball must exist before Aim runs, since its transform is handed over as the target; Update then
 * only moves the ball.
 */
namespace Gallery;

/// <summary>A stalk of four bones aims its barrel at a ball that flies around it, and an eye on a short neck looks there too.</summary>
public sealed class Aiming : Demo
{
    Transform ball;

    static Transform Bone(string color, Transform above, Vector3 at, Vector3 size)
    {
        var bone = new GameObject("bone").transform;
        bone.SetParent(above);
        bone.SetLocalPose(at, Rotation.identity);
        GameObject shown = Stage.Box("shown", color, Vector3.zero, size);
        shown.transform.SetParent(bone, false);
        // Raises the box by half its height so that the bone turns at its lower end. Boxes longer
        // than 1 also move forward by half their length, so the barrel starts at its joint.
        shown.transform.localPosition = new Vector3(0, size.y / 2, size.z > 1 ? size.z / 2 : 0);
        return bone;
    }

    void Aim(string color, float x, int count, Vector3 pointer)
    {
        Transform foot = new GameObject("foot").transform, above = foot;
        foot.position = new Vector3(x, -2.5f, 0);
        var aim = foot.gameObject.AddComponent<BoneAim>();
        // The assignment inside the call makes each new bone the parent of the next.
        for (int i = 0; i < count; i++) aim.bones.Add(above = Bone(i % 2 == 0 ? color : "white", above, new Vector3(0, i == 0 ? 0 : 1, 0), new Vector3(0.5f, 1, 0.5f)));
        aim.aimed = Bone("ink", above, new Vector3(0, 1, 0), pointer);
        (aim.target, aim.limit) = (ball, 150);
    }

    public override void Start()
    {
        Stage.Light(new Vector3(0, 1, -16), new Vector3(0, 0, 0));
        ball = Stage.Ball("ball", "red", Vector3.zero, 0.8f).transform;
        Aim("blue", -1.5f, 4, new Vector3(0.25f, 0.25f, 1.6f));
        Aim("orange", 2, 2, new Vector3(0.6f, 0.6f, 1.1f));
    }

    public override void Update()
    {
        float time = Clock.timeSinceSceneLoaded;
        ball.position = new Vector3(4 * MathF.Sin(time * 1.5f), 1 + 3 * MathF.Sin(time * 2.3f), -4 + 2 * MathF.Cos(time));
    }
}
