namespace SwordCutRun;

/// <summary>Gives an item its halves: the whole, cut through its middle.</summary>
[ClassOrder(-10)]
public class Halved : Component
{
    public MeshRenderer whole, left, right;

    /// <summary>What one sees inside.</summary>
    public Material flesh;

    public override void Awake()
    {
        (left.sharedMesh, right.sharedMesh) = GameMgr.Instance.GetComponent<Knife>().Cut(whole.sharedMesh);
        left.sharedMaterials = right.sharedMaterials = [.. whole.sharedMaterials, flesh];
    }
}
