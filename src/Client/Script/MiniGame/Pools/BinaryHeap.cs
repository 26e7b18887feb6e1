/*
 * Keeps elements in an array as a binary heap, with the lowest or highest SortScore at place 1, as
 * the sort mode says. Insert puts an element at the end and lets it rise; Pop and RemoveAt fill
 * the gap with the last element and then move that to where it belongs. Both walks write through
 * Put, which tells an element its new place. The heap does not notice a changed score, so
 * RebuildAtIndex has to be called after one.
 */
namespace vusk.MiniGameBase;

/// <summary>A heap whose elements know their place, so that any of them can be moved or taken out.</summary>
public class BinaryHeap<T> where T : class, IBinaryHeapElement
{
    const int UsualSize = 10, LargestSize = 1 << 30;

    /// <summary>Place 0 stays empty; the children of place n are 2n and 2n + 1.</summary>
    T[] mArray;
    readonly float mGrowthFactor = 1.6f;
    int mLastChildIndex;
    BinaryHeapSortMode mSortMode;

    public BinaryHeap(int minSize, BinaryHeapSortMode sortMode)
    {
        mArray = new T[minSize];
        mSortMode = sortMode;
    }

    /// <summary>
    /// The extra place is for the empty place 0. A null array gets through the sizing and is then
    /// refused by Insert.
    /// </summary>
    public BinaryHeap(T[] dataArray, BinaryHeapSortMode sortMode) : this((dataArray?.Length ?? UsualSize - 1) + 1, sortMode) =>
        Insert(dataArray, BinaryHeapBuildMode.kN);

    public void Clear()
    {
        mArray = new T[UsualSize];
        mLastChildIndex = 0;
    }

    public bool HasValue() => mLastChildIndex > 0;
    public T Top() => HasValue() ? mArray[1] : null;
    public T GetElement(int index) => index > mLastChildIndex ? null : mArray[index];

    public void Insert(T element)
    {
        if (element is null) throw Null();
        // Place 0 counts in the length, so an array of 10 is full with nine elements and grows to
        // 16, the greater of 14 and 10 * 1.6. For short arrays the fixed step wins: 4 becomes 8.
        if (mLastChildIndex + 1 == mArray.Length)
            ResizeArray(Math.Max(mArray.Length + 4, (int)Math.Round(mArray.Length * mGrowthFactor)));
        mArray[++mLastChildIndex] = element;
        ProcolateUp(mLastChildIndex);
    }

    public void Insert(T[] dataArray, BinaryHeapBuildMode buildMode)
    {
        if (dataArray is null) throw Null();
        int needed = mLastChildIndex + dataArray.Length + 1;
        if (mArray.Length < needed) ResizeArray(needed);
        if (buildMode == BinaryHeapBuildMode.kNLog)
        {
            foreach (T element in dataArray) Insert(element);
            return;
        }
        dataArray.CopyTo(mArray, mLastChildIndex + 1);
        mLastChildIndex += dataArray.Length;
        SortAsCurrentMode();
    }

    public T Pop()
    {
        if (!HasValue()) return null;
        T top = mArray[1];
        // If the top is also the last element, it is written onto itself and the count falls to 0,
        // which is what empties the heap.
        mArray[1] = mArray[mLastChildIndex--];
        ProcolateDown(1);
        return top;
    }

    public void Sort(BinaryHeapSortMode sortMode)
    {
        if (mSortMode == sortMode) return;
        mSortMode = sortMode;
        SortAsCurrentMode();
    }

    void SortAsCurrentMode()
    {
        if (mLastChildIndex < 2) return;
        // Places after the middle have no children, so with 7 elements the walk is 3, 2, 1. It
        // goes backwards because both branches must be in order before their parent sinks.
        for (int i = mLastChildIndex / 2; i >= 1; i--) ProcolateDown(i);
    }

    /// <summary>Finds the right place for an element whose score has changed.</summary>
    public void RebuildAtIndex(int index)
    {
        if (index > mLastChildIndex) return;
        // A place taken over from another branch may need a rise instead of a fall. In the min
        // heap 1, 10, 2, 11, 12, 3, 4, removing place 4 puts score 4 under 10, so it must go up.
        if (index > 1 && IsBetter(mArray[index], mArray[index / 2])) ProcolateUp(index);
        else ProcolateDown(index);
    }

    public void RemoveAt(int index)
    {
        if (index < 1 || index > mLastChildIndex) return;
        T last = mArray[mLastChildIndex];
        mArray[mLastChildIndex--] = null;
        // The last element was the one to remove, so there is no gap to fill.
        if (index > mLastChildIndex) return;
        mArray[index] = last;
        last.HeapIndex = index;
        RebuildAtIndex(index);
    }

    /// <summary>
    /// Equal scores are not better, so ties stay where they are and come out in no promised order.
    /// </summary>
    bool IsBetter(T a, T b) => mSortMode == BinaryHeapSortMode.kMax ? a.SortScore > b.SortScore : a.SortScore < b.SortScore;

    void ProcolateUp(int index)
    {
        T element = mArray[index];
        if (element is null) return;
        // Worse parents step down one by one, and the element is written once, where the walk
        // ends.
        for (; index > 1 && IsBetter(element, mArray[index / 2]); index /= 2) Put(mArray[index / 2], index);
        Put(element, index);
    }

    void ProcolateDown(int index)
    {
        T element = mArray[index];
        if (element is null) return;
        for (int child; (child = index * 2) <= mLastChildIndex; index = child)
        {
            // The better of the two children has to move up, or it would end below a worse one.
            if (child < mLastChildIndex && IsBetter(mArray[child + 1], mArray[child])) child++;
            if (!IsBetter(mArray[child], element)) break;
            Put(mArray[child], index);
        }
        Put(element, index);
    }

    void Put(T element, int index)
    {
        mArray[index] = element;
        element.HeapIndex = index;
    }

    void ResizeArray(int size)
    {
        if (size > LargestSize)
            throw new InvalidOperationException("Binary Heap Size really large (2^18). A heap size this large is probably the cause of pathfinding running in an infinite loop. "
                + "\nRemove this check (in BinaryHeap) if you are sure that it is not caused by a bug");
        Array.Resize(ref mArray, size);
    }

    static NullReferenceException Null() => new("BinaryHeap Not Support Insert Null Object");
}
