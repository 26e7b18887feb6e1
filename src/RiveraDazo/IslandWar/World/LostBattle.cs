namespace IslandVaz;

/// <summary>The battle that was lost last. Whoever tries that level again at once finds his boats filled: mostly they only landed in the wrong place.</summary>
static class LostBattle
{
    static int level;

    /// <summary>By boat.</summary>
    static readonly Dictionary<int, int[]> formation = new();

    static void Forget()
    {
        level = 0;
        formation.Clear();
    }

    public static void Keep(int levelId, Dictionary<int, int[]> sailed)
    {
        Forget();
        // The first level's lesson fills the boat.
        if (levelId == 1) return;
        level = levelId;
        Host.ended += Forget;
        foreach ((int boat, int[] soldiers) in sailed) formation[boat] = [.. soldiers];
    }

    /// <returns>Empty for another level. Nobody gets it twice.</returns>
    public static Dictionary<int, int[]> TakeFormation(int levelId)
    {
        Dictionary<int, int[]> taken = levelId == level ? new(formation) : new();
        Forget();
        return taken;
    }
}
