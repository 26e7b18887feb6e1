/*
 * Lends lists from one pool for each C and T, and empties them on return.
 */
namespace RiveraDazo.Kits.Vorrik.Pool;

public abstract class VorqListPool<C, T> where C : ICopy
{
    static readonly LentPool<List<T>> pool = new(list => list.Clear(), "list", "list");

    public static List<T> New() => pool.New(() => new());
    public static void Free(List<T> list) => pool.Free(list);
}
