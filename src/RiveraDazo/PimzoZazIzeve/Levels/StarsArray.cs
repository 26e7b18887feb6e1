namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>The scores that are worth a star each, lowest first.</summary>
[Serializable]
public class StarsArray
{
    public List<int> scores = new();

    public static StarsArray Usual() => new() { scores = [100, 200, 300] };

    public int GetEarnedStars(int score) => scores.Count(wanted => score >= wanted);
}
