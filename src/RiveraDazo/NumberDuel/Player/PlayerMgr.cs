namespace NumberDuelEnter;

/// <summary>The player: a man on a stack of tiles, whose number is the height of his stack. Here he is built and hears what happens.</summary>
public partial class PlayerMgr : Singleton<PlayerMgr>
{
    public GameObject Player, playerPrefab, cameraPrefab, cameraGO, chestGO;

    /// <summary>The man and his number, who leap off the stack; and the part of them that turns.</summary>
    public GameObject body, rotateBody;

    public Animator anim, chestAnim;
    public TextMesh textMesh;
    public Body rb;
    public Transform CameraPosTF, CameraStartPosTF;
    public Vector3 finalPos;

    /// <summary>Where he stands, and where he goes.</summary>
    public PointInfo point, nextPoint;

    LimpFigure doll;

    /// <summary>He has no time for a swipe.</summary>
    public bool isBusy => IsMoving || IsPiling || IsFirstRun || IsJumping || IsRotating || IsSprint || isShooting;
    bool wasBusy;

    /// <summary>No way leads to anything that he can take.</summary>
    bool isStuck;

    public int GetBattleNum() => battleNum;

    public void Init()
    {
        CreateCamera();
        Listen(true);
    }

    public void Clear()
    {
        isFinaly = false;
        finalTileList.Clear();
        CoClear?.Stop();
        CoClear = null;
        Listen(false);
        if (body != null) DestroyNow(body);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.Replay, OnRePlay), (SendType.PlayerMove, OnPlayerMove), (SendType.PlayerEnter, OnPlayerEnter), (SendType.CreatePlayer, OnCreatePlayer),
        (SendType.DestroyPlayer, OnDestroyPlayer), (SendType.AddTile, OnAddTile), (SendType.AddEnemyTile, OnAddEnemyTile), (SendType.PlayerDown, OnPlayerDown),
        (SendType.MeetEnemy, OnMeetEnemy));

    public void CreateCamera()
    {
        cameraPrefab = LocalAssetMgr.Instance.Load_Prefab("Main Camera");
        cameraGO = GameObjectPool.Instance.CreateObject("Main Camera", cameraPrefab, Vector3.zero, Rotation.identity);
        CameraMgr.Instance.SetUp();
    }

    /// <summary>The level builds itself anew.</summary>
    void OnRePlay(object[] _) { }

    void OnCreatePlayer(object[] _)
    {
        if (Player != null) DestroyNow(Player);
        Vector3 birth = GameObject.Find("PlayerBirthPos").transform.position;
        if (playerPrefab == null) playerPrefab = LocalAssetMgr.Instance.Load_Prefab("Player");
        Player = GameObjectPool.Instance.CreateObject("Player", playerPrefab, birth with { y = 0 }, Rotation.identity);
        SetUp();
        CameraMgr.Instance.SetUp();
        CameraMgr.Instance.SetCameraFOV();
    }

    void SetUp()
    {
        Transform root = Player.transform;
        body = root.Find("Body").gameObject;
        rotateBody = root.Find("Body/body").gameObject;
        anim = rotateBody.GetComponentInChildren<Animator>();
        doll = rotateBody.GetComponentInChildren<LimpFigure>();
        textMesh = Util.GetChildControl<TextMesh>(Player, "Body/txtBattleNum");
        rb = Player.GetComponent<Body>();
        (addTilePosTF, putTilePosTF) = (root.Find("AddTilePos"), root.Find("PutTilePos"));
        (CameraPosTF, CameraStartPosTF) = (root.Find("CameraPos"), root.Find("CameraStartPos"));
        finalPos = GameObject.Find("FinalPos").transform.position;
        chestGO = GameObject.FindWithTag("Chest");
        chestAnim = Util.GetChildControl<Animator>(chestGO, "chest");
        // It would stand half in the picture until he runs to it.
        chestGO.SetActive(false);
        (point, nextPoint, enemyInfo) = (null, null, null);
        Aim(null);

        MakeTileTemplate();
        battleNum = int.Parse(textMesh.text);
        IsFirstRun = true;
        IsMoving = IsRotating = IsJumping = IsPiling = IsSprint = isFinal = isFinaly = isUp = isOver = isShooting = isRefused = wasBusy = false;
        stairNum = 0;
        stairNumbers = LevelMgr.Instance.curLevel.transform.Find("steps").childCount - 2;
        finalTileList.Clear();
        SetDoll(false);

        TileMgr.Instance.Init();
        TileMgr.Instance.InitTile(battleNum, addTilePosTF, putTilePosTF, addPosStartPos_y, Player);
        Collider own = Player.GetComponent<BoxCollider>();
        foreach (Collider part in Player.GetComponentsInChildren<Collider>(true))
            if (part != own) Physics.Ignore(own, part);
    }

    void OnDestroyPlayer(object[] _)
    {
        // In the middle of a duel the tiles were with the enemy, and went with the old board.
        if (putTilePosTF != null)
        {
            putTilePosTF.SetParent(LevelMgr.Instance.curLevel.transform);
            foreach (Transform tile in putTilePosTF) tile.gameObject.SetActive(false);
        }
        if (body != null) DestroyNow(body);
        if (Player != null) DestroyNow(Player);
    }

    public void StartBattle() => playerMove = CoDelegator.Coroutine(CoPlayerStartMove(LevelInfo.Instance.PlayerBirthPos));

    void OnPlayerEnter(object[] args) => point = (PointInfo)args[0];

    /// <summary>Each frame.</summary>
    public void Update()
    {
        if (Player == null) return;
        if (IsMoving) PlayerMove();
        Sprint();
        if (wasBusy || isBusy) isStuck = !isBusy && !LevelInfo.Instance.IsClear && point != null && Advice() == null;
        if (isStuck) RiveraDazo.Kits.AgainButton.Remind();
        wasBusy = isBusy;
    }
}
