/*
 * Each attack starts the plain blow and heals allies within radius by atk at once, without waiting
 * for the blow to land.
 */
namespace ZoraVurEzororu;

/// <summary>Strikes, and heals those around him.</summary>
public class Cavalry2PaladinAttack : AttackBase
{
    public float radius;

    public override void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk)
    {
        base.Attack(attacker, beAttack, atk);
        HealAround(attacker, radius, atk);
    }
}
