using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>The hero: dashes, strikes, bleeds, and runs to the exit once all are down.</summary>
public partial class PlayerControl : Component
{
    /// <summary>Degrees: more of a long screen.</summary>
    const float WideView = 68;

    /// <summary>Frames after which the way to the exit stays as it is.</summary>
    const int SearchFrames = 9;

    public static PlayerControl instance;

    public GhostEffect ghostEffect;
    [NotStored] public bool invincible;

    /// <summary>A model for each hero.</summary>
    public List<GameObject> playerList = new();
    [NotStored] public bool gameStart, gameOver, dieBool, gameResult;
    public Camera mCamera, uiBGCamera;

    /// <summary>Shows the hero before the interface.</summary>
    public GameObject uiPlayerCamera;

    /// <summary>What moves and turns; the hero's own object stands at the level's start.</summary>
    public GameObject moveObj;
    public GameObject rayPoint;
    public Animator playerAnim;
    public GameObject hitPoint, attackHitPoint, mcPoint, MCPoint0, hpPoint2, baohuzhao, teachCamera;
    public BoxCollider attackHit;
    public bool attackBool;

    /// <summary>Where the camera stands when a level begins, and where it moves to.</summary>
    public Vector3 mcV3, startV3 = new(0, 12.7f, -4.3f), endV3 = new(0, 8, -5), mEndV3 = new(0, 8, -5);
    public Rotation mcQuStart = Rotation.Euler(78, 0, 0);
    public Vector3 startQu = new(67, 0, 0), endQu = new(66, 0, 0), mEndQu = new(66, 0, 0);

    /// <summary>His reach: whom it finds, he strikes.</summary>
    public MyEnemyVision myEnemyVision;

    /// <summary>How near somebody has to be for a blow.</summary>
    public float visionDes = 1;
    [NotStored] public bool testPlayerBool;

    /// <summary>The game is paused.</summary>
    [NotStored] public bool stopBool;
    public int lv_Id = 1;

    /// <summary>Walks to the exit.</summary>
    public PathWalker aiPath;
    public float endPointDes;
    public int canSearchTime;
    public List<GameObject> weaponList = new();
    public List<TrailRenderer> trailRendererList = new();

    /// <summary>The win was noticed.</summary>
    [NotStored] public bool resultBool;

    static AppData data => AppData.instance;
    Transform body => moveObj.transform;

    /// <summary>All are down: nothing can take that away any more.</summary>
    static bool isWon => DovoriDozezoriEnter.Instance.isWon;

    public override void Awake() => instance = this;

    public override void Start()
    {
        Recovery();
        des = 10;
        if (!App.instance.longScreen) return;
        foreach (Camera camera in new[] { mCamera, uiPlayerCamera.GetComponent<Camera>(), teachCamera.GetComponent<Camera>() })
            if (camera != null) camera.fieldOfView = WideView;
    }

    public override void Update()
    {
        ShowWhereHeIs();
        MCPoint0.transform.localPosition = body.localPosition;
        if (gameStart && !dieBool && !gameOver && !stopBool && !SDKControl.Instance.videoAdPlayingBool) ReadInput();
        // Whoever falls in the middle of a dash falls, and does not run on.
        if (dieBool && playerAnim.GetCurrentState().IsName(nameof(AnimName.Walk))) PlayAnim(AnimName.Die, true);
        if (aiPath.canMove) RunToExit();
    }

    void RunToExit()
    {
        if (++canSearchTime > SearchFrames) aiPath.canSearch = false;
        endPointDes = Vector3.Distance(body.position, ScenesInfo.instance.endPoint.transform.position);
        if (endPointDes > 0.2f) return;
        moveObj.SetActive(false);
        aiPath.canMove = false;
        ScenesInfo.instance.LoadIngAnimBack1();
    }

    public override void LateUpdate()
    {
        if (!gameStart || dieBool || stopBool) return;
        DashStep();
        StayUnhurt();
        ShowWhereHeIs();
    }

    /// <summary>His hearts follow him.</summary>
    void ShowWhereHeIs() => hpPoint2.transform.position = body.position;

    /// <param name="nowPlay">From its beginning, also when it plays already.</param>
    public void PlayAnim(AnimName animName, bool nowPlay)
    {
        if (nowPlay) playerAnim.Play(animName.ToString(), 0, 0);
        else playerAnim.Play(animName.ToString());
    }

    public void QuMoveObj(Rotation rotation) => body.rotation = rotation;

    public void UiPlayerCameraDepth(int depth)
    {
        if (uiPlayerCamera.GetComponent<Camera>().Exists(out Camera camera)) camera.depth = depth;
    }

    /// <summary>Kept: either state leads to the same place.</summary>
    public void mCameraMove(Action action, CameraState cameraState)
    {
        (mEndV3, mEndQu) = (startV3, startQu);
        Transform eye = mCamera.transform;
        eye.TweenLocalRotation(mEndQu, 0.1f);
        eye.TweenLocalPosition(mEndV3, 0.1f).OnEnd(() => action?.Invoke());
    }

    /// <summary>A level begins; the board is built a moment later.</summary>
    public void Init(int value)
    {
        moveSpeed = startMoveSpeed;
        UiPlayerCameraDepth(8);
        invincible = false;
        moveObj.SetActive(true);
        stopBool = false;
        lv_Id = data.lv_Id;
        uiPlayerCamera.SetActive(false);
        gameStart = false;
        myEnemyVision.gameObject.SetActive(false);
        myEnemyVision.gameObject.SetActive(true);
        myEnemyVision.Init();
        mCamera.transform.SetLocalPose(mcV3, mcQuStart);
        ObstaclesPool.instance.RestoreAll();
        EnemyPool.instance.RestoreAll();
        EfPool.instance.RestoreAll();
        ItemObsPool.instance.RestoreAll();
        StandAtStart();
        ATK_HIKE = value != 0;
        StartTask(BuildSoon());
        baohuzhao.SetActive(false);
    }

    static IEnumerator BuildSoon()
    {
        yield return Wait.Seconds(0.1f);
        ScenesInfo.instance.StartTask(ScenesInfo.instance.OutTime());
    }

    /// <summary>Back on his feet with all his strength, and unhurt for a while.</summary>
    public void BeReborn()
    {
        bloodVolume = maxbloodVolume;
        enpcHealthBar.value = bloodVolume;
        StandAtStart();
        invincible = true;
    }

    void StandAtStart()
    {
        invincibleToTime = 0;
        dieBool = gameResult = inputBool = moveBoolIng = testPlayerBool = gameOver = resultBool = false;
        (des, timer, later) = (10, 0, default);
        PlayAnim(AnimName.Idle, true);
        QuMoveObj(quStart);
        body.localPosition = Vector3.zero;
        EnemyPool.instance.aiMoveBool = false;
        enpcHealthBar.gameObject.SetActive(true);
        mCamera.transform.SetLocalPose(startV3, Rotation.Euler(startQu));
        UIManager.instance.HideMoveTips();
        aiPath.canMove = false;
        canSearchTime = 0;
        aiPath.canSearch = true;
        foreach (EfItem number in bloodLossParent.GetComponentsInChildren<EfItem>()) efItemList.Add(number);
        HideEfItemList();
        Hp();
        CleraTrailRendererList();
    }

    /// <summary>Whether all are down; then he runs to the exit.</summary>
    public void TestGameOver()
    {
        if (dieBool || resultBool || !ScenesInfo.instance.TestGameOver()) return;
        resultBool = true;
        StartTask(RunSoon());
    }

    IEnumerator RunSoon()
    {
        const float land = 0.35f;
        yield return Wait.Seconds(land);
        PlayAnim(AnimName.Win, false);
        yield return Wait.Seconds(1.5f - land);
        if (dieBool) yield break;
        PlayAnim(AnimName.Run, false);
        canSearchTime = 0;
        aiPath.canMove = true;
    }

    public void CleraTrailRendererList()
    {
        foreach (TrailRenderer trail in trailRendererList) trail.Clear();
    }

    public void ShowTail() { }
    public void ShowPlayerObj() { }
    public void Show() { }
    public void ShowWeapon(int index) { }
}
