using Ostrel.Battle;

/// <summary>Lets a card glow.</summary>
public class SpriteSelfLightTrack : TimelineTrack
{
    public TrackBindingStamp bindingStamp;
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
}
