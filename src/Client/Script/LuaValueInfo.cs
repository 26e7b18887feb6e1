/// <summary>One member of an object, as a script debugger shows it.</summary>
[ScriptSlots]
public class LuaValueInfo
{
    public string name, valueType, valueStr;

    /// <summary>Whether the debugger can open the value further.</summary>
    public bool isValue;
}
