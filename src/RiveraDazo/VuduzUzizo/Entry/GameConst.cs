namespace vuskVuduzUzizo.Scripts;

public static class GameConst
{
    public static string GameName = "Quizorn2";
    public const int GameFrameRate = 60;

    /// <summary>Pixels for which the screens are made.</summary>
    public const int designWidth = 1080, designHeight = 1920;
}
