namespace FallingUnblock;

/// <summary>What is known of earlier games, and the switches for sounds (1: on).</summary>
public static class DataInGame
{
    public static int BestScore8x8, BestScore10x10, CurrentScore;
    public static float IsSoundSave, IsMusicSave;

    /// <summary>The best score on the board that is played.</summary>
    public static int BestScore
    {
        get => GameController.isBoard8x8 ? BestScore8x8 : BestScore10x10;
        set
        {
            if (GameController.isBoard8x8) BestScore8x8 = value;
            else BestScore10x10 = value;
            Preferences.SetInt(GameController.isBoard8x8 ? "BestScore8x8" : "BestScore10x10", value);
        }
    }

    public static void GetData()
    {
        BestScore8x8 = Preferences.GetInt("BestScore8x8");
        BestScore10x10 = Preferences.GetInt("BestScore10x10");
        IsSoundSave = Preferences.GetFloat("IsSoundSave", 1);
        IsMusicSave = Preferences.GetFloat("IsMusicSave", 1);
    }
}
