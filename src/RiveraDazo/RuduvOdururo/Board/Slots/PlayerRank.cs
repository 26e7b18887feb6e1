namespace RuduvOdururoEnter;

/// <summary>Merging gives experience, and the player's level rises with it: gifts get better, and the board grows.</summary>
static class PlayerRank
{
    /// <summary>One level at most.</summary>
    /// <returns>Whether it has risen.</returns>
    public static bool Rise()
    {
        AppData data = AppData.Instance;
        float needed = 6 * MathF.Pow(2.2f, data.playerLevel - 1);
        if (data.curLevelExp < needed) return false;
        data.curLevelExp -= needed;
        data.playerLevel++;
        return true;
    }
}
