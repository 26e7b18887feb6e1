namespace Ostrel.Battle;

/// <summary>Which place of a stage serves which position.</summary>
[ScriptSlots]
public class BattleLayoutDescriptor : Component
{
    public int[] nodeMap = new int[12];
    public string descriptor;
}
