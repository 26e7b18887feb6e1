namespace DiceMan;

/// <summary>Kept; nothing reads it.</summary>
[Serializable]
public class DiceManData
{
    public int gold, score;
}
