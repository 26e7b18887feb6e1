using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>One call into the scripts: holds the lock from its begin to its end and leaves the stack as it found it.</summary>
/// <remarks>On the stack stand the error handler, the function, then its arguments.</remarks>
struct ScriptCall(ScriptState state, int top)
{
    public readonly ScriptState state = state;

    public readonly void Push<T>(T value) => ScriptValue.Push(state, value);

    public readonly void PushAll(ReadOnlySpan<object> values)
    {
        state.runtime.Reserve(state.pointer, values.Length);
        foreach (object value in values) ScriptValue.PushObject(state, value);
    }

    /// <summary>Pushes the elements one by one; null has none.</summary>
    public readonly void PushArray(Array values)
    {
        if (values is null) return;
        state.runtime.Reserve(state.pointer, values.Length);
        foreach (object value in values) ScriptValue.PushObject(state, value);
    }

    /// <param name="results">How many are wanted; -1 for all.</param>
    public readonly void Run(int results)
    {
        int arguments = state.top - top - 2;
        state.Call(arguments, results, top + 1);
    }

    /// <summary>A result by its place, from 0. A missing one is the type's default.</summary>
    public readonly T Result<T>(int place)
    {
        int index = top + 2 + place;
        return state.IsNil(index) || index > state.top ? default : ScriptValue.Read<T>(state, index);
    }

    public readonly object Result(int place, Type type)
    {
        int index = top + 2 + place;
        if (type == typeof(void)) return null;
        if (index <= state.top && !state.IsNil(index)) return ScriptValue.Read(state, index, type);
        return type.IsValueType && Nullable.GetUnderlyingType(type) is null ? RuntimeHelpers.GetUninitializedObject(type) : null;
    }

    public readonly object[] Results()
    {
        int count = state.top - top - 1;
        if (count == 0) return [];
        var all = new object[count];
        for (int i = 0; i < count; i++) all[i] = Result<object>(i);
        return all;
    }

    public readonly void End()
    {
        LuaLibrary.lua_settop(state.pointer, top);
        state.runtime.Leave();
    }
}
