namespace Engine;

/// <summary>One of many rays that are cast together. The direction needs no length.</summary>
public struct RayQuery(Vector3 origin, Vector3 direction, float length = float.PositiveInfinity, int layers = Physics.DefaultLayers, bool triggers = true)
{
    public Vector3 origin = origin, direction = direction;
    public float length = length;
    public int layers = layers;
    public bool triggers = triggers;
}
