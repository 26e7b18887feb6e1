using vusk.MiniGameBase;

namespace BasketBallMachine;

/// <summary>Takes up the ball under a press, and keeps the places in the tray.</summary>
public class BallManager : SingletonMono<BallManager>
{
    [NotStored] public GameObject nowBasketBall;

    /// <summary>Whether a place is free.</summary>
    public Dictionary<Vector3, bool> ballPosDic = new();

    /// <summary>All balls of the machine, as they started.</summary>
    [NotStored] public List<BallController> balls = new();

    /// <summary>How far from a ball's middle a finger still takes it: a hand in a hurry starts beside it, or between two.</summary>
    const float Reach = 0.3f;

    /// <summary>The ball under the finger. One that still rolls back is taken when it has arrived, if the finger is still down.</summary>
    BallController touched;

    static int Layer => LayerMask.NameToLayer("L12");

    public override void Start() => Physics.SetLayersTouch(Layer, Layer, false);

    public override void Update()
    {
        if (GameManager.Instance.levelEnter.isGameOver() || GameManager.Instance.state == E_GameState.end) return;
        Ray finger = CameraManager.Instance.mainCam.ScreenPointToRay(Input.mousePosition);
        if (Input.GetMouseButtonDown(0)) touched = BallUnder(finger);
        else if (!Input.GetMouseButton(0)) touched = null;
        // Flicked before it has come back: the next one flies in its place.
        else if (touched != null && touched.state == E_BallState.Reset && Distance(finger, touched) > Reach && ReadyNear(touched.place.x).Exists(out BallController next)) touched = next;
        if (touched == null || touched.state != E_BallState.Prepare) return;
        (BallController ball, touched) = (touched, null);
        if (Guide.Instance != null) Guide.Instance.gameObject.SetActive(false);
        GamePanel.Instance.txtTip.SetActive(false);
        nowBasketBall = ball.gameObject;
        MiniVibration.PlayPreset(MiniVibration.PresetType.SoftImpact);
        ball.ChangeBasketBallPos();
    }

    /// <summary>The ball whose place is nearest to the ray, unless it is still in the air. Colliders don't serve here: they turn with the ball.</summary>
    BallController BallUnder(Ray ray)
    {
        BallController nearest = null;
        float least = Reach;
        foreach (BallController ball in balls)
        {
            if (ball.state is not (E_BallState.Prepare or E_BallState.Reset)) continue;
            float distance = Distance(ray, ball);
            if (distance < least) (nearest, least) = (ball, distance);
        }
        return nearest;
    }

    static float Distance(Ray ray, BallController ball) => Vector3.Cross(ray.direction, ball.place - ray.origin).magnitude;

    /// <returns>Null when none lies ready.</returns>
    internal BallController ReadyNear(float x) => balls.Where(ball => ball.state == E_BallState.Prepare).MinBy(ball => Math.Abs(ball.place.x - x));

    public void ShootBall()
    {
        if (GameManager.Instance.state == E_GameState.prepare) GameManager.Instance.startCallBack();
        nowBasketBall.GetComponent<BallController>().JudgeBallVelocity();
        nowBasketBall = null;
    }

    /// <summary>Takes the nearest free place.</summary>
    public Vector3 RandomMove(Transform ball)
    {
        Vector3 nearest = ball.position;
        float least = float.PositiveInfinity;
        foreach ((Vector3 place, bool isFree) in ballPosDic)
        {
            float distance = Vector3.Distance(place, ball.position);
            if (isFree && distance < least) (nearest, least) = (place, distance);
        }
        ballPosDic[nearest] = false;
        return nearest;
    }
}
