/*
 * Moves him along the road: once a frame during play UpdateSpeedAndPosition takes a speed from the
 * forward mode, moves him along z, lets Fall find his height and looks for a wall to climb.
 * _forwardMode says what he does along the road and _updownMode whether he is off the ground;
 * nearly every method here works by changing one of them. Spurt, super man and the step back each
 * add a timer that its own update method counts and ends. Later steps, such as running on after a
 * step back, are tasks, and a pending one is stopped before it can disturb what has begun since.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>How he moves.</summary>
public partial class PlayerController
{
    /// <summary>Gravity while a spring carries him.</summary>
    const float SpringGravity = 70;
    const float ClimbSpeed = 5;

    /// <summary>So far below him the ground still counts as under his feet.</summary>
    const float Step = 0.2f;

    /// <summary>Units a second.</summary>
    public float runSpeed = 15;

    /// <summary>Times gravity and the length of the clip "Jump" it is how fast he leaves the ground.</summary>
    public float VerticalSpeedStart = 20;
    /// <summary>
    /// Holds him in place on the ground; in the air he still moves on.
    /// </summary>
    public bool isTrainGuide;
    /// <summary>
    /// Set by Fall: false while he rises, otherwise true when the ground is less than 0.8 below
    /// him.
    /// </summary>
    public bool IsInJumpHeight = true;
    public float FastDroppingMultiply = 2;
    /// <summary>
    /// Units a second, positive upwards. Rise lowers it by gravity, and standing on the ground sets
    /// it to 0.
    /// </summary>
    public float VerticalSpeed;

    /// <summary>He was set on the ground once.</summary>
    bool VerticalInited;

    /// <summary>How long he has fallen, and how long he may.</summary>
    float fallTimer;
    public float fallDieTimer = 2;

    bool isSpringUp, IsDownSliding;
    RunningTask _downSlideCoro;
    /// <summary>
    /// Indexes into SceneGen.listLane; they differ only while a change of lane has not been settled
    /// by CheckPosIdx.
    /// </summary>
    int TargetPosIdx, PrevPosIdx;
    /// <summary>
    /// Seconds left of the turn, counted down by UpdateSpeedAndPosition.
    /// </summary>
    float turnAroundTime;

    public float totalSpurtTime = 2;

    /// <summary>His speed over the spurt.</summary>
    public Curve spurtCurve = Curve.Linear(0, 3, 1, 1);
    /// <summary>
    /// Seconds since the spurt began, while superManTime below holds the seconds left.
    /// </summary>
    float spurtTime;
    public bool isSpurt;

    /// <summary>Shown during a spurt.</summary>
    public GameObject superManPrefab;
    float superManTime;
    public bool isSuperMan;

    /// <summary>The effect of a big jump and its place. (The names are fixed.)</summary>
    public GameObject addSpeedEffetGo;
    public Transform addSpeedTrans;
    GameObject addEffect;
    float curTime;

    public GameObject toGroundEffectGo;
    public Transform toGroundTrans;

    public GameObject buffAddSpeedEffectGo;
    public Transform buffAddSpeedTrans;
    GameObject buffAddSpeedMode;

    /// <summary>Seconds between a step back and running on.</summary>
    public float backWaitTime = 1;

    /// <summary>Of his speed, while he steps back.</summary>
    public float speedPercent = 1;
    float backOffTime, curBackOffTime;
    RunningTask goBackRunCoroutine;
    /// <summary>
    /// Bars a second step back until the first has ended.
    /// </summary>
    bool isBackOff;

    /// <summary>He steps back no farther than here.</summary>
    public Vector3 backOffMinPos = new(0, -100, 0);
    public bool IsHitBlockSide;

    /// <summary>A test key has frozen him.</summary>
    bool isTempFire;

    public int GetPrevPosIdx => PrevPosIdx;

    /// <summary>
    /// The fast drop is asked first and multiplies the scene's gravity: 40 becomes 80 with a factor
    /// of 2. A spring has its own gravity whatever the scene says.
    /// </summary>
    float Gravity => _updownMode == UpDownMode.FastDropping ? SceneGen.Instance.Gravity * FastDroppingMultiply : isSpringUp ? SpringGravity : SceneGen.Instance.Gravity;

    /// <summary>
    /// FastDropping is left out, so during a fast drop his speed follows the forward mode and not
    /// playerSpeedPercent.
    /// </summary>
    bool isInAir => _updownMode is UpDownMode.JumpUp or UpDownMode.Dropping;

    public float GetCurrentSpeed()
    {
        // Comes before the modes, so a jump has one speed whatever he did on the ground: 15 at 0.8
        // gives 12. Only a spurt keeps its own.
        if (isInAir && _forwardMode != ForwardMode.Spurt) return runSpeed * SceneControl.Instance.playerSpeedPercent;
        if (isTrainGuide) return 0;
        // In a spurt the curve is read by the share of time gone: where it gives 3 he runs at 45,
        // where it gives 1 at 15. Modes not named stand still.
        return _forwardMode switch
        {
            ForwardMode.Run or ForwardMode.SuperMan => runSpeed,
            ForwardMode.Spurt => runSpeed * spurtCurve.Evaluate(spurtTime / totalSpurtTime),
            ForwardMode.BackOff => -runSpeed * speedPercent,
            _ => 0,
        };
    }

    void UpdateSpeedAndPosition()
    {
        // Idle ends here, before Fall, so he does not drop either.
        if (isTempFire || _forwardMode == ForwardMode.Idle) return;
        Vector3 p = mTrans.position;
        // A climb goes straight up, with neither speed along the road nor gravity.
        if (_forwardMode == ForwardMode.Climbing) p.y += ClimbSpeed * Clock.deltaTime;
        else if (_forwardMode == ForwardMode.TurnAround)
        {
            turnAroundTime -= Clock.deltaTime;
            if (turnAroundTime <= 0)
            {
                _forwardMode = ForwardMode.Run;
                cameraFollow.SetFollowState(true);
            }
        }
        else
        {
            p.z += GetCurrentSpeed() * Clock.deltaTime;
            // A limit at z 48 stops a step back from 50 after 2 units. His height is kept, as Fall
            // is not asked.
            if (_forwardMode == ForwardMode.BackOff) p.z = Math.Max(p.z, backOffMinPos.z);
            else p.y = Fall(p, GroundBelow(p));
        }
        // x is always 0, so he stays in the middle. CheckWall reads this position and must come
        // after it.
        mTrans.position = new Vector3(0, p.y, p.z);
        CheckWall();
    }

    /// <summary>Monsters and traps lie on the layer of blocks, but nobody stands on them or climbs them.</summary>
    static bool IsBlock(Collider collider) => collider.GetComponent<Monster>() == null && collider.GetComponent<Boss>() == null
        && collider.GetComponent<AbstractMonsterAI>() == null && collider.GetComponent<Obstacle>() == null && collider.GetComponent<SpurtTrigger>() == null;

    /// <summary>
    /// The first ray starts 0.6 above his feet and is 1 long, so it finds tops of blocks from 0.6
    /// above to 0.4 below them. If that gives no block, the second looks for the road down to 6.4
    /// below. With neither, the ground counts as 10 below him, and he falls.
    /// </summary>
    static float GroundBelow(Vector3 p)
    {
        if (Physics.Raycast(p + new Vector3(0, 0.6f, 0), Vector3.down, out RayHit hit, 1, Layer.BlockLayer, triggers: false) && IsBlock(hit.collider)) return hit.point.y;
        return Physics.Raycast(p + new Vector3(0, 3.6f, 0), Vector3.down, out hit, 10, Layer.RoadSlopeLayer) ? hit.point.y : p.y - 10;
    }

    /// <returns>His new height.</returns>
    float Fall(Vector3 p, float ground)
    {
        if (_updownMode == UpDownMode.JumpUp)
        {
            IsInJumpHeight = false;
            float height = Rise();
            // The top of the jump: once gravity has used up his speed he drops, and from the next
            // frame the ground can catch him.
            if (VerticalSpeed <= 0) _updownMode = UpDownMode.Dropping;
            return height;
        }

        IsInJumpHeight = ground > p.y - 0.8f;
        // The first time he is put straight on the ground, with no fall and no landing.
        if (!VerticalInited)
        {
            VerticalInited = true;
            return ground;
        }
        // With the ground at 3, a height of 3.15 is drawn down to it at once, while 3.3 is a fall.
        // Small dips therefore do not interrupt the run.
        if (p.y > ground + Step)
        {
            float height = Rise();
            // Asked each frame, so the check keeps the fade from starting over.
            if (!anim.IsPlaying("Fall")) CrossFadeAnimation("Fall");
            // He ran off an edge without a jump. The mode has to change, or Land would not be
            // called when he arrives.
            if (_updownMode == UpDownMode.None) _updownMode = UpDownMode.Dropping;
            fallTimer += Clock.deltaTime;
            if (fallTimer >= fallDieTimer) DieInTrap();
            return height;
        }

        VerticalSpeed = 0;
        // The mode is cleared right after, so each landing calls Land once.
        if (_updownMode != UpDownMode.None) Land();
        _updownMode = UpDownMode.None;
        return ground;

        // Speed changes first, then height: at speed 10, gravity 70 and a frame of 0.02 seconds
        // the speed becomes 8.6 and he rises 0.172. He is kept from sinking below the ground.
        float Rise()
        {
            VerticalSpeed -= Gravity * Clock.deltaTime;
            return Math.Max(ground, p.y + VerticalSpeed * Clock.deltaTime);
        }
    }

    void Land()
    {
        if (isSpringUp)
        {
            cameraFollow.SetCameraState(CameraFollow.State.normal);
            // Ends the spring's gravity and lets him slide again.
            isSpringUp = false;
            SoundSys.Instance.PlaySoundByType(SoundType.BigJumpEnd);
            if (addEffect != null) Destroy(addEffect);
            SceneGen.Drop(toGroundEffectGo, toGroundTrans.position, Rotation.identity);
            BeforeAttackBossReady();
        }
        // For the boss BeforeAttackBossReady has already queued "Stand", and "Run" would replace
        // it.
        if (!isAttackBossMode)
        {
            CrossFadeAnimation("Roll");
            Then("Run", 0.5f);
        }
        fallTimer = 0;
    }

    void CheckWall()
    {
        // Only somebody off the ground takes hold of a wall; the ray below reaches 1 ahead at a
        // height of 0.6.
        if (_updownMode == UpDownMode.None || _forwardMode == ForwardMode.Climbing) return;
        if (!Physics.Raycast(mTrans.position + new Vector3(0, 0.6f, 0), Vector3.forward, out RayHit hit, 1, Layer.WallLayer, triggers: false) || !IsBlock(hit.collider)) return;
        _forwardMode = ForwardMode.Climbing;
        CrossFadeAnimation("Ladder");
    }

    /// <summary>
    /// Only works out the place one frame higher; the caller has to put him there.
    /// </summary>
    public Vector3 UpdateClimbing(float x, float y, float z) => new(x, y + ClimbSpeed * Clock.deltaTime, z);

    /// <summary>
    /// UpdateSpeedAndPosition knows no end of a climb, so he rises until the mode is changed, as
    /// here. VerticalSpeed is as it was before the climb, and Fall goes on from it.
    /// </summary>
    public void EndClimbing()
    {
        _forwardMode = ForwardMode.Run;
        CrossFadeAnimation("Run");
    }

    /// <param name="SpecifiedVerticalSpeed">0 is a jump of his own.</param>
    /// <param name="isSpecial">From a small spring.</param>
    public void Jump(float SpecifiedVerticalSpeed, bool isSpecial)
    {
        // Kept: also when he does not jump.
        bControllable = false;
        // His own jump needs the ground, but a spring may throw him again in the air. A climb
        // refuses both.
        if ((SpecifiedVerticalSpeed <= 0 && isInAir) || _forwardMode == ForwardMode.Climbing) return;
        _updownMode = UpDownMode.JumpUp;
        // A speed up to 1 chooses his own jump and is not used as a speed: 0.5 jumps like 0, while
        // 30 is a spring that throws him up at 30.
        if (SpecifiedVerticalSpeed <= 1)
        {
            CrossFadeAnimation(Chance.Range(0, 100) > 50 ? "Jump" : "Jump_03");
            // The length of "Jump" counts even when "Jump_03" is shown, so both go equally high.
            // Gravity 2, a factor of 20 and half a second give 20.
            VerticalSpeed = Gravity * VerticalSpeedStart * anim.LengthOf("Jump");
            return;
        }

        isSpringUp = true;
        VerticalSpeed = SpecifiedVerticalSpeed;
        // The end of an earlier slide would set the camera back to normal in the middle of the
        // spring.
        StopTask(_downSlideCoro);
        cameraFollow.SetCameraState(isSpecial ? CameraFollow.State.specialSpringUp : CameraFollow.State.springUp);
        CrossFadeAnimation(isSpecial ? "Jump" : "BigJump");
        if (isSpecial) return;
        if (addEffect != null) Destroy(addEffect);
        addEffect = Copy(addSpeedEffetGo, addSpeedTrans.position, Rotation.identity, addSpeedTrans);
        curTime = 0;
    }

    public void Downslide()
    {
        if (isSpringUp) return;
        // His speed is kept and only gravity grows, so a swipe early in a jump can let him rise a
        // little longer.
        if (isInAir) _updownMode = UpDownMode.FastDropping;
        cameraFollow.SetCameraState(CameraFollow.State.downslide);
        CrossFadeAnimation("Downslide");
        Then("Run", 0.5f);
        IsDownSliding = true;
        // Otherwise the end of the slide before would reset the camera during this one.
        StopTask(_downSlideCoro);
        // The camera goes back 0.3 seconds before the clip ends: 0.8 gives a wait of 0.5.
        _downSlideCoro = StartTask(DownSlideCorotinue(anim.LengthOf("Downslide") - 0.3f));
    }

    IEnumerator DownSlideCorotinue(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        cameraFollow.SetCameraState(CameraFollow.State.normal);
    }

    /// <summary>
    /// Goes by the clip that is really playing, so the low collider is on exactly as long as the
    /// slide is seen, even if another clip cuts it short.
    /// </summary>
    public void UpdateAnimationDownslide()
    {
        IsDownSliding = anim.IsPlaying("Downslide");
        colliderFront.SetActive(!IsDownSliding);
        colliderDown.SetActive(IsDownSliding);
        // The camera is reset only when he simply runs on the ground; a jump, a spurt or a step
        // back has set a state of its own.
        if (IsDownSliding || _updownMode != UpDownMode.None || _forwardMode != ForwardMode.Run) return;
        cameraFollow.SetCameraState(CameraFollow.State.normal);
        StopTask(_downSlideCoro);
    }

    public void StartSpurt()
    {
        // Otherwise the timer of super man could run out during the spurt and set the mode back to
        // Run.
        isSuperMan = false;
        superManPrefab.SetActive(true);
        (isSpurt, spurtTime) = (true, 0);
        _forwardMode = ForwardMode.Spurt;
        cameraFollow.SetCameraState(CameraFollow.State.spurt);
        StopTask(_downSlideCoro);
        // A second spurt may begin before the first is over, and the old effect must not stay
        // beside the new one.
        if (buffAddSpeedMode != null) Destroy(buffAddSpeedMode);
        buffAddSpeedMode = Copy(buffAddSpeedEffectGo, buffAddSpeedTrans);
        buffAddSpeedMode.transform.localPosition = Vector3.zero;
        CrossFadeAnimation("Accelerate_Run");
    }

    void UpdateSpurtTime()
    {
        if (!isSpurt) return;
        spurtTime += Clock.deltaTime;
        // Works only while isSpurt is on; EndSpurt turns it off, so the end comes once.
        if (spurtTime >= totalSpurtTime) EndSpurt();
    }

    public void EndSpurt()
    {
        isSpurt = false;
        _forwardMode = ForwardMode.Run;
        CrossFadeAnimation("Run");
        superManPrefab.SetActive(false);
        cameraFollow.SetCameraState(CameraFollow.State.normal);
    }

    public IEnumerator StopSpurt(float spurTime)
    {
        yield return Wait.Seconds(spurTime);
        isSpurt = false;
        _forwardMode = ForwardMode.Run;
    }

    /// <summary>For two seconds nothing ends the run.</summary>
    public void StartSuperMan()
    {
        isSuperMan = true;
        _forwardMode = ForwardMode.SuperMan;
        CrossFadeAnimation("Run");
        superManTime = 2;
        // The guide road gets no fireball.
        if (SceneGen.Instance.GetRoadType != RoadType.Guide) CreateFirBallEffect();
    }

    public void CreateFirBallEffect() => SceneGen.Drop(SceneGen.Instance.fireBallPrefab, mTrans.position + new Vector3(0, 0, 5), Rotation.identity);

    void UpdateSuperManTime()
    {
        if (!isSuperMan) return;
        superManTime -= Clock.deltaTime;
        if (superManTime <= 0) EndSuperMan();
    }

    public void EndSuperMan()
    {
        isSuperMan = false;
        // He runs on whatever the mode was, so the timer must not outlive a change to another
        // rush; StartSpurt sees to that.
        _forwardMode = ForwardMode.Run;
        superManPrefab.SetActive(false);
    }

    /// <summary>
    /// Goes by the mode and not by isSuperMan or isSpurt, which can still be on while he climbs.
    /// </summary>
    public bool IsSuperManOrSpurt() => _forwardMode is ForwardMode.SuperMan or ForwardMode.Spurt;

    /// <summary>
    /// Goes back for the length of the clip "Back", stands for backWaitTime, then runs on. A clip
    /// of 0.5 seconds and a wait of 1 make 1.5 seconds; at speed 15 he goes back 7.5 units unless
    /// the limit stops him.
    /// </summary>
    public void BackOff()
    {
        // A rush can't be braked: he would stand before what only a rush breaks.
        if (isBackOff || _forwardMode == ForwardMode.Spurt) return;
        (curBackOffTime, isBackOff) = (0, true);
        // The wait of the step before may still be going, and its end would set him running during
        // this one.
        StopTask(goBackRunCoroutine);
        // A strike under way is dropped together with its clip and those still waiting.
        StopTask(attackCorotinue);
        StopTask(AnimationAfterAttackCoroutine);
        attackQueue.Clear();
        _forwardMode = ForwardMode.BackOff;
        cameraFollow.SetCameraState(CameraFollow.State.backOff);
        SoundSys.Instance.PlaySoundByType(SoundType.SliderBack);
        CrossFadeAnimation("Back");
        backOffTime = anim.LengthOf("Back");
        Then("Stand", 0.25f);
    }

    /// <summary>
    /// Only z counts. It stays in force until it is set again or GoBackHomeData resets it.
    /// </summary>
    public void SetBackOffMinPos(Vector3 minPos) => backOffMinPos = minPos;

    void UpdateBackOffTime()
    {
        if (_forwardMode != ForwardMode.BackOff) return;
        curBackOffTime += Clock.deltaTime;
        if (curBackOffTime < backOffTime) return;
        _forwardMode = ForwardMode.Idle;
        // Cleared before the wait, so he can step back again while he stands.
        isHeld = isBackOff = false;
        goBackRunCoroutine = StartTask(GoBackRunCoro());
    }

    IEnumerator GoBackRunCoro()
    {
        yield return Wait.Seconds(backWaitTime);
        RunOn();
    }

    void RunOn()
    {
        _forwardMode = ForwardMode.Run;
        cameraFollow.SetCameraState(CameraFollow.State.normal);
        CrossFadeAnimation("Run");
    }

    /// <summary>Takes the lane that he is nearest to.</summary>
    public void CheckPosIdx()
    {
        List<Vector3> lanes = SceneGen.listLane;
        // Without lanes the indexes stay as they are; the search below needs at least one.
        if (lanes.Count == 0) return;
        float x = mTrans.position.x;
        // Lanes at x -3, 0 and 3 give 1 for a hero at 0. Both indexes become equal, so no change
        // of lane is pending.
        PrevPosIdx = TargetPosIdx = lanes.IndexOf(lanes.MinBy(lane => Math.Abs(lane.x - x)));
    }

    public void HitBlockSide()
    {
        if (TargetPosIdx == PrevPosIdx && _turningMode == TurningMode.None) return;
        // Sends him back to the lane he came from: going from 1 to 2, he turns left and the target
        // is 1 again. The side is worked out before the swap, which would reverse it.
        if (TargetPosIdx != PrevPosIdx)
        {
            bool isRight = TargetPosIdx < PrevPosIdx;
            (TargetPosIdx, PrevPosIdx) = (PrevPosIdx, TargetPosIdx);
            _turningMode = isRight ? TurningMode.Right : TurningMode.Left;
            TurningAnimName = isRight ? "TurnRight" : "TurnLeft";
        }
        IsHitBlockSide = true;
        TurningTimer = anim.LengthOf(TurningAnimName) / 2;
        CrossFadeAnimation(TurningAnimName);
        Then("Run", 0.1f);
    }

    public void ResetFallTimer() => fallTimer = 0;
    /// <summary>
    /// Does not hold the count: a fall that goes on counts again from zero in the next frame.
    /// </summary>
    public void StopFallTimer() => fallTimer = 0;

    public void CheckStaticAnimation()
    {
        // A turn, another mode or the weapon area has its own clip, which "Run" must not replace.
        if (_turningMode == TurningMode.None && _forwardMode == ForwardMode.Run && !IsInMonsterWeaponArea) CrossFadeAnimation("Run");
    }

    public bool IsInMonsterWeaponArea;

    public void StartRunning() => StartTask(StartRunning_Coroutine(0));

    IEnumerator StartRunning_Coroutine(float delay)
    {
        // Comes before the wait, so hit points and damage are set even if the start is delayed.
        SetPlayerInitData();
        yield return Wait.Seconds(delay);
        SetTrailState(true);
        CheckPosIdx();
        // He does not run yet: UpdateSpeedAndPosition changes the mode to Run when the turn is
        // over.
        TurnAround();
        bControllable = false;
        colliderSuprt.SetActive(true);
        cameraFollow.SetCameraState(CameraFollow.State.normal);
        isAttackBossMode = false;
    }

    void TurnAround()
    {
        _forwardMode = ForwardMode.TurnAround;
        // Taken from the clip, so he sets off just as it ends. Revive reads it right after this
        // call for its own wait.
        turnAroundTime = anim.LengthOf("GO_01");
        CrossFadeAnimation("GO_01");
        Then("Run", 0.1f);
    }
}
