namespace Ostrel.Battle;

/// <summary>The announcement of a round.</summary>
[ScriptSlots]
public class EpisodeRoundStart : Episode
{
    public int round;

    /// <summary>Seconds that it lasts at least.</summary>
    public float minDuring = 0.2f;
}
