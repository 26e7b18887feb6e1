/// <summary>Lets scripts share the arrays of their tables with native code. They call <see cref="Init"/> first.</summary>
public static class LuaArrAccessAPI
{
    const string PinFunction = "lua_safe_pin_bind";

    public static bool IsLuajit;

    public static void Init(bool isLuajit) => IsLuajit = isLuajit;

    public static LuaArrAccess CreateLuaShareAccess() => IsLuajit ? new LuaJitArrAccess() : new LuaArrAccess64();

    /// <summary>Pinned tables by number. They are the scripts': nothing here keeps them alive.</summary>
    static readonly Dictionary<int, WeakReference<LuaArrAccess>> pinned = new();

    static int lastNumber;
    static Func<int> hold;
    static Action release;
    static Func<int, bool> lives;

    /// <summary>Waits for all jobs that may be at work on tables. Called before one is let go.</summary>
    public static Action beforeRelease;

    /// <summary>Gives scripts the global function that joins a table to its access object.</summary>
    public static void RegisterPinFunc(ScriptRuntime scripts)
    {
        try { scripts.SetGlobal(PinFunction, Pin); }
        catch (ScriptException e) { throw new Exception("Setting the global " + PinFunction + " failed: " + e.Message, e); }
        object[] functions = scripts.Run($$"""
            local pin, tables, held = {{PinFunction}}, setmetatable({}, {__mode = 'v'}), nil
            function {{PinFunction}}(t, access)
              local number = pin(t, access)
              if number then tables[number] = t end
            end
            return function()
              local count = 0
              held = {}
              for number, t in pairs(tables) do held[number] = t  count = count + 1 end
              return count
            end, function() held = nil end, function(number) return tables[number] ~= nil end
            """, PinFunction);
        (hold, release, lives) = (((ScriptFunction)functions[0]).As<Func<int>>(), ((ScriptFunction)functions[1]).As<Action>(), ((ScriptFunction)functions[2]).As<Func<int, bool>>());
        pinned.Clear();
        Host.ended += () => (hold, release, lives, beforeRelease) = (null, null, null, null);
    }

    /// <summary>Keeps all pinned tables alive until <see cref="ReleaseTables"/>, since jobs are about to use them. Those that are gone already let go.</summary>
    public static void HoldTables()
    {
        if (hold is null || pinned.Count == 0 || hold() == pinned.Count) return;
        foreach ((int number, WeakReference<LuaArrAccess> one) in pinned.ToArray())
        {
            if (lives(number)) continue;
            pinned.Remove(number);
            if (one.TryGetTarget(out LuaArrAccess access) && access.tableNumber == number) access.OnGC();
        }
    }

    public static void ReleaseTables() => release?.Invoke();

    static int Pin(ScriptState state)
    {
        nint table = state.Address(1);
        var access = (LuaArrAccess)state.ObjectAt(2);
        if (table == 0 || !state.IsTable(1)) return 0;
        if (access is null) throw new ArgumentException(PinFunction + ": argument 2 must be a LuaArrAccess");
        access.OnPin(table);
        access.tableNumber = ++lastNumber;
        pinned[lastNumber] = new(access);
        state.PushNumber(lastNumber);
        return 1;
    }
}
