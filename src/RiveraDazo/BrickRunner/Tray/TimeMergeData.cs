namespace BrickRunnerEnter;

[Serializable]
public class TimeMergeData
{
    /// <summary>Boards that may still be taken.</summary>
    public ulong curCreateCount = 20;

    /// <summary>Since when the next one is on its way, or 0.</summary>
    public ulong startMergeRecoveryTime;
}
