namespace BrickRunnerEnter;

[Serializable]
public class TimeRedPacketData
{
    /// <summary>When the count began, or 0.</summary>
    public ulong startMergeRecoveryTime;
}
