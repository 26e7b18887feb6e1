/*
 * Holds ids and values in two parallel arrays, searched linearly over the first count places.
 * Setting and copying write through Place. It raises version even when the value stays the same.
 */
namespace Engine;

/// <summary>A small table from name numbers to values; counts its changes. Writing numbers makes no garbage.</summary>
sealed class ValueSet
{
    int[] ids = new int[4];
    ShaderValue[] table = new ShaderValue[4];

    public int count { get; private set; }
    public int version { get; private set; }

    ref ShaderValue Place(int id)
    {
        version++;
        int i = Array.IndexOf(ids, id, 0, count);
        if (i >= 0) return ref table[i];
        if (count == ids.Length)
        {
            Array.Resize(ref ids, count * 2);
            Array.Resize(ref table, count * 2);
        }
        ids[count] = id;
        // Write through this reference at once: a later Place that grows the table leaves it in
        // the old array.
        return ref table[count++];
    }

    public void Set(int id, Vector4 numbers) => Place(id) = new ShaderValue { vector = numbers };
    public void Set(int id, object other) => Place(id) = new ShaderValue { other = other };

    public bool TryGet(int id, out ShaderValue value)
    {
        int i = Array.IndexOf(ids, id, 0, count);
        value = i < 0 ? default : table[i];
        return i >= 0;
    }

    public bool Has(int id) => Array.IndexOf(ids, id, 0, count) >= 0;

    public void Clear()
    {
        // Lets go of the objects held; old ids may stay, since searches stop at count.
        Array.Clear(table, 0, count);
        count = 0;
        version++;
    }

    public void CopyFrom(ValueSet other)
    {
        Clear();
        // Arrays are cloned because SetVectorArray overwrites a stored one in place, which would
        // change this copy too.
        for (int i = 0; i < other.count; i++)
            Place(other.ids[i]) = other.table[i] with
            {
                other = other.table[i].other switch { float[] f => f.Clone(), Vector4[] v => v.Clone(), var same => same },
            };
    }
}
