namespace ZoraVurEzororu;

/// <summary>Lets an arrow fly. It hits even who steps aside.</summary>
public class ArcherAttack : AttackBase
{
    /// <summary>The arrow leaves the bow here.</summary>
    public Transform arrowInitialPos;
    public GameObject arrow;

    /// <summary>The arrow that lies in the bow. Kept: nothing shows it.</summary>
    public GameObject arrowAnimation;
    public float fireArrowDelay;

    public override void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk)
    {
        if (IsNone(beAttack)) return;
        After(fireArrowDelay, () => Shoot(arrow, arrowInitialPos, Body(beAttack), 0.5f, 6, _ => Damage(beAttack, atk)));
    }
}
