/// <summary>The same as <see cref="GameLuaObjectData"/>, for the component that mini-game scripts are bound to.</summary>
[Serializable, ScriptSlots]
public class GameLuaObjectData_3
{
    public string key;
    public EngineObject gameObject;
}
