namespace FlexyRing;

/// <summary>What the client keeps for the game.</summary>
[Serializable]
public class FlexyRingGameData
{
    public long gold, score;
}
