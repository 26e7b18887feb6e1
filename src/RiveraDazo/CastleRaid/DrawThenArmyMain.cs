using System.Collections;

namespace CastleRaid;

/// <summary>Stands above all of a level: order of drawing, what the camera looks at, stragglers, and tips.</summary>
public class DrawThenArmyMain : Component
{
    /// <summary>Tips stay closed that long after a touch, and open that long by <see cref="WaitShowTips"/>.</summary>
    const float TipsTime = 5;

    /// <summary>The camera keeps its soldier until another one is that far to the right of him.</summary>
    const float Ahead = 0.5f;

    /// <summary>Of the level that came last.</summary>
    public static DrawThenArmyMain instance;

    public Camera camera;
    public DTACameraFollow cameraFollow;

    /// <summary>Each carries a renderer.</summary>
    public Transform basicRoot, blockRoot, topBlockRoot, sodiersRoot, enemyRoot;

    /// <summary>Soldiers that far behind the camera are given up; below 1 none are.</summary>
    public int ClearSodierDistance = -1;
    public bool openAudio = true;
    public GrassGameController gameController;

    readonly Dictionary<EventName, Action> mEvents = new();

    /// <summary>Seconds in which no tips open. (The name is fixed: countdown.)</summary>
    public float daojishi;
    RunningTask showing;

    public override void Awake()
    {
        instance = this;
        DTAAudioManager.GetSingleton().SetAudioState(openAudio);
        RegisterCallBack(EventName.damp, ShowTips);
        RegisterCallBack(EventName.wait, CloseTips);
    }

    public override void Start() => Init();

    void Init()
    {
        if (camera != null) cameraFollow = DrawThenArmyHelp.GetOrAddComponent<DTACameraFollow>(camera.gameObject);
        gameController = GetComponent<GrassGameController>();
        SetCameraFllower();
        Transform[] roots = [basicRoot, blockRoot, topBlockRoot, sodiersRoot, enemyRoot];
        int[] orders = [1, 500, 1700, 2000, 2000];
        for (int i = 0; i < roots.Length; i++) SetTransOrder(roots[i], orders[i]);
        foreach (Transform root in roots) SortOrderTrans(root);
    }

    public override void Update()
    {
        SetCameraFllower();
        CheckClearSodier();
        daojishi = MathF.Max(0, daojishi - Clock.deltaTime);
    }

    void SetCameraFllower()
    {
        if (cameraFollow == null || gameController == null || !gameController.FristSodier.Exists(out GrassSodier first)) return;
        if (cameraFollow.target == null || first.transform.localPosition.x - cameraFollow.target.localPosition.x > Ahead) cameraFollow.SetTraget(first.transform);
    }

    void CheckClearSodier()
    {
        if (ClearSodierDistance < 1) return;
        float last = cameraFollow.transform.position.x - ClearSodierDistance;
        foreach (GrassSodier soldier in gameController.GetAllSodier().Where(s => s.transform.position.x <= last).ToArray())
        {
            gameController.RecreaceSodier(soldier);
            Destroy(soldier.gameObject);
        }
    }

    /// <summary>The first one for an event stays.</summary>
    public void RegisterCallBack(EventName ev, Action callback) => mEvents.TryAdd(ev, callback);

    /// <summary>The event stays taken.</summary>
    public void UnRegisterCallBack(EventName ev) { if (mEvents.ContainsKey(ev)) mEvents[ev] = null; }

    public void Dispatch(EventName ev) { if (mEvents.TryGetValue(ev, out Action callback)) callback?.Invoke(); }

    public void ShowTips() { if (daojishi <= 0) Dispatch(EventName.tipsopen); }

    public void CloseTips()
    {
        daojishi = TipsTime;
        Dispatch(EventName.tipsclose);
    }

    /// <summary>Opens the tips for a while.</summary>
    public void ShowTipsAWhile() => showing ??= StartTask(WaitShowTips());

    IEnumerator WaitShowTips()
    {
        Dispatch(EventName.tipsopen);
        yield return Wait.Seconds(TipsTime);
        Dispatch(EventName.tipsclose);
        showing = null;
    }

    public void SetResultCallback(Action<bool> callback) => gameController.SetResultCallBack(callback);
    public void SetFirstSliderCallBack(Action callback) => gameController.SetFirstSliderCallBack(callback);

    public void SetTransOrder(Transform node, int order) => node.GetComponent<Renderer>().sortingOrder = order;

    /// <summary>Everything below the node is drawn over it, in the order of the tree.</summary>
    public void SortOrderTrans(Transform node)
    {
        int order = node.GetComponent<Renderer>().sortingOrder;
        foreach (Renderer part in node.GetComponentsInChildren<Renderer>(inactiveToo: true)) part.sortingOrder = ++order;
    }
}
