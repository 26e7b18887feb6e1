namespace Engine;

/// <summary>A walk over the mesh. One object can be filled again and again without garbage.</summary>
public sealed class NavigationPath
{
    internal readonly List<Vector3> points = new();

    public PathState state { get; internal set; }

    /// <summary>From the start to the last point reached. Never empty unless the state is none.</summary>
    public IReadOnlyList<Vector3> corners => points;

    /// <summary>Copies as many corners as the buffer holds and returns their number.</summary>
    public int GetCorners(Vector3[] into)
    {
        int count = Math.Min(points.Count, into.Length);
        points.CopyTo(0, into, 0, count);
        return count;
    }

    public void Clear()
    {
        points.Clear();
        state = PathState.None;
    }
}
