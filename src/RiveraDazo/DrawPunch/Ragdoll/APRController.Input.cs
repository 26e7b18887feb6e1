/*
 * Reads axes and keys and turns them into velocities, joint targets and drives for the ragdoll.
 * Walking, jumping, punching and reaching each remember in a flag whether they are under way, so
 * that drives, jumps and blows change only when an input begins or ends. Letting go of a reach
 * sets ResetPose, which ResetPlayerPose uses up to bring trunk and arms back to rest.
 */
using System.Collections;

namespace DrawPunchEnter;

// Steering by axes and keys, for a boxer without a manager.
public partial class APRController
{
    const float InputJumpSeconds = 0.2f, ReturnSeconds = 0.3f, Follows = 0.8f, Wrap = 0.98f;

    /// <summary>
    /// A name that is no Key counts as not held; upper and lower case are alike.
    /// </summary>
    static bool IsHeld(string key) => Enum.TryParse(key, true, out Key known) && Input.GetKey(known);

    void PlayerMovement()
    {
        float ahead = Input.GetAxis(forwardBackward);
        bool moves = ahead != 0;
        if (forwardIsCameraDirection)
        {
            float aside = Input.GetAxis(leftRight);
            moves |= aside != 0;
            Direction = (Root.transform.rotation * new Vector3(aside, 0, ahead)) with { y = 0 };
            Vector3 wanted = Direction * moveSpeed;
            // Four fifths of the gap are closed at each call: from 0 towards 5 it goes to 4, then
            // 4.8. Without input it brakes the same way. The vertical speed is kept, so falls and
            // jumps go on.
            rootBody.velocity = Vector3.Lerp(rootBody.velocity, wanted with { y = rootBody.velocity.y }, Follows);
        }
        else if (moves) rootBody.velocity = (Root.transform.forward * (ahead * moveSpeed)) with { y = rootBody.velocity.y };

        if (moves && !moveAxisUsed)
        {
            (WalkForward, WalkBackward) = (ahead >= 0, ahead < 0);
            isKeyDown = moveAxisUsed = true;
            DriveLegs(PoseOn);
        }
        else if (!moves && moveAxisUsed)
        {
            WalkForward = WalkBackward = isKeyDown = moveAxisUsed = false;
            DriveLegs(DriveOff);
        }
    }

    void InputTurning()
    {
        Muscle hips = muscles[Hips];
        if (forwardIsCameraDirection)
        {
            if (cam == null) return;
            Rotation ahead = Rotation.LookRotation(cam.transform.forward with { y = 0 });
            hips.targetRotation = Rotation.Slerp(hips.targetRotation, Rotation.Inverse(ahead), Clock.deltaTime * turnSpeed);
            return;
        }
        float aside = Input.GetAxis(leftRight);
        if (aside == 0) return;
        Rotation turned = hips.targetRotation;
        turned.y -= aside * turnSpeed;
        turned = Rotation.Lerp(hips.targetRotation, turned, 6 * Clock.fixedDeltaTime);
        // This y is a part of the quaternion, not degrees. Near half a turn it changes sides, from
        // 0.99 to -0.98, about 157 degrees the other way, so that turning can go on.
        if (MathF.Abs(turned.y) > Wrap) turned.y = -MathF.Sign(turned.y) * Wrap;
        hips.targetRotation = turned;
    }

    void ResetPlayerPose()
    {
        // During a jump the request is kept, and met at the first call after it.
        if (!ResetPose || jumping) return;
        muscles[Trunk].targetRotation = BodyTarget;
        RestRight();
        RestLeft();
        MouseYAxisArms = 0;
        ResetPose = false;
    }

    void InputJump()
    {
        bool isPressed = Input.GetAxis(jump) > 0;
        if (isPressed && !jumpAxisUsed) StartJump();
        jumpAxisUsed = isPressed;
    }

    void PlayerPunch()
    {
        bool right = IsHeld(punchRight), left = IsHeld(punchLeft);
        if (right && !punchingRight) DrawBackRight(Pose(-0.15f, -0.15f, 0));
        if (left && !punchingLeft) DrawBackLeft(Pose(-0.15f, 0.15f, 0));
        if (!right && punchingRight)
        {
            // The blow falls when the key is let go; without clearing this it would be struck
            // again at the next call.
            punchingRight = false;
            StrikeRight(Pose(-0.15f, 0.15f, 0), WeaponHeight);
            StartTask(Thrust(RightHand, RestRight));
        }
        if (!left && punchingLeft)
        {
            punchingLeft = false;
            StrikeLeft(Pose(-0.15f, -0.15f, 0), WeaponHeight);
            StartTask(Thrust(LeftHand, RestLeft));
        }
    }

    IEnumerator Thrust(Body hand, Action rest)
    {
        Vector3 push = Root.transform.forward * punchForce;
        hand.AddForce(push, ForceMode.Impulse);
        // The trunk gets the same push as the hand, so that the body goes along with the blow.
        Body.GetComponent<Body>().AddForce(push, ForceMode.Impulse);
        yield return Wait.Seconds(ReturnSeconds);
        rest();
    }

    void PlayerReach()
    {
        float up = Input.GetAxis("Mouse Y") / reachSensitivity;
        MouseYAxisBody = Math.Clamp(MouseYAxisBody + up, -0.9f, 0.9f);
        muscles[Trunk].targetRotation = Pose(MouseYAxisBody, 0, 0);
        bool left = Input.GetAxis(reachLeft) != 0, right = Input.GetAxis(reachRight) != 0;
        // The arms gather mouse movement only while one of them reaches; the trunk leans with the
        // mouse even without.
        if (left || right) MouseYAxisArms = Math.Clamp(MouseYAxisArms + up, -1.2f, 1.2f);
        Reach(left, ref reachLeftAxisUsed, UpperArmLeft, LowerArmLeft, Pose(-0.58f - MouseYAxisArms, -0.88f - MouseYAxisArms, -0.8f));
        Reach(right, ref reachRightAxisUsed, UpperArmRight, LowerArmRight, Pose(0.58f + MouseYAxisArms, -0.88f - MouseYAxisArms, 0.8f));
    }

    void Reach(bool reaches, ref bool isUsed, int upper, int lower, Rotation pose)
    {
        if (reaches) muscles[upper].targetRotation = pose;
        if (reaches == isUsed) return;
        isUsed = reaches;
        // An arm let go gets its pose drive back only if the boxer is balanced; otherwise its
        // drive is switched off.
        JointDrive drive = reaches ? ReachStiffness : balanced ? PoseOn : DriveOff;
        muscles[upper].SetDrive(drive);
        muscles[lower].SetDrive(drive);
        if (reaches) muscles[Trunk].SetDrive(CoreStiffness);
        else ResetPose = true;
    }
}
