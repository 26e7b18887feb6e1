using vusk;

namespace RiveraDazo.LasterOverload;

/// <summary>A level: sets up the three boards and their cameras, and knows all nodes.</summary>
public partial class LasterOverloadGame : Component
{
    /// <summary>Seconds until the solution can be seen.</summary>
    public const float TipTime = 25;

    /// <summary>Height to width of the screen that levels are made for.</summary>
    public const float StandardSceneSize = 1.7777778f;

    public const float BaseLineLength = 1;

    public static LasterOverloadGame Game { get; private set; }

    [NotStored] public readonly List<BaseNode> nodes = new();
    [NotStored] public readonly List<Battery> batteries = new();

    public SoundSource winAudioPrefab;
    SoundSource winAudio;
    public GameUI ui;
    [NotStored] public GameData gameData;

    /// <summary>Holds a camera, and "Nodes" with the nodes.</summary>
    public GameObject gameScene;
    Transform nodesParent;

    /// <summary>The solved board with a camera of its own.</summary>
    public GameObject tipScene;
    GameObject initScene;

    public LinkeFactory linkerFactory;

    /// <summary>Begins in the moment in which the last battery is full.</summary>
    public ParticleSystem party;

    public SpriteRenderer floor;

    /// <summary>In all rooms; they go on when the level is solved.</summary>
    public SpriteRenderer lights;

    /// <summary>Answers a touch on a field that is empty.</summary>
    public ParticleSystem ripple;

    /// <summary>The camera as it is during play.</summary>
    (Vector3 at, float size) view;

    public int LevelIndex { get => gameData.levelIndex; set => gameData.levelIndex = value; }

    public override void Awake()
    {
        if (Game != null)
        {
            gameObject.SetActive(false);
            Destroy(gameObject);
            return;
        }
        Game = this;
        initScene = Copy(gameScene, gameScene.transform.parent);
        initScene.transform.position = gameScene.transform.position + Vector3.left * 100;
        Camera startCamera = initScene.GetComponentInChildren<Camera>(true);
        if (startCamera == null)
        {
            Log.Error("相机必须处于场景下");
            enabled = false;
            return;
        }
        SoundListener listener = startCamera.GetComponent<SoundListener>();
        if (listener != null) DestroyNow(listener);

        LasterOverloadEnter.Enter.state = GAME_STATE.PLAYING;
        nodesParent = gameScene.transform.Find("Nodes");
        gameData.ui = ui;
        gameData.linkers = new List<Link>();
        gameData.gameCamera = gameScene.GetComponentInChildren<Camera>(true);
        gameData.initGameCamera = startCamera;
        gameData.tipCamera = tipScene.GetComponentInChildren<Camera>(true);
        float taller = Math.Max(1, (float)Screen.height / Screen.width / StandardSceneSize);
        foreach (Camera camera in new[] { gameData.gameCamera, startCamera, gameData.tipCamera }) camera.orthographicSize *= taller;
        view = (gameData.gameCamera.transform.localPosition, gameData.gameCamera.orthographicSize);
        foreach (Camera camera in new[] { startCamera, gameData.tipCamera })
            camera.gameObject.AddComponent<AutoRTHandle>().Init((int)(Screen.width * 1.5f), Screen.height);

        linkerFactory = gameData.linkerFactory = Copy(linkerFactory);
        linkerFactory.Init(transform);
        Persist(gameObject);
        foreach (SoundListener other in GetComponentsInChildren<SoundListener>(true)) other.enabled = false;
        winAudioPrefab.volume = LasterOverloadEnter.Enter.effectvolum;
    }

    public override void OnDestroy()
    {
        if (initScene != null) Destroy(initScene);
        StopEnd();
    }

    public void AddNode(BaseNode node)
    {
        if (node == null) return;
        nodes.Add(node);
        if (node is Battery battery) batteries.Add(battery);
    }

    public void RemoveNode(BaseNode node)
    {
        nodes.Remove(node);
        if (node is Battery battery) batteries.Remove(battery);
    }

    public void GameReset()
    {
        if (gameData.ending && LasterOverloadEnter.Enter.state != GAME_STATE.FINISH) return;
        Each(static (BaseNode node, ref GameData data) => node.OnGameReset(ref data));
        gameData.OnReset();
        turnTime = 0;
        foreach (LinkerRenderer beam in activeLinkers) linkerFactory.Release(beam);
        foreach (LinkerRenderer beam in fadeLinkers) linkerFactory.Release(beam);
        activeLinkers.Clear();
        fadeLinkers.Clear();
        nodesParent.localScale = Vector3.one;
        lights.color = lights.color with { a = 0 };
        StopEnd();
        (gameData.gameCamera.transform.localPosition, gameData.gameCamera.orthographicSize) = view;
        if (winAudio != null) DestroyNow(winAudio.gameObject);
    }
}
