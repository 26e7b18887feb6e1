namespace RiveraDazo.Kits.Teleport;

/// <summary>On an enemy's model: hands on what its clips call.</summary>
public class AnimationEvent : Component
{
    /// <summary>Either may be missing.</summary>
    [NotStored] public EnemyBase enemyBase;
    [NotStored] public EnemyBossBase enemyBossBase;

    public override void Start()
    {
        enemyBase = GetComponentInParent<EnemyBase>();
        enemyBossBase = GetComponentInParent<EnemyBossBase>();
    }

    public void MeleeWeaponAttack() => enemyBase.ShortRangeAttackPlayer();
    public void LongRangeAttack() => enemyBase.LongRangeAttackPlayer();
    public void BossAttack() => enemyBossBase.AttackPlayerByEvent();
    public void RocketFire() => enemyBase.RocketFire2();
}
