/*
 * Lends arrays from a separate pool for each length, and sets their elements to default when they
 * come back.
 */
using System.Collections.Concurrent;

namespace RiveraDazo.Kits.Vorrik.Pool;

/// <summary>Arrays of exactly the wanted length.</summary>
public abstract class ArrayPool<C, T> where C : ICopy
{
    static readonly ConcurrentDictionary<int, LentPool<T[]>> pools = new();

    static LentPool<T[]> PoolOf(int length) => pools.GetOrAdd(length, _ => new(array => Array.Clear(array), "array", "array"));

    public static T[] New(int length) => PoolOf(length).New(() => new T[length]);
    /// <summary>
    /// Null goes to the pool for length 0, which refuses it with its ArgumentException.
    /// </summary>
    public static void Free(T[] array) => PoolOf(array?.Length ?? 0).Free(array);
}
