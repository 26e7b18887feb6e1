using System.Collections.Generic;

namespace Engine;

/// <summary>A small table from name numbers to values; counts its changes.</summary>
sealed class ValueSet
{
    readonly Dictionary<int, object> table = new();
    public int version { get; private set; }

    public void Set(int id, object value) { table[id] = value; version++; }
    public bool TryGet(int id, out object value) => table.TryGetValue(id, out value);
    public void Clear() { table.Clear(); version++; }

    public void CopyFrom(ValueSet other)
    {
        table.Clear();
        foreach ((int id, object value) in other.table)
            table[id] = value switch { float[] f => f.Clone(), Vector4[] v => v.Clone(), _ => value };
        version++;
    }

    public IEnumerable<KeyValuePair<int, object>> all => table;
}
