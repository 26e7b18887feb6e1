/*
 * Carries out calls, constructions and field accesses that name their member as text, by
 * reflection on the answering type. Call and Make unwrap handles, let Choose pick an overload and
 * Converted fit the arguments to it, then hand the work to Phone.Run under its full name. Get and
 * Set look the field up first and take the same way through Phone.Run. A null target means the
 * static side, any other the instance side. No state is kept between calls.
 */
using System.Reflection;

namespace Engine;

/// <summary>Finds the members of answering classes. Names are case-sensitive; overloads go by count, then by type.</summary>
static class PhoneMembers
{
    const BindingFlags Fixed = BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy, Living = BindingFlags.Public | BindingFlags.Instance;

    public static object Call(Type type, object target, string name, object[] given, Type result)
    {
        // A lone null passed to a params parameter arrives as a null array, so it is read as one
        // null argument.
        object[] arguments = (given ?? [null]).Select(PhoneValues.Unwrap).ToArray();
        string full = (target is PhoneCallback callback ? callback.interfaceName : Phone.NameOf(type)) + "." + name;
        // Leaving out what PhoneCallback declares keeps its own Invoke from being called by name.
        MethodInfo[] named = type.GetMethods(target is null ? Fixed : Living)
            .Where(m => m.Name == name && m.DeclaringType != typeof(object) && m.DeclaringType != typeof(PhoneCallback) && !m.IsGenericMethod).ToArray();
        if (named.Length == 0) throw new PhoneException("The phone has no " + (target is null ? "static " : "") + "method " + full);
        MethodInfo best = (MethodInfo)Choose(named, arguments, full);
        // Without DoNotWrapExceptions, callers would catch a TargetInvocationException instead of
        // what the method threw.
        object value = Phone.Run(full, arguments, () => best.Invoke(target, BindingFlags.DoNotWrapExceptions, null, Converted(best, arguments, full), null));
        return result == typeof(void) ? null : PhoneValues.To(value, result, full);
    }

    public static object Make(string name, object[] given)
    {
        object[] arguments = (given ?? [null]).Select(PhoneValues.Unwrap).ToArray();
        Type type = Phone.Find(name);
        MethodBase best = Choose(type.GetConstructors(), arguments, name);
        return Phone.Run(name, arguments, () => ((ConstructorInfo)best).Invoke(BindingFlags.DoNotWrapExceptions, null, Converted(best, arguments, name), null));
    }

    /// <summary>
    /// Adds up Fit over the parameters; a single 0 rules the overload out. An int and a string
    /// score 4 on (int, string) but 3 on (long, string). Starting at -1 lets a method without
    /// parameters win with 0, and a tie keeps the earlier one.
    /// </summary>
    static MethodBase Choose(MethodBase[] named, object[] arguments, string full)
    {
        MethodBase best = null;
        int bestFit = -1;
        foreach (MethodBase method in named)
        {
            ParameterInfo[] wanted = method.GetParameters();
            if (wanted.Length != arguments.Length) continue;
            int fit = 0;
            for (int i = 0; i < wanted.Length && fit >= 0; i++)
                fit = PhoneValues.Fit(arguments[i], wanted[i].ParameterType) is > 0 and var one ? fit + one : -1;
            if (fit > bestFit) (best, bestFit) = (method, fit);
        }
        if (best is not null) return best;
        throw new PhoneException(full + " does not take (" + string.Join(", ", arguments.Select(static a => a?.GetType().Name ?? "nothing")) + "); it takes " +
            string.Join(" or ", named.Select(static m => "(" + string.Join(", ", m.GetParameters().Select(static p => p.ParameterType.Name)) + ")")));
    }

    static object[] Converted(MethodBase method, object[] arguments, string full)
    {
        ParameterInfo[] wanted = method.GetParameters();
        return arguments.Select((a, i) => a is null ? null : PhoneValues.To(a, wanted[i].ParameterType, full)).ToArray();
    }

    static FieldInfo Field(Type type, object target, string name) =>
        type.GetField(name, target is null ? Fixed : Living) ?? throw new PhoneException("The phone has no " + (target is null ? "static " : "") + "field " + Phone.NameOf(type) + "." + name);

    public static object Get(Type type, object target, string name, Type result)
    {
        FieldInfo field = Field(type, target, name);
        string full = Phone.NameOf(type) + "." + name;
        return PhoneValues.To(Phone.Run(full, [], () => field.GetValue(target)), result, full);
    }

    public static void Set(Type type, object target, string name, object value)
    {
        FieldInfo field = Field(type, target, name);
        string full = Phone.NameOf(type) + "." + name;
        // Fit is not asked here, so a long 5 goes into an int field, though an int parameter would
        // refuse it; a long too large for int throws.
        object converted = PhoneValues.To(PhoneValues.Unwrap(value), field.FieldType, full);
        Phone.Run(full, [converted], () => { field.SetValue(target, converted); return null; });
    }
}
