using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using static Engine.LuaLibrary;

namespace Engine;

public sealed unsafe partial class ScriptRuntime
{
    sealed record Native(ScriptRuntime runtime, ScriptCallback call, object name);

    // A closure keeps its place in this list. It is replaced when it grows, so reading needs no lock.
    static Native[] natives = new Native[256];
    static readonly Stack<int> freeNatives = new();
    static int nativeCount;

    readonly List<int> ownNatives = new();
    int handler, failure;
    internal ScriptFunction getter, setter, finder, lister;
    ScriptFunction wrapper, typeMaker, spaceMaker, longMaker, longReader, spreader;

    /// <summary>Pushes a native function. What it throws becomes an error at the line of the script that called it.</summary>
    /// <param name="name">A text or a method, shown when an argument is wrong.</param>
    /// <param name="arguments">How many it takes, if that is fixed and it returns one value at most; else -1.</param>
    internal void PushFunction(nint state, object name, ScriptCallback function, int arguments)
    {
        wrapper.Push(state);
        int place;
        lock (freeNatives)
        {
            if (!freeNatives.TryPop(out place)) place = nativeCount++;
            if (place == natives.Length) Array.Resize(ref natives, place * 2);
            natives[place] = new Native(this, function, name);
        }
        ownNatives.Add(place);
        lua_pushnumber(state, place);
        lua_pushcclosure(state, &Enter, 1);
        lua_pushnumber(state, arguments);
        if (lua_pcall(state, 2, 1, 0) != 0) throw TakeError(state);
    }

    internal void PushErrorHandler(nint state) => lua_rawgeti(state, Registry, handler);

    // Scripts call native code here. Nothing may be thrown out of it: the process would end.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Enter(nint state) => Dispatch(state);

    // A method of its own, because the compiler never comes back to improve one that native code enters.
    [MethodImpl(MethodImplOptions.NoInlining)]
    static int Dispatch(nint state)
    {
        Native native = natives[(int)lua_tonumber(state, Upvalue)];
        ScriptRuntime runtime = native.runtime;
        nint before = runtime.current;
        runtime.current = state;
        runtime.depth++;
        try { return native.call(new ScriptState(runtime, state)); }
        catch (Exception e) { return runtime.Fail(state, native.name, e); }
        finally
        {
            runtime.current = before;
            runtime.depth--;
        }
    }

    /// <summary>Returns the failure mark and the message; the Lua function around the native one raises it.</summary>
    int Fail(nint state, object name, Exception e)
    {
        // What sorts, or makes an object by its type, wraps the errors of the scripts that it calls.
        for (Exception inner = e; inner is not null; inner = inner.InnerException)
            if (inner is ScriptException) e = inner;
        string message = e switch
        {
            ScriptException { argument: > 0 } wrong => ScriptNames.Place(name, wrong.argument) + ": " + wrong.error,
            ScriptException script => script.error,
            _ => string.IsNullOrEmpty(e.Message) ? e.GetType().Name : e.Message,
        };
        lua_settop(state, 0);
        lua_rawgeti(state, Registry, failure);
        new ScriptState(this, state).PushText(message);
        return 2;
    }

    void FreeNatives()
    {
        lock (freeNatives)
            foreach (int place in ownNatives)
            {
                natives[place] = null;
                freeNatives.Push(place);
            }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int HasRoom(nint state)
    {
        lua_pushboolean(state, RuntimeHelpers.TryEnsureSufficientExecutionStack() ? 1 : 0);
        return 1;
    }

    void LoadHelpers()
    {
        Load(Encoding.UTF8.GetBytes(Helpers), "native");
        lua_pushcclosure(main, &HasRoom, 0);
        if (lua_pcall(main, 1, -1, 0) != 0) throw TakeError(main);
        int next = 1;
        int Key()
        {
            lua_pushvalue(main, next++);
            return luaL_ref(main, Registry);
        }
        ScriptFunction Function() => new(this, main, next++);
        (handler, failure) = (Key(), Key());
        (getter, setter, finder, lister) = (Function(), Function(), Function(), Function());
        (wrapper, typeMaker, spaceMaker, longMaker, longReader, spreader) = (Function(), Function(), Function(), Function(), Function(), Function());
        lua_settop(main, 0);
    }

    /// <summary>Pushes 64 bits that no plain number holds exactly.</summary>
    internal void PushLong(nint state, long value, bool unsigned)
    {
        longMaker.Push(state);
        lua_pushnumber(state, (int)(value >> 32));
        lua_pushnumber(state, (uint)value);
        lua_pushboolean(state, unsigned ? 1 : 0);
        if (lua_pcall(state, 3, 1, 0) != 0) throw TakeError(state);
    }

    internal bool TryReadLong(nint state, int index, out long value, out bool unsigned)
    {
        lua_pushvalue(state, index);
        longReader.Push(state);
        lua_insert(state, -2);
        if (lua_pcall(state, 1, 3, 0) != 0) throw TakeError(state);
        bool is64 = lua_type(state, -3) == Number;
        value = is64 ? (long)lua_tonumber(state, -3) << 32 | (uint)lua_tonumber(state, -2) : 0;
        unsigned = lua_toboolean(state, -1) != 0;
        lua_settop(state, -4);
        return is64;
    }
}
