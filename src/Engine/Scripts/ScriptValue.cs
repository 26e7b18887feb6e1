/*
 * Converts between values on the script stack and native ones. Read<T> settles numbers, truth
 * values and enums by the static type, then takes a native object that already fits, and leaves
 * the rest to ReadOther, which goes by the script type and the wanted type together. Push<T>
 * mirrors this and hands other types to PushObject, which looks at the value itself. Whole numbers
 * beyond 2^53 travel through the runtime's 64-bit values. A value that does not fit raises the
 * error built by Wrong.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using static Engine.LuaLibrary;

namespace Engine;

/// <summary>Turns values of scripts into native ones and back. docs/scripts.md has the table of what becomes what.</summary>
static partial class ScriptValue
{
    /// <summary>Above this a plain number is no longer exact.</summary>
    const long LastExact = 1L << 53;

    /// <summary>
    /// The result is boxed so that one signature serves all types.
    /// </summary>
    delegate object Reader(ScriptState state, int index);

    /// <summary>
    /// Shared by all runtimes. The delegates hold no runtime, as the state comes in with each call.
    /// </summary>
    static readonly ConcurrentDictionary<Type, Reader> readers = new();

    /// <summary>Reads a value whose type is known only at run time.</summary>
    public static object Read(ScriptState state, int index, Type type) =>
        readers.GetOrAdd(type, static t => typeof(ScriptValue).GetMethod(nameof(ReadBoxed), BindingFlags.Static | BindingFlags.NonPublic)
            .MakeGenericMethod(t).CreateDelegate<Reader>())(state, index);

    /// <summary>
    /// Has a name of its own because GetMethod would find the name Read ambiguous.
    /// </summary>
    static object ReadBoxed<T>(ScriptState state, int index) => Read<T>(state, index);

    // The tests of T cost nothing: they are settled when the method is compiled for a value type.
    public static T Read<T>(ScriptState state, int index)
    {
        if (typeof(T) == typeof(double)) return Same<double, T>(ReadNumber(state, index));
        if (typeof(T) == typeof(float)) return Same<float, T>((float)ReadNumber(state, index));
        // Follows Lua's truth and never fails: nil, false and an absent value are false, while 0
        // and an empty text are true.
        if (typeof(T) == typeof(bool)) return Same<bool, T>(lua_toboolean(state.pointer, index) != 0);
        // By way of long, so that 4294967295 and -1 are the same 32 bits.
        if (typeof(T) == typeof(int)) return Same<int, T>((int)(long)ReadNumber(state, index));
        if (typeof(T) == typeof(uint)) return Same<uint, T>((uint)(long)ReadNumber(state, index));
        // The narrower types keep the low bits: 70000 read as short is 70000 - 65536 = 4464.
        if (typeof(T) == typeof(short)) return Same<short, T>((short)(long)ReadNumber(state, index));
        if (typeof(T) == typeof(ushort)) return Same<ushort, T>((ushort)(long)ReadNumber(state, index));
        if (typeof(T) == typeof(byte)) return Same<byte, T>((byte)(long)ReadNumber(state, index));
        if (typeof(T) == typeof(sbyte)) return Same<sbyte, T>((sbyte)(long)ReadNumber(state, index));
        // Both types share the same 64 bits, so one reader serves them.
        if (typeof(T) == typeof(long) || typeof(T) == typeof(ulong)) return Same<long, T>(ReadLong(state, index));
        if (typeof(T) == typeof(decimal)) return Same<decimal, T>((decimal)ReadNumber(state, index));
        if (typeof(T).IsEnum) return ReadEnum<T>(state, index);

        // Comes before any conversion, so a native object handed to a script returns as the same
        // object.
        if (state.runtime.ObjectAt(state.pointer, index) is T found) return found;
        return (T)ReadOther(state, index, typeof(T));
    }

    /// <summary>
    /// Chooses by the static type, which spares boxing. An object or a nullable goes to PushObject,
    /// where an empty nullable has become null and pushes nil.
    /// </summary>
    public static void Push<T>(ScriptState state, T value)
    {
        if (typeof(T) == typeof(double)) lua_pushnumber(state.pointer, Same<T, double>(value));
        else if (typeof(T) == typeof(float)) lua_pushnumber(state.pointer, Same<T, float>(value));
        else if (typeof(T) == typeof(bool)) lua_pushboolean(state.pointer, Same<T, bool>(value) ? 1 : 0);
        else if (typeof(T) == typeof(int)) lua_pushnumber(state.pointer, Same<T, int>(value));
        else if (typeof(T) == typeof(uint)) lua_pushnumber(state.pointer, Same<T, uint>(value));
        else if (typeof(T) == typeof(short)) lua_pushnumber(state.pointer, Same<T, short>(value));
        else if (typeof(T) == typeof(ushort)) lua_pushnumber(state.pointer, Same<T, ushort>(value));
        else if (typeof(T) == typeof(byte)) lua_pushnumber(state.pointer, Same<T, byte>(value));
        else if (typeof(T) == typeof(sbyte)) lua_pushnumber(state.pointer, Same<T, sbyte>(value));
        else if (typeof(T) == typeof(long)) PushLong(state, Same<T, long>(value));
        else if (typeof(T) == typeof(ulong)) PushUnsigned(state, Same<T, ulong>(value));
        else if (typeof(T).IsEnum) PushEnum(state, value);
        else PushObject(state, value);
    }

    public static void PushObject(ScriptState state, object value)
    {
        // Goes by the runtime type. Bytes and chars become script texts and enums become numbers;
        // only what no case names is pushed as a native object.
        switch (value)
        {
            case null: lua_pushnil(state.pointer); break;
            case string text: state.PushText(text); break;
            case byte[] bytes: state.PushBytes(bytes); break;
            case ScriptReference reference: state.runtime.PushReference(state.pointer, reference); break;
            case bool b: Push(state, b); break;
            case int n: Push(state, n); break;
            case double n: Push(state, n); break;
            case float n: Push(state, n); break;
            case long n: PushLong(state, n); break;
            case ulong n: PushUnsigned(state, n); break;
            case char c: state.PushText(c.ToString()); break;
            case Enum e: PushLong(state, EnumNumber(e)); break;
            case uint or short or ushort or byte or sbyte or decimal: lua_pushnumber(state.pointer, Convert.ToDouble(value)); break;
            default: state.runtime.PushObject(state.pointer, value); break;
        }
    }

    public static T[] ReadRest<T>(ScriptState state, int index)
    {
        // Counts from index to the top, so index must be positive: with index 3 and top 5 there
        // are 3 values.
        int count = state.top - index + 1;
        if (count <= 0) return [];
        // A single array of the right type is passed on as the whole rest, as C# does for params,
        // and is not copied.
        if (count == 1 && state.runtime.ObjectAt(state.pointer, index) is T[] whole) return whole;
        var rest = new T[count];
        for (int i = 0; i < count; i++) rest[i] = Read<T>(state, index + i);
        return rest;
    }

    /// <summary>The struct object on which a member is called, as the script holds it.</summary>
    public static object ReadStruct(ScriptState state, Type type) =>
        state.runtime.ObjectAt(state.pointer, 1) is { } found && found.GetType() == type ? found : throw Wrong(state, 1, ScriptNames.Of(type));

    /// <summary>
    /// Reinterprets the bits without converting, so both types must have the same size. Callers
    /// test T first.
    /// </summary>
    static T2 Same<T1, T2>(T1 value) => Unsafe.As<T1, T2>(ref value);

    static double ReadNumber(ScriptState state, int index)
    {
        // As in Lua itself, a text that is a number counts as one. Everything else gives 0.
        double number = lua_tonumber(state.pointer, index);
        // lua_tonumber gives 0 both for a real zero and for a failure, so only a 0 needs the
        // closer look. NaN differs from 0 and is returned as it is.
        return number != 0 ? number : ReadZero(state, index);
    }

    /// <summary>
    /// Sorts out what a 0 meant: a 64-bit value is read in full, the text "0.0" is a true zero, and
    /// "abc" raises an error.
    /// </summary>
    static double ReadZero(ScriptState state, int index) => lua_type(state.pointer, index) switch
    {
        Number => 0,
        Cdata => ReadLong(state, index),
        Text when double.TryParse(Bytes(state.pointer, index), out double zero) => zero,
        _ => throw Wrong(state, index, "a number"),
    };

    /// <summary>
    /// Accepts numbers and 64-bit values only; unlike ReadNumber it takes no text.
    /// </summary>
    static long ReadLong(ScriptState state, int index)
    {
        int type = lua_type(state.pointer, index);
        if (type == Number)
        {
            double number = lua_tonumber(state.pointer, index);
            // From 2^63 up the number fits only ulong, so it is converted that way and its bits
            // are kept: 2^63 becomes long.MinValue, which a ulong reader sees as 2^63 again.
            return number >= long.MaxValue ? (long)(ulong)number : (long)number;
        }
        if (type == Cdata && state.runtime.TryReadLong(state.pointer, index, out long value, out _)) return value;
        throw Wrong(state, index, "a number");
    }

    static void PushLong(ScriptState state, long value)
    {
        // A double would round 2^53 + 1 to 2^53, so anything beyond the limit goes as a 64-bit
        // value.
        if (value is >= -LastExact and <= LastExact) lua_pushnumber(state.pointer, value);
        else state.runtime.PushLong(state.pointer, value, false);
    }

    static void PushUnsigned(ScriptState state, ulong value)
    {
        // The cast keeps the bits, and the flag true tells the runtime that they are unsigned.
        if (value <= LastExact) lua_pushnumber(state.pointer, value);
        else state.runtime.PushLong(state.pointer, (long)value, true);
    }

    /// <summary>
    /// An enum smaller than 64 bits takes only its low bytes: 257 read as a byte enum is 1.
    /// </summary>
    static T ReadEnum<T>(ScriptState state, int index)
    {
        long value = ReadLong(state, index);
        return Unsafe.As<long, T>(ref value);  // Little-endian: the low bytes stand first.
    }

    /// <summary>
    /// Reads exactly as many bytes as the enum has and widens them with their sign, so -1 in an
    /// sbyte enum stays -1. Reading a long from a smaller enum would take in bytes beyond it.
    /// </summary>
    static void PushEnum<T>(ScriptState state, T value) => PushLong(state, Type.GetTypeCode(typeof(T)) switch
    {
        TypeCode.Int32 => Unsafe.As<T, int>(ref value),
        TypeCode.UInt32 => Unsafe.As<T, uint>(ref value),
        TypeCode.Byte => Unsafe.As<T, byte>(ref value),
        TypeCode.SByte => Unsafe.As<T, sbyte>(ref value),
        TypeCode.Int16 => Unsafe.As<T, short>(ref value),
        TypeCode.UInt16 => Unsafe.As<T, ushort>(ref value),
        _ => Unsafe.As<T, long>(ref value),
    });

    /// <summary>
    /// Convert.ToInt64 throws for unsigned values above long.MaxValue, so those keep their bits:
    /// ulong.MaxValue becomes -1.
    /// </summary>
    static long EnumNumber(Enum e) =>
        e.GetTypeCode() == TypeCode.UInt64 ? (long)Convert.ToUInt64(e) : Convert.ToInt64(e);

    /// <summary>
    /// Builds the error but leaves throwing to the caller. It names the native type for an object
    /// and the script type for anything else.
    /// </summary>
    static ScriptException Wrong(ScriptState state, int index, string wanted)
    {
        object found = state.runtime.ObjectAt(state.pointer, index);
        string got = found is null ? TypeName(lua_type(state.pointer, index)) : ScriptNames.Of(found.GetType());
        return new ScriptException("wanted " + wanted + ", got " + got) { argument = index };
    }

    /// <summary>Everything but numbers, truth values and objects that fit already.</summary>
    static object ReadOther(ScriptState state, int index, Type type)
    {
        nint l = state.pointer;
        // Must come before the switch, where nil is refused for value types, nullables included.
        if (Nullable.GetUnderlyingType(type) is { } inner) return lua_type(l, index) <= Nil ? null : Read(state, index, inner);
        switch (lua_type(l, index))
        {
            // Here -1 means a position above the top, so an omitted argument reads as null. Value
            // types fall through to the error.
            case -1 or Nil when !type.IsValueType:
                return null;
            // Plain bool, double and long never get here; these cases serve targets such as
            // object.
            case Truth when type.IsAssignableFrom(typeof(bool)):
                return lua_toboolean(l, index) != 0;
            case Number when type.IsAssignableFrom(typeof(double)):
                return lua_tonumber(l, index);
            case Number when type == typeof(string):
                // Leaves the number on the stack unchanged. ReadMap needs that, since lua_next
                // fails when its key has been turned into text.
                return lua_tonumber(l, index).ToString("G14");
            case Text when type == typeof(byte[]):
                return Bytes(l, index).ToArray();
            case Text when type.IsAssignableFrom(typeof(string)):
                return Encoding.UTF8.GetString(Bytes(l, index));
            // One UTF-16 unit is required, so "é" fits, while an emoji that takes two does not.
            case Text when type == typeof(char) && Encoding.UTF8.GetString(Bytes(l, index)) is { Length: 1 } text:
                return text[0];
            case Cdata when type.IsAssignableFrom(typeof(long)) && state.runtime.TryReadLong(l, index, out long value, out bool unsigned):
                // Each branch boxes its own type, so an unsigned value arrives as ulong.
                return unsigned ? (ulong)value : value;
            // Stands before ReadTable so that a target of object gets a reference to the table and
            // not a copy.
            case Table when type.IsAssignableFrom(typeof(ScriptTable)):
                return new ScriptTable(state.runtime, l, index);
            case Table when ReadTable(state, index, type) is { } made:
                return made;
            case Function when type.IsAssignableFrom(typeof(ScriptFunction)):
                return new ScriptFunction(state.runtime, l, index);
            // Delegate and MulticastDelegate have no signature to build from, and both are
            // excluded here.
            case Function when type.IsSubclassOf(typeof(Delegate)) && type != typeof(MulticastDelegate):
                return state.runtime.DelegateAt(state, index, type);
        }
        throw Wrong(state, index, ScriptNames.Of(type));
    }
}
