using System.Reflection;

namespace Engine;

/// <summary>
/// Stands in for the phone that the framework was written for. Code asks it by class, method and field name; C# classes
/// marked <see cref="PhoneClassAttribute"/> answer. Calls run on the calling thread, whichever it is.
/// </summary>
public static partial class Phone
{
    /// <summary>The class whose static field "currentActivity" leads to everything else.</summary>
    public const string PlayerClass = "engine.Player";

    static readonly Dictionary<string, Type> classes = new();
    static readonly List<(FieldInfo field, object value)> firstValues = new();

    /// <summary>Full names of all classes that answer, in alphabetic order.</summary>
    public static string[] classNames
    {
        get { lock (classes) return classes.Keys.Order(StringComparer.Ordinal).ToArray(); }
    }

    /// <summary>Adds every marked class of an assembly.</summary>
    public static void Register(Assembly assembly)
    {
        foreach (Type type in assembly.GetTypes())
            if (type.IsDefined(typeof(PhoneClassAttribute))) Register(type);
    }

    public static void Register(Type type)
    {
        string name = type.GetCustomAttribute<PhoneClassAttribute>()?.Name ?? throw new ArgumentException(type.FullName + " is not marked with [PhoneClass(\"its.name\")]");
        lock (classes)
        {
            if (classes.TryGetValue(name, out Type other) && other != type) throw new ArgumentException(type.FullName + " and " + other.FullName + " both answer for " + name);
            if (other is not null) return;
            classes[name] = type;
            // Written by callers as the phone's own would be, and put back for the next host.
            foreach (FieldInfo field in type.GetFields(BindingFlags.Public | BindingFlags.Static))
                if (!field.IsLiteral && !field.IsInitOnly) firstValues.Add((field, field.GetValue(null)));
        }
    }

    internal static Type Find(string name)
    {
        lock (classes)
            return classes.TryGetValue(name ?? "", out Type type) ? type : throw new PhoneException("The phone has no class '" + name + "'");
    }

    internal static string NameOf(Type type) => type.GetCustomAttribute<PhoneClassAttribute>()?.Name ?? type.Name;

    internal static void Reset()
    {
        lock (classes)
        {
            foreach ((FieldInfo field, object value) in firstValues) field.SetValue(null, value);
            firstValues.Clear();
            classes.Clear();
        }
        ResetAnswers();
    }
}
