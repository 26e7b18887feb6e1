namespace DovoriDozezoriEnter;

/// <summary>Flies in an arc and explodes where it comes down.</summary>
public class Parabola : Component
{
    const float Gravity = 9.8f;

    /// <summary>Speed over ground by distance: up to so far, so fast.</summary>
    static readonly (float far, float speed)[] speeds = [(1, 0.7f), (2, 1.5f), (4, 2), (5, 2.5f), (6, 3), (7, 3.5f), (8, 4), (9, 4.5f), (10, 5), (float.PositiveInfinity, 5.5f)];

    public Vector3 target, moveDirection;
    public float speed = 10, verticalSpeed;

    /// <summary>The nose: degrees above the ground at launch, and how many it sinks in a second.</summary>
    public float angle, angleSpeed;
    [NotStored] public bool moveBool;
    public AiBullet aiBullet;
    public int index;
    public float des, time;

    /// <summary>Shows where it will land, until it explodes.</summary>
    public GameObject mark;

    public void Init(int index, Vector3 target)
    {
        (this.index, this.target) = (index, target);
        moveDirection = target - transform.position;
        des = moveDirection.magnitude;
        speed = speeds.First(s => des <= s.far).speed;
        time = 0;
        // Seconds to the top.
        float half = des / speed * 0.5f;
        verticalSpeed = half * Gravity;
        angle = MathF.Atan(verticalSpeed / speed) * 180 / MathF.PI;
        angleSpeed = angle / half;
        transform.rotation = Rotation.LookRotation(moveDirection);
        Point(-angle);
        moveBool = true;
    }

    void Point(float pitch)
    {
        Vector3 turn = transform.eulerAngles;
        transform.eulerAngles = new Vector3(pitch, turn.y, turn.z);
    }

    public override void Update()
    {
        if (!moveBool || PlayerControl.instance.stopBool) return;
        if (transform.position.y < target.y)
        {
            Explode(target);
            return;
        }
        time += Clock.deltaTime;
        transform.position += (moveDirection.normalized * speed + Vector3.up * (verticalSpeed - Gravity * time)) * Clock.deltaTime;
        Point(angleSpeed * time - angle);
    }

    void Explode(Vector3 place)
    {
        SoundManager.instance.Play(SoundId.bomb);
        EfPool.instance.CreateItem(index == 2 ? 9 : 24, place, null, (int)aiBullet.atk);
        moveBool = false;
        Destroy(mark);
        Destroy(aiBullet.gameObject);
    }

    /// <summary>Missiles end at walls; bombs fly over them.</summary>
    public override void OnTriggerEnter(Collider other)
    {
        if (index == 2 && moveBool && other.tag is nameof(Obst.Obstacle) or nameof(Obst.Boundary)) Explode(other.bounds.ClosestPoint(transform.position));
    }
}
