using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The levels of the farm race, from "levels.map" in its folder, seen from above. A level begins with the seconds for each of its fields; a
/// field begins with its crop, and "bonus" where it ends by itself. A sign is a metre: # is full of stalks, P the harvester, the others stand
/// in <see cref="things"/>.
/// </summary>
public sealed class DaroRavuveLevels : Generator
{
    const string Folder = "riveradazo/daroravuve/";

    /// <summary>Where the first harvester stands: the camera begins there, too.</summary>
    const float StartX = -119, StartZ = -78.85f;

    /// <summary>Metres between two fields, and from a field to its fence.</summary>
    const float Gap = 10, Margin = 1.6f;

    /// <summary>Half a step of the grid on which stalks grow, so that a field is even on all sides.</summary>
    const float Shift = 0.125f;

    /// <summary>Meadows and light change from time to time.</summary>
    const int Countries = 3, LevelsInCountry = 4;

    /// <summary>What stands among the stalks and is cut with them.</summary>
    static readonly Dictionary<char, string> things = new() { ['S'] = "sunflower", ['T'] = "clock", ['W'] = "wide", ['F'] = "faster", ['K'] = "scarecrow", ['B'] = "stone" };

    readonly record struct Field(string Crop, bool IsBonus, string[] Rows)
    {
        public int Width => Rows.Max(r => r.Length);
        public int Depth => Rows.Length;

        /// <summary>From the middle of the field to the middle of a rectangle of cells.</summary>
        public (float x, float z) Place(float x, float y, int wide = 1, int deep = 1) => (x + wide / 2f - Width / 2f, Depth / 2f - y - deep / 2f);

        public (float x, float z) Start()
        {
            int y = Array.FindIndex(Rows, r => r.Contains('P'));
            if (y < 0) throw new FormatException("no harvester stands there; write P for one");
            (float x, float z) = Place(Rows[y].IndexOf('P'), y);
            // The cutter reaches far ahead.
            return (x, z - 0.4f);
        }
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, string[] lines) in LevelMaps(Folder).Index())
            yield return new GeneratedFile(Folder + "_game/prefabs/levels/level" + (i + 1) + ".prefab", Level(i + 1, lines));
    }

    static string Level(int number, string[] lines)
    {
        string[] first = lines[0].Split(' ');
        if (first[0] != "time") throw new FormatException("'" + first[0] + "' begins no level; write time and its seconds");
        var text = new StringBuilder(Invariant($$"""
            name: Level{{number}}
            components: [{type: vuskDaroRavuve.Scripts.Main}]
            children:
              - {from: {{Folder}}country{{(number - 1) / LevelsInCountry % Countries + 1}}.prefab}
              - {from: {{Folder}}camera.prefab}
              - {from: {{Folder}}canvas.prefab, set: {$screens/process.vuskDaroRavuve.Scripts.UI.StepSingleProcessView: {totalTime: {{first[1]}} }, $hint: {active: {{(number == 1 ? "true" : "false")}} } } }
              - {from: {{Folder}}sound.prefab}
              - name: LevelManager
                components: [{type: vuskDaroRavuve.Scripts.LevelManager}]
                children:
                  - name: Steps
                    children:

            """));
        List<(Field field, float x, float z)> placed = new();
        foreach (Field field in Fields(lines[1..]))
        {
            (float startX, float startZ) = field.Start();
            // The first harvester stands where the camera is; the next fields lie behind each other.
            float z = placed.Count == 0 ? StartZ - startZ : placed[^1].z + placed[^1].field.Depth / 2f + Gap + field.Depth / 2f;
            placed.Add((field, StartX - startX, z));
        }
        foreach ((Field field, float x, float z) in placed)
            Write(text, field, x, z, (atX, atZ) => placed.Exists(p => MathF.Abs(atX - p.x) < p.field.Width / 2f + Margin + 1.2f && MathF.Abs(atZ - p.z) < p.field.Depth / 2f + Margin + 1.2f));
        return text.ToString();
    }

    static IEnumerable<Field> Fields(string[] lines)
    {
        bool IsHeader(string line) => char.IsAsciiLetterLower(line[0]);
        for (int i = 0; i < lines.Length;)
        {
            if (!IsHeader(lines[i])) throw new FormatException("'" + lines[i] + "' belongs to no field; write its crop first");
            string[] header = lines[i++].Split(' '), rows = [.. lines[i..].TakeWhile(line => !IsHeader(line))];
            i += rows.Length;
            CutCorners(rows);
            yield return new Field(header[0], header.Contains("bonus"), rows);
        }
    }

    /// <summary>No stalk grows in the outermost corners: the harvester turns past them.</summary>
    static void CutCorners(string[] rows)
    {
        foreach (int y in new[] { Array.FindIndex(rows, row => row.Contains('#')), Array.FindLastIndex(rows, row => row.Contains('#')) })
        {
            if (rows[y][0] == '#') rows[y] = "." + rows[y][1..];
            if (rows[y][^1] == '#') rows[y] = rows[y][..^1] + ".";
        }
    }

    static void Write(StringBuilder text, Field field, float x, float z, Func<float, float, bool> isField)
    {
        void Add(string line) => text.Append("            ").Append(line).Append('\n');

        (float startX, float startZ) = field.Start();
        (float width, float depth) = (field.Width, field.Depth);
        text.Append(Invariant($"        - name: Step\n          active: false\n          at: [{x}, 0, {z}]\n"));
        text.Append("          components: [{type: vuskDaroRavuve.Scripts.StepCtrl" + (field.IsBonus ? ", IsQuickJumpStep: true" : "") + "}]\n          children:\n");
        Add(Invariant($"- {{from: {Folder}player.prefab, at: [{startX}, 0, {startZ}]}}"));
        Add(Invariant($"- {{from: {Folder}crops/{field.Crop}.prefab}}"));
        // The camera of the first field keeps away from one, that of the others from the other.
        Add(Invariant($"- {{name: FarPoint, at: [0, 0, {depth / 2 - 0.9f}]}}"));
        Add(Invariant($"- {{name: Limit, layer: L16, at: [0, 0, {depth / 2 + Margin + 1.5f}], components: [{{type: BoxCollider, size: [{width + 4}, 2, 0.1]}}]}}"));
        Add("- {name: Crops}");

        Add("- name: SunFlowers");
        var special = new List<string>();
        for (int row = 0; row < field.Depth; row++)
            for (int column = 0; column < field.Rows[row].Length; column++)
            {
                if (!things.TryGetValue(field.Rows[row][column], out string thing)) continue;
                (float atX, float atZ) = field.Place(column, row);
                special.Add(Invariant($"    - {{from: {Folder}crops/{thing}.prefab, at: [{atX}, 0, {atZ}]}}"));
            }
        if (special.Count > 0) Add("  children:");
        special.ForEach(Add);

        // A piece's measures are those of the area, which counts ten metres as one.
        Add(Invariant($"- name: CropArea\n              at: [{Shift}, 0, {Shift}]\n              scale: [{width / 10}, 1, {depth / 10}]\n              children:"));
        foreach ((int column, int row, int wide, int deep) in MapCells.Cover(field.Rows, c => c == '#'))
        {
            (float atX, float atZ) = field.Place(column, row, wide, deep);
            Add(Invariant($"    - {{name: piece, at: [{(atX - Shift) * 10 / width}, -0.1, {(atZ - Shift) * 10 / depth}], scale: [{wide * 10 / width}, 0.2, {deep * 10 / depth}], components: [{{type: BoxCollider, isTrigger: true}}]}}"));
        }

        Add("- name: Obstacles\n              children:");
        float halfX = width / 2 + Margin, halfZ = depth / 2 + Margin;
        foreach (int side in new[] { -1, 1 })
        {
            Add(Invariant($"    - {{name: wall, at: [{side * (halfX + 0.5f)}, 0.7, 0], scale: [1, 1.4, {halfZ * 2 + 2}], components: [{{type: BoxCollider}}]}}"));
            Add(Invariant($"    - {{name: wall, at: [0, 0.7, {side * (halfZ + 0.5f)}], scale: [{halfX * 2 + 2}, 1.4, 1], components: [{{type: BoxCollider}}]}}"));
        }
        // Round, so that the machine slides past, and narrower than it looks, so that the cutter reaches the stalks beside it.
        foreach ((float atX, float atZ, float size) in Rocks(field))
            Add(Invariant($"    - {{name: rock, at: [{atX}, 0.7, {atZ}], components: [{{type: CapsuleCollider, radius: {size / 2 - 0.35f}, height: {size + 1}}}]}}"));

        Add("- name: Ground\n              children:");
        foreach ((int column, int row, int wide, int deep) in MapCells.Cover(field.Rows, c => c is '#' or 'o' || things.ContainsKey(c)))
        {
            (float atX, float atZ) = field.Place(column, row, wide, deep);
            Add(Invariant($"    - {{name: soil, at: [{atX}, -0.02, {atZ}], scale: [{wide + 0.3f}, 0.06, {deep + 0.3f}], components: [{{type: MeshRenderer, mesh: art/shapes/cube.mesh, materials: [{Folder}soil.mat]}}]}}"));
        }

        foreach (string thing in Scenery(field, x, z, isField)) Add("    - " + thing);

        (int cellsX, int cellsZ) = ((int)MathF.Ceiling(width / 2), (int)MathF.Ceiling(depth / 2));
        Add(Invariant($"- {{name: Area, at: [0, 0.5, 0], components: [{{type: vuskDaroRavuve.Scripts.Framework.UnlimitedTriggerArea.UnlimitedTriggerArea, isCreateTrigger: true, xCellCount: {cellsX}, zCellCount: {cellsZ}, size: [{width + 1}, 3, {depth + 1}]}}]}}"));
    }

    static string Shown(string mesh, float x, float z, float wide, float high, float deep, int turn) =>
        Invariant($"{{name: {mesh}, at: [{x}, 0, {z}], turn: [0, {turn}, 0], scale: [{wide}, {high}, {deep}], components: [{{type: MeshRenderer, mesh: {Folder}{mesh}.mesh, materials: [art/white.mat]}}]}}");

    /// <summary>Rocks in the field, the fence around it, and what stands beyond.</summary>
    static IEnumerable<string> Scenery(Field field, float x, float z, Func<float, float, bool> isField)
    {
        foreach ((float atX, float atZ, float size) in Rocks(field)) yield return Shown("rock", atX, atZ, size, 0.4f + 0.4f * size, size, (int)(atX * 50));
        float halfX = field.Width / 2f + Margin, halfZ = field.Depth / 2f + Margin;
        foreach (int side in new[] { -1, 1 })
        {
            foreach ((float at, float size) in Row(halfX)) yield return Shown("fence", at, side * halfZ, size, 1, 1, 0);
            foreach ((float at, float size) in Row(halfZ)) yield return Shown("fence", side * halfX, at, size, 1, 1, 90);
        }
        // The same each time for the same place.
        var chance = new Random((int)(x * 31 + z * 17));
        for (int i = 0; i < 26; i++)
        {
            float angle = i * 2 * MathF.PI / 26, away = 1.5f + chance.NextSingle() * 4, size = 1.1f + chance.NextSingle() * 0.8f;
            float atX = MathF.Cos(angle) * (halfX + away) * 1.25f, atZ = MathF.Sin(angle) * (halfZ + away) * 1.25f;
            if (isField(x + atX, z + atZ)) continue;
            yield return chance.Next(5) switch
            {
                0 => Shown("bale", atX, atZ, 1, 1, 1, chance.Next(180)),
                // Elsewhere they would stand between the camera and the next field.
                1 or 2 when MathF.Abs(atX) > halfX + 1 => Invariant($"{{from: art/tree.prefab, at: [{atX}, 0, {atZ}], scale: [{size}, {size}, {size}]}}"),
                _ => Invariant($"{{from: art/bush.prefab, at: [{atX}, 0, {atZ}], scale: [{size}, {size}, {size}]}}"),
            };
        }
    }

    /// <summary>Pieces of a fence side by side: the middle of each, and how much of its two metres it has.</summary>
    static IEnumerable<(float at, float size)> Row(float half)
    {
        int count = (int)MathF.Ceiling(half);
        for (int i = 0; i < count; i++) yield return ((i + 0.5f) * 2 * half / count - half, half / count);
    }

    /// <summary>One for each square of cells.</summary>
    static IEnumerable<(float x, float z, float size)> Rocks(Field field)
    {
        foreach ((int column, int row, int wide, int deep) in MapCells.Cover(field.Rows, c => c == 'o'))
        {
            int size = Math.Min(wide, deep);
            for (int i = 0; i < wide / size; i++)
                for (int j = 0; j < deep / size; j++)
                {
                    (float x, float z) = field.Place(column + i * size, row + j * size, size, size);
                    yield return (x, z, size);
                }
        }
    }
}
