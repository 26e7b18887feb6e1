namespace RiveraDazo.Kits.Teleport;

/// <summary>Flies out, hangs there for a moment, and comes back.</summary>
public class EnemyBoomerang : BreakableWeapon
{
    Tween t1, t2;
    RunningTask waiting;

    public override void WeaponAttack(Vector3 dir, Transform player)
    {
        base.WeaponAttack(dir, player);
        AddVelocity(dir);
    }

    /// <summary>It has no speed of its own: it is carried, two metres a second.</summary>
    public void AddVelocity(Vector3 dir)
    {
        float dis = 2.5f + 2 * Chance.value;
        t1 = Carry(dir * dis);
        waiting = this.NewDelay(dis, () => t2 = Carry(dir * -dis).OnEnd(() => Destroy(gameObject)));

        Tween Carry(Vector3 way) => transform.TweenPosition(transform.position + way, dis * 0.5f).Ease(Ease.Linear);
    }

    /// <summary>Kept: it flies on after that.</summary>
    public override void OnCollidePlayer(Collision other)
    {
        base.OnCollidePlayer(other);
        Kill(other);
    }

    protected override void Broken()
    {
        StopTask(waiting);
        t1?.Stop();
        t2?.Stop();
    }
}
