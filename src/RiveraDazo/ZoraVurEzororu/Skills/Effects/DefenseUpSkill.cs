/*
 * Adds atk to the shared defence raise, which stays after the skill object is destroyed.
 */
namespace ZoraVurEzororu;

/// <summary>All are harder to hurt.</summary>
public class DefenseUpSkill : SkillBase
{
    public override void Attack()
    {
        base.Attack();
        raises.allCharacterAttributesHeighten.Defense += atk;
        Destroy(gameObject);
    }
}
