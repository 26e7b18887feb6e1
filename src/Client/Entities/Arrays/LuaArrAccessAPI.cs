/// <summary>Lets scripts share the arrays of their tables with native code. They call <see cref="Init"/> first.</summary>
public static class LuaArrAccessAPI
{
    const string PinFunction = "lua_safe_pin_bind";

    public static bool IsLuajit;

    public static void Init(bool isLuajit) => IsLuajit = isLuajit;

    public static LuaArrAccess CreateLuaShareAccess() => IsLuajit ? new LuaJitArrAccess() : new LuaArrAccess64();

    /// <summary>Gives scripts the global function that joins a table to its access object.</summary>
    public static void RegisterPinFunc(ScriptRuntime scripts)
    {
        try { scripts.SetGlobal(PinFunction, Pin); }
        catch (ScriptException e) { throw new Exception("Setting the global " + PinFunction + " failed: " + e.Message, e); }
    }

    static int Pin(ScriptState state)
    {
        nint table = state.Address(1);
        var access = (LuaArrAccess)state.ObjectAt(2);
        if (table == 0 || !state.IsTable(1)) return 0;
        if (access is null) throw new ArgumentException(PinFunction + ": argument 2 must be a LuaArrAccess");
        access.OnPin(table);
        return 0;
    }
}
