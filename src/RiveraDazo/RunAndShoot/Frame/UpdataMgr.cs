namespace RunAndShootEnter;

/// <summary>Gives plain objects their turn in each frame. It lasts until the game closes.</summary>
public class UpdataMgr : Component
{
    static UpdataMgr _instance;

    List<IUpdate> lists;

    public static UpdataMgr Instance => _instance == null ? new GameObject("UpdataMgr").AddComponent<UpdataMgr>() : _instance;

    public override void Awake()
    {
        _instance = this;
        Persist(gameObject);
    }

    public static void Rigist(IUpdate u) => (Instance.lists ??= new()).Add(u);

    public static void Remove(IUpdate u)
    {
        if (_instance != null) _instance.lists?.Remove(u);
    }

    // Who is added in this pass has its turn in it, too.
    public override void Update()
    {
        for (int i = 0; lists is not null && i < lists.Count; i++) lists[i].Update();
    }

    public static void Purge()
    {
        if (_instance == null) return;
        _instance.lists?.Clear();
        _instance = null;
    }

    public static void End()
    {
        if (_instance != null) DestroyNow(_instance.gameObject);
    }

    public override void OnDestroy() => Purge();
}
