namespace BrickRunnerEnter;

/// <summary>Marks a place for those who lay out courses.</summary>
public class Box1 : Component
{
    public Color color;
    public Vector3 size = new(0.8f, 0.8f, 0.8f);
}
