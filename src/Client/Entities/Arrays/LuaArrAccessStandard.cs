/// <summary>A table of standard Lua: elements count from 1, and each carries the mark of its type.</summary>
public abstract unsafe class LuaArrAccessStandard<TSlot> : PinnedLuaTable<TSlot> where TSlot : unmanaged
{
    LuaTableRawDef* table => (LuaTableRawDef*)TableRawPtr;
    protected override nint array => table->array;
    protected override int first => 1;

    public override int GetArrayCapacity() => TableRawPtr == 0 ? 0 : table->sizearray;

    protected abstract int Tag(TSlot slot);

    /// <summary>The element, which must hold a number; null when nothing is pinned.</summary>
    protected TSlot* Number(int index)
    {
        TSlot* slot = Slot(index);
        // Kept: here the message counts from 0.
        return slot == null || Tag(*slot) == Lua64Type.Number ? slot : throw IndexError(index - 1, GetArrayCapacity());
    }
}
