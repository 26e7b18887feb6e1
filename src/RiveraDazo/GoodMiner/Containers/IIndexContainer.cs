/*
 * Describes a container whose GetEnumerator is enough for foreach, without being an IEnumerable.
 */
namespace Quenmoor;

public interface IIndexContainer<T>
{
    IEnumerator<T> GetEnumerator();
    void Add(T item);
    void Remove(T item);
}
