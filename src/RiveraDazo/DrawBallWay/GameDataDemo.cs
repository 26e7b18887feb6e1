namespace DrawBallWay;

/// <summary>What the game could store. Nothing fills it.</summary>
[Serializable]
public class GameDataDemo
{
    public long gold, score;
}
