/// <summary>Moves the acting card's place.</summary>
public class TransformAnimationTrack : TimelineTrack;
