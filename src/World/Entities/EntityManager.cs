using Entities;

/// <summary>The drawn things that live as plain data beside the scene, in dense chunks that jobs can read.</summary>
public partial class EntityManager
{
    const int FirstCapacity = 8;
    const int Animator = 0, SkinMesh = 1, Sprite = 2;

    public EntityIndexer entityIndexer = new();

    /// <summary>Puts a new one behind the others of its chunk.</summary>
    Entity Append(Chunk chunk, int chunkIndex, int archetype)
    {
        Entity entity = entityIndexer.CreateEntity(chunk.count, chunkIndex, archetype);
        if (chunk.count == chunk.capacity) chunk.SetCapacity(Math.Max(FirstCapacity, chunk.count * 2));
        chunk.entities[chunk.count] = entity;
        chunk.Push();
        return entity;
    }

    /// <summary>Does nothing for a name that is no longer valid.</summary>
    public void DestoryEntity(Entity e)
    {
        if (!entityIndexer.IsValid(e)) return;
        EntityItem item = entityIndexer.GetItem(e);
        Chunk chunk = item.archetype switch { Animator => animationChunk, SkinMesh => skinMeshChunkList[item.chunkIndex], _ => spriteMeshChunkList[item.chunkIndex] };
        entityIndexer.DestroyEntity(e);
        if (item.arrayIndex < chunk.count - 1) entityIndexer.UpdateIndex(chunk.entities[chunk.count - 1], item.arrayIndex);
        chunk.RemoveAtSwapBack(item.arrayIndex);
        if (item.archetype == Sprite && chunk.count == 0) FreeSpriteChunk(item.chunkIndex);
    }

    public void Dispose()
    {
        Jobs.CompleteAll();
        entityIndexer.Dispose();
        animationChunk.Dispose();
        skinMeshChunkList.ForEach(static c => c.Dispose());
        spriteMeshChunkList.ForEach(static c => c.Dispose());
        skinMeshChunkList.Clear();
        spriteMeshChunkList.Clear();
        skinMeshToChunkIndex.Clear();
        spriteMeshToChunkIndex.Clear();
        emptySpriteChunks.Clear();
    }
}
