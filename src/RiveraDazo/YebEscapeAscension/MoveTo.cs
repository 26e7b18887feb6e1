namespace YebEscapeAscension;

/// <summary>Goes from one place to another when the handle sets out, and stays there.</summary>
public class MoveTo : Component, IBattleStateListener
{
    [Stored("mSpeedRatio")] float mSpeedRatio = 1;
    [Stored("mStartPos")] Vector3 mStartPos;
    [Stored("mTargetPos")] Vector3 mTargetPos;

    /// <summary>Both places are those of the parent, which may move itself.</summary>
    [Stored("mIsLocalPos")] bool mIsLocalPos;
    [Stored("mEase")] Ease mEase = Ease.Linear;

    float mElpase;
    Body mRigidbody;
    bool mIsDoing;

    public override void Awake() => mRigidbody = GetComponent<Body>();

    public override void FixedUpdate()
    {
        if (!mIsDoing) return;
        mElpase = Math.Min(1, mElpase + Clock.fixedDeltaTime * mSpeedRatio * Mover.Pace);
        mIsDoing = mElpase < 1;
        mRigidbody.MoveTo(Vector3.Lerp(Mover.Place(this, mStartPos, mIsLocalPos), Mover.Place(this, mTargetPos, mIsLocalPos), Easing.Evaluate(mEase, mElpase)));
    }

    public void OnStartRun() => (mElpase, mIsDoing) = (0, true);

    public void OnResetBattle(float t)
    {
        mIsDoing = false;
        transform.TweenPosition(Mover.Place(this, mStartPos, mIsLocalPos), t);
    }

    public void OnStartDraw() { }
    public void OnBattleResult(bool isWin) { }
}
