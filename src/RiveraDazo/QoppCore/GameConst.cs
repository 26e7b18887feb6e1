namespace ZizedOzoziru.QoppGame;

/// <summary>What the game tells the framework below it.</summary>
public static class GameConst
{
    public const string GameName = "NS";
    public const int GameFrameRate = 60;

    /// <summary>Whether resources come from bundles.</summary>
    public static readonly bool UseAssetBundle = true;
    public const bool UpdateMode = false;
}
