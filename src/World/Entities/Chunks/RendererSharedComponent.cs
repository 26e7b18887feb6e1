namespace Entities;

/// <summary>What the meshes of a chunk have in common.</summary>
public struct RendererSharedComponent
{
    public Mesh mesh;

    /// <summary>One for each part of the mesh.</summary>
    public Material[] material;
    public int layer;
}
