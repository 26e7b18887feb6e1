/*
 * Draws random numbers, list elements and weighted choices. The weighted draws pick a place
 * between 0 and the sum of the weights, and At turns it into an index. Empty lists are logged by
 * IsEmpty and give a default.
 */
namespace RiveraDazo.Kits.Launch;

public partial class ToolMgr<TSelf, TCopy>
{
    static bool IsEmpty<T>(List<T> list)
    {
        if (list.Count == 0) Log.Error("getrandom list is null");
        return list.Count == 0;
    }

    /// <param name="list">The smallest and the greatest, or the only one.</param>
    public int RandomRange(List<int> list) => IsEmpty(list) ? 0 : list.Count == 1 ? list[0] : RangeWithMax(list[0], list[1]);

    public T RandomAndRemove<T>(List<T> list)
    {
        if (IsEmpty(list)) return default;
        int index = Chance.Range(0, list.Count);
        T taken = list[index];
        list.RemoveAt(index);
        return taken;
    }

    public T RandomWithWeight<T>(List<T> list, List<int> weights)
    {
        if (IsEmpty(list)) return default;
        if (list.Count == 1) return list[0];
        // Weights 1 and 3 sum to 4: a draw of 0 takes the first element, and 1 to 3 the second. If
        // all weights are 0, At finds nothing, and Max turns its -1 into the first element.
        if (list.Count == weights.Count) return list[Math.Max(0, At(weights, Chance.Range(0, SumList(weights))))];
        Log.Error("list and weight count is unique");
        return list[0];
    }

    public int SumList(List<int> list) => list.Sum();

    /// <summary>An index, by weight; -1 when there is none.</summary>
    public int Probability(List<int> weights) => At(weights, Chance.Range(0f, SumList(weights)));

    /// <summary>Where a place in the row of all weights lies.</summary>
    static int At(List<int> weights, float place)
    {
        float sum = 0;
        // The running sum must pass the place, so a weight of 0 is never chosen: with 2, 0, 3,
        // place 2 gives index 2.
        return weights.FindIndex(w => place < (sum += w));
    }

    /// <summary>Below the greatest.</summary>
    public int Range(int min, int max) => Chance.Range(min, max);

    public int RangeWithMax(int min, int max) => Chance.Range(min, max + 1);
    public bool RangeTrueOrFalse() => Chance.value >= 0.5f;
    public int RandomDir() => RangeTrueOrFalse() ? 1 : -1;
}
