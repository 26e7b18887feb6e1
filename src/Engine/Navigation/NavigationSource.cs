namespace Engine;

/// <summary>Marks the mesh that its object draws as ground, for surfaces that take marked meshes only.</summary>
public sealed class NavigationSource : Component
{
    internal Mesh mesh => GetComponent<MeshRenderer>() is { } drawn ? drawn.sharedMesh : null;

    public override void OnEnable() => Navigation.sources.Add(this);
    public override void OnDisable() => Navigation.sources.Remove(this);
}
