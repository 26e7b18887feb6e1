/*
 * Sends a call by name to the components of one object, of the objects Search.Below gathers, or of
 * an object and its parents. Each way goes through To, which skips inactive objects, has Find
 * choose a method for each component and Invoke run it. If nobody answered and an answer was
 * required, an error is logged.
 */
using System.Reflection;

namespace Engine;

/// <summary>Calls methods of components by name, whatever their visibility. Without a given argument, defaults fill in.</summary>
static class CallByName
{
    static readonly Dictionary<(Type, string, bool), MethodInfo> known = new();

    public static void Here(GameObject o, string method, object argument, bool required)
    {
        if (!To(o, method, argument) && required) Missing(o, method);
    }

    public static void Below(GameObject o, string method, object argument, bool required)
    {
        bool any = false;
        var objects = new List<Transform>();
        Search.Below(o, false, objects);
        // The operator does not short-circuit, so the remaining objects are called even after one
        // has answered.
        foreach (Transform t in objects) any |= To(t.holder, method, argument);
        if (!any && required) Missing(o, method);
    }

    public static void Upwards(GameObject o, string method, object argument, bool required)
    {
        bool any = false;
        for (Transform t = o.transform; t is not null; t = t._parent) any |= To(t.holder, method, argument);
        if (!any && required) Missing(o, method);
    }

    static void Missing(GameObject o, string method) => Log.Error("Nobody on '" + o.name + "' answers a call of '" + method + "'", o);

    static bool To(GameObject o, string method, object argument)
    {
        if (!o.activeInHierarchy) return false;
        bool any = false;
        // A called method may add or remove components, so the loop runs over a copy, and each
        // component is checked for destruction just before its turn.
        foreach (Component part in o.parts.ToArray())
        {
            if (part.destroyed || Find(part.GetType(), method, argument is not null) is not { } found) continue;
            any = true;
            Invoke(part, found, argument);
        }
        return any;
    }

    public static void Invoke(Component part, MethodInfo method, object argument)
    {
        PlayScope before = PlayScope.current;
        PlayScope.current = part.owner;
        try
        {
            ParameterInfo[] wanted = method.GetParameters();
            // A method without parameters drops the argument. Otherwise a missing one becomes the
            // declared default, or null, which reflection turns into zero for a value type.
            object[] given = wanted.Length == 0 ? null : [argument ?? (wanted[0].HasDefaultValue ? wanted[0].DefaultValue : null)];
            object result = method.Invoke(part, BindingFlags.DoNotWrapExceptions, null, given, null);
            // A method that returns an enumerator has not run its body yet; it is handed to the
            // component as a task.
            if (result is System.Collections.IEnumerator steps) part.StartTask(steps);
        }
        catch (Exception e) { Log.Exception(e, part); }
        finally { PlayScope.current = before; }
    }

    /// <summary>The method that takes at most one argument; with an argument at hand the one that wants it comes first.</summary>
    public static MethodInfo Find(Type type, string name, bool withArgument)
    {
        if (known.TryGetValue((type, name, withArgument), out MethodInfo found)) return found;
        MethodInfo other = null;
        // Goes class by class from the most derived, because reflection does not list a base
        // class's private methods on a derived type. Methods declared by Component itself are not
        // found.
        for (Type t = type; t is not null && t != typeof(Component) && found is null; t = t.BaseType)
            foreach (MethodInfo method in t.GetMethods(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.DeclaredOnly))
            {
                int count = method.GetParameters().Length;
                if (method.Name != name || count > 1 || method.IsGenericMethod) continue;
                // A fitting parameter count wins even from a base class: without an argument,
                // Hit() in the base beats Hit(int) in the derived class. Otherwise the first
                // misfit met is used.
                if (count == 1 == withArgument) { found = method; break; }
                other ??= method;
            }
        return known[(type, name, withArgument)] = found ?? other;
    }
}
