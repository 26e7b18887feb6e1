/*
 * Keeps a boxer standing and carries him about by pushing the hips and bending the target
 * rotations of the legs. Move sets the hips' velocity and the walk flags; StepPrediction raises
 * the same flags when the centre of mass leaves the feet. On each physics step WalkingCycle turns
 * the flags into alternating steps through Choose, Leg and Bend. Jump raises a flag, JumpUpdate
 * gives the upward speed and then sets inAir, and PlayerLanded clears it.
 */
namespace DrawPunchEnter;

// Standing, walking, turning, jumping.
public partial class APRController
{
    const float JumpSeconds = 0.05f;

    /// <summary>How strongly the legs straighten, and how soon they come to rest.</summary>
    const float Push = 70, Calm = 9;

    /// <summary>Knees alone don't lift a heavy boxer who has landed on them.</summary>
    void StandUp()
    {
        Vector3 hips = Root.transform.position;
        if (isRagdoll || !balanced || inAir || rootBody.isKinematic || !Physics.Raycast(hips, Vector3.down, out RayHit floor, balanceHeight, 1 << Layers.Number("Water"))) return;
        // A damped spring, reckoned as an acceleration: hips 0.1 too low and sinking at 0.5 give
        // 0.1 * 70 + 0.5 * 9 = 11.5, which is then multiplied by the weight of all parts.
        float lift = (height - floor.distance) * Push - rootBody.velocity.y * Calm;
        if (lift > 0) rootBody.AddForce(Vector3.up * (lift * weight));
    }

    void StandStill()
    {
        StepRight = StepLeft = Alert_Leg_Right = Alert_Leg_Left = false;
        Step_R_timer = Step_L_timer = 0;
    }

    /// <summary>Steps by itself to stay above its feet.</summary>
    void StepPrediction()
    {
        if (!WalkForward && !WalkBackward) StandStill();
        float mass = COMP.position.z, right = RightFoot.transform.position.z, left = LeftFoot.transform.position.z;
        // Only world z counts. With feet at 0.2 and 0.4, a centre at 0.5 walks forward, one at 0.1
        // back, and one at 0.3 stops unless a key holds the walk.
        if (mass < right && mass < left) WalkBackward = true;
        else if (!isKeyDown) WalkBackward = false;
        if (mass > right && mass > left) WalkForward = true;
        else if (!isKeyDown) WalkForward = false;
    }

    /// <param name="dir">1 walks on, -1 back, 0 stops.</param>
    public void Move(int dir, Vector3 dirMove, float speed)
    {
        if (dir != 0)
        {
            // Feet slip on the floor of the ring, so each step carries the hips on.
            float pace = speed + (StepRight || StepLeft ? moveSpeed / StepDuration : 0);
            // With the default fields, pace is speed plus 10 / 0.2 = 50 while either foot is
            // stepping.
            Vector3 way = dirMove * (dir * pace);
            rootBody.velocity = new Vector3(way.x, rootBody.velocity.y, way.z);
            // Later calls of the same walk only renew the velocity; flags and legs are set once.
            if (moveAxisUsed || (dir > 0 ? WalkForward : WalkBackward)) return;
            (WalkForward, WalkBackward) = (dir > 0, dir < 0);
            isKeyDown = moveAxisUsed = true;
            DriveLegs(PoseOn);
        }
        else if (WalkForward || (WalkBackward && moveAxisUsed))
        {
            WalkForward = WalkBackward = isKeyDown = moveAxisUsed = false;
            DriveLegs(DriveOff);
        }
    }

    public void Rotate(Vector3 dirMove)
    {
        var way = new Vector3(dirMove.x, 0, dirMove.z);
        // No direction keeps the last one, as a zero vector has no rotation.
        if (way != Vector3.zero) rotateAngle = Rotation.LookRotation(way);
    }

    /// <summary>Turned already, without swinging round.</summary>
    public void Face(Vector3 way)
    {
        Rotate(way);
        muscles[Hips].targetRotation = Rotation.Inverse(rotateAngle);
    }

    /// <summary>Poses turn the other way, and so does that of the hips, which stands for the whole body.</summary>
    void PlayerRotate()
    {
        Muscle hips = muscles[Hips];
        // Each call covers a share of what is left: 0.02 s at a turnSpeed of 6 gives 0.12.
        if (hips.targetRotation != rotateAngle) hips.targetRotation = Rotation.Slerp(hips.targetRotation, Rotation.Inverse(rotateAngle), Clock.deltaTime * turnSpeed);
    }

    void WalkingCycle()
    {
        if (inAir) return;
        // Whoever is stopped and sent on between two steps would wait for ever for the other foot.
        if (!StepRight && !StepLeft) Alert_Leg_Right = Alert_Leg_Left = false;
        float right = RightFoot.transform.position.z, left = LeftFoot.transform.position.z;
        if (WalkForward) Choose(right < left, right > left);
        if (WalkBackward) Choose(right > left, right < left);
        Leg(ref StepRight, ref StepLeft, ref Step_R_timer, RightFoot, ThighRight, ShinRight, ThighLeft, UpperRightLegTarget, LowerRightLegTarget, 8, 17);
        Leg(ref StepLeft, ref StepRight, ref Step_L_timer, LeftFoot, ThighLeft, ShinLeft, ThighRight, UpperLeftLegTarget, LowerLeftLegTarget, 7, 18);
    }

    void Choose(bool isRightBehind, bool isLeftBehind)
    {
        // The foot behind goes first. Both alerts are raised together, so after this first step
        // only Leg passes the turn on.
        if (isRightBehind && !StepLeft && !Alert_Leg_Right) StepRight = Alert_Leg_Right = Alert_Leg_Left = true;
        if (isLeftBehind && !StepRight && !Alert_Leg_Left) StepLeft = Alert_Leg_Left = Alert_Leg_Right = true;
    }

    /// <param name="back">How fast thigh and shin return to their rest.</param>
    void Leg(ref bool steps, ref bool otherSteps, ref float stepTimer, GameObject foot, int thigh, int shin, int otherThigh, Rotation thighRest, Rotation shinRest, float back, float shinBack)
    {
        float step = Clock.fixedDeltaTime;
        Vector3 down = Vector3.down * (FeetMountForce * step);
        if (!steps)
        {
            muscles[thigh].targetRotation = Rotation.Lerp(muscles[thigh].targetRotation, thighRest, back * step);
            muscles[shin].targetRotation = Rotation.Lerp(muscles[shin].targetRotation, shinRest, shinBack * step);
            // A resting leg presses both feet down, so while the right leg steps, the right foot
            // is pressed twice and the left once.
            RightFoot.GetComponent<Body>().AddForce(down, ForceMode.Impulse);
            LeftFoot.GetComponent<Body>().AddForce(down, ForceMode.Impulse);
            return;
        }
        stepTimer += step;
        foot.GetComponent<Body>().AddForce(down, ForceMode.Impulse);
        if (WalkForward)
        {
            // Added on each physics step, so the bend grows as long as the step lasts: 0.09 * 1.7
            // = 0.153 at a time.
            Bend(thigh, 0.09f * StepHeight);
            Bend(shin, -0.09f * StepHeight * 2);
            Bend(otherThigh, -0.12f * StepHeight * 0.5f);
        }
        if (WalkBackward)
        {
            Bend(shin, -0.07f * StepHeight * 2);
            Bend(otherThigh, 0.02f * StepHeight * 0.5f);
        }
        if (stepTimer <= StepDuration) return;
        (stepTimer, steps) = (0, false);
        // The other foot takes over only while the walk goes on; otherwise both rest and
        // WalkingCycle clears the alerts.
        if (WalkForward || WalkBackward) otherSteps = true;
    }

    void Bend(int part, float by) => muscles[part].targetRotation = muscles[part].targetRotation with { x = muscles[part].targetRotation.x + by };

    public void Jump(float force)
    {
        jumpForce = force;
        if (!jumpAxisUsed) StartJump();
        jumpAxisUsed = true;
    }

    void StartJump()
    {
        if (balanced && !inAir) jumping = true;
        else if (!balanced) DeactivateRagdoll();
    }

    void JumpUpdate()
    {
        if (jumping)
        {
            isJumping = true;
            // Set anew on each physics step, so gravity takes nothing from the push-off; hips
            // tilted by 60 degrees give half of jumpForce.
            rootBody.velocity = rootBody.velocity with { y = Root.transform.up.y * jumpForce };
        }
        if (!isJumping) return;
        timer += Clock.fixedDeltaTime;
        // With physics steps of 0.02 s, JumpSeconds is passed on the third.
        if (timer <= (useControls ? InputJumpSeconds : JumpSeconds)) return;
        timer = 0;
        jumping = isJumping = jumpAxisUsed = false;
        inAir = true;
    }

    public void PlayerLanded()
    {
        // A foot that still touches the floor during the push-off is no landing.
        if (!inAir || isJumping || jumping) return;
        inAir = false;
        ResetPose = true;
    }
}
