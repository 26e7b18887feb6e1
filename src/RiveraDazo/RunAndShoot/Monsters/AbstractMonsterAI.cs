using System.Collections;

namespace RunAndShootEnter;

/// <summary>
/// Runs before the hero once he comes near, and can be shot. Each hit lets it run faster for a while; what comes after that is up to the
/// kind. How it moves is in the other part.
/// </summary>
public abstract partial class AbstractMonsterAI : Component
{
    public enum ForwardMode { Idle, Run, Spurt, TurnAround }
    public enum TurningMode { None, Left, Right }
    public enum UpDownMode { None, JumpUp, Dropping }
    public enum State { normal, accelerate, slowDown, spurt }

    /// <summary>Metres over its feet.</summary>
    const float BarHeight = 5;

    protected ForwardMode _forwardMode;
    protected State state;
    public Transform mTrans;
    public ClipPlayer anim;

    /// <summary>The hero has come near.</summary>
    public bool Triggered;

    /// <summary>It runs when he is so near.</summary>
    public int igniteDistance = 50;

    /// <summary>In this zone the hero shoots at it: width, height, and depth towards the hero.</summary>
    public Transform WeaponAreaBaseTransform;
    public Vector3 WeaponArea = new(4, 8, 80);

    /// <summary>(The name is fixed.)</summary>
    public GameObject hitEffct;
    public Clip attackEndClip, beAttackClip;
    public Transform hitEffectTransform;
    public int hp = 3;
    public bool isDie;
    public GameObject DieEffect;
    public Transform DieEffectTransform, textTransform;

    /// <summary>Its bar: the template, and the one that is shown.</summary>
    public GameObject hpGo;
    GameObject hpMode;
    public int totalHP;

    /// <summary>Seconds left of the present acceleration, and of a whole one.</summary>
    public float accelerateTime = 2, acceTime = 2;
    public bool isAccelerate;

    /// <summary>Times its speed, while it accelerates.</summary>
    public float percenAcce = 1.3f;
    public float spurtTime;
    public bool isSpurt;

    protected static PlayerController hero => PlayerController.Instance;
    protected float ahead => mTrans.position.z - hero.mTrans.position.z;

    public override void Awake() => mTrans = transform;
    public override void OnEnable() => InitData();
    public override void Start() => CheckPosIdx();
    public override void OnDisable() { }

    public void InitData()
    {
        hp = totalHP = Launch.Instance.ScriptableObjectAssetsCtr.stageConfig.GetInfo(GameMgr.Instance.ReturnInfoId()).monsterHp;
        CreateHPGameObject();
        igniteDistance = Chance.Range(35, 40);
        WeaponArea.z = Chance.Range(45, 50);
    }

    public void CreateHPGameObject()
    {
        if (this is MonsterThiefAI || hpMode != null || hpGo == null) return;
        hpMode = Copy(hpGo, transform);
        hpMode.transform.localPosition = Vector3.up * BarHeight;
    }

    public override void Update()
    {
        if (PlayWindow.isPaused) return;
        UpdateInput();
        UpdateSpeedAndPosition();
        UpdateIgniteDistance();
        if (hero != null)
        {
            if (!GameMgr.Instance.isPlaying) return;
            if (CheckAvatarInWeaponArea(hero.mTrans.position))
            {
                hero.isFire = true;
                hero.Attack();
            }
        }
        UpdateAccelerate();
    }

    void UpdateIgniteDistance()
    {
        if (hero == null || Triggered || ahead > igniteDistance) return;
        Triggered = true;
        if (_forwardMode != ForwardMode.Spurt) _forwardMode = ForwardMode.Run;
        CrossFadeAnimation("Run");
    }

    public bool GetAreaMaxMin(out Vector3 areaMin, out Vector3 areaMax) => WeaponZone.Of(WeaponAreaBaseTransform, WeaponArea, out areaMin, out areaMax);

    public virtual bool CheckAvatarInWeaponArea(Vector3 avatarPos) => WeaponZone.Holds(WeaponAreaBaseTransform, WeaponArea, avatarPos);

    /// <summary>A bullet of the hero.</summary>
    public void HitBehavior(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        CutHp(cutNum, hitEffect, dieEffect);
        if (!isAccelerate) StartAccelerate();
    }

    public virtual void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        if (isDie) return;
        hp -= cutNum;
        if (hitEffect != null) SceneGen.Drop(hitEffect, hitEffectTransform.position, Rotation.identity);
        if (textTransform == null) textTransform = transform;
        if (hpMode != null) hpMode.GetComponent<MonsterHP>().UpdateMonsterHP((float)hp / totalHP);
        // Kept: with exactly 0 it still runs.
        if (hp < 0) Die(dieEffect);
    }

    public void Die(GameObject dieEffect)
    {
        hero.StartKillMonsterEvent();
        SceneControl.Instance.AddKillNum((int)MonsterBodyType.Normal, 2);
        ShowDynamicTextMgr.Instance.ShowCoinEffect(transform);
        isDie = true;
        if (DieEffect != null) SceneGen.Drop(DieEffect, DieEffectTransform.position, Rotation.identity);
        Destroy(gameObject);
    }

    public void StartAccelerate() => (isAccelerate, state, accelerateTime) = (true, State.accelerate, acceTime);

    void UpdateAccelerate()
    {
        if (isAccelerate && (accelerateTime -= Clock.deltaTime) < 0 && (!isInAir || endsInAir)) EndAccelerate();
    }

    /// <summary>An acceleration may end during a jump.</summary>
    protected virtual bool endsInAir => false;

    public virtual void EndAccelerate() { }

    /// <summary>For kinds that slow down: the hero has come near again.</summary>
    public virtual void UpdateBehiv()
    {
        if (state == State.slowDown && ahead <= igniteDistance) state = State.normal;
    }

    /// <summary>After an acceleration it stands, until the hero is near.</summary>
    protected void Rest()
    {
        _forwardMode = ForwardMode.Idle;
        CrossFadeAnimation("Show_01");
        (state, isAccelerate, Triggered) = (State.normal, false, false);
    }

    protected void SlowDown() => (state, isAccelerate) = (State.slowDown, false);

    public void StartSpurt()
    {
        (isSpurt, state, spurtTime) = (true, State.spurt, 1.5f);
        StartTask(StopSpurt(spurtTime));
    }

    public IEnumerator StopSpurt(float spurtTime)
    {
        yield return Wait.Seconds(spurtTime);
        (isSpurt, state) = (false, State.normal);
    }

    public void SetState(State state) => this.state = state;
    public void SwitchForwardMode(ForwardMode mode) => _forwardMode = mode;
}
