using static TransRun.GameDefine;

namespace TransRun;

/// <summary>A racer as what he rides now. Each kind moves over each kind of road in its own way.</summary>
/// <remarks>All pushes are speeds a second, whatever the weight.</remarks>
public abstract class PlayerControl : Component
{
    const float EffectSeconds = 2;

    /// <summary>The share of its speed that a ride keeps in each step in which it is too fast, or scrapes over the ground on its back.</summary>
    protected const float Slowing = 0.95f;

    /// <summary>Metres a second; a road that lets a ride go no faster is nothing for it.</summary>
    const float Hopeless = 4.5f;

    /// <summary>Metres a second, and the push too: it gets there within about a second.</summary>
    public float mMaxSpeedInPool, mMaxSpeedInSinglePlank, mMaxSpeedInElevator, mMaxSpeedInForward;

    protected SoundSource mRunningAudio;
    protected Body mRigidbody;
    protected CapsuleCollider mCollider;
    protected PlayerAniHelper mAniHelper;
    EControlType mControlType;
    EPlayerType mChangeTargetType;
    Action<EControlType, EPlayerType> mOnChangeHideComplete;
    bool mIsRunning, mIsComplete;

    /// <summary>Where it was found last. Kept: one that comes from the pool remembers it, and has what that road gave it.</summary>
    ERoadType mCurRoadType = ERoadType.Normal;

    public abstract EPlayerType CurPlayerType { get; }
    public bool IsComplete => mIsComplete;
    public bool IsRunning => mIsRunning;
    public ERoadType CurRoadType => mCurRoadType;
    public EControlType CurControlType => mControlType;
    public float CurVelocityZ => mRigidbody.velocity.z;
    public Bounds BodyBounds => mCollider.bounds;

    /// <summary>Shrinks, and is about to be another ride.</summary>
    public bool IsChanging { get; private set; }

    /// <summary>Another ride would be much faster here.</summary>
    public bool IsOutOfPlace => mIsRunning && !mIsComplete && !IsChanging && LimitOn(mCurRoadType) < Hopeless;

    /// <summary>Tipped over by more than about 106 degrees.</summary>
    public bool IsRollOver => MathF.Abs(mRigidbody.transform.rotation.x) > 0.8f;

    public override void Awake()
    {
        mRunningAudio = GetComponentInChildren<SoundSource>();
        mRigidbody = GetComponentInChildren<Body>();
        mCollider = GetComponentInChildren<CapsuleCollider>();
        mAniHelper = GetComponentInChildren<PlayerAniHelper>();
        mRigidbody.useGravity = false;
    }

    public void Init(EControlType controlType)
    {
        mControlType = controlType;
        mIsRunning = mIsComplete = IsChanging = false;
        // Or one that is taken right before the end would never arrive.
        if (mCurRoadType == ERoadType.End) mCurRoadType = ERoadType.Normal;
        mRigidbody.velocity = Vector3.zero;
        mRunningAudio.mute = controlType != EControlType.Player;
        List<PlayerMaterial> materials = ListPoolStatic<PlayerMaterial>.Get();
        GetComponentsInChildren(true, materials);
        foreach (PlayerMaterial material in materials) material.UpdatePlayerControl(controlType);
        ListPoolStatic<PlayerMaterial>.Recycle(materials);
    }

    public void StartRun(float velocityZ)
    {
        mIsRunning = true;
        mRigidbody.velocity = new Vector3(0, 0, velocityZ);
        if (!mRunningAudio.mute) mRunningAudio.Play();
    }

    public void StopRun()
    {
        mIsRunning = false;
        mRigidbody.velocity = mRigidbody.angularVelocity = Vector3.zero;
        // Or the motor of whoever has lost would hum on below the client's card.
        StopSound();
    }

    void StopSound()
    {
        if (!mRunningAudio.mute) mRunningAudio.Stop();
    }

    public override void FixedUpdate()
    {
        if (mIsRunning) ProcessRoadType();
    }

    void ProcessRoadType()
    {
        RoadItem roadItem = WorldManager.Instance.RoadMgr.GetRoadItemByCollider(mCollider);
        if (roadItem == null) return;
        if (roadItem.CurRoadType != mCurRoadType)
        {
            DealRoadChanged(mCurRoadType, roadItem.CurRoadType);
            mCurRoadType = roadItem.CurRoadType;
        }
        AddGravity(roadItem);
        RunForward(roadItem);
        FixVelocity(roadItem);
    }

    protected virtual void DealRoadChanged(ERoadType oldType, ERoadType newType)
    {
        if (newType != ERoadType.End) return;
        if (mControlType == EControlType.Player && !WorldManager.Instance.IsAIComplete())
        {
            GameObject effect = PrefabPoolManager.Instance.Get(PREFAB_KEY_FX_SUCCESS);
            effect.transform.SetParent(transform.parent);
            effect.transform.localPosition = new Vector3(0, 0, transform.localPosition.z);
            PrefabPoolManager.Instance.Recycle(effect, EffectSeconds);
        }
        mIsComplete = true;
        StopSound();
    }

    protected virtual void AddGravity(RoadItem roadItem) => Fall(1);

    protected virtual void RunForward(RoadItem roadItem) => Push(new Vector3(0, 0, GetMaxSpeed(roadItem)));

    protected virtual void FixVelocity(RoadItem roadItem)
    {
        if (mRigidbody.velocity.z >= GetMaxSpeed(roadItem)) SlowDown();
    }

    protected virtual float GetMaxSpeed(RoadItem roadItem) => LimitOn(roadItem.CurRoadType);

    float LimitOn(ERoadType type) => type switch
    {
        ERoadType.SinglePlank => mMaxSpeedInSinglePlank,
        ERoadType.Elevator => mMaxSpeedInElevator,
        ERoadType.Pool => mMaxSpeedInPool,
        >= ERoadType.Normal and <= ERoadType.Slope => mMaxSpeedInForward,
        _ => 0,
    };

    public override void OnDestroy() => mAniHelper = null;

    protected void Push(Vector3 acceleration) => mRigidbody.AddForce(acceleration, ForceMode.Acceleration);

    /// <param name="share">Of the world's gravity.</param>
    protected void Fall(float share) => Push(new Vector3(0, Physics.gravity.y * share, 0));

    protected void SlowDown() => mRigidbody.velocity = mRigidbody.velocity with { z = mRigidbody.velocity.z * Slowing };

    protected void StopFalling() => mRigidbody.velocity = mRigidbody.velocity with { y = 0 };

    /// <summary>Whether the ground is near below the rear left corner.</summary>
    /// <param name="within">Metres, from a little above the corner.</param>
    protected bool IsGrounded(float within) => FindGround(BodyBounds.min + Vector3.up * 0.1f, out RayHit hit) && hit.distance < within;

    /// <summary>On its back it is not driven, and on the ground it grinds to a halt.</summary>
    /// <returns>Whether it lies so.</returns>
    protected bool LiesOnItsBack()
    {
        if (!IsRollOver) return false;
        if (IsGrounded(0.2f)) SlowDown();
        return true;
    }

    /// <summary>Shrinks, and then says who wants to be what.</summary>
    public void PlayChangeHideAni(Action<EControlType, EPlayerType> onComplete, EPlayerType targetType)
    {
        (mOnChangeHideComplete, mChangeTargetType) = (onComplete, targetType);
        IsChanging = true;
        mAniHelper.PlayHideAni();
        StopSound();
    }

    public void PlayChangeShowAni() => mAniHelper.PlayShowAni();

    /// <summary>Where the next ride begins: here, whatever it is.</summary>
    public Vector3 GetChangePos(EPlayerType targetType) => transform.position;

    public void OnHideAniComplete() => mOnChangeHideComplete?.Invoke(mControlType, mChangeTargetType);

    public void OnShowAniComplete() { }
}
