namespace Ostrel.Battle;

/// <summary>One text that rises.</summary>
[ScriptSlots]
public class BattleFloatText
{
    public int uuid = -1;
}
