namespace Ostrel.Base;

/// <summary>One thread takes buffers and fills them, another uses them and gives them back.</summary>
[ScriptSlots]
public class ThreadDataSwap
{
    MemPool m_oMemPool;
    ThreadQueue<ByteData> m_oDataQueue, m_oRecycleQueue;

    public bool Create()
    {
        m_oMemPool = new MemPool();
        m_oMemPool.Create();
        m_oDataQueue = new();
        m_oRecycleQueue = new();
        return m_oDataQueue.Create() && m_oRecycleQueue.Create();
    }

    public void Release()
    {
        m_oMemPool.Release();
        m_oDataQueue.Release();
        m_oRecycleQueue.Release();
        m_oDataQueue = m_oRecycleQueue = null;
    }

    public QueueNode<ByteData> Aloc(int nSize) => m_oMemPool.Aloc(nSize);

    /// <summary>For the thread that used the buffer.</summary>
    public void Recycle(ref QueueNode<ByteData> node)
    {
        m_oRecycleQueue.Push(node);
        node = null;
    }

    public QueueNode<ByteData> Pop() => m_oDataQueue.Pop();
    public void Push(QueueNode<ByteData> node) => m_oDataQueue.Push(node);

    /// <summary>For the owner: takes the used buffers back into the pool.</summary>
    public void Update()
    {
        while (m_oRecycleQueue.Pop() is { } node) m_oMemPool.Recycle(ref node);
    }

    public int DataCount() => m_oDataQueue.Size();
}
