namespace Engine;

/// <summary>A script table held by native code. Given back to a script it is that same table.</summary>
public sealed class ScriptTable : ScriptReference
{
    internal ScriptTable(ScriptRuntime runtime, nint state, int index) : base(runtime, state, index) { }

    /// <summary>How many items stand at 1 and up.</summary>
    public int length
    {
        get
        {
            ScriptCall call = runtime.Begin(this);
            try { return (int)LuaLibrary.lua_objlen(call.state.pointer, -1); }
            finally { call.End(); }
        }
    }

    /// <summary>A field; the type's default (for delegates: null) when it is nil.</summary>
    /// <param name="key">A text or a number.</param>
    public T Get<T>(object key)
    {
        ScriptCall call = runtime.Begin(runtime.getter);
        try
        {
            Push(call.state.pointer);
            call.Push(key);
            call.Run(1);
            return call.Result<T>(0);
        }
        finally { call.End(); }
    }

    /// <summary>Sets a field; null removes it.</summary>
    public void Set<T>(object key, T value)
    {
        ScriptCall call = runtime.Begin(runtime.setter);
        try
        {
            Push(call.state.pointer);
            call.Push(key);
            call.Push(value);
            call.Run(0);
        }
        finally { call.End(); }
    }

    /// <summary>A value by path: "a.b.c" walks nested tables. A missing step gives the type's default and no error.</summary>
    public T Find<T>(string path)
    {
        if (!path.Contains('.')) return Get<T>(path);
        ScriptCall call = runtime.Begin(runtime.finder);
        try
        {
            Push(call.state.pointer);
            call.Push(path);
            call.Run(1);
            return call.Result<T>(0);
        }
        finally { call.End(); }
    }

    /// <summary>The items at 1 and up, until the first nil.</summary>
    public IEnumerable<T> Items<T>()
    {
        for (int i = 1, n = length; i <= n; i++) yield return Get<T>(i);
    }

    /// <summary>All keys, in no fixed order.</summary>
    public object[] Keys()
    {
        ScriptCall call = runtime.Begin(runtime.lister);
        try
        {
            Push(call.state.pointer);
            call.Run(1);
            return call.Result<object[]>(0);
        }
        finally { call.End(); }
    }

    public void SetMetatable(ScriptTable metatable)
    {
        ScriptCall call = runtime.Begin(this);
        try
        {
            if (metatable is null) call.state.PushNil();
            else metatable.Push(call.state.pointer);
            LuaLibrary.lua_setmetatable(call.state.pointer, -2);
        }
        finally { call.End(); }
    }
}
