/*
 * Adds atk to the shared raise of marching speed, then destroys the skill object.
 */
namespace ZoraVurEzororu;

/// <summary>All march faster.</summary>
public class MoveSpeedUpSkill : SkillBase
{
    public override void Attack()
    {
        base.Attack();
        raises.allCharacterAttributesHeighten.MoveSpeed += atk;
        Destroy(gameObject);
    }
}
