/*
 * Holds the state and the limits of a boxer's body and decides when it stands and when it lies
 * limp. Awake collects the muscles, keeps their first poses as rest and builds the drives. Update
 * takes the controls, then checks balance and the floor; FixedUpdate turns, lifts, steps and
 * jumps. GroundCheck leads to ActivateRagdoll or DeactivateRagdoll, which swap the drives through
 * Drive. The flags, muscles and rest poses are shared with the punching and walking methods, so
 * Awake must run before them.
 */
namespace DrawPunchEnter;

/// <summary>
/// A boxer's body: fifteen parts on joints that hold themselves up by muscle. It walks, turns and punches by poses alone, and
/// goes limp when it is knocked out.
/// </summary>
[ClassOrder(10)]
public partial class APRController : Component
{
    /// <summary>
    /// Places in APR_Parts and muscles, as Awake fills them; 2 is the head, 11 and 12 are the feet.
    /// Reset lists the rest poses in the same order, and the loops of Drive and DriveLegs rely on
    /// it.
    /// </summary>
    const int Hips = 0, Trunk = 1, UpperArmRight = 3, LowerArmRight = 4, UpperArmLeft = 5, LowerArmLeft = 6, ThighRight = 7, ShinRight = 8, ThighLeft = 9, ShinLeft = 10;

    /// <summary>Metres a second below which a body lies still.</summary>
    const float Still = 1;

    /// <summary>Of a muscle that has let go.</summary>
    const float Slack = 25;

    [NotStored] public Action punchStartCallBack, punchCompleteCallBack;

    public GameObject Root, Body, Head, UpperRightArm, LowerRightArm, UpperLeftArm, LowerLeftArm, UpperRightLeg, LowerRightLeg, UpperLeftLeg, LowerLeftLeg, RightFoot, LeftFoot;
    public Body RightHand, LeftHand;

    /// <summary>Marks the centre of mass.</summary>
    public Transform COMP;

    public HandContact GrabRight, GrabLeft;

    /// <summary>It is steered by axes and keys, and brakes to a stand without them.</summary>
    public bool useControls = true;

    public string forwardBackward = "Vertical", leftRight = "Horizontal", jump = "Jump", reachLeft = "Fire1", reachRight = "Fire2", punchLeft = "q", punchRight = "e";

    /// <summary>Its own parts, which its hands never grab.</summary>
    public string thisPlayerLayer = "L13";

    public bool forwardIsCameraDirection = true;

    /// <summary>Metres that each step carries it on.</summary>
    public float moveSpeed = 10;

    public float turnSpeed = 6, jumpForce = 18;
    public bool autoGetUpWhenPossible = true, useStepPrediction = true;
    /// <summary>
    /// Awake turns the strengths into drives, so a change after it leaves those drives as they
    /// were. balanceHeight is the length of the rays to the floor.
    /// </summary>
    public float balanceHeight = 2.5f, balanceStrength = 5000, coreStrength = 1500, limbStrength = 500;
    public float StepDuration = 0.2f, StepHeight = 1.7f, FeetMountForce = 25;
    public float reachSensitivity = 25, armReachStiffness = 2000;
    public bool canBeKnockoutByImpact = true;
    public float requiredForceToBeKO = 20;
    public bool canPunch = true;
    public float punchForce = 15, ImpactForce = 10;
    public SoundClip[] Impacts = [], Hits = [];
    public SoundSource SoundSource;

    [NotStored] public float timer, Step_R_timer, Step_L_timer, MouseYAxisArms, MouseXAxisArms, MouseYAxisBody;
    /// <summary>
    /// ActivateRagdoll and DeactivateRagdoll set balanced and isRagdoll to opposite values;
    /// GroundCheck steps in where it finds them equal.
    /// </summary>
    [NotStored] public bool WalkForward, WalkBackward, StepRight, StepLeft, Alert_Leg_Right, Alert_Leg_Left, balanced = true, GettingUp, ResetPose, isRagdoll;
    [NotStored] public bool isKeyDown, moveAxisUsed, jumpAxisUsed, reachLeftAxisUsed, reachRightAxisUsed, jumping, isJumping, inAir, punchingRight, punchingLeft;
    [NotStored] public Vector3 Direction, CenterOfMassPoint, storedVelocity;
    [NotStored] public Action FallDown;

    /// <summary>Which way it is to look.</summary>
    [NotStored] public Rotation rotateAngle = Rotation.identity;

    public bool editorDebugMode;

    Camera cam;
    GameObject[] APR_Parts = [];
    Muscle[] muscles = [];
    Muscle rightHandMuscle, leftHandMuscle;
    Body rootBody;

    /// <summary>Of the hips above the floor, as he was made; of all parts; and of an arm that turns.</summary>
    float height, weight, armDrag;

    /// <summary>
    /// BalanceOn holds the hips, PoseOn the limbs and head, and DriveOff is the slack of both.
    /// </summary>
    JointDrive BalanceOn, PoseOn, CoreStiffness, ReachStiffness, DriveOff;

    Rotation RootTarget, BodyTarget, HeadTarget, UpperRightArmTarget, LowerRightArmTarget, UpperLeftArmTarget, LowerLeftArmTarget;
    Rotation UpperRightLegTarget, LowerRightLegTarget, UpperLeftLegTarget, LowerLeftLegTarget, RightFootTarget, LeftFootTarget, RightHandTarget, LeftHandTarget;

    public GameObject[] Parts => APR_Parts;

    public override void Awake()
    {
        cam = CameraMgr.Instance.camera;
        (BalanceOn, PoseOn, CoreStiffness, ReachStiffness, DriveOff) = (new(balanceStrength), new(limbStrength), new(coreStrength), new(armReachStiffness), new(Slack));
        APR_Parts = [Root, Body, Head, UpperRightArm, LowerRightArm, UpperLeftArm, LowerLeftArm, UpperRightLeg, LowerRightLeg, UpperLeftLeg, LowerLeftLeg, RightFoot, LeftFoot];
        muscles = Array.ConvertAll(APR_Parts, part => part.GetComponent<Muscle>());
        (rightHandMuscle, leftHandMuscle) = (RightHand.GetComponent<Muscle>(), LeftHand.GetComponent<Muscle>());
        rootBody = Root.GetComponent<Body>();
        // Each Muscle must have woken first, since its Awake writes the pose that is read here as
        // rest.
        Rotation[] rest = Array.ConvertAll(muscles, muscle => muscle.targetRotation);
        (RootTarget, BodyTarget, HeadTarget, UpperRightArmTarget, LowerRightArmTarget, UpperLeftArmTarget, LowerLeftArmTarget) = (rest[0], rest[1], rest[2], rest[3], rest[4], rest[5], rest[6]);
        (UpperRightLegTarget, LowerRightLegTarget, UpperLeftLegTarget, LowerLeftLegTarget, RightFootTarget, LeftFootTarget) = (rest[7], rest[8], rest[9], rest[10], rest[11], rest[12]);
        (RightHandTarget, LeftHandTarget) = (rightHandMuscle.targetRotation, leftHandMuscle.targetRotation);
        // StandUp lifts the hips towards this height, and Halt puts them at it.
        height = Root.transform.position.y - transform.position.y;
        weight = GetComponentsInChildren<Body>(true).Sum(body => body.mass);
        armDrag = RightHand.angularDrag;
        PassThroughItself();
    }

    /// <summary>Thighs and arms lie closer to the trunk than their colliders allow.</summary>
    void PassThroughItself()
    {
        Collider[] own = GetComponentsInChildren<Collider>(true);
        // j stays below i, so each pair is set once: 15 colliders would make 105 pairs.
        for (int i = 0; i < own.Length; i++)
            for (int j = 0; j < i; j++) Physics.Ignore(own[i], own[j]);
    }

    public override void Update()
    {
        if (useControls)
        {
            if (!inAir)
            {
                PlayerMovement();
                if (canPunch) PlayerPunch();
            }
            PlayerReach();
        }
        if (balanced && useStepPrediction)
        {
            // Judges by the centre that was last left in COMP; only then is it renewed.
            StepPrediction();
            CenterOfMass();
        }
        if (!useStepPrediction && !WalkForward && !WalkBackward) StandStill();
        GroundCheck();
        // Needed besides the call above, which is skipped when he is off balance or has no step
        // prediction.
        CenterOfMass();
        if (editorDebugMode) DrawDebug();
    }

    public override void FixedUpdate()
    {
        PlayerRotate();
        StandUp();
        WalkingCycle();
        JumpUpdate();
        if (!useControls) return;
        InputTurning();
        ResetPlayerPose();
        InputJump();
    }

    void GroundCheck()
    {
        Transform root = Root.transform;
        // The ray follows the hips' own down, so leaning counts as well as height: from 1 above a
        // flat floor, hips tilted by 60 degrees reach it at 2.0, within 2.5, but at 70 degrees it
        // lies 2.9 away.
        if (!Physics.Raycast(root.position, -root.up, balanceHeight, 1 << Layers.Number("Water")))
        {
            balanced = false;
            if (!isRagdoll) ActivateRagdoll();
            return;
        }
        bool isBusy = inAir || isJumping || reachLeftAxisUsed || reachRightAxisUsed;
        // Over the floor, an unbalanced boxer stays limp until his hips are slower than Still and
        // he is neither jumping nor reaching.
        if (balanced)
        {
            if (isRagdoll) DeactivateRagdoll();
        }
        else if (!isBusy && rootBody.velocity.magnitude < Still)
        {
            // If he doesn't get up by himself he stays unbalanced, so FallDown is called again on
            // each Update while he lies still, unless a handler changes that.
            if (autoGetUpWhenPossible) DeactivateRagdoll();
            else FallDown?.Invoke();
        }
        else if (!isRagdoll) ActivateRagdoll();
    }

    void CenterOfMass()
    {
        (Vector3 sum, float mass) = (Vector3.zero, 0);
        // The hands aren't in APR_Parts and don't count. Masses of 30 at height 1 and 10 at height
        // 2 give (30 + 20) / 40 = 1.25.
        foreach (GameObject part in APR_Parts)
        {
            var body = part.GetComponent<Body>();
            sum += part.transform.position * body.mass;
            mass += body.mass;
        }
        COMP.position = CenterOfMassPoint = sum / mass;
    }

    void DrawDebug()
    {
        if (cam == null) return;
        using Sketch.Session session = Sketch.Begin(cam);
        Transform root = Root.transform;
        Sketch.Line(root.position, root.position - root.up * balanceHeight, 0.05f, Color.green);
        if (!useStepPrediction) return;
        // The outline of a ball.
        Vector3 At(int i) => COMP.position + cam.transform.rotation * new Vector3(MathF.Sin(i * MathF.PI / 8), MathF.Cos(i * MathF.PI / 8), 0) * 0.3f;
        // Sixteen chords of 22.5 degrees; the last ends where the first began.
        for (int i = 0; i < 16; i++) Sketch.Line(At(i), At(i + 1), 0.02f, Color.yellow);
    }

    /// <summary>Limp. Arms that reach for something stay as they are.</summary>
    public void ActivateRagdoll()
    {
        (isRagdoll, balanced) = (true, false);
        Drive(DriveOff, DriveOff);
    }

    /// <summary>For the last time: nothing sets the hips upright any more, and the arms fall.</summary>
    public void LetGo()
    {
        // Comes before SetDrive, which multiplies by strength: a strength of 4 would leave a
        // spring of 100, not 25.
        muscles[Hips].strength = 1;
        muscles[Hips].SetDrive(DriveOff);
        foreach (Body body in GetComponentsInChildren<Body>(true)) body.useGravity = true;
    }

    /// <summary>Stiff, and on its feet again.</summary>
    public void DeactivateRagdoll()
    {
        (isRagdoll, balanced) = (false, true);
        Drive(BalanceOn, PoseOn);
        ResetPose = true;
    }

    void Drive(JointDrive root, JointDrive others)
    {
        muscles[Hips].SetDrive(root);
        // Starts after the trunk, whose drive is left as it is.
        for (int i = Trunk + 1; i < muscles.Length; i++)
        {
            // The left arm is asked about only when the part is not of the right arm: 3 and 4
            // follow the right reach, 5 and 6 the left, and the others give false.
            bool reaches = i is UpperArmRight or LowerArmRight ? reachRightAxisUsed : i is UpperArmLeft or LowerArmLeft && reachLeftAxisUsed;
            if (!reaches) muscles[i].SetDrive(others);
        }
        if (!reachRightAxisUsed) rightHandMuscle.SetDrive(others);
        if (!reachLeftAxisUsed) leftHandMuscle.SetDrive(others);
    }

    void DriveLegs(JointDrive drive)
    {
        // An upright boxer's legs keep the drive that DeactivateRagdoll gave them.
        if (!isRagdoll) return;
        for (int i = ThighRight; i < muscles.Length; i++) muscles[i].SetDrive(drive);
    }

    /// <summary>Freezes the whole body until it is reset.</summary>
    public void Lock()
    {
        SetKinematic(true);
        Root.transform.localPosition = Vector3.zero;
    }

    /// <summary>Free again, as it stands.</summary>
    public void Unlock() => SetKinematic(false);

    /// <summary>Upright and still where he is, while his copy is seen.</summary>
    public void Halt(Vector3 way)
    {
        SetKinematic(true);
        // Must precede SetPose, which uses the rotateAngle set here; a way without length keeps
        // the last one.
        Rotate(way);
        Root.transform.SetPose(Root.transform.position with { y = transform.position.y + height }, rotateAngle);
    }

    void SetKinematic(bool isKinematic)
    {
        foreach (Body body in GetComponentsInChildren<Body>(true)) body.isKinematic = isKinematic;
    }

    public void Reset(Transform resetPoint)
    {
        // The hips move by their own body and leave this transform behind, so they return to it
        // before it is placed.
        Root.transform.localPosition = Vector3.zero;
        transform.position = resetPoint.position;
        Rotation[] rest =
        [
            RootTarget, BodyTarget, HeadTarget, UpperRightArmTarget, LowerRightArmTarget, UpperLeftArmTarget, LowerLeftArmTarget,
            UpperRightLegTarget, LowerRightLegTarget, UpperLeftLegTarget, LowerLeftLegTarget, RightFootTarget, LeftFootTarget,
        ];
        for (int i = 0; i < rest.Length; i++) muscles[i].targetRotation = rest[i];
        (rightHandMuscle.targetRotation, leftHandMuscle.targetRotation) = (RightHandTarget, LeftHandTarget);
        // Undoes Lock and Halt.
        SetKinematic(false);
        DeactivateRagdoll();
        // Ends a walk and clears its flags; with a dir of 0 the other two values aren't used.
        Move(0, Vector3.zero, 1);
    }
}
