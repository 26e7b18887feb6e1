/*
 * Adds atk to the attack raise of melee soldiers alone.
 */
namespace ZoraVurEzororu;

public class MeleeAttackUpSkill : RaiseSkill
{
    protected override void Raise() => raises.meleeCharacterAttributesHeighten.ATK += atk;
}
