/*
 * Builds a sliding-block board from a coded text and plays back its solution. Start makes one
 * block for each piece in the text and then runs Solve as a coroutine. GameUtil gets the same text
 * and returns moves, which Solve applies to a piece's row and column before a tween carries the
 * block there. Rows and columns count from 1, rows from the top edge.
 */
using System.Collections;
using JivohuarongRoad;

namespace Gallery;

/// <summary>The sliding-block puzzle solves itself: the big red block finds its way out at the lower edge.</summary>
public sealed class SlidingBlocks : Demo
{
    /// <summary>
    /// Five rows of four cells. Only a cell's first character is read here, as the kind of piece.
    /// The closing bar makes Split return a sixth, empty row, which the loops in Start don't reach.
    /// </summary>
    const string Opening = "10 60 60 11|0 60 60 0|12 50 0 13|0 20 21 0|22 0 0 23|";
    const float StepTime = 0.2f;

    sealed class Piece
    {
        public int row, column, rows, columns;
        public Transform shown;

        public bool Holds(int r, int c) => r >= row && r < row + rows && c >= column && c < column + columns;
        /// <summary>
        /// The middle of the piece, on a board centred on the origin. The red block at row 1,
        /// column 2, with 2 by 2 cells, gets x = 2 + 1 - 3 = 0 and z = 3.5 - 1 - 1 = 1.5.
        /// </summary>
        public Vector3 place => new(column + columns / 2f - 3, 0, 3.5f - row - rows / 2f);
    }

    readonly List<Piece> pieces = new();

    public override void Start()
    {
        Quality.antiAliasing = 4;
        Quality.shadows = true;
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        camera.fieldOfView = 32;
        camera.clearFlags = CameraClear.Color;
        camera.backgroundColor = Palette.Get("teal-light");
        camera.transform.position = new Vector3(0, 16.5f, -4.6f);
        camera.transform.LookAt(new Vector3(0, 0, -0.3f));
        var sun = new GameObject("sun").AddComponent<Light>();
        sun.transform.eulerAngles = new Vector3(55, -35, 0);
        sun.shadows = ShadowKind.Soft;

        AddFrame();
        string[] rows = Opening.Split('|');
        for (int r = 1; r <= 5; r++)
            for (int c = 1; c <= 4; c++) AddPiece(r, c, rows[r - 1].Split(' ')[c - 1][0]);
        StartTask(Solve());
    }

    static void AddFrame()
    {
        Box("ground", "brown-dark", new Vector3(0, -0.55f, 0), new Vector3(4.1f, 0.2f, 5.1f));
        Box("top", "brown", new Vector3(0, -0.2f, 2.7f), new Vector3(4.8f, 0.8f, 0.35f));
        foreach (int side in new[] { -1, 1 })
        {
            Box("side", "brown", new Vector3(side * 2.23f, -0.2f, 0), new Vector3(0.35f, 0.8f, 5.75f));
            // The gates reach inward to 1.025 on either side, which leaves 2.05 for the red block,
            // 1.94 wide.
            Box("gate", "brown", new Vector3(side * 1.55f, -0.2f, -2.7f), new Vector3(1.05f, 0.8f, 0.35f));
        }
    }

    void AddPiece(int row, int column, char kind)
    {
        // The red block is written in all four of its cells. Reading from the top left meets its
        // corner first, and Holds then skips the other three, so the order of the loops in Start
        // matters.
        if (kind == '0' || pieces.Exists(p => p.Holds(row, column))) return;
        (int rows, int columns, string color) = kind switch { '1' => (2, 1, "blue"), '2' => (1, 1, "yellow"), '5' => (1, 2, "green"), _ => (2, 2, "red") };
        var piece = new Piece { row = row, column = column, rows = rows, columns = columns };
        piece.shown = Box("piece", color, piece.place, new Vector3(columns - 0.06f, 0.7f, rows - 0.06f));
        pieces.Add(piece);
    }

    static Transform Box(string name, string color, Vector3 at, Vector3 size)
    {
        var shown = new GameObject(name).AddComponent<MeshRenderer>();
        shown.sharedMesh = Shapes.Make(ShapeKind.RoundedBox, new Measures(size, round: 0.09f));
        shown.sharedMaterial = new Material("Lit") { color = Palette.Get(color) };
        shown.transform.position = at;
        return shown.transform;
    }

    IEnumerator Solve()
    {
        List<GameUtil.MoveModel> moves = GameUtil.Instance.StartFind(Opening);
        // The list holds the solution backwards: its last entry is played first, and entry 0 is
        // the way out.
        for (int i = moves.Count - 1; i >= 0; i--)
        {
            GameUtil.MoveModel move = moves[i];
            // Finds the piece by where it stands now, so the moves before this one must already be
            // applied.
            Piece piece = pieces.Find(p => p.Holds(move.row, move.col));
            // The last one leads out of the board.
            int cells = i == 0 ? 6 : 1;
            // Relies on Up and Down coming before the sideways directions in the enum.
            if (move.direction <= GameUtil.MoveDir.Down) piece.row += move.direction == GameUtil.MoveDir.Up ? -cells : cells;
            else piece.column += move.direction == GameUtil.MoveDir.Left ? -cells : cells;
            // Waits for the tween before the next move. The time grows with the distance, so the
            // six cells of the way out take 1.2 seconds.
            yield return piece.shown.TweenPosition(piece.place, StepTime * cells);
        }
    }
}
