/*
 * Resolves the name or key that a script uses on a native object, or on a type itself, to a fixed
 * value or a bound member. Find tries its sources in a fixed order and the first hit wins:
 * override slots, door methods, then fields, properties and nested types level by level, then
 * methods, extensions and items. Levels yields derived types before their bases, and both Find and
 * Methods rely on that to let newer members hide older ones. Operators lists the metamethods
 * separately. No result is kept in this class.
 */
using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>Finds the members of a type by the name that a script uses.</summary>
/// <param name="members">True for what its objects have, false for what the type itself has: statics, nested types.</param>
sealed class ScriptType(Type type, bool members)
{
    /// <summary>
    /// Lua answers a &gt; b by swapping the operands of __lt, so the greater-than operators need no
    /// entry. Equality is handled in Operators.
    /// </summary>
    static readonly (string native, string script)[] operators =
    [
        ("op_Addition", "__add"), ("op_Subtraction", "__sub"), ("op_Multiply", "__mul"), ("op_Division", "__div"), ("op_Modulus", "__mod"),
        ("op_UnaryNegation", "__unm"), ("op_LessThan", "__lt"), ("op_LessThanOrEqual", "__le"),
    ];

    /// <summary>
    /// DeclaredOnly keeps a lookup to one level, because Levels walks the base types itself.
    /// </summary>
    readonly BindingFlags flags = BindingFlags.Public | BindingFlags.DeclaredOnly | (members ? BindingFlags.Instance : BindingFlags.Static);

    /// <summary>What a name means: a "value" that stays, a way to "get" or "set", an "item" of a list or map, or "missing" with a message.</summary>
    public (string kind, object found) Find(object key, bool write)
    {
        if (key is not string name) return Item(key, write) is { } byKey ? ("item", byKey) : ("missing", type.FullName + " has no items");

        if (!members && ScriptSlot.Find(type, name) is { } slot) return write ? ("set", slot.setter) : ("get", slot.getter);

        if (members && !write && DoorMethods(name) is { Length: > 0 } door) return ("value", ScriptBinder.Bind(door, 1));

        foreach (Type level in Levels())
        {
            if (level.GetField(name, flags) is { } field)
            {
                if (field.IsLiteral && !write) return ("value", field.GetRawConstantValue());
                // Ends the search, so a settable base member of the same name is not reached.
                if (write && (field.IsLiteral || field.IsInitOnly)) return ("missing", type.FullName + "." + name + " cannot be set");
                return (write ? "set" : "get", ScriptBinder.Field(field, write));
            }
            // Indexers are passed over here and left to Item.
            if (level.GetProperties(flags).FirstOrDefault(p => p.Name == name && p.GetIndexParameters().Length == 0) is { } property)
            {
                // Without an argument these return only public accessors, so a property with a
                // private setter can be read but not set.
                MethodInfo accessor = write ? property.GetSetMethod() : property.GetGetMethod();
                if (accessor is null) return ("missing", type.FullName + "." + name + (write ? " cannot be set" : " cannot be read"));
                return (write ? "set" : "get", ScriptBinder.Bind([accessor], 2));
            }
            // Reflection gives a nested type of a generic one in its open form, so the outer
            // arguments are put in: "Enumerator" on List<int> becomes List<int>.Enumerator.
            if (!members && !write && level.GetNestedType(name, BindingFlags.Public) is { } nested)
                return ("value", nested.ContainsGenericParameters && type.IsConstructedGenericType ? nested.MakeGenericType(type.GetGenericArguments()) : nested);
        }
        if (!write)
        {
            // Overloads are gathered from the whole hierarchy, so this waits until no level has a
            // field or property of that name.
            MethodInfo[] methods = Methods(name);
            if (methods.Length > 0) return ("value", ScriptBinder.Bind(methods, members ? 2 : 1));
            if (members && ScriptTypes.Extensions(type, name) is { Length: > 0 } extensions) return ("value", ScriptBinder.Bind(extensions, 1));
        }
        // Items come last for text keys, so on a map "Count" means the property even when there is
        // an entry "Count".
        if (members && Item(name, write) is { } item) return ("item", item);
        // A type is also an object of class Type, so "FullName" works on it. The inner search has
        // members set and cannot come back here.
        if (!members && new ScriptType(typeof(Type), true).Find(name, write) is { kind: not "missing" } ofType) return ofType;
        return ("missing", type.FullName + " has no " + (members ? "" : "static ") + "member '" + name + "'");
    }

    /// <summary>The metamethods of the objects, or for a type its constructors.</summary>
    public IEnumerable<(string name, ScriptMember member)> Operators()
    {
        yield return ("__tostring", new ScriptMember("tostring", static s => Return(s, s.Read<object>(1)?.ToString()), 1));
        if (!members)
        {
            // Position 1 is the called type itself, so the value to turn into a delegate stands at
            // 2.
            if (type.IsSubclassOf(typeof(Delegate))) yield return ("__call", new ScriptMember(type.FullName, s => Return(s, ScriptRuntime.AsObject((Delegate)ScriptValue.Read(s, 2, type))), 2));
            else if (ScriptBinder.Constructors(type) is { } constructors) yield return ("__call", constructors);
            yield break;
        }
        if (typeof(Delegate).IsAssignableFrom(type)) yield return ("__call", ScriptBinder.Bind(Methods("Invoke"), 2));
        if (typeof(ICollection).IsAssignableFrom(type)) yield return ("__len", new ScriptMember("#", static s => Return(s, s.Read<ICollection>(1).Count), 1));
        // Two boxed structs are separate objects even with equal contents, so they are compared
        // with Equals.
        if (type.IsValueType) yield return ("__eq", new ScriptMember("==", static s => Return(s, Equals(s.Read<object>(1), s.Read<object>(2))), 2));
        foreach ((string native, string script) in operators)
        {
            // Filtering by name allows several overloads, such as a product with a number and one
            // with a vector; they are bound together.
            MethodInfo[] methods = type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy).Where(m => m.Name == native).ToArray();
            if (methods.Length > 0) yield return (script, ScriptBinder.Bind(methods, 1));
        }
    }

    static int Return<T>(ScriptState state, T value)
    {
        state.Push(value);
        return 1;
    }

    ScriptMember Item(object key, bool write)
    {
        if (!members) return null;
        if (type.IsArray) return key is double && type.GetArrayRank() == 1 ? ScriptBinder.ArrayItem(type, write) : null;
        // A text key fits only a string or object parameter, any other key all but string: "a"
        // picks this[string], 3 picks this[int], and this[object] takes both.
        MethodInfo[] accessors = Methods(write ? "set_Item" : "get_Item")
            .Where(m => m.GetParameters()[0].ParameterType is var t && (t == typeof(object) || (t == typeof(string)) == key is string)).ToArray();
        if (accessors.Length == 0) return null;
        // The indexer of a Dictionary throws on an absent key, so reading goes through TryGetValue
        // when there is exactly one.
        return !write && Methods("TryGetValue") is [{ } lookup] ? ScriptBinder.MapItem(lookup) : ScriptBinder.Bind(accessors, 2);
    }

    /// <summary>All overloads of a name; one that a derived class declares again hides the older one.</summary>
    MethodInfo[] Methods(string name)
    {
        var found = new List<MethodInfo>();
        // Derived levels come first, so the first method with given parameter types is the one
        // that stays.
        foreach (Type level in Levels())
            foreach (MethodInfo method in level.GetMethods(flags).Where(m => m.Name == name).SelectMany(Forms))
                if (ScriptBinder.CanBind(method) && !found.Any(f => SameArguments(f, method))) found.Add(method);
        return [.. found];
    }

    MethodInfo[] DoorMethods(string name) => type.GetInterfaces()
        .Where(i => i.GetMethod(name) is not null && i.IsDefined(typeof(ScriptDoorAttribute), false))
        .SelectMany(i => i.GetCustomAttribute<ScriptDoorAttribute>().door.GetMethods(BindingFlags.Public | BindingFlags.Static))
        .Where(m => m.Name == name).ToArray();

    /// <summary>
    /// A marked generic method yields one closed method for each listed type; others pass unchanged
    /// and are left to CanBind.
    /// </summary>
    static IEnumerable<MethodInfo> Forms(MethodInfo method) =>
        method.IsGenericMethod && method.GetCustomAttribute<ScriptFormsAttribute>() is { } forms ? forms.types.Select(t => method.MakeGenericMethod(t)) : [method];

    /// <summary>
    /// Return types do not count, so a redeclared method with another result still hides the older
    /// one.
    /// </summary>
    static bool SameArguments(MethodInfo a, MethodInfo b) =>
        a.GetParameters().Select(p => p.ParameterType).SequenceEqual(b.GetParameters().Select(p => p.ParameterType));

    // Interfaces come last: they show members that a class implements without a public name.
    IEnumerable<Type> Levels()
    {
        for (Type level = type; level is not null; level = level.BaseType) yield return level;
        if (members)
            foreach (Type level in type.GetInterfaces()) yield return level;
    }
}
