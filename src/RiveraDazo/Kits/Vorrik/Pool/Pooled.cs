using System.Collections.Generic;
using System.Linq;

namespace RiveraDazo.Kits.Vorrik.Pool;

/// <summary>Copies of sequences in collections from the pools. A game's copy offers them under its own class names.</summary>
public static class Pooled<C> where C : ICopy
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
        foreach (T one in source) lent.Push(one);
        return lent;
    }

    public static HashSet<T> ToHashSetPooled<T>(IEnumerable<T> source)
    {
        HashSet<T> lent = HashSetPool<C, T>.New();
        lent.UnionWith(source);
        return lent;
    }

    public static T[] ToArrayPooled<T>(IEnumerable<T> source)
    {
        T[] lent = ArrayPool<C, T>.New(source.Count());
        int i = 0;
        foreach (T one in source) lent[i++] = one;
        return lent;
    }
}
