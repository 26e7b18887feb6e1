/*
 * Gathers separate lists into one dictionary, keyed by their order in the call: two lists get the
 * keys 0 and 1.
 */
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

public static class DicUtil
{
    /// <summary>Lists by their places, from 0.</summary>
    public static UDictionary<int, List<T>> CombinePosDic<T>(params List<T>[] lists)
    {
        var places = new UDictionary<int, List<T>>();
        foreach ((int i, List<T> list) in lists.Index()) places[i] = list;
        return places;
    }

    /// <summary>
    /// The explicit type argument picks the generic method; without it this one would call itself.
    /// </summary>
    public static UDictionary<int, List<Vector3>> CombinePosDic(params List<Vector3>[] lists) => CombinePosDic<Vector3>(lists);
}
