namespace Ostrel.Battle;

/// <summary>The stages there are.</summary>
[ScriptSlots]
public class BattleLayoutDirectory : DataAsset
{
    public string directory;
    public List<string> names = new();
    public List<string> bossNames = new();
    public string defaultName;
}
