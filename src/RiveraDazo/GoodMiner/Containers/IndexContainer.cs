namespace Quenmoor;

/// <summary>Items in numbered slots. Each item knows its slot, so none is ever searched for, and a walk bears any change.</summary>
public abstract class IndexContainer<T> : IIndexContainer<T> where T : class
{
    int m_curCapacity;
    T[] m_array;

    /// <summary>The free slots; the one that was left last is given out first.</summary>
    readonly Stack<int> m_stack = new();
    int m_count;

    protected IndexContainer(int capacity)
    {
        m_curCapacity = capacity;
        m_array = new T[capacity];
        FreeSlots(from: 0);
    }

    public virtual IEnumerator<T> GetEnumerator()
    {
        for (int i = 0; i < m_array.Length; i++)
            if (m_array[i] is { } item) yield return item;
    }

    public virtual void Add(T item)
    {
        if (m_stack.Count == 0) Expand();
        int index = m_stack.Pop();
        m_array[index] = item;
        SetInnerIndex(item, index);
        m_count++;
    }

    /// <summary>The item keeps its number; who removes it sets that to -1.</summary>
    public virtual void Remove(T item)
    {
        int index = GetInnerIndex(item);
        // The number may be that of a slot in an earlier scene.
        if (index == -1 || index >= m_curCapacity || m_array[index] != item) return;
        m_array[index] = null;
        m_stack.Push(index);
        m_count--;
    }

    protected abstract void SetInnerIndex(T item, int index);
    protected abstract int GetInnerIndex(T item);

    void Expand()
    {
        int old = m_curCapacity;
        Log.Info("{0} Expand, Now Capacity : {1}", GetType().Name, old * 2);
        m_curCapacity = old * 2;
        Array.Resize(ref m_array, m_curCapacity);
        FreeSlots(old);
    }

    void FreeSlots(int from)
    {
        for (int i = m_curCapacity - 1; i >= from; i--) m_stack.Push(i);
    }
}
