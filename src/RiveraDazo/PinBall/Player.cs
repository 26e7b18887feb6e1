namespace PinBall;

/// <summary>The player's side: the cannon follows the held pointer, and before it the hand of the hint.</summary>
public class Player : BasePlayer
{
    const float MostYaw = 60;

    Vector3 initialUp;

    /// <summary>Where the pointer leads the cannon, as soon as no volley flies.</summary>
    internal Vector3 Aim { get; private set; } = Vector3.forward;

    public override void Awake()
    {
        maxShootBallCount = GameManager.Instance.LevelStaticItem.PlayerBullet;
        initialUp = artillery.up;
        Init();
    }

    public override void LateUpdate()
    {
        if (GameManager.Instance.State == GameState.End) return;
        Vector3 pointer = GameManager.Instance.WorldMousePos, cannon = artillery.position;
        Vector3 way = new(pointer.x - cannon.x, 0, pointer.z - cannon.z);
        float yaw = Math.Min(2 * Vector3.Angle(way, initialUp), MostYaw);
        if (Vector3.Cross(way, cannon).y < 0) yaw = -yaw;
        Aim = Rotation.AngleAxis(yaw, Vector3.up) * Vector3.forward;
        if (GameManager.Instance.CurMap.IsShootingBall) return;
        Vector3 angles = artillery.eulerAngles;
        artillery.eulerAngles = new Vector3(angles.x, yaw, angles.z);
    }

    public override void RecycleBall(Transform ball) => base.RecycleBall(ball);
}
