namespace DrawPunchEnter;

/// <summary>What all bullets have in common: one push at the start, one hit at most, and an end after some seconds.</summary>
public abstract class FlyingItemView
{
    /// <summary>Nothing reads it: the push at the start decides how fast it flies.</summary>
    public const float speed = 20;

    public readonly GameObject ItemGO;
    public readonly Transform Trans;
    public readonly BulletType Type;
    public ItemState State;

    protected readonly Body rb;
    protected readonly Collider collider;
    protected Vector3 dir;
    protected bool isHit;

    readonly TrailRenderer trailRenderer;

    /// <summary>Seconds, so far and in all.</summary>
    float curTime;

    protected virtual float moveTime => 2;

    protected FlyingItemView(GameObject item, BulletType type)
    {
        (ItemGO, Trans, Type) = (item, item.transform, type);
        (rb, collider, trailRenderer) = (item.GetComponent<Body>(), item.GetComponent<Collider>(), Util.GetChildControl<TrailRenderer>(item, "Trail"));
        Util.AddMissingComponent<ColliderCheck>(item).colliderEvent += OnColliderEnter;
    }

    protected void Launch(Transform muzzle)
    {
        isHit = false;
        Trans.SetPose(muzzle.position, muzzle.rotation);
        if (trailRenderer != null) trailRenderer.Clear();
        dir = muzzle.forward;
        State = ItemState.Use;
        rb.isKinematic = false;
        ItemGO.SetActive(true);
    }

    protected abstract void OnColliderEnter(Collision collision);

    public void Update()
    {
        if (State != ItemState.Use) return;
        if (curTime >= moveTime) ClearData();
        else curTime += Clock.deltaTime;
    }

    public virtual void ClearData()
    {
        curTime = 0;
        rb.isKinematic = true;
        State = ItemState.None;
        ItemGO.SetActive(false);
    }
}
