namespace GPUAnimationBaker.Engine;

/// <summary>The states of many kinds of units, one range a kind.</summary>
public class GpuAnimationDataArray
{
    /// <summary>A kind has fewer states than this.</summary>
    public const int Max = 64;

    const int None = -1;

    /// <summary>Jobs may go on reading this when it has grown and is another one.</summary>
    public GpuAnimationData[] animDataList = new GpuAnimationData[128];

    int used;

    // For each length the last range that was freed; its first element names the one before.
    readonly int[] freeCountAtIndex = new int[Max];
    readonly Dictionary<int, IndexAndCount> rangeHashMap = new(128);

    public int freeCount { get; private set; }
    public int allocatedCount { get; private set; }

    public GpuAnimationDataArray() => Array.Fill(freeCountAtIndex, None);

    public bool GetElement(int hash, out IndexAndCount indexAndCount)
    {
        if (rangeHashMap.TryGetValue(hash, out indexAndCount)) return true;
        indexAndCount = new IndexAndCount(None, 0);
        return false;
    }

    public IndexAndCount AllocateElement(int count)
    {
        int index = freeCountAtIndex[count];
        if (index < 0)
        {
            index = used;
            used += count;
            if (used > animDataList.Length) Array.Resize(ref animDataList, used * 2);
        }
        else
        {
            freeCountAtIndex[count] = animDataList[index].nextStateIndex;
            freeCount -= count;
        }
        allocatedCount += count;
        return new IndexAndCount(index, count);
    }

    /// <summary>The range of a kind, with its states written anew.</summary>
    /// <returns>None for a table that is too long; a known kind keeps its states when the new table is too short.</returns>
    public IndexAndCount GetOrCreateElement(int hash, GpuAnimationData[] shareGpuAnimationData)
    {
        bool isKnown = GetElement(hash, out IndexAndCount range);
        if (isKnown ? shareGpuAnimationData.Length < range.count : shareGpuAnimationData.Length >= Max)
        {
            Log.Error("A kind of unit has " + shareGpuAnimationData.Length + " states; " + (isKnown ? "before it had " + range.count : "there may be " + (Max - 1)));
            return range;
        }
        if (!isKnown) rangeHashMap[hash] = range = AllocateElement(shareGpuAnimationData.Length);
        Array.Copy(shareGpuAnimationData, 0, animDataList, range.index, range.count);
        return range;
    }

    public void FreeNode(ref IndexAndCount renderer)
    {
        if (renderer.index < 0 || renderer.count < 1) return;
        allocatedCount -= renderer.count;
        freeCount += renderer.count;
        animDataList[renderer.index].nextStateIndex = freeCountAtIndex[renderer.count];
        freeCountAtIndex[renderer.count] = renderer.index;
        renderer = new IndexAndCount(None, 0);
    }
}
