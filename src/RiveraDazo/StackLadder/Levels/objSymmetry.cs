namespace StackLadderEnter;

/// <summary>The same, and over to the other side of the road.</summary>
public class objSymmetry : Component
{
    public float dist = 1.6f;

    public void Symmetry()
    {
        Vector3 at = transform.localPosition;
        transform.localPosition = new Vector3(-at.x, at.y, MathF.Round(at.z / dist) * dist);
    }
}
