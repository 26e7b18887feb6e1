/*
 * Sets up flat and solid joints side by side before one camera. Start builds each with Add for the
 * flat kinds or Solid for the others, then sets the values that belong to that joint. Both helpers
 * use Show for the looks. After that physics does the moving, except for the arm, whose target
 * Update changes.
 */
namespace Gallery;

/// <summary>All kinds of joints at work: a bridge of planks, a wheel with a motor, a string, a spring; in space a spring and an arm that is driven.</summary>
public sealed class JointYard : Demo
{
    const int Planks = 9;

    DrivenJoint arm;

    public override void Start()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.clearFlags, camera.backgroundColor, camera.orthographic, camera.orthographicSize) = (CameraClear.Color, new Color(0.85f, 0.93f, 1), true, 9);
        camera.transform.position = new Vector3(0, 0, -20);

        // Stays null for the first plank, which therefore hangs on no other plank; later ones are
        // tied to the one before.
        Body2D before = null;
        for (int i = 0; i < Planks; i++)
        {
            // Whole division gives 9 / 2 = 4, so the planks lie evenly from x = -3.8 to 3.8.
            float x = (i - Planks / 2) * 0.95f;
            HingeJoint2D plank = Add<HingeJoint2D>(new Vector2(x, 5), new Vector2(0.9f, 0.25f), "orange");
            (plank.anchor, plank.connectedBody) = (new Vector2(-0.5f, 0), before);
            before = plank.body;
            // Only the last plank goes on to get a second hinge, at its right end, which holds the
            // far side of the bridge.
            if (i < Planks - 1) continue;
            before.gameObject.AddComponent<HingeJoint2D>().anchor = new Vector2(0.5f, 0);
        }
        HingeJoint2D wheel = Add<HingeJoint2D>(new Vector2(-3, 0), new Vector2(2.4f, 0.4f), "teal");
        (wheel.useMotor, wheel.motorSpeed) = (true, 180);
        // The ball starts about 2.06 from its anchor at (0, 2), within the string's length of 3,
        // so it first falls freely.
        DistanceJoint2D ball = Add<DistanceJoint2D>(new Vector2(2, 1.5f), Vector2.one, "red");
        (ball.connectedAnchor, ball.distance, ball.isString) = (new Vector2(0, 2), 3, true);
        // Starts 3 below its anchor with a distance of 2, so the spring is stretched and begins to
        // bounce at once.
        SpringJoint2D weight = Add<SpringJoint2D>(new Vector2(4, 0), Vector2.one, "violet");
        (weight.connectedAnchor, weight.distance, weight.damping) = (new Vector2(4, 3), 2, 0.05f);

        SpringJoint hanging = Solid<SpringJoint>(new Vector3(-3, -5, 0), "yellow");
        (hanging.connectedAnchor, hanging.spring, hanging.damper) = (new Vector3(-2, -2.5f, 0), 20, 0.3f);
        arm = Solid<DrivenJoint>(new Vector3(3, -5, 0), "pink");
        (arm.spring, arm.damper) = (40, 4);
    }

    /// <summary>
    /// The cast drops the fraction, so the target jumps once a second: at 6.7 seconds it is 6 % 4 *
    /// 90 = 180 degrees.
    /// </summary>
    public override void Update() => arm.target = Rotation.Euler(new Vector3(0, 0, (int)Clock.timeSinceSceneLoaded % 4 * 90));

    static void Show(GameObject o, Vector3 size, string color)
    {
        o.transform.localScale = size;
        var renderer = o.AddComponent<MeshRenderer>();
        renderer.sharedMesh = Shapes.Get(ShapeKind.RoundedBox);
        renderer.sharedMaterial = new Material("Lit") { color = Palette.Get(color) };
    }

    static T Add<T>(Vector2 at, Vector2 size, string color) where T : Joint2D
    {
        var o = new GameObject(color, typeof(BoxCollider2D));
        o.transform.position = at;
        Show(o, new Vector3(size.x, size.y, 0.5f), color);
        // The joint is added last, when the object already has its collider, place and size.
        return o.AddComponent<T>();
    }

    static T Solid<T>(Vector3 at, string color) where T : Joint
    {
        var o = new GameObject(color, typeof(BoxCollider));
        o.transform.position = at;
        Show(o, new Vector3(2, 0.6f, 0.6f), color);
        return o.AddComponent<T>();
    }
}
