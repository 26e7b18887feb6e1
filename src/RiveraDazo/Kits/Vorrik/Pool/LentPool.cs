namespace RiveraDazo.Kits.Vorrik.Pool;

/// <summary>Lends objects of one kind, the one given back last first, from any thread. Takes back only what it lent.</summary>
/// <param name="clear">Empties what comes back.</param>
/// <param name="what">How the complaint about a foreign object calls it.</param>
/// <param name="argument">The name of the argument it came in.</param>
sealed class LentPool<T>(Action<T> clear, string what, string argument) where T : class
{
    readonly object @lock = new();
    readonly Stack<T> free = new();
    // By identity: of two equal items both can be given back.
    readonly HashSet<T> busy = new(ReferenceEqualityComparer.Instance);

    public T New(Func<T> make, Action<T> begin = null)
    {
        lock (@lock)
        {
            if (free.Count == 0) free.Push(make());
            T item = free.Pop();
            begin?.Invoke(item);
            busy.Add(item);
            return item;
        }
    }

    public void Free(T item)
    {
        lock (@lock)
        {
            if (item is null || !busy.Remove(item)) throw new ArgumentException("The " + what + " to free is not in use by the pool.", argument);
            clear(item);
            free.Push(item);
        }
    }
}
