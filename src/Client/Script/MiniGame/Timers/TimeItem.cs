/*
 * Holds one delayed call and how often it is to be made. Acquire takes an item from the pool and
 * fills it through Set, a heap orders items by SortScore and writes HeapIndex, and Recycle gives
 * the item back. Setting SortScore moves nothing, so an item already in a heap needs RebuildHeap
 * afterwards. After Recycle a kept handle may belong to another call.
 */
namespace vusk.MiniGameBase;

/// <summary>A call that a <see cref="Timer"/> will make, and the handle to cancel it.</summary>
public class TimeItem : IBinaryHeapElement, IPoolable
{
    float mDelayTime;
    bool mIsEnable = true;
    /// <summary>Calls left; 0 and 1 mean one, a negative number repeats for ever.</summary>
    int mRepeatCount;
    /// <summary>The clock's value at which it is due.</summary>
    float mSortScore;
    Action mCallback;
    int mCallbackTick;
    int mHeapIndex;
    /// <summary>It lies in the pool.</summary>
    bool mIsCache;

    internal StartedBy startedBy;

    public static TimeItem Acquire(Action callback, float delayTime, int repeatCount)
    {
        TimeItem item = ObjectPool.Acquire<TimeItem>();
        item.Set(callback, delayTime, repeatCount);
        return item;
    }

    public void Set(Action callback, float delayTime, int repeatCount)
    {
        mCallback = callback;
        mDelayTime = delayTime;
        mRepeatCount = repeatCount;
        mCallbackTick = 0;
        startedBy = StartedBy.now;
    }

    public bool isEnable => mIsEnable;
    public bool IsRecycled { get => mIsCache; set => mIsCache = value; }
    public Action callback => mCallback;
    public float Ticks => mCallbackTick;
    public float SortScore { get => mSortScore; set => mSortScore = value; }
    public int HeapIndex { get => mHeapIndex; set => mHeapIndex = value; }

    public float DelayTime() => mDelayTime;
    public bool NeedRepeat() => mRepeatCount != 0;

    public void OnTimeTick()
    {
        if (mCallback is not null)
        {
            mCallbackTick++;
            startedBy.Run(mCallback);
        }
        // A count of 3 becomes 2, 1 and 0 over three ticks, and then NeedRepeat is false. A
        // negative count is left alone, so it stays true. The callback still sees the count from
        // before its own tick.
        if (mRepeatCount > 0) mRepeatCount--;
    }

    public void Cancel()
    {
        if (!mIsEnable) return;
        // Only marks the item and drops the callback; it stays in its heap, and a later tick calls
        // nothing.
        mIsEnable = false;
        mCallback = null;
    }

    public void RebuildHeap<T>(BinaryHeap<T> heap) where T : class, IBinaryHeapElement => heap.RebuildAtIndex(mHeapIndex);

    public void Recycle() => ObjectPool.Release(this);

    public void Init()
    {
        mIsCache = false;
        mIsEnable = true;
        mCallbackTick = 0;
        mHeapIndex = 0;
    }

    public void Reset()
    {
        mIsCache = true;
        // Lets go of the callback, so that an item in the pool does not keep the caller's objects
        // alive.
        mCallback = null;
        startedBy = default;
    }
}
