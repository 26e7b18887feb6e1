namespace ZirovUdaravuriru;

/// <summary>How long a level lasts, in seconds, and on what it is played.</summary>
public class Level
{
    public int levelId { get; set; }
    public float totalTime { get; set; }

    /// <summary>From 1.</summary>
    public int floorIndex { get; set; }
}
