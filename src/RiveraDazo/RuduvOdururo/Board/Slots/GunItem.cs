namespace RuduvOdururoEnter;

/// <summary>What the board and its screens ask of a gun of the board, from 1.</summary>
static class GunItem
{
    /// <summary>The last one of all: two of them stay two.</summary>
    public const int Top = 48;

    public static Sprite Picture(int level) => Resources.Load<Sprite>("TankSprites/" + level);

    /// <summary>Seconds between two payments.</summary>
    public static float Pace(int level) => 50.4f / (level + 8.6f) + 1;

    /// <summary>Coins a second.</summary>
    public static double Income(int level) => Math.Pow(2, level - 1) * 6 / Pace(level) * 0.5;

    /// <summary>Coins a second of all these; each gun's are cut to whole ones.</summary>
    public static long Income(IEnumerable<int> levels) => (long)levels.Aggregate(0f, (sum, level) => sum + (float)Math.Truncate(Income(level)));

    /// <summary>What the shop asks in coins, and what recycling is worth.</summary>
    public static float Price(int level)
    {
        AppData data = AppData.Instance;
        int bought = data.coinRatesDic[level];
        return level == 1 ? 100 * MathF.Pow(data.growth1, bought) : Worth(level, data.growth2, bought);
    }

    public static float Worth(int level)
    {
        AppData data = AppData.Instance;
        return Worth(level, level <= 1 ? data.growth1 : data.growth2, data.coinRatesDic[level]);
    }

    static float Worth(int level, float growth, int bought) => MathF.Pow(2.15f, level - 2) * 1600 * MathF.Pow(growth, bought);

    /// <summary>Two guns of this level become a better one.</summary>
    public static bool CanGrow(int level) => level < ConfigManager.Instance.tankConfig.infos.Count && level != Top;
}
