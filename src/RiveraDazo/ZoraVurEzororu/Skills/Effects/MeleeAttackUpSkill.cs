namespace ZoraVurEzororu;

/// <summary>Who fights hand to hand strikes harder.</summary>
public class MeleeAttackUpSkill : SkillBase
{
    public override void Attack()
    {
        base.Attack();
        raises.meleeCharacterAttributesHeighten.ATK += atk;
        Destroy(gameObject);
    }
}
