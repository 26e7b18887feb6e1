namespace DedoDaDazu;

/// <summary>Stamps a wave out of the ground.</summary>
public class Boss2Attack : AttackBase
{
    public GameObject attackEffectPrefab;
    public float delayShowEffect;

    public override void Attack(Character attacker, Character beAttack) => After(delayShowEffect, () => Roll(attackEffectPrefab));
}
