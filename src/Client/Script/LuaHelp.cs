using vusk.MiniGameBase;

/// <summary>Calls functions of the mini-games' scripts.</summary>
[ScriptSlots]
public static class LuaHelp
{
    /// <summary>Calls a function by path and returns all its results; null when no mini-game runs scripts.</summary>
    public static object[] Call(string funcName, object[] data)
    {
        if (MiniLuaManager.Instance == null)
        {
            Log.Error("GetFunction failed.. MiniLuaManager.Instance is null.");
            return null;
        }
        using ScriptFunction function = MiniLuaManager.Instance.GetLuaEnv().Global<ScriptFunction>(funcName)
            ?? throw new ScriptException(string.Format("LuaHelp GetFunction error= '{0}'", funcName));
        return function.Call(data ?? []);
    }
}
