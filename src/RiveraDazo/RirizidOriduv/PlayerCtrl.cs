namespace RirizidOriduv;

/// <summary>The player runs where the stick points and stabs whoever is in reach.</summary>
public class PlayerCtrl : Component
{
    const float Reach = 2, StabTime = 0.5f;

    /// <summary>Longer than the step of a frame, so that he never runs past his goal and back.</summary>
    const float Arrived = 0.2f;
    const string Attack = "Attack";

    VirtualInputMoveDirection virtualInputMoveDirection;
    public float MaxSpeed = 5;
    [NotStored] public float mSpeed = 5;
    public float MaxHp = 100;
    [NotStored] public float mHp = 100;
    public float mAtk = 10;
    Body mRigidbody;
    Animator mAtor;
    ParticleSystem fx_Blood;
    EnemyCtrl[] mEnemyArr = [];
    int mEnemyIndex;
    [NotStored] public bool isDead;

    /// <summary>On the way out, which nobody disturbs any more.</summary>
    [NotStored] public bool isGameOverAning;
    Vector3 GameOverAni_Target;
    [NotStored] public bool haskey;
    [NotStored] public GameObject keyObj;
    LevelEnter levelEnter;
    Vector3 ReSet_Pos;
    Rotation ReSet_Rotate;
    float mCurFireRate;
    Ragdoll ragdoll;

    static Transform canvas => RirizidOriduvEnter.Instance.root.Find("Canvas");
    VirtualInputMoveDirection stick => virtualInputMoveDirection != null ? virtualInputMoveDirection
        : virtualInputMoveDirection = canvas.Find("VirualInputMoveDirection").GetComponent<VirtualInputMoveDirection>();

    public override void Awake()
    {
        mRigidbody = GetComponent<Body>();
        mAtor = GetComponent<Animator>();
        ragdoll = new Ragdoll(this);
        levelEnter = RirizidOriduvEnter.Instance.root.GetComponent<LevelEnter>();
        EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
        EventManager.Instance.AddListener(EventDefine.Battle_Back, GameBack);
    }

    public override void Start() => (ReSet_Pos, ReSet_Rotate) = (transform.position, transform.rotation);

    public override void OnDestroy()
    {
        EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);
        EventManager.Instance.RemoveListener(EventDefine.Battle_Back, GameBack);
    }

    public void initPlayerData(float hp, float speed)
    {
        MaxSpeed = mSpeed = speed;
        MaxHp = mHp = hp;
    }

    public override void Update()
    {
        if (isDead || levelEnter.isChooseing) return;
        Vector3 way = isGameOverAning ? WayOut() : new Vector3(stick.GetDirection().x, 0, stick.GetDirection().y);
        bool runs = Math.Abs(way.x) > 0.5f || Math.Abs(way.z) > 0.5f;
        mRigidbody.velocity = runs ? new Vector3(way.x, 0, way.z) * mSpeed : Vector3.zero;
        if (runs)
        {
            transform.LookAt(transform.position + new Vector3(way.x, 0, way.z));
            SlipPastCorner();
            LeanToBack();
        }
        if (mAtor.GetCurrentState() is not { normalizedTime: < 0.9f } state || !state.IsName(Attack))
        {
            mSpeed = MaxSpeed;
            mAtor.Play(runs ? "Run" : "Idle");
        }
        Stab();
    }

    /// <summary>A thumb is not exact: who runs against the very end of a wall gets around it.</summary>
    void SlipPastCorner()
    {
        const float Shoulder = 0.4f, Beside = 0.8f, Near = 0.7f, Free = 1.5f, Share = 0.6f;
        foreach (int side in new[] { -1, 1 })
            if (IsWall(side * Shoulder, Near) && !IsWall(-side * Beside, Free)) transform.position -= transform.right * (side * Share * MaxSpeed * Clock.deltaTime);
    }

    /// <summary>In the slanting picture he already touches a guard whom his knife does not reach yet. So a back that he runs by draws him closer.</summary>
    void LeanToBack()
    {
        const float Near = 3.2f, Share = 0.6f;
        foreach (EnemyCtrl guard in mEnemyArr)
        {
            Vector3 way = guard.transform.position - transform.position;
            if (guard.isDead || guard.isFleeing || way.magnitude is < Reach or > Near || Vector3.Dot(way, transform.forward) < 0 || Vector3.Dot(way, guard.transform.forward) < 0) continue;
            if (Physics.Raycast(transform.position + Vector3.up * 0.5f, way, out _, way.magnitude, LayerMask.GetMask("L12"))) continue;
            transform.position += way.normalized * (Share * MaxSpeed * Clock.deltaTime);
            return;
        }
    }

    bool IsWall(float aside, float ahead) =>
        Physics.Raycast(transform.position + Vector3.up * 0.5f + transform.right * aside, transform.forward, out _, ahead, LayerMask.GetMask("L12"));

    Vector3 WayOut()
    {
        Vector3 way = GameOverAni_Target - transform.position;
        return way.magnitude < Arrived ? Vector3.zero : way.normalized;
    }

    void Stab()
    {
        if (mEnemyArr.Length == 0) mEnemyArr = EnemyCtrl.All();
        if (mCurFireRate > 0)
        {
            mCurFireRate -= Clock.deltaTime;
            return;
        }
        int near = Array.FindLastIndex(mEnemyArr, e => !e.isDead && !e.isFleeing && Vector3.Distance(e.transform.position, transform.position) < Reach);
        // He looks again in the next frame: half a second later he would have run through the guard, into his light.
        if (near < 0) return;
        mCurFireRate = StabTime;
        mEnemyIndex = near;
        mSpeed = MaxSpeed / 3 * 2;
        mAtor.Play(Attack);
    }

    /// <summary>The moment of the stab in its animation.</summary>
    public void atkEvent()
    {
        AudioManager.Instance.audioPlay().AS_Attack.Play();
        mSpeed = MaxSpeed;
        mEnemyArr[mEnemyIndex].BeAtk(mAtk, transform.position);
    }

    public void StepsSound() => AudioManager.Instance.audioPlay().AS_Foot.Play();

    public bool CheckAllDead() => mEnemyArr.All(e => e.isDead);

    public bool checkFireRate() => Cooldown.Ready(ref mCurFireRate, StabTime);

    public void MoveToTarget(Vector3 pos) => GameOverAni_Target = pos;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.name != "TriggerPlace" || isDead || !CheckAllDead()) return;
        isGameOverAning = true;
        levelEnter.OnGameEndAni();
    }

    // The last guard may fall while the player already stands there.
    public override void OnTriggerStay(Collider other)
    {
        if (!isGameOverAning) OnTriggerEnter(other);
    }

    /// <param name="from">Where the blow comes from.</param>
    public void BeAtk(float atk, Vector3 from)
    {
        // Who is on the way out has won.
        if (isDead || isGameOverAning) return;
        if (fx_Blood == null) fx_Blood = transform.Find("Blood").GetComponent<ParticleSystem>();
        fx_Blood.Play();
        mHp -= atk;
        if (mHp > 0) return;
        isDead = true;
        ragdoll.Fall((transform.position - from).normalized * 15 + Vector3.up * 30);
        AudioManager.Instance.audioPlay().AS_Death.Play();
        CallLater(nameof(GameOver), 2);
    }

    void Lead(bool on)
    {
        canvas.GetComponent<CanvasRaycaster>().enabled = on;
        stick.gameObject.SetActive(on);
    }

    public void GameOver()
    {
        Lead(false);
        RirizidOriduvEnter.Instance.Lose();
    }

    public void GameBack() => Lead(false);

    public void ReSet()
    {
        CancelCalls();
        Lead(true);
        (transform.position, transform.rotation) = (ReSet_Pos, ReSet_Rotate);
        haskey = isDead = isGameOverAning = false;
        mSpeed = MaxSpeed;
        mHp = MaxHp;
        ragdoll.Stand();
    }
}
