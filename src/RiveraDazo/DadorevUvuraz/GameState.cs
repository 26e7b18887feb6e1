namespace DadorevUvurazEnter;

/// <summary>Where a level stands. Some are never entered here: there is no map of levels and no shop.</summary>
public enum GameState
{
    Loading, Map, PlayMenu, Playing, Highscore, OutOfMoves, GameOver, PreFailed, Pause, WinProccess, WinBanner, WinMenu,
    WaitForPopup, WaitAfterClose, BlockedGame, Tutorial, PrePlayBanner, WaitForTarget2,
}
