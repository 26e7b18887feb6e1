namespace StackLadderEnter;

/// <summary>Opens the camera's view as far as the rider's head needs: he may stand on two blocks or on fourteen.</summary>
[Requires(typeof(Camera)), ClassOrder(10)]
public class HeadRoom : Component
{
    /// <summary>Degrees from top to bottom.</summary>
    public float least = 62, most = 88;

    /// <summary>Above his feet, with room for the counters.</summary>
    public float height = 6;

    float speed;

    public override void LateUpdate()
    {
        if (!PlayerCtrl.Instance.rider.Exists(out StackRollerPlayer player) || player.human == null) return;
        Vector3 head = transform.InverseTransformPoint(player.human.position + Vector3.up * height);
        float wanted = Math.Clamp(float.RadiansToDegrees(2 * MathF.Atan2(head.y, head.z)), least, most);
        Camera lens = GetComponent<Camera>();
        lens.fieldOfView = Follow.Value(lens.fieldOfView, wanted, ref speed, 0.4f);
    }
}
