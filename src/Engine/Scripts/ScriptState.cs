using System.Runtime.CompilerServices;
using System.Text;
using static Engine.LuaLibrary;

namespace Engine;

/// <summary>
/// The raw script stack, for code that moves values itself. Positions count from 1 at the bottom and from -1 at the top.
/// No operation here raises a script error over native code.
/// </summary>
public readonly struct ScriptState(ScriptRuntime runtime, nint pointer)
{
    public readonly ScriptRuntime runtime = runtime;
    public readonly nint pointer = pointer;

    /// <summary>The number of values on the stack. Setting it drops values or fills up with nil.</summary>
    public int top
    {
        get => lua_gettop(pointer);
        set
        {
            runtime.Reserve(pointer, value - lua_gettop(pointer));
            lua_settop(pointer, value);
        }
    }

    public void Pop(int count) => lua_settop(pointer, -count - 1);

    public bool IsNil(int index) => lua_type(pointer, index) == Nil;

    /// <summary>Nil, or above the top.</summary>
    public bool IsNothing(int index) => lua_type(pointer, index) <= Nil;

    public bool IsTable(int index) => lua_type(pointer, index) == Table;
    public bool IsFunction(int index) => lua_type(pointer, index) == Function;

    /// <summary>The address of a table, function or object; 0 for plain values.</summary>
    public nint Address(int index) => lua_topointer(pointer, index);

    /// <summary>The native object at a position, or null when something else is there.</summary>
    public object ObjectAt(int index) => runtime.ObjectAt(pointer, index);

    /// <summary>A value as this type; a script error when it cannot be one.</summary>
    public T Read<T>(int index) => ScriptValue.Read<T>(this, index);

    public void Push<T>(T value) => ScriptValue.Push(this, value);
    public void PushNil() => lua_pushnil(pointer);
    public void PushNumber(double value) => lua_pushnumber(pointer, value);
    public void PushBoolean(bool value) => lua_pushboolean(pointer, value ? 1 : 0);
    public void PushNewTable() => lua_createtable(pointer, 0, 0);
    public void PushCopy(int index) => lua_pushvalue(pointer, index);
    public void PushFunction(string name, ScriptCallback function) => runtime.PushFunction(pointer, name, function, -1);

    /// <summary>Pushes a text as UTF-8 with its zeros; nil for null.</summary>
    public unsafe void PushText(string text)
    {
        if (text is null)
        {
            lua_pushnil(pointer);
            return;
        }
        int most = Encoding.UTF8.GetMaxByteCount(text.Length);
        if (most > 1024)
        {
            PushBytes(Encoding.UTF8.GetBytes(text));
            return;
        }
        Span<byte> bytes = stackalloc byte[most];
        PushBytes(bytes[..Encoding.UTF8.GetBytes(text, bytes)]);
    }

    public unsafe void PushBytes(ReadOnlySpan<byte> bytes)
    {
        byte none;
        fixed (byte* start = bytes) lua_pushlstring(pointer, start == null ? &none : start, (nuint)bytes.Length);
    }

    /// <summary>Pops a key and pushes what the table has there; nil when the lookup fails.</summary>
    public void GetField(int table)
    {
        table = Absolute(table);
        int key = lua_gettop(pointer);
        if (IsPlain(table))
        {
            lua_rawget(pointer, table);
            return;
        }
        runtime.getter.Push(pointer);
        lua_pushvalue(pointer, table);
        lua_pushvalue(pointer, key);
        if (!TryCall(2, 1, 0))
        {
            lua_pushnil(pointer);
            lua_replace(pointer, -2);
        }
        lua_replace(pointer, key);
    }

    /// <summary>Takes a key and, above it, a value, and sets them in the table. A failure is ignored.</summary>
    public void SetField(int table)
    {
        table = Absolute(table);
        int value = lua_gettop(pointer), key = value - 1;
        // A key that is nil or not a number raises, so only sure ones are set directly.
        bool sure = lua_type(pointer, key) is Text or Truth ||
            (lua_type(pointer, key) == Number && !double.IsNaN(lua_tonumber(pointer, key)));
        if (sure && IsPlain(table))
        {
            lua_rawset(pointer, table);
            return;
        }
        runtime.setter.Push(pointer);
        lua_pushvalue(pointer, table);
        lua_pushvalue(pointer, key);
        lua_pushvalue(pointer, value);
        TryCall(3, 0, 0);
        lua_settop(pointer, key - 1);
    }

    /// <summary>Pushes what adds a traceback to an error; its place is the last argument of <see cref="Call"/>.</summary>
    public void PushErrorHandler() => runtime.PushErrorHandler(pointer);

    /// <summary>Calls the function below its arguments. What fails is raised here, with the script's traceback.</summary>
    public void Call(int arguments, int results, int errorHandler)
    {
        if (!TryCall(arguments, results, errorHandler)) throw TakeError();
    }

    /// <summary>Like <see cref="Call"/>, but leaves the error on the stack and returns false.</summary>
    public bool TryCall(int arguments, int results, int errorHandler)
    {
        // Every way from native code into scripts leads through here. Without this an endless recursion ends the process.
        if (RuntimeHelpers.TryEnsureSufficientExecutionStack()) return lua_pcall(pointer, arguments, results, errorHandler) == 0;
        lua_settop(pointer, -arguments - 2);
        PushText("stack overflow: scripts and native code call each other without end");
        return false;
    }

    /// <summary>Takes the error that a failed call left on top.</summary>
    public ScriptException TakeError() => runtime.TakeError(pointer);

    int Absolute(int index) => index < 0 && index > Registry ? lua_gettop(pointer) + index + 1 : index;

    bool IsPlain(int table)
    {
        if (lua_type(pointer, table) != Table) return false;
        if (lua_getmetatable(pointer, table) == 0) return true;
        lua_settop(pointer, -2);
        return false;
    }
}
