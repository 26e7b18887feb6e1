namespace GPUAnimationBaker.Engine;

/// <summary>One state of a unit, as it was baked.</summary>
[Serializable]
public struct GpuAnimationData
{
    /// <summary>Where it begins in the picture with the movements.</summary>
    public int startFrameIndex;

    /// <summary>At least 2.</summary>
    public int nbrOfFramesPerSample;
    public int nbrOfInBetweenSamples;
    public bool loop;

    /// <summary>What follows when it has played to its end; -1: nothing.</summary>
    public int nextStateIndex;
}
