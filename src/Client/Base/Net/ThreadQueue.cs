namespace Ostrel.Base;

/// <summary>
/// A queue without a lock, for exactly one thread that pushes and one that pops. It always holds a spare node at its end,
/// so a popped node is usually not the one that was pushed with the item.
/// </summary>
public class ThreadQueue<T>
{
    QueueNode<T> m_oHeadNode, m_oTailNode;
    int m_nPushCount, m_nPopCount;

    /// <summary>Must run before anything else.</summary>
    public bool Create()
    {
        m_oHeadNode = m_oTailNode = new QueueNode<T>();
        return true;
    }

    public void Push(QueueNode<T> n)
    {
        m_oTailNode.item = n.item;
        n.next = null;
        // The volatile write hands the item over: whoever sees the link sees the item.
        m_oTailNode.next = n;
        m_oTailNode = n;
        m_nPushCount++;
    }

    /// <summary>The oldest item in a node that is the caller's now; null when nothing waits.</summary>
    public QueueNode<T> Pop()
    {
        QueueNode<T> head = m_oHeadNode, next = head.next;
        if (next is null) return null;
        m_nPopCount++;
        m_oHeadNode = next;
        head.next = null;
        return head;
    }

    public bool IsEmpty() => m_oHeadNode.next is null;

    /// <summary>A bound when the other thread is at work.</summary>
    public int Size() => m_nPushCount - m_nPopCount;

    public void Release()
    {
        while (Pop() is not null) { }
    }
}
