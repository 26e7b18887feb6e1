namespace vuskDaroRavuve.Scripts.Framework.Tools;

public static class RandomTools
{
    const int MostDraws = 101;

    /// <param name="exceptList">What shall not come.</param>
    public static T Choice<T>(IList<T> list, ICollection<T> exceptList = null)
    {
        for (int i = 0; i < MostDraws; i++)
        {
            T drawn = list[Chance.Range(0, list.Count)];
            if (exceptList is null || !exceptList.Contains(drawn)) return drawn;
        }
        throw new InvalidOperationException("Choice Loop 次数太多！");
    }

    /// <summary>A key, the likelier the greater its weight.</summary>
    /// <param name="seed">Other than 0: for the same result each time.</param>
    public static T WeightSelect<T>(IDictionary<T, float> weightMap, int seed = 0)
    {
        if (weightMap is null) throw new ArgumentNullException(" weightMap ");
        if (seed != 0) Chance.Seed(seed);
        float drawn = Chance.Range(0, weightMap.Values.Sum()), sum = 0;
        foreach ((T key, float weight) in weightMap)
            if (drawn < (sum += weight)) return key;
        return weightMap.Keys.First();
    }
}
