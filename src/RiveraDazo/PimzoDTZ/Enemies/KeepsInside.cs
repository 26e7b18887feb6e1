namespace vuskPimzoDTZEnter;

/// <summary>For whoever is too big for the places where others begin.</summary>
public class KeepsInside : Component
{
    /// <summary>Metres from the field's middle.</summary>
    public float farthest = 4;

    /// <summary>So much further up.</summary>
    public float behind = 0.8f;

    public override void Start()
    {
        Vector3 at = transform.position;
        transform.position = new Vector3(Math.Clamp(at.x, -farthest, farthest), at.y + behind, at.z);
    }
}
