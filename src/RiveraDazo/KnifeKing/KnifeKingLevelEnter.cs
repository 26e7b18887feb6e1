using vusk;
using vusk.MiniGameBase;

namespace KnifeKing;

/// <summary>On the game's root: sets a level up, shows it bit by bit, counts points and decides.</summary>
public partial class KnifeKingLevelEnter : Component
{
    static KnifeKingLevelEnter _ins;

    public static KnifeKingLevelEnter Ins => _ins;

    [NotStored] public Dictionary<string, Action> btnNames = new();
    public Label levelTitle, scoreText;
    [NotStored] public int currentScore, targetScore;

    /// <summary>Takes the copy of the level, and is that copy from then on.</summary>
    public Transform levelParent;
    public Transform poolParent;
    public Camera tempMainCamera;

    /// <summary>Of ground that kills: lava and poison. (The names are fixed: templates use them.)</summary>
    public Material yanjiangMat, duyeMat;

    /// <summary>Sky and background of each scene type.</summary>
    public List<Material> skyMaterial = new();
    public List<GameObject> backgrounds = new();

    /// <summary>Two systems of particles for a win.</summary>
    public GameObject successEffect;
    [NotStored] public int levelId = 3;

    /// <summary>The level goes on.</summary>
    [NotStored] public bool gameFlag = true;

    /// <summary>The player has tapped: presses move from then on.</summary>
    [NotStored] public bool hasBegun;

    /// <summary>Below this the knife has fallen.</summary>
    [NotStored] public float minY = -5;

    /// <summary>Of fog, by scene type.</summary>
    static readonly float[] targetDensityList = [0.003f, 0.001f, 0.0025f];
    static readonly Color[] targetColorList = [new(0.915f, 0.7f, 0.45f), new(0.69f, 0.94f, 0.97f), new(0.83f, 0.92f, 0.96f)];

    const string abPath = "riveradazo/knifeking/art/prefabs/", EndPost = "columnend2";

    /// <summary>Physics steps between two looks at how deep the knife is.</summary>
    const int cheakCount = 5;

    int currCheakCount;
    readonly Dictionary<string, GameObject> objectsDic = new();
    GameObject endPrefab;
    KnifeKingEnter tempEnter;
    Action<string, Action<EngineObject>> loader;

    /// <summary>The client still waits for a result.</summary>
    bool isOpen => tempEnter.State() is not (GAME_STATE.NONE or GAME_STATE.FINISH);

    public override void Awake()
    {
        if (_ins == null) _ins = this;
        Clock.targetFrameRate = 60;
        // The spin of the knife is braked step by step.
        Clock.fixedDeltaTime = 0.01f;
        Physics.gravity = new Vector3(0, -17, 0);
        Physics.SetLayersTouch(Layers.Cut, Layers.Ground, false);
        Physics.SetLayersTouch(Layers.Knife, Layers.Cut, false);
        Physics.SetLayersTouch(Layers.Cut, Layers.Cut, false);
        (Quality.shadowCascades, Quality.shadowDistance) = (4, 70);
        EventMgr.RegisterEvent(nameof(EventEnum.Click), _ =>
        {
            ClickJump();
            return null;
        });
    }

    public void Init(int levelId, Dictionary<string, Action> btnNames, Action<string, Action<EngineObject>> loader, GameObject levelObj, KnifeKingEnter tempEnter)
    {
        (this.levelId, this.btnNames, this.loader, this.tempEnter) = (levelId, btnNames, loader, tempEnter);
        SceneSet();
        if (levelObj != null)
        {
            levelParent = Copy(levelObj, levelParent).transform;
            levelParent.localPosition = Vector3.zero;
            Vector3 start = levelParent.GetChild(0).position;
            Knife.Ins.transform.position = new Vector3(0, start.y, start.z + 0.4f);
            tempMainCamera.GetComponent<FixedFollowCamera>().SetTarget(Knife.Ins.gameObject);
            InitHide();
            FindTables();
        }
        // Drawn for 750 x 1334: what is narrower shows more above and below.
        tempMainCamera.orthographicSize *= MathF.Max(1334, Screen.height * 750f / Screen.width) / 1334;
        ShowGuide();
        EventMgr.ExecuteEvent(nameof(EventEnum.Init), []);
        LoadAB(EndPost, post =>
        {
            endPrefab = post;
            Log.Warning("预加载终点********");
        });
    }

    public void SceneSet()
    {
        levelTitle.text = levelId.ToString();
        Level row = GameData.levelArray[levelId - 1];
        tempEnter.goal = targetScore = row.targetScore;
        ShowScore();
        int scene = row.sceneType - 1;
        minY = scene == 0 ? -10 : -8;
        (Surroundings.fog, Surroundings.fogKind, Surroundings.fogColor, Surroundings.fogDensity) = (true, FogKind.Exponential, targetColorList[scene], targetDensityList[scene]);
        foreach ((int i, GameObject background) in backgrounds.Index()) background.SetActive(i == scene);
        Surroundings.sky = skyMaterial[scene];
    }

    /// <summary>Loads a model by its name, each only once.</summary>
    public void LoadAB(string modelName, Action<GameObject> callback)
    {
        if (endPrefab != null && modelName.Equals(EndPost, StringComparison.OrdinalIgnoreCase)) callback(endPrefab);
        else if (objectsDic.TryGetValue(modelName, out GameObject known)) callback(known);
        else
            loader(abPath + modelName + ".prefab", asset =>
            {
                var model = objectsDic[modelName] = (GameObject)asset;
                callback(model);
            });
    }

    /// <summary>Ends with the level.</summary>
    public void DelayFunction(float seconds, Action action) => DelayFunction2(seconds, action);

    /// <summary>The same for something that may be taken back.</summary>
    public Tween DelayFunction2(float seconds, Action action) => Tweens.Later(seconds, action);

    /// <summary>The player has tapped.</summary>
    public void ClickScreen()
    {
        hasBegun = true;
        if (gameFlag) EventMgr.ExecuteEvent(nameof(EventEnum.Click), []);
    }

    public override void FixedUpdate()
    {
        if (gameFlag) KeepLow();
        if (!gameFlag || ++currCheakCount < cheakCount) return;
        currCheakCount = 0;
        if (Knife.Ins == null || Knife.Ins.transform.position.y > minY) return;
        DelayFunction(0.5f, () => Knife.Ins.gameObject.SetActive(false));
        ColliderDead(false);
    }

    /// <param name="liquid">The knife sinks in what has ended it.</param>
    public void ColliderDead(bool liquid)
    {
        if (!gameFlag) return;
        tempMainCamera.GetComponent<FixedFollowCamera>().SetTarget(null);
        ShowHurt();
        Log.Warning("游戏结束******");
        GameOver(false);
        var body = Knife.Ins.GetComponent<Body>();
        body.freeze = Freeze.None;
        body.useGravity = true;
        if (liquid)
            DelayFunction(0.3f, () =>
            {
                if (isOpen) Knife.Ins.gameObject.SetActive(false);
            });
    }

    /// <param name="overFlag">The knife has come to the end. Without enough points it is lost all the same.</param>
    public void GameOver(bool overFlag)
    {
        if (!gameFlag) return;
        gameFlag = false;
        toCake.SetActive(false);
        Knife.Ins.Hide();
        CaromUI.Ins.Hide();
        EventMgr.DelEventAll();
        if (!overFlag || currentScore < targetScore)
        {
            if (overFlag) ShakeScore();
            else if (currentScore >= targetScore) (tempEnter.goal, tempEnter.reason) = (0, tempEnter.cakeText);
            GameFail();
            return;
        }
        successEffect.SetActive(true);
        for (int i = 0; i < 2; i++) successEffect.transform.GetChild(i).GetComponent<ParticleSystem>().Play();
        GameSuccess();
    }

    public void GameFail()
    {
        if (tempEnter.State() == GAME_STATE.FINISH) return;
        MusicController.Instance.PlayUI("finish");
        Log.Warning("播放失败音效********");
        DelayFunction(0.5f, () => Tell("Fail"));
    }

    public void GameSuccess()
    {
        if (tempEnter.State() == GAME_STATE.FINISH) return;
        tempEnter.Celebrate();
        MusicController.Instance.PlayFX("success");
        DelayFunction(1.3f, () => Tell("Finish"));
    }

    void Tell(string result)
    {
        if (isOpen) btnNames[result]();
    }

    public override void OnDestroy()
    {
        Clock.timeScale = 1;
        Tweens.StopAll();
        EventMgr.DelEventAll();
        if ((object)_ins == this) _ins = null;
    }
}
