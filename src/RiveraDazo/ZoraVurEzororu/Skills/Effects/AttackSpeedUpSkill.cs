/*
 * Takes atk off the shared attack interval and then removes itself, as the raise does not need the
 * object.
 */
namespace ZoraVurEzororu;

/// <summary>All strike more often.</summary>
public class AttackSpeedUpSkill : SkillBase
{
    public override void Attack()
    {
        base.Attack();
        Log.Info("攻速提升");
        raises.allCharacterAttributesHeighten.AtkInterval -= atk;
        Destroy(gameObject);
    }
}
