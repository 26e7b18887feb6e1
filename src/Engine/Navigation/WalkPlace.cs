namespace Engine;

/// <summary>One place while a walkable mesh is being built.</summary>
sealed class WalkPlace
{
    public int column, area, index;
    /// <summary>The ground in this cell lies between these; they are one unless it slopes.</summary>
    public float low, high;
    public float ceiling;
    /// <summary>The four sides, then the four corners.</summary>
    public readonly WalkPlace[] links = new WalkPlace[8];

    public float height => (low + high) / 2;
}
