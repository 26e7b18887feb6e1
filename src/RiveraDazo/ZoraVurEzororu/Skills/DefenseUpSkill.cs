/*
 * Adds atk to the defence raise that all soldiers share.
 */
namespace ZoraVurEzororu;

public class DefenseUpSkill : RaiseSkill
{
    protected override void Raise() => raises.allCharacterAttributesHeighten.Defense += atk;
}
