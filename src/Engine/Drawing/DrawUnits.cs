using System.Numerics;

namespace Engine;

/// <summary>Stretches of a draw list that are sorted as one thing each, by a key of 64 bits. Equal keys keep their order.</summary>
sealed class DrawUnits
{
    public struct Unit
    {
        public int first, count;

        /// <summary>In place of items: what stands below this group, sorted among itself.</summary>
        public SortingGroup group;
    }

    const int Digit = 11, Values = 1 << Digit;

    ulong[] keys = new ulong[64], otherKeys = [];
    int[] at = new int[64], otherAt = [];
    Unit[] units = new Unit[64];
    readonly int[] places = new int[Values];

    public int count { get; private set; }

    /// <summary>After <see cref="Sort"/>, in order.</summary>
    public ref readonly Unit this[int i] => ref units[at[i]];

    public void Add(ulong key, Unit unit)
    {
        if (count == keys.Length)
        {
            Array.Resize(ref keys, count * 2);
            Array.Resize(ref at, count * 2);
            Array.Resize(ref units, count * 2);
        }
        grouped |= unit.group is not null;
        keys[count] = key;
        at[count] = count;
        units[count++] = unit;
    }

    public void Clear()
    {
        if (grouped) Array.Clear(units);
        grouped = false;
        count = 0;
    }

    bool grouped;

    /// <summary>Digit by digit, from the last. Digits that are the same in all keys cost nothing but a look.</summary>
    public void Sort()
    {
        ulong any = 0, all = ulong.MaxValue;
        bool sorted = true;
        for (int i = 0; i < count; i++)
        {
            any |= keys[i];
            all &= keys[i];
            sorted &= i == 0 || keys[i - 1] <= keys[i];
        }
        if (sorted) return;
        if (otherKeys.Length < keys.Length)
        {
            otherKeys = new ulong[keys.Length];
            otherAt = new int[keys.Length];
        }
        for (int shift = BitOperations.TrailingZeroCount(any ^ all); shift < 64; shift += Digit)
            if (((any ^ all) >> shift & (Values - 1)) != 0) SortDigit(shift);
    }

    void SortDigit(int shift)
    {
        Array.Clear(places);
        for (int i = 0; i < count; i++) places[keys[i] >> shift & (Values - 1)]++;
        int sum = 0;
        for (int v = 0; v < Values; v++) (places[v], sum) = (sum, sum + places[v]);
        for (int i = 0; i < count; i++)
        {
            int to = places[keys[i] >> shift & (Values - 1)]++;
            otherKeys[to] = keys[i];
            otherAt[to] = at[i];
        }
        (keys, otherKeys) = (otherKeys, keys);
        (at, otherAt) = (otherAt, at);
    }

    /// <summary>Sorting layer, then order, then queue, then distance; a renderer's place in the picture.</summary>
    public static ulong Key(int layer, int order, int queue, float distance, bool nearFirst)
    {
        // Floats as numbers that sort alike, without the last digits.
        int bits = BitConverter.SingleToInt32Bits(distance);
        uint far = (bits < 0 ? (uint)~bits : (uint)bits | 0x80000000) >> 4;
        if (!nearFirst) far = 0x0fffffff - far;
        return (ulong)layer << 60 | (ulong)Math.Clamp(order + (1 << 18), 0, (1 << 19) - 1) << 41 | (ulong)Math.Clamp(queue, 0, 8191) << 28 | far;
    }
}
