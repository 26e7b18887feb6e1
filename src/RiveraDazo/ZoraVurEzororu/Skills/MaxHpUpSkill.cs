/*
 * Adds atk to the maximum life raise that all soldiers share.
 */
namespace ZoraVurEzororu;

public class MaxHpUpSkill : RaiseSkill
{
    protected override void Raise() => raises.allCharacterAttributesHeighten.MaxHp += atk;
}
