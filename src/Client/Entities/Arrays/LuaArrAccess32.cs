/// <summary>A table of standard 32-bit Lua.</summary>
public unsafe class LuaArrAccess32 : LuaArrAccessStandard<LuaTValue32>
{
    public override string ToString() => "LuaTablePin32 " + TableRawPtr;
    /// <summary>
    /// Number in the base class compares this with Lua64Type.Number before a read.
    /// </summary>
    protected override int Tag(LuaTValue32 slot) => slot.tt_;

    // Kept: it reads the whole number that SetInt does not write.
    public override int GetInt(int index)
    {
        LuaTValue32* slot = Number(index);
        return slot == null ? 0 : slot->i;
    }

    public override double GetDouble(int index)
    {
        // Null means nothing is pinned and gives 0; an element that is no number throws.
        LuaTValue32* slot = Number(index);
        return slot == null ? 0 : slot->f;
    }

    public override void SetInt(int index, int value)
    {
        LuaTValue32* slot = Slot(index);
        if (slot != null) slot->f = value;
    }

    public override void SetDouble(int index, double value)
    {
        LuaTValue32* slot = Slot(index);
        // The mark goes in with the value, so an element that was nil becomes a number. Narrowing
        // to float rounds: 16777217 is stored as 16777216.
        if (slot != null) (slot->f, slot->tt_) = ((float)value, Lua64Type.Number);
    }
}
