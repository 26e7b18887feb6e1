namespace DrawPunchEnter;

/// <summary>Widens the view when the player's boxer flies off faster than the camera, so that he never leaves the picture.</summary>
public class ZoomLens : Component
{
    /// <summary>Degrees of the widest view, and by which it narrows again in a second.</summary>
    const float Widest = 80, Narrowing = 12;

    /// <summary>The share of the picture, from its middle to its edge, that he keeps to.</summary>
    const float Inside = 0.8f;

    Camera lens;
    float plain;

    public override void Awake()
    {
        lens = GetComponent<Camera>();
        plain = lens.fieldOfView;
    }

    public override void LateUpdate() =>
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
