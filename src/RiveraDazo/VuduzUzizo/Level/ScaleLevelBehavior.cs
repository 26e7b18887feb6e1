namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A thing has to lie in a container, which is too small until two fingers have made it larger.</summary>
public class ScaleLevelBehavior : LevelBehavior
{
    public DragBehavior Target;
    public TouchToScale Container;

    /// <summary>The corners of the thing.</summary>
    [NotStored] public Vector3[] targetPos = new Vector3[4];

    /// <summary>One finger has brought the two together, and it does not fit.</summary>
    bool isTried;

    public override void Start()
    {
        base.Start();
        Target.OnMouseDragCallBack = Container.ScaleBack = Judge;
    }

    void Judge()
    {
        Vector3 at = Target.transform.position, size = Container.transform.localScale;
        // Kept: the scale of the thing does not count.
        Bounds thing = BoxOf(Target), box = BoxOf(Container);
        Vector3 low = at + thing.min, high = at + thing.max;
        targetPos = [new(low.x, high.y, at.z), new(high.x, high.y, at.z), new(high.x, low.y, at.z), new(low.x, low.y, at.z)];
        var room = new Bounds(Container.transform.position + box.center, new Vector3(box.size.x * size.x, box.size.y * size.y, box.size.z));
        isTried = Input.touchCount < 2 && room.Contains(at);
        if (!targetPos.All(corner => room.Contains(corner))) return;
        Target.OnMouseDragCallBack = Container.ScaleBack = null;
        Target.enabled = isTried = false;
        Solve();
    }

    static Bounds BoxOf(Component shown) => shown.GetComponent<SpriteRenderer>().sprite.mesh.bounds;

    public override void Update()
    {
        if (!isTried || !Input.GetMouseButtonUp(0)) return;
        isTried = false;
        Wrong(Container.transform.position);
    }
}
