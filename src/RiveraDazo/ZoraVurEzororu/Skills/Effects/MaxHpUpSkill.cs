/*
 * Adds atk to the shared raise of maximum life, then destroys the skill object.
 */
namespace ZoraVurEzororu;

/// <summary>All have more life.</summary>
public class MaxHpUpSkill : SkillBase
{
    public override void Attack()
    {
        base.Attack();
        raises.allCharacterAttributesHeighten.MaxHp += atk;
        Destroy(gameObject);
    }
}
