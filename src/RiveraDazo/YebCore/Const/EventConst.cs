namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Const;

/// <summary>The framework's own events.</summary>
public static class EventConst
{
    public const int UI_UPDATEVIEW_UPDATE_PROGRESS = 100;

    /// <summary>With a truth value: whether the client was paused.</summary>
    public const int APPLICATION_PAUSE = 101;
}
