namespace RirizidOriduv;

/// <summary>A coin that flies to the player once it has a target.</summary>
public abstract class FlyingCoin : Component
{
    /// <summary>It glitters there while the coin lies.</summary>
    public GameObject FxObj;
    protected Transform tar;

    /// <summary>The share of the way that it makes in a second; enough to catch the fastest player.</summary>
    public float speed = 12;
    public float Rotatespeed = 8;

    /// <summary>What it is worth.</summary>
    public int AddCoin = 1;

    protected static Transform TargetOf(GameObject player) => player.transform.Find("Target");

    public override void Update()
    {
        if (tar == null) return;
        if (Vector3.Distance(transform.position, tar.position) < 1)
        {
            EventManager.Instance.Broadcast(EventDefine.Fx_FlyDollar, tar.position);
            EventManager.Instance.Broadcast(EventDefine.AddCoin, AddCoin);
            Destroy(gameObject);
            tar = null;
            return;
        }
        Vector3 way = tar.position - transform.position;
        transform.position = Vector3.Lerp(transform.position, tar.position, speed * Clock.deltaTime);
        transform.rotation = Rotation.Slerp(transform.rotation, Rotation.LookRotation(way), Rotatespeed * Clock.deltaTime);
    }
}
