namespace CrazyEraser;

/// <summary>What could be saved of a player.</summary>
[Serializable]
public class GameDataCrazyEraser
{
    public long gold, score;
}
