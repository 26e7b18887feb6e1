namespace vuskPimzoZadiEnter;

/// <summary>The points that one path runs through, from its start to the hole.</summary>
public class PathNodes : Component
{
    public List<Vector3> nodes = new();
}
