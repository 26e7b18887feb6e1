/*
 * Pushes bodies on the masked layers up and to one side in each physics step they spend in the
 * trigger; IsRight picks which sideways power counts.
 */
namespace LaserBeam3D;

public class LaserBeam3DFan : Component
{
    /// <summary>What it blows away.</summary>
    public LayerMask m_LayerMask;
    public bool IsRight;

    /// <summary>In newtons.</summary>
    public int UpPower, LeftPower, RightPower;

    public override void OnTriggerStay2D(Collider2D other)
    {
        if (!m_LayerMask.Holds(other) || !other.body.Exists(out Body2D body)) return;
        body.AddForce(Vector2.up * UpPower + (IsRight ? Vector2.right * RightPower : Vector2.left * LeftPower));
    }
}
