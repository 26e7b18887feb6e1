/*
 * Copies sequences into collections lent by the pools, and gives them back through Free, whose
 * overload picks the pool by the argument's type. The caller has the copy until then and must not
 * use it afterwards, because the pool empties it and may lend it again.
 */
namespace RiveraDazo.Kits.Vorrik.Pool;

/// <summary>Copies of sequences in collections from the pools. A game's copy offers them under its own class names.</summary>
public abstract class Pooled<C> where C : ICopy
{
    public static List<T> ToListPooled<T>(IEnumerable<T> source)
    {
        List<T> lent = VorqListPool<C, T>.New();
        lent.AddRange(source);
        return lent;
    }

    public static Queue<T> ToQueuePooled<T>(IEnumerable<T> source)
    {
        Queue<T> lent = QueuePool<C, T>.New();
        foreach (T one in source) lent.Enqueue(one);
        return lent;
    }

    public static Stack<T> ToStackPooled<T>(IEnumerable<T> source)
    {
        Stack<T> lent = StackPool<C, T>.New();
        // The last element ends on top: from 1, 2, 3 the first Pop gives 3.
        foreach (T one in source) lent.Push(one);
        return lent;
    }

    public static HashSet<T> ToHashSetPooled<T>(IEnumerable<T> source)
    {
        HashSet<T> lent = HashSetPool<C, T>.New();
        // Duplicates fall away here, so the set can be smaller than the source.
        lent.UnionWith(source);
        return lent;
    }

    public static T[] ToArrayPooled<T>(IEnumerable<T> source)
    {
        // The length must be known before the loan, so a lazy source is run through twice and has
        // to give as many elements each time.
        T[] lent = ArrayPool<C, T>.New(source.Count());
        int i = 0;
        foreach (T one in source) lent[i++] = one;
        return lent;
    }

    public static void Free<T>(List<T> list) => VorqListPool<C, T>.Free(list);
    public static void Free<T>(Queue<T> queue) => QueuePool<C, T>.Free(queue);
    public static void Free<T>(Stack<T> stack) => StackPool<C, T>.Free(stack);
    public static void Free<T>(HashSet<T> HashSet) => HashSetPool<C, T>.Free(HashSet);
    public static void Free<T>(T[] array) => ArrayPool<C, T>.Free(array);
    public static void Free<K, V>(Dictionary<K, V> dictionary) => DictionaryPool<C, K, V>.Free(dictionary);
}
