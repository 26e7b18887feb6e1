namespace RirizidOriduv;

/// <summary>Wears a helmet: what does not kill him throws him back.</summary>
public class EnemyVisor : EnemyCtrl
{
    public override void BeAtk(float atk, Vector3 from)
    {
        base.BeAtk(atk, from);
        if (!isDead) Reel(from, 15);
    }
}
