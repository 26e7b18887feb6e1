namespace vusk.MiniGameBase;

public interface IBinaryHeapElement
{
    float SortScore { get; }

    /// <summary>Where it lies in its heap, which keeps this up to date.</summary>
    int HeapIndex { set; }

    /// <summary>Asks the heap for its right place, after the score changed.</summary>
    void RebuildHeap<T>(BinaryHeap<T> heap) where T : class, IBinaryHeapElement;
}
