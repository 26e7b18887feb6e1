/// <summary>Where an entity's data lies.</summary>
public struct EntityItem
{
    /// <summary>The slot in its chunk; for a free item the next free one.</summary>
    public int arrayIndex;
    public int version;
    public int chunkIndex;

    /// <summary>The kind: 0 GPU animator, 1 skinned mesh, 2 sprite.</summary>
    public int archetype;
}
