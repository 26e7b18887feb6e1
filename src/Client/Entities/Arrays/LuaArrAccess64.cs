/// <summary>A table of standard 64-bit Lua.</summary>
public unsafe class LuaArrAccess64 : LuaArrAccessStandard<LuaTValue64>
{
    public override string ToString() => "LuaTablePin64 " + TableRawPtr;
    protected override int Tag(LuaTValue64 slot) => slot.tt_;

    public override int GetInt(int index)
    {
        // Throws unless the element is marked as a number. The fraction is then cut off, so 9.7
        // gives 9 and -9.7 gives -9.
        LuaTValue64* slot = Number(index);
        return slot == null ? 0 : Lua64Type.GetInt(*slot);
    }

    public override double GetDouble(int index)
    {
        LuaTValue64* slot = Number(index);
        return slot == null ? 0 : Lua64Type.GetDouble(*slot);
    }

    /// <summary>
    /// A double holds each int exactly, so nothing is lost on this way.
    /// </summary>
    public override void SetInt(int index, int value) => SetDouble(index, value);

    public override void SetDouble(int index, double value)
    {
        LuaTValue64* slot = Slot(index);
        // Without the mark, a former nil would still read as nil.
        if (slot != null) (slot->n, slot->tt_) = (value, Lua64Type.Number);
    }
}
