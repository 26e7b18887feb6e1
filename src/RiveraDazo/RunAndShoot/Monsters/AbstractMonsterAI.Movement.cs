/*
 * Moves the monster in two steps a frame, called from Update. UpdateInput comes first and slides x
 * between lanes while a turn is under way; UpdateSpeedAndPosition then keeps that x and writes y
 * and z. Turns wait in HorizInputQueue, and the one under way stays at its head until it is done.
 * Height follows _updownMode, from JumpUp through Dropping to None, and VerticalSpeed is carried
 * from frame to frame.
 */
namespace RunAndShootEnter;

/// <summary>How it moves: along z, from lane to lane, over whatever the road has.</summary>
public abstract partial class AbstractMonsterAI
{
    /// <summary>So far below it the ground still counts as under its feet.</summary>
    const float Step = 0.2f;

    public float Gravity => 70;

    protected TurningMode _turningMode;
    protected UpDownMode _updownMode;
    public TurningMode turningMode { get => _turningMode; set => _turningMode = value; }

    /// <summary>Units a second.</summary>
    public int runSpeed = 15;

    /// <summary>Times gravity and the length of the clip "Jump" it is how fast it leaves the ground.</summary>
    public float VerticalSpeedStart = 20;
    public bool IsInJumpHeight = true;

    /// <summary>It was set on the ground once.</summary>
    public bool VerticalInited;
    public float VerticalSpeed;
    public bool isSpringUp;

    /// <summary>Where it lands.</summary>
    public GameObject toGroundEffectGo;
    public Transform toGroundTrans;
    GameObject addEffect;

    /// <summary>So many turns can wait.</summary>
    public int ContinuousHorizInput = 3;
    readonly Queue<int> HorizInputQueue = new();
    public int VertInput;
    public bool bControllable = true;

    /// <summary>The lane that it goes to, and the one that it leaves.</summary>
    public int TargetPosIdx, PrevPosIdx;
    float TurningTimer;
    string TurningAnimName;

    /// <summary>Seconds from lane to lane.</summary>
    public float fixTurnTimer = 0.2f;
    public bool isTurnSteer, IsDownSliding;

    protected bool isInAir => _updownMode != UpDownMode.None;

    public virtual float GetCurrentSpeed()
    {
        // The air overrides state and spurt: at runSpeed 15 it flies at 13.5, even if it was
        // accelerating at 19.5.
        if (isInAir) return 0.9f * runSpeed;
        return _forwardMode == ForwardMode.Spurt ? 200 : pace * runSpeed;
    }

    protected float pace => state switch { State.normal => 1, State.accelerate => percenAcce, State.slowDown => 0.5f, State.spurt => 2.5f, _ => 0 };

    public void UpdateInput()
    {
        VertInput = 0;
        UpdateSteer();
    }

    /// <summary>
    /// Looks for a block first, from 0.6 above p to 0.4 below it, so that it can stand on one.
    /// Failing that it takes the road or slope, from 3.6 above to 6.4 below. With neither, the
    /// answer is 10 below p, which Stand treats as a fall.
    /// </summary>
    static float GroundBelow(Vector3 p)
    {
        if (Physics.Raycast(p + new Vector3(0, 0.6f, 0), Vector3.down, out RayHit hit, 1, Layer.BlockLayer, triggers: false)) return hit.point.y;
        return Physics.Raycast(p + new Vector3(0, 3.6f, 0), Vector3.down, out hit, 10, Layer.RoadSlopeLayer) ? hit.point.y : p.y - 10;
    }

    protected void UpdateSpeedAndPosition()
    {
        // These modes skip height as well, so the first snap to the ground waits until it runs.
        if (_forwardMode is ForwardMode.Idle or ForwardMode.TurnAround) return;
        Vector3 p = mTrans.position;
        float ground = GroundBelow(p), way = GetCurrentSpeed() * Clock.deltaTime;
        // While it rises the ground is ignored; otherwise the first frame of a jump, still within
        // Step, would count as a landing.
        p.y = _updownMode == UpDownMode.JumpUp ? Rise(p.y) : Stand(p.y, ground);
        UpdateStaticPosition(new Vector3(p.x, p.y, p.z + way));
    }

    float Rise(float y)
    {
        IsInJumpHeight = false;
        VerticalSpeed -= Gravity * Clock.deltaTime;
        // The frame that uses up the upward speed hands over to Stand, which does the falling and
        // landing.
        if (VerticalSpeed <= 0) _updownMode = UpDownMode.Dropping;
        return y + VerticalSpeed * Clock.deltaTime;
    }

    float Stand(float y, float ground)
    {
        IsInJumpHeight = ground > y - 0.8f;
        // The first call puts it on the ground from any height, with no fall or roll.
        if (!VerticalInited)
        {
            VerticalInited = true;
            return ground;
        }
        // With ground at 0, a y of 0.15 is set down at once, while 1.0 falls. That keeps small
        // dips and slopes from starting a fall.
        if (y > ground + Step)
        {
            VerticalSpeed -= Gravity * Clock.deltaTime;
            if (!anim.IsPlaying("Fall")) CrossFadeAnimation("Fall");
            _updownMode = UpDownMode.Dropping;
            // Never below the ground. If the fall reaches it here, the mode is still Dropping, and
            // the next frame does the landing.
            return Math.Max(ground, y + VerticalSpeed * Clock.deltaTime);
        }
        // Cleared in each frame on the ground, so that walking off an edge starts a fall from zero
        // speed.
        VerticalSpeed = 0;
        if (_updownMode == UpDownMode.Dropping)
        {
            isSpringUp = false;
            CrossFadeAnimation("Roll");
            anim.Queue("Run", 0.5f);
        }
        _updownMode = UpDownMode.None;
        return ground;
    }

    /// <param name="SpecifiedVerticalSpeed">Of a spring; 0 is a jump of its own.</param>
    public void Jump(float SpecifiedVerticalSpeed)
    {
        // No second jump in the air; the request is dropped, not kept for later.
        if (isInAir) return;
        _updownMode = UpDownMode.JumpUp;
        // A value of 1 or less counts as no spring and gets the ordinary speed and clip.
        isSpringUp = SpecifiedVerticalSpeed > 1;
        CrossFadeAnimation(isSpringUp ? "BigJump" : "Jump");
        VerticalSpeed = isSpringUp ? SpecifiedVerticalSpeed : VerticalSpeedStart * Gravity * anim.LengthOf("Jump");
    }

    public void Downslide()
    {
        CrossFadeAnimation("Downslide");
        anim.Queue("Run", 0.2f);
        IsDownSliding = true;
    }

    /// <summary>A sign beside the road tells it what to do.</summary>
    public void DealWithInput(InputMove direction)
    {
        if (direction == InputMove.Up) Jump(0);
        else if (direction == InputMove.Down) Downslide();
        else if (direction == InputMove.Left) AddNewHorizInput(-1);
        else if (direction == InputMove.Right) AddNewHorizInput(1);
    }

    /// <param name="dir">-1 is left, 1 right.</param>
    public void AddNewHorizInput(int dir)
    {
        // A turn under way still holds its place, so a limit of 3 leaves room for two more behind
        // it. Further ones are dropped.
        if (HorizInputQueue.Count < ContinuousHorizInput) HorizInputQueue.Enqueue(dir);
    }

    /// <summary>
    /// Takes the lane nearest in x as both start and target. With lanes at -3, 0 and 3, an x of 1
    /// gives index 1.
    /// </summary>
    public void CheckPosIdx()
    {
        List<Vector3> lanes = SceneGen.listLane;
        if (lanes.Count > 0) TargetPosIdx = PrevPosIdx = lanes.IndexOf(lanes.MinBy(lane => Math.Abs(lane.x - mTrans.position.x)));
    }

    void UpdateSteer()
    {
        // Only peeks: the entry is removed when the turn ends, and BeginTurn may refuse it and
        // leave the mode at None.
        if (_turningMode == TurningMode.None && HorizInputQueue.TryPeek(out int side)) BeginTurn(Math.Sign(side));
        if (_turningMode == TurningMode.None) return;
        TurningTimer += Clock.deltaTime;
        // Capped at 1 so that a long frame ends exactly on the lane. After 0.05 of 0.2 seconds the
        // share is 0.25, which is x 0.75 on the way from 0 to 3.
        float share = Math.Min(1, TurningTimer / fixTurnTimer);
        float from = SceneGen.listLane[PrevPosIdx].x, to = SceneGen.listLane[TargetPosIdx].x;
        mTrans.position = new Vector3(from + share * (to - from), mTrans.position.y, mTrans.position.z);
        if (share < 1) return;
        PrevPosIdx = TargetPosIdx;
        HorizInputQueue.Dequeue();
        _turningMode = TurningMode.None;
        isTurnSteer = false;
    }

    void BeginTurn(int side)
    {
        if (TargetPosIdx + side < 0 || TargetPosIdx + side >= SceneGen.listLane.Count)
        {
            // A turn off the road discards those queued behind it too. Left in place, it would be
            // tried again in each frame and block them.
            HorizInputQueue.Clear();
            return;
        }
        TargetPosIdx += side;
        _turningMode = side < 0 ? TurningMode.Left : TurningMode.Right;
        TurningAnimName = (isInAir ? "Jump_" : "") + (side < 0 ? "TurnLeft" : "TurnRight");
        TurningTimer = 0;
        CrossFadeAnimation(TurningAnimName);
        isTurnSteer = true;
        anim.Queue("Run", 0.1f);
    }

    public void CreateToGroundEffect()
    {
        if (addEffect != null) Destroy(addEffect);
        SceneGen.Drop(toGroundEffectGo, toGroundTrans.position, Rotation.identity);
    }

    public void UpdateStaticPosition(Vector3 position) => mTrans.position = position;

    /// <summary>Fades within a quarter of the clip's length.</summary>
    public void CrossFadeAnimation(string animName, bool Fade = true, bool StopAll = false)
    {
        if (Fade) anim.CrossFade(animName, 0.25f * anim.LengthOf(animName));
        else anim.Play(animName);
    }
}
