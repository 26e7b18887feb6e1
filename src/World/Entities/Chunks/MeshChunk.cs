namespace Entities;

/// <summary>Things that are drawn where a transform stands.</summary>
public class MeshChunk : Chunk
{
    public Matrix[] localToWorldArr = [];
    public Bounds[] localBoundArr = [];
    public TransformArray transformAccessArray = new();

    /// <summary>Jobs leave its transforms alone.</summary>
    public bool noTransform;
    public RendererSharedComponent rendererSharedComponent;

    public override void SetCapacity(int newCapacity)
    {
        Array.Resize(ref entities, newCapacity);
        Array.Resize(ref localToWorldArr, newCapacity);
        Array.Resize(ref localBoundArr, newCapacity);
    }

    public override void RemoveAtSwapBack(int index)
    {
        // First, since it waits for the job that writes the others.
        transformAccessArray.RemoveAtSwapBack(index);
        int last = --count;
        entities[index] = entities[last];
        localToWorldArr[index] = localToWorldArr[last];
        localBoundArr[index] = localBoundArr[last];
    }

    public override void Dispose() => transformAccessArray.Dispose();
}
