namespace ZirovUdaravuriru;

/// <summary>What lies in a level's heap. Entries are written "kind-count".</summary>
public class LevelConfigure
{
    public int levelId { get; set; }

    /// <summary>The template that holds the kinds.</summary>
    public int thingGroup { get; set; }

    /// <summary>Of shuffles, freezes and magnets.</summary>
    public int[] propCountArray { get; set; }
    public string[] targetArray { get; set; }
    public string[] otherArray { get; set; }
}
