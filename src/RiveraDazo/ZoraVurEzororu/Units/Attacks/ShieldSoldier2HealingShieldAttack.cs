/*
 * Each attack starts the plain blow and heals allies within radius by atk at once; without an
 * attacker it does nothing.
 */
namespace ZoraVurEzororu;

/// <summary>Strikes, and heals those around him.</summary>
public class ShieldSoldier2HealingShieldAttack : AttackBase
{
    public float radius = 2;

    public override void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk)
    {
        if (attacker == null) return;
        base.Attack(attacker, beAttack, atk);
        HealAround(attacker, radius, atk);
    }
}
