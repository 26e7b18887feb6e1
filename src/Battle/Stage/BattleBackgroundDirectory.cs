namespace Ostrel.Battle;

/// <summary>The backgrounds there are.</summary>
[ScriptSlots]
public class BattleBackgroundDirectory : DataAsset
{
    public List<string> names = new();

    /// <summary>Any of them, or null. A replay may show another one.</summary>
    public string SelectBackround() => names.Count == 0 ? null : names[Chance.Range(0, names.Count)];
}
