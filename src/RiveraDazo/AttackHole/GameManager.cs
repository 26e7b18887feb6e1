namespace AttackHole;

/// <summary>Where the parts of the game find each other. Each writes itself here when it is made, so the newest game counts.</summary>
public class GameManager
{
    static GameManager _instance;

    /// <summary>Pixels, when this was made.</summary>
    public Vector2 vecScreen = new(Screen.width, Screen.height);

    public Canvasmanager canvasmanager;
    public LevelManager levelManager;
    public PlayerMove playerMove;
    public Weapons weapons;
    public CountDown countDown;
    public CameraChange cameraChange;
    public BlackHole blackHole;
    public Ring ring;
    public GetScore getScore;
    public Monster monster;
    public Heaps heaps;
    public Throweapon throweapon;
    public LevelProgress levelProgress;
    public LightPlus lightPlus;
    public GetDown getDown;

    /// <summary>The hole.</summary>
    public Transform transPlayer;

    public int levelNum = 1;
    public bool OnMove;

    /// <summary>Level 1 has not shown yet that the hole grows.</summary>
    public bool isFirstLevelUp = true;

    /// <summary>Since the view last widened.</summary>
    public int levelUpNum;

    /// <summary>Nothing to throw was swallowed.</summary>
    public bool noBullet = true;

    public GameManager() => Host.ended += Forget;

    public static GameManager Getinstance => _instance ??= new GameManager();

    static void Forget() => _instance = null;

    public void StarGame() => OnMove = true;
}
