namespace SwordCutRun;

/// <summary>All points in which two shapes differ.</summary>
public class BlendShape
{
    public BlendShapeVertex[] vertices;
}
