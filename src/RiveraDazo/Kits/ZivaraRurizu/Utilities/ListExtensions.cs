/*
 * Copies, compares, merges and swaps within lists. Merging and swapping change the list they are
 * called on and return it for chaining, while CloneList makes a new list that holds the same
 * items.
 */
namespace ZivaraRurizuMiniGame;

public static class ListExtensions
{
    public static List<T> CloneList<T>(this List<T> list) => [.. list];

    /// <summary>Whether the items have the same hash codes, place by place.</summary>
    public static bool IsSameWith<T>(this List<T> list, params List<T>[] listCompare) =>
        listCompare.All(other => other.Count >= list.Count && list.Index().All(item => item.Item.GetHashCode() == other[item.Index].GetHashCode()));

    /// <summary>Adds what the list does not contain yet.</summary>
    public static List<T> MergeWith<T>(this List<T> list, List<T> listMerge)
    {
        // Contains also sees items added a moment ago, so repeats within listMerge go in once: [1]
        // with [2, 2] gives [1, 2].
        foreach (T item in listMerge)
            if (!list.Contains(item)) list.Add(item);
        return list;
    }

    public static List<T> MergesWith<T>(this List<T> list, params List<T>[] listMerges)
    {
        foreach (List<T> other in listMerges) list.MergeWith(other);
        return list;
    }

    public static List<T> Swap<T>(this List<T> list, int indexA, int indexB)
    {
        (list[indexA], list[indexB]) = (list[indexB], list[indexA]);
        return list;
    }
}
