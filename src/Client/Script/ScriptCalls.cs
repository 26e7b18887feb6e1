using System;
using System.Collections.Generic;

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
}
