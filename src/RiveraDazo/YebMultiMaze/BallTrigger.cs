namespace YebMultiMaze;

/// <summary>A ball, and the doors that it has behind it.</summary>
public class BallTrigger : Component
{
    /// <summary>All balls are called so; everything knows them by it.</summary>
    public const string Name = "VUSK";

    public MeshRenderer meshRenderer;
    public SphereCollider sphereCollider;

    /// <summary>These do nothing to it any more.</summary>
    [NotStored] public List<Transform> doorList = new();

    public static bool Is(Collider other) => other.gameObject.name == Name;

    public bool IsContainDoor(Transform door) => doorList.Contains(door);
    public void AddFunctionDoor(Transform door) => doorList.Add(door);
    public void AddParentDoor(List<Transform> doors) => doorList.AddRange(doors);
    public void SetMaterial(Material material) => meshRenderer.sharedMaterial = material;
}
