namespace ZoraVurEzororu;

/// <summary>A land with its board, its locks and its table for cards.</summary>
public class Map : Component
{
    /// <summary>Their children are areas.</summary>
    public Transform tableBoxAreaParent, barracksBoxAreaParent;
    public Lock upLock, downLock;

    /// <summary>The lesson points with them at the row of a barracks, and at that of the enemy.</summary>
    public GameObject arrow, arrow2;
}
