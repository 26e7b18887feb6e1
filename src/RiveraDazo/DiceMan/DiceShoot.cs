namespace DiceMan;

/// <summary>The player's station: a drag moves the mark to where the die shall fly, letting go throws it.</summary>
public class DiceShoot : Component
{
    const int LineOrder = 6, RingOrder = 5, ThrowSound = 0, EarlySound = 8;
    const float MetresAPixel = 0.08f, MarkHeight = 6;

    /// <summary>Farther from the middle, and from the player, no die comes to rest.</summary>
    const float Wide = 11, Deep = 33;

    /// <summary>Seconds after which the ready die beckons, and then again.</summary>
    const float Patience = 4, Again = 1.6f;

    /// <summary>The ring is pale: one aims with the dashed place, where the men will come out.</summary>
    static readonly Color own = new(0.14f, 0.41f, 0.82f, 0.3f), lost = new(0.91f, 0.25f, 0.29f);

    /// <summary>Where a throw begins, the die, the mark of two rings, and the launcher that turns.</summary>
    public Transform shootPosTrans, dice, spriteCircleTrans, shootMechine;
    public LineRenderer lineRenderer;

    /// <summary>Fills up until the next throw.</summary>
    public Image cdImage;
    public Material normalLineMaterial, CDLineMaterial;

    /// <summary>Of the die that is back before it can be thrown.</summary>
    public Material[] waitingDie = [];

    /// <summary>How much the flight is bent.</summary>
    public float smallA = -0.035f;

    const int linePointCount = 80;
    readonly Vector3[] linePath = new Vector3[linePointCount];
    Material[] readyDie;
    MeshRenderer dieLook;
    Vector3 toRest, spriteCircleStartPos, shootMechineStartRotate, shootPosStartRotate;
    float CDTime, idle;
    bool isCDing, isShownWaiting;
    Vector2 hand;
    Color CDNormalColor;
    Body diceRb;
    Dice _dice;
    SpriteRenderer spriteCircle, spriteCircleChild, rest;

    static DiceManManager manager => DiceManManager.Instance;

    /// <summary>The hint asks for the mark before the first frame.</summary>
    public override void Awake()
    {
        spriteCircleStartPos = spriteCircleTrans.localPosition += Vector3.forward * 5;
        rest = spriteCircleTrans.GetChild(1).GetComponent<SpriteRenderer>();
        toRest = rest.transform.position - spriteCircleTrans.position;
    }

    public override void Start()
    {
        diceRb = dice.GetComponent<Body>();
        _dice = dice.GetComponent<Dice>();
        _dice.isCanShoot = true;
        lineRenderer.enabled = false;
        lineRenderer.sortingOrder = LineOrder;
        spriteCircle = spriteCircleTrans.GetComponent<SpriteRenderer>();
        spriteCircleChild = spriteCircleTrans.GetChild(0).GetComponent<SpriteRenderer>();
        dieLook = dice.GetComponent<MeshRenderer>();
        readyDie = dieLook.sharedMaterials;
        spriteCircle.sortingOrder = spriteCircleChild.sortingOrder = RingOrder;
        spriteCircleTrans.gameObject.SetActive(false);
        CDTime = manager.playerShootDiceCD;
        CDNormalColor = cdImage.color;
        (shootMechineStartRotate, shootPosStartRotate) = (shootMechine.eulerAngles, shootPosTrans.localEulerAngles);
        ShowReady(true);
    }

    void ShowReady(bool isReady)
    {
        isCDing = !isReady;
        cdImage.color = isReady ? CDNormalColor : new Color(0.5f, 0.5f, 0.5f, 1);
        lineRenderer.sharedMaterial = isReady ? normalLineMaterial : CDLineMaterial;
        spriteCircle.enabled = isReady;
        spriteCircleChild.enabled = !isReady;
    }

    public override void Update()
    {
        if (manager.diceManGameState != DiceManGameState.Playing)
        {
            // The match ended under the finger.
            if (manager.isPlayerAiming) HideMark();
            manager.isPlayerAiming = false;
            return;
        }
        if (isCDing) ShootCD();
        ShowDie(isCDing && _dice.isCanShoot);
        Beckon();
        if (GamingPanel.Instance.guide.gameObject.activeSelf) FollowHand(GamingPanel.Instance.guideHand.localPosition);
        if (Input.touchCount > 0) Follow(Input.GetTouch(0));
    }

    void ShowDie(bool isWaiting)
    {
        if (isWaiting == isShownWaiting) return;
        isShownWaiting = isWaiting;
        dieLook.sharedMaterials = isWaiting ? waitingDie : readyDie;
    }

    void ShootCD()
    {
        CDTime -= Clock.deltaTime;
        cdImage.fillAmount = 1 - CDTime / manager.playerShootDiceCD;
        if (CDTime > 0) return;
        (cdImage.fillAmount, CDTime) = (1, 0);
        ShowReady(true);
    }

    void Beckon()
    {
        idle = isCDing || manager.isPlayerAiming || !_dice.isCanShoot ? 0 : idle + Clock.deltaTime;
        if (idle < Patience) return;
        idle = Patience - Again;
        shootMechine.PunchScale(Vector3.one * 0.22f, 0.9f, 2);
    }

    /// <summary>While the hint's hand drags, the mark goes with it as it would with a finger.</summary>
    void FollowHand(Vector2 now)
    {
        bool isDragging = now.magnitude > hand.magnitude;
        hand = now;
        Rest();
        if (isDragging) Aim(now);
    }

    void Rest()
    {
        HideMark();
        shootMechine.eulerAngles = shootMechineStartRotate;
    }

    void Follow(Touch touch)
    {
        switch (touch.phase)
        {
            case TouchPhase.Began:
                // A finger that begins on a button presses it. One that began to aim may let go anywhere.
                manager.isPlayerAiming = EventSystem.current == null || !EventSystem.current.IsPointerOver();
                if (!manager.isPlayerAiming) break;
                GamingPanel.Instance.GuideClose();
                Tweens.Stop(shootMechine, jumpToEnd: true);
                Rest();
                break;
            case TouchPhase.Moved when manager.isPlayerAiming:
                Aim(touch.deltaPosition);
                break;
            case TouchPhase.Ended when manager.isPlayerAiming:
                manager.isPlayerAiming = false;
                LetGo();
                break;
            case TouchPhase.Canceled:
                manager.isPlayerAiming = false;
                HideMark();
                break;
        }
    }

    void Aim(Vector2 moved)
    {
        lineRenderer.enabled = true;
        spriteCircleTrans.gameObject.SetActive(true);
        Vector3 mark = spriteCircleTrans.position;
        spriteCircleTrans.position = mark = new Vector3(Math.Clamp(mark.x + moved.x * MetresAPixel, -16, 16), MarkHeight, Math.Clamp(mark.z + moved.y * MetresAPixel, -12, 45));
        shootMechine.forward = shootMechine.position - mark;
        // Where nobody could come out the ring warns. From beyond the ground the net sends the die back.
        Vector3 end = mark + toRest;
        rest.transform.position = end with { x = Math.Clamp(end.x, -Wide, Wide), z = MathF.Min(end.z, Deep) };
        rest.enabled = IsGround(rest.transform.position);
        spriteCircle.color = rest.enabled ? own : lost;
        RenderTrajectory(shootMechine.position, mark, smallA);
    }

    /// <summary>How a finger drags so that the die comes to rest there.</summary>
    public Vector2 DragTo(Vector3 place)
    {
        Vector3 way = place - spriteCircleTrans.position - toRest;
        return new Vector2(way.x, way.z) / MetresAPixel;
    }

    static bool IsGround(Vector3 place) => Physics.Raycast(place with { y = 9 }, Vector3.down, out RayHit ground, 6, triggers: false) && ground.point.y > 3;

    void HideMark()
    {
        spriteCircleTrans.gameObject.SetActive(false);
        spriteCircleTrans.localPosition = spriteCircleStartPos;
        lineRenderer.enabled = false;
    }

    void LetGo()
    {
        Vector3 mark = spriteCircleTrans.position;
        HideMark();
        if (isCDing || !_dice.isCanShoot)
        {
            GamingPanel.Instance.TooEarly();
            manager.PlaySFX(EarlySound);
        }
        if (!_dice.isCanShoot) return;
        if (!manager.playerIsStart)
        {
            manager.playerIsStart = true;
            CharacterManager.Instance.StartCharacterMove();
        }
        if (isCDing)
        {
            // The die lies ready, but it is too early: it shakes its head.
            shootMechine.eulerAngles = shootMechineStartRotate;
            shootMechine.PunchRotation(new Vector3(0, 25, 0), 0.4f);
            return;
        }
        Vector3 velocity = Projectile.VelocityByA(dice.position, mark, smallA);
        _dice.StartCoroutine_CreateCharacter();
        diceRb.velocity = velocity;
        diceRb.AddTorque(Chance.onUnitSphere * Chance.Range(5, 10), ForceMode.Impulse);
        CDTime = manager.playerShootDiceCD;
        ShowReady(false);
        shootPosTrans.localEulerAngles = shootPosStartRotate;
        shootMechine.eulerAngles = shootMechineStartRotate;
        lineRenderer.points.Clear();
        manager.PlaySFX(ThrowSound);
        _dice.isCanShoot = false;
        DiceManEnter.Instance.moves++;
    }

    public override void OnDestroy() => Tweens.Stop(shootMechine);

    void RenderTrajectory(Vector3 startPos, Vector3 endPos, float a)
    {
        Projectile.Positions(startPos, Projectile.VelocityByA(startPos, endPos, a), Vector3.Distance(startPos, endPos), linePointCount, -Physics.gravity.magnitude, linePath);
        lineRenderer.points.Clear();
        lineRenderer.points.AddRange(linePath);
    }
}
