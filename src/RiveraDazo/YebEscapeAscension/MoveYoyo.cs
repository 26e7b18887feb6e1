namespace YebEscapeAscension;

/// <summary>Goes to and fro between two places, all the time.</summary>
public class MoveYoyo : Component
{
    /// <summary>How much of the way to its new direction it turns in a step.</summary>
    const float Turning = 0.2f;

    [Stored("mSpeedRatio")] float mSpeedRatio = 1;
    [Stored("mStartPos")] Vector3 mStartPos;
    [Stored("mTargetPos")] Vector3 mTargetPos;

    /// <summary>Both places are those of the parent, which may move itself.</summary>
    [Stored("mIsLocalPos")] bool mIsLocalPos;
    [Stored("mEase")] Ease mEase = Ease.Linear;

    /// <summary>Looks where it goes.</summary>
    [Stored("mIsLookTarget")] bool mIsLookTarget;

    float mElpase;
    Body mRigidbody;

    public override void Awake() => mRigidbody = GetComponent<Body>();

    public override void FixedUpdate()
    {
        mElpase += Clock.fixedDeltaTime * mSpeedRatio * Mover.Pace;
        (float share, bool isBack) = Mover.Yoyo(mElpase, mEase);
        (Vector3 from, Vector3 to) = (Mover.Place(this, mStartPos, mIsLocalPos), Mover.Place(this, mTargetPos, mIsLocalPos));
        if (isBack) (from, to) = (to, from);
        mRigidbody.MoveTo(Vector3.Lerp(from, to, share));
        if (mIsLookTarget) mRigidbody.TurnTo(Rotation.Slerp(mRigidbody.rotation, Rotation.LookRotation((to - from).normalized) * Rotation.Euler(0, 90, 0), Turning));
    }
}
