/*
 * Adds atk to the marching speed raise that all soldiers share.
 */
namespace ZoraVurEzororu;

public class MoveSpeedUpSkill : RaiseSkill
{
    protected override void Raise() => raises.allCharacterAttributesHeighten.MoveSpeed += atk;
}
