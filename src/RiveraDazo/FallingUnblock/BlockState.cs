namespace FallingUnblock;

/// <summary>The next step of the board between two moves.</summary>
public enum BlockState
{
    NONE = 0,
    MOVE_NEXT_LINE = 1,
    FALL = 2,
    DELETE_LINE = 3,
    RESTART_GAME = 4,
    SECOND_CHANCE = 5,
    GAME_OVER = 6,
    TUTORIAL = 7,

    /// <summary>Has no step.</summary>
    SHOW_GAME_OVER_POPUP = 8,
}
