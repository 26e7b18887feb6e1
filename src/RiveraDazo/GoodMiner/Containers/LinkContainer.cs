namespace Quenmoor;

/// <summary>Items in the order of their adding. Each knows its node, so none is ever searched for.</summary>
public abstract class LinkContainer<T>
{
    public LinkNode<T> head, tail;

    protected abstract void SetInnerLinkNode(T item, LinkNode<T> node);
    protected abstract LinkNode<T> GetInnerLinkNode(T item);

    public virtual void Add(T item)
    {
        var node = new LinkNode<T> { prev = tail, val = item };
        SetInnerLinkNode(item, node);
        if (tail is null) head = node;
        else tail.next = node;
        tail = node;
    }

    /// <summary>The node keeps its neighbours, so that a walk which stands on it goes on.</summary>
    public virtual void Remove(T item)
    {
        if (GetInnerLinkNode(item) is not { } node) return;
        // A node of an earlier scene is neither head nor tail here.
        if (node.prev is not null) node.prev.next = node.next;
        else if (head == node) head = node.next;
        if (node.next is not null) node.next.prev = node.prev;
        else if (tail == node) tail = node.prev;
    }

    public virtual IEnumerator<T> GetEnumerator()
    {
        for (LinkNode<T> node = head; node is not null; node = node.next)
            // From a removed node the walk may come to one that was removed after it.
            if (GetInnerLinkNode(node.val) == node) yield return node.val;
    }
}
