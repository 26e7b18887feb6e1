using System.Collections;
using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>
/// The stored fields of a class, base class first, in declared order. Templates, copies, record JSON, tables and the
/// content checker all read this one list.
/// </summary>
public sealed class StoredType
{
    static readonly Dictionary<Type, StoredType> known = new();
    static readonly Dictionary<Type, StoredKind> kinds = new();

    readonly Dictionary<string, StoredField> byName = new();
    Action<object, object> copy;

    public Type type { get; }
    public IReadOnlyList<StoredField> fields { get; }

    StoredType(Type type)
    {
        this.type = type;
        var found = new List<StoredField>();
        var chain = new Stack<Type>();
        for (Type t = type; t is not null && t != typeof(object) && t != typeof(EngineObject) && t != typeof(ValueType); t = t.BaseType) chain.Push(t);
        foreach (Type t in chain)
            foreach (FieldInfo field in t.GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.DeclaredOnly).OrderBy(f => f.MetadataToken))
            {
                var mark = field.GetCustomAttribute<StoredAttribute>();
                if (field.IsInitOnly || field.IsDefined(typeof(NotStoredAttribute)) || (mark is null && !field.IsPublic)) continue;
                StoredKind kind = KindOf(field.FieldType);
                if (kind != StoredKind.None) found.Add(new StoredField(field, mark?.Name ?? field.Name, kind));
            }
        fields = found;
        foreach (StoredField field in found) byName[field.name] = field;
    }

    public static StoredType Of(Type type)
    {
        lock (known)
        {
            if (!known.TryGetValue(type, out StoredType stored)) known[type] = stored = new StoredType(type);
            return stored;
        }
    }

    /// <summary>The field that content files call so, or null. Where a class hides a field of its base, its own.</summary>
    public StoredField Find(string name) => byName.GetValueOrDefault(name);

    public static StoredKind KindOf(Type type)
    {
        lock (kinds)
        {
            if (kinds.TryGetValue(type, out StoredKind kind)) return kind;
            kinds[type] = StoredKind.Record; // A record that holds itself ends here.
            return kinds[type] = Judge(type);
        }
    }

    static StoredKind Judge(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type == typeof(string)) return type == typeof(IntPtr) || type == typeof(UIntPtr) ? StoredKind.None : StoredKind.Plain;
        if (typeof(EngineObject).IsAssignableFrom(type)) return StoredKind.Reference;
        if (ElementOf(type) is { } element) return KindOf(element) is StoredKind.None or StoredKind.List ? StoredKind.None : StoredKind.List;
        if (type.IsPointer || type.IsByRefLike || type.IsInterface || type == typeof(object) || typeof(Delegate).IsAssignableFrom(type) || (typeof(IDictionary).IsAssignableFrom(type) && !typeof(IStoredHooks).IsAssignableFrom(type))) return StoredKind.None;
        if (type.IsValueType)
        {
            if (Nullable.GetUnderlyingType(type) is not null) return StoredKind.None;
            bool plain = type.GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance).All(f => KindOf(f.FieldType) == StoredKind.Plain);
            return plain ? StoredKind.Plain : StoredKind.Record;
        }
#pragma warning disable SYSLIB0050 // Only the mark is read; nothing goes through the old formatters.
        return type.IsSerializable && !type.IsAbstract && type.GetConstructor(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance, Type.EmptyTypes) is not null
            ? StoredKind.Record
            : StoredKind.None;
#pragma warning restore SYSLIB0050
    }

    /// <summary>What an array or a <c>List</c> holds, or null for all other types.</summary>
    public static Type ElementOf(Type type)
    {
        if (type.IsArray && type.GetArrayRank() == 1) return type.GetElementType();
        return type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;
    }

    public static object Make(Type type) => Activator.CreateInstance(type, nonPublic: true);

    /// <summary>Gives texts, lists and records that are still null their empty value, as content readers promise.</summary>
    public void FillMissing(object target) => FillMissing(target, 0);

    void FillMissing(object target, int depth)
    {
        foreach (StoredField field in fields)
        {
            if (field.kind is StoredKind.Reference || (field.kind == StoredKind.Plain && field.type != typeof(string))) continue;
            object value = field.Get(target);
            if (value is null)
            {
                // A record may hold its own kind: a few levels are there, and the rest stays null.
                if (field.kind == StoredKind.Record && depth > 5) continue;
                value = field.type == typeof(string) ? "" : field.type.IsArray ? Array.CreateInstance(field.type.GetElementType(), 0) : Make(field.type);
                field.Set(target, value);
            }
            if (field.kind != StoredKind.Record) continue;
            Of(field.type).FillMissing(value, depth + 1);
            if (field.type.IsValueType) field.Set(target, value);
        }
    }

    /// <summary>Copies all stored fields between two objects of this class; references go through the present copy.</summary>
    internal void CopyFields(object from, object to) => (copy ??= CompileCopy())(from, to);

    Action<object, object> CompileCopy()
    {
        ParameterExpression from = Expression.Parameter(typeof(object)), to = Expression.Parameter(typeof(object));
        // Unboxed in place, so that a struct's own fields are written.
        Expression a = type.IsValueType ? Expression.Unbox(from, type) : Expression.Convert(from, type);
        Expression b = type.IsValueType ? Expression.Unbox(to, type) : Expression.Convert(to, type);
        var steps = new List<Expression>();
        foreach (StoredField field in fields)
        {
            Expression value = Expression.Field(a, field.info);
            if (field.kind == StoredKind.Reference)
                value = Expression.Convert(Expression.Call(typeof(Copier), nameof(Copier.Map), null, value), field.type);
            else if (field.kind != StoredKind.Plain)
                value = Expression.Convert(Expression.Call(typeof(Copier), nameof(Copier.CopyValue), null, Expression.Convert(value, typeof(object))), field.type);
            steps.Add(Expression.Assign(Expression.Field(b, field.info), value));
        }
        steps.Add(Expression.Empty());
        return Expression.Lambda<Action<object, object>>(Expression.Block(steps), from, to).Compile();
    }
}
