using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.Targets;

namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>
/// The board: cells, items and covers in flat arrays, row by row from the top. An item that covers several cells stands in each of
/// their slots.
/// </summary>
public partial class Field : Component
{
    public static Field Instance;

    public Vector2Int size;
    public Square[] squares = [];
    public Item[] items = [];
    public OverlapItem[] overlapItems = [];

    /// <summary>The board's middle lies here.</summary>
    public Transform fieldPivot;
    public GameObject squarePrefab;

    /// <summary>A mask: blocks that are still above the board are not seen.</summary>
    public Transform window;

    /// <summary>Known once <see cref="GetCenter"/> was asked.</summary>
    public Rect worldRect;

    /// <summary>Of a cell.</summary>
    public Vector2 sqSize;

    /// <summary>How fast each column falls, and what keeps it from falling.</summary>
    public float[] speedColumns = [];
    public GameObject[] blockColumn = [];
    public Vector2Int[] around = [new(-1, 0), new(1, 0), new(0, -1), new(0, 1)];
    public Level level;
    public List<TargetSprite> targets = new();
    public bool ai;
    public CameraHandler cameraHandler;
    RunningTask aiCoroutine;

    static LevelManager manager => LevelManager.Instance;

    public override void Awake() => Instance = this;

    public override void OnEnable()
    {
        // Tasks end when the game is put aside, and blocks hang where they were.
        if (level == null) return;
        foreach (Item item in items.WhereNotNull().Distinct()) item.transform.position = Square.GetWorldPosition(GetSquare(item.pos), item);
        Watch();
    }

    public override void Update()
    {
        if (!manager.levelLoaded) return;
        CheckMatches(2);
        manager.CheckMovesAndTargets();
    }

    public bool IsInsideField(Vector2Int pos) => pos.x >= 0 && pos.x < size.x && pos.y >= 0 && pos.y < size.y;
    public Item GetItem(int x, int y) => GetItem(new Vector2Int(x, y));
    public Item GetItem(Vector2Int pos) => IsInsideField(pos) ? items[pos.y * size.x + pos.x] : null;
    public Square GetSquare(Vector2Int pos) => IsInsideField(pos) ? squares[pos.y * size.x + pos.x] : null;

    /// <param name="x">Column.</param>
    /// <param name="y">Row.</param>
    /// <param name="notNull">The nearest cell, where there is none.</param>
    public Square GetSquare(int x, int y, bool notNull) =>
        GetSquare(notNull ? new Vector2Int(Math.Clamp(x, 0, size.x - 1), Math.Clamp(y, 0, size.y - 1)) : new Vector2Int(x, y));

    public int GetIndex(Item item) => item.pos.y * size.x + item.pos.x;
    public Vector2Int GetPosition(Item item, int index) => new(index % size.x, index / size.x);
    public Vector3 GetWorldPosition(Vector2Int pos) => GetSquare(pos).GetWorldPosition();
    public Vector3 SetSquarePosition(int x, int y, Vector2 squareSize) => new(squareSize.x * (x - size.x / 2f), squareSize.y * (size.y / 2f - y), 0);

    /// <summary>Around all cells.</summary>
    public Rect GetWorldRect()
    {
        float pitch = sqSize.y - squares[0].offsetBase;
        Vector3[] places = squares.Select(square => square.GetWorldPosition()).ToArray();
        return Rect.MinMax(places.Min(p => p.x) - sqSize.x / 2, places.Min(p => p.y) - pitch / 2, places.Max(p => p.x) + sqSize.x / 2, places.Max(p => p.y) + pitch / 2);
    }

    public Vector2 GetCenter()
    {
        worldRect = GetWorldRect();
        return worldRect.center;
    }

    /// <summary>Writes an item, or none, into the slots of some cells.</summary>
    /// <param name="item">Null empties them.</param>
    /// <param name="x">The first column.</param>
    /// <param name="y">The first row.</param>
    /// <param name="itemSize">Columns and rows.</param>
    /// <param name="destroyItems">What an item finds there goes back to the pool.</param>
    public void FillItemsArray(Item item, int x, int y, Vector2Int itemSize, bool destroyItems)
    {
        for (int row = y; row < y + itemSize.y; row++)
            for (int column = x; column < x + itemSize.x; column++)
            {
                if (!IsInsideField(new Vector2Int(column, row))) continue;
                ref Item slot = ref items[row * size.x + column];
                Item found = slot;
                slot = item;
                if (destroyItems && item != null && found != null && found != item) found.PutBackIntoPool(0);
            }
    }

    public void DeleteItem(Item item)
    {
        // The slot may have a new item already.
        if (GetItem(item.pos) == item) items[GetIndex(item)] = null;
    }

    public GameObject GetPooledObject(string name) => Pool.ObjectPooler.Instance.GetPooledObject(name, this, true, false);

    /// <summary>The square of slots around a cell, that cell included. Empty ones are null.</summary>
    public Item[] GetItemsAround(Vector2Int pos, int radius)
    {
        var found = new List<Item>();
        for (int y = pos.y - radius; y <= pos.y + radius; y++)
            for (int x = pos.x - radius; x <= pos.x + radius; x++)
                if (IsInsideField(new Vector2Int(x, y))) found.Add(GetItem(x, y));
        return found.ToArray();
    }

    /// <summary>Colours that are frequent around an item, the most frequent first. At least two of the level's stay free.</summary>
    public int[] GetExceptColors(Item item) =>
        GetItemsAround(item.pos, 2).WhereNotNull().GroupBy(near => near.Color).Where(same => same.Count() > 1).OrderByDescending(same => same.Count())
            .Select(same => same.Key).Take(Math.Max(0, manager.maxColors - 2)).ToArray();
}
