/*
 * Runs one person on the road, from the moment Info dresses him until Fall or DesObjAll takes him
 * away. Player steers him through shared flags: the hero's aim sets isIn, and its leaving sets
 * isOut, which starts the countdown in _t. OnUpdate hands thugs to Think and bosses to
 * ThinkAsBoss, and both end in Fire; a hostage just has isShow refreshed. EnemyAimControl turns
 * the gun and ends a wound. OnEnable must run before Info, which uses the parts that it finds.
 */
namespace RuduvOdururoEnter;

/// <summary>A thug, a boss or a hostage. Whoever feels the hero's aim fires back once it has left him.</summary>
public partial class EnemyItem : Pooled_BehaviorUnit
{
    /// <summary>Seconds until an answer, in frames of a fiftieth.</summary>
    const float BossAnswer = 1, Answer = 1.2f;

    /// <summary>Hostages' looks stand behind those of enemies.</summary>
    const int Hostages = 11;

    public EnemyType enemyType;
    public HitChangeColor _hitColor;
    public GameObject _mesh;

    /// <summary>His look, and that of his corpse.</summary>
    public int matIndex;
    public GameObject hpShow;
    /// <summary>
    /// One hit's share of the bar, 0.5 / hp: with 4 lives it is 0.125, and four calls of ScrollHp
    /// shift the texture by 0.5.
    /// </summary>
    public float offset;
    public ClipPlayer BossHead;
    public Animator animator_enemy;
    public Transform gun;
    public bool isRota;
    public int hp = 1;
    public Transform Head;
    public bool isPlay;
    public ClipPlayer gunAnima;
    public EnemyAimControl enemyAimControl;
    public List<string> animaList = new();
    public int _index;
    public Transform rotate, shoot;
    public bool isHit;

    /// <summary>The hero aims at him; so many frames already; the aim has left him; his answer is counted down.</summary>
    public bool isIn;
    public int inTime;
    public bool isOut;
    public float _t;

    /// <summary>The hero has noticed him.</summary>
    public bool isCut;
    public bool isShow;
    public Transform modelTrs;
    /// <summary>
    /// AimAtHero sets it, so that the target is handed over once and not every frame; Info clears
    /// it.
    /// </summary>
    public bool isGetTarget;

    /// <summary>He reels from a wound and does not fire.</summary>
    public bool isHited;
    public UITalkItem uiTalkItem;
    public GameObject bloodInject;
    public GameInfo _gameInfo;
    public Material _tempMat;

    public override void OnEnable()
    {
        modelTrs = transform.Find("Model");
        bloodInject = transform.Find("jianxue_Con").gameObject;
        _gameInfo = GameInfo._instance;
    }

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    Renderer coat => _mesh.GetComponent<Renderer>();

    /// <param name="_isplay">Kept; it changes nothing.</param>
    public void Info(EnemyType _enemyType, int _matIndex, int _hp, bool _isplay)
    {
        if (hpShow != null) hpShow.GetComponent<Renderer>().material.SetVector("_MainTex_ST", new Vector4(1, 1, 0, 0));
        bloodInject.SetActive(false);
        isRota = isShow = isGetTarget = isPlay = isOut = isCut = isHit = isIn = isHited = false;
        (_t, inTime, _index) = (0, 0, 0);
        (hp, offset, enemyType) = (_hp, 0.5f / _hp, _enemyType);
        if (enemyType == EnemyType.Hostage) DressHostage();
        else if (enemyType == EnemyType.Boss)
        {
            Player._instance.bossAnima = gunAnima;
            if (BossHead != null) BossHead.Stop();
            _hitColor.changeColor2();
        }
        else Dress(_matIndex);
        if (TryGetComponent(out Body body))
        {
            (body.isKinematic, body.useGravity) = (true, false);
            body.Sleep();
        }
        // A hostage does not aim, so the aim control and the animator are not set up for him here.
        if (enemyType == EnemyType.Hostage) return;
        if (enemyAimControl == null) enemyAimControl = modelTrs.GetComponentInChildren<EnemyAimControl>(true);
        // SetIkStatus writes the wound's flags through this reference, so it must stand before a
        // clip can report.
        enemyAimControl.enemyItem = this;
        animator_enemy = enemyAimControl.GetComponent<Animator>();
        enemyAimControl.RemoveTarget();
    }

    void DressHostage()
    {
        hp = 1;
        if (_mesh == null) return;
        int look = Chance.Range(0, _gameInfo.material_Hostage.Count);
        // Fall picks the corpse by this number: look 2 gives 13, so the list of corpses must hold
        // the hostages from 11 on, in the order of their materials.
        matIndex = Hostages + look;
        coat.sharedMaterial = _gameInfo.material_Hostage[look];
    }

    void Dress(int look)
    {
        matIndex = look;
        if (_mesh != null) coat.sharedMaterial = _tempMat = _gameInfo.enemyMat[look];
        // The first is his usual look, the second the one he flashes with, so both lists must run
        // in the same order.
        _hitColor.materialList = [_gameInfo.enemyMat[look], _gameInfo.enemyMat_bai[look]];
        _hitColor.changeColor2();
    }

    protected override void OnUpdate()
    {
        if (!Player._instance.gameStart || Player.isHeld) return;
        if (enemyType == EnemyType.Boss) ThinkAsBoss();
        else if (enemyType == EnemyType.Normal) Think();
        isShow = IsInView(transform.position);
    }

    void ThinkAsBoss()
    {
        if (isIn)
        {
            inTime++;
            // Once the aim has left him he keeps his direction, and turns again just before the
            // shot.
            if (!isOut) Face();
        }
        else if (isRota && !isGetTarget) AimAtHero();
        if (!isIn || !isOut) return;
        // A frame adds 0.02, the step that GameInfo sets, so he answers after about 50 frames;
        // slow motion does not stretch this.
        _t += Clock.fixedDeltaTime;
        if (_t < BossAnswer) return;
        // A wound, a hit or a place out of view costs him this shot: the flags below are cleared
        // in either case.
        if (!isHited && !isHit && IsInView(transform.position))
        {
            Face();
            Fire();
        }
        // Without isPlay, Player.Alert can start his next gun clip; without isCut, Player.Catch
        // can count him again.
        isOut = isCut = isHit = isIn = isPlay = Player._instance.isBossJump = false;
        _t = 0;
    }

    void Think()
    {
        Face();
        if (!isIn) return;
        inTime++;
        if (!isGetTarget)
        {
            Log.Info("敌人枪口指向玩家!");
            AimAtHero();
        }
        // A wound stops the countdown. At the end of its clip SetIkStatus sets _t to 1.2, so he
        // fires at his next update if the aim has already left him.
        if (!isOut || isHited) return;
        _t += Clock.fixedDeltaTime;
        if (_t < Answer) return;
        if (hp > 0)
        {
            Fire();
            EffectPool._instance.CreateOne(shoot, shoot.right, 2);
            EffectPool._instance.CreateOne(shoot, shoot.right, 4);
        }
        isIn = isOut = false;
        _t = 0;
        Log.Info("============>>>");
    }

    void AimAtHero()
    {
        enemyAimControl.SetTarget(Player._instance._animator.transform);
        isGetTarget = true;
    }

    void Face()
    {
        Vector3 hero = Player._instance.transform.position;
        // He turns on his feet.
        rotate.LookAt(new Vector3(hero.x, rotate.position.y, hero.z));
    }

    void Fire()
    {
        SoundManager.Instance.Play(SoundId.Sniper_Shoot);
        BulletItem bullet = BulletPool._instance.CreateOne(shoot.position, 0);
        bullet.bulletType = BulletType.Enemy;
        bullet.transform.rotation = shoot.rotation;
        Log.Info("敌人射击..." + name);
    }

    public bool IsInView(Vector3 worldPos)
    {
        Camera camera = Player._instance.mainCamera;
        Vector3 seen = camera.WorldToViewportPoint(worldPos);
        // A point behind the camera can also project to between 0 and 1, so the dot product rules
        // it out; the borders count as seen.
        return Vector3.Dot(worldPos - camera.transform.position, camera.transform.forward) > 0 && seen.x is >= 0 and <= 1 && seen.y is >= 0 and <= 1;
    }

    /// <param name="_str">His name, which tells how he stands.</param>
    public void OnEnemyWound(string _str)
    {
        // The aim goes off first, or it would pull gun and head against the clip. This also sets
        // isHited, which holds back his answer.
        enemyAimControl.SetIkStatus(0);
        if (_str.Contains("Boss") || _str.Contains("Stand"))
        {
            animator_enemy.Play("woundNew", 0, 0);
            // SetIkStatus(1) brings the speed back to 1.
            animator_enemy.speed = 1.5f;
        }
        else if (_str.Contains("Slant")) animator_enemy.Play("woundSlant", 0, 0);
        else if (_str.Contains("Hang")) animator_enemy.Play("woundHang", 0, 0);
        // Takes up the clip's first pose now, without letting time pass.
        animator_enemy.Advance(0);
    }

    /// <summary>His bar loses one hit.</summary>
    internal void ScrollHp()
    {
        if (hpShow == null) return;
        Material bar = hpShow.GetComponent<Renderer>().material;
        // The third number is the texture's sideways offset, which Info puts back to 0.
        bar.SetVector("_MainTex_ST", bar.GetVector("_MainTex_ST") + new Vector4(0, 0, offset, 0));
    }

    /// <summary>
    /// Fall and DesObjAll call this before they destroy him.
    /// </summary>
    public override void restore()
    {
        base.restore();
        if (uiTalkItem != null) uiTalkItem.restore();
    }
}
