namespace PinBall;

/// <summary>The match: its touches, its level and its end.</summary>
public class GameManager : BaseEntity
{
    public static GameManager Instance;

    public Camera gameCamera, uiCamera;
    GameObject levelGo, uiGo;
    Map curMap;
    LevelStaticItem _levelStaticItem;
    Transform guide;
    LevelView levelView;
    GameState _state;
    bool isInDrag, couldShoot;
    internal bool isAiming => isInDrag;

    /// <summary>A touch that comes so many seconds before its round still counts: about as long as the last ball flies and new doors take.</summary>
    const float Patience = 2;
    float releasedAt = float.NegativeInfinity;

    /// <summary>So many seconds a loaded cannon waits until the hand shows once more what it waits for.</summary>
    const float Forgotten = 2.5f;
    float waited;

    /// <summary>Seconds of play.</summary>
    [NotStored] public float played;

    /// <summary>Seconds until balls begin to push further, and seconds in which their push then grows by what it was at first.</summary>
    const float Calm = 20, Growth = 15;

    /// <summary>How many times as far a ball pushes by now, so that no match goes to and fro for ever.</summary>
    public float Haste => Math.Max(1, 1 + (played - Calm) / Growth);
    Vector3 worldMousePos;
    public SoundSource winAudio, failAudio;

    /// <summary>Over the goal line that was reached.</summary>
    public ParticleSystem party;
    float timeScale;

    public LevelStaticItem LevelStaticItem => _levelStaticItem;
    public Vector3 WorldMousePos => worldMousePos;
    public GameState State { get => _state; set => _state = value; }
    public Map CurMap => curMap;
    public Camera GameCamera => gameCamera;

    public override void Awake()
    {
        Persist(gameObject);
        Instance = this;
        uiGo = transform.Find("UI").gameObject;
        guide = uiGo.transform.Find("guide");
        levelView = uiGo.GetComponentInChildren<LevelView>();
    }

    public void OnInit()
    {
        uiCamera.gameObject.SetActive(false);
        LoadLevel();
    }

    public void LoadLevel()
    {
        _levelStaticItem = StaticPool.Get<LevelStatic>().GetByKey(PinBallEnter.Instance.Level);
        if (_levelStaticItem is null)
        {
            Log.Error("There is no level " + PinBallEnter.Instance.Level);
            PinBallEnter.Instance.Fail();
            return;
        }
        UpdateBallCount(PlayerType.Real, _levelStaticItem.PlayerBullet);
        UpdateBallCount(PlayerType.Ai, _levelStaticItem.AiBullet);
        ResMgr.Instance.LoadAsync<GameObject>("riveradazo/pinball/prefab/levelcomponents/" + _levelStaticItem.BattleMap.ToLowerInvariant() + ".prefab", OnLoadLevelEnd);
    }

    public void OnLoadLevelEnd(object template)
    {
        levelGo = Copy((GameObject)template, transform);
        curMap = levelGo.GetComponent<Map>();
        uiCamera.gameObject.SetActive(true);
        PinBallEnter.Instance.AllResourceLoadComplete();
    }

    public override void Update()
    {
        if (Input.GetMouseButtonDown(0) && !(EventSystem.current != null && EventSystem.current.IsPointerOver()))
        {
            if (_state == GameState.Idle && curMap != null) StartGame();
            isInDrag = true;
        }
        if (isInDrag) GetWorldMousePosition();
        // The cannon follows the hand of the hint as it will follow the finger.
        else if (guide.gameObject.activeInHierarchy) worldMousePos = WorldPoint(uiCamera.WorldToScreenPoint(guide.GetChild(0).position));
        if (Input.GetMouseButtonUp(0) && isInDrag && _state == GameState.Playing)
        {
            isInDrag = false;
            releasedAt = Clock.time;
        }
        bool mayShoot = _state == GameState.Playing && !curMap.IsShootingBall;
        // The cannon has turned there by the second frame of a round.
        if (mayShoot && couldShoot && Clock.time - releasedAt <= Patience)
        {
            releasedAt = float.NegativeInfinity;
            curMap.StartShootSelfBall();
        }
        couldShoot = mayShoot;
        if (_state == GameState.Playing) played += Clock.deltaTime;
        waited = mayShoot && !isInDrag ? waited + Clock.deltaTime : 0;
        if (_state == GameState.Playing) SetGuide(waited > Forgotten);
    }

    public void StartGame()
    {
        if (_state == GameState.End) return;
        _state = GameState.Playing;
        // Of the way from the middle to the line, in percent.
        PinBallEnter.Instance.goal = 100;
        DestroyGuide();
    }

    /// <summary>The camera stands so that this point, half way down to the board, lets the cannon follow the pointer.</summary>
    public void GetWorldMousePosition() => worldMousePos = WorldPoint(Input.mousePosition);

    Vector3 WorldPoint(Vector2 pointer) => gameCamera.ScreenToWorldPoint(new Vector3(pointer.x, pointer.y, Math.Abs(gameCamera.transform.position.z)));

    void SetGuide(bool isShown)
    {
        if (uiGo == null) return;
        guide.gameObject.SetActive(isShown);
        if (curMap != null) curMap.way.SetActive(isShown && _state == GameState.Idle);
    }

    public void ShowGuide() => SetGuide(true);
    public void DestroyGuide() => SetGuide(false);

    public void OnReset()
    {
        ShowGuide();
        if (_state == GameState.Idle) return;
        DestroyNow(levelGo);
        OnInit();
        _state = GameState.Idle;
        played = 0;
        isInDrag = false;
        releasedAt = float.NegativeInfinity;
        winAudio.Stop();
        failAudio.Stop();
    }

    public void OnPause()
    {
        if (Clock.timeScale <= 0) return;
        timeScale = Clock.timeScale;
        Clock.timeScale = 0;
    }

    public void OnResume() { if (timeScale > 0) Clock.timeScale = timeScale; }

    public void UpdateBallCount(PlayerType side, int count) => levelView.UpdateBallCount(side, count);
    public void RecycleBall(Transform ball) { if (curMap != null) curMap.RecycleBall(ball); }
    public void IngoreBall(Transform ball) => curMap.IngoreBall(ball);

    static void Play(SoundSource sound)
    {
        sound.volume = PinBallEnter.effectVolume;
        sound.Play();
    }

    void End(int outcome)
    {
        _state = GameState.End;
        DestroyGuide();
        // They would look out from under the plate.
        if (curMap != null) curMap.HideDoors();
        EventManager.Instance.Broadcast(outcome);
    }

    public void Success(bool callEnter)
    {
        if (callEnter)
        {
            Play(winAudio);
            party.Play();
            PinBallEnter.Instance.Success();
            return;
        }
        End(EventDefine.Win);
    }

    public void Fail(bool callEnter)
    {
        if (callEnter)
        {
            Play(failAudio);
            PinBallEnter.Instance.Fail();
            return;
        }
        End(EventDefine.Defeat);
    }

    public void Close() { if (!_destroyed) DestroyNow(gameObject); }
}
