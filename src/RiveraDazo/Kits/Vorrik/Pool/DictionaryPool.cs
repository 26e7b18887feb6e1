/*
 * Lends dictionaries from one pool for each C, K and V, filled from a source if there is one.
 */
namespace RiveraDazo.Kits.Vorrik.Pool;

public abstract class DictionaryPool<C, K, V> where C : ICopy
{
    static readonly LentPool<Dictionary<K, V>> pool = new(dictionary => dictionary.Clear(), "dictionary", "dictionary");

    public static Dictionary<K, V> New(Dictionary<K, V> source = null)
    {
        Dictionary<K, V> lent = pool.New(() => new());
        // Without a source it stays empty, since Free cleared it before.
        if (source is not null)
            foreach ((K key, V value) in source) lent.Add(key, value);
        return lent;
    }

    public static void Free(Dictionary<K, V> dictionary) => pool.Free(dictionary);
}
