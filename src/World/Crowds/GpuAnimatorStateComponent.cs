namespace GPUAnimationBaker.Engine;

/// <summary>How far a unit has played its state.</summary>
[Serializable]
public struct GpuAnimatorStateComponent
{
    /// <summary>0 to 1.</summary>
    public float currentNormalizedTime, previousNormalizedTime;

    /// <summary>The end is reached.</summary>
    public bool stoppedCurrent, stoppedPrevious;
}
