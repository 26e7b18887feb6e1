namespace Ostrel.Battle;

/// <summary>What an actor's introduction says.</summary>
[ScriptSlots]
public class BattleBubbleData
{
    /// <summary>Without it the actor has no introduction.</summary>
    public bool valid;
    public string heroName;
    public int starLv;
    public string info1;
    public string info2;
    public string words;
    public int campID;
}
