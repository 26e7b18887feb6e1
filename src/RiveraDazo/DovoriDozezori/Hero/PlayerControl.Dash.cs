namespace DovoriDozezoriEnter;

/// <summary>From a swipe to the next wall.</summary>
public partial class PlayerControl
{
    /// <summary>Nearer to a wall he stays where he is.</summary>
    const float LeastDash = 1;

    /// <summary>From the middle of a border wall.</summary>
    const float BeforeBoundary = 0.75f;

    /// <summary>What traps, bullets and eyes meet of him.</summary>
    public BoxCollider bodyBox;

    public Vector2 firstV2, secondV2, touchDeltaPosition;
    public float drag_X, drag_Y;
    [NotStored] public bool moveBoolIng;
    public float moveSpeed = 18, startMoveSpeed = 18;

    /// <summary>Added in every frame, in slow motion too: that is why time snaps back with a leap.</summary>
    public float addMoveSpeed = 1.5f;
    public Vector3[] direction = Facing.Ways;
    public int moveDirection;

    /// <summary>To where the last dash met something.</summary>
    public float des = 10;
    public Vector3 endPoint;

    /// <summary>Pixels a frame.</summary>
    public float sensitivity = 1.5f;
    [NotStored] public bool inputBool;

    /// <summary>Seconds that the finger has moved, and how many it takes.</summary>
    public float timer, offsetTime = 0.05f;

    /// <summary>How far he stops from what he met.</summary>
    public float desObst = 1;
    public Rotation quStart = Rotation.Euler(0, 0, 0), quLeft = Rotation.Euler(0, 90, 0), quRight = Rotation.Euler(0, -90, 0), quDown = Rotation.Euler(0, 180, 0);

    /// <summary>What he will bump into at the end of this dash.</summary>
    [NotStored] public Obstacles obstacles;

    /// <summary>The finger that is down has had its answer.</summary>
    bool isAnswered;

    /// <summary>Of the screen's width: less is a touch, no swipe.</summary>
    const float LeastSwipe = 0.04f;

    /// <summary>How far a finger has gone that came down during this dash: he follows it as soon as he has arrived.</summary>
    Vector2 later;

    internal bool hasLeftStart => moveBoolIng || body.localPosition != Vector3.zero;

    void ReadInput()
    {
        if (Input.touchCount == 1 && Input.GetTouch(0).phase == TouchPhase.Began) (isAnswered, later) = (false, default);
        Vector2 moved = Input.touchCount == 1 && Input.GetTouch(0) is { phase: TouchPhase.Moved } touch ? touch.deltaPosition : default;
        if (moveBoolIng)
        {
            if (!isAnswered) later += moved;
            return;
        }
        bool isLate = later.magnitude > LeastSwipe * Screen.width;
        if (isLate) moved = later;
        later = default;
        if (moved == default) return;
        UIManager.instance.HideMoveTips();
        // The finger's own time: after a blow the game's is slow.
        timer += Clock.unscaledDeltaTime;
        if (timer < offsetTime && !isLate) return;
        obstacles = null;
        timer = 0;
        touchDeltaPosition = moved;
        (float x, float y) = (touchDeltaPosition.x, touchDeltaPosition.y);
        inputBool = true;
        bool isSwipe = Math.Max(Math.Abs(x), Math.Abs(y)) > sensitivity;
        if (Math.Abs(x) > Math.Abs(y) && Math.Abs(x) > sensitivity) moveDirection = x < 0 ? 0 : 1;
        else if (Math.Abs(x) < Math.Abs(y) && Math.Abs(y) > sensitivity) moveDirection = y > 0 ? 2 : 3;
        // Kept: a slower finger dashes the way of the last time.
        Dash();
        if (isSwipe && !moveBoolIng && !isAnswered) Balk();
        isAnswered |= isSwipe;
        inputBool = false;
    }

    /// <summary>No room that way: he looks there and knocks against it.</summary>
    void Balk()
    {
        QuMoveObj(Rotation.Euler(0, Facing.Turns[moveDirection], 0));
        Transform model = playerAnim.transform;
        model.TweenLocalPosition(Vector3.forward * 0.25f, 0.07f).OnEnd(() => model.TweenLocalPosition(Vector3.zero, 0.12f));
    }

    /// <summary>The way of <see cref="moveDirection"/>, if there is room.</summary>
    public void Dash()
    {
        if (!Physics.Raycast(rayPoint.transform.position, direction[moveDirection], out RayHit hit, 100, DatasInfo.instance.layerMask)) return;
        des = Vector3.Distance(body.position, hit.point);
        if (des < LeastDash) return;
        ObstaclesBox box = hit.gameObject.GetComponent<ObstaclesBox>();
        if (box != null) desObst = box.desObst;
        if (hit.gameObject.tag == nameof(Obst.Obstacle))
        {
            if (box != null && box.obstacles != null && box.obstacles.canBeBumped) obstacles = box.obstacles;
            endPoint = Facing.Before(moveDirection, hit.point, body.position, desObst);
        }
        else if (hit.gameObject.tag == nameof(Obst.Boundary)) endPoint = Facing.Before(moveDirection, hit.transform.position, body.position, BeforeBoundary);

        bool isNear = des <= 5;
        (SoundId sound, Rotation turn) = moveDirection switch
        {
            0 => (SoundId.MoveRight, quRight),
            1 => (SoundId.MoveLeft, quLeft),
            2 => (isNear ? SoundId.MoveUp1 : SoundId.MoveUp2, quStart),
            _ => (isNear ? SoundId.MoveDown1 : SoundId.MoveDown2, quDown),
        };
        QuMoveObj(turn);
        SoundManager.instance.Play(sound);
        playerAnim.SetBool("Idle", false);
        PlayAnim(AnimName.Walk, false);
        moveBoolIng = true;
        ScenesInfo.instance.killContinuity = 0;
    }

    void DashStep()
    {
        attackHit.enabled = moveBoolIng;
        Vector3 before = body.position;
        if (moveBoolIng)
        {
            moveSpeed += addMoveSpeed;
            body.position = Vector3.MoveTowards(before, endPoint, moveSpeed * Clock.deltaTime);
        }
        CoverWay(Vector3.Distance(before, body.position));
        if (!moveBoolIng) return;
        if (Vector3.Distance(body.position, endPoint) < 0.1f) Arrive();
    }

    /// <summary>He is as long as his way in this frame: he would leap over traps, so fast he gets.</summary>
    void CoverWay(float length)
    {
        float wide = bodyBox.size.x;
        if (bodyBox.size.z == wide + length) return;
        bodyBox.size = new Vector3(wide, bodyBox.size.y, wide + length);
        bodyBox.center = new Vector3(0, bodyBox.center.y, -length / 2);
    }

    void Arrive()
    {
        ScenesInfo scenes = ScenesInfo.instance;
        moveSpeed = startMoveSpeed;
        PlayAnim(AnimName.Walk_end, false);
        TestGameOver();
        moveBoolIng = false;
        ShowKills();
        if (obstacles != null) obstacles.PlayHuaPanAnim(moveDirection);
        obstacles = null;
        testPlayerBool = false;
        if (scenes.gameType == (int)GameType.steps) RunDlg.instance.stepsCountDown.ReduceSteps();
    }

    /// <summary>How many one dash has felled. Those who still fly from their blow count when they come down.</summary>
    public void ShowKills()
    {
        int kills = ScenesInfo.instance.killContinuity;
        if (kills is < 2 or > 4) return;
        SoundManager.instance.Play(kills switch { 2 => SoundId.DOUBLE_KILL, 3 => SoundId.TRIPLE_KILL, _ => SoundId.MEGA_KILL });
        RunDlg.instance.ShowKillAnim(kills - 2);
    }
}
