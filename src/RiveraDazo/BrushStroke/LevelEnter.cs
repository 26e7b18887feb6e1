using System.Globalization;

namespace BrushStrokeEnter;

/// <summary>
/// The board: shows the cells, and slides the brush where the player swipes. Going on to the next level is the client's, and a swipe
/// counts as soon as it is long enough, so neither that nor the end of a drag has an operation here.
/// </summary>
public partial class LevelEnter : Component
{
    public enum Dir { None, Left, Up, Down, Right }

    const int None = 0, iMoveCell = 1, iPlayerCell = 2, iZuDangCell = 3;
    const int MAX_CELL = 8, MAX_CELL_HEIGHT = 8, MIN_MOVE = 5;
    public const int UI_Cell = 90;
    const float Ani_Speed = 0.08f, Max_Move_Speed = 0.2f, pix = 1.42f, playerPix = 1;

    /// <summary>Seconds of rest after which a hand shows how to go on: to a new player, and to one who thinks for long.</summary>
    const float Patience = 0.7f, LongThought = 15;
    const int uiPosStart = -315, uiPosStartY = 315;

    /// <summary>The room that a board fills, between the task and the pots of paint.</summary>
    const float Wide = 750, High = 800;

    /// <summary>Behind the board, a colour for each level.</summary>
    static readonly string[] grounds = ["teal", "sky", "violet", "green", "blue", "purple"];

    static readonly int[] movedLevels = [19, 31, 32, 46, 47, 50];

    float fStartX, fStartY;

    /// <summary>A drag is under way and has not become a swipe.</summary>
    bool bMove;
    Dir curDir, selectDir;
    Rectangle panel, mPlayer;

    /// <summary>All that stands on the panel, and the light behind it.</summary>
    Rectangle board, light;

    /// <summary>They stand below the board.</summary>
    Transform pots;

    /// <summary>The middle of the cells on the board, and by how much they grow to fill the picture.</summary>
    Vector2 middle;
    float fit = 1;

    /// <summary>The picture behind all, and the light from above on it.</summary>
    Image ground, glow;

    /// <summary>On the first boards with a wrong way, a hand leads back from it at once.</summary>
    bool isBackTaught => iLevel is 2 or 3;

    /// <summary>A hand that shows a swipe, and what is copied for it.</summary>
    GameObject way, wayTemplate;

    /// <summary>When the brush came to rest.</summary>
    float rested;

    /// <summary>The hand takes slides back, and shows the next one at once where a way on is found.</summary>
    bool isLedBack;
    Tween answer, beat;
    Label task;
    Image uiCellImage, uiZuDangCellImage, mPlayerImg, blot;
    ClipPlayer playerAnimation;
    int iPlayerX, iPlayerY, iLevel;
    readonly List<Image> mImages = new();
    readonly Dictionary<int, ZuDang> mZuDang = new();
    readonly int[] maps = new int[MAX_CELL * MAX_CELL_HEIGHT];
    readonly Stack<BrushNode> mStackNode = new();

    /// <summary>Blocks broken while no slide stood.</summary>
    readonly List<int> mNodeZuDang = new();
    bool IsWin;
    Dictionary<string, SoundSource> sources;

    /// <summary>Seconds for so many cells.</summary>
    public static float SlideTime(int cells) => Math.Min(cells * Ani_Speed, Max_Move_Speed);

    public override void Awake()
    {
        panel = (Rectangle)transform.Find("Canvas/panel");
        light = (Rectangle)panel.Find("light");
        board = (Rectangle)panel.Find("board");
        uiCellImage = board.Find("cell").GetComponent<Image>();
        uiZuDangCellImage = board.Find("zudang").GetComponent<Image>();
        mPlayer = (Rectangle)board.Find("playercell");
        mPlayerImg = mPlayer.Find("playercell").GetComponent<Image>();
        playerAnimation = mPlayer.GetComponent<ClipPlayer>();
        wayTemplate = board.Find("way").gameObject;
        task = transform.Find("Canvas/task").GetComponent<Label>();
        blot = board.Find("blot").GetComponent<Image>();
        uiCellImage.gameObject.SetActive(false);
        uiZuDangCellImage.gameObject.SetActive(false);
        ground = transform.Find("Canvas/bg").GetComponent<Image>();
        glow = transform.Find("Canvas/light").GetComponent<Image>();
        ListenToSwipes(ground.gameObject);
        PreparePots();
        sources = transform.Find("Canvas/Sound").GetComponentsInChildren<SoundSource>().ToDictionary(s => s.name);
    }

    EventTriggerListener ListenToSwipes(GameObject touchable)
    {
        EventTriggerListener touched = EventTriggerListener.Get(touchable);
        touched.onDown = _ => Answer();
        touched.onBeginDrag = OnScreenDragBegin;
        touched.onDrag = OnDragScreen;
        touched.onDrag += WatchTurn;
        return touched;
    }

    public void Init(int levelId, string[] btnNames, string mapStr)
    {
        iLevel = levelId;
        string[] cells = mapStr.Split(',');
        for (int i = 0; i < maps.Length; i++) maps[i] = int.Parse(cells[i], CultureInfo.InvariantCulture);
        Build();
    }

    void Clear()
    {
        // A slide or a win on the board before must not reach the new one.
        Tweens.Stop(gameObject);
        Tweens.Stop(mPlayer.gameObject);
        panel.localScale = Vector3.one;
        light.gameObject.SetActive(false);
        ShowWayOut(false);
        EmptyJar();
        foreach (Image image in mImages) Destroy(image.gameObject);
        foreach (ZuDang block in mZuDang.Values) Destroy(block.img.gameObject);
        foreach (BrushNode node in mStackNode) node.Destory();
        mImages.Clear();
        mZuDang.Clear();
        mStackNode.Clear();
        mNodeZuDang.Clear();
        IsWin = bMove = isLedBack = false;
        task.text = BrushStrokeEnter.Instance.task;
        curDir = Dir.None;
    }

    static Vector2 Place(int x, int y) => new(uiPosStart + UI_Cell * x, uiPosStartY - UI_Cell * y);

    Image Add(Image template, int x, int y, string sprite, float pixels)
    {
        Image made = Copy(template, board);
        made.gameObject.SetActive(true);
        made.rectangle.anchoredPosition = Place(x, y);
        made.pixelsPerUnitMultiplier = pixels;
        made.sprite = BrushStrokeEnter.Instance.GetSprite(sprite);
        return made;
    }

    void Build()
    {
        Clear();
        allCells = maps.Count(cell => cell is iMoveCell or iZuDangCell);
        ground.color = Palette.Get(grounds[(iLevel - 1) % grounds.Length]);
        glow.color = Color.Lerp(ground.color, Color.white, 0.62f);
        for (int x = 0; x < MAX_CELL; x++)
            for (int y = 0; y < MAX_CELL_HEIGHT; y++)
            {
                int cell = GetNum(x, y);
                if (cell == None) continue;
                mImages.Add(Add(uiCellImage, x, y, CellSprite(x, y), pix));
                if (cell == iPlayerCell)
                {
                    (iPlayerX, iPlayerY) = (x, y);
                    mPlayer.anchoredPosition = Place(x, y);
                }
            }
        Rect extent = Extent();
        panel.anchoredPosition = movedLevels.Contains(iLevel) ? new Vector2(-70, 0) : -extent.center;
        middle = extent.center;
        fit = Math.Min((Wide - 2 * Math.Abs(panel.anchoredPosition.x + middle.x)) / extent.width, High / extent.height);
        light.anchoredPosition = extent.center;
        light.sizeDelta = Vector2.one * Math.Max(extent.width, extent.height) * fit;
        // After all cells, so that none covers a block.
        for (int i = 0; i < maps.Length; i++)
            if (maps[i] == iZuDangCell) mZuDang[i] = new ZuDang(Add(uiZuDangCellImage, i % MAX_CELL, i / MAX_CELL, "zudang", pix));
        Play("stagestart");
        mPlayer.SetAsLastSibling();
        // The first board, and the first with a block, show their first swipe at once.
        rested = iLevel is 1 or 4 ? float.NegativeInfinity : Clock.time;
    }

    /// <summary>Of the board that is there; the map around it may be empty.</summary>
    Rect Extent()
    {
        int[] cells = Enumerable.Range(0, maps.Length).Where(i => maps[i] != None).ToArray();
        int left = cells.Min(i => i % MAX_CELL), right = cells.Max(i => i % MAX_CELL), top = cells.Min(i => i / MAX_CELL), bottom = cells.Max(i => i / MAX_CELL);
        Vector2 low = Place(left, bottom) - Vector2.one * (UI_Cell / 2f), high = Place(right, top) + Vector2.one * (UI_Cell / 2f);
        return new Rect(low.x, low.y, high.x - low.x, high.y - low.y);
    }

    public override void Update() { if (!IsWin && way == null && Clock.time - rested > (iLevel == 1 || isLedBack ? Patience : LongThought)) ShowWayOn(); }

    /// <summary>The panel leaps towards the player in the end. On it only the light does: the cells would leave the picture.</summary>
    public override void LateUpdate()
    {
        const float Share = 0.12f;
        float leap = panel.localScale.x, scale = fit * (1 + (leap - 1) * Share) / leap;
        board.localScale = Vector3.one * scale;
        board.anchoredPosition = middle * (1 / leap - scale);
    }

    bool IsOut(int x, int y) => x < 0 || x >= MAX_CELL || y < 0 || y >= MAX_CELL_HEIGHT;

    /// <summary>Cells are round where the board ends.</summary>
    string CellSprite(int x, int y)
    {
        bool Ends(int i, int j) => IsOut(i, j) || GetNum(i, j) == None;
        int edges = (Ends(x - 1, y) ? GetDirToInt(Dir.Left) : 0) | (Ends(x + 1, y) ? GetDirToInt(Dir.Right) : 0) |
            (Ends(x, y - 1) ? GetDirToInt(Dir.Up) : 0) | (Ends(x, y + 1) ? GetDirToInt(Dir.Down) : 0);
        return edges switch
        {
            10 => "cell_2_ld", 24 => "cell_2_rd", 20 => "cell_2_ru", 6 => "cell_2_lu",
            14 => "cell_2_ldu", 28 => "cell_2_rdu", 26 => "cell_2_lrd", 22 => "cell_2_lru", _ => "cell_2_w",
        };
    }

    public static int GetDirToInt(Dir dir) => dir == Dir.None ? 0 : 1 << (int)dir;
    public int GetIndexToMap(int x, int y) => x + MAX_CELL * y;
    public int GetNum(int x, int y) => maps[GetIndexToMap(x, y)];
    public void SetNum(int x, int y, int value) => maps[GetIndexToMap(x, y)] = value;
    public void SetNum(int index, int value) => maps[index] = value;
    public void SetSelectDir(Dir dir) => selectDir = dir;
    public void OnClickResetLevel() => BrushStrokeEnter.Instance.Reset();

    void Play(string sound) { if (sources.TryGetValue(sound, out SoundSource source)) source.Play(); }
}
