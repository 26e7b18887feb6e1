namespace CastleRaid;

/// <summary>The lines that the finger has dug, in their order, for those who follow them.</summary>
public class Trail
{
    /// <summary>Pixels between two points, how far a line is seen, and how far ahead one looks along it.</summary>
    const float Step = 20, Sight = 110, Ahead = 70;

    readonly List<List<Vector2>> lines = new();

    /// <summary>Nobody has dug yet.</summary>
    public bool isEmpty => lines.Count == 0;

    public void Begin() => lines.Add([]);

    public void Add(Vector2 point)
    {
        if (lines.Count == 0) Begin();
        List<Vector2> line = lines[^1];
        if (line.Count == 0 || Vector2.Distance(line[^1], point) >= Step) line.Add(point);
    }

    /// <returns>The way from here to where the nearest line goes on; zero where there is none, or where it ends.</returns>
    public Vector2 From(Vector2 place)
    {
        (List<Vector2> nearest, int index, float least) = (null, 0, Sight);
        foreach (List<Vector2> line in lines)
            for (int i = 0; i < line.Count; i++)
                if (Vector2.Distance(line[i], place) is var distance && distance < least) (nearest, index, least) = (line, i, distance);
        if (nearest is null) return Vector2.zero;
        Vector2 from = nearest[index];
        while (index < nearest.Count - 1 && Vector2.Distance(nearest[index], from) < Ahead) index++;
        return nearest[index] == from ? Vector2.zero : nearest[index] - place;
    }
}
