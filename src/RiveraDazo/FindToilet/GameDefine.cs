namespace FindToilet;

public static class GameDefine
{
    /// <summary>The walker turned around or took a portal.</summary>
    public const int Event_Collider = 1;

    /// <summary>The game was reported as won or lost.</summary>
    public const int Game_Finish = 2;

    public const int Game_Reset = 3;

    /// <summary>Two rooms changed places: a list of the dragged one and the other.</summary>
    public const int Switch_Wall = 4;

    /// <summary>A guided step is done.</summary>
    public const int Guild = 5;

    public const string DATA_LEVEL = "riveradazo/findtoilet/data/level.csv";
    public const string PREFAB_GAME = "riveradazo/findtoilet/prefab/levelcomponents/game.prefab";
    public const string PREFAB_LEVEL = "riveradazo/findtoilet/prefab/levels/level{0}.prefab";

    public enum GameStatus
    {
        /// <summary>The walker walks.</summary>
        Start,

        /// <summary>Waits for the start button.</summary>
        Prepare,

        /// <summary>Level 1 points at the start button, then at the room to drag; level 2 at its room.</summary>
        Guild1, Guild2, Guild3,

        Pause,

        /// <summary>A room is being dragged while he is on his way.</summary>
        Drag,

        End,
    }

    /// <summary>What the walker is on. Idle, he lands on the next floor.</summary>
    public enum LevelStatus { Idle, Floor, Stairs, Ladder, EmptyFloor }
}
