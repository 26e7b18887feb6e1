/*
 * Turns a body between two angles, with Mover.Yoyo giving the share of the present leg and its
 * direction.
 */
namespace YebEscapeAscension;

/// <summary>Swings to and fro between two angles, all the time.</summary>
public class RotateYoyo : Component
{
    [Stored("mSpeedRatio")] float mSpeedRatio = 1;
    [Stored("mStartAngle")] Vector3 mStartAngle;
    [Stored("mTargetAngle")] Vector3 mTargetAngle;

    /// <summary>Both angles count from the parent's.</summary>
    [Stored("mIsLocalRot")] bool mIsLocalRot;
    [Stored("mEase")] Ease mEase = Ease.Linear;

    float mElpase;
    Body mRigidbody;

    public override void Awake() => mRigidbody = GetComponent<Body>();

    public override void FixedUpdate()
    {
        // Counted in legs: at a speed of 1, 2.5 seconds give 1.25, which with linear ease is a
        // quarter of the way back from target to start.
        mElpase += Clock.fixedDeltaTime * mSpeedRatio * Mover.Pace;
        (float share, bool isBack) = Mover.Yoyo(mElpase, mEase);
        // Read at each step, so the swing follows a parent that turns.
        Rotation around = mIsLocalRot && transform.parent != null ? transform.parent.rotation : Rotation.identity;
        Rotation start = around * Rotation.Euler(mStartAngle), target = around * Rotation.Euler(mTargetAngle);
        mRigidbody.TurnTo(isBack ? Rotation.Slerp(target, start, share) : Rotation.Slerp(start, target, share));
    }
}
