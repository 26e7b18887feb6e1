namespace Engine;

/// <summary>
/// Holds a script value for native code. Each one is a reference of its own: <see cref="Dispose"/> gives back this one
/// only. Two that hold the same value are equal.
/// </summary>
public abstract class ScriptReference : IDisposable, IEquatable<ScriptReference>
{
    readonly nint pointer;
    internal int key;

    public ScriptRuntime runtime { get; }

    private protected ScriptReference(ScriptRuntime runtime, nint state, int index)
    {
        this.runtime = runtime;
        pointer = LuaLibrary.lua_topointer(state, index);
        LuaLibrary.lua_pushvalue(state, index);
        key = LuaLibrary.luaL_ref(state, LuaLibrary.Registry);
    }

    ~ScriptReference() => runtime?.Drop(key);

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        runtime.Release(key);
        key = 0;
    }

    internal void Push(nint state)
    {
        if (key == 0) throw new ObjectDisposedException(GetType().Name, "This script value was released already");
        LuaLibrary.lua_rawgeti(state, LuaLibrary.Registry, key);
    }

    public bool Equals(ScriptReference other) =>
        ReferenceEquals(this, other) || (other is not null && other.pointer == pointer && other.runtime == runtime && key != 0 && other.key != 0);

    public sealed override bool Equals(object other) => Equals(other as ScriptReference);
    public sealed override int GetHashCode() => pointer.GetHashCode();
    public static bool operator ==(ScriptReference a, ScriptReference b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(ScriptReference a, ScriptReference b) => !(a == b);
    public override string ToString() => GetType().Name + " 0x" + pointer.ToString("x");
}
