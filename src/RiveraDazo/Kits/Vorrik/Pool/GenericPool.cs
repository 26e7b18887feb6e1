/*
 * Lends objects that prepare and clean themselves: their New runs at each loan, their Free at each
 * return.
 */
namespace RiveraDazo.Kits.Vorrik.Pool;

public abstract class GenericPool<C, T> where C : ICopy where T : class, IPoolable
{
    static readonly LentPool<T> pool = new(item => item.Free(), "item", "item");

    public static T New(Func<T> constructor) => pool.New(constructor, item => item.New());
    public static void Free(T item) => pool.Free(item);
}
