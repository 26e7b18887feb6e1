/*
 * Lends objects through Acquire and takes them back through Release.
 */
namespace Quenmoor;

public interface IObjectPool<T>
{
    T Acquire();
    void Release(T obj);
}
