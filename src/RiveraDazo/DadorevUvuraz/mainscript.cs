using System.Collections;

namespace DadorevUvurazEnter;

/// <summary>What one level keeps: the shot, the score, stars, and whether it is won or lost.</summary>
public partial class mainscript : Component
{
    public static mainscript Instance;

    public static int score, stage = 1;

    /// <summary>Input is ignored.</summary>
    public static bool StopControl;

    /// <summary>Where the last shot stopped.</summary>
    public static Vector3 lastBall;

    public int currentLevel, stageTemp = 1;
    public float waitTime, dropDownTime;
    public int noSound;
    public bool gameOver;

    /// <summary>Shown now and then, to remind of the two waiting bubbles that can be swapped.</summary>
    public GameObject arrows;
    public GameObject[] starsObject;
    public int stars;

    /// <summary>From a shot until the field stands again.</summary>
    public bool isShooting;

    /// <summary>Bubbles that were shot and have not yet shown what they pop.</summary>
    internal int shots;

    /// <summary>A shot that the pause has met still has to show what it frees, and a field that comes into sight has to stand.</summary>
    internal GameState afterPause => isShooting ? GameState.BlockedGame : creatorBall.levelMoving ? GameState.WaitForPopup : GameState.Playing;

    /// <summary>Something still pops.</summary>
    public bool block;
    public bool blockCheckStarted;
    public List<Ball> destroyingBalls = new();
    public creatorBall creatorBall;
    public GameObject[] boosts, locksBoosts;

    // What the aim foretells, for each of its three lines.
    public Ball[] BallOnLine;
    public bool[] touchTheBorder;
    public Vector2[] collidingPoints;

    /// <summary>The free cell below the top that the line reaches.</summary>
    public Square[] reverseMesh;

    /// <summary>In the catapult.</summary>
    public Ball lauchingBall;

    /// <summary>In flight. The second is forgotten as soon as the next shot may follow.</summary>
    public Ball newBall, newBall2;
    public Ball latestLaunchedBall, checkBall;

    /// <summary>Below this height nobody aims.</summary>
    public float lowerLineAngle = -2.5f;
    public float bottomBorder = -6, topBorder = 9, leftBorder = -3.55f, rightBorder = 3.55f, gameOverBorder = -2.5f;

    /// <summary>Holds the bubbles of the field.</summary>
    public Transform Balls;
    public readonly HashSet<Ball> animTable = new();
    public Transform TopBorder;
    public Square boxCatapult, boxSecond, boxFirst;

    static GameState status { get => GameEvent.Instance.GameStatus; set => GameEvent.Instance.GameStatus = value; }

    public override void Awake()
    {
        Instance = this;
        (BallOnLine, touchTheBorder, collidingPoints, reverseMesh) = (new Ball[3], new bool[3], new Vector2[3], new Square[3]);
        LevelCounter.Count();
        if (InitScript.Instance == null) gameObject.AddComponent<InitScript>();
        currentLevel = Preferences.GetInt("OpenLevel", 1);
        stage = 1;
        StopControl = Square.waitForAnim = false;
        animTable.Clear();
        SoundBase.Instance.Hear(Preferences.GetInt("Sound") != 0);
        creatorBall = GameObject.Find("Creator").GetComponent<creatorBall>();
        StartTask(ShowArrows());
    }

    IEnumerator ShowArrows()
    {
        for (;;)
        {
            yield return Wait.Until(() => status == GameState.Playing);
            arrows.SetActive(true);
            yield return Wait.Seconds(3);
            arrows.SetActive(false);
            yield return Wait.Seconds(30);
        }
    }

    public override void Start()
    {
        stageTemp = 1;
        waitTime = Clock.time + Chance.Range(5f, 10f);
        score = 0;
        noSound = Preferences.GetInt("noSound");
        // The client may pause as soon as the level is there.
        if (status != GameState.Pause) status = GameState.WaitForPopup;
        Ball.OnDestroyed += BlockGame;
        Preferences.SetInt("Won", 0);
    }

    public override void OnDestroy()
    {
        Ball.OnDestroyed -= BlockGame;
        // The whole field would stay in memory.
        Instance = null;
    }

    public override void Update()
    {
        GetComponent<SoundSource>().volume = noSound != 0 ? 0 : 1;
        if (LevelData.targetManager?.target is null) return;
        if (LevelData.GetTarget() != TargetType.Round && LevelData.CheckTargetComplete() && status is GameState.Playing or GameState.BlockedGame) status = GameState.WinProccess;
        if (ProgressBarScript.Instance != null) ProgressBarScript.Instance.UpdateDisplay((float)score / LevelData.star3);
        CountStars();
        if (status == GameState.Playing && !block && LevelData.LimitAmount <= 0 && newBall == null && !LevelData.CheckTargetComplete()) status = GameState.OutOfMoves;
        if (Host.current.options.developer) TestKeys();
    }

    void CountStars()
    {
        int reached = score >= LevelData.star3 ? 3 : score >= LevelData.star2 ? 2 : score >= LevelData.star1 ? 1 : 0;
        stars = Math.Max(stars, reached);
        for (int i = 0; i < starsObject.Length; i++) starsObject[i].SetActive(i < stars);
    }

    void TestKeys()
    {
        if (Input.GetKeyDown(Key.W)) status = GameState.WinProccess;
        if (Input.GetKeyDown(Key.L)) LevelData.LimitAmount = 0;
        if (Input.GetKeyDown(Key.D)) destroyAllballs();
        if (Input.GetKeyDown(Key.M)) LevelData.LimitAmount = 1;
    }

    public void destroyAllballs()
    {
        foreach (Ball ball in creatorBall.Meshes.GetComponentsInChildren<Ball>()) ball.destroy(true);
    }

    /// <summary>A bubble has popped.</summary>
    public void BlockGame(ItemColor color)
    {
        block = true;
        // Also for a lone bubble that falls into a pot: else nothing would ever end the block, and no level be lost.
        if (!blockCheckStarted) StartTask(GameBlocker());
    }

    /// <summary>It does not touch the status: the end of a shot gives it back, and a pause or a win must last.</summary>
    IEnumerator GameBlocker()
    {
        blockCheckStarted = true;
        while (destroyingBalls.Exists(b => b != null && !b.Destroyed) || creatorBall.levelMoving || status == GameState.BlockedGame) yield return null;
        blockCheckStarted = false;
        destroyingBalls.Clear();
        block = false;
    }

    public int getGameScore() => score > LevelData.star3 ? 100 : (int)((float)score / LevelData.star3 * 100);
}
