namespace RuduvOdururoEnter;

/// <summary>What the game knows as long as the client runs.</summary>
public class DynamicData : Singleton<DynamicData>
{
    public int nowScore;

    /// <summary>Gifts sparkle when they open, while both are set. The first run clears the second one for good.</summary>
    public bool isEnd = true, isAirportManager = true;
}
