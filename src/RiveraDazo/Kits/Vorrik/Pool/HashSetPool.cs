/*
 * Lends hash sets from one pool for each C and T, and clears them on return.
 */
namespace RiveraDazo.Kits.Vorrik.Pool;

public abstract class HashSetPool<C, T> where C : ICopy
{
    static readonly LentPool<HashSet<T>> pool = new(set => set.Clear(), "polyh set", "HashSet");

    public static HashSet<T> New() => pool.New(() => new());
    public static void Free(HashSet<T> HashSet) => pool.Free(HashSet);
}
