using vusk.MiniGameBase;

namespace BasketBallMachine;

/// <summary>A ball: held on a plane before the player, flicked, and back to the tray when it has landed.</summary>
public class BallController : Component
{
    const float Low = 0.31f, High = 1.3f, Side = 0.35f, Near = -1.1f, Sample = 0.1f;
    const float Short = 0.4f, Radius = 0.1099243f, StuckRadius = 0.09f;

    [NotStored] public E_BallState state;
    Body _rigibody;
    CapsuleCollider _collider;

    /// <summary>Less once the ball has touched rim or board.</summary>
    [NotStored] public int ballScore = 3;
    public GameObject basketballShaow;
    [NotStored] public bool flag_enterFirstTrigger, flag_enterSecondTrigger;

    /// <summary>It may go back to the tray when it lands.</summary>
    [NotStored] public bool canChange;

    /// <summary>It has not scored in this flight.</summary>
    [NotStored] public bool isFirstEnter = true;
    Vector3 _endPos, lastBasePos, lastballPos, targetPos, speed, endTrans;
    float intervalTime, _fingerMoveDistance;
    ClmpBallPos clmpTarget;

    /// <summary>A finger that leaves it lets go.</summary>
    BallPosChange ballPosRange;

    /// <summary>Kept for templates of other builds, like the next two: nothing here asks.</summary>
    public bool flag_enterBottom, isFirstGround = true;
    public float hight = 1.5f;

    /// <summary>The finger has been above the lower edge since it took the ball. One that starts below it lets go of nothing.</summary>
    bool hasRisen;

    /// <summary>Where it lies in the tray, or will lie when it has come back.</summary>
    internal Vector3 place => lastBasePos;

    static int planeLayer => 1 << LayerMask.NameToLayer("L13");

    public override void Start()
    {
        _rigibody = GetComponent<Body>();
        _collider = GetComponent<CapsuleCollider>();
        clmpTarget = new ClmpBallPos { min = new(-Side, Low, Near), max = new(Side, High, Near) };
        ballPosRange = new BallPosChange { min = new(-Side, 0.21f, Near), max = clmpTarget.max };
        MaterialManager.Instance.CheckBallTexture(gameObject);
        lastBasePos = transform.position;
        BallManager.Instance.ballPosDic.Add(lastBasePos, false);
        BallManager.Instance.balls.Add(this);
    }

    public override void Update()
    {
        ChangeShadowPos();
        if (state == E_BallState.Move) CheckSpeed();
        else if (state == E_BallState.Choose) ChangeBasketBallPos();
    }

    public void ChangeShadowPos()
    {
        if (Physics.Raycast(transform.position, Vector3.down, out RayHit hit, 1000, planeLayer) && hit.collider.tag == "Floor")
            basketballShaow.transform.position = hit.point + Vector3.up * 0.01f;
    }

    /// <summary>Follows the pointer, and flies when that leaves the plane or lets go.</summary>
    public void ChangeBasketBallPos()
    {
        bool isNew = state != E_BallState.Choose;
        if (isNew) (lastballPos, intervalTime) = (transform.position, 0);
        state = E_BallState.Choose;
        _rigibody.isKinematic = true;
        intervalTime += Clock.deltaTime;
        if (intervalTime >= Sample) (lastballPos, intervalTime) = (transform.position, 0);
        Vector2 pointer = Input.mousePosition;
        if (pointer.x > Screen.width || pointer.x < 0 || pointer.y < 0)
        {
            BallManager.Instance.ShootBall();
            return;
        }
        if (Input.canceled)
        {
            // The window lost the finger: nothing was thrown.
            BallManager.Instance.nowBasketBall = null;
            state = E_BallState.Reset;
            CheckPos();
            return;
        }
        if (!Physics.Raycast(CameraManager.Instance.mainCam.ScreenPointToRay(pointer), out RayHit hit, 1000, planeLayer) || hit.collider.tag != "Finish")
        {
            // The floor lies before the lowest part of the plane, and a finger may lift there, too.
            if (Input.GetMouseButtonUp(0)) BallManager.Instance.ShootBall();
            return;
        }
        hasRisen |= hit.point.y >= ballPosRange.min.y;
        if (hit.point.y > ballPosRange.max.y || hasRisen && hit.point.y < ballPosRange.min.y || Input.GetMouseButtonUp(0))
        {
            _endPos = hit.point;
            BallManager.Instance.ShootBall();
            return;
        }
        targetPos = clmpTarget.Clmp(hit.point) + Near * Vector3.forward;
        transform.position = targetPos;
        // From where the finger takes it, beside its middle too, so that a flick of less than a sample knows its way.
        if (isNew) lastballPos = targetPos;
    }

    /// <summary>The further up the swipe ended, the further the ball flies: too low falls short, too high goes over.</summary>
    public void JudgeBallVelocity()
    {
        _endPos.y = Math.Clamp(_endPos.y, Low, High);
        endTrans = LKController.Instance.LkPos.position;
        BallManager.Instance.ballPosDic[lastBasePos] = true;
        _rigibody.isKinematic = false;
        float f = _fingerMoveDistance = (_endPos.y - Low) / (High - Low), hoop = endTrans.x, own = transform.position.x, a;
        Vector3 aim;
        if (f > Short) GamePanel.Instance.shortSign.SetActive(false);
        else GamePanel.Instance.AskHigher();
        if (f >= 1) (aim, a) = (endTrans + new Vector3(0, 0.06f, 0.3f), -0.8f);
        else
        {
            if (f > 0.7f) endTrans.y += 0.06f + (f - 0.7f) / 0.3f * 0.05f;
            else if (f <= Short) endTrans.y -= f > 0.2f ? 0.19f : 0.6f - f;
            (aim, a) = (endTrans, f > 0.7f ? -1.2f : f > Short ? -1.3f : -0.8f);
        }
        speed = VelocityByA(transform.position, aim, a);
        float moved = own - lastballPos.x;
        if (Math.Abs(own - hoop) > 0.08f)
        {
            if (Math.Abs(moved) < 0.01f) speed.x = 0;
            else if (Math.Sign(moved) == Math.Sign(own - hoop)) speed = VelocityByA(transform.position, endTrans + Vector3.right * (0.3f * Math.Sign(moved)), -0.8f - 0.4f * f);
        }
        _rigibody.velocity = speed;
        MiniVibration.PlayConstant(0.2f, 0.3f, 0.3f);
        state = E_BallState.Move;
    }

    /// <summary>The start of the curve y = ks + as² over the ground that leads through the end.</summary>
    public static Vector3 VelocityByA(Vector3 start, Vector3 end, float a)
    {
        Vector3 d = new(end.x - start.x, 0, end.z - start.z);
        float m = d.magnitude, v = MathF.Sqrt(Physics.gravity.y / (2 * a)), k = (end.y - start.y) / m - a * m;
        return new Vector3(v * d.x / m, k * v, v * d.z / m);
    }

    /// <summary>A ball that rests on the rim is pushed through.</summary>
    public void CheckSpeed()
    {
        bool isStuck = _rigibody.velocity == Vector3.zero;
        _collider.radius = isStuck ? StuckRadius : Radius;
        if (isStuck) _rigibody.velocity = Vector3.down;
    }

    public override void OnCollisionEnter(Collision touch)
    {
        if (touch.gameObject.tag == "Coin")
        {
            if (flag_enterFirstTrigger && flag_enterSecondTrigger) return;
            ballScore = 2;
            LKController.Instance.Shake();
            AudioManager.Instance.PlayOneceMusic(0);
        }
        else if (touch.gameObject.tag == "Floor")
        {
            AudioManager.Instance.PlayOneceMusic(2);
            if (state != E_BallState.Move || !canChange) return;
            _rigibody.velocity = Vector3.zero;
            lastBasePos = BallManager.Instance.RandomMove(transform);
            CheckPos();
            state = E_BallState.Reset;
        }
    }

    public void CheckPos()
    {
        _rigibody.useGravity = false;
        // Even, so that it doesn't seem to lie there before it can be taken.
        transform.TweenPosition(lastBasePos, 1).Ease(Ease.Linear).OnEnd(Reset);
    }

    public void Reset()
    {
        state = E_BallState.Prepare;
        hasRisen = false;
        _rigibody.useGravity = true;
        _rigibody.velocity = Vector3.zero;
        _rigibody.isKinematic = true;
        isFirstEnter = true;
        flag_enterFirstTrigger = flag_enterSecondTrigger = canChange = false;
        ballScore = 3;
    }
}
