using System.Text;
using NumberDuelEnter;
using static System.FormattableString;

namespace Art;

/// <summary>The boards, from "levels.map": islands with a point for each cell, and stairs behind them. See <see cref="DuelBoard"/> for how they are written.</summary>
sealed class NumberDuelLevels : Generator
{
    const string Folder = "riveradazo/numberduel/";

    /// <summary>Metres from point to point, and how far before an enemy one leaps: the player there does not touch the enemy's point.</summary>
    const float Aside = 2.3f, Before = 1.25f;

    /// <summary>From row to row. Few rows lie wide apart, so that they fill the picture.</summary>
    static float Ahead(DuelBoard board) => board.rows switch { < 4 => 4.2f, 4 => 3.8f, _ => 3.4f };

    /// <summary>The first levels, in which one may go for the nearest; and those in which every order wins.</summary>
    const int Easy = 2, AnyOrder = 5;

    /// <summary>How thick tiles lie, and how high above them a number ends.</summary>
    const float Thick = 0.1f, Label = 2.8f;

    /// <summary>No more: their end would come long after the win.</summary>
    const int MostStairs = 12;

    /// <summary>Of the stairs, which make a rainbow.</summary>
    static readonly string[] hues = ["red", "orange", "yellow", "green", "sky", "purple"];

    const int TilesAStair = 3;
    const float StairAhead = 1, StairUp = 0.46f;

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            var board = new DuelBoard(rows);
            if (board.Solve() is not { } moves) throw new FormatException("level " + (i + 1) + " cannot be won");
            if (moves.Any(board.WinsBy)) throw new FormatException("level " + (i + 1) + " is won by one move again and again");
            DuelBoard won = board.Copied();
            foreach (string move in moves) won.Move(move);
            if (i >= Easy && board.WinsBlindly()) throw new FormatException("level " + (i + 1) + " is won by whoever goes for the nearest enemy; put a stronger one there");
            if (i >= AnyOrder && DuelBoard.rules.Any(rule => board.Wins(board.Greedy(rule)))) throw new FormatException("level " + (i + 1) + " is won without a thought about the order; put a bridge into a trap");
            (float nearest, float view) = Fit(board, won.number);
            yield return File($"islands/island{i + 1}.mesh", Island(board, nearest));
            yield return File($"prefab/prefab/level/level{i + 1}.prefab", Level(board, i + 1, Math.Min(won.number / TilesAStair + 1, MostStairs), nearest, view));
        }
    }

    /// <summary>Where the nearest row has to lie, and how much the camera must see, so that all of the board is in the picture and as large as can be.</summary>
    /// <param name="most">The player's last number: his tower is the highest.</param>
    static (float nearest, float view) Fit(DuelBoard board, int most)
    {
        // In halves of the picture from its middle. Above are the buttons.
        const float side = 0.97f, top = 0.86f, aspect = 9 / 16f;
        const float bottom = 1 - 2 * CameraMgr.Lowest;
        Rotation back = Rotation.Inverse(Rotation.Euler(CameraMgr.turn));
        var best = (nearest: 0f, view: float.MaxValue);
        for (float nearest = -9; nearest < 6; nearest += 0.1f)
        {
            float needed = 0;
            foreach ((int column, int row) in board.Cells())
            {
                string cell = board[column, row];
                // He does not climb his highest tower in front of everybody else's.
                float height = Label + Height(Math.Max(DuelBoard.IsEnemy(cell) ? int.Parse(cell) : 0, row == 0 ? most * 2 / 3 : most / 2));
                foreach (float aside in new[] { -0.85f, 0.85f })
                {
                    Need(new Vector3(X(board, column) + aside, 0, Z(board, row, nearest) - 0.9f));
                    Need(new Vector3(X(board, column) + aside * 0.8f, height, Z(board, row, nearest)));
                }
            }
            // The sand at the lower edge.
            foreach (int way in new[] { -1, 1 }) Need(new Vector3(way * ((board.columns - 1) * Aside / 2 + 1.5f), 0, nearest - 1.6f));
            // Farther back it would be hardly larger, and leave a void below.
            if (needed < best.view * 0.95f) best = (nearest, needed);

            void Need(Vector3 point)
            {
                Vector3 seen = back * (point - CameraMgr.place);
                needed = MathF.Max(needed, MathF.Max(MathF.Abs(seen.x) / (side * aspect), seen.y > 0 ? seen.y / top : -seen.y / bottom) / seen.z);
            }
        }
        return best with { view = 2 * MathF.Atan(best.view) * 180 / MathF.PI };
    }

    static float Height(int tiles)
    {
        float sum = 0;
        for (int i = 1; i <= tiles; i++) sum += Thick * MathF.Pow(PlayerMgr.REDUCE_RATE, i / PlayerMgr.REDUCE_PERCENT);
        return sum;
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    static float X(DuelBoard board, int column) => (column - (board.columns - 1) / 2f) * Aside;
    static float Z(DuelBoard board, int row, float nearest) => nearest + (board.rows - 1 - row) * Ahead(board);

    /// <summary>Sand and grass with a plate for each point, and planks between neighbours.</summary>
    static string Island(DuelBoard board, float nearest)
    {
        string Point(int column, int row, float y) => Invariant($"[{X(board, column)}, {y}, {Z(board, row, nearest)}]");
        float wide = (board.columns - 1) * Aside + 2.2f, deep = (board.rows - 1) * Ahead(board) + 2.6f, middle = nearest + (board.rows - 1) * Ahead(board) / 2;
        var text = new StringBuilder(Invariant($"- {{shape: RoundedBox, size: [{wide + 0.9f}, 1.2, {deep + 0.9f}], round: 0.5, at: [0, -0.86, {middle}], color: \"#f7dc9a\"}}\n"));
        text.Append(Invariant($"- {{shape: RoundedBox, size: [{wide}, 1, {deep}], round: 0.45, at: [0, -0.62, {middle}], color: \"#8fd36a\"}}\n"));
        foreach ((int column, int row) in board.Cells())
        {
            if (board[column, row] == "#")
            {
                text.Append(Invariant($"- {{shape: Sphere, size: [0.9, 0.7, 0.9], at: {Point(column, row, 0.05f)}, color: \"#5cb551\"}}\n- {{shape: Sphere, size: [0.6, 0.5, 0.6], at: [{X(board, column) + 0.42f}, 0, {Z(board, row, nearest) - 0.25f}], color: \"#6fc45d\"}}\n"));
                continue;
            }
            string cell = board[column, row];
            if (DuelBoard.IsBridge(cell))
            {
                text.Append(Bridge(X(board, column), Z(board, row, nearest), cell switch { "^" => 0, ">" => 90, "v" => 180, _ => 270 }, Ahead(board)));
                continue;
            }
            text.Append(Invariant($"- {{shape: RoundedCylinder, size: [1.3, 0.16, 1.3], round: 0.05, at: {Point(column, row, -0.08f)}, color: \"#fff3d6\"}}\n"));
            foreach ((int nextColumn, int nextRow, _) in board.Around(column, row).Where(next => next.column + next.row == column + row + 1))
                text.Append(Invariant($"- {{shape: RoundedBox, size: [{(nextRow == row ? Aside : 0.42f)}, 0.1, {(nextRow == row ? 0.42f : Ahead(board))}], round: 0.04, at: [{(X(board, column) + X(board, nextColumn)) / 2}, -0.09, {(Z(board, row, nearest) + Z(board, nextRow, nearest)) / 2}], color: \"#f0dcae\"}}\n"));
        }
        return text.ToString();
    }

    /// <summary>Arrows that lie on water: they lead one way only.</summary>
    static string Bridge(float x, float z, int turn, float ahead)
    {
        bool isAside = turn % 180 == 90;
        float length = 2 * (isAside ? Aside : ahead) - 1.1f;
        string size = isAside ? Invariant($"[{length}, 0.1, 1.05]") : Invariant($"[1.05, 0.1, {length}]");
        var text = new StringBuilder(Invariant($"- {{shape: RoundedBox, size: {size}, round: 0.04, at: [{x}, -0.075, {z}], color: \"#3a9be8\"}}\n"));
        (float sin, float cos) = MathF.SinCos(turn * MathF.PI / 180);
        foreach (float mark in new[] { -0.95f, 0, 0.95f })
            foreach (int side in new[] { -1, 1 })
            {
                float aside = side * 0.19f;
                text.Append(Invariant($"- {{shape: RoundedBox, size: [0.62, 0.08, 0.2], round: 0.03, turn: [0, {turn + side * 45}, 0], at: [{x + aside * cos + mark * sin}, 0, {z - aside * sin + mark * cos}], color: \"#ffffff\"}}\n"));
            }
        return text.ToString();
    }

    /// <param name="stairs">Whoever has won all tiles comes to the top, where the treasure is.</param>
    static string Level(DuelBoard board, int number, int stairs, float nearest, float view)
    {
        string Point(int column, int row) => Invariant($"[{X(board, column)}, 0, {Z(board, row, nearest)}]");
        var points = new StringBuilder();
        var things = new StringBuilder();
        foreach ((int column, int row) in board.Cells())
        {
            string cell = board[column, row];
            if (cell == "#" || DuelBoard.IsBridge(cell)) continue;
            (int column, int row, string direction)[] around = [.. board.Around(column, row)];
            string flags = string.Join('-', new[] { "Forward", "Back", "Left", "Right" }.Select(way => around.Any(next => next.direction == way) ? 1 : 0));
            bool isBirth = (column, row) == board.hero;
            points.Append(Invariant($"      - {{name: \"{flags}\", layer: Water, at: {Point(column, row)}, components: [{{type: BoxCollider, isTrigger: true, size: [0.6, 20, 0.6], center: [0, 8, 0]}}, {{type: NumberDuelEnter.PointInfo, IsPlayerBirthPoint: {(isBirth ? "true" : "false")}}}]}}\n"));
            if (cell == "C") things.Append(Invariant($"  - {{from: {Folder}chest.prefab, at: {Point(column, row)}}}\n"));
            else if (cell[0] == '+')
            {
                int count = int.Parse(cell);
                for (int i = 0; i < count; i++)
                {
                    // One lies in the middle; more lie around it.
                    float angle = MathF.Tau * i / count, out_ = count == 1 ? 0 : 0.34f;
                    things.Append(Invariant($"  - {{from: {Folder}loose.prefab, at: [{X(board, column) + MathF.Sin(angle) * out_}, {0.05f + i * 0.03f}, {Z(board, row, nearest) + MathF.Cos(angle) * out_}]}}\n"));
                }
            }
            else if (DuelBoard.IsEnemy(cell))
            {
                things.Append(Invariant($"  - {{from: {Folder}enemy.prefab, at: {Point(column, row)}, set: {{$number.TextMesh: {{text: \"{cell}\"}}}}}}\n"));
                // Whoever comes over a bridge leaps, too.
                foreach ((int nextColumn, int nextRow) in board.Cells().Where(from => board.Around(from.column, from.row).Any(next => (next.column, next.row) == (column, row))))
                    things.Append(Invariant($"  - {{name: front, tag: BattleTitle, at: [{X(board, column) + Math.Sign(nextColumn - column) * Before}, 0, {Z(board, row, nearest) - Math.Sign(nextRow - row) * Before}], components: [{{type: BoxCollider, isTrigger: true, size: [0.2, 0.2, 0.2]}}]}}\n"));
            }
        }
        (float x, float z) = (X(board, board.hero.column), Z(board, board.hero.row, nearest));
        float deep = (board.rows - 1) * Ahead(board) + 2.6f, wide = (board.columns - 1) * Aside + 2.2f;
        return $$"""
            name: Level{{number}}
            active: false
            children:
              - {name: island, layer: Terrain, components: [{type: MeshRenderer, mesh: {{Folder}}islands/island{{number}}.mesh, materials: [art/white.mat]}, {type: BoxCollider, size: [{{Invariant($"{wide}, 1, {deep}")}}], center: [0, -0.52, {{Invariant($"{nearest + (board.rows - 1) * Ahead(board) / 2}")}}]}]}
              - name: PointRoot
                children:
            {{points}}  - {name: TileRoot}
              - {name: PlayerBirthPos, at: [{{Invariant($"{x}, 0, {z - 1.6f}")}}]}
              - {name: CameraFOV, children: [{name: "{{Invariant($"{view}")}}"}]}
            {{things}}{{Stairs(Z(board, 0, nearest) + 2.2f, stairs)}}
            """;
    }

    static string Stairs(float start, int count)
    {
        var text = new StringBuilder("  - name: steps\n    children:\n");
        for (int i = 0; i < count; i++)
        {
            string solid = i == count - 1 ? ", {type: BoxCollider, size: [2, 0.1, 2]}" : "";
            text.Append(Invariant($$"""
                      - name: step{{i + 1}}
                        at: [0, 0, {{start + i * StairAhead}}]
                        children:
                          - name: stair
                            active: false
                            at: [0, {{(i + 1) * StairUp}}, 0]
                            components: [{type: MeshRenderer, mesh: {{Folder}}stair.mesh, materials: [art/white.mat]}{{solid}}]
                            children: [{name: block, components: [{type: MeshRenderer, mesh: {{Folder}}block.mesh, materials: [art/{{hues[i % hues.Length]}}.mat]}]}]

                """));
        }
        float top = count * StairUp, end = start + count * StairAhead + 0.6f;
        text.Append(Invariant($"      - {{name: top, at: [0, {top}, {end}], children: [{{name: FinalPos, components: [{{type: NumberDuelEnter.FinalPointInfo}}]}}, {{from: {Folder}treasure.prefab}}]}}\n      - {{name: foot}}\n"));
        return text.ToString();
    }
}
