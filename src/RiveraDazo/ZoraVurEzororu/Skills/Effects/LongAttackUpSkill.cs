/*
 * Adds atk to the attack raise kept for long-range soldiers, then destroys the skill object.
 */
namespace ZoraVurEzororu;

/// <summary>Who shoots strikes harder.</summary>
public class LongAttackUpSkill : SkillBase
{
    public override void Attack()
    {
        base.Attack();
        raises.longCharacterAttributesHeighten.ATK += atk;
        Destroy(gameObject);
    }
}
