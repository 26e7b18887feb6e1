namespace Entities;

/// <summary>Things of one kind, in arrays without gaps, so that jobs can run through them.</summary>
public abstract class Chunk
{
    public Entity[] entities = [];

    /// <summary>How many of the places are taken: the first ones.</summary>
    public int count;

    public int capacity => entities.Length;

    /// <summary>The last job that writes into these arrays.</summary>
    public JobHandle currentJobHandle;

    public virtual void Push() => count++;

    /// <summary>The last one takes the place of the one that leaves.</summary>
    public abstract void RemoveAtSwapBack(int index);

    public abstract void SetCapacity(int newCapacity);
    public abstract void Dispose();
}
