namespace Engine;

/// <summary>Lets an element stand aside from the group above it.</summary>
public interface ILayoutIgnorer
{
    bool ignoreLayout { get; }
}
