using System.Globalization;

namespace Ostrel.Battle;

/// <summary>
/// The stages there are, by names such as "L_F3B2_S4_a": places of the lower side, then of the upper one. F counts those in
/// front, B those behind, S those of a side with one row. For a boss the third part is its number: "K_F3B3_7_a".
/// </summary>
[ScriptSlots]
public class BattleLayoutDirectory : DataAsset
{
    /// <summary>What cannot be chosen by fit.</summary>
    const int Never = int.MaxValue;

    /// <summary>A side that cannot hold its actors.</summary>
    const int Unfit = 10000;

    public string directory;
    public List<string> names = new();
    public List<string> bossNames = new();

    /// <summary>The whole path of the stage for when there is no other.</summary>
    public string defaultName;

    /// <summary>The stage that leaves the fewest places empty. Among equals the battle draws.</summary>
    /// <param name="layout">Which of the twelve positions are taken.</param>
    public string SelectBattleLayout(bool[] layout, BattleRandom random) => names is { Count: > 0 } ? Draw(GetValidBattleLayout(layout), random) : defaultName;

    public string SelectBattleBossLayout(bool[] layout, int bossLayoutID, BattleRandom random)
    {
        if (bossNames is not { Count: > 0 }) return defaultName;
        int front = Count(layout, 0, 3), back = Count(layout, 3, 3);
        var cache = new Dictionary<string, int>();
        return Draw(Cheapest(bossNames, name => Evaluate(name, bossLayoutID, front, back, ref cache)), random);
    }

    string Draw(List<string> candidates, BattleRandom random) =>
        candidates.Count == 0 ? defaultName : string.Format("{0}/{1}.prefab", directory, candidates[random.Range(0, candidates.Count)]);

    public List<string> GetValidBattleLayout(bool[] layout)
    {
        int downFront = Count(layout, 0, 3), downBack = Count(layout, 3, 3), upFront = Count(layout, 6, 3), upBack = Count(layout, 9, 3);
        Dictionary<string, int> down = new(), up = new();
        return Cheapest(names, name => Evaluate(name, downFront, downBack, upFront, upBack, ref down, ref up));
    }

    static List<string> Cheapest(List<string> names, Func<string, int> cost)
    {
        var found = new List<string>();
        int best = Never;
        foreach (string name in names)
        {
            int c = cost(name);
            if (c < best) found.Clear();
            if (c > best) continue;
            best = c;
            found.Add(name);
        }
        return found;
    }

    public int Count(bool[] layout, int startIndex, int length) => layout.AsSpan(startIndex, length).Count(true);

    public int Evaluate(string name, int downFront, int downBack, int upFront, int upBack, ref Dictionary<string, int> downCache, ref Dictionary<string, int> upCache)
    {
        if (name.Split('_') is not [_, var lower, var upper, _]) return Never;
        int down = Evaluate(lower, downFront, downBack, ref downCache), up = Evaluate(upper, upFront, upBack, ref upCache);
        return down == Never || up == Never ? Never : down + up;
    }

    public int Evaluate(string name, int id, int front, int back, ref Dictionary<string, int> cache) =>
        name.Split('_') is [_, var lower, var boss, _] && int.TryParse(boss, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) && number == id
            ? Evaluate(lower, front, back, ref cache)
            : Never;

    /// <summary>What one side costs: a point for each place left empty.</summary>
    public int Evaluate(string descriptor, int front, int back, ref Dictionary<string, int> cache)
    {
        if (cache.TryGetValue(descriptor, out int known)) return known;
        int cost = 0;
        for (int i = 0; i + 1 < descriptor.Length; i += 2)
        {
            int places = (int)char.GetNumericValue(descriptor[i + 1]);
            char row = char.ToUpperInvariant(descriptor[i]);
            if (row is not ('F' or 'B' or 'S')) continue;
            int needed = row switch { 'F' => front, 'B' => back, _ => front + back };
            if (places < needed || (row == 'S' && front != 0 && back != 0)) return cache[descriptor] = Unfit;
            cost += places - needed;
        }
        return descriptor.Length % 2 != 0 ? Never : cache[descriptor] = cost;
    }
}
