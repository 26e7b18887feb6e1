namespace DrawPunchEnter;

/// <summary>
/// Widens the view when the player's boxer flies off faster than the camera, so that he never leaves the picture, and for his
/// opponents: for all of them until the first stroke, then for the nearest. It tilts and turns so that he and whom he fights are in
/// the middle.
/// </summary>
public class ZoomLens : Component
{
    /// <summary>Degrees of the widest view, and by which it narrows again and widens for opponents in a second.</summary>
    const float Widest = 80, Narrowing = 20, Widening = 40;

    /// <summary>The share of the picture, from its middle to its edge, that he keeps to.</summary>
    const float Inside = 0.8f;

    /// <summary>Degrees that it tilts up and down, and in a second.</summary>
    const float Tilt = 9, Tilting = 14;

    /// <summary>Metres to the side that an opponent may be away before it turns.</summary>
    const float Beside = 9;

    Camera lens;
    float plain, level, turn;

    public override void Awake()
    {
        lens = GetComponent<Camera>();
        plain = lens.fieldOfView;
        level = transform.eulerAngles.x;
    }

    static Transform boxer =>
        BattleMgr.Instance.state is BattleState.Game or BattleState.GameOver && PlayerMgr.Instance.ItemView is { isAlive: true } view ? view.BodyTR : null;

    public override void LateUpdate()
    {
        // What one aims at stays where it is until the stroke is drawn.
        if (!PlayerMgr.Instance.isDrawing)
        {
            Aim();
            Zoom();
        }
        if (boxer != null) lens.fieldOfView = Math.Clamp(Needed(boxer), lens.fieldOfView, Widest);
    }

    void Aim()
    {
        (float down, float aside) = Fight();
        float most = Tilting * Clock.deltaTime;
        turn = Maths.MoveTowards(turn, aside, most);
        transform.eulerAngles = new Vector3(Maths.MoveTowards(transform.eulerAngles.x, level + Math.Clamp(down, -Tilt, Tilt), most), turn, 0);
    }

    /// <returns>Degrees from the usual view to the fight, down and to the side.</returns>
    (float down, float aside) Fight()
    {
        if (!CameraMgr.Instance.isFollowing || boxer == null) return default;
        Transform enemy = EnemyMgr.Instance.GetNearEnemy(boxer);
        Vector3 own = boxer.position, other = enemy != null ? enemy.position : own, way = (own + other) / 2 - transform.position;
        float apart = other.x - own.x, far = apart - Math.Clamp(apart, -Beside, Beside);
        return (MathF.Atan2(-way.y, way.z) * Maths.ToDegrees - level, MathF.Atan2(far, way.magnitude) * Maths.ToDegrees);
    }

    void Zoom()
    {
        float now = lens.fieldOfView, wanted = MathF.Min(Opponents().Select(Needed).Append(plain).Max(), Widest);
        lens.fieldOfView = Maths.MoveTowards(now, wanted, (wanted > now ? Widening : Narrowing) * Clock.deltaTime);
    }

    static IEnumerable<Transform> Opponents()
    {
        if (boxer == null) return [];
        if (!PlayerMgr.Instance.IsPlayerMove) return EnemyMgr.Instance.EnemyItemViewList.Where(enemy => enemy.isUp).Select(enemy => enemy.BodyTR);
        return EnemyMgr.Instance.GetNearEnemy(boxer).Exists(out Transform nearest) ? [nearest] : [];
    }

    /// <returns>Degrees of the view that has him in it.</returns>
    float Needed(Transform body)
    {
        Vector3 place = transform.InverseTransformPoint(body.position);
        float aside = MathF.Max(MathF.Abs(place.x) / lens.aspect, MathF.Abs(place.y)) / place.z;
        return 2 * MathF.Atan(aside / Inside) * Maths.ToDegrees;
    }
}
