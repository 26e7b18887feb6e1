/*
 * Puts preparation and cleaning around the pools of ObjectPool<T>. Records get Init when lent and
 * Reset when given back, while collections and text builders are emptied on return, so that they
 * can be lent as they are. After a release the caller must let go of the object, since the next
 * caller may get the same one. GetCachedResult stands apart: it lends nothing and keeps results by
 * method.
 */
using System.Reflection;
using System.Text;

namespace vusk.MiniGameBase;

/// <summary>Lends records, collections and text builders of all kinds.</summary>
public static class ObjectPool
{
    public static bool NotClearError;

    public static class Cache<T>
    {
        /// <summary>
        /// Each T has its own map. The delegate is kept beside its result so that a call with a
        /// different one can be noticed.
        /// </summary>
        public static readonly Dictionary<MethodInfo, KeyValuePair<Func<T>, T>> Results = new();
    }

    public static T Acquire<T>() where T : class, IPoolable, new()
    {
        T item = ObjectPool<T>.Acquire();
        item.Init();
        return item;
    }

    public static void Acquire<T>(out T item) where T : class, IPoolable, new() => item = Acquire<T>();

    public static void Release<T>(T item) where T : class, IPoolable, new()
    {
        item.Reset();
        ObjectPool<T>.Release(item);
    }

    /// <summary>
    /// Clears the caller's variable too, so a second release through it does nothing.
    /// </summary>
    public static void Release<T>(ref T item) where T : class, IPoolable, new()
    {
        if (item is null) return;
        Release(item);
        item = null;
    }

    public static List<T> AcquireList<T>() => ObjectPool<List<T>>.Acquire();
    public static HashSet<T> AcquireSet<T>() => ObjectPool<HashSet<T>>.Acquire();
    public static LinkedList<T> AcquireLinkedList<T>() => ObjectPool<LinkedList<T>>.Acquire();

    public static void Release<T>(List<T> list) => TakeBack<List<T>, T>(list);
    public static void Release<T>(HashSet<T> set) => TakeBack<HashSet<T>, T>(set);
    public static void Release<T>(LinkedList<T> list) => TakeBack<LinkedList<T>, T>(list);

    /// <summary>
    /// TCollection picks the pool: a List&lt;int&gt; goes back to where AcquireList&lt;int&gt;
    /// takes from.
    /// </summary>
    static void TakeBack<TCollection, T>(TCollection collection) where TCollection : class, ICollection<T>, new()
    {
        collection.Clear();
        ObjectPool<TCollection>.Release(collection);
    }

    public static StringBuilder AcquireStringBuilder() => ObjectPool<StringBuilder>.Acquire();

    public static void Release(StringBuilder builder)
    {
        builder.Length = 0;
        ObjectPool<StringBuilder>.Release(builder);
    }

    public static string ReleaseToString(StringBuilder builder)
    {
        // The text must be taken first, because Release empties the builder.
        string text = builder.ToString();
        Release(builder);
        return text;
    }

    /// <summary>Runs a function once for ever. Its method counts, not the object it is called on.</summary>
    public static T GetCachedResult<T>(Func<T> function)
    {
        if (!Cache<T>.Results.TryGetValue(function.Method, out KeyValuePair<Func<T>, T> known))
        {
            // If the function throws, nothing is stored and the next call runs it again.
            known = new(function, function());
            Cache<T>.Results.Add(function.Method, known);
        }
        else if (known.Key != function)
        {
            // Delegates are equal when target and method match, so a new delegate on the same
            // object gives no warning. With another target the first result is still returned.
            Log.Warning("GetCachedResult<" + typeof(T).FullName + "> was previously called on " + function.Method + " with a different target."
                + " This likely means that a new delegate is being passed into every call so it can't actually return the same cached object.");
        }
        return known.Value;
    }
}
