/*
 * Advances one unit by deltaTime: its range picks a slice of the shared animation data, and
 * StatePlay.Step receives references to the unit's own array elements, so its results land there
 * directly.
 */
using GPUAnimationBaker.Engine;

namespace Entities;

/// <summary>One frame of one unit; see <see cref="StatePlay"/>.</summary>
public struct GpuAnimatorSystemJob : IParallelJob
{
    public Vector4[] shaderParamArr;
    public GpuAnimatorStateComponent[] animationStateArr;
    public IndexAndCount[] animationDataIndexArr;
    public GpuAnimatorControl[] animatorControl;
    public GpuAnimationData[] shareGpuAnimationData;
    public float deltaTime;

    public readonly void Run(int index)
    {
        IndexAndCount range = animationDataIndexArr[index];
        // A negative index means no animation data; slicing with it would throw.
        if (range.index < 0) return;
        StatePlay.Step(ref animatorControl[index], ref animationStateArr[index], shareGpuAnimationData.AsSpan(range.index, range.count), deltaTime, ref shaderParamArr[index]);
    }
}
