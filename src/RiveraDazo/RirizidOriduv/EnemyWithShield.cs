namespace RirizidOriduv;

/// <summary>Can only be hurt from behind.</summary>
public class EnemyWithShield : EnemyVisor
{
    public override void BeAtk(float atk, Vector3 from)
    {
        if (Vector3.Dot(transform.position - from, transform.forward) >= 0) base.BeAtk(atk, from);
    }
}
