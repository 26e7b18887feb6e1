/*
 * Scrolls the belt's texture each frame and pushes bodies in its trigger sideways; for a belt
 * running right the picture is turned half round, so one scroll direction serves both.
 */
namespace LaserBeam3D;

/// <summary>A conveyor belt.</summary>
public class LaserBeam3DCSD : Component
{
    const string Belt = "_MainTex";
    const float Pace = 0.1f;

    public Material material;

    /// <summary>What one sees of it.</summary>
    public Transform CSDTrs;

    /// <summary>In newtons.</summary>
    public float Force = 10;
    public bool isLeft;

    [NotStored] public Vector2 dir;

    public override void Start()
    {
        material.SetTextureOffset(Belt, Vector2.zero);
        dir = Vector2.one;
        if (!isLeft) CSDTrs.Rotate(0, 0, 180);
    }

    /// <summary>
    /// With dir at (1, 1) the offset falls by 0.1 a second on both axes, whatever the frame rate.
    /// </summary>
    public override void Update() => material.SetTextureOffset(Belt, material.GetTextureOffset(Belt) - dir * (Clock.deltaTime * Pace));

    public override void OnTriggerStay2D(Collider2D other)
    {
        if (other.body.Exists(out Body2D body)) body.AddForce((isLeft ? Vector2.left : Vector2.right) * Force);
    }
}
