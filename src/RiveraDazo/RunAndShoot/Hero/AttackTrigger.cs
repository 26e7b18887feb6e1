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

    public bool GetAreaMaxMin(out Vector3 areaMin, out Vector3 areaMax)
    {
        (areaMin, areaMax) = (default, default);
        if (areaBaseTransform == null) return false;
        Vector3 b = areaBaseTransform.position;
        areaMin = new Vector3(b.x - weaponArea.x / 2, b.y, b.z - weaponArea.z);
        areaMax = new Vector3(b.x + weaponArea.x / 2, b.y + weaponArea.y, b.z);
        return true;
    }

    public bool IsFire(Vector3 avatarPos) => GetAreaMaxMin(out Vector3 least, out Vector3 most) && avatarPos.x >= least.x && avatarPos.x <= most.x
        && avatarPos.y >= least.y - 3 && avatarPos.y <= most.y && avatarPos.z >= transform.position.z;

    public override void Update()
    {
        if (!Triggered && PlayerController.Instance != null) Triggered = IsFire(PlayerController.Instance.mTrans.position);
    }
}
