namespace ZAZIzeves.Scripts;

public enum GameState
{
    Prepare, Playing, GameOver, Win, Pause,

    /// <summary>No moves are left; one may go on with new ones.</summary>
    Prefailed,
    PreWin, PreWinAnimation, Tutorial,

    /// <summary>No move is possible: all blocks get new colours.</summary>
    Regen,
    PrepareTutorial, CameraAnimation, SwitchTutorial,
}
