using System.Globalization;
using System.Text;
using static System.FormattableString;

namespace Packer.Kit;

/// <summary>
/// The levels of the stealth game, from "levels.map" in its folder, seen from above. # is a wall, S the lift, X the way out; the other signs stand in
/// <see cref="things"/>. A map becomes the template with the walls, and the list of what stands between them.
/// </summary>
public sealed class StealthLevels : Generator
{
    const string Folder = "riveradazo/ririzidoriduv/";
    const float Cell = 2.5f, WallHeight = 1.9f;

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
            yield return new GeneratedFile(path + ".prefab", Encoding.UTF8.GetBytes(Template(rows)));
            yield return new GeneratedFile(path + "json.json", Encoding.UTF8.GetBytes(List(rows)));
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

    static string Template(string[] rows)
    {
        var text = new StringBuilder("from: " + Folder + "root.prefab\nname: Level\nchildren:\n");
        foreach ((float x, float z, float width, float depth) in Boxes(rows, c => c == '#'))
        {
            text.Append(Invariant($"  - {{name: Wall, layer: L12, at: [{x}, {WallHeight / 2}, {z}], scale: [{width}, {WallHeight}, {depth}], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [{Folder}wall.mat]}}, {{type: BoxCollider}}]}}\n"));
            text.Append(Invariant($"  - {{name: top, at: [{x}, {WallHeight}, {z}], scale: [{width + 0.06f}, 0.16, {depth + 0.06f}], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [{Folder}walltop.mat]}}]}}\n"));
        }
        // The lift comes up through a hole. Behind the way out the ground goes on until the picture is dark.
        foreach ((float x, float z, float width, float depth) in Boxes(rows, c => c != 'S').Append(Beyond(rows)))
            text.Append(Invariant($"  - {{name: Floor, layer: L12, at: [{x}, -0.25, {z}], scale: [{width}, 0.5, {depth}], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [{Folder}floor.mat]}}, {{type: BoxCollider}}]}}\n"));
        if (rows.Any(r => r.Contains('B')))
            for (int i = 0; i < 2; i++)
            {
                (float x, float z) = Place(rows, i == 0 ? 1 : rows[0].Length - 2, 6);
                text.Append(Invariant($"  - {{name: BossTaopao{i + 1}, at: [{x}, 0, {z}]}}\n"));
            }
        return text.ToString();
    }

    /// <summary>So long that the fastest player still runs when it gets dark.</summary>
    static (float, float, float, float) Beyond(string[] rows)
    {
        (float x, float z) = Place(rows, rows[0].IndexOf('X'), -9);
        return (x, z, Cell, Cell * 17);
    }

    /// <summary>Covers all cells of a kind with few boxes: middle and size.</summary>
    static IEnumerable<(float x, float z, float width, float depth)> Boxes(string[] rows, Func<char, bool> isKind)
    {
        bool[,] done = new bool[rows.Length, rows[0].Length];
        bool Free(int y, int x) => y < rows.Length && x < rows[0].Length && !done[y, x] && isKind(rows[y][x]);
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[0].Length; x++)
            {
                if (!Free(y, x)) continue;
                int wide = 1, deep = 1;
                while (Free(y, x + wide)) wide++;
                while (Enumerable.Range(x, wide).All(c => Free(y + deep, c))) deep++;
                for (int i = 0; i < deep; i++)
                    for (int j = 0; j < wide; j++) done[y + i, x + j] = true;
                (float left, float far) = Place(rows, x + (wide - 1) / 2f, y + (deep - 1) / 2f);
                yield return (left, far, wide * Cell, deep * Cell);
            }
    }
}
