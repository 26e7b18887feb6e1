namespace Engine;

/// <summary>Places with numbers and the ways between them: a grid, a graph of points, anything.</summary>
public interface IPlaces
{
    int count { get; }

    /// <summary>Tells the search every way out of a place, with <see cref="PathSearch.Way"/>.</summary>
    void TellWays(int place, PathSearch search);

    /// <summary>The least that the way between two places can cost.</summary>
    float LeastCost(int from, int to);
}
