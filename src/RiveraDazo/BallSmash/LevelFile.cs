namespace BallSmash;

/// <summary>A tower as its file describes it, from the top: after the headings a line for each layer, <c>1,disc,"0,0,1,0,0,0,0,0,0"</c>.</summary>
public static class LevelFile
{
    /// <returns>The walls of each layer, 1 for a wall, and the shape that the first line names.</returns>
    public static (List<List<int>> bricks, string shape) Read(string text)
    {
        var bricks = new List<List<int>>();
        string shape = "";
        foreach (string line in text.Split('\n').Skip(1))
        {
            if (line.Length == 0) continue;
            string[] parts = line.Split('"');
            if (shape.Length == 0) shape = parts[0].Split(',')[1];
            bricks.Add([.. parts[1].Split(',').Select(int.Parse)]);
        }
        return (bricks, shape);
    }
}
