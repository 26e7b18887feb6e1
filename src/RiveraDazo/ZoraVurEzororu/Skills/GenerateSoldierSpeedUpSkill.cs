/*
 * Adds a third of atk to the barracks speed: 0.6 gives 0.2.
 */
namespace ZoraVurEzororu;

public class GenerateSoldierSpeedUpSkill : RaiseSkill
{
    protected override void Raise() => raises.barracksGenerateCharacterSpeedUp += atk / 3;
}
