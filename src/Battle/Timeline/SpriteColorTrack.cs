using Ostrel.Battle;

/// <summary>Colours a card.</summary>
public class SpriteColorTrack : TimelineTrack
{
    public TrackBindingStamp bindingStamp;
    public LayerMask mask = -1;
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
}
