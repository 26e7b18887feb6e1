namespace DrawPunchEnter;

/// <summary>
/// Widens the view when the player's boxer flies off faster than the camera, so that he never leaves the picture, and tilts it so
/// that he and whom he fights are in its middle.
/// </summary>
public class ZoomLens : Component
{
    /// <summary>Degrees of the widest view, and by which it narrows again in a second.</summary>
    const float Widest = 80, Narrowing = 12;

    /// <summary>The share of the picture, from its middle to its edge, that he keeps to.</summary>
    const float Inside = 0.8f;

    /// <summary>Degrees that it tilts up and down, and in a second.</summary>
    const float Tilt = 9, Tilting = 14;

    Camera lens;
    float plain, level;

    public override void Awake()
    {
        lens = GetComponent<Camera>();
        plain = lens.fieldOfView;
        level = transform.eulerAngles.x;
    }

    public override void LateUpdate()
    {
        // What one aims at stays where it is until the stroke is drawn.
        if (!PlayerMgr.Instance.isDrawing)
            transform.eulerAngles = transform.eulerAngles with { x = Maths.MoveTowards(transform.eulerAngles.x, level + Math.Clamp(Aside(), -Tilt, Tilt), Tilting * Clock.deltaTime) };
        Widen();
    }

    /// <returns>Degrees from the usual view down to the middle of the fight.</returns>
    float Aside()
    {
        if (!CameraMgr.Instance.isFollowing || PlayerMgr.Instance.ItemView is not { } boxer || boxer.BodyTR == null) return 0;
        Transform enemy = EnemyMgr.Instance.GetNearEnemy(boxer.BodyTR);
        Vector3 own = boxer.BodyTR.position, middle = enemy != null ? (own + enemy.position) / 2 : own, way = middle - transform.position;
        return MathF.Atan2(-way.y, way.z) * Maths.ToDegrees - level;
    }

    void Widen() =>
        lens.fieldOfView = MathF.Max(MathF.Max(plain, lens.fieldOfView - Narrowing * Clock.deltaTime), MathF.Min(Needed(), Widest));

    /// <returns>Degrees of the view that has him in it.</returns>
    float Needed()
    {
        if (BattleMgr.Instance.state is not (BattleState.Game or BattleState.GameOver)) return 0;
        if (PlayerMgr.Instance.ItemView is not { isAlive: true } boxer || boxer.BodyTR == null) return 0;
        Vector3 place = transform.InverseTransformPoint(boxer.BodyTR.position);
        float aside = MathF.Max(MathF.Abs(place.x) / lens.aspect, MathF.Abs(place.y)) / place.z;
        return 2 * MathF.Atan(aside / Inside) * Maths.ToDegrees;
    }
}
