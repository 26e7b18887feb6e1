/*
 * Makes the grid of cells and the bubbles in it, and answers questions about which cells lie
 * where. Start loads the level, makes the cells, fills them from the map and then binds each
 * bubble to its cell, and each step needs the one before. The list squares is shared by all the
 * lookups and is kept row by row, so a cell's index is its column plus columns times its row.
 * Bubbles to be shot come from the same createBall, but hang outside the field.
 */
using RiveraDazo.Kits;

namespace DadorevUvurazEnter;

/// <summary>Builds the field: offset rows of cells below the top, and the level's bubbles in them.</summary>
public partial class creatorBall : OnlyPart<creatorBall>
{
    public const int columns = LevelData.Columns, rows = LevelData.Rows;
    const float Across = 0.67f, Down = 0.58f;

    /// <summary>The template of a bubble, and of a cell.</summary>
    public GameObject ball_hd, ball_ld, thePrefab;
    public GameObject ball;

    /// <summary>Of the cells that were made.</summary>
    public int lastRow;
    public float offsetStep = 0.33f;

    /// <summary>All bubbles of the field are its children.</summary>
    public GameObject Meshes;

    /// <summary>Row by row.</summary>
    [NonSerialized] public List<Square> squares = new();
    public int[] map;
    public int maxCols, maxRows;

    /// <summary>The field moves up or down.</summary>
    public bool levelMoving;

    /// <summary>
    /// Parent of the cells; moving it moves the field.
    /// </summary>
    Transform cells;

    static GameState status { get => GameEvent.Instance.GameStatus; set => GameEvent.Instance.GameStatus = value; }
    static List<ItemKind> items => LevelEditorBase.THIS.items;

    public override void Start()
    {
        Log.Info("creatorBall  Start ");
        ball = ball_hd;
        Meshes = GameObject.Find("-Ball");
        cells = GameObject.Find("-Meshes").transform;
        try
        {
            // The level hands its size back through this callback. GetSquare clamps by maxRows and
            // maxCols, so nothing may look up a cell earlier.
            LevelData.LoadLevel((rows, cols) => (maxRows, maxCols) = (rows, cols));
        }
        catch (Exception wrong) when (wrong is FormatException or OverflowException or ArgumentException or IndexOutOfRangeException or NullReferenceException)
        {
            Log.Error("Level " + mainscript.Instance.currentLevel + " cannot be read: " + wrong.Message);
            DadorevUvurazEnter.Instance.Finish(0, false);
            // No cells exist after this return, so lookups in squares would fail.
            return;
        }
        map = LevelData.map;
        if (LevelData.GetTarget() == TargetType.Round) HangInTheMiddle();
        else
        {
            // Set here as well, because the task waits a moment before it sets it.
            levelMoving = true;
            StartTask(MoveUpDownCor(true));
        }
        createMesh();
        FillField();
        mainscript.Instance.connectNearBallsGlobal();
        // Every bubble was made at its cell's position, so a small radius is enough.
        BindBalls(0.2f, overwrite: true);
    }

    /// <summary>A round field turns around its middle, without a top.</summary>
    void HangInTheMiddle()
    {
        Transform top = mainscript.Instance.TopBorder;
        top.SetParent(DadorevUvurazEnter.Instance.levelRoot);
        foreach (SpriteRenderer sprite in top.GetComponentsInChildren<SpriteRenderer>()) sprite.enabled = false;
        cells.Translate(0, 3, 0);
        cells.gameObject.AddComponent<LockLevelRounded>();
        status = GameState.PrePlayBanner;
    }

    void createMesh()
    {
        // Makes one row more than the map has.
        for (int row = 0; row <= rows; row++) AddRow(row);
        OffGridColliders();
    }

    void AddRow(int row)
    {
        // Odd rows stand about half a cell to the right.
        float offset = row % 2 == 0 ? 0 : offsetStep;
        Vector3 place = transform.position;
        for (int column = 0; column < columns; column++)
        {
            GameObject cell = Copy(thePrefab, place, transform.rotation, cells);
            cell.transform.localScale = new Vector3(Across, Down, 1);
            // This replaces the place given to Copy. Row 3, column 2 lies 0.33 + 1.34 = 1.67 to
            // the right of the start and 1.74 below it.
            cell.transform.localPosition = new Vector3(offset + place.x + Across * column, place.y - Down * row);
            cell.tag = "Mesh";
            cell.name += squares.Count;
            Square square = cell.GetComponent<Square>();
            (square.offset, square.row, square.col) = (offset, row, column);
            // Adding in this order is what keeps the index rule true.
            squares.Add(square);
        }
        lastRow = row;
    }

    public void AddMesh()
    {
        AddRow(lastRow + 1);
        // Touches only the new row, so colliders already enabled elsewhere stay so.
        for (int i = squares.Count - columns; i < squares.Count; i++) squares[i].boxCollider.enabled = false;
    }

    void FillField()
    {
        // The middle of a round field lies further down, so its map begins at the seventh row.
        int shift = LevelData.GetTarget() == TargetType.Round ? 6 : 0;
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                int place = map[column + columns * row];
                // Numbers outside the catalogue leave the cell empty, like 0. With the target Top,
                // gaps in the first row get a star.
                if (place > 0 && place < items.Count) createBall(GetSquare(row + shift, column).transform.position, items[place].color, false, row, items[place]);
                else if (row == 0 && LevelData.GetTarget() == TargetType.Top) ShowTargetStar(GetSquare(row, column).transform.position);
            }
    }

    public void ShowTargetStar(Vector3 place) => DadorevUvurazEnter.Instance.LoadRes("riveradazo/dadorevuvuraz/prefabs/targetstar.prefab", asset =>
    {
        if (asset is GameObject star) Copy(star, place, Rotation.identity, DadorevUvurazEnter.Instance.levelRoot);
    });

    /// <summary>Bubbles and the cells that they lie in learn of each other.</summary>
    public static void BindBalls(float radius, bool overwrite)
    {
        foreach (Ball ball in Instance.Meshes.GetComponentsInChildren<Ball>())
        {
            // An enabled Ball is still flying and has no cell to rest in.
            if (ball.enabled || ball.Destroyed || ball.falling) continue;
            Square nearest = Instance.CellAt(ball.transform.position);
            if (nearest == null || Vector2.Distance(nearest.transform.position, ball.transform.position) > radius) continue;
            // Without overwrite a cell keeps the bubble it has, yet the newcomer still takes over
            // the row's offset below.
            if (nearest.Busy == null || overwrite) nearest.Busy = ball;
            ball.GetComponent<bouncer>().offset = nearest.offset;
        }
    }

    Square CellAt(Vector3 place)
    {
        // Undoes the sum in AddRow. Measuring from the first cell keeps it right after the field
        // has scrolled: 1.74 below gives row 3, and 1.67 to the right gives (1.67 - 0.33) / 0.67,
        // column 2.
        Vector3 from = squares[0].transform.position;
        int row = (int)MathF.Round((from.y - place.y) / Down);
        if (row < 0 || row > lastRow) return null;
        int column = (int)MathF.Round((place.x - from.x - (row % 2 == 0 ? 0 : offsetStep)) / Across);
        return column is >= 0 and < columns ? squares[column + columns * row] : null;
    }

    /// <summary>
    /// Never gives null for a place outside the level, but the nearest cell on its edge: row -1
    /// becomes row 0. Callers that must know the edge have to check it themselves.
    /// </summary>
    public Square GetSquare(int row, int col) => squares[Math.Clamp(col, 0, maxCols - 1) + columns * Math.Clamp(row, 0, maxRows - 1)];

    /// <returns>The cell with its neighbours, and for each further ring theirs.</returns>
    public List<Square> GetSquaresAround(Square sq, int radius)
    {
        var found = new List<Square>();
        for (int row = sq.row - 1; row <= sq.row + 1; row++)
        {
            // In the rows above and below, a shifted cell in column 4 touches columns 4 and 5, an
            // unshifted one 3 and 4. Its own row gives 3 to 5, the cell itself included.
            bool isShifted = sq.offset > 0;
            (int first, int last) = GetSquare(row, 0).offset == sq.offset ? (sq.col - 1, sq.col + 1) : isShifted ? (sq.col, sq.col + 1) : (sq.col - 1, sq.col);
            for (int col = first; col <= last; col++)
                if (row >= 0 && row < maxRows && col >= 0 && col < maxCols) found.Add(squares[col + columns * row]);
        }
        for (int ring = 1; ring < radius; ring++)
        {
            Square[] inner = found.ToArray();
            // Two inner cells can share a neighbour, so from radius 2 on a cell may be listed more
            // than once.
            foreach (Square cell in inner) found.AddRange(GetSquaresAround(cell, 1).Where(next => !inner.Contains(next)));
        }
        return found;
    }

    /// <summary>The cells between two corners.</summary>
    /// <param name="withEmpty">Else an empty cell gives way to its left neighbour if a bubble lies there.</param>
    public List<Square> GetSquares(Square section, Square origin, bool withEmpty)
    {
        var found = new List<Square>();
        // The steps are -1, 0 or 1, so the corners may come in either order. From row 2 to row 0
        // it goes 2, 1, 0; with equal rows the loop ends after one pass.
        int down = Math.Sign(origin.row - section.row), along = Math.Sign(origin.col - section.col);
        for (int row = section.row; ; row += down)
        {
            for (int col = section.col; ; col += along)
            {
                Square cell = GetSquare(row, col);
                // A cell at column 0 is its own left neighbour by the clamp, so it stays.
                if (!withEmpty && cell.Busy == null && GetSquare(row, col - 1).Busy != null) cell = GetSquare(row, col - 1);
                found.Add(cell);
                if (col == origin.col) break;
            }
            if (row == origin.row) return found;
        }
    }

    public void EnableGridColliders() => squares.ForEach(cell => cell.boxCollider.enabled = true);
    public void EnableGridCollidersAroundSquare(Square sq) => GetSquaresAround(sq, 1).ForEach(cell => cell.boxCollider.enabled = true);

    /// <summary>Only the top row can be hit where no bubble is near.</summary>
    public void OffGridColliders()
    {
        // A round field has no top row to hit, so its cells all keep their colliders.
        if (LevelData.GetTarget() == TargetType.Round) return;
        foreach (Square cell in squares)
            if (cell.row > 0) cell.boxCollider.enabled = false;
    }

    public ItemColor GetRandomColor() => LevelData.colorsDict[Chance.Range(0, LevelData.colorsDict.Count)];
    /// <summary>
    /// Null if the catalogue has no simple kind of this colour, and createBall cannot go on without
    /// one.
    /// </summary>
    public ItemKind GetItemKindByColor(ItemColor color) => items.Find(kind => kind.itemType == ItemTypes.Simple && kind.color == color);

    /// <summary>One that waits to be shot.</summary>
    public Ball createFirstBall(Vector3 pos) => createBall(pos, ItemColor.random, true, 1, null);

    public Ball createBall(Vector3 pos, ItemColor color, bool newball = false, int row = 1, ItemKind itemKind = null)
    {
        if (color == ItemColor.random)
        {
            // A bubble to be shot takes a colour from ColorManager.InPlay. If that is empty, or
            // for a bubble of the field, any colour of the level will do.
            List<ItemColor> inPlay = newball ? ColorManager.InPlay() : [];
            color = inPlay.Count > 0 ? inPlay[Chance.Range(0, inPlay.Count)] : GetRandomColor();
        }
        // What waits to be shot must not move with the field.
        Transform parent = newball ? DadorevUvurazEnter.Instance.levelRoot : Meshes.transform;
        GameObject made = Copy(ball, new Vector3(pos.x, pos.y, ball.transform.position.z), transform.rotation, parent);
        // A special kind is kept as it is; only a missing kind or a simple one of random colour is
        // looked up by the chosen colour.
        if (itemKind is null || itemKind.itemType == ItemTypes.Simple && itemKind.color == ItemColor.random) itemKind = GetItemKindByColor(color);
        Ball created = made.GetComponent<Ball>();
        created.SetKind(itemKind);
        if (itemKind.itemType == ItemTypes.Extra) created.powerUp = itemKind.powerUp;
        // Square puts a bubble with this tag in front of the others.
        if (itemKind.itemType == ItemTypes.Rotation) made.tag = "centerball";
        // Square recognises bubbles by "ball" in their name, so that part must stay. The number is
        // only a count and may repeat.
        made.name = "ball" + GameObject.FindAllWithTag("Ball").Length;
        created.SetUp(newball, row, itemKind);
        return created;
    }
}
