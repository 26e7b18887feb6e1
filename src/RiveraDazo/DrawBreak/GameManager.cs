using System.Collections;

namespace DrawBreak;

/// <summary>Leads a race from the first stroke to the finish.</summary>
public class GameManager : Component
{
    public static GameManager instance;

    /// <summary>What each cart's axles are painted with.</summary>
    public Material charactorMat, enemyMat;

    /// <summary>Sits at the joints of the rival's frame.</summary>
    public Mesh carMesh;

    /// <summary>Fly where a joint breaks.</summary>
    public ParticleSystem splinters;

    /// <summary>The carts drive on wheel colliders.</summary>
    public bool carMode;

    /// <summary>The ink at the start.</summary>
    [NotStored] public int MaxCount;

    [NotStored] public bool camMove = true, isDrawing = true, isRunning, gameOver;

    /// <summary>A result was decided; the finish looks no more.</summary>
    [NotStored] public bool vecorty;

    /// <summary>The end was told, and whether it was a win.</summary>
    [NotStored] public bool isVictory, isVictory1;

    /// <summary>The pull that the joint of two drawn pieces bears.</summary>
    [NotStored] public float breakForce;

    int _carCount;
    Transform debrisArea, fxArea;
    GameObject lineruler;

    public PlayerCtrl charactor { get; private set; }
    public EnemyCtrl enemy { get; private set; }

    /// <summary>Where broken pieces and effects go.</summary>
    public Transform DebrisArea => debrisArea != null ? debrisArea : debrisArea = transform.Find("Debris Area");
    public Transform FxArea => fxArea != null ? fxArea : fxArea = transform.Find("FX Area");

    /// <summary>The ink that is left. A fast stroke may take more than there is.</summary>
    public int CarCount
    {
        get => _carCount;
        set
        {
            if (value < _carCount) AudioManager.instance.Play("Drawing");
            _carCount = value;
            UIGame.instance.areaInk.value = (float)value / MaxCount;
        }
    }

    /// <summary>Strokes join the seat to something: without its driver no cart can win.</summary>
    public bool hasCart => FingerGuide.lineP.GetValueOrDefault(charactor.chairPlayer.name) == 1 && FingerGuide.lineP.Values.Sum() > 1;

    static DrawBreakEnter entry => DrawBreakEnter.Instance;

    /// <summary>The first two levels show how to draw.</summary>
    static bool isGuided => entry.levelNum <= 2;

    public override void Awake()
    {
        Persist(gameObject);
        instance = this;
        StartTask(Lighting(entry.levelNum == 1 ? 0.3f : 0));
        Transform ruler = transform.Find("DemoGame/UI Game/LineRuler");
        if (ruler != null) (lineruler = ruler.gameObject).SetActive(true);
        charactor = transform.Find("DemoGame/Player Area/Player").GetComponent<PlayerCtrl>();
        enemy = transform.Find("DemoGame/Player Area/Enemy").GetComponent<EnemyCtrl>();

        UIGame screen = UIGame.instance;
        if (screen.btnHome != null) screen.btnHome.PointerClick.AddListener(Quit);
        foreach (UIButton button in screen.btnsRestart) button.PointerClick.AddListener(GameRestart);
        screen.btnRace.PointerClick.AddListener(Race);
        charactor.carMode = enemy.carMode = carMode;
        if (entry.levelNum != 0) InitData();
    }

    static IEnumerator Lighting(float delay)
    {
        yield return Wait.Seconds(delay);
        Surroundings.ambientKind = AmbientKind.Color;
        Surroundings.ambientLight = new Color(0.85f, 0.85f, 0.85f);
        Physics.solverIterations = 6;
    }

    public void InitData()
    {
        CSVDataLoader.CSVABData row = CSVDataLoader.Instance.CSVDataList[entry.levelNum - 1];
        charactor.maxSpeed = row.PlayerSpeed;
        enemy.maxSpeed = row.EnemySpeed;
        breakForce = row.BreakForce;
        MaxCount = _carCount = row.CarCount;
        Log.Info("CarCount " + MaxCount);
    }

    public override void Start()
    {
        CarCount = MaxCount;
        GameStart();
    }

    public void GameStart()
    {
        enemy.gameObject.SetActive(false);
        UIGame.instance.runTimer.gameObject.SetActive(false);
        isDrawing = true;
        if (isGuided) UIGame.instance.guide.Step_1();
        isRunning = false;
        AudioManager.instance.Play("StartDraw");
    }

    public void Race()
    {
        if (!hasCart)
        {
            // Nobody races without a cart: the dots ask for one.
            foreach (Transform place in charactor.axises) place.PunchScale(Vector3.one * 0.5f, 0.5f);
            return;
        }
        enemy.gameObject.SetActive(true);
        if (lineruler != null) lineruler.SetActive(false);
        UIGame screen = UIGame.instance;
        if (isGuided)
        {
            screen.guide.step = 3;
            screen.guide.Step_3();
        }
        screen.areaDrawLine.SetActive(false);
        screen.areaDrawLine.GetComponent<DrawLine>().StartRace();
        StartTask(Countdown());
    }

    IEnumerator Countdown()
    {
        yield return Wait.Seconds(0.1f);
        charactor.StartRace();
        enemy.StartRace();
        CameraManager cameras = CameraManager.instance;
        cameras.drawPlane.SetActive(false);
        cameras.MainCamera = cameras.gameCamera;
        isDrawing = false;
        AudioManager.instance.Play("Go");
        Label timer = UIGame.instance.runTimer;
        timer.gameObject.SetActive(true);
        foreach (string number in new[] { "3", "2", "1" })
        {
            timer.text = number;
            yield return Wait.Seconds(0.5f);
        }
        timer.text = "Go!";
        isRunning = !gameOver;
        yield return Wait.Seconds(1);
        timer.gameObject.SetActive(false);
    }

    public void GameSucceed()
    {
        if (isVictory) return;
        isVictory1 = true;
        End();
    }

    public void GameFailed()
    {
        if (isVictory) return;
        RemovePhyics();
        End();
    }

    void End()
    {
        isVictory = vecorty = gameOver = true;
        isRunning = false;
        UIGame.instance.pageGame.gameObject.SetActive(false);
        Measure();
        CallLater(nameof(StopCamera), 1);
        entry.End(isVictory1);
    }

    /// <summary>For the card at the end: metres of the way.</summary>
    void Measure()
    {
        entry.goal = (int)GetComponentInChildren<FinishLine>().transform.position.z;
        entry.reached = isVictory1 ? entry.goal : Math.Clamp((int)charactor.chairPlayer.position.z, 0, entry.goal - 1);
    }

    /// <summary>The player's cart stays as it stands.</summary>
    public void RemovePhyics()
    {
        foreach (Body body in charactor.GetComponentsInChildren<Body>()) body.freeze = Freeze.All;
    }

    public void ShowBreak(Vector3 place)
    {
        AudioManager.instance.Play("Break");
        splinters.transform.position = place;
        splinters.Emit(8);
    }

    public void StopCamera() => camMove = false;

    public void Quit() => entry.Close();

    public void GameRestart()
    {
        isRunning = false;
        entry.Reset();
    }

    public void GameNext() => entry.NextLevel();

    /// <summary>Kept: the carts stand for good, also after <see cref="GameResume"/>.</summary>
    public void GamePause()
    {
        Log.Info("Pause");
        isRunning = false;
        entry.Pause();
    }

    public void GameResume()
    {
        isRunning = false;
        entry.Resume();
    }
}
