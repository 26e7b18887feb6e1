namespace Quenmoor;

/// <summary>One object as the memory report names it.</summary>
public record SceneObjectDetail(Type type)
{
    public string desc => "Type:" + type.Name;
}
