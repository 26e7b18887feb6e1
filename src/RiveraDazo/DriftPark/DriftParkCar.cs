namespace DriftPark;

/// <summary>One of the player's cars: what it looks like, and what happens when it touches something.</summary>
public class DriftParkCar : Component
{
    internal const string CarTag = "tag1", LightTag = "tag3", GroundTag = "tag4", MovingTag = "tag5", RampTag = "tag6";

    /// <summary>Each look serves so many levels.</summary>
    const int LevelsOfLook = 8;

    /// <summary>How crashes push, and from how far below.</summary>
    const float OwnPush = 100, ParkedPush = 10, OtherPush = 1000, PushRadius = 5, PushLift = 5;

    /// <summary>Where the car's way begins moves with the car.</summary>
    public Transform CCcarTrans, CCstartTrans;

    /// <summary>Kept for templates of other builds, like <see cref="FirePS"/> and the two numbers.</summary>
    public MeshRenderer CarMeshR;
    public Body rb;

    /// <summary>Smoke and tyre marks, and the body, of each look.</summary>
    public GameObject[] TrailPS = [];
    public ParticleSystem[] FirePS = [];
    public GameObject[] CarModels = [];
    public int LevelIndex, CarIndex;

    /// <summary>Parked; at the end of its way; crashed; in a space.</summary>
    [NotStored] public bool IsCarEnd, IsTweenEnd, IsCollision, IsEnterKuang;

    /// <summary>How much the ramp that it touched last lifts it in each physics step.</summary>
    [NotStored] public float TiaobanUPH;

    static DriftParkControllerCar controller => DriftParkControllerCar.Ins;
    static DriftParkGameManager game => DriftParkGameManager.Ins;
    static DriftParkMusicManager music => DriftParkMusicManager.Ins;

    public override void Start()
    {
        rb = GetComponent<Body>();
        int look = (DriftParkEnter.Instance.currentLevelId - 1) / LevelsOfLook;
        CarModels[look].SetActive(true);
        TrailPS[look].SetActive(true);
    }

    public (Transform car, Transform start) GetCarData() => (CCcarTrans, CCstartTrans);

    public void HideTrail() => Array.ForEach(TrailPS, trail => trail.SetActive(false));

    /// <summary>A car that comes to rest outside a space has lost the level.</summary>
    public override void Update()
    {
        if (IsCarEnd || !IsTweenEnd || game.IsGameEnd) return;
        // One that has gone to sleep may keep a tiny speed.
        if (rb.velocity != Vector3.zero && !rb.isSleeping) return;
        game.GameEnd();
        HideTrail();
        music.StopDriftSE();
    }

    public override void OnCollisionEnter(Collision touch)
    {
        string tag = touch.collider.tag;
        if (tag == GroundTag) return;
        if (tag == RampTag)
        {
            TiaobanUPH = touch.collider.GetComponentInParent<DriftParkTiaoban>().TiaobanUPH;
            controller.IsUp = true;
        }
        else if (tag != LightTag && !IsCollision && !IsCarEnd) Crash(touch);
        else
        {
            if (touch.body != null) touch.body.AddForce(new Vector3(5, 5, 5), ForceMode.VelocityChange);
            if (tag == LightTag) music.PlayObstacle();
        }
    }

    public override void OnCollisionStay(Collision touch)
    {
        if (touch.collider.tag == RampTag) controller.CarUpHeight += TiaobanUPH;
    }

    public override void OnCollisionExit(Collision touch)
    {
        if (touch.collider.tag == RampTag) controller.IsUp = false;
    }

    void Crash(Collision touch)
    {
        IsCollision = true;
        HideTrail();
        controller.CarOnCollison(true);
        controller.CameraShake();
        game.HapticSelection();
        Vector3 point = touch.contacts[0].point;
        game.PlayHitPS(point);
        music.PlayCrash();
        music.StopDriftSE();

        Push(controller.CarRb, OwnPush, point);
        string tag = touch.collider.tag;
        if (tag == MovingTag) touch.collider.GetComponentInParent<DriftParkEnemyCar>().CarExplosion(point);
        if (tag == CarTag)
        {
            touch.body.isKinematic = false;
            touch.body.useGravity = true;
            Push(touch.body, ParkedPush, point);
        }
        else if (touch.body != null) Push(touch.body, OtherPush, point);
        game.GameEnd();
    }

    internal static void Push(Body body, float force, Vector3 point) => body.Explode(force, point, PushRadius, PushLift);
}
