/// <summary>The entries of the transform-access manager, one list a value.</summary>
public class TransEntityChunk
{
    public int count, capacity;

    /// <summary>Kept, though nobody asks.</summary>
    public bool dirty;

    /// <summary>
    /// Slot i means the same entry in this array, in transformAccessArray and in the lists below,
    /// so whatever moves one has to move all.
    /// </summary>
    public Entity[] transEntities = [];
    public TransformArray transformAccessArray = new();
    public NativeArray<Vector3> positions = new(0), scales = new(0);

    /// <summary>In pixels.</summary>
    public NativeArray<Vector2> screenOffset = new(0);

    public NativeArray<bool> canvas = new(0), dirtys = new(0);

    public void Push() => count++;

    /// <summary>
    /// Changes only the room, not count. transformAccessArray is left out, as it gets its entries
    /// one by one through Add.
    /// </summary>
    public void SetCapacity(int n)
    {
        Array.Resize(ref transEntities, n);
        Grow(ref positions, n);
        Grow(ref scales, n);
        Grow(ref screenOffset, n);
        Grow(ref canvas, n);
        Grow(ref dirtys, n);
        capacity = n;
    }

    static void Grow<T>(ref NativeArray<T> array, int length) where T : unmanaged
    {
        // The old memory may be released only after its contents are copied.
        var grown = new NativeArray<T>(length);
        array.span[..Math.Min(array.length, length)].CopyTo(grown.span);
        array.Dispose();
        array = grown;
    }

    /// <summary>
    /// The last entry fills the gap: with five entries, removing 1 moves 4 to 1. The caller has to
    /// tell the indexer of the move beforehand, while the last entity can still be found at count -
    /// 1.
    /// </summary>
    public void RemoveAtSwapBack(int i)
    {
        int last = --count;
        transEntities[i] = transEntities[last];
        positions[i] = positions[last];
        scales[i] = scales[last];
        screenOffset[i] = screenOffset[last];
        canvas[i] = canvas[last];
        dirtys[i] = dirtys[last];
        transformAccessArray.RemoveAtSwapBack(i);
    }

    public void Dispose()
    {
        transformAccessArray.Dispose();
        foreach (NativeMemory list in new NativeMemory[] { positions, scales, screenOffset, canvas, dirtys }) list.Dispose();
        (count, capacity) = (0, 0);
    }
}
