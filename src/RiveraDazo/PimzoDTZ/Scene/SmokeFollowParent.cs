namespace vuskPimzoDTZEnter;

/// <summary>Goes where its parent goes, and does not turn or grow with it.</summary>
public class SmokeFollowParent : Component
{
    [NotStored] public Transform parent;

    public override void Start()
    {
        parent = transform.parent;
        // What the level makes ends with the level.
        transform.SetParent(PimzoDTZEnter.Instance.root, true);
    }

    public override void Update()
    {
        if (parent != null) transform.position = parent.position;
        else Destroy(gameObject);
    }
}
