/*
 * Keeps a binary heap in a list: the parent of i is at (i - 1) / 2, its children at 2i + 1 and 2i
 * + 2, and no parent is larger than its child. Enqueue and Dequeue restore this by swapping along
 * one path; equal elements come out in no promised order.
 */
using System.Text;

/// <summary>Gives the smallest element first.</summary>
public class PriorityQueue<T> where T : IComparable<T>
{
    readonly FastList<T> data = new();

    public void Enqueue(T item)
    {
        data.Add(item);
        for (int i = data.Count - 1; i > 0 && data[i].CompareTo(data[(i - 1) / 2]) < 0; i = (i - 1) / 2) Swap(i, (i - 1) / 2);
    }

    public T Dequeue()
    {
        // Throws on an empty queue, as Peek does.
        T front = data[0];
        int last = data.Count - 1;
        data[0] = data[last];
        // Afterwards last is the final valid index, or -1 when the queue is now empty, which skips
        // the loop.
        data.RemoveAt(last--);
        for (int parent = 0, child; (child = parent * 2 + 1) <= last; parent = child)
        {
            // The smaller child must move up, or it would end below a larger one.
            if (child + 1 <= last && data[child + 1].CompareTo(data[child]) < 0) child++;
            if (data[parent].CompareTo(data[child]) <= 0) break;
            Swap(parent, child);
        }
        return front;
    }

    void Swap(int a, int b) => (data[a], data[b]) = (data[b], data[a]);

    public T Peek() => data[0];
    public int Count() => data.Count;
    /// <summary>
    /// The live list in heap order, not sorted; changes to it can break the heap.
    /// </summary>
    public FastList<T> GetData() => data;
    public void Clear() => data.Clear();

    public override string ToString()
    {
        var text = new StringBuilder();
        foreach (T item in data) text.Append(item).Append(' ');
        return text.Append("count = ").Append(data.Count).ToString();
    }

    public bool IsConsistent()
    {
        for (int i = 1; i < data.Count; i++)
            if (data[(i - 1) / 2].CompareTo(data[i]) > 0) return false;
        return true;
    }
}
