namespace YebMultiMaze;

public static class MainEventDefine
{
    /// <summary>The bucket holds more than it keeps.</summary>
    public const string DESTROY_BALL_EVENT = "destroyBallEvent";

    /// <summary>A ball was taken out of the bucket: its object.</summary>
    public const string REMOVE_BALL_EVENT = "removeBallEvent";

    /// <summary>There are more or fewer balls.</summary>
    public const string UPDATE_BALL_NUM = "updateBallNum";

    /// <summary>1 won, 0 lost. (The name is fixed.)</summary>
    public const string GAME_RESUT_EVENT = "gameResultEvent";
}
