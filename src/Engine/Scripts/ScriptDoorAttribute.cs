namespace Engine;

/// <summary>
/// On an interface: when scripts call its methods on an object, static methods of the same names run in their place. They
/// take the object first and lead on to it.
/// </summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class ScriptDoorAttribute(Type door) : Attribute
{
    public Type door { get; } = door;
}
