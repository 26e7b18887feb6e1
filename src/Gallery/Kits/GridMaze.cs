/*
 * Builds a maze from a text plan and walks a star along the routes that a path finder gives. Start
 * makes the cells first, because the star's placing and the marking of a route look them up by
 * object name. A touch is turned into cell coordinates for GetPathRoute, and Walk, set as the path
 * handler, colours the way and queues one tween per step. The field place follows the star step by
 * step, so the next search begins at the last cell it reached.
 */
using Ostrel.Game;

namespace Gallery;

/// <summary>A maze of 8 × 8 cells. Touch one, and the star walks there; locks stop it.</summary>
public sealed class GridMaze : Demo
{
    const int Size = 8;
    const float Cell = 1.28f, StepTime = 0.16f;

    // From the top row down: # closed, ! an event in the way, * a gem.
    static readonly string[] plan =
    [
        "...#...*",
        ".#.#.##.",
        ".#...#..",
        ".####!.#",
        "......#.",
        ".##.#...",
        "..#.#.#.",
        "#.....#*",
    ];

    SpriteAtlas sprites;
    GameManager grid;
    PathFindingPlayer walker;
    Transform star;
    Vector2 place = new(0, 7);
    Sequence walk;
    readonly List<MapGrid> marked = new();

    public override void Start()
    {
        sprites = Resources.Load<SpriteAtlas>("gallery/sprites");
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        camera.orthographic = true;
        camera.orthographicSize = 9.6f;
        camera.clearFlags = CameraClear.Color;
        camera.backgroundColor = Palette.Get("blue-dark");
        camera.transform.position = new Vector3(0, 0, -10);

        // An unseen slab as large as the maze, which gives a touch something to hit.
        var ground = new GameObject("ground", typeof(BoxCollider)) { layer = LayerMask.NameToLayer("Terrain") };
        ground.GetComponent<BoxCollider>().size = new Vector3(Size * Cell, Size * Cell, 0.1f);

        grid = new GameObject("grid").AddComponent<GameManager>();
        grid.gridWidth = grid.gridHeight = Size;
        grid.InitMazeArray();
        // The plan is written from the top down while y grows upward, so y = 7 reads plan[0]. The
        // star's first place, (0, 7), is thus the first character of the plan.
        for (int x = 0; x < Size; x++)
            for (int y = 0; y < Size; y++) AddCell(x, y, plan[Size - 1 - y][x]);

        star = Draw("star", "star", 1, 3).transform;
        star.position = CellAt(place).transform.position;
        walker = grid.gameObject.AddComponent<PathFindingPlayer>();
        walker.Game = grid;
        walker.pathHandle = Walk;
        walker.GetPathRoute(place, new Vector2(7, 7));
    }

    void AddCell(int x, int y, char kind)
    {
        SpriteRenderer tile = Draw(x + "_" + y, "panel-small", 1.18f, 0);
        // Centres the maze on the origin: x = 0 lies at -3.5 * 1.28 = -4.48, and x = 7 at 4.48.
        tile.transform.position = new Vector3((x - (Size - 1) / 2f) * Cell, (y - (Size - 1) / 2f) * Cell, 0);
        var cell = tile.gameObject.AddComponent<MapGrid>();
        if (kind == '#') grid.SetReachable(x, y, true);
        if (kind == '!') cell.ESid = 1;
        cell.SetColor(ColorOf(cell));
        if (kind is not ('!' or '*')) return;
        SpriteRenderer thing = Draw("thing", kind == '!' ? "lock" : "gem", 0.8f, 2);
        thing.transform.position = tile.transform.position;
        if (kind == '!') return;
        // The gem is off while the component is added, so that its start-up code runs with
        // m_ScaleTransform already set.
        thing.gameObject.SetActive(false);
        var item = thing.gameObject.AddComponent<GameItem>();
        item.m_ScaleTransform = thing.transform;
        thing.gameObject.SetActive(true);
        item.SetSelected(true, 0.1f, 0.5f, 0.08f);
    }

    SpriteRenderer Draw(string name, string sprite, float size, int order)
    {
        var shown = new GameObject(name).AddComponent<SpriteRenderer>();
        shown.sprite = sprites.GetSprite(sprite);
        shown.sortingOrder = order;
        Vector2 own = shown.sprite.size;
        // The longer side gets the wanted size and the proportions stay: a 2 by 1 sprite at 0.8
        // becomes 0.8 by 0.4.
        shown.transform.localScale = Vector3.one * (size / System.MathF.Max(own.x, own.y));
        return shown;
    }

    /// <summary>
    /// Depends on the names given in AddCell, such as "3_7", so the coordinates must be whole
    /// numbers inside the maze.
    /// </summary>
    static MapGrid CellAt(Vector2 place) => GameObject.Find(place.x + "_" + place.y).GetComponent<MapGrid>();
    static Color ColorOf(MapGrid cell) => Palette.Get(cell.IsWall ? "blue" : "blue-light");

    public override void Update()
    {
        if (!Input.GetMouseButtonDown(0)) return;
        Vector3 point = PhysicsUtility.ScreenPosToWorldPos(Input.mousePosition.x, Input.mousePosition.y, -1);
        // Beside the maze nothing is hit.
        if (point == Vector3.zero) return;
        // A walk still under way would go on pulling the star and changing place during the new
        // one.
        if (walk is { isEnded: false }) walk.Stop();
        // Reverses the placing in AddCell: a point at x = 4.48 gives 3.5 + 3.5 = 7. Touches off a
        // cell's centre give fractions, which are passed on unrounded.
        walker.GetPathRoute(place, (Vector2)point / Cell + Vector2.one * ((Size - 1) / 2f));
    }

    void Walk(int type, List<Vector3> way, List<Vector2> free)
    {
        foreach (MapGrid cell in marked) cell.SetColor(ColorOf(cell));
        marked.Clear();
        marked.AddRange(free.Select(CellAt));
        walk = Tweens.Sequence();
        for (int i = 0; i < free.Count; i++)
        {
            // A fresh variable for each pass, because the callbacks run later and would share the
            // loop's i.
            Vector2 next = free[i];
            marked[i].SetColor(Palette.Get("yellow-light"));
            walk.Append(star.TweenPosition(way[i], StepTime).Ease(Ease.Linear)).Call(() => place = next);
        }
    }
}
