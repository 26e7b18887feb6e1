/*
 * One pool for each T. Lists are emptied on return, so Get hands out empty ones.
 */
namespace RiveraDazo.Kits;

public class ListPoolStatic<T>
{
    static readonly ObjectPool<List<T>> _Pool = new(() => new List<T>(), 0);

    public static List<T> Get() => _Pool.Alloc();

    public static void Recycle(List<T> element)
    {
        element.Clear();
        _Pool.Recycle(element);
    }
}
