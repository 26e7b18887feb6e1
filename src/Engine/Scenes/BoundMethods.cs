/*
 * Turns a name and an optional argument into a method call on an engine object. Call looks up the
 * method by target type, name and argument type, and asks Candidates only the first time. It then
 * fits a whole number to the parameter and runs the method in the play scope of the target's
 * owner, logging what it throws.
 */
using System.Reflection;

namespace Engine;

/// <summary>Finds what a bound call means: a public method or the setter of a public property, with at most one argument.</summary>
public static class BoundMethods
{
    static readonly Dictionary<(Type, string, bool, Type), MethodInfo> known = new();

    /// <summary>All methods of this name that take this argument; a sound template leaves exactly one.</summary>
    public static MethodInfo[] Candidates(Type type, string name, bool hasArgument, Type argument)
    {
        IEnumerable<MethodInfo> methods = type.GetMethods(BindingFlags.Public | BindingFlags.Instance)
            .Where(m => (m.Name == name || m.Name == "set_" + name) && !m.IsGenericMethod && m.GetParameters().Length == (hasArgument ? 1 : 0));
        if (hasArgument) methods = methods.Where(m => Takes(m.GetParameters()[0].ParameterType, argument));
        MethodInfo[] found = methods.ToArray();
        // One exact match beats those that merely accept the argument: for an int, Set(int) wins
        // over Set(float). A null argument has no type, so it matches nothing exactly.
        MethodInfo[] exact = found.Where(m => hasArgument && m.GetParameters()[0].ParameterType == argument).ToArray();
        return exact.Length == 1 ? exact : found;
    }

    static bool Takes(Type wanted, Type given) =>
        given is null ? !wanted.IsValueType
        : wanted.IsAssignableFrom(given) || (given == typeof(int) && (wanted == typeof(float) || wanted == typeof(long) || wanted.IsEnum));

    internal static void Call(EngineObject target, string name, bool hasArgument, object argument)
    {
        Type type = target.GetType(), given = argument?.GetType();
        if (!known.TryGetValue((type, name, hasArgument, given), out MethodInfo method))
        {
            MethodInfo[] found = Candidates(type, name, hasArgument, given);
            // A failed search is kept as null too, so repeated calls log the error again without
            // searching again.
            known[(type, name, hasArgument, given)] = method = found.Length > 0 ? found[0] : null;
        }
        if (method is null)
        {
            Log.Error(type.FullName + " on '" + target.name + "' has no public method '" + name + "' that takes " + (hasArgument ? given?.Name ?? "a reference" : "nothing"), target);
            return;
        }
        if (hasArgument)
        {
            Type wanted = method.GetParameters()[0].ParameterType;
            // Convert.ChangeType cannot produce an enum from a number, so enums take their own
            // path.
            if (argument is int number && wanted != typeof(int)) argument = wanted.IsEnum ? Enum.ToObject(wanted, number) : Convert.ChangeType(number, wanted);
        }
        PlayScope before = PlayScope.current;
        PlayScope.current = target.owner;
        // The method's own exception arrives unwrapped and ends here, so an event goes on to its
        // next bound call.
        try { method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, hasArgument ? [argument] : null, null); }
        catch (Exception e) { Log.Exception(e, target); }
        finally { PlayScope.current = before; }
    }
}
