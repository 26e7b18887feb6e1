/// <summary>Squeezes the acting card.</summary>
public class ShrinkTrack : TimelineTrack;
