namespace ZoraVurEzororu;

/// <summary>Squads that set out meanwhile march and strike faster. Kept: they stay so.</summary>
public class StuntSkill : TimedSkill
{
    public override void Attack()
    {
        base.Attack();
        HelpForAWhile(more =>
        {
            raises.allCharacterAttributesHeighten.AtkInterval -= more;
            raises.allCharacterAttributesHeighten.MoveSpeed += more;
        });
    }
}
