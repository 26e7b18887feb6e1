namespace RuduvOdururoEnter;

/// <summary>The models of all rooms, and what is built and open in them.</summary>
public class SceneControl : Component
{
    public static SceneControl _instance;

    /// <summary>What the rooms' camera sees.</summary>
    public RenderTarget sceneRender;
    public Transform sceneCamera;

    /// <summary>Its children are the rooms, and theirs the places to build.</summary>
    public Transform All;
    public List<TransInfo> Things = new();
    public List<Lock> allLocks = new();

    /// <summary>Covers a room that is still locked.</summary>
    public List<GameObject> sceneLock = new();

    public override void Awake() => _instance = this;

    public override void Start()
    {
        sceneRender = new RenderTarget(Screen.width, Screen.height);
        sceneCamera.GetComponent<Camera>().targetTexture = sceneRender;
    }

    public override void OnDestroy()
    {
        if (sceneRender != null) Destroy(sceneRender);
    }

    public override void OnEnable()
    {
        AppData data = AppData.Instance;
        if (data.LockInfo.Count == 0)
        {
            // The first room is open.
            data.LockSceneIndex = allLocks.Select((_, room) => room == 0 ? 1 : 0).ToList();
            data.LockInfo = allLocks.Select((room, i) => Info(room.locks.Count, i == 0 ? 1 : 0)).ToList();
        }
        for (int room = 0; room < allLocks.Count; room++)
            for (int i = 0; i < allLocks[room].locks.Count; i++) allLocks[room].locks[i].SetActive(data.LockInfo[room].sceneInfos[i] != 1);
        for (int room = 0; room < sceneLock.Count; room++) sceneLock[room].SetActive(data.LockSceneIndex[room] != 1);
        GetPos();
    }

    public void GetPos()
    {
        Things = All.Cast<Transform>().Select(room => new TransInfo { pos = room.Cast<Transform>().ToList() }).ToList();
        if (AppData.Instance.SceneList.Count == 0) AppData.Instance.SceneList = Things.ConvertAll(room => Info(room.pos.Count, 0));
    }

    static SceneBuildInfo Info(int count, int value) => new() { sceneInfos = Enumerable.Repeat(value, count).ToList() };
}
