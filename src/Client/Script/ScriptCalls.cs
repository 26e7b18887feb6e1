namespace Ostrel.Script;

/// <summary>Looks up the functions that components call by name.</summary>
static class ScriptCalls
{
    static readonly HashSet<string> told = new();

    /// <summary>A function by path, or null. Anything else that stands there counts as no function, with one warning.</summary>
    public static T Function<T>(this ScriptTable table, string path) where T : Delegate
    {
        object found = table?.Find<object>(path);
        if (found is ScriptFunction function)
            using (function) return function.As<T>();
        if (found is not null && told.Add(path)) Log.Warning("The scripts have '" + path + "', but it is no function, so it is not called");
        return null;
    }

    /// <summary>
    /// Calls a function by name for a component: in static mode one of the global table named so, with the component; else
    /// one of the component's own table, with that table first.
    /// </summary>
    public static void Call(Component part, string function, bool isStatic, ScriptTable globals, string module, ScriptTable own)
    {
        if (isStatic)
        {
            using var functions = globals?.Get<object>(module ?? "") as ScriptTable;
            if (functions.Function<Action<Component>>(function) is { } run)
            {
                run(part);
                return;
            }
        }
        else if (own is null) return;
        else if (own.Function<Action<ScriptTable, Component>>(function) is { } run)
        {
            run(own, part);
            return;
        }
        Log.Warning("luaTable未实现函数:" + function, part);
    }
}
