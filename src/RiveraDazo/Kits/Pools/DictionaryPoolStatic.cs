/*
 * One pool for each pair of K and V. Dictionaries are emptied on return, so the giver must not use
 * them afterwards.
 */
namespace RiveraDazo.Kits;

public class DictionaryPoolStatic<K, V>
{
    static readonly ObjectPool<Dictionary<K, V>> _Pool = new(() => new Dictionary<K, V>(), 0);

    public static Dictionary<K, V> Get() => _Pool.Alloc();

    public static void Recycle(Dictionary<K, V> element)
    {
        element.Clear();
        _Pool.Recycle(element);
    }
}
