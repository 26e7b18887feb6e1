/*
 * Listens to its unit's OnBeAttack from Start on, and strikes back at the attacker with the damage
 * that got through the armour.
 */
namespace ZoraVurEzororu;

/// <summary>Gives back what each blow took.</summary>
public class ShieldSoldier2CounterShieldAttack : AttackBase
{
    public ParticleSystem BackWoundEffect;
    [NotStored] public CharacterBase selfCharacterBase;

    public override void Start()
    {
        selfCharacterBase = GetComponent<CharacterBase>();
        selfCharacterBase.OnBeAttack += Counter;
        selfCharacterBase.OnDead += () => BackWoundEffect.Stop();
    }

    void Counter(GameObject attacker, float atk, float damage, bool isCounter)
    {
        // Two of them would go on for ever.
        if (isCounter || attacker == null || !attacker.TryGetComponent(out ICanBeAttack striker)) return;
        // The striker's own armour counts again: 60 given back to a soldier with Defense 20 costs
        // him 40.
        striker.BeAttack(gameObject, damage, true, false);
        if (!selfCharacterBase.IsDead()) BackWoundEffect.Play();
    }
}
