/// <summary>
/// What jobs see of a pinned table: element i is the script's t[i + 1]. Taken anew for each frame's jobs, since a table that
/// grows moves its array.
/// </summary>
public readonly unsafe struct ScriptSlots
{
    const double CanonicalNaN = double.NaN;

    readonly LuaJitTValue* first;
    public readonly int count;

    public ScriptSlots(LuaArrAccess table)
    {
        count = table is not null && table.IsValid() ? table.GetArrayCapacity() : 0;
        first = count > 0 ? (LuaJitTValue*)LuaArrAccessUtil.GetCArray(table) : null;
    }

    /// <summary>False for nil, texts and all else that is no number, and beyond the end.</summary>
    public bool IsNumber(long i) => (ulong)i < (ulong)count && LuaJitType.IsNumber(first[i]);

    public bool AreNumbers(long from, int number)
    {
        for (int i = 0; i < number; i++)
            if (!IsNumber(from + i)) return false;
        return true;
    }

    /// <summary>Only for what <see cref="IsNumber"/> has allowed.</summary>
    public double this[long i]
    {
        get => LuaJitType.GetDouble(first[i]);
        // The bits of any other NaN would stand for a value of another kind.
        set => first[i].n = double.IsNaN(value) ? CanonicalNaN : value;
    }

    /// <summary>Toward zero.</summary>
    public long Whole(long i) => (long)this[i];

    public uint Bits(long i) => (uint)(long)this[i];

    public Vector3 Point(long row) => new((float)this[3 * row], (float)this[3 * row + 1], (float)this[3 * row + 2]);
}
