/*
 * Creates shots when messages ask for them and keeps them in three lists, for opponents, traps and
 * the player. Init subscribes to the messages and Clear unsubscribes and forgets the shots. Update
 * must be called regularly, because the shots count their flying time there. A shot that has ended
 * stays in its list, and its state None marks it as free for the next request.
 */
namespace DrawPunchEnter;

/// <summary>Makes all that flies, and uses it again.</summary>
public class BulletMgr : Singleton<BulletMgr>
{
    readonly List<BulletItemView> bulletList = new();
    readonly List<BulletTrapItemView> bulletTrapList = new();
    readonly List<BulletPlayerItemView> bulletPlayerList = new();

    /// <summary>
    /// Each read builds a new collection, so a loop over it is not disturbed when a shot is added
    /// to one of the lists meanwhile.
    /// </summary>
    IEnumerable<FlyingItemView> all => [.. bulletList, .. bulletTrapList, .. bulletPlayerList];

    public void Init() => Listen(true);

    public void Clear()
    {
        bulletList.Clear();
        bulletTrapList.Clear();
        bulletPlayerList.Clear();
        Listen(false);
    }

    /// <summary>
    /// Both directions use the same pairs, so whatever Init registers is removed again by Clear.
    /// </summary>
    void Listen(bool listens) => Send.Listen(listens,
        (SendType.TryCreateBullet, OnTryCreateBullet), (SendType.TryCreatePlayerBullet, OnTryCreatePlayerBullet),
        (SendType.CreateTrapCannonBullet, OnCreateTrapCannonBullet), (SendType.RestartGame, OnRestartGame));

    public void Update()
    {
        foreach (FlyingItemView bullet in all) bullet.Update();
    }

    /// <summary>
    /// The arguments are type, direction, muzzle and shooter, in this order. Without a muzzle
    /// nothing is fired.
    /// </summary>
    void OnTryCreateBullet(object[] args)
    {
        if (args[2] is Transform muzzle && muzzle != null) CreateBullet((BulletType)args[0], (Vector3)args[1], muzzle, (EnemyItemView)args[3]);
    }

    void OnTryCreatePlayerBullet(object[] args)
    {
        if (args[2] is Transform muzzle && muzzle != null) CreatePlayerBullet((BulletType)args[0], (Vector3)args[1], muzzle, (PlayerItemView)args[3]);
    }

    void OnCreateTrapCannonBullet(object[] args) => CreateTrapBullet((BulletType)args[0], (Transform)args[1], (int)args[2]);

    void CreateBullet(BulletType type, Vector3 dir, Transform muzzle, EnemyItemView shooter) =>
        Free(bulletList, type, "bullet_" + type, body => new BulletItemView(body, type)).SetData(muzzle, dir, shooter);

    void CreatePlayerBullet(BulletType type, Vector3 dir, Transform muzzle, PlayerItemView shooter) =>
        Free(bulletPlayerList, type, "bullet_" + type + "_Player", body => new BulletPlayerItemView(body, type)).SetData(muzzle, dir, shooter);

    void CreateTrapBullet(BulletType type, Transform spawn, int damage) =>
        Free(bulletTrapList, type, "bulletTrap", body => new BulletTrapItemView(body, type)).SetData(spawn, damage);

    /// <summary>
    /// Takes the first idle shot of the same type, and makes one only if there is none. With two
    /// arrows in flight a third request adds a third; once one of them has ended, the next request
    /// uses that one again.
    /// </summary>
    static T Free<T>(List<T> list, BulletType type, string template, Func<GameObject, T> make) where T : FlyingItemView
    {
        T free = list.Find(b => b.State == ItemState.None && b.Type == type);
        if (free is null) list.Add(free = make(ObjectPool.Instance.Get("Bullet", template, true)));
        return free;
    }

    void OnRestartGame(object[] _)
    {
        foreach (FlyingItemView bullet in all)
            if (bullet.State == ItemState.Use) bullet.ClearData();
    }
}
