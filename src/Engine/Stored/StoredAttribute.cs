namespace Engine;

/// <summary>
/// Marks a private field that templates, copies and record JSON store, like every public field. A name here is the one
/// that content files use.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute(string name = null) : Attribute
{
    public string Name { get; } = name;
}
