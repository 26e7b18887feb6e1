namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

public struct DelayedQueueItem
{
    /// <summary>Of the game's clock, from which on the action is due.</summary>
    public float time;
    public Action action;
}
