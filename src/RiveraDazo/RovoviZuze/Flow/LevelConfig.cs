namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>A row of the level table.</summary>
public class LevelConfig
{
    public int Id { get; set; }
    public string LevelName { get; set; }

    /// <summary>Of the template, without folder and ending.</summary>
    public string MapName { get; set; }
    public List<AiInfo> AILists { get; set; } = [];
}
