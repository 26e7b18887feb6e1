using System.ComponentModel;
using System.Reflection;

namespace Engine;

/// <summary>
/// Gives every method of a class an override slot: a script can put a function there that runs in its place. The build
/// adds the slots (docs/scripts.md). On a generic method it asks for a slot that such methods do not get by themselves.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Method, Inherited = false)]
public sealed class ScriptSlotsAttribute : Attribute;

/// <summary>A filled override slot. Code that the build adds calls it; nothing else does.</summary>
[EditorBrowsable(EditorBrowsableState.Never)]
public sealed class ScriptSlot
{
    readonly ScriptFunction function;
    MethodBase method;

    internal ScriptSlot(ScriptFunction function) => this.function = function;

    internal ScriptRuntime runtime => function.runtime;

    /// <summary>Runs the script function in place of a method.</summary>
    /// <param name="arguments">The object, if there is one, then all parameters. New values of ref and out parameters are put back here.</param>
    /// <returns>The method's result; never null for a value type.</returns>
    public object Call(RuntimeMethodHandle handle, RuntimeTypeHandle type, object[] arguments)
    {
        MethodBase target = method ?? MethodBase.GetMethodFromHandle(handle, type);
        if (!target.IsGenericMethod) method = target;
        ParameterInfo[] parameters = target.GetParameters();
        Type result = (target as MethodInfo)?.ReturnType ?? typeof(void);
        int next = result == typeof(void) ? 0 : 1;

        ScriptCall call = runtime.Begin(function);
        try
        {
            call.PushArray(arguments);
            call.Run(-1);
            for (int i = 0, shift = arguments.Length - parameters.Length; i < parameters.Length; i++)
                if (parameters[i].ParameterType.IsByRef && !parameters[i].IsIn)
                    arguments[i + shift] = call.Result(next++, parameters[i].ParameterType.GetElementType());
            return call.Result(0, result);
        }
        finally { call.End(); }
    }

    /// <summary>How scripts read and fill the slot of this name, or null when it is not the name of one.</summary>
    internal static (ScriptMember getter, ScriptMember setter)? Find(Type type, string name)
    {
        if (!name.StartsWith("__Makeup", StringComparison.Ordinal) && !name.StartsWith("_c__Makeup", StringComparison.Ordinal)) return null;
        Type slots = type.GetNestedType("__Slots", BindingFlags.NonPublic);
        if (slots is { ContainsGenericParameters: true } && type.IsConstructedGenericType) slots = slots.MakeGenericType(type.GetGenericArguments());
        if (slots?.GetField(name) is not { } field) return null;
        string title = type.FullName + "." + name;
        return (new ScriptMember(title, s => { s.Push((field.GetValue(null) as ScriptSlot)?.function); return 1; }, 1),
            new ScriptMember(title, s => { s.runtime.FillSlot(field, s.Read<ScriptFunction>(2)); return 0; }, 2));
    }
}
