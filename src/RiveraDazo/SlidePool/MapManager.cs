namespace SlidePoolEnter;

/// <summary>The deck as cells, and the rule: who is hit takes up the slide, as stones on ice do.</summary>
public partial class MapManager : Component
{
    public const float spacingX = 1, spacingY = 1;

    public static MapManager instance;

    /// <summary>The workbook.</summary>
    public TextAsset levelData;

    [NotStored] public MapController mapController;

    /// <summary>Codes of <see cref="Cell"/>, row by row from the top.</summary>
    [NotStored] public List<List<int>> gamedata;

    /// <summary>Waits until the last fall was seen.</summary>
    [NotStored] public RunningTask endCoroutine;

    /// <summary>Still on the deck.</summary>
    [NotStored] public int EnemyNum;

    /// <summary>Still moving.</summary>
    [NotStored] public int moveNodeNum;

    /// <summary>Seconds until the next one starts, and what the one who slides now adds to them.</summary>
    [NotStored] public float delaytime, adddelaytime;

    public override void Awake()
    {
        instance = this;
        SlidePoolEnter.Instance.closeEvent.AddListener(OnClose);
    }

    public void SetMapController(MapController builder)
    {
        mapController = builder;
        SetMap(SlidePoolEnter.Instance.levelId - 1);
    }

    /// <param name="level">From 0.</param>
    public bool HasLevel(int level) => level >= 0 && level < LevelSheet.Count(levelData.text);

    public void SetMap(int level)
    {
        gamedata = LevelSheet.Read(levelData.text, level);
        mapController.SetMapNode(gamedata, spacingX, spacingY);
        EnemyNum = GameManager.instance.enemyControllers.Count;
    }

    public EnemyController FindEnemy(int x, int y) => GameManager.instance.enemyControllers.Find(e => !e.isdead && e.mapx == x && e.mapy == y);

    public void OnClose() => StopTask(endCoroutine);

    public void ReadyToShoot() => GameManager.instance.playerController.Reset();

    Vector3 PlaceOf(int x, int y) => mapController.mapNodeList[x][y].position;

    /// <summary>Beyond the sheet there is a wall.</summary>
    Cell At(int x, int y) => x >= 0 && x < gamedata.Count && y >= 0 && y < gamedata[x].Count ? (Cell)gamedata[x][y] : Cell.Wall;
}
