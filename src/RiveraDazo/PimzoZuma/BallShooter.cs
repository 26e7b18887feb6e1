namespace vuskPimzoZadiEnter;

/// <summary>The cannon: a touch on the field shoots its ball there, a touch on itself swaps its two balls.</summary>
public class BallShooter : ScenePart<BallShooter>
{
    const float SwapTime = 0.2f;

    /// <summary>The ball shot last.</summary>
    public Sphere flyingBall;
    public bool isCannonPointerDown, isReplacing, isExchanging;

    /// <summary>What waits until the balls stand still.</summary>
    public Action applyUpdate;
    public UIEvent uiEvent;

    /// <summary>The muzzle, and the place behind it.</summary>
    public Slot[] slots = [];
    public Vector3 currentDirection = Vector3.up;

    /// <summary>Touched while the balls were busy: the next shot goes there.</summary>
    Vector3? wanted;

    /// <summary>
    /// A shot was used up by something to load. Its flight ends when that is in the cannon. What a booster loads ends none: a shot
    /// or a bomb from the sky may be in the air.
    /// </summary>
    public bool hasCaught;

    bool isBusy => isReplacing || isExchanging;

    /// <summary>Special balls come as soon as the others stand still. More would take their place.</summary>
    public bool isLoading => applyUpdate is not null && applyUpdate != UpdateBalls;

    /// <summary>Turns towards what is shot at, and carries the balls.</summary>
    Transform cannon => transform.parent;

    public override void Start()
    {
        uiEvent.down += OnCannonPointerDown;
        uiEvent.up += OnCannonPointerUp;
        SpawnBalls();
    }

    public void SetUp(Attacks attacks) => cannon.position = attacks.cannonPosition.position;

    /// <summary>Fills what is empty.</summary>
    /// <param name="type">Balls of another type make way.</param>
    /// <param name="number">Two more than the last place to fill.</param>
    public void SpawnBalls(Sphere.Type? type = null, int? number = null)
    {
        foreach ((int i, Slot slot) in slots.Index())
        {
            if (type is not null && slot.sphere != null && slot.sphere.type != type) Empty(slot);
            if (slot.sphere == null)
            {
                Sphere ball = slot.sphere = SphereController.Spawn(type);
                ball.transform.SetParent(cannon);
                ball.transform.position = slot.transform.position;
                ball.status = Sphere.Status.Preparing;
            }
            if (i + 2 == number) return;
        }
    }

    /// <summary>Swapping is learnt with two that differ.</summary>
    public void OfferTwoColors()
    {
        while (slots[0].sphere.type == slots[1].sphere.type)
        {
            Empty(slots[1]);
            SpawnBalls();
        }
    }

    static void Empty(Slot slot)
    {
        if (slot.sphere.shadow != null) DestroyNow(slot.sphere.shadow);
        DestroyNow(slot.sphere.gameObject);
        slot.sphere = null;
    }

    /// <summary>After a shot the waiting ball takes its place.</summary>
    public void ReplaceBall()
    {
        isReplacing = true;
        slots[1].sphere.transform.TweenLocalPosition(cannon.InverseTransformPoint(slots[0].transform.position), SwapTime).Ease(Ease.Linear).OnEnd(OnReplaceBallComplete);
    }

    public void OnReplaceBallComplete()
    {
        (slots[0].sphere, slots[1].sphere) = (slots[1].sphere, null);
        SpawnBalls();
        isReplacing = false;
        applyUpdate?.Invoke();
    }

    /// <summary>Balls of a colour that is no longer on the paths make way for others.</summary>
    public void UpdateBalls()
    {
        // What loads special balls fills both places anyway, and must not be forgotten: a flight waits for its end.
        applyUpdate ??= UpdateBalls;
        if (isBusy || applyUpdate != UpdateBalls) return;
        // While the paths are empty they stay: the next chain has their colours too.
        if (SphereController.currentTypes.Count > 0)
            foreach (Slot slot in slots)
                if (slot.sphere != null && slot.sphere.isNormal && !SphereController.currentTypes.Exists(entry => entry.type == slot.sphere.type)) Empty(slot);
        SpawnBalls();
        applyUpdate = null;
    }

    public void ExchangeBalls()
    {
        if (slots[0].sphere == null || slots[1].sphere == null) return;
        isExchanging = true;
        (slots[0].sphere, slots[1].sphere) = (slots[1].sphere, slots[0].sphere);
        foreach (Slot slot in slots)
            slot.sphere.transform.TweenLocalPosition(cannon.InverseTransformPoint(slot.transform.position), SwapTime).Ease(Ease.Linear);
        Timer.Schedule(this, SwapTime, () =>
        {
            isExchanging = false;
            applyUpdate?.Invoke();
        });
    }

    public void CreateMultiColors() => Load(CreateMultiColors, Sphere.Type.MultiColor, null);
    public void CreateBomb() => Load(CreateBomb, Sphere.Type.Bomb, 1);
    public void CreateColor() => Load(CreateColor, Sphere.Type.Color, 1);

    void Load(Action itself, Sphere.Type type, int? number)
    {
        applyUpdate = itself;
        if (isBusy) return;
        Timer.Schedule(this, 0, () =>
        {
            // A shot in between: it comes once the next ball is in its place. Or something else was caught as well.
            if (isBusy || applyUpdate != itself) return;
            SpawnBalls(type, number);
            applyUpdate = null;
            if (hasCaught) GameState.EndFlying();
            hasCaught = false;
        });
    }

    public void OnCannonPointerDown()
    {
        isCannonPointerDown = true;
        ExchangeBalls();
        if (GuideController.instance.IsShowing(Guide.Type.SwitchBalls)) GuideController.instance.Done(Guide.Type.SwitchBalls);
    }

    public void OnCannonPointerUp() => isCannonPointerDown = false;

    public override void Update()
    {
        if (Clock.timeScale == 0 || MainController.instance.attacks == null || DialogController.instance.IsDialogShowing() || MainController.instance.status != MainController.Status.Playing)
        {
            wanted = null;
            return;
        }
        bool isAiming = Input.GetMouseButton(0) && !isCannonPointerDown && !CUtils.IsPointerOverUIObject();
        if (isAiming && (GameState.IsNormal() || Input.GetMouseButtonDown(0))) wanted = Touched();
        if (wanted is not { } point) return;
        if (!GameState.IsNormal())
        {
            TurnTo(point);
            return;
        }
        if (slots[0].sphere == null) return;
        wanted = null;
        Shoot(point);
    }

    static Vector3 Touched()
    {
        Camera camera = UICamera.instance.cam;
        Vector3 pointer = Input.mousePosition;
        pointer.z = -camera.transform.position.z;
        return camera.ScreenToWorldPoint(pointer);
    }

    void TurnTo(Vector3 point)
    {
        point.z = cannon.position.z;
        // A finger that was dragged onto the cannon points nowhere, and such a ball would never land.
        Vector3 way = point - cannon.position;
        if (way.magnitude > 0.1f) currentDirection = way.normalized;
        cannon.eulerAngles = new Vector3(0, 0, MathF.Atan2(currentDirection.y, currentDirection.x) * 180 / MathF.PI - 90);
    }

    public void Shoot(Vector3 touchPoint)
    {
        Sphere ball = slots[0].sphere;
        if (ball == null) return;
        flyingBall = ball;
        // It may still be on its way from a swap.
        Tweens.Stop(ball.transform);
        TurnTo(touchPoint);
        ball.flyingDirection = currentDirection;
        if (ball.trail != null) ball.trail.SetActive(true);
        if (ball.type == Sphere.Type.Bomb && ball.transform.childCount > 0 && ball.transform.GetChild(0).gameObject is var effect)
        {
            effect.SetActive(false);
            effect.SetActive(true);
        }
        Fly(ball);
        slots[0].sphere = null;
        ReplaceBall();
        MainController.instance.OnCannonShoot();
        Sound.Play(Sound.Others.Shoot, 0.5f);
    }

    /// <summary>The elephant is glad.</summary>
    public void Dance() => Tweens.Sequence()
        .Append(cannon.TweenLocalRotation(new Vector3(0, 0, 720), 1.2f, Turning.Added))
        .Append(cannon.PunchScale(new Vector3(30, 30, 0), 0.6f));

    static void Fly(Sphere ball)
    {
        ball.status = Sphere.Status.Flying;
        GameState.BeginFlying();
        ball.transform.SetParent(MainController.instance.uiTransform);
        if (ball.type == Sphere.Type.Bomb) ball.GetComponentInChildren<Renderer>().sortingOrder = 1;
    }
}
