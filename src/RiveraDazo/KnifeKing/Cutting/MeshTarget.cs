namespace KnifeKing;

/// <summary>The mesh beside it can be cut.</summary>
public class MeshTarget : Component
{
    /// <summary>Gone once it is cut; without one its own object.</summary>
    public GameObject root;
}
