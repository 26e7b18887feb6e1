namespace Ostrel.Base;

/// <summary>The same queue for bare items; it uses its nodes again.</summary>
public class ThreadQueueEx<T>
{
    readonly ThreadQueue<T> m_queueNormal = new();
    // Runs the other way: the reader gives nodes back, the writer takes them.
    readonly ThreadQueue<T> m_queueRecyle = new();
    readonly T m_defT = default;

    public bool Create() => m_queueNormal.Create() && m_queueRecyle.Create();

    public void Push(T n)
    {
        QueueNode<T> node = m_queueRecyle.Pop() ?? new QueueNode<T>();
        node.item = n;
        m_queueNormal.Push(node);
    }

    public T Pop()
    {
        QueueNode<T> node = m_queueNormal.Pop();
        if (node is null) return m_defT;
        T item = node.item;
        node.item = m_defT;
        m_queueRecyle.Push(node);
        return item;
    }

    public bool IsEmpty() => m_queueNormal.IsEmpty();
    public int Size() => m_queueNormal.Size();

    public void Release()
    {
        m_queueNormal.Release();
        m_queueRecyle.Release();
    }
}
