using RiveraDazo.Kits;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>A soldier: looks for the nearest enemy he can reach, walks there, and strikes in his rhythm. Each kind says what a strike does.</summary>
public abstract partial class SoliderBehaviour : Component, IBattleUnit
{
    public static readonly int BOOL_ISMOVE = Animator.Hash("IsMove"), TRIGGER_ATK = Animator.Hash("TriggerAtk");
    static readonly int cheer = Animator.Hash("Cheer");

    int mMaxHp, mAtkVal, mDefVal;

    /// <summary>Seconds from one strike to the next.</summary>
    float mAtkCD;
    int mDamageRange, mWarningRange, mAtkRange, mDecelerateRatio, mMoveSpeed;

    public float mHeadHeight;

    /// <summary>On the island, and in a boat that is being filled.</summary>
    public GameObject mBattleShadow, mEmbattleShadow;

    /// <summary>"!" over a guard who leaves his post. Only guards have it.</summary>
    public ParticleSystem mNotice;

    /// <summary>Farther than any island is wide.</summary>
    const int Everywhere = 1000;

    /// <summary>He has somebody to fight, and has shown it.</summary>
    bool mHasNoticed;

    int mInstanceID, mCurHp;
    NavigationAgent mAgent;
    Animator mAnimator;
    ECampType mCampType;

    /// <summary>0 for nobody.</summary>
    protected int mAtkTargetID;
    float mLastAtkTime;
    ESoliderState mCurState;

    /// <summary>Taken up in the next frame.</summary>
    protected ESoliderState mTargetState;
    SoliderHeadUI mHeadUI;
    BuffManager mBuffMgr;
    NavigationPath mCalcuPath;
    float mLastChangeTargetTime, mLastCheckAtkTime, mStartDelayTime, mLastCheckAtkTargetTimeWhenMove;
    Vector3 mCurPos;
    bool mIsUpdatePos = true;
    HashSet<int> mIgnoreSoliderSet;
    Tween mBeatTween;

    public virtual int InstanceID => mInstanceID;
    public virtual ECampType CampType => mCampType;

    public virtual Vector3 Position
    {
        get
        {
            if (mIsUpdatePos) mCurPos = transform.position;
            mIsUpdatePos = false;
            return mCurPos;
        }
    }

    public virtual float Radius => mAgent.radius;
    public virtual int AtkRange => mAtkRange;
    public virtual int WarningRange => mWarningRange;
    public virtual int AtkVal => mAtkVal;
    public virtual int DefVal => mDefVal;
    public virtual NavigationAgent MoveAgent => mAgent;

    public abstract ESoliderType SoliderType { get; }
    public virtual bool IsDead => mTargetState == ESoliderState.Dead;
    public BuffManager BuffMgr => mBuffMgr;
    public int DamageRange => mDamageRange;
    public int DecelerateRatio => mDecelerateRatio;

    protected ESoliderState CurState => mCurState;
    protected static BattleManager Battle => WorldManager.Instance.BattleMgr;

    /// <summary>None when it is gone.</summary>
    protected IBattleUnit Target => Battle.GetBattleUnitByID(mAtkTargetID);

    public bool IsForBattle
    {
        set
        {
            if (mBattleShadow != null) mBattleShadow.SetActive(value);
            if (mEmbattleShadow != null) mEmbattleShadow.SetActive(!value);
        }
    }

    public override void Awake()
    {
        mInstanceID = instanceId;
        mAgent = GetComponent<NavigationAgent>();
        mAnimator = GetComponent<Animator>();
        mBuffMgr = gameObject.AddCompIfNull<BuffManager>();
        mCalcuPath = new NavigationPath();
    }

    public void InitSolider(ECampType campType, SoldiresStaticItem soliderSI)
    {
        mCampType = campType;
        (mMaxHp, mAtkVal, mDefVal) = (soliderSI.m_hp, soliderSI.m_attack, soliderSI.m_defence);
        mAtkCD = soliderSI.m_attackCd / 1000f + 0.5f;
        foreach (Clip clip in mAnimator.clips)
            if (clip.name.Contains("attack")) mAtkCD += clip.length;
        (mDamageRange, mWarningRange, mAtkRange) = (soliderSI.m_damageRange, soliderSI.m_warningRange, soliderSI.m_attackRange);
        (mDecelerateRatio, mMoveSpeed) = (soliderSI.m_decelerateRatio, soliderSI.m_walkSpeed);
        OnBuffUpdate(EBuffType.MoveSpeed, null);
        IsForBattle = campType != ECampType.Embattle;
    }

    public void ToReady()
    {
        mAtkTargetID = 0;
        mCurHp = mMaxHp;
        mAgent.enabled = false;
        mCurState = ESoliderState.None;
        mHasNoticed = false;
        mBuffMgr.Clear();
        UpdateNewState(ESoliderState.Idle);
    }

    public void ToBattle()
    {
        mLastAtkTime = mLastChangeTargetTime = mLastCheckAtkTargetTimeWhenMove = float.MinValue;
        transform.SetParent(Battle.transform, keepWorldPose: true);
        Battle.AddBattleUnit(this);
        mAgent.enabled = true;
        mIsUpdatePos = true;
        mStartDelayTime = Chance.value * 0.1f;
    }

    /// <summary>From now on he goes for attackers wherever they are.</summary>
    public void HearAlarm()
    {
        if (mWarningRange >= Everywhere) return;
        mWarningRange = Everywhere;
        // Whom he has watched from afar may not be the nearest any more.
        if (mCurState == ESoliderState.Think) mAtkTargetID = 0;
    }

    void Notice()
    {
        if (mHasNoticed || mNotice == null) return;
        mHasNoticed = true;
        mNotice.Play();
    }

    /// <summary>Once the battle is over only a new life leads on.</summary>
    public void UpdateNewState(ESoliderState state)
    {
        if (state == ESoliderState.Idle || mTargetState != ESoliderState.Over) mTargetState = state;
    }

    public virtual void OnBattleResult(ECampType winCamp)
    {
        UpdateNewState(ESoliderState.Over);
        if (winCamp == mCampType) mAnimator.SetTrigger(cheer);
    }

    /// <summary>The strike has begun.</summary>
    public virtual void OnTriggerAtkEvent() { }

    /// <summary>The strike lands. Its clip calls this.</summary>
    public abstract void OnAtkFrameEvent();

    public virtual void OnHpEmpty() => UpdateNewState(ESoliderState.Dead);

    public virtual void SubHp(int hp)
    {
        mCurHp = Math.Max(0, mCurHp - hp);
        SoliderHeadUI.Show(ref mHeadUI, transform, mHeadHeight, mCampType, mCurHp, mMaxHp);
        if (mCurHp == 0) OnHpEmpty();
    }

    /// <summary>Pushes him along the ground.</summary>
    public void PlayBeatBack(Vector3 beatVec)
    {
        ClearBeatBack();
        Vector3 pushed = transform.position;
        mBeatTween = Tweens.To(() => pushed, v =>
        {
            pushed = v;
            mAgent.Move(v - transform.position);
        }, pushed + beatVec, 0.2f).TiedTo(transform).OnEnd(() => mBeatTween = null);
    }

    public void ClearBeatBack()
    {
        mBeatTween?.Stop();
        mBeatTween = null;
    }

    public void OnBuffUpdate(EBuffType buffType, List<BuffItem> buffList)
    {
        int percent = 0, flat = 0;
        foreach (BuffItem buff in buffList ?? [])
            if (buff.isPercent) percent += buff.val;
            else flat += buff.val;
        if (buffType != EBuffType.MoveSpeed) return;
        mAgent.speed = (1 + percent / 100f) * (mMoveSpeed + flat);
        mAnimator.speed = 1 + percent / 100f;
    }

    public virtual void OnRecycle()
    {
        SoliderHeadUI.Recycle(ref mHeadUI);
        PrefabPoolManager.Instance.Recycle(gameObject);
    }

    public override void OnDestroy() => Tweens.Stop(transform);
}
