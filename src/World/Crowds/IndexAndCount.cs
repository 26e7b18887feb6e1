namespace GPUAnimationBaker.Engine;

/// <summary>A range of states in a <see cref="GpuAnimationDataArray"/>; -1 and 0: none.</summary>
[Serializable]
public record struct IndexAndCount(int index, int count);
