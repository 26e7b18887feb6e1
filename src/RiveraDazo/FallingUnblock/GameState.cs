namespace FallingUnblock;

public enum GameState
{
    NONE = 0,

    /// <summary>The board is busy. (The name is fixed: templates and tables use it.)</summary>
    WATING = 1,

    /// <summary>The player may move a block.</summary>
    PLAY = 2,
    OTHER_SCREEN = 3,
}
