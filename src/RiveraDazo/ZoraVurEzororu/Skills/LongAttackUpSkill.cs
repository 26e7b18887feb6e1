/*
 * Adds atk to the attack raise of long-range soldiers alone.
 */
namespace ZoraVurEzororu;

public class LongAttackUpSkill : RaiseSkill
{
    protected override void Raise() => raises.longCharacterAttributesHeighten.ATK += atk;
}
