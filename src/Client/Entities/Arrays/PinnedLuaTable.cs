/// <summary>What the three memory layouts of a table have in common.</summary>
/// <typeparam name="TSlot">One element as it lies in memory.</typeparam>
public abstract unsafe class PinnedLuaTable<TSlot> : LuaArrAccess where TSlot : unmanaged
{
    /// <summary>0 while nothing is pinned.</summary>
    public nint TableRawPtr;

    public override void OnPin(nint table) => TableRawPtr = table;

    public override void OnGC()
    {
        if (TableRawPtr != 0) LuaArrAccessAPI.beforeRelease?.Invoke();
        TableRawPtr = 0;
    }

    public override bool IsValid() => TableRawPtr != 0;
    public override int GetStrideSize() => sizeof(TSlot);

    public override nint GetArrayPtr() => TableRawPtr != 0 ? array : throw new NullReferenceException("No table is pinned");

    protected abstract nint array { get; }

    /// <summary>The index of the first element in memory.</summary>
    protected abstract int first { get; }

    /// <summary>The element, or null when nothing is pinned.</summary>
    protected TSlot* Slot(int index)
    {
        if (TableRawPtr == 0) return null;
        int capacity = GetArrayCapacity();
        if (index < first || index > capacity || array == 0) throw IndexError(index, capacity);
        return (TSlot*)array + (index - first);
    }

    protected static LuaAdapterException IndexError(int index, int capacity) => new(string.Format("index error {0} {1}", index, capacity));
}
