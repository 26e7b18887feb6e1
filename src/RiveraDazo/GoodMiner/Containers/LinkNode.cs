/*
 * Links one item of a LinkContainer to its neighbours; prev is null at the head, next at the tail.
 */
namespace Quenmoor;

public class LinkNode<T>
{
    public LinkNode<T> prev, next;
    public T val;
}
