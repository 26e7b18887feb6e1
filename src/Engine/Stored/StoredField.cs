/*
 * Ties a reflected field to the name and kind that StoredType has settled, so walkers like
 * FillMissing can read and write it on a given object.
 */
using System.Reflection;

namespace Engine;

/// <summary>One stored field of a class.</summary>
public sealed class StoredField
{
    readonly FieldInfo slot;

    internal StoredField(FieldInfo field, string name, StoredKind kind)
    {
        slot = field;
        this.name = name;
        this.kind = kind;
    }

    /// <summary>The name that content files use.</summary>
    public string name { get; }
    public StoredKind kind { get; }
    public Type type => slot.FieldType;
    public FieldInfo info => slot;

    public object Get(object target) => slot.GetValue(target);
    /// <summary>
    /// A struct target changes only in its box, so the caller must store that box back, as
    /// FillMissing does.
    /// </summary>
    public void Set(object target, object value) => slot.SetValue(target, value);
}
