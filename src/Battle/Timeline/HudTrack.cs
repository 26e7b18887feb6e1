/// <summary>Fades the acting card's bars.</summary>
public class HudTrack : TimelineTrack;
