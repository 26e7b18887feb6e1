namespace StackLadderEnter;

/// <summary>Opens the camera's view as far as the rider's head needs: he may stand on two blocks or on fourteen. When he has won, it takes him into the middle.</summary>
[Requires(typeof(Camera)), ClassOrder(10)]
public class HeadRoom : Component
{
    /// <summary>Degrees from top to bottom.</summary>
    public float least = 62, most = 88;

    /// <summary>The same once he has won: then he is what there is to see.</summary>
    public float feast = 44;

    /// <summary>Degrees a second in which the camera turns to the winner.</summary>
    public float turnSpeed = 14;

    /// <summary>Above his feet, with room for the counters.</summary>
    public float height = 6;

    float speed;

    public override void LateUpdate()
    {
        if (!PlayerCtrl.Instance.rider.Exists(out StackRollerPlayer player) || player.human == null) return;
        Camera lens = GetComponent<Camera>();
        Vector3 head = transform.InverseTransformPoint(player.human.position + Vector3.up * height);
        float wanted = Math.Clamp(float.RadiansToDegrees(2 * MathF.Atan2(head.y, head.z)), player.isCheering ? feast : least, most);
        // A new run puts the camera back.
        if (player.isCheering) transform.rotation = Rotation.RotateTowards(transform.rotation, Rotation.LookRotation(player.human.position - transform.position), turnSpeed * Clock.deltaTime);
        lens.fieldOfView = Follow.Value(lens.fieldOfView, wanted, ref speed, 0.4f);
    }
}
