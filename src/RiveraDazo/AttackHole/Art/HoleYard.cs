using AttackHole;
using Engine;

namespace Art;

/// <summary>What lies in a level, and where.</summary>
sealed class HoleYard
{
    public readonly record struct Thing(int kind, Vector2 at, int turn);

    public readonly List<Thing> things = [];

    /// <summary>Paint on the ground along the way: to the right, away, and degrees.</summary>
    public readonly List<Vector3> dashes = [];

    /// <summary>The weapons of the level, in rising order.</summary>
    public readonly int[] kinds;

    /// <summary>Between two of a kind in a heap, and the least number of them, by kind.</summary>
    static readonly float[] room = [0.042f, 0.05f, 0.1f, 0.115f, 0.125f, 0.17f, 0.22f, 0.2f];
    static readonly int[] least = [50, 40, 26, 20, 10, 6, 5, 4];

    /// <summary>What lies around is worth so many times the giant's life: at first, and from some level on.</summary>
    const float Rich = 2.1f, Poor = 1.5f;
    const int Hard = 41;

    /// <summary>Of the giant's life: a heap is worth about so much, so that the next one is never far.</summary>
    const float HeapShare = 0.09f;

    const int MostThings = 240;

    /// <summary>The hole begins here, and nothing lies so near.</summary>
    const float Free = 0.13f;

    /// <summary>From there to the first heap.</summary>
    const float First = 0.36f;

    /// <summary>Of each level's way. With these a quick player has enough for the giant after half the time at first, and after three quarters in the end.</summary>
    static readonly float[] lengths =
    [
        1.8f, 2.2f, 1.7f, 2.4f, 4.1f, 3.5f, 4.7f, 6.0f, 6.7f, 7.7f, 3.3f, 7.7f, 8.3f, 10.0f, 10.5f, 11.3f,
        6.5f, 4.5f, 10.5f, 15.5f, 7.7f, 9.0f, 8.5f, 9.0f, 8.6f, 7.1f, 6.8f, 9.3f, 8.3f, 10.5f, 13.7f, 13.5f,
        5.7f, 5.5f, 11.0f, 8.6f, 10.7f, 8.0f, 10.3f, 14.0f, 5.6f, 11.3f, 10.5f, 13.6f, 9.8f, 13.5f, 7.2f, 21.5f,
        11.5f, 11.2f, 10.2f, 10.1f, 8.4f, 12.5f, 12.8f, 19.0f, 9.0f, 7.2f, 8.0f, 10.8f, 8.4f, 9.0f, 11.3f, 13.0f,
    ];

    readonly LevelData.Levels level;
    readonly Random luck;

    public HoleYard(LevelData.Levels level)
    {
        this.level = level;
        luck = new Random(level.nLevelID);
        kinds = Choose();
        int[] counts = Count(kinds);
        var way = new HoleWay(level.nLevelID, lengths[level.nLevelID - 1]);
        List<(int kind, int count)> heaps = [];
        for (int i = 0; i < kinds.Length; i++)
        {
            // A few of the smallest make the trail.
            if (i == 0) counts[0] -= Trail(way, kinds[0], counts[0] / 4);
            int parts = Math.Max(1, (int)MathF.Round(counts[i] * WeaponKind.All[kinds[i]].points / (HeapShare * level.nBossLife)));
            parts = Math.Clamp(parts, (counts[i] + 27) / 28, Math.Max(1, counts[i] / 3));
            for (int part = 0; part < parts; part++) heaps.Add((kinds[i], (counts[i] + part) / parts));
        }
        // In some levels the greatest treasure lies where the hole begins, and waits until it has grown.
        if (level.nLevelID % 4 == 3 && level.nLevelSize > 1 && heaps.Count > 3)
        {
            heaps.Insert(1, heaps[^1]);
            heaps.RemoveAt(heaps.Count - 1);
        }
        for (float at = Free; at < way.length; at += 0.11f)
        {
            Vector2 place = way.At(at / way.length), next = way.At(at / way.length + 0.002f);
            dashes.Add(new Vector3(place.x, place.y, MathF.Atan2(next.x - place.x, next.y - place.y) * Maths.ToDegrees));
        }
        for (int i = 0; i < heaps.Count; i++)
        {
            // The first one is in sight from the start.
            float share = Maths.Lerp(First / way.length, 0.97f, i / MathF.Max(1, heaps.Count - 1f));
            // After the first rounds some heaps lie beside the way, on one side or the other: who only follows the paint misses them.
            float aside = level.nLevelID > 10 && i % 3 == 2 ? (i % 2 == 0 ? 0.3f : -0.3f) + 0.03f * level.nLevelSize : 0;
            Vector2 on = way.At(share), ahead = way.At(share + 0.002f) - on;
            Heap(on + new Vector2(ahead.y, -ahead.x).normalized * aside, heaps[i].kind, heaps[i].count, (level.nLevelID + i) % 5);
        }
    }

    /// <summary>As small ones as there is room for; the hole can swallow the first from the start.</summary>
    int[] Choose()
    {
        int last = Array.FindLastIndex(WeaponKind.All, kind => kind.size <= level.nLevelSize), count = level.nWeaponCount;
        for (int first = 0; ; first++)
        {
            int[] chosen = [.. Enumerable.Range(first, count)];
            while (first == last && count > 1 && chosen[^1] < 5 && Count(chosen).Sum() > MostThings) chosen[^1]++;
            if (first == Math.Min(last, 8 - count) || Count(chosen).Sum() <= MostThings) return chosen;
        }
    }

    /// <summary>Experience from the start to a size level of the hole.</summary>
    int Experience(int size) => size <= level.nLevelSize ? 0 : 5 * (size - level.nLevelSize) * (size - level.nLevelSize + 1);

    /// <summary>How many there are of each: enough of the smaller ones to grow for the next, and all together worth a beaten giant twice.</summary>
    int[] Count(int[] kinds)
    {
        var counts = new int[kinds.Length];
        float worth = 0;
        for (int i = 0; i < kinds.Length; i++)
        {
            int points = WeaponKind.All[kinds[i]].points;
            float wanted = i + 1 < kinds.Length ? 2.2f * Experience(WeaponKind.All[kinds[i + 1]].size) : 0;
            counts[i] = Math.Max(least[kinds[i]], (int)MathF.Ceiling((wanted - worth) / points));
            worth += counts[i] * points;
        }
        float rich = Maths.Lerp(Rich, Poor, (level.nLevelID - 1f) / (Hard - 1));
        int more = (int)MathF.Ceiling((rich * level.nBossLife - worth) / kinds.Sum(kind => WeaponKind.All[kind].points));
        for (int i = 0; i < kinds.Length && more > 0; i++) counts[i] += more;
        return counts;
    }

    /// <returns>How many lie on it.</returns>
    int Trail(HoleWay way, int kind, int count)
    {
        int before = things.Count;
        for (int i = 0; i < count; i++)
        {
            Vector2 at = way.At((i + 1f) / (count + 1));
            if (at.magnitude > Free) things.Add(new Thing(kind, at, luck.Next(360)));
        }
        return things.Count - before;
    }

    /// <summary>Things side by side around a place, in one of five forms.</summary>
    void Heap(Vector2 middle, int kind, int count, int form)
    {
        float step = room[kind];
        var slots = new List<(float order, Vector2 at)>();
        for (int row = -14; row <= 14; row++)
            for (int column = -14; column <= 14; column++)
            {
                // Rows of bricks lie closer than a plain grid.
                float x = column + (row % 2 == 0 ? 0 : 0.5f), y = row * 0.9f;
                slots.Add((Order(x, y, form), new Vector2(x, y) * step));
            }
        foreach ((_, Vector2 at) in slots.OrderBy(slot => slot.order))
        {
            if (count == 0) break;
            Vector2 place = middle + at;
            if (place.magnitude < Free + step || things.Any(thing => (thing.at - place).magnitude < (room[thing.kind] + step) * 0.48f)) continue;
            things.Add(new Thing(kind, place, kind is 2 or 6 ? luck.Next(360) : kind == 7 ? luck.Next(-25, 25) : 0));
            count--;
        }
    }

    /// <summary>Which places are taken first: those of a disc, a square, a ring, a star, a cross.</summary>
    static float Order(float x, float y, int form)
    {
        float far = MathF.Sqrt(x * x + y * y), angle = MathF.Atan2(x, y);
        return form switch
        {
            0 => far,
            1 => MathF.Max(MathF.Abs(x), MathF.Abs(y)) + far * 0.01f,
            2 => far < 1.6f ? 100 + far : far,
            3 => far / (0.75f + 0.25f * MathF.Cos(5 * angle)),
            _ => MathF.Min(MathF.Abs(x), MathF.Abs(y)) * 2 + MathF.Max(MathF.Abs(x), MathF.Abs(y)) * 0.8f,
        };
    }
}
