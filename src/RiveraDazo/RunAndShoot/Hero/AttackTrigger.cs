/*
 * Sets Triggered once the hero stands in the zone that WeaponZone builds from areaBaseTransform
 * and weaponArea. Update tests him each frame until then and stops testing afterwards. OnEnable
 * clears the flag, so enabling the object again arms it anew.
 */
namespace RunAndShootEnter;

/// <summary>Notes that the hero has come before a monster.</summary>
public class AttackTrigger : Component
{
    public Transform areaBaseTransform;

    /// <summary>Width, height and depth.</summary>
    public Vector3 weaponArea = new(4, 8, 1);
    public bool Triggered;
    Monster monster;

    public override void Awake() => monster = GetComponentInParent<Monster>();
    public override void OnEnable() => Triggered = false;

    public bool GetAreaMaxMin(out Vector3 areaMin, out Vector3 areaMax) => WeaponZone.Of(areaBaseTransform, weaponArea, out areaMin, out areaMax);

    /// <summary>
    /// Height has 3 units of slack below the zone. Depth is not taken from the zone: he only has to
    /// be level with this object or beyond it.
    /// </summary>
    public bool IsFire(Vector3 avatarPos) => GetAreaMaxMin(out Vector3 least, out Vector3 most) && avatarPos.x >= least.x && avatarPos.x <= most.x
        && avatarPos.y >= least.y - 3 && avatarPos.y <= most.y && avatarPos.z >= transform.position.z;

    public override void Update()
    {
        if (!Triggered && PlayerController.Instance != null) Triggered = IsFire(PlayerController.Instance.mTrans.position);
    }
}
