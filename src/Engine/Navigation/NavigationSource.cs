namespace Engine;

/// <summary>Marks a mesh as ground for surfaces that take marked ones only.</summary>
public sealed class NavigationSource : Component
{
    public Mesh mesh;

    public override void OnEnable() => Navigation.sources.Add(this);
    public override void OnDisable() => Navigation.sources.Remove(this);
}
