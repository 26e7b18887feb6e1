/*
 * Turns the drawn levels into a mesh for each piece, one prefab that holds the pieces, and one
 * list of levels. Make cuts a level into rooms and bridges once Prove has let it pass. RoomMesh
 * and BridgeMesh write what is seen of a piece and Piece what is touched, so they must agree on
 * where a cell lies. Row 0 of a drawing is its far end: the last row of a piece gets z 0, and
 * column Middle gets x 0.
 */
using System.Text;
using BrickRunnerEnter;
using static System.FormattableString;

namespace Art;

/// <summary>
/// All courses, from "levels.map". The first row of a level has its bonus lanes and the height of its final stage. Rooms and
/// bridges of the drawing become pieces of their own; each exists once.
/// </summary>
sealed class BrickCourse : Generator
{
    const string Folder = "riveradazo/brickrunner/", Space = "BrickRunnerEnter.";
    const int Wide = Way.Wide, Middle = Wide / 2;

    /// <summary>Gaps in a bonus lane.</summary>
    const int Lane = GroundInfo.BoardsForLane;

    /// <summary>Layers that the steering ray passes.</summary>
    const string Passed = "L9";

    public override IEnumerable<GeneratedFile> Make()
    {
        var pieces = new StringBuilder("name: GroundInfo\nchildren:\n");
        var levels = new StringBuilder("type: " + Space + "LevelInfoConfig\ninfos:\n");
        foreach ((int i, string[] level) in LevelMaps(Folder).Index())
        {
            string[] head = level[0].Split(' '), rows = level[1..];
            // A head of "3 4" asks for 3 lanes and 4 boards of height, so the runner must be able
            // to bring 3 * 5 + 4 = 19 boards. Prove throws before the first file of this level is
            // handed out.
            Prove(i + 1, rows, int.Parse(head[0]) * Lane + int.Parse(head[1]));
            var cells = new List<string>();
            // Goes from the near end to the far one, as the runner does, and takes a run of rows
            // of one kind each time. With 10 rows of which 4 and 5 are a bridge, far stops at 5, 3
            // and -1, which gives the rows 6 to 9, 4 to 5 and 0 to 3.
            for (int far = rows.Length - 1, near = far; near >= 0; near = far)
            {
                bool isBridge = Way.IsBridge(rows[near]);
                while (far >= 0 && Way.IsBridge(rows[far]) == isBridge) far--;
                // GroundInfo.Lay looks for an object called by type, "_" and variant, and leaves
                // out a piece it can't find. Type and variant must therefore be the same in the
                // list of levels and in the prefab, as in "Bridge_3_2" for the second piece of
                // level 3.
                string type = isBridge ? "Bridge" : cells.Count == 0 ? "_Pattern_Start" : "Pattern_Easy", variant = i + 1 + "_" + (cells.Count + 1);
                cells.Add($"{{type: {type}, str: \"{variant}\"}}");
                string[] part = rows[(far + 1)..(near + 1)];
                string mesh = "course/" + variant + ".mesh";
                yield return File(mesh, isBridge ? BridgeMesh(part) : RoomMesh(part, coats[i / 5 % coats.Length]));
                pieces.Append(Piece(type, variant, mesh, part));
            }
            levels.Append($"  - {{id: {i + 1}, multiCount: {int.Parse(head[0])}, stageHeight: {int.Parse(head[1])}, mapStrs: [{string.Join(", ", cells)}]}}\n");
        }
        // Written after the loop, as both files gather lines from all levels.
        yield return File("course/pieces.prefab", pieces.ToString());
        yield return File("course/levels.asset", levels.ToString());
    }

    static GeneratedFile File(string path, string text) => new(Folder + path, text);

    /// <summary>
    /// In the order of the numbers for directions, which is also that of "&lt;&gt;^v" in Piece.
    /// </summary>
    static readonly string[] names = ["left", "right", "up", "down"];

    /// <param name="end">Boards that fill the lanes and reach the top of the final stage.</param>
    static void Prove(int level, string[] rows, int end)
    {
        // The width is tested first, because the tests below, the meshes and the place of a pad's
        // target count on rows of Wide cells.
        if (rows.FirstOrDefault(r => r.Length != Wide) is { } odd) throw new FormatException($"level {level}: '{odd}' has not {Wide} cells");
        if (rows[0][Way.Exit] is '#' or '~') throw new FormatException($"level {level} has no way out in the middle of its far end");
        var way = new Way(rows);
        for (int z = 0; z < rows.Length; z++)
            for (int x = 0; x < Wide; x++)
            {
                char sign = way.At(x, z);
                // The digit tells which two sides are closed: 0 and 2 the one towards higher x, 1
                // and 3 the other; 0 and 1 the one towards higher z, 2 and 3 the other. So '0'
                // needs '#' at x + 1 and at z + 1.
                if (sign is < '0' or > '3') continue;
                // Whoever came from behind would turn there, too.
                if (way.At(x + (sign is '0' or '2' ? 1 : -1), z) != '#' || way.At(x, z + (sign is '0' or '1' ? 1 : -1)) != '#')
                    throw new FormatException($"level {level}: the closed sides of the corner '{sign}' in column {x + 1} need walls behind them");
            }
        if (way.Solve(out _) is null) throw new FormatException($"level {level} can't be won");
        if (way.Most() < end) throw new FormatException($"level {level} asks for {end} boards on its final stage, and nobody can bring more than {way.Most()}");
        if (way.Trap() is { } trap) throw new FormatException($"level {level} can't be won any more after the swipes {string.Join(", ", trap.Select(d => names[d]))}");
        // Tries each of the four directions alone, fifty times over.
        if (Enumerable.Range(0, 4).Any(d => way.Try(Enumerable.Repeat(d, 50)) == Way.End.Won)) throw new FormatException($"level {level} is won by one swipe, again and again");
    }

    /// <summary>
    /// Its h is the number of rows, by which GroundInfo moves on before it lays the next piece. A
    /// piece of 8 rows has its cells at z 0 to 7, and the next one begins at 8 without a gap.
    /// </summary>
    static string Piece(string type, string variant, string mesh, string[] rows)
    {
        var children = new List<string>();
        var boards = new List<string>();
        var gaps = new List<string>();
        string At(int x, int row, float y = 0) => Invariant($"at: [{x - Middle}, {y}, {rows.Length - 1 - row}]");
        // The name serves as tag and as component type, and block is put right behind the type, so
        // it must bring its own comma: ", dir: 2" makes "{type: CubeArrow, dir: 2}".
        string Solid(string name, string block, string size = "[1, 1, 1]") => $"tag: {name}, components: [{{type: {name}{block}}}, {{type: BoxCollider, center: [0, 0.5, 0], size: {size}}}]";
        for (int row = 0; row < rows.Length; row++)
            for (int x = 0; x < Wide; x++)
            {
                char sign = rows[row][x];
                string place = At(x, row);
                switch (sign)
                {
                    // GroundInfo.Lay asks the first piece of a level for a child of this name and
                    // starts the runner there.
                    case 'S':
                        children.Add($"{{name: PlayerStartPos, {place}}}");
                        break;
                    case 'o':
                        // MapItem reads this as x, z, 0 for a row along x, and the number of
                        // boards. Here each board is a row of its own.
                        boards.Add(Invariant($"[{x - Middle}, {rows.Length - 1 - row}, 0, 1]"));
                        break;
                    case '=':
                        // All pieces share one prefab, so the variant keeps the id apart from
                        // those of other pieces. The reference puts the gap on the list that
                        // MapItem resets when a bridge is laid.
                        string id = $"gap{variant}_{row}_{x}";
                        gaps.Add("$" + id + ".CubeHoleNEW");
                        children.Add($"{{id: {id}, name: gap, tag: CubeHole, layer: {Passed}, {place}, components: [{{type: CubeHoleNEW}}, {{type: BoxCollider, isTrigger: true, center: [0, 0.4, 0], size: [0.6, 0.8, 0.6]}}]}}");
                        break;
                    // At 0.54 and 0.1 thick, a wall begins at 0.49, while the block in the next
                    // cell begins at 0.5. The runner thus meets the corner first.
                    case >= '0' and <= '3':
                        // Two thin walls at its far sides, a hair before those behind them.
                        float across = sign is '0' or '2' ? 0.54f : -0.54f, along = sign is '0' or '1' ? 0.54f : -0.54f;
                        children.Add(Invariant($"{{name: corner, tag: CubeCorner, {place}, components: [{{type: CubeCorner, dir: {sign}}}, {{type: BoxCollider, center: [{across}, 0.5, 0], size: [0.1, 1, 0.9]}}, {{type: BoxCollider, center: [0, 0.5, {along}], size: [0.9, 1, 0.1]}}]}}"));
                        break;
                    case '<' or '>' or '^' or 'v':
                        // The place in the string is the direction, and picks the turn as well:
                        // '<' is 0 and turns by 270 degrees, '^' is 2 and isn't turned.
                        int dir = "<>^v".IndexOf(sign);
                        children.Add($"{{name: arrow, {place}, {Solid("CubeArrow", ", dir: " + dir)}, children: [{{from: {Folder}run/arrow.prefab, turn: [0, {new[] { 270, 90, 0, 180 }[dir]}, 0]}}]}}");
                        break;
                    case 's':
                        children.Add($"{{name: stop, {place}, {Solid("CubeStop", "")}, children: [{{from: {Folder}run/stop.prefab}}]}}");
                        break;
                    case 'x':
                        children.Add($"{{name: danger, {place}, {Solid("CubeDanger", "")}, children: [{{from: {Folder}run/danger.prefab}}]}}");
                        break;
                    case 'T':
                        // Searches this room only, and takes its first 't' for every 'T'. The
                        // index counts through the joined rows, so its remainder by Wide is the
                        // column and its quotient the row. The target is measured from the piece,
                        // as CubeTeleport adds the position of its parent.
                        int to = string.Concat(rows).IndexOf('t');
                        if (to < 0) throw new FormatException("the room of a pad 'T' needs a place 't' to which it leads");
                        children.Add(Invariant($"{{name: pad, tag: Teleport, layer: {Passed}, {place}, components: [{{type: CubeTeleport, target: [{to % Wide - Middle}, 0, {rows.Length - 1 - to / Wide}]}}, {{type: BoxCollider, isTrigger: true, center: [0, 0.4, 0], size: [0.5, 0.8, 0.5]}}], children: [{{from: {Folder}run/pad.prefab}}]}}"));
                        break;
                    case 'w':
                        // He stops a hair before it, and feels it from there.
                        children.Add($"{{name: riser, tag: Wall, layer: {Passed}, {place}, components: [{{type: CubeWall}}, {{type: ClipPlayer, clip: {Folder}run/lie.anim, clips: [{Folder}run/lie.anim, {Folder}run/CubeAppear.anim]}}, {{type: BoxCollider, isTrigger: true, center: [0, 0.4, 0], size: [1.5, 0.8, 1.5]}}], children: [{{from: {Folder}run/riser.prefab}}, {{name: wall, tag: Wall, at: [0, 0.5, 0], components: [{{type: BoxCollider}}]}}]}}");
                        break;
                    case 't':
                        children.Add($"{{name: landing, {place}, children: [{{from: {Folder}run/pad.prefab}}]}}");
                        break;
                }
            }
        // Cover gives rectangles by first column, first row and size, while a collider wants its
        // centre. One from column 2 and row 0, 3 wide and 2 deep, in 8 rows, has its centre at x 3
        // - Middle and z 6.5. Two more walls close the sides beyond the drawing.
        if (type != "Bridge")
        {
            foreach ((int x, int y, int wide, int deep) in MapCells.Cover(rows, c => c == '#')) children.Add(Wall(x + (wide - 1) / 2f - Middle, rows.Length - 1 - y - (deep - 1) / 2f, wide, deep));
            foreach (int side in new[] { -1, 1 }) children.Add(Wall(side * (Middle + 1), (rows.Length - 1) / 2f, 1, rows.Length));
        }
        // Inactive until GroundInfo.Place lays it. The key "this.type" sets the field of MapItem,
        // as "type" already names the component.
        return $"  - name: {type}_{variant}\n    active: false\n    components: [{{type: {Space}MapItem, this.type: {type}, h: {rows.Length}, dimianPoss: [{string.Join(", ", boards)}], cubeHoleNews: [{string.Join(", ", gaps)}]}}]\n    children:\n" +
            $"      - {{name: ground, components: [{{type: MeshRenderer, mesh: {Folder}{mesh}, materials: [art/white.mat]}}]}}\n" + string.Concat(children.Select(c => "      - " + c + "\n"));
    }

    static string Wall(float x, float z, int wide, int deep) => Invariant($"{{name: wall, tag: Wall, at: [{x}, 0.5, {z}], components: [{{type: BoxCollider, size: [{wide}, 1, {deep}]}}]}}");

    /// <summary>Of the walls, their tops and studs; a new one every five levels.</summary>
    static readonly string[][] coats = [["#f27d63", "#ff9a7d", "#ffad94"], ["#3da887", "#58c4a1", "#7ad6b8"], ["#8471dd", "#9f8fee", "#b7abf6"], ["#dd6797", "#ee88b2", "#f6a7c7"]];

    /// <summary>Tiles, walls like a garden's, and rounded corners.</summary>
    static string RoomMesh(string[] rows, string[] coat)
    {
        var text = new StringBuilder();
        for (int row = 0; row < rows.Length; row++)
            for (int x = 0; x < Wide; x++)
            {
                char sign = rows[row][x];
                int z = rows.Length - 1 - row;
                // Walls need no tile, since their blocks reach as far down as the tiles do, to
                // -0.5.
                if (sign == '#') continue;
                Box(text, x - Middle, -0.25f, z, 0.98f, 0.5f, 0.98f, (x + row) % 2 == 0 ? "#fdf1d6" : "#f6e3bd");
                if (sign is < '0' or > '3') continue;
                // Moves the bar towards the two closed sides and turns it across them: by 45
                // degrees for '0' and '3', by -45 for '1' and '2'.
                float across = sign is '0' or '2' ? 1 : -1, along = sign is '0' or '1' ? 1 : -1;
                text.Append(Invariant($"- {{shape: RoundedBox, round: 0.05, size: [0.84, 0.4, 0.2], at: [{x - Middle + across * 0.28f}, 0.18, {z + along * 0.28f}], turn: [0, {across * along * 45}, 0], color: \"#ffc53d\"}}\n"));
            }
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(rows, c => c == '#')) Block(text, x + (wide - 1) / 2f - Middle, rows.Length - 1 - y - (deep - 1) / 2f, wide, deep, coat);
        foreach (int side in new[] { -1, 1 }) Block(text, side * (Middle + 1), (rows.Length - 1) / 2f, 1, rows.Length, coat);
        return text.ToString();
    }

    /// <summary>
    /// Expects three colours in coat: body, top and studs. There is a stud for each cell, counted
    /// from the centre: a width of 3 has them at -1, 0 and 1, a width of 4 at -1.5, -0.5, 0.5 and
    /// 1.5.
    /// </summary>
    static void Block(StringBuilder into, float x, float z, float wide, float deep, string[] coat)
    {
        Box(into, x, -0.1f, z, wide, 0.8f, deep, coat[0]);
        Box(into, x, 0.3f, z, wide - 0.12f, 0.12f, deep - 0.12f, coat[1]);
        // Studs, as on a toy brick.
        for (float i = (1 - wide) / 2; i < wide / 2; i++)
            for (float j = (1 - deep) / 2; j < deep / 2; j++)
                into.Append(Invariant($"- {{shape: Cylinder, size: [0.5, 0.14, 0.5], at: [{x + i}, 0.4, {z + j}], color: \"{coat[2]}\"}}\n"));
    }

    /// <summary>What the water shows of a bridge that is still to be built.</summary>
    static string BridgeMesh(string[] rows)
    {
        var text = new StringBuilder();
        for (int row = 0; row < rows.Length; row++)
            for (int x = 0; x < Wide; x++)
                if (rows[row][x] == '=') Gap(text, x - Middle, rows.Length - 1 - row);
        return text.ToString();
    }

    internal static void Gap(StringBuilder into, float x, float z)
    {
        // The smaller, lighter box ends 0.02 above the darker one, so it stays visible; both lie
        // below the tiles, whose tops are at 0.
        Box(into, x, -0.42f, z, 0.86f, 0.1f, 0.86f, "#1d8fae");
        Box(into, x, -0.4f, z, 0.66f, 0.1f, 0.66f, "#2aa9c9");
    }

    /// <summary>
    /// Invariant keeps the point in numbers on machines whose language writes a comma, which would
    /// split a value in these lists.
    /// </summary>
    static void Box(StringBuilder into, float x, float y, float z, float width, float height, float depth, string hue) =>
        into.Append(Invariant($"- {{shape: RoundedBox, round: 0.04, size: [{width}, {height}, {depth}], at: [{x}, {y}, {z}], color: \"{hue}\"}}\n"));
}
