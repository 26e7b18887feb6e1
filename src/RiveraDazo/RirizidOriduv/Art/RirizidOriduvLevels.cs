using System.Globalization;
using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The levels of the stealth game, from "levels.map" in its folder, seen from above. # is a wall, S the lift, X the way out; the other signs stand in
/// <see cref="things"/>. A map becomes the template with the walls, and the list of what stands between them.
/// </summary>
public sealed class RirizidOriduvLevels : Generator
{
    const string Folder = "riveradazo/ririzidoriduv/";
    const float Cell = 2.5f, WallHeight = 1.9f;

    /// <summary>Buildings have their own floors and walls; each holds a few levels.</summary>
    const int Styles = 4, LevelsInStyle = 2;

    /// <summary>Below the front wall, where the picture would be empty.</summary>
    static readonly (string plant, float x, float z, float size)[] garden =
    [
        ("tree", -9.6f, -4.2f, 1.5f), ("bush", -6.9f, -3.4f, 1.5f), ("bush", -4.9f, -5.6f, 1.1f), ("bush", 4.6f, -3.6f, 1.2f), ("bush", 7.2f, -5.4f, 1.6f), ("tree", 10, -3.8f, 1.7f),
        ("bush", -1.8f, -8, 1.3f), ("tree", 3.4f, -8.4f, 1.2f), ("tree", -6.4f, -9, 1.4f), ("bush", 8.8f, -9.4f, 1.4f),
    ];

    /// <summary>Template and turn in degrees. Guards with a round walk it in the direction they look.</summary>
    static readonly Dictionary<char, (string name, int turn)> things = new()
    {
        ['^'] = ("Enemy", 0), ['>'] = ("Enemy", 90), ['v'] = ("Enemy", 180), ['<'] = ("Enemy", 270),
        ['n'] = ("EnemyShort", 0), ['z'] = ("EnemyShort", 90), ['s'] = ("EnemySniper", 90), ['S'] = ("Elevator_start", 0), ['X'] = ("End_01", 0),
        ['h'] = ("EnemyVisor", 90), ['w'] = ("EnemyWithShield", 90), ['B'] = ("EnemyBoss", 180),
        ['c'] = ("Coin", 0), ['k'] = ("Key", 0), ['d'] = ("Door", 0), ['l'] = ("LaserGate", 0), ['e'] = ("ElectricFloor", 0), ['b'] = ("Crate", 0),
        ['o'] = ("LvCamera", 0), ['a'] = ("AlarmLight", 0),
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        int level = 0;
        foreach (string[] rows in LevelMaps(Folder))
        {
            string path = Folder + "prefab/levelcomponents/lv" + ++level;
            yield return new GeneratedFile(path + ".prefab", Template(rows, (level - 1) / LevelsInStyle % Styles + 1));
            yield return new GeneratedFile(path + "json.json", List(rows));
        }
    }

    static (float x, float z) Place(string[] rows, float column, float row) => ((column - (rows[0].Length - 1) / 2f) * Cell, (rows.Length - 1 - row) * Cell);

    static string List(string[] rows)
    {
        var written = new List<string>();
        // The player before all who look for him.
        foreach (bool isStart in new[] { true, false })
            for (int y = 0; y < rows.Length; y++)
                for (int x = 0; x < rows[y].Length; x++)
                {
                    if (!things.TryGetValue(rows[y][x], out (string name, int turn) thing) || rows[y][x] == 'S' != isStart) continue;
                    (float atX, float atZ) = Place(rows, x, y);
                    if (isStart) written.Add(Entry("Character", atX, atZ, 0));
                    written.Add(Entry(thing.name, atX, atZ, thing.turn));
                }
        return "{\"mLvInfo\": [\n" + string.Join(",\n", written) + "\n]}\n";
    }

    static string Entry(string name, float x, float z, int turn) => Invariant($"  {{\"mName\": \"{name}\", \"mPosition\": {{\"x\": {x}, \"y\": 0, \"z\": {z}}}, \"mRotation\": {{\"x\": 0, \"y\": {turn}, \"z\": 0}}}}");

    static string Template(string[] rows, int style)
    {
        var text = new StringBuilder("from: " + Folder + "root.prefab\nname: Level\nchildren:\n");
        foreach ((float x, float z, float width, float depth) in Boxes(rows, c => c == '#'))
        {
            text.Append(Invariant($"  - {{name: Wall, layer: L12, at: [{x}, {WallHeight / 2}, {z}], scale: [{width}, {WallHeight}, {depth}], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [{Folder}wall{style}.mat]}}, {{type: BoxCollider, friction: 0}}]}}\n"));
            text.Append(Invariant($"  - {{name: top, at: [{x}, {WallHeight}, {z}], scale: [{width + 0.06f}, 0.16, {depth + 0.06f}], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [{Folder}walltop{style}.mat]}}]}}\n"));
        }
        // The lift comes up through a hole. Behind the way out the ground goes on until the picture is dark.
        foreach ((float x, float z, float width, float depth) in Boxes(rows, c => c != 'S').Append(Beyond(rows)))
            text.Append(Invariant($"  - {{name: Floor, layer: L12, at: [{x}, -0.25, {z}], scale: [{width}, 0.5, {depth}], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [{Folder}floor{style}.mat]}}, {{type: BoxCollider}}]}}\n"));
        foreach ((float x, float z, float width, float depth) in Lawn(rows))
            text.Append(Invariant($"  - {{name: lawn, at: [{x}, -0.6, {z}], scale: [{width}, 0.2, {depth}], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [{Folder}outside.mat]}}]}}\n"));
        foreach ((string plant, float x, float z, float size) in garden.Concat(Avenue(rows))) text.Append(Invariant($"  - {{from: art/{plant}.prefab, at: [{x}, -0.5, {z}], scale: [{size}, {size}, {size}]}}\n"));
        foreach (string thing in Museum(rows, style)) text.Append("  - " + thing + "\n");
        if (rows.Any(r => r.Contains('B')))
            for (int i = 0; i < 2; i++)
            {
                (float x, float z) = Place(rows, i == 0 ? 1 : rows[0].Length - 2, 6);
                text.Append(Invariant($"  - {{name: BossTaopao{i + 1}, at: [{x}, 0, {z}]}}\n"));
            }
        return text.ToString();
    }

    static readonly string[] treasures = ["vase", "gem", "trophy", "plant"], rugs = ["red-dark", "purple-dark", "orange-dark", "red-dark"], paintings = ["hills", "lady", "boat", "town"];

    /// <summary>What makes a building worth guarding: a rug to the way out, paintings, treasures on the walls inside, and lamps.</summary>
    static IEnumerable<string> Museum(string[] rows, int style)
    {
        int last = rows[0].Length - 1, start = Array.FindIndex(rows, r => r.Contains('S'));
        (float x, float front) = Place(rows, rows[start].IndexOf('S'), start - 0.5f);
        float back = Place(rows, 0, 0.5f).z, middle = (front + back) / 2, side = (last / 2f + 0.1f) * Cell;
        yield return Invariant($"{{name: rug, at: [{x}, 0.006, {middle}], scale: [2.2, 0.012, {back - front}], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [art/yellow-dark.mat]}}]}}");
        yield return Invariant($"{{name: rug, at: [{x}, 0.012, {middle}], scale: [1.9, 0.02, {back - front}], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [art/{rugs[style - 1]}.mat]}}]}}");
        for (int i = 0; i < 4; i++)
        {
            float at = (i < 2 ? i - 3.1f : i + 0.1f) * Cell;
            yield return Invariant($"{{name: painting, at: [{at}, 1.05, {back - 0.05f}], scale: [1.5, 1.2, 0.1], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [art/yellow.mat]}}]}}");
            yield return Invariant($"{{name: canvas, at: [{at}, 1.05, {back - 0.08f}], scale: [1.25, 0.95, 0.1], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [art/cream.mat]}}]}}");
            yield return Invariant($"{{name: picture, at: [{at}, 1.05, {back - 0.15f}], components: [{{type: SpriteRenderer, sprite: {Folder}sprites.png${paintings[(i + style) % 4]}, sortingOrder: -1}}]}}");
            // Two on each side; a surface takes the light of four.
            yield return Invariant($"{{from: {Folder}lamp.prefab, at: [{(i % 2 == 0 ? -side : side)}, {WallHeight}, {front + (back - front) * (i < 2 ? 0.22f : 0.75f)}]}}");
        }
        for (int i = 0; i < 4; i++) yield return Invariant($"{{from: {Folder}lamp.prefab, at: [{x + (i % 2 == 0 ? -2 : 2)}, -0.5, {back + 7 + i * 8}], scale: [1.5, 1.5, 1.5]}}");
        for (int row = 1; row < rows.Length - 1; row++)
            for (int column = 1; column < last; column++)
            {
                if (rows[row][column] != '#') continue;
                (float left, float far) = Place(rows, column, row);
                yield return Invariant($"{{name: treasure, at: [{left}, {WallHeight + 0.08f}, {far}], components: [{{type: MeshRenderer, mesh: {Folder}{treasures[(column * 3 + row + style) % 4]}.mesh, materials: [art/white.mat]}}]}}");
            }
    }

    /// <summary>Around the building, not below it: the lift has its shaft there.</summary>
    static IEnumerable<(float, float, float, float)> Lawn(string[] rows)
    {
        const float far = 60;
        float half = rows[0].Length * Cell / 2, front = -Cell / 2, back = rows.Length * Cell + front;
        yield return (0, front - far / 2, far * 2, far);
        yield return (0, back + far / 2, far * 2, far);
        foreach (int side in new[] { -1, 1 }) yield return (side * (half + far) / 2, (front + back) / 2, far - half, back - front);
    }

    /// <summary>On both sides of the way that leads off.</summary>
    static IEnumerable<(string, float, float, float)> Avenue(string[] rows)
    {
        (float x, float z) = Place(rows, rows[0].IndexOf('X'), 0);
        for (int i = 0; i < 11; i++)
            foreach (int side in new[] { -1, 1 })
            {
                bool isTree = (i + (side + 1) / 2) % 2 == 0;
                yield return (isTree ? "tree" : "bush", x + side * (isTree ? 3.6f : 2.9f), z + 3.4f + i * 3.6f, 1.2f + i % 3 * 0.2f);
            }
    }

    /// <summary>So long that the fastest player still runs when it gets dark.</summary>
    static (float, float, float, float) Beyond(string[] rows)
    {
        (float x, float z) = Place(rows, rows[0].IndexOf('X'), -9);
        return (x, z, Cell, Cell * 17);
    }

    /// <summary>Covers all cells of a kind with few boxes: middle and size.</summary>
    static IEnumerable<(float x, float z, float width, float depth)> Boxes(string[] rows, Func<char, bool> isKind) =>
        MapCells.Cover(rows, isKind).Select(box =>
        {
            (float x, float z) = Place(rows, box.x + (box.wide - 1) / 2f, box.y + (box.deep - 1) / 2f);
            return (x, z, box.wide * Cell, box.deep * Cell);
        });
}
