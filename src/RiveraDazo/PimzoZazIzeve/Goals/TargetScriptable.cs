namespace ZAZIzeves.Scripts.Targets;

/// <summary>A kind of goal: what is to be collected, or cleared away.</summary>
public class TargetScriptable : DataAsset
{
    public bool showInEditor;
    public TargetActions action;

    /// <summary>What is left on the board counts, not what was destroyed.</summary>
    public bool countFromField;
    public Spritelist targetSprites = new();

    /// <summary>Counts items of this template.</summary>
    public GameObject prefab;
}
