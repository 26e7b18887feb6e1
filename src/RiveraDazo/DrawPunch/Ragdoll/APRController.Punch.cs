/*
 * Moves a boxer's arms and trunk by writing target rotations into the shared muscles array. Punch
 * draws back and strikes in one call, then starts Return, which waits, reports the end and puts
 * the arm to rest. PunchNotDown strikes without Return, so the arm stays raised until PunchDown
 * starts it. The flags punchingRight and punchingLeft mark a drawn arm, and a strike clears its
 * own.
 */
using System.Collections;

namespace DrawPunchEnter;

// Fists: each is drawn back by one pose and released by the next. The strike is the pose alone.
public partial class APRController
{
    const float StrikeSeconds = 0.2f, SteadyDrag = 60;

    /// <summary>How high a raised arm points: a fist that flies ahead, and a weapon that aims.</summary>
    const float FistHeight = -0.65f, WeaponHeight = 0.04f;

    /// <summary>
    /// With a w of 1, the length of x, y and z is the tangent of half the angle: Pose(0.2f, 0, 0)
    /// turns by 2 * atan(0.2), about 23 degrees, about x.
    /// </summary>
    static Rotation Pose(float x, float y, float z) => new(x, y, z, 1);

    void DrawBackRight(Rotation body)
    {
        punchingRight = true;
        Set(body, UpperArmRight, Pose(-0.62f, -0.51f, 0.02f), LowerArmRight, Pose(1.31f, 0.5f, -0.5f));
    }

    void DrawBackLeft(Rotation body)
    {
        punchingLeft = true;
        Set(body, UpperArmLeft, Pose(0.62f, -0.51f, 0.02f), LowerArmLeft, Pose(-1.31f, 0.5f, 0.5f));
    }

    void StrikeRight(Rotation body, float height) => Set(body, UpperArmRight, Pose(0.74f, height, 0), LowerArmRight, Pose(0.2f, 0, 0));
    void StrikeLeft(Rotation body, float height) => Set(body, UpperArmLeft, Pose(-0.74f, height, 0), LowerArmLeft, Pose(-0.2f, 0, 0));

    void Set(Rotation body, int upper, Rotation upperPose, int lower, Rotation lowerPose) =>
        (muscles[Trunk].targetRotation, muscles[upper].targetRotation, muscles[lower].targetRotation) = (body, upperPose, lowerPose);

    /// <summary>
    /// Only the two arm muscles go back; the trunk keeps the lean of the strike.
    /// </summary>
    void RestRight() => (muscles[UpperArmRight].targetRotation, muscles[LowerArmRight].targetRotation) = (UpperRightArmTarget, LowerRightArmTarget);
    void RestLeft() => (muscles[UpperArmLeft].targetRotation, muscles[LowerArmLeft].targetRotation) = (UpperLeftArmTarget, LowerLeftArmTarget);

    public void Punch(PunchType side)
    {
        if (side == PunchType.Right && !punchingRight) DrawBackRight(Pose(-0.15f, -0.15f, 0));
        if (side == PunchType.Left && !punchingLeft) DrawBackLeft(Pose(-0.15f, 0.15f, 0));
        // Tests the flag, not the side, so an arm that is already drawn strikes whichever side was
        // asked for.
        if (punchingRight)
        {
            punchingRight = false;
            StrikeRight(Pose(-0.15f, 0.15f, 0), -0.26f);
            punchStartCallBack?.Invoke();
            StartTask(Return(false, RestRight));
        }
        if (punchingLeft)
        {
            punchingLeft = false;
            StrikeLeft(Pose(-0.15f, -0.15f, 0), -0.26f);
            StartTask(Return(true, RestLeft));
        }
    }

    /// <summary>
    /// The right arm reports its start before this runs, so begins is true only for the left.
    /// </summary>
    IEnumerator Return(bool begins, Action rest)
    {
        if (begins) punchStartCallBack?.Invoke();
        yield return Wait.Seconds(StrikeSeconds);
        punchCompleteCallBack?.Invoke();
        rest();
    }

    /// <summary>The arm stays up until <see cref="PunchDown"/>.</summary>
    public void PunchNotDown(PunchType side, float height)
    {
        Rotation body = Pose(-0.05f, 0, 0);
        if (side == PunchType.Right && !punchingRight) DrawBackRight(body);
        if (side == PunchType.Left && !punchingLeft) DrawBackLeft(body);
        if (punchingRight)
        {
            punchingRight = false;
            StrikeRight(body, height);
            punchStartCallBack?.Invoke();
        }
        if (punchingLeft)
        {
            punchingLeft = false;
            // The left start is reported later, by the Return that PunchDown starts.
            StrikeLeft(body, height);
        }
    }

    public void PunchNotDown(PunchType side, bool isPlayer) => PunchNotDown(side, isPlayer ? FistHeight : WeaponHeight);

    /// <summary>A right arm that has just been raised swings about. While it is steady, it points where he aims.</summary>
    public void Steady(bool isSteady)
    {
        // armDrag is read from the right hand in Awake, and all three parts get that value back.
        foreach (Body part in new[] { UpperRightArm.GetComponent<Body>(), LowerRightArm.GetComponent<Body>(), RightHand }) part.angularDrag = isSteady ? SteadyDrag : armDrag;
    }

    public void PunchDown(PunchType side)
    {
        if (!gameObject.activeInHierarchy) return;
        // An arm that is drawn back but has not struck is left alone.
        if (side == PunchType.Right && !punchingRight) StartTask(Return(false, RestRight));
        if (side == PunchType.Left && !punchingLeft) StartTask(Return(true, RestLeft));
    }
}
