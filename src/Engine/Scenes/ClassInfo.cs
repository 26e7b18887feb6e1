/*
 * Examines a component class by reflection once and keeps the result for later questions. Of is
 * the way in: it makes the record under a lock on first use and returns the same one afterwards.
 * The constructor compares the class's public methods with the callbacks found on Component, which
 * fills both the class's own flags and the shared ones behind AnyHas.
 */
using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>What the engine finds out once about a component class: its order, what it needs, which callbacks it has.</summary>
sealed class ClassInfo
{
    static readonly Dictionary<Type, ClassInfo> known = new();
    static readonly Dictionary<MethodInfo, Callback> callbacks = FindCallbacks();

    public readonly Type type;
    public readonly int order;
    public readonly Type[] requires;
    public readonly bool hostService;
    public readonly bool hasUpdates;
    public readonly StoredType stored;
    /// <summary>
    /// Both arrays are indexed by the enum's value but sized by its number of names, so the values
    /// must run from 0 without gaps.
    /// </summary>
    static readonly bool[] anyHas = new bool[Enum.GetValues<Callback>().Length];
    readonly bool[] has = new bool[Enum.GetValues<Callback>().Length];
    readonly Func<Component> make;

    ClassInfo(Type type)
    {
        this.type = type;
        order = type.GetCustomAttributes<ClassOrderAttribute>(true).FirstOrDefault()?.Order ?? 0;
        stored = StoredType.Of(type);
        hostService = type.IsDefined(typeof(HostServiceAttribute), true);
        var needed = new List<Type>();
        foreach (RequiresAttribute attribute in type.GetCustomAttributes<RequiresAttribute>(true)) needed.AddRange(attribute.Types);
        requires = needed.ToArray();
        // An override leads back to Component's declaration through its base definition. A method
        // that merely hides one of the same name does not, and so does not count as a callback.
        foreach (MethodInfo method in type.GetMethods(BindingFlags.Public | BindingFlags.Instance))
            if (method.IsVirtual && method.DeclaringType != typeof(Component) && callbacks.TryGetValue(method.GetBaseDefinition(), out Callback callback))
                has[(int)callback] = anyHas[(int)callback] = true;
        hasUpdates = Has(Callback.FixedUpdate) || Has(Callback.Update) || Has(Callback.LateUpdate);
        // Compiled once, so that later instances need no reflection. It stays null for classes
        // that cannot be made, and Make then throws.
        if (!type.IsAbstract && !type.ContainsGenericParameters && type.GetConstructor(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance, Type.EmptyTypes) is { } constructor)
            make = Expression.Lambda<Func<Component>>(Expression.New(constructor)).Compile();
    }

    static Dictionary<MethodInfo, Callback> FindCallbacks()
    {
        var found = new Dictionary<MethodInfo, Callback>();
        // Each name in the enum must be that of exactly one public method of Component. With none,
        // the null key throws; with overloads, the lookup does.
        foreach (Callback callback in Enum.GetValues<Callback>())
            found[typeof(Component).GetMethod(callback.ToString())] = callback;
        return found;
    }

    public static ClassInfo Of(Type type)
    {
        lock (known)
        {
            if (!known.TryGetValue(type, out ClassInfo info)) known[type] = info = new ClassInfo(type);
            return info;
        }
    }

    public bool Has(Callback callback) => has[(int)callback];

    /// <summary>Whether any class that was ever used has it. Without one, nobody need be asked.</summary>
    public static bool AnyHas(Callback callback) => anyHas[(int)callback];

    public Component Make() => make is null
        ? throw new ArgumentException(type.FullName + " cannot be added to an object: it must be a concrete component class with a constructor without arguments")
        : make();
}
