namespace RuduvOdururoEnter.Constants;

/// <summary>A room: its places to build.</summary>
[Serializable]
public class BuildInfo
{
    public int id;

    /// <summary>Three values for each place: its number, the hits it needs, and the hammers one must hold to hit it.</summary>
    public List<int> buildIndex = new(), buildNums = new(), prices = new();
}
