using System.Text;
using NumberDuelEnter;
using static System.FormattableString;

namespace Art;

/// <summary>The boards, from "levels.map": islands with a point for each cell, and stairs behind them. See <see cref="DuelBoard"/> for how they are written.</summary>
sealed class NumberDuelLevels : Generator
{
    const string Folder = "riveradazo/numberduel/";

    /// <summary>Metres from point to point, and how far before an enemy one leaps: the player there does not touch the enemy's point.</summary>
    const float Aside = 2.3f, Ahead = 2.7f, Before = 1.25f;

    /// <summary>The place of the nearest row: a little above the lower edge of the picture.</summary>
    const float Nearest = -2.4f;

    /// <summary>The first levels, in which one may go for the nearest.</summary>
    const int Easy = 2;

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
            yield return File($"islands/island{i + 1}.mesh", Island(board));
            yield return File($"prefab/prefab/level/level{i + 1}.prefab", Level(board, i + 1, won.number / TilesAStair + 1));
        }
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, Encoding.UTF8.GetBytes(text));

    static float X(DuelBoard board, int column) => (column - (board.columns - 1) / 2f) * Aside;
    static float Z(DuelBoard board, int row) => Nearest + (board.rows - 1 - row) * Ahead;
    static float Middle(DuelBoard board) => Nearest + (board.rows - 1) * Ahead / 2;

    static string Point(DuelBoard board, int column, int row, float y = 0) => Invariant($"[{X(board, column)}, {y}, {Z(board, row)}]");

    /// <summary>Sand and grass with a plate for each point, and planks between neighbours.</summary>
    static string Island(DuelBoard board)
    {
        float wide = (board.columns - 1) * Aside + 2.2f, deep = (board.rows - 1) * Ahead + 2.6f, middle = Middle(board);
        var text = new StringBuilder(Invariant($"- {{shape: RoundedBox, size: [{wide + 0.9f}, 1.2, {deep + 0.9f}], round: 0.5, at: [0, -0.86, {middle}], color: \"#f7dc9a\"}}\n"));
        text.Append(Invariant($"- {{shape: RoundedBox, size: [{wide}, 1, {deep}], round: 0.45, at: [0, -0.62, {middle}], color: \"#8fd36a\"}}\n"));
        foreach ((int column, int row) in board.Cells())
        {
            if (board[column, row] == "#")
            {
                text.Append(Invariant($"- {{shape: Sphere, size: [0.9, 0.7, 0.9], at: {Point(board, column, row, 0.05f)}, color: \"#5cb551\"}}\n- {{shape: Sphere, size: [0.6, 0.5, 0.6], at: [{X(board, column) + 0.42f}, 0, {Z(board, row) - 0.25f}], color: \"#6fc45d\"}}\n"));
                continue;
            }
            text.Append(Invariant($"- {{shape: RoundedCylinder, size: [1.3, 0.16, 1.3], round: 0.05, at: {Point(board, column, row, -0.08f)}, color: \"#fff3d6\"}}\n"));
            foreach ((int nextColumn, int nextRow, _) in board.Around(column, row).Where(next => next.column > column || next.row > row))
                text.Append(Invariant($"- {{shape: RoundedBox, size: [{(nextRow == row ? Aside : 0.42f)}, 0.1, {(nextRow == row ? 0.42f : Ahead)}], round: 0.04, at: [{(X(board, column) + X(board, nextColumn)) / 2}, -0.09, {(Z(board, row) + Z(board, nextRow)) / 2}], color: \"#f0dcae\"}}\n"));
        }
        return text.ToString();
    }

    /// <param name="stairs">Whoever has won all tiles comes to the top, where the treasure is.</param>
    static string Level(DuelBoard board, int number, int stairs)
    {
        var points = new StringBuilder();
        var things = new StringBuilder();
        foreach ((int column, int row) in board.Cells())
        {
            string cell = board[column, row];
            if (cell == "#") continue;
            (int column, int row, string direction)[] around = [.. board.Around(column, row)];
            string flags = string.Join('-', new[] { "Forward", "Back", "Left", "Right" }.Select(way => around.Any(next => next.direction == way) ? 1 : 0));
            bool isBirth = (column, row) == board.hero;
            points.Append(Invariant($"      - {{name: \"{flags}\", layer: Water, at: {Point(board, column, row)}, components: [{{type: BoxCollider, isTrigger: true, size: [0.6, 20, 0.6], center: [0, 8, 0]}}, {{type: NumberDuelEnter.PointInfo, IsPlayerBirthPoint: {(isBirth ? "true" : "false")}}}]}}\n"));
            if (cell == "C") things.Append(Invariant($"  - {{from: {Folder}chest.prefab, at: {Point(board, column, row)}}}\n"));
            else if (cell[0] == '+')
            {
                int count = int.Parse(cell);
                for (int i = 0; i < count; i++)
                {
                    // One lies in the middle; more lie around it.
                    float angle = MathF.Tau * i / count, out_ = count == 1 ? 0 : 0.34f;
                    things.Append(Invariant($"  - {{from: {Folder}loose.prefab, at: [{X(board, column) + MathF.Sin(angle) * out_}, {0.05f + i * 0.03f}, {Z(board, row) + MathF.Cos(angle) * out_}]}}\n"));
                }
            }
            else if (DuelBoard.IsEnemy(cell))
            {
                things.Append(Invariant($"  - {{from: {Folder}enemy.prefab, at: {Point(board, column, row)}, set: {{$number.TextMesh: {{text: \"{cell}\"}}}}}}\n"));
                foreach ((int nextColumn, int nextRow, _) in around)
                    things.Append(Invariant($"  - {{name: front, tag: BattleTitle, at: [{X(board, column) + Math.Sign(nextColumn - column) * Before}, 0, {Z(board, row) - Math.Sign(nextRow - row) * Before}], components: [{{type: BoxCollider, isTrigger: true, size: [0.2, 0.2, 0.2]}}]}}\n"));
            }
        }
        (float x, float z) = (X(board, board.hero.column), Z(board, board.hero.row));
        float deep = (board.rows - 1) * Ahead + 2.6f, wide = (board.columns - 1) * Aside + 2.2f;
        return $$"""
            name: Level{{number}}
            active: false
            children:
              - {name: island, layer: Terrain, components: [{type: MeshRenderer, mesh: {{Folder}}islands/island{{number}}.mesh, materials: [art/white.mat]}, {type: BoxCollider, size: [{{Invariant($"{wide}, 1, {deep}")}}], center: [0, -0.52, {{Invariant($"{Middle(board)}")}}]}]}
              - name: PointRoot
                children:
            {{points}}  - {name: TileRoot}
              - {name: PlayerBirthPos, at: [{{Invariant($"{x}, 0, {z - 1.6f}")}}]}
              - {name: CameraFOV, children: [{name: "{{Math.Max(34 + 2 * board.columns, 32 + 3 * board.rows)}}"}]}
            {{things}}{{Stairs(board, stairs)}}
            """;
    }

    static string Stairs(DuelBoard board, int count)
    {
        float start = Z(board, 0) + 2.6f;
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
