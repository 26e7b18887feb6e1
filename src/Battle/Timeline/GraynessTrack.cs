/// <summary>Greys the acting card.</summary>
public class GraynessTrack : TimelineTrack;
