namespace GPUAnimationBaker.Engine;

/// <summary>What a unit plays.</summary>
[Serializable]
public struct GpuAnimatorControl
{
    public GpuAnimatorControl() { }

    /// <summary>The present state.</summary>
    public int animationID;
    public float blendFactor;
    public float speedFactor = 1;

    /// <summary>The state that is played again and again while <see cref="useAttackLoopInterval"/> is set.</summary>
    public int attackID;

    /// <summary>Seconds from one attack to the next, and those that have passed.</summary>
    public float attackLoopInterval = float.MaxValue, interval;
    public bool useAttackLoopInterval;
}
