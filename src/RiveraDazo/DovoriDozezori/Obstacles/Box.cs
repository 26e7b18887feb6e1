namespace DovoriDozezoriEnter;

/// <summary>Marks a place for those who lay out boards.</summary>
public class Box : Component
{
    public Color color;
    public Vector3 size = new(0.5f, 0.5f, 0.5f);
}
