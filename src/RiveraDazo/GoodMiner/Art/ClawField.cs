using GoodMiner;

namespace Art;

/// <summary>A level as the claw finds it: what lies on its way at each angle, and how two hands fare. No scene; ores are circles.</summary>
public sealed class ClawField
{
    /// <summary>In degrees, from 60 on the left to 60 on the right.</summary>
    const int Angles = 121;

    /// <summary>In canvas units: the claw's pivot above the middle of the field, the hook's way from there at rest and thrown, half its width.</summary>
    const float Pivot = 850, Rest = 262, Reach = 1522, Hook = 37;

    /// <summary>Of an ore's radius, in canvas units: its edge is a little softer than its place.</summary>
    const float Touchable = 92;

    public const int Barrel = 11;
    const int Diamond = 1, BlastRadius = 400, SquirrelWorth = 600;
    const float SquirrelRadius = 0.85f;

    readonly OreData[] ores;

    /// <summary>By angle, the ores on its way, the nearest first.</summary>
    readonly int[][] met = new int[Angles][];

    /// <summary>What goes with the barrel, a bit for each ore.</summary>
    readonly int blast;

    public ClawField(IEnumerable<OreData> level)
    {
        ores = [.. level];
        for (int angle = 0; angle < Angles; angle++)
        {
            (float sin, float cos) = MathF.SinCos((angle - Angles / 2) * MathF.PI / 180);
            met[angle] = [.. ores.Select((ore, i) => (i, depth: Depth(ore.X, ore.Y, ore.Radius, sin, cos))).Where(hit => hit.depth < Reach).OrderBy(hit => hit.depth).Select(hit => hit.i)];
        }
        target = ores.Sum(ore => ore.Value) / 2;
        int barrel = BarrelAt;
        for (int i = 0; barrel >= 0 && i < ores.Length; i++)
            if (Vector2.Distance(new(ores[i].X, ores[i].Y), new(ores[barrel].X, ores[barrel].Y)) <= BlastRadius) blast |= 1 << i;
    }

    public int target { get; }
    int throws => ores.Length + 4;
    int all => (1 << ores.Length) - 1;

    /// <summary>How far the rope is out when the hook touches the thing.</summary>
    static float Depth(float x, float y, float radius, float sin, float cos)
    {
        float along = x * sin - (y - Pivot) * cos, aside = x * cos + (y - Pivot) * sin, wide = radius * Touchable + Hook;
        if (MathF.Abs(aside) >= wide) return float.PositiveInfinity;
        float depth = along - MathF.Sqrt(wide * wide - aside * aside);
        return depth > Rest ? depth : float.PositiveInfinity;
    }

    /// <returns>-1 when the claw comes back empty.</returns>
    int First(int angle, int left)
    {
        foreach (int ore in met[angle])
            if ((left >> ore & 1) != 0) return ore;
        return -1;
    }

    /// <summary>What all ores are worth that can be had when at most so many others are lifted for each. Whoever must pass the barrel has none of it.</summary>
    public int WorthBelow(int lifted) => WorthBelow(lifted, all);

    /// <summary>One could win without diamonds.</summary>
    public bool IsGoldEnough => ores.Where(IsGold).Sum(ore => ore.Value) >= target;

    /// <summary>So much gold lies bare that nothing else is needed.</summary>
    public bool IsGolden => ores.Where((ore, i) => IsGold(ore) && Lifted(i, all) == 0).Sum(ore => ore.Value) >= target;

    /// <summary>The barrel can be caught at once, and takes with it what the target needs.</summary>
    public bool BarrelLoses => IsBarrelOpen && Worth(all & ~blast) < target;

    /// <summary>The barrel clears the way to the target.</summary>
    public bool BarrelHelps => IsBarrelOpen && WorthBelow(0) < target && WorthBelow(0, all & ~blast) >= target;

    /// <summary>Without what lies in the two far corners there is too little.</summary>
    public bool NeedsCorners => ores.Where(ore => ore.Y > -180 || MathF.Abs(ore.X) < 180).Sum(ore => ore.Value) < target;

    /// <summary>Two ores are never enough.</summary>
    public bool NeedsSeveral => ores.Max(ore => ore.Value) * 2 < target;

    /// <summary>A diamond lies behind the barrel and beside it: who digs in haste blows it up.</summary>
    public bool BarrelGuardsDiamond => BarrelAt is >= 0 and int barrel && ores.Where((ore, i) => ore.Type == Diamond && (blast >> i & 1) != 0
        && met.Count(way => Array.IndexOf(way, barrel) is >= 0 and int at && Array.IndexOf(way, i) > at) > 4).Any();

    /// <summary>What wins lies in the lower half of one side.</summary>
    public bool HasRichCorner => new[] { -1, 1 }.Any(side => ores.Where(ore => ore.X * side > 0 && ore.Y < 180).Sum(ore => ore.Value) >= target * 1.3f);

    /// <summary>What an ore's place hides: how many others lie before it.</summary>
    public int Cover(OreData ore) => Lifted(Array.IndexOf(ores, ore), all);

    int BarrelAt => Array.FindIndex(ores, ore => ore.Type == Barrel);
    static bool IsGold(OreData ore) => ore.Type is 2 or 3 or 4;
    bool IsBarrelOpen => BarrelAt is >= 0 and int barrel && Lifted(barrel, all) == 0;

    int WorthBelow(int lifted, int left) => ores.Where((_, i) => (left >> i & 1) != 0 && Lifted(i, left) <= lifted).Sum(ore => ore.Value);

    /// <summary>How many others must go before this ore can be caught over four degrees.</summary>
    int Lifted(int wanted, int left) => met.Where(way => way.Contains(wanted)).Select(way => way.Where(ore => (left >> ore & 1) != 0).TakeWhile(ore => ore != wanted))
        .Select(before => before.Any(ore => ores[ore].Type == Barrel) ? Never : before.Count()).Order().Skip(4).DefaultIfEmpty(Never).First();

    const int Never = 99;

    /// <summary>How many players win who look where most money lies for a throw, dig for it, and miss a little. They wait until squirrels have passed.</summary>
    public int ThinkingWins(Random random, int players) => Enumerable.Range(0, players).Count(_ => HooksLeft(random, Miss) >= 0);

    /// <returns>What such a player has left at the end, or -1 when he loses.</returns>
    public int HooksLeft(Random random, int miss)
    {
        int left = all, money = 0, hooks = throws;
        for (; hooks > 0 && money < target; hooks--) money += Throw(Math.Clamp(BestAngle(left) + random.Next(-miss, miss + 1), 0, Angles - 1), ref left);
        return money >= target ? hooks : -1;
    }

    /// <summary>Where the most is to be had, also by a hand that misses.</summary>
    int BestAngle(int left)
    {
        float[] promises = [.. met.Select(way => Promise(way, left))];
        float around = promises.Take(2 * Miss).Sum(), most = -1;
        int best = 0;
        for (int angle = Miss; angle < Angles - Miss; angle++)
        {
            around += promises[angle + Miss];
            if (around > most) (best, most) = (angle, around);
            around -= promises[angle - Miss];
        }
        return best;
    }

    /// <summary>How many win who tap whenever they like.</summary>
    public int CarelessWins(Random random, int level, int players) => Enumerable.Range(0, players).Count(_ =>
    {
        int left = all, money = 0;
        int plain = Squirrels(random, level, 9), rich = Squirrels(random, level, 26);
        for (int i = 0; i < throws && money < target; i++)
        {
            int angle = random.Next(Angles);
            if (IsCaught(rich)) (rich, money) = (rich - 1, money + SquirrelWorth);
            else if (IsCaught(plain)) plain--;
            else money += Throw(angle, ref left);

            bool IsCaught(int squirrels) => Enumerable.Range(0, squirrels).Any(_ => IsInTheWay(random, angle, left));
        }
        return money >= target;
    });

    /// <summary>As the game lets them come.</summary>
    static int Squirrels(Random random, int level, int from) => level < from ? 0 : random.Next(100) switch { >= 76 => 2, >= 51 => 1, _ => 0 };

    /// <summary>In degrees; the claw swings by as many in 0.06 s.</summary>
    const int Miss = 4;

    /// <summary>A squirrel somewhere on one of its four rows.</summary>
    bool IsInTheWay(Random random, int angle, int left)
    {
        (float sin, float cos) = MathF.SinCos((angle - Angles / 2) * MathF.PI / 180);
        float depth = Depth(random.Next(-800, 801), 450 - 200 * random.Next(4), SquirrelRadius, sin, cos);
        int first = First(angle, left);
        return depth < (first < 0 ? Reach : Depth(ores[first].X, ores[first].Y, ores[first].Radius, sin, cos));
    }

    /// <summary>The most money a throw that this way may bring, with all the throws that clear it.</summary>
    float Promise(int[] way, int left)
    {
        float best = 0;
        int money = 0, count = 0;
        foreach (int ore in way)
        {
            if ((left >> ore & 1) == 0) continue;
            if (ores[ore].Type == Barrel) money -= Worth(left & blast);
            money += ores[ore].Value;
            best = MathF.Max(best, money / (float)++count);
        }
        return best;
    }

    int Worth(int some) => ores.Where((_, i) => (some >> i & 1) != 0).Sum(ore => ore.Value);

    int Throw(int angle, ref int left)
    {
        int caught = First(angle, left);
        if (caught < 0) return 0;
        left &= ores[caught].Type == Barrel ? ~blast : ~(1 << caught);
        return ores[caught].Value;
    }
}
