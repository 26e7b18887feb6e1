namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>How one level went when it was played by itself.</summary>
[Serializable]
public class TSVParseObject
{
    public int id, score, stars, level, colors, moves;
    public bool fail;
    public int winChance;
}
