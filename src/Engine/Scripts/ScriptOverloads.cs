/*
 * Picks a method at each call by scoring the arguments on the stack against the inputs of every
 * overload. Call asks the instance Fit for each method's score, which in turn rates argument by
 * argument with the static Fit and NumberFit. The winner is compiled through ScriptBinder when
 * first chosen and kept in calls; if all score 0, Refusal writes the error.
 */
using System.Reflection;
using static Engine.LuaLibrary;

namespace Engine;

/// <summary>Several methods of one name. Each call takes the one that fits its arguments best, by number and kind.</summary>
sealed class ScriptOverloads(MethodBase[] methods, int first)
{
    readonly struct Input(ParameterInfo parameter)
    {
        public readonly Type type = parameter.ParameterType.IsByRef ? parameter.ParameterType.GetElementType() : parameter.ParameterType;
        public readonly bool optional = parameter.HasDefaultValue, rest = ScriptBinder.IsRest(parameter);
    }

    /// <summary>
    /// Out parameters take no slot, so they are left out here. That keeps input k of a method at
    /// stack slot first + k.
    /// </summary>
    readonly Input[][] inputs = methods.Select(m => m.GetParameters().Where(p => !p.IsOut).Select(p => new Input(p)).ToArray()).ToArray();
    readonly ScriptCallback[] calls = new ScriptCallback[methods.Length];

    public string name => methods[0].DeclaringType.FullName + "." + methods[0].Name;

    public int Call(ScriptState state)
    {
        // With first = 2 and a top of 4 there are 3 arguments. The count is negative when even the
        // object is missing, which is why Refusal raises it to 0.
        int count = state.top - first + 1, best = -1, bestFit = 0;
        for (int i = 0; i < methods.Length; i++)
        {
            int fit = Fit(state, inputs[i], count);
            // Only a better score replaces the best, so on a tie the earlier method in the array
            // wins.
            if (fit > bestFit) (best, bestFit) = (i, fit);
        }
        if (best < 0) throw new ScriptException(Refusal(state, count));
        return (calls[best] ??= ScriptBinder.Compile(methods[best], first))(state);
    }

    string Refusal(ScriptState state, int count)
    {
        string got = string.Join(", ", Enumerable.Range(first, Math.Max(count, 0)).Select(i =>
            state.runtime.ObjectAt(state.pointer, i) is { } o ? ScriptNames.Of(o.GetType()) : TypeName(lua_type(state.pointer, i))));
        return "No form of " + name + " takes (" + got + "); there are: " + string.Join("; ", methods.Select(ScriptNames.Of));
    }

    /// <summary>0 when it cannot be called so; else more for a closer match. The weakest argument counts first.</summary>
    int Fit(ScriptState state, Input[] wanted, int count)
    {
        bool rest = wanted is [.., { rest: true }];
        if (count > wanted.Length && !rest) return 0;
        int weakest = 10, sum = 0;
        for (int i = 0; i < wanted.Length; i++)
        {
            int fit;
            // A rest never rates above 2, so a form that names its parameters is preferred. Only
            // the first value of the rest is checked, and an object there gets 2 without a look at
            // its type.
            if (wanted[i].rest) fit = i < count && lua_type(state.pointer, first + i) != Userdata ? Math.Min(2, Fit(state, first + i, wanted[i].type.GetElementType())) : 2;
            else if (i >= count) fit = wanted[i].optional ? 4 : 0;
            else fit = wanted[i].optional && state.IsNothing(first + i) ? 4 : Fit(state, first + i, wanted[i].type);
            if (fit == 0) return 0;
            weakest = Math.Min(weakest, fit);
            sum += fit;
        }
        // For (3, "a"), the form (int, string) rates 9 and 9, giving 9018, while (double, object)
        // rates 7 and 3, giving 3010. The sum decides only between equal weakest fits, as long as
        // it stays below 1000. A form without inputs gets 10000.
        return weakest * 1000 + sum;
    }

    static int Fit(ScriptState state, int index, Type type)
    {
        switch (lua_type(state.pointer, index))
        {
            case Nil:
                // Nil can stand for false, for a null reference or for an empty nullable, but for
                // no other struct.
                return type == typeof(bool) || !type.IsValueType || Nullable.GetUnderlyingType(type) is not null ? 5 : 0;
            case Truth:
                return type == typeof(bool) ? 9 : type == typeof(object) ? 3 : 0;
            case Number or Cdata:
                double value = lua_tonumber(state.pointer, index);
                return NumberFit(Nullable.GetUnderlyingType(type) ?? type, value, value == Math.Floor(value));
            case Text:
                return type == typeof(string) ? 9 : type == typeof(byte[]) ? 7 : type == typeof(char) ? 5 : type == typeof(object) ? 3 : 0;
            case Table:
                return type == typeof(ScriptTable) ? 9 : type.IsArray || type.IsGenericType ? 6 : type == typeof(object) ? 3 : type.IsInterface ? 2 : 0;
            case Function:
                return type == typeof(ScriptFunction) ? 9 : type.IsSubclassOf(typeof(MulticastDelegate)) ? 6 : type == typeof(object) ? 3 : 0;
        }
        object found = state.runtime.ObjectAt(state.pointer, index);
        return found is null || !type.IsInstanceOfType(found) ? 0 : type == found.GetType() ? 9 : type == typeof(object) ? 3 : type.IsInterface ? 6 : 7;
    }

    /// <summary>
    /// 3 prefers int (9), 3000000000 does not survive the cast to int and prefers long (8), and 2.5
    /// prefers double (9). Enums are asked for first because their type code is that of the number
    /// beneath. Text rates 1, a last resort.
    /// </summary>
    static int NumberFit(Type type, double value, bool whole) => type.IsEnum ? 6 : Type.GetTypeCode(type) switch
    {
        TypeCode.Int32 => value == (int)value ? 9 : 4,
        TypeCode.Int64 => whole ? 8 : 4,
        TypeCode.Double => whole ? 7 : 9,
        TypeCode.Single => whole ? 7 : 8,
        TypeCode.UInt32 or TypeCode.UInt64 or TypeCode.Int16 or TypeCode.UInt16 or TypeCode.Byte or TypeCode.SByte => whole ? 6 : 4,
        TypeCode.Decimal => 5,
        TypeCode.String => 1,
        _ => type == typeof(object) ? 3 : 0,
    };
}
