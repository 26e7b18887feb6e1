namespace vuskPimzoDTZEnter;

/// <summary>For whoever is too broad for the outer places: he begins further in.</summary>
public class KeepsInside : Component
{
    /// <summary>Metres from the field's middle.</summary>
    public float farthest = 4;

    public override void Start()
    {
        Vector3 at = transform.position;
        transform.position = new Vector3(Math.Clamp(at.x, -farthest, farthest), at.y, at.z);
    }
}
