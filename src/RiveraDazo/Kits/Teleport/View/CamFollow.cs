namespace RiveraDazo.Kits.Teleport;

/// <summary>The camera glides after the weapon and never looks past the level's bounds. At the end it comes close to the hero.</summary>
public class CamFollow : Listener
{
    /// <summary>How much of the view may lie beside the bounds, in metres: close to a wall the whole of the hero is seen.</summary>
    const float BesideBounds = 0.8f;

    /// <summary>The same above and below them. At the end a card covers what lies below the hero.</summary>
    float beyondBounds = 3;

    Collider colliderSize;

    /// <summary>Shares of the way a second.</summary>
    [NotStored] public float smooth = 3;
    Camera mainCam;
    [NotStored] public Transform target;
    [NotStored] public PlayerController playerController;
    [NotStored] public Vector3 targetPos;
    [NotStored] public bool isStart;

    /// <summary>Half of what is seen within the bounds.</summary>
    [NotStored] public float cameraWidth, cameraHeight;
    [NotStored] public float xPosition, yPosition, xmin, xmax, ymin, ymax;

    public Collider ColliderSize => colliderSize != null ? colliderSize : colliderSize = transform.parent.GetComponentInChildren<ColliderTag>().GetComponent<Collider>();

    public override void Awake() => mainCam = GetComponent<Camera>();
    public override void Start() => Hear(MyEventType.GameOver, CamFollowPlayer);

    public void CaculateFov()
    {
        float half = MathF.Abs(transform.position.z - ColliderSize.transform.position.z) * MathF.Tan(mainCam.fieldOfView / 2 * Maths.ToRadians);
        Bounds box = ColliderSize.bounds;
        cameraWidth = half * mainCam.aspect;
        // A level that is no wider than the view stays in the middle of the picture until the end.
        if (smooth == 8 || box.size.x > 2 * cameraWidth + 0.1f) cameraWidth -= BesideBounds;
        cameraHeight = half - beyondBounds;
        (xmin, xmax) = (box.min.x + cameraWidth, box.max.x - cameraWidth);
        (ymin, ymax) = (box.min.y + cameraHeight, box.max.y - cameraHeight);
        if (xmin >= xmax) (xmin, xmax) = (xmax, xmin);
        // A low level is seen whole from its middle. Between limits that cross, the camera would leap at each step.
        if (ymin >= ymax) ymin = ymax = box.center.y;
    }

    public void InitCamFollow()
    {
        smooth = 3;
        CaculateFov();
        isStart = true;
        target = GameManager.Instance.weaponCtrl.transform;
        playerController = GameManager.Instance.playerController;
        // Where it would glide to: what the first hint points at stays where it is.
        PutAt(target.position);
    }

    static float Clamp(float v, float a, float b) => v < a ? a : v > b ? b : v;

    void PutAt(Vector3 place)
    {
        (xPosition, yPosition) = (Clamp(place.x, xmin, xmax), Clamp(place.y, ymin, ymax));
        transform.position = new Vector3(xPosition, yPosition, transform.position.z);
    }

    public override void FixedUpdate()
    {
        if (!isStart || target == null) return;
        targetPos = new Vector3(target.position.x, target.position.y, transform.position.z);
        PutAt(Vector3.Lerp(transform.position, targetPos, Clock.deltaTime * smooth));
    }

    public void CamFollowPlayer()
    {
        // The game ends once, but both the level and its client say so.
        if (smooth == 8) return;
        target = playerController.rootRig.transform;
        smooth = 8;
        beyondBounds = 5;
        transform.TweenPositionAxis(2, transform.position.z + 8, 2).Ease(Ease.Linear).OnUpdate(CaculateFov);
    }
}
