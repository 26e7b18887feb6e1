using Ostrel.Battle;

/// <summary>Puts an effect into the outline of cards.</summary>
public class FlashTrack : TimelineTrack
{
    public TrackBindingStamp bindingStamp;
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
}
