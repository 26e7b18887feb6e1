namespace Ostrel.Base;

/// <summary>A copy that a category has seen.</summary>
[ScriptSlots]
public class GameObjectInfo
{
    /// <summary>When it came from its pool, in real seconds since the start.</summary>
    public float time;
    public string assetbundleName, assetName;
    public EngineObject gameObject;
    public string orgObjName;
}
