using RiveraDazo.Kits.Vorrik.MonoFunc;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>A fish of the hunt: the player, an enemy, or the boss. It eats whose number is lower, and grows by it.</summary>
public partial class CEatFishFish : VorqMono
{
    static readonly int Open = Animator.Hash("Open"), IsBubble = Animator.Hash("IsBubble"), IsEatGrade = Animator.Hash("IsEatGrade");

    /// <summary>How bodies lie over one another: who is about to be eaten lies behind.</summary>
    internal const int Front = 15, Behind = -1;

    static readonly Color missed = new(0.75f, 0.85f, 1, 0.4f);

    [NotStored] public sFishLevelConfig CurFishLevel;

    /// <summary>It bites, or uses a magnet.</summary>
    [NotStored] public bool isEating;
    [NotStored] public bool isLevelUp, isBeingEat;

    /// <summary>Units a second.</summary>
    public float speed = 1;
    [NotStored] public int fishValue;

    /// <summary>The stages of its family.</summary>
    [NotStored] public List<sFishLevelConfig> listLevelCsv = new();
    [NotStored] public VorqFunc_OnTriggerEnter2D eatTrigger2D, preEatTrigger2D;
    [NotStored] public Vector3 destination;

    /// <summary>To the point that was tapped, when it was.</summary>
    [NotStored] public float distance;

    /// <summary>Degrees, towards that point.</summary>
    [NotStored] public float rotateAngle;
    [NotStored] public Vector3 direction;

    /// <summary>Its family.</summary>
    public int groupId;

    /// <summary>How it is built, by stage.</summary>
    public List<sFishLevel> listLevel = new();
    public EFishType FishType;

    /// <summary>The number over it.</summary>
    public GameObject fightFollowGo;
    [NotStored] public BubbleFightFollow currentFightFollow;
    Animator _currentAnimator;
    BoneFigure _skeletonMecanim;

    /// <summary>It snaps at little fish.</summary>
    [NotStored] public bool isEatingAnim;
    public float animTime = 0.5f;
    [NotStored] public bool canMove;

    /// <summary>Of each new body.</summary>
    public Vector3 offsetPos;
    [NotStored] public Vector3 BaseScale = Vector3.one;
    [NotStored] public bool isPointMove, isInTut;

    /// <summary>The tapped point lies to the right.</summary>
    [NotStored] public bool moveForward = true;

    /// <summary>Kept: nothing sets it.</summary>
    [NotStored] public bool isHitWall;

    /// <summary>Eaten, but not counted yet.</summary>
    [NotStored] public List<CEatFishGrade> listLittleFish = new();

    /// <summary>Its number is high enough for the stage after the next one, too.</summary>
    [NotStored] public bool isRepeatLevelUp;
    GameObject trail;
    bool isDead;

    static EatFishGameMgr referee => (EatFishGameMgr)Managers.referee;
    static EatFishInputMgr input => VorqGame.GetMgr<EatFishInputMgr>();

    bool isPlayer => FishType == EFishType.Player;

    public override void Start()
    {
        destination = transform.position;
        foreach (sFishLevel one in listLevel) one.goLeve.SetActive(false);
        if (isPlayer) input.onPointerDown = OnPointerDown;
        else
        {
            distance = GetComponent<CEatFishAI>().distance;
            direction = transform.right;
            destination += direction * distance;
            destination.z = 0;
            rotateAngle = 0;
        }
        listLevelCsv = [.. ((EatFishConfigMgr)Managers.config).EatFishConfigs.Where(row => row.groupid == groupId).OrderBy(row => row.id)];
        currentFightFollow = Copy(fightFollowGo, Managers.ui.gameCanvas.transform).GetComponent<BubbleFightFollow>();
        currentFightFollow.Init(transform);
        if (listLevelCsv.Count > 0) BeginStage();
        trail = Managers.effects.PlayVfxWithFollow("EF_ZadeDud_07youdongpaopao", transform, transform.position, Rotation.identity);
        canMove = true;
    }

    void BeginStage()
    {
        CurFishLevel = listLevelCsv[0];
        sFishLevel look = Look();
        look.goLeve.SetActive(true);
        eatTrigger2D = look.eatTrigger2D;
        eatTrigger2D.onTriggerEnter += ONTriggerEnter;
        UpdateFishValue(CurFishLevel.grade);
        speed = CurFishLevel.speed / 100;
        transform.localScale = Size(CurFishLevel);
        if (isPlayer)
        {
            preEatTrigger2D = look.preEatTrigger2D;
            preEatTrigger2D.onTriggerEnter += ONPreTriggerEnter;
            // The run before may have left the camera as far away as a large fish needs.
            ShowSea(0);
        }
        SetMotion();
        if (isPlayer) _currentAnimator.SetBool(IsEatGrade, false);
        Calm();
        if (FishType != EFishType.Boss) return;
        // It waits for the duel.
        speed = 0;
        referee.ShowBossProgress();
    }

    sFishLevel Look() => listLevel.Find(one => one.id == CurFishLevel.id);
    static Vector3 Size(sFishLevelConfig stage) => new(stage.scale / 100f, stage.scale / 100f, 1);

    void Calm()
    {
        _currentAnimator.SetBool(IsBubble, false);
        _currentAnimator.SetBool(Open, false);
        _currentAnimator.Play("Switch");
    }

    /// <summary>The body of its stage.</summary>
    public void SetMotion()
    {
        if (_skeletonMecanim != null)
        {
            _currentAnimator = null;
            Destroy(_skeletonMecanim.gameObject);
        }
        BaseScale = Vector3.one * (CurFishLevel.skeleMecaimID < 2000 ? 0.5f : 1);
        Log.Info("id" + CurFishLevel.skeleMecaimID);
        _skeletonMecanim = Managers.skins.GetMecanimById(CurFishLevel.skeleMecaimID, Look().goLeve.transform);
        (_skeletonMecanim.transform.localPosition, _skeletonMecanim.transform.localScale) = (offsetPos, BaseScale);
        (_skeletonMecanim.sortingLayerName, _skeletonMecanim.sortingOrder) = ("Top", Front);
        _currentAnimator = _skeletonMecanim.GetComponent<Animator>();
    }

    /// <summary>The pictures of a body keep their own order: the body is arranged as a whole.</summary>
    public void SetAllSpriteOrder(GameObject target, int order)
    {
        foreach (SpriteRenderer picture in target.GetComponentsInChildren<SpriteRenderer>(true))
            if (picture.GetComponentInParent<BoneFigure>(true) == null) picture.sortingOrder = order;
        foreach (BoneFigure body in target.GetComponentsInChildren<BoneFigure>(true)) body.sortingOrder = order;
    }

    public void SetAllCollider(GameObject target, bool onoff)
    {
        foreach (Collider2D one in target.GetComponentsInChildren<Collider2D>(true)) one.enabled = onoff;
    }

    /// <summary>Who would eat the player has a red number; a meal that he has missed is pale.</summary>
    public void ShowDanger(CEatFishFish player)
    {
        if (currentFightFollow == null) return;
        bool isLarger = fishValue >= player.fishValue, isLost = !isLarger && !isBeingEat && player.IsPast(this);
        currentFightFollow.ShowDanger(isLarger);
        if (isLost) currentFightFollow.num_Tex.color = missed;
        if (_skeletonMecanim != null) _skeletonMecanim.color = isLost ? missed : Color.white;
    }

    /// <summary>Tapped, but out of reach.</summary>
    void Refuse()
    {
        _skeletonMecanim.transform.PunchRotation(new Vector3(0, 0, 16), 0.45f, 6);
        Managers.Play("Bubble_No");
    }

    /// <summary>Nobody else touches those who fight their duel, or a winner who still grows.</summary>
    void Wake() => SetAllCollider(gameObject, FishType == EFishType.NormalEnemy || !referee.isEnterBoss && !referee.isProgressFinish);

    public void Dead()
    {
        if (isDead) return;
        isDead = true;
        VorqGame.ReturnObject(trail);
        trail = null;
        gameObject.SetActive(false);
        HideUI();
        if (isPlayer) input.onPointerDown -= OnPointerDown;
        if (FishType != EFishType.NormalEnemy) referee.CheckGame(FishType == EFishType.Boss);
    }

    // For clips and tools.
    public void OnStartMove() => isPointMove = true;
    public void OnMove() { }
    public void SwitchMove(bool can) => canMove = can;
    public void HideUI() => currentFightFollow.gameObject.SetActive(false);
    public void GetOffsetPosition() => offsetPos = GetComponentInChildren<BoneFigure>(true).transform.localPosition;
}
