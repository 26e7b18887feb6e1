namespace ZoraVurEzororu;

/// <summary>Barracks that are built from now on work faster.</summary>
public class GenerateSoldierSpeedUpSkill : SkillBase
{
    public override void Attack()
    {
        base.Attack();
        raises.barracksGenerateCharacterSpeedUp += atk / 3;
        Destroy(gameObject);
    }
}
