using GPUAnimationBaker.Engine;

namespace Entities;

/// <summary>Plays the baked animations of the map's units. Nothing in the frame waits for it; the barrier does.</summary>
public class GpuAnimatorSystem : SystemBase
{
    /// <summary>The living one. (The name is fixed: scripts use it.)</summary>
    public static GpuAnimatorSystem Instacne { get; private set; }

    public GpuAnimatorSystem() => Instacne = this;

    public override JobHandle ScheduleUpdate(JobHandle dependOn)
    {
        GpuAnimatorChunk chunk = GetEntityManager().animationChunk;
        if (chunk.count == 0) return dependOn;
        chunk.currentJobHandle = Jobs.Schedule(new GpuAnimatorSystemJob
        {
            shaderParamArr = chunk.shaderParamArr, animationStateArr = chunk.animationStateArr, animationDataIndexArr = chunk.animationDataIndexArr,
            animatorControl = chunk.animatorControlArr, shareGpuAnimationData = chunk.gpuAnimationDataArray.animDataList, deltaTime = Clock.deltaTime,
        }, chunk.count, 128);
        LuaBarrierSystem.Take(chunk.currentJobHandle);
        return dependOn;
    }

    public override void OnDestroy()
    {
        if (Instacne == this) Instacne = null; // The next map may be there already.
    }
}
