/*
 * Shortens the shared attack interval by atk, so a larger atk means faster strikes.
 */
namespace ZoraVurEzororu;

public class AttackSpeedUpSkill : RaiseSkill
{
    protected override void Raise()
    {
        Log.Info("攻速提升");
        raises.allCharacterAttributesHeighten.AtkInterval -= atk;
    }
}
