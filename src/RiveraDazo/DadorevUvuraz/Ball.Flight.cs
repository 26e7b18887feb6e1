/*
 * Carries a bubble from the release of the finger to the place where it stops. Update lets the
 * bubble in the catapult wait for the finger, and StartBall gives it an aim, a push and its entry
 * in main. While setTarget holds, FixedUpdate keeps its pace and turns it at the side walls, and
 * Update watches for shots that leave the field. A touch goes to Meet, which stops the flight with
 * StopBall at the top border or at a resting bubble. Once stopedBall is set, FixedUpdate calls
 * Settle.
 */
using System.Collections;

namespace DadorevUvurazEnter;

partial class Ball
{
    /// <summary>The direction of the shot.</summary>
    public Vector2 speed;

    /// <summary>What was aimed at; zero when nothing is.</summary>
    public Vector3 target;

    /// <summary>It flies.</summary>
    public bool setTarget;
    public float startTime;

    /// <summary>Where it was when it was shot, or when it settled.</summary>
    public Vector3 dropTarget;

    /// <summary>Made to be shot, and not settled yet.</summary>
    public bool newBall;
    /// <summary>
    /// Filled by StartBall: the way from the bubble to the aim, and the same direction with length
    /// 1.
    /// </summary>
    public float mTouchOffsetX, mTouchOffsetY, xOffset, yOffset;

    /// <summary>Its cell is found; the next physics step brings it there.</summary>
    public bool stopedBall;
    /// <summary>
    /// The first keeps triggerEnter from turning the bubble at a wall, the second keeps
    /// ListenToFinger from shooting it again.
    /// </summary>
    public bool touchedSide, launched;

    /// <summary>The bubble on which the aim ended.</summary>
    public Ball targetBall;
    public Body2D rb;
    public Vector3 prevPos, startPos;

    /// <summary>A finger went down on the field, maybe before this bubble was there.</summary>
    public static bool touchBegin;

    /// <summary>Where the finger has let go.</summary>
    Vector3? released;

    /// <summary>The aim bends at a side wall.</summary>
    public bool touchTheBorder;

    /// <summary>The line of the aim that it follows; 1 and 2 are beside the middle one.</summary>
    public int num;

    /// <summary>The first free cell that the shot will meet.</summary>
    public Square targetSquare;

    const float Slowest = 15, Fastest = 20;

    public override void Update()
    {
        if (main.lauchingBall == this) ListenToFinger();
        prevPos = transform.position;
        if (!setTarget) return;
        if (transform.position.y < -7) main.LoseShot(this);
        else if (transform.position.y > 10) LeaveAbove();
    }

    /// <summary>
    /// With an empty field the shot is lost. Otherwise it stops as soon as the first bubble of the
    /// field is below it, and until then it flies on.
    /// </summary>
    void LeaveAbove()
    {
        if (main.Balls.childCount == 0) main.LoseShot(this);
        else if (main.Balls.GetChild(0).position.y < transform.position.y) StopBall(true, null);
    }

    void ListenToFinger()
    {
        if (Input.touchCount == 1 && touchBegin && Input.GetTouch(0) is { phase: TouchPhase.Ended } touch)
        {
            // Cleared at once, so that one touch gives one release.
            touchBegin = false;
            released = DrawLine.WorldPoint(touch.position);
        }
        // A bubble that is still on its way into the catapult flies as soon as it is there.
        if (released is not { } point || Square.waitForAnim) return;
        // Forgotten even when the shot is refused below; otherwise an old release would fire
        // later, as soon as the conditions fit.
        released = null;
        // StartBall fills main.newBall2, so a second shot has to wait until that is empty again.
        bool mayFly = !launched && !setTarget && main.newBall2 == null && newBall && !main.gameOver && status == GameState.Playing;
        if (mayFly && point.y > main.lowerLineAngle && point.y < 6 && !mainscript.StopControl) StartBall(point, main.BallOnLine[0], main.touchTheBorder[0], true);
    }

    public void StartBall(Vector3 worldPos, Ball targetBall, bool touchTheBorder, bool loseMove)
    {
        main.isShooting = true;
        main.shots++;
        // A win in progress must not be overwritten.
        if (status != GameState.WinProccess) status = GameState.BlockedGame;
        // Side bubbles of a triple shot pass false, so three bubbles cost one move, though each
        // adds to main.shots.
        if (loseMove)
        {
            LevelData.LimitAmount--;
            DadorevUvurazEnter.Instance.moves++;
        }
        if (main.boxCatapult.aim_boost_effect != null) main.boxCatapult.aim_boost_effect.SetActive(false);
        main.destroyingBalls.Clear();
        (this.targetBall, this.touchTheBorder, NotSorting) = (targetBall, touchTheBorder, false);
        OnThrew?.Invoke();
        // The side bubbles carry the same power, but they are not main.lauchingBall; without that
        // test each would send out two more.
        if (powerUp == Powerups.TRIPLE && this == main.lauchingBall)
            for (int i = 1; i < 3; i++) ShootBeside(i);

        // On a straight line it flies at the centre of the bubble it will meet. With a bend it
        // first follows the finger's point to the wall, and SwitchVelocity aims at the bubble
        // later.
        Vector3 aim = targetBall != null && !touchTheBorder ? targetBall.transform.position : worldPos;
        launched = true;
        sounds.PlaySound(sounds.swish[0]);
        (mTouchOffsetX, mTouchOffsetY) = (aim.x - transform.position.x, aim.y - transform.position.y);
        (yOffset, xOffset) = MathF.SinCos(MathF.Atan2(mTouchOffsetY, mTouchOffsetX));
        // An offset of (3, 4) becomes (0.6, 0.8).
        speed = new Vector2(xOffset, yOffset);
        circle.enabled = true;
        (target, setTarget, startTime, dropTarget) = (aim, true, Clock.time, transform.position);
        InitScript.Instance.BoostActivated = false;
        // Only the middle bubble is entered as the shot under way.
        if (num == 0) main.newBall = main.newBall2 = this;
        rb.velocity = Vector2.zero;
        startPos = transform.position;
        // The old velocity is cleared above, so the push alone sets the direction. Its strength
        // grows with the distance of the aim; KeepPace evens that out.
        rb.AddForce((aim - transform.position) * 10);
        StartTask(DetectSquare(speed));
    }

    /// <summary>
    /// The line, 1 or 2, picks the point, the bubble and the bend that were worked out for that
    /// line of the aim.
    /// </summary>
    void ShootBeside(int line)
    {
        Ball beside = creatorBall.Instance.createBall(transform.position, ItemColor.random, false, 1, null);
        beside.num = line;
        // Meet passes over bubbles that are enabled, so another shot does not stop at this one.
        beside.enabled = true;
        beside.SetUp(true, 1, ItemKind);
        beside.SetKind(ItemKind);
        beside.powerUp = powerUp;
        beside.SetUpCollider();
        beside.transform.SetParent(DadorevUvurazEnter.Instance.levelRoot);
        beside.StartBall(main.collidingPoints[line], main.BallOnLine[line], main.touchTheBorder[line], false);
    }

    /// <summary>Wakes the cells that the shot will meet.</summary>
    public IEnumerator DetectSquare(Vector2 dir)
    {
        if (target == Vector3.zero) yield break;
        if (rb.velocity != Vector2.zero) dir = rb.velocity;
        Vector2 middle = transform.position;
        // Three parallel rays, the outer ones 0.3 to each side, because a bubble is wide and may
        // touch something that its middle line misses.
        Vector2[] origins = [middle, middle + Vector2.right * 0.3f, middle + Vector2.left * 0.3f];
        RayHit2D first = default;
        foreach (Vector2 origin in origins)
        {
            RayHit2D hit = Physics2D.Raycast(origin, dir, 10000, Layers.Mask(Layers.Bubbles));
            // Keeps the hit that is nearest to the middle of the bubble among the three rays.
            if (hit && (!first || Vector2.Distance(hit.point, middle) < Vector2.Distance(first.point, middle))) first = hit;
        }
        if (first && first.gameObject.GetComponent<Ball>().Exists(out Ball met) && met.square != null) met.square.EnableMeshesAround();
        foreach (Vector2 origin in origins)
        {
            // The middle ray is asked first and the side ones only if it crosses no free cell. If
            // none of them does, targetSquare ends as null.
            targetSquare = Array.ConvertAll(Physics2D.RaycastAll(origin, dir, 10000, Layers.Mask(Layers.Cells)), hit => hit.gameObject.GetComponent<Square>()).FirstOrDefault(cell => cell.Busy == null);
            if (targetSquare != null) break;
        }
        yield return Wait.Seconds(0.2f);
    }

    public override void FixedUpdate()
    {
        if (status == GameState.GameOver) return;
        if (stopedBall) Settle();
        if (!setTarget) return;
        // The pace is left alone while the bouncer pauses or before main.dropDownTime, but the
        // borders are checked in any case.
        if (transform.position != target && !GetComponent<bouncer>().isPaused && Clock.time > main.dropDownTime) KeepPace();
        triggerEnter();
    }

    void KeepPace()
    {
        Vector2 velocity = rb.velocity;
        float pace = velocity.magnitude;
        // Too fast or too slow, the direction stays and the length is scaled: (6, 8) has pace 10
        // and becomes (9, 12) with 15. A pace of 0 is left out, as it has no direction and cannot
        // be divided by.
        if (pace > Fastest) velocity *= Fastest / pace;
        else if (pace > 0 && pace < Slowest) velocity *= Slowest / pace;
        // A very flat climb would wander from wall to wall for long, so it gets a steeper rise.
        // This follows the scaling, so the pace can end a little off its bounds.
        if (velocity.y is > 0 and < 1.5f) velocity.y = 1.7f;
        rb.velocity = velocity;
    }

    public void triggerEnter()
    {
        Vector3 place = transform.position;
        // The sign of target tells which way the bubble is heading, so a border counts only when
        // it flies towards it. SwitchVelocity mirrors target.x, which keeps the same wall from
        // turning it back at the next step.
        if (place.y <= main.bottomBorder && target.y < 0) main.LoseShot(this);
        else if (!touchedSide && (place.x <= main.leftBorder && target.x < 0 || place.x >= main.rightBorder && target.x > 0)) SwitchVelocity();
    }

    public void SwitchVelocity()
    {
        target = new Vector3(-target.x, target.y);
        rb.velocity = new Vector2(-rb.velocity.x, rb.velocity.y);
        if (touchTheBorder && targetBall != null)
        {
            // After the bend the mirrored way is replaced by a straight one to the bubble of the
            // aim. Its speed of 10 is below Slowest, so KeepPace raises it to 15.
            target = targetBall.transform.position;
            rb.velocity = ((Vector2)(target - transform.position)).normalized * 10;
        }
    }

    public override void OnTriggerEnter2D(Collider2D other) => Meet(other);
    public override void OnCollisionEnter2D(Collision2D touch) => Meet(touch.collider);

    void Meet(Collider2D other)
    {
        // Falling bubbles are done with here unless they are also in flight.
        if (falling) FallInto(other);
        if (!setTarget) return;
        if (other.name == "TopBorder")
        {
            if (LevelData.GetTarget() != TargetType.Round && !findMesh) StopBall(true, null);
            return;
        }
        // Only a resting bubble can stop the shot: one that is enabled or falling is passed
        // through.
        if (!other.name.Contains("ball") || main.reverseMesh[num] != null || !other.GetComponent<Ball>().Exists(out Ball ball) || ball.enabled || ball.falling) return;
        // The "or" belongs to the pattern after "is", so the tag is needed in both states.
        if (other.tag == "black_hole" && status is GameState.Playing or GameState.BlockedGame)
        {
            sounds.PlaySound(sounds.black_hole);
            main.LoseShot(this, 0.1f);
            return;
        }
        // What was aimed at may have popped meanwhile.
        if (targetBall != null && !targetBall.destroyed && targetBall != ball) return;
        // Before StopBall, because StepBack reads the direction of the flight from the velocity.
        StepBack(ball.transform.position);
        StopBall(true, ball);
    }

    /// <summary>A fast bubble is noticed only when it is deep in the other one: back to where the two first touch.</summary>
    void StepBack(Vector2 other)
    {
        const float Touching = 0.67f;
        Vector2 place = transform.position, way = rb.velocity.normalized, apart = place - other;
        // Splits the way between the centres: along is its part in the direction of flight,
        // negative before the nearest point, and beside is the square of the distance at which the
        // line passes the other centre.
        float along = Vector2.Dot(apart, way), beside = apart.sqrMagnitude - along * along;
        // Nothing to do when they are not too deep yet. A line that passes at 0.67 or more never
        // touches, and the root below would have no real value.
        if (apart.magnitude >= Touching || beside >= Touching * Touching) return;
        // Flying straight up at (0.3, -0.2) from the other centre, along is -0.2 and beside 0.09;
        // the root gives about 0.6, so it goes back 0.4 to (0.3, -0.6), which is 0.67 away.
        rb.position = place - way * (along + MathF.Sqrt(Touching * Touching - beside));
    }
}
