namespace YebEscapeAscension;

/// <summary>Turns about its own z axis, all the time.</summary>
public class RotateForever : Component
{
    /// <summary>Degrees a second at a speed of 1.</summary>
    const float Pace = 10;

    [Stored("mSpeedRatio")] float mSpeedRatio = 1;

    Body mRigidbody;

    public override void Awake()
    {
        mSpeedRatio = Math.Abs(mSpeedRatio);
        mRigidbody = GetComponent<Body>();
    }

    public override void FixedUpdate() => mRigidbody.TurnTo(mRigidbody.rotation * Rotation.Euler(0, 0, mSpeedRatio * Pace * Clock.fixedDeltaTime));
}
