/// <summary>Dissolves the acting card.</summary>
public class CardDissolveTrack : TimelineTrack;
