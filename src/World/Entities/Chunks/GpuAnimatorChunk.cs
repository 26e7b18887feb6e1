using GPUAnimationBaker.Engine;

namespace Entities;

/// <summary>Everything that plays baked animations on the map.</summary>
public class GpuAnimatorChunk : Chunk
{
    /// <summary>What a shader needs to show the pose: 1, the way to the next frame, the frame, 0.</summary>
    public Vector4[] shaderParamArr = [];
    public GpuAnimatorStateComponent[] animationStateArr = [];

    /// <summary>Where the states of each lie in <see cref="gpuAnimationDataArray"/>.</summary>
    public IndexAndCount[] animationDataIndexArr = [];
    public GpuAnimatorControl[] animatorControlArr = [];
    public GpuAnimationDataArray gpuAnimationDataArray = new();

    public override void SetCapacity(int newCapacity)
    {
        currentJobHandle.Complete();
        Array.Resize(ref entities, newCapacity);
        Array.Resize(ref shaderParamArr, newCapacity);
        Array.Resize(ref animationStateArr, newCapacity);
        Array.Resize(ref animationDataIndexArr, newCapacity);
        Array.Resize(ref animatorControlArr, newCapacity);
    }

    public override void RemoveAtSwapBack(int index)
    {
        currentJobHandle.Complete();
        int last = --count;
        entities[index] = entities[last];
        shaderParamArr[index] = shaderParamArr[last];
        animationStateArr[index] = animationStateArr[last];
        animationDataIndexArr[index] = animationDataIndexArr[last];
        animatorControlArr[index] = animatorControlArr[last];
    }

    public override void Dispose() => currentJobHandle.Complete();
}
