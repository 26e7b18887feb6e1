namespace RuduvOdururoEnter;

/// <summary>The hero of a road. He runs and leaps by himself; in the air a line grows from his gun, and whom it catches slows time down.</summary>
public partial class Player : Component
{
    const float CameraDistance = 10, BossDistance = 13, CameraHeight = 0.74f;

    public static Player _instance;

    public int isShop;

    /// <summary>The shooting lesson has begun on this road.</summary>
    public bool inTeach;
    public Camera mainCamera, uiCamera;

    /// <summary>The boss's gun.</summary>
    public ClipPlayer bossAnima;
    public Transform smokePos;
    public GameObject Smoke;

    /// <summary>His body: it turns round, leans, and falls when he dies.</summary>
    public Transform rotateObj;
    public int bulletNum;

    /// <summary>The next showing of the run's screen builds the road anew.</summary>
    public bool isRestart;
    public int killNum, hitNum, headKillNum;
    public int _currentPoint;

    /// <summary>The road is won: at once when the boss falls, though he still flies.</summary>
    public bool isPass;

    /// <summary>The rig of the camera, and the point that it follows.</summary>
    public Transform CameraPos, followPos;
    public Animator _animator;

    /// <summary>The run is on.</summary>
    public bool gameStart;
    public Transform shootPos;

    /// <summary>Units a second.</summary>
    public float m_speed = 10;
    public bool isMove;
    public Vector3 moveDir = Vector3.right;

    /// <summary>The time scale to go back to after slow motion.</summary>
    public int normalTimeScale = 1;

    /// <summary>When the leap began.</summary>
    public float timeScale = 1;
    public float gametimescale;

    public bool isBoss;

    /// <summary>Save points passed on this road.</summary>
    public int _index;
    bool isBossIn;

    /// <summary>The gun: bullets at once, bullets in a row, and the seconds between them.</summary>
    public int fanwei = 1, danshu = 1;
    public float cd;
    public TankInfo gunInfo;
    int tempGunIndex;

    /// <summary>How much of the road lies behind him, in percent.</summary>
    public int share => RoadPool._instance == null || RoadPool._instance.End == null ? 0 : (int)Math.Clamp(100 * transform.position.x / RoadPool._instance.End.position.x, 0, 100);

    internal static BulletNumInfo road => ConfigManager.Instance.pointBulletConfig.infos[AppData.Instance.CurrentPoint - 1];

    public override void Awake()
    {
        _instance = this;
        GetGun(gunList_L, gunLeftParTrs, null, LayerId.L12);
        GetGun(gunList_R, gunRightParTrs, null, LayerId.L12);
    }

    public override void Start()
    {
        uiCamera = UIManager.Instance.camera_UI;
        CheckCloth();
    }

    /// <summary>Stands ready at the road's beginning, or at the last save point.</summary>
    public void Init()
    {
        AppData data = AppData.Instance;
        GameInfo scene = GameInfo._instance;
        isShop = 0;
        TakeGun();
        scene.isAdUp = scene.isHostageDead = inTeach = false;
        CheckCloth();
        killNum = hitNum = headKillNum = checkNum = 0;
        isHuaxing = isCloseRay = isBossJump = isRestart = isTurn = isPass = false;
        moveDir = Vector3.right;
        _currentPoint = data.CurrentPoint;
        isBoss = road.isBoss == 1;
        PlayerTrigger._instance.Init();
        Clock.timeScale = 1;
        PlayState("stand");
        Smoke.SetActive(false);
        isHit = gameStart = false;
        Halt();
        Stand();
        var body = rotateObj.GetComponent<Body>();
        (body.isKinematic, body.useGravity) = (true, false);
        body.Sleep();
        transform.rotation = Rotation.identity;
        rotateObj.rotation = Rotation.Euler(0, 90, 0);
        rotateObj.localPosition = Vector3.zero;
        jump_speed = Gravity = Vector3.zero;
        lineRenderer.points.Clear();
        v3List = [linePos.position];
        enemy = enemy1 = null;
        if (isBoss && RoadPool._instance.jumpList.Count > 0) RoadPool._instance.jumpList[0].enabled = true;
        isBossIn = false;
        followPos.localPosition = new Vector3(0, CameraHeight, -CameraDistance);
        CameraPos.position = followPos.position;
        foreach (Component moved in new Component[] { this, CameraPos })
            if (moved.TryGetComponent(out BetweenSteps smooth)) smooth.Leap();
    }

    /// <summary>At the point where this attempt begins, with its bullets.</summary>
    void Stand()
    {
        _index = isBoss ? 0 : Math.Min(AppData.Instance._index, RoadPool._instance.reliveList.Count);
        if (_index <= 0)
        {
            transform.position = Vector3.zero;
            bulletNum = road.bulletNum[0];
        }
        else
        {
            Transform point = RoadPool._instance.reliveList[_index - 1];
            transform.position = point.position;
            bulletNum = road.bulletNum[Math.Min(_index, road.bulletNum.Count) - 1];
            ShowPassed(point);
        }
        if (RunLayer._instance != null) RunLayer._instance.GetBulletInfo(bulletNum);
    }

    static void ShowPassed(Transform point)
    {
        if (point.childCount > 0 && point.GetChild(0).TryGetComponent(out Phonebooth booth)) booth.PassShow();
    }

    /// <summary>The run begins, with the gun that he was given meanwhile.</summary>
    internal void SetOff()
    {
        TakeGun();
        rotateObj.rotation = Rotation.identity;
        isMove = gameStart = true;
        foreach (Animator animator in skinAnima.Prepend(_animator)) animator.SetTrigger("Run");
        Smoke.SetActive(true);
    }

    internal void CountKill()
    {
        killNum++;
        AppData.Instance.killNum++;
    }

    /// <summary>He neither runs, leaps nor aims any more.</summary>
    void Halt()
    {
        isMove = isJump = isShoot = isBack = isCheck = false;
        shootT = 0;
    }

    /// <summary>On him and on all that moves with him.</summary>
    internal void PlayState(string state)
    {
        foreach (Animator animator in skinAnima.Prepend(_animator))
        {
            animator.Play(state, 0, 0);
            animator.Advance(0);
        }
    }
}
