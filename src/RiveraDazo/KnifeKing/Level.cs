namespace KnifeKing;

/// <summary>What a level asks for, and where it plays.</summary>
public class Level
{
    public int id { get; set; }
    public int targetScore { get; set; }

    /// <summary>1 desert, 2 sky, 3 morning mist.</summary>
    public int sceneType { get; set; }
}
