namespace RiveraDazo.Kits.Teleport;

/// <summary>What bosses throw: straight on, or it hangs in the air first and then takes aim.</summary>
public class EnemySpecialWeapon : FragileWeapon
{
    const int Delayed = 1;

    public ParticleSystem hiteffect;

    /// <summary>It flies with its upper end ahead.</summary>
    public bool upToDir;

    /// <summary>1 waits for a second and then flies to where the hero is.</summary>
    public int type;

    public override void WeaponAttack(Vector3 dir, Transform player)
    {
        base.WeaponAttack(dir, player);
        if (upToDir) transform.up = dir;
        if (type == Delayed) this.NewDelay(1, () => { if (!isDestory) Fire(player); });
        else Fire(dir);
    }

    public void Fire(Vector3 dir) => Fly(dir * 5);

    /// <summary>At his body: on its way to his feet it would burst at the ledge that he stands on.</summary>
    public void Fire(Transform player) => Fly((player.position + Vector3.up * 0.7f - transform.position).normalized * 3);

    public override void OnCollidePlayer(Collision other)
    {
        base.OnCollidePlayer(other);
        DestroyWeapon();
        Kill(other);
    }

    public void ShowEffect() => Effects.Leave(hiteffect, transform);

    protected override void Break()
    {
        ShowEffect();
        if (type == Delayed) transform.TweenScale(0.1f, 2);
        Destroy(gameObject, type == Delayed ? 2.2f : 0);
    }
}
