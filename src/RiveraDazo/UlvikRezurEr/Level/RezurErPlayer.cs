using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>A dragging finger moves the waiting ball sideways; it falls when the finger lifts.</summary>
public class RezurErPlayer : VorqMono
{
    const float Held = 0.39215687f, Edge = 0.5f;

    /// <summary>The ball that the finger took last.</summary>
    [NotStored] public RezurErBall curBall;

    /// <summary>Pixels of a screen unit: the side of a square as large as the screen.</summary>
    [NotStored] public float screenSqrt;
    [NotStored] public Vector2 pedPosition;
    [NotStored] public Vector3 startPoint, curPoint, inputOffset, prePosition;

    /// <summary>How far the ball moves for a screen unit.</summary>
    public float inputoffsetMult = 25;
    [NotStored] public Vector3 ballIntiPosition;

    // A finger that came down between two balls has taken none, and the one before is on its way.
    bool holds => curBall != null && !curBall.beUsed && Managers.input.ped is not null;

    public override void Start()
    {
        screenSqrt = MathF.Sqrt((float)Engine.Screen.width * Engine.Screen.height);
        VorqGame.RegisterOnAsyncInited(() =>
        {
            RezurErInputMgr input = Managers.input;
            input.onPointerDown += OnPointerDown;
            input.onDrag += OnDrag;
            input.onPointerUp += OnPointerUp;
        });
    }

    public override void OnDisable()
    {
        if (!Managers.input.Exists(out RezurErInputMgr input)) return;
        input.onPointerDown -= OnPointerDown;
        input.onDrag -= OnDrag;
        input.onPointerUp -= OnPointerUp;
    }

    void Read()
    {
        pedPosition = Managers.input.ped.position;
        curPoint = pedPosition / screenSqrt;
        inputOffset = (curPoint - startPoint) * inputoffsetMult;
    }

    public void OnPointerDown()
    {
        curBall = GetComponentInParent<RezurErVorqLevel>().curBall;
        if (curBall == null) return;
        curBall.indicator.SetActive(true);
        curBall.sprite.color = curBall.ballColor with { a = Held };
        ballIntiPosition = curBall.transform.position;
        startPoint = prePosition = Managers.input.ped.position / screenSqrt;
        Read();
    }

    public void OnDrag(Vector2 delta)
    {
        if (!holds) return;
        pedPosition = Managers.input.ped.position;
        curPoint = pedPosition / screenSqrt;
        Camera eye = Managers.cameras.mainCam;
        Vector3 place = curBall.transform.position;
        place.x = Math.Clamp((curPoint.x - prePosition.x) * inputoffsetMult + place.x,
            eye.ViewportToWorldPoint(Vector3.zero).x + Edge, eye.ViewportToWorldPoint(Vector3.one).x - Edge);
        curBall.transform.position = place;
        prePosition = curPoint;
    }

    public void OnPointerUp()
    {
        if (!holds) return;
        curBall.SetTouching(true);
        curBall.indicator.SetActive(false);
        curBall.sprite.color = curBall.ballColor;
        Read();
        curBall.LaunchBall();
        GetComponentInParent<RezurErVorqLevel>().SwitchNextBall();
    }
}
