/*
 * Copies templates into the level on demand: coins and glitter when their events are broadcast,
 * bullets by a direct call. Each call makes a new object, placed beside the pool under its parent.
 * Start adds the two listeners and OnDestroy removes the same ones, so a destroyed pool is no
 * longer called.
 */
namespace RirizidOriduv;

/// <summary>Makes coins, their glitter, and bullets.</summary>
public class PoolManager : Component
{
    public GameObject flyCoin, Fx_Coin, Fly_Bullet;

    /// <summary>
    /// Looked up anew at each call, so it finds the pool of the level that is open now.
    /// </summary>
    public static PoolManager getI() => RirizidOriduvEnter.Instance.root.Find("Pool").GetComponent<PoolManager>();

    public override void Start()
    {
        EventManager.Instance.AddListener<Vector3, int>(EventDefine.FlyDollar, onFlyDollar);
        EventManager.Instance.AddListener<Vector3>(EventDefine.Fx_FlyDollar, onFxFlyDollar);
    }

    public override void OnDestroy()
    {
        EventManager.Instance.RemoveListener<Vector3, int>(EventDefine.FlyDollar, onFlyDollar);
        EventManager.Instance.RemoveListener<Vector3>(EventDefine.Fx_FlyDollar, onFxFlyDollar);
    }

    GameObject Make(GameObject template, Vector3 position)
    {
        GameObject made = Copy(template, transform.parent);
        made.transform.position = position;
        return made;
    }

    public GameObject createBullet(Vector3 position) => Make(Fly_Bullet, position);
    public void onFlyDollar(Vector3 position, int count) => Make(flyCoin, position + new Vector3(0, 1, 0)).GetComponent<FlyDollar>().fly(count);
    public void onFxFlyDollar(Vector3 position) => Make(Fx_Coin, position);
}
