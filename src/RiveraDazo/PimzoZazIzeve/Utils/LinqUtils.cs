/*
 * Extends sequences and lists with loops, checks for empty entries, lookups with a fallback, and
 * random choice. Some methods work at once, while others, such as WhereNotNull, Randomize and
 * SelectRandom, do so only when their result is walked through.
 */
namespace ZAZIzeves.Scripts.Utils;

/// <summary>Short words for lists.</summary>
public static class LinqUtils
{
    public static IEnumerable<T> ForEachY<T>(this IEnumerable<T> seq, Action<T> action)
    {
        // Walks over a copy, so the action may add to or remove from the source.
        foreach (T one in seq.ToArray()) action(one);
        return seq;
    }

    public static IEnumerable<T> WhereNotNull<T>(this IEnumerable<T> seq) => seq.Where(one => !IsNone(one));
    /// <summary>
    /// True for an empty sequence too.
    /// </summary>
    public static bool AllNull<T>(this IEnumerable<T> seq) => seq.All(one => IsNone(one));
    /// <summary>
    /// Only an index past the end gives ifnull; the index must not be negative.
    /// </summary>
    public static T TryGetElement<T>(this IEnumerable<T> seq, int index, T ifnull = default) => index < seq.Count() ? seq.ElementAt(index) : ifnull;
    public static bool InsideBounds<T>(this IEnumerable<T> seq, int index) => index >= 0 && index < seq.Count();
    /// <summary>
    /// Unlike TryGetElement, a negative index gives the fallback here as well.
    /// </summary>
    public static T ElementAtOrDefault<T>(this IList<T> list, int index, T @default) => index >= 0 && index < list.Count ? list[index] : @default;

    /// <summary>Adds it and hands it back. (The name is fixed.)</summary>
    public static T Addd<T>(this IList<T> list, T item)
    {
        list.Add(item);
        return item;
    }

    /// <summary>
    /// Each walk through the result draws new keys, and so a new order; keep it with ToArray if it
    /// must stay the same.
    /// </summary>
    public static IEnumerable<T> Randomize<T>(this IEnumerable<T> seq) => seq.OrderBy(_ => Chance.value);

    /// <summary>
    /// Needs at least one element, since there is nothing to return otherwise.
    /// </summary>
    public static T NextRandom<T>(this IEnumerable<T> seq)
    {
        T[] all = seq.ToArray();
        return all[Chance.Range(0, all.Length)];
    }

    /// <summary>Each once, drawn one by one.</summary>
    public static IEnumerable<T> SelectRandom<T>(this IEnumerable<T> seq)
    {
        // Draws from a copy, so the source keeps its elements.
        List<T> left = seq.ToList();
        while (left.Count > 0)
        {
            int i = Chance.Range(0, left.Count);
            T drawn = left[i];
            left.RemoveAt(i);
            yield return drawn;
        }
    }

    /// <summary>
    /// Keeps the first element for each key. It is no extension method, so it does not clash with
    /// the library's own in calls on a sequence.
    /// </summary>
    public static IEnumerable<T> DistinctBy<T, TKey>(IEnumerable<T> seq, Func<T, TKey> keySelector) => Enumerable.DistinctBy(seq, keySelector);
}
