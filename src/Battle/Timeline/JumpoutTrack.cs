/// <summary>Lets a copy of the acting card jump out of its place.</summary>
public class JumpoutTrack : TimelineTrack;
