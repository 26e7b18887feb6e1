/// <summary>An object with the key under which scripts ask for it.</summary>
[Serializable, ScriptSlots]
public class GameLuaObjectData
{
    public string key;

    /// <summary>Any engine object: a component or an asset, too.</summary>
    public EngineObject gameObject;
}
