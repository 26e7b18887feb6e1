namespace vuskPimzoDTZEnter;

/// <summary>What all parts of the game share: some of it lasts as long as the client runs, the rest is kept.</summary>
public static class GlobalValue
{
    public const string WorldReached = "WorldReached";

    public static bool isFirstOpenMainMenu, isSound, isMusic;
    public static int worldPlaying, levelPlaying, defaultCoin;

    static GlobalValue()
    {
        Forget();
        Host.ended += Forget;
    }

    static void Forget()
    {
        isFirstOpenMainMenu = isSound = isMusic = true;
        worldPlaying = levelPlaying = 1;
        defaultCoin = 666;
    }

    public static int SavedCoins { get => Preferences.GetInt("Coins", 200); set => Preferences.SetInt("Coins", value); }

    /// <summary>Kept the other way round: 0 says yes.</summary>
    public static bool isNewGame { get => Preferences.GetInt("isNewGame") == 0; set => Preferences.SetInt("isNewGame", value ? 0 : 1); }

    /// <summary>The highest level that was won.</summary>
    public static int LevelPass { get => Preferences.GetInt("LevelReached"); set => Preferences.SetInt("LevelReached", value); }

    public static int ItemPoison { get => Preferences.GetInt("ItemPoison", 3); set => Preferences.SetInt("ItemPoison", value); }
    public static int ItemFreeze { get => Preferences.GetInt("ItemFreeze", 3); set => Preferences.SetInt("ItemFreeze", value); }
    public static int ItemLightning { get => Preferences.GetInt("ItemLightning", 3); set => Preferences.SetInt("ItemLightning", value); }

    /// <summary>Changes what is left of a boost.</summary>
    public static void AddItem(WEAPON_EFFECT boost, int more)
    {
        switch (boost)
        {
            case WEAPON_EFFECT.POISON: ItemPoison += more; break;
            case WEAPON_EFFECT.FREEZE: ItemFreeze += more; break;
            case WEAPON_EFFECT.LIGHTING: ItemLightning += more; break;
        }
    }

    public static int UpgradeStrongWall { get => Preferences.GetInt("UpgradeStrongWall"); set => Preferences.SetInt("UpgradeStrongWall", value); }

    /// <summary>What the wall holds beyond its own health, as a share of that.</summary>
    public static float StrongWallExtra { get => Preferences.GetFloat("StrongWallExtra"); set => Preferences.SetFloat("StrongWallExtra", value); }

    public static int LevelStar(int level) => Preferences.GetInt("LevelStars" + level);
    public static void LevelStar(int level, int stars) => Preferences.SetInt("LevelStars" + level, stars);
}
