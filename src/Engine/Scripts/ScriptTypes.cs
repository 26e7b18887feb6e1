using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The native types that scripts reach by name, and what is added to them.</summary>
public static class ScriptTypes
{
    static readonly List<Type> extensions = new();
    static readonly HashSet<string> namespaces = new();
    static readonly HashSet<Assembly> assembliesSeen = new();

    /// <summary>
    /// Offers the public static methods of a class as methods of their first argument, in every runtime. A method of the
    /// object's own type wins. Call it before scripts run.
    /// </summary>
    public static void AddExtensions(Type type)
    {
        lock (extensions)
            if (!extensions.Contains(type)) extensions.Add(type);
    }

    internal static MethodInfo[] Extensions(Type type, string name)
    {
        lock (extensions)
            return extensions.SelectMany(e => e.GetMethods(BindingFlags.Public | BindingFlags.Static))
                .Where(m => m.Name == name && !m.IsGenericMethod && m.GetParameters() is [{ } first, ..] && first.ParameterType.IsAssignableFrom(type))
                .ToArray();
    }

    /// <summary>Those that were asked for: each new runtime asks for much the same ones, and an assembly that comes later cannot hide them.</summary>
    static readonly ConcurrentDictionary<string, Type> found = new();

    /// <summary>A type by namespace, name and nested names, all parted by dots. Of generic types: "Name`1", or just "Name".</summary>
    internal static Type Find(string path)
    {
        if (found.TryGetValue(path, out Type known)) return known;
        foreach (Assembly assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (assembly.GetType(path) is { } type) return found[path] = type;
        if (IsNamespace(path)) return null;
        for (int i = 1; i <= 4; i++)
            foreach (Assembly assembly in AppDomain.CurrentDomain.GetAssemblies())
                if (assembly.GetType(path + "`" + i) is { } type) return type;
        return null;
    }

    internal static bool IsNamespace(string path)
    {
        lock (namespaces)
        {
            foreach (Assembly assembly in AppDomain.CurrentDomain.GetAssemblies())
                if (assembliesSeen.Add(assembly) && !assembly.IsDynamic) Learn(assembly);
            return namespaces.Contains(path);
        }
    }

    static void Learn(Assembly assembly)
    {
        foreach (string space in Loadable(assembly).Select(t => t.Namespace).Where(n => n is not null).Distinct())
            for (int end = space.Length; end > 0; end = space.LastIndexOf('.', end - 1)) namespaces.Add(space[..end]);
    }

    static IEnumerable<Type> Loadable(Assembly assembly)
    {
        try { return assembly.GetTypes(); }
        catch (ReflectionTypeLoadException e) { return e.Types.Where(t => t is not null); }
    }
}
