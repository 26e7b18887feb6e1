using System.Security.Cryptography;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Draws in which some things come more easily than others.</summary>
public abstract class RandomHelper
{
    public interface IRandomObject { int Weight { get; set; } }

    static int GetRandomSeed() => BitConverter.ToInt32(RandomNumberGenerator.GetBytes(4));

    /// <summary>So many of the list, heavy ones rather first. The list itself when it has no more than that.</summary>
    public static List<T> GetRandomList<T>(List<T> list, int count) where T : IRandomObject =>
        list is null || count < 1 ? list : GetRandomList(list, count, item => item.Weight);

    public static List<T> GetRandomList<T>(List<T> list, int count, Func<T, int> weightFunc)
    {
        if (list is null || count < 1) return null;
        if (count >= list.Count) return list;
        int total = list.Sum(item => weightFunc(item) + 1);
        var random = new Random(GetRandomSeed());
        return list.Select(item => (item, score: weightFunc(item) + random.Next(total) + 1)).OrderByDescending(pair => pair.score).Take(count).Select(pair => pair.item).ToList();
    }

    /// <summary>One of them, by the share that its weight has of all. Nothing when all weights are 0 or less.</summary>
    /// <param name="add">Added to each weight.</param>
    public static T WeightRandom<T>(IEnumerable<T> items, Func<T, int> weightSelector, int add = 0)
    {
        int Weight(T item) => Math.Max(add + weightSelector(item), 0);
        int drawn = Chance.Range(0, items.Sum(Weight)), sum = 0;
        foreach (T item in items)
            if (drawn < (sum += Weight(item))) return item;
        return default;
    }

    public static T WeightRandom<T>(T[] items, Func<T, int> weightSelector, int add = 0) => WeightRandom((IEnumerable<T>)items, weightSelector, add);
}
