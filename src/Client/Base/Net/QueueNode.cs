namespace Ostrel.Base;

/// <summary>Carries one item from queue to queue, so that steady traffic allocates nothing.</summary>
public class QueueNode<T>
{
    public T item;
    public volatile QueueNode<T> next;
}
