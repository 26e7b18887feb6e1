/*
 * Keeps used buffers in one queue per power of two, from 8 to 1024 bytes. Create must run before
 * Aloc or Recycle. Aloc takes a buffer from the queue of the fitting size or makes a new one, and
 * Recycle files it again by its exact length.
 */
using System.Numerics;

namespace Ostrel.Base;

/// <summary>Byte buffers in eight sizes, for one thread.</summary>
[ScriptSlots]
public class MemPool : IMemPool
{
    public const int MIN_SIZE = 8, MAX_SIZE = 1024;

    /// <summary>By the power of two of the size.</summary>
    ThreadQueue<ByteData>[] m_dicMemPool;
    /// <summary>
    /// Counts for each size separately, not for the pool as a whole.
    /// </summary>
    int m_nQueueMaxSize = 30;

    public virtual void Create()
    {
        m_dicMemPool = new ThreadQueue<ByteData>[BitOperations.Log2((uint)MAX_SIZE) + 1];
        // Indexes 0 to 2 stay null, since no size is below 8; Release has to step over them.
        for (int i = BitOperations.Log2((uint)MIN_SIZE); i < m_dicMemPool.Length; i++)
        {
            m_dicMemPool[i] = new ThreadQueue<ByteData>();
            m_dicMemPool[i].Create();
        }
    }

    public virtual void Release()
    {
        if (m_dicMemPool is null) return;
        foreach (ThreadQueue<ByteData> queue in m_dicMemPool) queue?.Release();
        m_dicMemPool = null;
    }

    /// <summary>The smallest size above the wish; 0 when it is beyond all of them.</summary>
    public int GetBoundSize(int nSize) => nSize < MIN_SIZE ? MIN_SIZE : nSize >= MAX_SIZE ? 0 : (int)BitOperations.RoundUpToPowerOf2((uint)nSize + 1);

    public virtual QueueNode<ByteData> Aloc(int nSize)
    {
        // A wish of 8 gets 16 bytes and 1023 gets 1024, but 1024 gives 0 and leads to a new array
        // of just that length.
        int size = GetBoundSize(nSize);
        if (size > 0 && m_dicMemPool[BitOperations.Log2((uint)size)].Pop() is { } node)
        {
            // Only the length is reset; the old bytes stay in the buffer.
            node.item.nLen = 0;
            return node;
        }
        return new QueueNode<ByteData> { item = new ByteData { data = new byte[size > 0 ? size : nSize] } };
    }

    public virtual void Recycle(ref QueueNode<ByteData> node)
    {
        int size = node.item.data.Length;
        // Odd lengths and buffers beyond a full queue are left to the garbage collector.
        if (size is >= MIN_SIZE and <= MAX_SIZE && BitOperations.IsPow2(size) && m_dicMemPool[BitOperations.Log2((uint)size)] is var queue && queue.Size() < m_nQueueMaxSize) queue.Push(node);
        // Clears the caller's variable, so it can't go on using a buffer that may be lent again.
        node = null;
    }

    public virtual void SetMaxQueueSize(int nSize) => m_nQueueMaxSize = nSize;
}
