namespace Ostrel.Battle;

/// <summary>The backgrounds there are.</summary>
[ScriptSlots]
public class BattleBackgroundDirectory : DataAsset
{
    public List<string> names = new();
}
