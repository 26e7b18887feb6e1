namespace vuskPimzoDTZEnter;

/// <summary>Hits all around the point where it lands.</summary>
public class Grenade : Thrown
{
    public float radius = 3;
    public LayerMask targetLayer;

    /// <summary>Of the pool.</summary>
    public GameObject blowFX;

    /// <param name="damage">-1: its own.</param>
    public void Init(Vector2 targetPos, float damage = -1)
    {
        this.targetPos = targetPos;
        if (damage != -1) this.damage = damage;
    }

    protected override void Land()
    {
        Targets.Damage(Probe2D.Circle((Vector2)transform.position, radius), targetLayer, damage, gameObject);
        if (blowFX != null) SpawnSystemHelper.GetNextObject(blowFX, transform.position, true);
    }
}
