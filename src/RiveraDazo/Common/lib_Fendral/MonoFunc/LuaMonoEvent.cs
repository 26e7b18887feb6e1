namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>
/// Forwards the engine's calls to functions of the script object, which the scripts bind. Functions are looked up then, once;
/// those that are missing are passed over.
/// </summary>
[Requires(typeof(LuaMono))]
public abstract class LuaMonoEvent : Component
{
    protected ScriptTable luaComp;
    readonly Dictionary<string, Action<ScriptTable, object>> found = new();

    /// <summary>The script functions that it forwards to.</summary>
    protected abstract IEnumerable<string> functions { get; }

    public virtual void Bind(LuaMono luaMono)
    {
        luaComp = luaMono.luaComp ?? throw new InvalidOperationException("The script object of '" + luaMono.luaName + "' is not set yet");
        found.Clear();
        foreach (string name in functions)
            if (luaComp.Get<Action<ScriptTable, object>>(name) is { } run) found[name] = run;
    }

    protected void Tell(string name, object argument = null)
    {
        if (found.TryGetValue(name, out Action<ScriptTable, object> run)) run(luaComp, argument);
    }

    /// <summary>The same with a number in an object that is made once.</summary>
    protected void Tell<T>(string name, ObjWrap<T> held, T value)
    {
        held.obj = value;
        Tell(name, held);
    }
}
