/*
 * Sorts skinned meshes and sprites into chunks by key and gives each new entity a slot there. The
 * Create methods find or make the chunk, take a slot with Append, add the transform, and leave the
 * remaining arrays to the Update methods. Entities hold the index of their chunk, so chunks keep
 * their place in the lists until Dispose. A sprite chunk that runs empty goes to the next new key
 * instead.
 */
using Entities;

public partial class EntityManager
{
    public readonly List<SkinMeshChunk> skinMeshChunkList = new();
    public readonly List<SpriteMeshChunk> spriteMeshChunkList = new();

    readonly Dictionary<int, int> skinMeshToChunkIndex = new();
    readonly Dictionary<(int material, int transform), int> spriteMeshToChunkIndex = new();
    /// <summary>
    /// Chunks without sprites, whose keys are already gone from spriteMeshToChunkIndex.
    /// </summary>
    readonly Stack<int> emptySpriteChunks = new();

    /// <param name="hash">Names what the meshes of the chunk have in common.</param>
    /// <param name="mesh">What is drawn.</param>
    /// <param name="materials">One for each part of the mesh.</param>
    /// <param name="layer">Where cameras look for it.</param>
    public int CreateSkinMeshChunkIndex(int hash, Mesh mesh, Material[] materials, int layer)
    {
        // For a known hash the mesh, materials and layer passed in are ignored; those of the first
        // call stay.
        if (skinMeshToChunkIndex.TryGetValue(hash, out int index)) return index;
        skinMeshChunkList.Add(new SkinMeshChunk { rendererSharedComponent = new RendererSharedComponent { mesh = mesh, material = materials, layer = layer } });
        return skinMeshToChunkIndex[hash] = skinMeshChunkList.Count - 1;
    }

    public Entity CreateSkinMeshEntity(int hash, Entity animatorEntity, Transform transform, Mesh mesh, Material[] materials, int layer)
    {
        int index = CreateSkinMeshChunkIndex(hash, mesh, materials, layer);
        Entity entity = Append(skinMeshChunkList[index], index, SkinMesh);
        // Append has just taken the last slot, so the transform gets the same index as the entity.
        // RemoveAtSwapBack relies on the two staying in step.
        skinMeshChunkList[index].transformAccessArray.Add(transform);
        UpdateSkinMeshEntityData(entity, animatorEntity, transform, mesh.bounds);
        return entity;
    }

    public void UpdateSkinMeshEntityData(Entity entity, Entity animatorEntity, Transform transform, Bounds localBounds)
    {
        EntityItem item = entityIndexer.GetItem(entity);
        SkinMeshChunk chunk = skinMeshChunkList[item.chunkIndex];
        chunk.entities[item.arrayIndex] = entity;
        chunk.animatorEntityArr[item.arrayIndex] = animatorEntity;
        chunk.localBoundArr[item.arrayIndex] = localBounds;
    }

    /// <summary>Finds the chunk of a key, or one that stands empty, or makes a new one.</summary>
    public int CreateSpriteChunkIndex((int material, int transform) key, Texture texture)
    {
        if (spriteMeshToChunkIndex.TryGetValue(key, out int index)) return index;
        if (!emptySpriteChunks.TryPop(out index))
        {
            index = spriteMeshChunkList.Count;
            spriteMeshChunkList.Add(new SpriteMeshChunk(texture));
        }
        // A reused chunk still has the texture of its former key.
        spriteMeshChunkList[index].material.mainTexture = texture;
        return spriteMeshToChunkIndex[key] = index;
    }

    void FreeSpriteChunk(int index)
    {
        // If the old key stayed, it would still find this chunk after another key has taken it
        // over, and their sprites would mix.
        foreach ((var key, int of) in spriteMeshToChunkIndex)
            if (of == index) { spriteMeshToChunkIndex.Remove(key); break; }
        emptySpriteChunks.Push(index);
    }

    public Entity CreateSpriteEntity(Transform transform, Material material, Texture texture, GpuSpriteRenderData data)
    {
        // The transform is part of the key, so sprites with the same material on different
        // transforms get separate chunks. No material counts as 0.
        int index = CreateSpriteChunkIndex((material == null ? 0 : material.instanceId, transform.instanceId), texture);
        Entity entity = Append(spriteMeshChunkList[index], index, Sprite);
        spriteMeshChunkList[index].transformAccessArray.Add(transform);
        UpdateSpriteMeshEntityData(entity, transform, data, texture);
        return entity;
    }

    /// <summary>The picture stays.</summary>
    public void UpdateSpriteMeshEntityData(Entity entity, Transform transform, GpuSpriteRenderData data)
    {
        EntityItem item = entityIndexer.GetItem(entity);
        SpriteMeshChunk chunk = spriteMeshChunkList[item.chunkIndex];
        chunk.entities[item.arrayIndex] = entity;
        chunk.spriteRenderDataArr[item.arrayIndex] = data;
    }

    /// <summary>For a sprite that may have changed to another atlas.</summary>
    public void UpdateSpriteMeshEntityData(Entity entity, Transform transform, GpuSpriteRenderData data, Texture texture)
    {
        UpdateSpriteMeshEntityData(entity, transform, data);
        Material drawn = spriteMeshChunkList[entityIndexer.GetItem(entity).chunkIndex].material;
        // The material belongs to the chunk, so the new texture shows on all sprites in it.
        if (drawn.mainTexture != texture) drawn.mainTexture = texture;
    }
}
