using Entities;

/// <summary>What the systems of drawn meshes have in common.</summary>
static class MeshPlaces
{
    /// <summary>A job for each chunk that has something to place.</summary>
    /// <returns>What is done when all are, or what was given when there is none.</returns>
    public static JobHandle Schedule<C, J>(List<C> chunks, Func<C, J> job, JobHandle dependOn) where C : MeshChunk where J : ITransformJob
    {
        var handles = new List<JobHandle>();
        foreach (C chunk in chunks)
            if (chunk.count > 0 && !chunk.noTransform) handles.Add(chunk.currentJobHandle = chunk.transformAccessArray.Schedule(job(chunk), dependOn));
        if (handles.Count == 0) return dependOn;
        JobHandle all = JobHandle.Combine([.. handles]);
        LuaBarrierSystem.Take(all);
        return all;
    }
}
