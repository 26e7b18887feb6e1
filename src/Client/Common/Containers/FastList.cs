/// <summary>A list that can give up its order to remove in constant time.</summary>
public class FastList<T> : List<T>
{
    public FastList() { }
    public FastList(int capacity) : base(capacity) { }
    public FastList(IEnumerable<T> collection) : base(collection) { }

    /// <summary>Puts the last element in the place of the removed one and returns it; the empty value for the last place.</summary>
    public T RemoveAtSwap(int index)
    {
        if ((uint)index >= (uint)Count) throw new ArgumentOutOfRangeException(nameof(index), index, "The list has " + Count + " elements");
        int last = Count - 1;
        this[index] = this[last];
        RemoveAt(last);
        return index < Count ? this[index] : default;
    }
}
