namespace ruvezuzezir;

/// <summary>Gives transforms numbers below a limit. Freed ones are used again first, the oldest before the others.</summary>
sealed class IndexSlots(int size)
{
    const int None = -1;

    readonly Queue<int> _indexPool = new();
    readonly Dictionary<Transform, int> indexCacheDic = new();

    /// <summary>All numbers ever given lie below.</summary>
    public int _emptyIndex { get; private set; }

    /// <summary>False when all are taken.</summary>
    public bool Take(Transform owner, out int index)
    {
        if (!_indexPool.TryDequeue(out index))
        {
            if (_emptyIndex == size) return false;
            index = _emptyIndex++;
        }
        indexCacheDic[owner] = index;
        return true;
    }

    /// <summary>False for one that has no number. A destroyed transform still gives its own back.</summary>
    public bool Free(Transform owner, out int index)
    {
        index = None;
        if (ReferenceEquals(owner, null) || !indexCacheDic.TryGetValue(owner, out index) || index == None) return false;
        indexCacheDic[owner] = None;
        _indexPool.Enqueue(index);
        return true;
    }

    public void Clear()
    {
        _indexPool.Clear();
        indexCacheDic.Clear();
        _emptyIndex = 0;
    }
}
