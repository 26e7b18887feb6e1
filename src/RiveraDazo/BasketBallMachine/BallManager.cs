using vusk.MiniGameBase;

namespace BasketBallMachine;

/// <summary>Takes up the ball under a press, and keeps the places in the tray.</summary>
public class BallManager : SingletonMono<BallManager>
{
    [NotStored] public GameObject nowBasketBall;

    /// <summary>Whether a place is free.</summary>
    public Dictionary<Vector3, bool> ballPosDic = new();
    RayHit hit;

    static int Layer => LayerMask.NameToLayer("L12");

    public override void Start() => Physics.SetLayersTouch(Layer, Layer, false);

    public override void Update()
    {
        if (GameManager.Instance.levelEnter.isGameOver() || GameManager.Instance.state == E_GameState.end || !Input.GetMouseButtonDown(0)) return;
        if (!Physics.Raycast(CameraManager.Instance.mainCam.ScreenPointToRay(Input.mousePosition), out hit, 1000, 1 << Layer)) return;
        if (Guide.Instance != null) Guide.Instance.gameObject.SetActive(false);
        if (hit.collider.tag != "Ball") return;
        BallController ball = hit.collider.GetComponent<BallController>();
        if (ball.state != E_BallState.Prepare) return;
        nowBasketBall = ball.gameObject;
        MiniVibration.PlayPreset(MiniVibration.PresetType.SoftImpact);
        ball.ChangeBasketBallPos();
    }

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
