/// <summary>
/// Tests whether one rectangle lies wholly within another, by comparing their four edges.
/// </summary>
public static class Rect2Extension
{
    /// <summary>Borders count as inside.</summary>
    public static bool Contains(this Rect self, Rect other) =>
        other.xMin >= self.xMin && other.xMax <= self.xMax && other.yMin >= self.yMin && other.yMax <= self.yMax;
}
