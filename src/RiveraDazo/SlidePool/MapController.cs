namespace SlidePoolEnter;

/// <summary>Builds the deck of a sheet: a place for each cell, walls, slides and people.</summary>
public partial class MapController : Component
{
    const int Up = 0, Down = 1, Left = 2, Right = 3, LevelsOfTheme = 16;

    /// <summary>Post, straight piece to the left neighbour's middle, and corner from the left to the lower one.</summary>
    public GameObject[] WallPList = [];

    /// <summary>For the codes 5, 6 and 7.</summary>
    public GameObject[] SlideList = [];

    /// <summary>Surroundings; one of them shows. (The name is fixed: templates use it.)</summary>
    public GameObject[] sceses = [];

    public GameObject PlayerP, EnemyP;

    /// <summary>Where the cells are, by row and cell.</summary>
    [NotStored] public List<List<Transform>> mapNodeList = new();

    public override void Start()
    {
        MapManager.instance.SetMapController(this);
        int theme = (SlidePoolEnter.Instance.levelId - 1) / LevelsOfTheme;
        sceses[theme is 1 or 2 ? theme : 0].SetActive(true);
    }

    public void SetMapNode(List<List<int>> grid, float spacingX, float spacingY)
    {
        foreach ((int x, List<int> row) in grid.Index())
        {
            mapNodeList.Add(new());
            for (int y = 0; y < row.Count; y++)
            {
                Transform node = new GameObject("node" + (x * row.Count + y)).transform;
                node.SetParent(transform);
                node.position = new Vector3(y * spacingX - row.Count * spacingX * 0.5f, 0, grid.Count * spacingY * 0.5f - x * spacingY);
                mapNodeList[x].Add(node);
                Fill(grid, x, y, node);
            }
        }
        foreach (WallPiece piece in new WallPlan(grid).pieces)
            Copy(WallPList[piece.model], mapNodeList[piece.x][piece.y].position + piece.offset, Rotation.Euler(0, piece.turn, 0), transform);
        DressPeople();
    }

    void Fill(List<List<int>> grid, int x, int y, Transform node)
    {
        switch ((Cell)grid[x][y])
        {
            case Cell.Enemy:
                var enemy = Stand<EnemyController>(EnemyP, node);
                enemy.SetMapPos(x, y);
                enemy.SetId(GameManager.instance.enemyControllers.Count);
                GameManager.instance.enemyControllers.Add(enemy);
                break;
            case Cell.Player:
                var player = Stand<PlayerController>(PlayerP, node);
                player.SetMapPos(x, y);
                GameManager.instance.playerController = player;
                break;
            case >= Cell.FirstSlide and <= Cell.LastSlide:
                Copy(SlideList[grid[x][y] - (int)Cell.FirstSlide], node.position, Rotation.Euler(0, GetSlideRotateY(grid, x, y), 0), node);
                grid[x][y] = (int)Cell.Edge;
                break;
        }
    }

    T Stand<T>(GameObject template, Transform node) where T : Component => Copy(template, node.position, Rotation.Euler(0, 180, 0), transform).GetComponent<T>();

    /// <summary>No enemy looks like the player, and one of them is a girl.</summary>
    static void DressPeople()
    {
        int own = Chance.Range(0, 6);
        GameManager.instance.playerController.ChangeFace(own);
        List<EnemyController> enemies = GameManager.instance.enemyControllers;
        EnemyController girl = enemies[Chance.Range(0, enemies.Count)];
        girl.ChangeGirl();
        foreach (EnemyController enemy in enemies)
            if (enemy != girl) enemy.ChangeFace(GetRandomIndex(own));
    }

    public static int GetRandomIndex(int invalidIndex) => Chance.Range(1, 6) is var index && index == invalidIndex ? 0 : index;

    /// <summary>How a piece that points to the left is turned to point elsewhere.</summary>
    public static float GetRotateY(int direction)
    {
        switch (direction)
        {
            case Up: return 90;
            case Down: return 270;
            case Left: return 0;
            case Right: return 180;
        }
        Log.Error("方向错误");
        return 0;
    }

    /// <summary>A slide leads away from the deck.</summary>
    public static float GetSlideRotateY(List<List<int>> grid, int row, int cell) =>
        GetRotateY(row == 0 ? Down : cell == 0 ? Right : row == grid.Count - 1 ? Up : Left);

    /// <summary>The wall next to this one.</summary>
    /// <param name="connections">By row and cell: its own record first, then those that a piece joins to it.</param>
    /// <param name="record">This wall.</param>
    /// <param name="direction">0 up, 1 down, 2 left, 3 right.</param>
    public static InfoData GetInfo(List<InfoData>[][] connections, InfoData record, int direction)
    {
        switch (direction)
        {
            case Up: return connections[record.x - 1][record.y][0];
            case Down: return connections[record.x + 1][record.y][0];
            case Left: return connections[record.x][record.y - 1][0];
            case Right: return connections[record.x][record.y + 1][0];
        }
        Log.Error("InfoData为空");
        return default;
    }

    /// <summary>A wall and where it has neighbours.</summary>
    public readonly record struct InfoData(int x, int y, List<int> infolist);
}
