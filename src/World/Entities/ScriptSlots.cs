/// <summary>
/// What jobs see of a pinned table: element i is the script's t[i + 1]. Taken anew for each frame's jobs, since a table that
/// grows moves its array.
/// </summary>
public readonly unsafe struct ScriptSlots
{
    /// <summary>From here on a slot's bits are no plain number but a marked whole one, and then something else.</summary>
    const ulong Marked = 0xFFF9000000000000, Other = 0xFFF9800000000000;

    readonly LuaJitTValue* first;
    public readonly int count;

    public ScriptSlots(LuaArrAccess table)
    {
        count = table is not null && table.IsValid() ? table.GetArrayCapacity() : 0;
        first = count > 0 ? (LuaJitTValue*)LuaArrAccessUtil.GetCArray(table) : null;
    }

    /// <summary>False for nil, texts and all else that is no number, and beyond the end.</summary>
    public bool IsNumber(long i) => (ulong)i < (ulong)count && first[i].u64 < Other;

    public bool AreNumbers(long from, int number)
    {
        if (from < 0 || from > (long)count - number) return false;
        for (LuaJitTValue* slot = first + from, end = slot + number; slot < end; slot++)
            if (slot->u64 >= Other) return false;
        return true;
    }

    /// <summary>Only for what <see cref="IsNumber"/> has allowed.</summary>
    public double this[long i]
    {
        get => first[i].u64 < Marked ? first[i].n : first[i].i;
        set => first[i].n = LuaJitType.Storable(value);
    }

    /// <summary>Toward zero. One beyond all whole numbers gives any: as a place it lies outside every table.</summary>
    public long Whole(long i) => double.ConvertToIntegerNative<long>(this[i]);

    public uint Bits(long i) => (uint)Whole(i);

    public Vector3 Point(long row) => new((float)this[3 * row], (float)this[3 * row + 1], (float)this[3 * row + 2]);
}
