namespace BrickRunnerEnter;

[Serializable]
public class LevelInfo
{
    public int id;
    public List<MapCell> mapStrs = new();

    /// <summary>Bonus lanes.</summary>
    public int multiCount;

    /// <summary>Of the final stage, in boards.</summary>
    public int stageHeight;
    public int groundColor, avatorColor;
}
