/// <summary>A table of LuaJIT.</summary>
public unsafe class LuaJitArrAccess : PinnedLuaTable<LuaJitTValue>
{
    LuaJitGCtabGC64* table => (LuaJitGCtabGC64*)TableRawPtr;
    protected override nint array => table->array;
    protected override int first => 0;

    public override string ToString() => "LuaJitTablePin " + TableRawPtr;
    public override int GetArrayCapacity() => TableRawPtr == 0 || table->asize == 0 ? 0 : (int)table->asize - 1;

    public override int GetInt(int index)
    {
        LuaJitTValue* slot = Slot(index);
        return slot == null ? 0 : LuaJitType.GetInt(*slot);
    }

    public override double GetDouble(int index)
    {
        LuaJitTValue* slot = Slot(index);
        return slot == null ? 0 : LuaJitType.GetDouble(*slot);
    }

    public override void SetInt(int index, int value) => SetDouble(index, value);

    public override void SetDouble(int index, double value)
    {
        LuaJitTValue* slot = Slot(index);
        if (slot != null) slot->n = LuaJitType.Storable(value);
    }

    /// <summary>Unchecked, for an element that is known to hold a marked whole number.</summary>
    public int GetIntFast(int k) => ((LuaJitTValue*)array)[k].i;

    /// <summary>Unchecked, for an element that is known to hold a plain number.</summary>
    public double GetDoubleFast(int k) => ((LuaJitTValue*)array)[k].n;

    /// <summary>Whether a table that holds 32167, 9527.5 and -2000000 reads back so.</summary>
    public bool IsArchCorrect() =>
        GetInt(1) == 32167 && GetInt(2) == 9527 && Math.Abs(GetDouble(2) - 9527.5) < 0.00001 && GetInt(3) == -2000000;

    public override void AutoDetectArch()
    {
        if (!IsArchCorrect()) throw new LuaAdapterException("unknown arch for lua jit, try to modify this function to support it");
        LogDebug("luajit with default arch");
    }

    public void LogDebug(string text) => Log.Info(text);
}
