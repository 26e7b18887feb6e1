using System.Collections;
using RiveraDazo.TinyFish.Manager;
using UI.SceneUIExtendMini;

namespace RiveraDazo.TinyFish;

/// <summary>A level: the sea around the camera, how it begins, and how it ends.</summary>
public partial class LevelEnter : Component
{
    /// <summary>Seconds that the ending is shown before the sea is emptied.</summary>
    const float Ending = 2.8f;

    /// <summary>So many seconds the player stays awake in one place.</summary>
    const float Alert = 4;

    /// <summary>The parts of the interface that code fills.</summary>
    public ScrollRectItem itemList;

    /// <summary>Fish and their numbers hang below these.</summary>
    public Transform gameSceneTrf, gameTextTrf;

    /// <summary>The walls of the sea. (The names are fixed.)</summary>
    public Transform leftColider, rightColider, upColider, downColider;
    public FishSceneBgView sceneBgView;

    /// <summary>One strip of moving light in the water.</summary>
    public GameObject waterEffect;
    public Camera fishCamera;
    public Canvas fishCanvas;

    /// <summary>For a win.</summary>
    public ParticleSystem feast;

    /// <summary>In the first level, until the first meal.</summary>
    public GameObject hint;

    CsvFishScene _fishScene;
    Label _btnText;

    /// <summary>The edges of the first view, in the world.</summary>
    float _left, _right, _up, _down;
    Dictionary<string, Action> _btnNames;
    MainFish _mainFish;

    /// <summary>Who attacks the player, and whom he eats.</summary>
    FishArmature _enemyArmature, _eatArmature;
    Label _levelTxt;

    /// <summary>Seconds between two fish of a lane.</summary>
    float _delayTime = 0.1f;

    /// <summary>Where the camera is at home, and where it was moved in the last step.</summary>
    Vector3 _cameraPosition, _movePosition;

    /// <summary>How far the camera may go. (The names are fixed.)</summary>
    float _maxHeight, _maxLeft, _maxRigh;

    /// <summary>How far the player may be sent.</summary>
    float _maxMoveLeft, _maxMoveRigh, _maxMoveUp, _maxMoveDown;
    bool _isGame;

    /// <summary>Nothing reads these two.</summary>
    [NotStored] public Vector2 _targetV2;
    [NotStored] public Vector3 _eatScall = new(0.2f, 0.2f, 0.2f);

    /// <summary>Places in each lane where nobody has appeared yet.</summary>
    [NotStored] public List<FishPosition> upFishPositions = new(), middleFishPositions = new(), downFishPositions = new();
    Vector3 _scall = Vector3.one;

    /// <summary>The burst of a new body.</summary>
    GameObject _changeEffectObj;
    ParticleSystem _changeParticle;
    bool _isStart;
    int _levelID;
    readonly List<GameObject> _waterEffect = new();

    /// <summary>Of this attempt: who comes in which lane, and the ending.</summary>
    readonly List<RunningTask> running = new();

    /// <summary>Where the player is, which way he was last steered, and for how many seconds neither has changed.</summary>
    Vector3 restPlace, steered;
    float rested;
    bool isAsleep;

    /// <summary>He has steered in this attempt.</summary>
    bool hasBegun;

    /// <summary>Flashes when he is caught.</summary>
    public Animator hurt;

    /// <summary>Where the camera goes to show who has caught him: so much nearer than before.</summary>
    Vector3? caught;
    const float Closer = 0.8f;

    static FishControll fishes => FishControll.Instance;
    static SoundManager sounds => SoundManager.Instance;

    public override void Awake()
    {
        if (fishCamera == null) fishCamera = transform.Find("Camera").Exists(out Transform own) ? own.GetComponent<Camera>() : Camera.main;
        if (fishCanvas == null && transform.Find("Canvas").Exists(out Transform canvas)) fishCanvas = canvas.GetComponent<Canvas>();
        if (fishCamera == null || fishCanvas == null) return;
        fishCanvas.mode = CanvasMode.Camera;
        fishCanvas.worldCamera = fishCamera;
        fishCanvas.sortingOrder = 5;
        CanvasScaler scaler = fishCanvas.GetComponent<CanvasScaler>();
        scaler.referenceSize = new Vector2(1080, 1920);
    }

    public void Init(int levelId, Dictionary<string, Action> btnNames)
    {
        (_levelID, _btnNames) = (levelId, btnNames);
        gameObject.SetActive(true);
        StartGame();
    }

    public void Reset() => StartGame();

    void StartGame()
    {
        transform.Find("Canvas").gameObject.SetActive(true);
        if (_enemyArmature != null) EndAttack();
        if (_eatArmature != null) _eatArmature.armatureComponent.sortingOrder = 0;
        _eatArmature = null;
        if (caught is not null) fishCamera.transform.position = _cameraPosition;
        caught = null;
        hasBegun = false;
        _isGame = true;
        (restPlace, steered, rested, isAsleep) = (Vector3.zero, Vector3.zero, 0, false);
        // Those who were still to come, and an ending that would take the new fish away.
        foreach (RunningTask task in running) StopTask(task);
        running.Clear();
        if (_fishScene is not null) sounds.StopSound(_fishScene.bgSound);
        feast.Clear();
        hint.SetActive(_levelID == 1);
        CreateFishPosition();
        _fishScene = DataManager.Instance.GetFishSceneById(_levelID.ToString());
        if (_fishScene is null)
        {
            _isGame = false;
            TinyFishEnter.Instance.RefuseMissingLevel();
            return;
        }
        fishes.CreateFishScene(_fishScene);
        sounds.PlayBackgroundMusic(_fishScene.bgSound);
        FishGameTextManager.Instance.Init(gameTextTrf);
        sceneBgView.InitBg(_fishScene);
        gameSceneTrf.localRotation = Rotation.identity;
        _levelTxt = (Label)itemList.Get("levelName");
        ShowGoal();
        var button = (GameObject)itemList.Get("BtnItem");
        _btnText = button.transform.GetChild(0).GetComponent<Label>();
        _btnText.text = TinyFishEnter.Instance.pauseText;
        BoundEvent click = button.GetComponent<Button>().onClick;
        click.RemoveAllListeners();
        click.AddListener(OnClickBtn);
        CreateFish();
    }

    void ShowGoal()
    {
        _levelTxt.text = fishes.GetTargetData();
        (TinyFishEnter.Instance.reached, TinyFishEnter.Instance.goal) = fishes.sceneData.way;
    }

    /// <summary>Finds out how large the sea is, and where fish may appear.</summary>
    void CreateFishPosition()
    {
        if (!_isStart)
        {
            _isStart = true;
            transform.localRotation = Rotation.identity;
            EventManager.Instance.AddListener(Config.GameEventNameConst.OnGameJoystickUp, OnGameJoystickUp);
            EventManager.Instance.AddListener(Config.GameEventNameConst.OnGameJoystickStart, OnOnGameJoystickStart);
            if (fishCamera != null) MeasureSea();
        }
        if (fishCamera == null) return;
        for (int i = 0; i < _waterEffect.Count; i++) _waterEffect[i].transform.localPosition = new Vector3(2 * _left + 1 + i * (2 * _right - 2 * _left) / 3, 0, 0);
        SpreadPlaces();
    }

    void MeasureSea()
    {
        fishCamera.transform.position = _cameraPosition = new Vector3(0, 0, fishCamera.transform.position.z);
        Vector3 corner = fishCamera.ViewportToWorldPoint(new Vector3(1, 1, MathF.Abs(_cameraPosition.z)));
        (_right, _up, _left, _down) = (corner.x, corner.y, 2 * _cameraPosition.x - corner.x, 2 * _cameraPosition.y - corner.y);
        _maxHeight = (_down - _up) * 0.2f;
        (_maxLeft, _maxRigh) = (_left * 1.2f, _right * 1.2f);
        (_maxMoveLeft, _maxMoveRigh, _maxMoveUp, _maxMoveDown) = (_left * 2.2f, _right * 2.2f, _up - 1, _down * 1.5f);

        Vector3 wall = leftColider.position;
        leftColider.position = new Vector3(_left * 2.2f - 1, wall.y, wall.z);
        rightColider.position = new Vector3(_right * 2.2f + 1, wall.y, wall.z);
        upColider.position = new Vector3(0, _up * 1.3f, wall.z);
        downColider.position = new Vector3(0, _down * 1.8f, wall.z);

        for (int i = 0; i < 2; i++) _waterEffect.Add(Copy(waterEffect, waterEffect.transform.parent));
        _waterEffect.Add(waterEffect);
    }

    /// <summary>Moves the camera with the player; a larger fish sees more of the sea.</summary>
    void FollowFish()
    {
        Vector3 fish = _mainFish.transform.position;
        float x = fish.x + _cameraPosition.x, y = fish.y + _cameraPosition.y;
        float far = _cameraPosition.z - (_mainFish.fishEntity.scall - 100) * 0.01f;
        // A new body is a leap in size: the view opens in a glide.
        far = Maths.MoveTowards(fishCamera.transform.position.z, far, 1.2f * Clock.deltaTime);
        _movePosition = new Vector3(Math.Clamp(x, _maxLeft, _maxRigh), Math.Clamp(y, _maxHeight, 0), far);
        fishCamera.transform.position = _movePosition;
        // Puts the canvas before the camera again: numbers are placed on it in this same step.
        fishCanvas.worldCamera = fishCamera;
    }

    public override void FixedUpdate()
    {
        if (caught is { } eater) fishCamera.transform.position = Vector3.Lerp(fishCamera.transform.position, eater, 5 * Clock.deltaTime);
        if (_mainFish == null || !_isGame) return;
        if (caught is null && fishCamera != null) FollowFish();
        Rest();
        CheckMeals();
        fishes.MakeRoom();
    }

    /// <summary>A player who lies still falls asleep and eats nothing: otherwise his food would swim into his mouth until he has won.</summary>
    void Rest()
    {
        rested += Clock.deltaTime;
        if (Vector3.Distance(_mainFish.transform.position, restPlace) > 0.5f) (restPlace, rested) = (_mainFish.transform.position, 0);
        bool rests = rested > Alert;
        if (rests == isAsleep) return;
        isAsleep = rests;
        _mainFish.fishGard.ShowSleep(rests);
    }

    /// <summary>The interface goes once a level is over.</summary>
    public void CloseCanvas() => transform.Find("Canvas").gameObject.SetActive(false);

    public void ClearAll()
    {
        if (fishCamera != null) fishCamera.transform.position = _cameraPosition;
        if (_fishScene is not null) sounds.StopSound(_fishScene.bgSound);
        fishes.ClearAll();
        FishGameTextManager.Instance.Clear();
        RemoveListeners();
    }

    void RemoveListeners()
    {
        EventManager bus = EventManager.Instance;
        if (bus == null) return;
        bus.RemoveListener(Config.GameEventNameConst.OnGameJoystickUp, OnGameJoystickUp);
        bus.RemoveListener(Config.GameEventNameConst.OnGameJoystickStart, OnOnGameJoystickStart);
    }

    public override void OnDestroy()
    {
        if (GameJoystickManager.Instance().Exists(out GameJoystickManager pad)) pad.DragAction = null;
        RemoveListeners();
        if (_mainFish != null) _mainFish.OnAnimationComplete = null;
    }

    public void OnClickBtn()
    {
        bool isPaused = TinyFishEnter.Instance.State() == vusk.GAME_STATE.PAUSE;
        _btnText.text = isPaused ? TinyFishEnter.Instance.pauseText : TinyFishEnter.Instance.resumeText;
        _btnNames[isPaused ? "Resume" : "Pause"]();
    }

    public void OnClickReset() => _btnNames["Reset"]();

    public void OnClickRetrun()
    {
        _isGame = false;
        sounds.StopSound(_fishScene.bgSound);
        fishes.ClearFishArmature();
        fishCamera.transform.position = _cameraPosition;
        _btnNames["Close"]();
    }

    void WinGame()
    {
        _isGame = false;
        if (_enemyArmature != null) EndAttack();
        EndGame(Config.AudioNameConst.sucessMusic, "Win");
        Celebrate();
    }

    /// <summary>Confetti around him, and he leaps for joy.</summary>
    void Celebrate()
    {
        feast.transform.position = _mainFish.transform.position;
        feast.Play();
        _mainFish.Stop();
        _mainFish.directionTf.TweenLocalRotation(new Vector3(0, 0, _mainFish.isForward ? 360 : -360), 0.8f, Turning.Added);
        _mainFish.directionTf.PunchScale(Vector3.one * 0.35f, 0.8f);
    }

    void LoseGame()
    {
        _isGame = false;
        EndGame(Config.AudioNameConst.loseMusic, "Fail");
    }

    void EndGame(string music, string action)
    {
        CloseCanvas();
        fishes.StopAllFish();
        sounds.StopSound(_fishScene.bgSound);
        sounds.PlayAssetBundleSound(music);
        _btnNames[action]();
        running.Add(StartTask(EmptySea()));
    }

    static IEnumerator EmptySea()
    {
        yield return Wait.Seconds(Ending);
        fishes.ClearFishArmature();
    }
}
