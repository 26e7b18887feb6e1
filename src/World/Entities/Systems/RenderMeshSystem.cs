using Entities;

/// <summary>Shows the sprites and the animated meshes of the map, each chunk in one call.</summary>
public class RenderMeshSystem : SystemBase
{
    // One for each sprite chunk that has something to show.
    readonly List<MeshInstances> batches = new();
    readonly UnitDrawing units = new();

    /// <summary>Waits for the places of sprites and meshes, if there are any.</summary>
    public override JobHandle ScheduleUpdate(JobHandle dependOn)
    {
        EntityManager manager = GetEntityManager();
        if (manager.spriteMeshChunkList.Count + manager.skinMeshChunkList.Count == 0) return dependOn;
        dependOn.Complete();
        while (batches.Count < manager.spriteMeshChunkList.Count) batches.Add(null);
        for (int i = 0; i < batches.Count; i++) Show(manager.spriteMeshChunkList[i], i);
        foreach (SkinMeshChunk chunk in manager.skinMeshChunkList) Show(chunk, manager);
        units.Draw();
        return dependOn;
    }

    void Show(SpriteMeshChunk chunk, int place)
    {
        MeshInstances batch = batches[place];
        if (batch is not null && batch.count != chunk.count)
        {
            batch.Dispose();
            batch = null;
        }
        // Its matrices say nothing that a camera could cull by, and a mirrored sprite shows its back.
        if (batch is null && chunk.count > 0) batch = new MeshInstances(SpriteMeshChunk.Quad, chunk.material, chunk.count) { count = chunk.count, isInsideOut = true };
        batches[place] = batch;
        if (batch is not null) chunk.localToWorldArr.AsSpan(0, chunk.count).CopyTo(batch.placements.span);
    }

    void Show(SkinMeshChunk chunk, EntityManager manager)
    {
        manager.animationChunk.currentJobHandle.Complete();
        RendererSharedComponent look = chunk.rendererSharedComponent;
        for (int i = 0; i < chunk.count; i++)
        {
            Entity animator = chunk.animatorEntityArr[i];
            if (!manager.entityIndexer.IsValid(animator)) continue;
            Vector4 pose = manager.animationChunk.shaderParamArr[manager.entityIndexer.GetItem(animator).arrayIndex];
            for (int part = 0; part < look.material.Length; part++) units.Add(look.mesh, part, look.material[part], look.layer, chunk.localToWorldArr[i], pose);
        }
    }

    public override void OnDisable()
    {
        foreach (MeshInstances batch in batches) batch?.Dispose();
        batches.Clear();
    }
}
