namespace Ostrel.Battle;

/// <summary>For scripts: how far above an actor something floats while heroes are chosen.</summary>
[ScriptSlots]
public class BattleSelectHeroHud : Component
{
    public float headOffset = 1;
}
