namespace SwordCutRun;

/// <summary>How one point differs between two shapes.</summary>
public class BlendShapeVertex
{
    public int originalIndex;

    /// <summary>The way from the first shape to the second.</summary>
    public Vector3 position, normal;
}
