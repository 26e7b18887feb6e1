namespace BasketBallMachine;

/// <summary>What could be saved of a player.</summary>
[Serializable]
public class GameDataDemo
{
    public long gold, score;
}
