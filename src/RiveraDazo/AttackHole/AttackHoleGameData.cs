namespace AttackHole;

/// <summary>What the game could keep; it keeps nothing yet.</summary>
[Serializable]
public class AttackHoleGameData
{
    public long gold, score;
}
