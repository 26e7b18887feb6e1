/*
 * Switches between the drawing view and the race view, and drives the projection of main to match.
 * Setting MainCamera activates a view and raises ChangeProjection; Update turns that request into
 * a running change, and LateUpdate blends the matrices until the orthographic flag flips. While
 * the race runs, Update also moves both follow views after their carts and feeds the stall timer,
 * which ends the race through GameManager.
 */
namespace DrawBreak;

/// <summary>
/// Shows the drawing from the side and the race in perspective, and changes softly between the two. Where the view stands
/// still for too long, the race is lost.
/// </summary>
public class CameraManager : Component
{
    const float FollowSpeed = 10, LeastMove = 0.5f, FarAhead = 17;
    const int LevelsOfSky = 10;

    public static CameraManager instance;

    public Camera main;

    /// <summary>One for each ten levels.</summary>
    public List<Material> skyMats = new();

    /// <summary>Seconds that a change takes, and those without a move that lose the race.</summary>
    public float ProjectionChangeTime = 1, stopTime = 30;

    /// <summary>What the two views follow.</summary>
    [NotStored] public GameObject target, enemyTarget;

    /// <summary>A change of the projection is asked for.</summary>
    [NotStored] public bool ChangeProjection;

    GameObject mainCamera;
    Vector3 offset, enemyOffset, lastPos;
    bool _changing;
    float _currentT;

    public Camera[] skybox { get; private set; }
    public GameObject gameCamera { get; private set; }
    public GameObject drawCamera { get; private set; }
    public GameObject enemyCam { get; private set; }
    public GameObject drawPlane { get; private set; }
    public List<GameObject> Vcams { get; private set; }

    public bool stop { get; private set; }
    public float distance { get; private set; }
    public float stopTimer { get; private set; }

    static GameManager race => GameManager.instance;

    /// <summary>The view that the camera takes.</summary>
    public GameObject MainCamera
    {
        get => mainCamera;
        set
        {
            Choose(value);
            // Asks for a toggle, not for a certain projection, so assign only when the view really
            // changes.
            ChangeProjection |= Vcams.Contains(value);
        }
    }

    void Choose(GameObject view)
    {
        mainCamera = view;
        foreach (GameObject one in Vcams) one.SetActive(one == view);
    }

    public override void Awake()
    {
        instance = this;
        skybox = GetComponentsInChildren<Camera>(inactiveToo: true);
        enemyCam = transform.Find("Enemy Camera").gameObject;
        gameCamera = transform.Find("GameCamera").gameObject;
        drawCamera = transform.Find("DrawCamera").gameObject;
        drawPlane = transform.Find("Plane").gameObject;
        Vcams = [gameCamera, drawCamera];
        // Goes round the property, so that no change of projection is asked for at the start.
        Choose(drawCamera);
    }

    public override void Start()
    {
        // Levels 1 to 10 take sky 0 and level 11 takes (11 - 1) / 10 = 1, so skyMats needs an
        // entry for each ten levels in use.
        foreach (Camera one in skybox) one.sky = skyMats[(DrawBreakEnter.Instance.levelNum - 1) / LevelsOfSky];
        target = race.charactor.transform.Find("Chair/chair_Player").gameObject;
        enemyTarget = race.enemy.transform.Find("Chair/chair_Enemy").gameObject;
        // The distances come from how the scene is placed at this moment; moving a camera in the
        // template changes the view of the whole race.
        offset = gameCamera.transform.position - target.transform.position;
        enemyOffset = enemyCam.transform.position - enemyTarget.transform.position;
        UIGame.instance.enmeyIMG.gameObject.SetActive(false);
    }

    public override void Update()
    {
        if (!race.isDrawing && race.camMove)
        {
            // At 60 frames a second the view closes about a sixth of the gap per frame; a frame of
            // 0.1 s or longer closes it fully.
            float share = Maths.Clamp01(Clock.deltaTime * FollowSpeed);
            Follow(gameCamera, target, offset, share);
            Follow(enemyCam, enemyTarget, enemyOffset, share);
            LookForStall();
        }
        // The request is cleared either way, so one that comes during a running change is dropped.
        if (ChangeProjection && !_changing) (_changing, _currentT) = (true, 0);
        ChangeProjection = false;
        UIGame.instance.enmeyIMG.gameObject.SetActive(enemyCam.transform.position.z - gameCamera.transform.position.z > FarAhead);
    }

    static void Follow(GameObject view, GameObject target, Vector3 offset, float share) =>
        view.transform.position = Vector3.Lerp(view.transform.position, target.transform.position + offset, share);

    void LookForStall()
    {
        Vector3 now = gameCamera.transform.position;
        // Zero stands for "no place noted yet".
        if (lastPos == Vector3.zero) lastPos = now;
        distance = Vector3.Distance(now, lastPos);
        // Measured from the last noted place, not from the last frame, so slow driving adds up: at
        // 0.2 a frame, the third frame reaches 0.6 and restarts the timer.
        stop = distance <= LeastMove;
        if (!stop)
        {
            (lastPos, stopTimer) = (now, 0);
            return;
        }
        stopTimer += Clock.deltaTime;
        if (stopTimer < stopTime) return;
        if (!race.gameOver) Log.Info("超过30s没有移动");
        AudioManager.instance.Play("Fail");
        race.GameFailed();
    }

    public override void LateUpdate()
    {
        if (!_changing) return;
        _currentT += Clock.deltaTime / ProjectionChangeTime;
        if (_currentT >= 1)
        {
            _changing = false;
            // The flag flips only here, and the reset gives the matrix back to the camera's own
            // settings.
            main.orthographic = !main.orthographic;
            main.ResetProjectionMatrix();
            return;
        }
        bool wasFlat = main.orthographic;
        // Projection sets the camera's flag to compute each matrix, so the old value is saved
        // before and restored after.
        Matrix flat = Projection(true), deep = Projection(false);
        main.orthographic = wasFlat;
        // Both ways stay longer near the flat matrix: at half time the way to perspective has gone
        // 0.25, the way back already 0.71.
        main.projectionMatrix = wasFlat ? Blend(flat, deep, _currentT * _currentT) : Blend(deep, flat, MathF.Sqrt(_currentT));
    }

    Matrix Projection(bool orthographic)
    {
        main.orthographic = orthographic;
        main.ResetProjectionMatrix();
        return main.projectionMatrix;
    }

    static Matrix Blend(Matrix from, Matrix to, float share)
    {
        Matrix blend = default;
        for (int row = 0; row < 4; row++)
            for (int column = 0; column < 4; column++) blend[row, column] = Maths.Lerp(from[row, column], to[row, column], share);
        return blend;
    }
}
