using System.Collections.Generic;

namespace Ostrel.Base;

/// <summary>Byte buffers in eight sizes, for one thread.</summary>
[ScriptSlots]
public class MemPool : IMemPool
{
    public const int MIN_SIZE = 8, MAX_SIZE = 1024;

    readonly int[] m_aryPowerBounds = [8, 16, 32, 64, 128, 256, 512, 1024];
    Dictionary<int, ThreadQueue<ByteData>> m_dicMemPool;
    int m_nQueueMaxSize = 30;

    public virtual void Create()
    {
        m_dicMemPool = new();
        foreach (int size in m_aryPowerBounds)
        {
            var queue = new ThreadQueue<ByteData>();
            queue.Create();
            m_dicMemPool[size] = queue;
        }
    }

    public virtual void Release()
    {
        if (m_dicMemPool is null) return;
        foreach (ThreadQueue<ByteData> queue in m_dicMemPool.Values) queue.Release();
        m_dicMemPool = null;
    }

    /// <summary>The smallest size above the wish; 0 when it is beyond all of them.</summary>
    public int GetBoundSize(int nSize)
    {
        foreach (int size in m_aryPowerBounds)
            if (size > nSize) return size;
        return 0;
    }

    public virtual QueueNode<ByteData> Aloc(int nSize)
    {
        int size = GetBoundSize(nSize);
        if (size > 0 && m_dicMemPool[size].Pop() is { } node)
        {
            node.item.nLen = 0;
            return node;
        }
        return new QueueNode<ByteData> { item = new ByteData { data = new byte[size > 0 ? size : nSize] } };
    }

    public virtual void Recycle(ref QueueNode<ByteData> node)
    {
        if (m_dicMemPool.TryGetValue(node.item.data.Length, out ThreadQueue<ByteData> queue) && queue.Size() < m_nQueueMaxSize) queue.Push(node);
        node = null;
    }

    public virtual void SetMaxQueueSize(int nSize) => m_nQueueMaxSize = nSize;
}
