using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The towers, from "levels.map", and the table that says how many shots each gives.
/// </summary>
/// <remarks>
/// A level begins with its settings, such as "shots 3 push 1.2 rock wide deep 2 hue red size 1.5". Its rows follow, the highest first, as
/// one sees them from the ship. A block is two letters wide: "oo" wood, "##" stone, "tt" powder, "^^" a roof. "="
/// is a plank as long as the row of them, "|" a post as high as the column, and "g" a pane of glass in both ways. "@6o" lays a ring
/// of six blocks. "--" ends what stands in front; behind it follows what that hides.
/// </remarks>
sealed class TowerLevels : Generator
{
    const string Folder = "riveradazo/lastpieces/";
    const int FirstTemplate = 1000;

    /// <summary>Metres: a block's edge, a plank's height, and from the level's own place up to the rock's top, which is the pass height.</summary>
    const float Block = 10, Thin = 5, Ground = 25.3f, PassHeight = 28;

    /// <summary>Between neighbours, so that they don't press against each other.</summary>
    const float Gap = 0.06f;

    /// <summary>A block of each kind weighs so much.</summary>
    static readonly Dictionary<char, float> weights = new() { ['o'] = 1, ['#'] = 2, ['g'] = 0.6f, ['t'] = 1, ['='] = 0.6f, ['|'] = 1, ['^'] = 0.6f };

    static readonly Dictionary<char, string> names = new() { ['o'] = "wood", ['#'] = "stone", ['g'] = "glass", ['t'] = "powder", ['='] = "plank", ['|'] = "post", ['^'] = "roof" };

    sealed record Piece(char kind, Engine.Vector3 at, Engine.Vector3 size, float turn = 0);

    readonly Dictionary<string, string> meshes = new();

    public override IEnumerable<GeneratedFile> Make()
    {
        meshes.Clear();
        var table = new StringBuilder("key\tshots\tlevel\tpass height\tforce\nChangeID\tChange\tLevel\tHeigh\tPowerMul\n");
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            Dictionary<string, string> settings = rows[0].Split(' ', StringSplitOptions.RemoveEmptyEntries).Chunk(2).ToDictionary(pair => pair[0], pair => pair[1]);
            table.Append(Invariant($"{FirstTemplate + i + 1}\t{int.Parse(settings["shots"])}\t{i + 1}\t{PassHeight}\t{float.Parse(settings["push"])}\n"));
            yield return File($"prefab/level/level_{FirstTemplate + i + 1}.prefab", Level(settings, Layers(rows[1..], int.Parse(settings.GetValueOrDefault("deep", "1")))));
        }
        yield return File("chances.txt", table.ToString());
        foreach ((string name, string text) in meshes) yield return File($"pieces/{name}.mesh", text);
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    static List<Piece> Layers(string[] rows, int deep)
    {
        float half = rows.Where(row => row[0] is not ('@' or '-')).Select(row => row.Length).DefaultIfEmpty().Max() * Block / 4;
        int count = rows.Count(row => row[0] == '-') + 1, layer = 0;
        var pieces = new List<Piece>();
        for (int start = 0, end; start < rows.Length; start = end + 1, layer++)
        {
            for (end = start; end < rows.Length && rows[end][0] != '-'; end++) { }
            Build(pieces, rows[start..end], deep, half, (layer - (count - 1) / 2f) * deep * Block);
        }
        return pieces;
    }

    /// <param name="half">Of the whole map's width.</param>
    /// <param name="away">How far behind the middle it stands.</param>
    static void Build(List<Piece> pieces, string[] rows, int deep, float half, float away)
    {
        float up = Ground;
        int ring = 0;
        for (int r = rows.Length - 1; r >= 0; r--)
        {
            string row = rows[r];
            if (row[0] == '@')
            {
                Ring(pieces, row, up, ring++ % 2 == 1);
                up += Block;
                continue;
            }
            float high = row.All(c => c is '=' or ' ') ? Thin : Block;
            for (int start = 0, end; start < row.Length; start = end)
            {
                char kind = row[start];
                for (end = start + 1; end < row.Length && row[end] == kind; end++) { }
                if (kind == ' ') continue;
                if (!weights.ContainsKey(kind)) throw new FormatException($"'{row}' has a letter that is no piece: {kind}");
                // Posts are one letter wide, planks and panes as wide as their row, and all others two letters.
                int letters = kind == '|' ? 1 : kind is '=' or 'g' ? end - start : 2;
                if ((end - start) % letters != 0) throw new FormatException($"'{row}' has half a block");
                for (int at = start; at < end; at += letters)
                {
                    float tall = high;
                    if (kind is '|' or 'g')
                    {
                        // One post or pane runs through all rows that show it; its lowest row makes it.
                        string part = row[at..(at + letters)];
                        if (r + 1 < rows.Length && Shows(rows[r + 1], at, part)) continue;
                        for (int above = r - 1; above >= 0 && Shows(rows[above], at, part); above--) tall += Block;
                    }
                    float wide = letters * Block / 2, x = at * Block / 2 + wide / 2 - half;
                    int layers = kind == '=' ? 1 : deep;
                    float thick = kind == '=' ? deep * Block : kind == '|' ? Block / 2 : Block;
                    for (int layer = 0; layer < layers; layer++)
                        pieces.Add(new Piece(kind, new(x, up + tall / 2, away + (layer - (layers - 1) / 2f) * Block), new(wide - Gap, tall, thick - Gap)));
                }
            }
            up += high;
        }
    }

    /// <summary>It has this part at the place, and no longer one of its kind.</summary>
    static bool Shows(string row, int at, string part) =>
        row.Length >= at + part.Length && row[at..(at + part.Length)] == part && (part[0] == '|' || At(row, at - 1) != part[0] && At(row, at + part.Length) != part[0]);

    static char At(string row, int place) => place >= 0 && place < row.Length ? row[place] : ' ';

    /// <summary>Every other ring is turned by half a block, as masons do.</summary>
    static void Ring(List<Piece> pieces, string row, float up, bool isOdd)
    {
        int count = int.Parse(row[1..^1]);
        float radius = Block * 0.54f / MathF.Tan(MathF.PI / count) + 3;
        for (int i = 0; i < count; i++)
        {
            float turn = 360f / count * (i + (isOdd ? 0.5f : 0));
            (float sin, float cos) = MathF.SinCos(turn * MathF.PI / 180);
            pieces.Add(new Piece(row[^1], new(sin * radius, up + Block / 2, cos * radius), new(Block, Block, 6), turn));
        }
    }

    string Level(Dictionary<string, string> settings, List<Piece> pieces)
    {
        var text = new StringBuilder($$"""
            name: Tower
            active: false
            components: [{type: LastPiecesEnter.TowerRock, rock: {{settings.GetValueOrDefault("rock", "wide")}}}]
            children:

            """);
        string hue = settings.GetValueOrDefault("hue", "orange");
        float scale = float.Parse(settings.GetValueOrDefault("size", "1"));
        foreach (Piece built in pieces)
        {
            // Large pieces weigh no more than small ones, so that they fly as far.
            float mass = weights[built.kind] * built.size.x * built.size.y * built.size.z / (Block * Block * Block);
            Piece piece = built with { size = built.size * scale, at = built.at * scale + Engine.Vector3.up * (Ground * (1 - scale)) };
            Engine.Vector3 size = piece.size;
            string tag = piece.kind switch { 'g' => ", tag: Glass", 't' => ", tag: TNT", _ => "" }, material = piece.kind == 'g' ? Folder + "glass.mat" : "art/white.mat";
            text.Append(Invariant($"  - {{name: {names[piece.kind]}, at: [{piece.at.x}, {piece.at.y}, {piece.at.z}], turn: [0, {piece.turn}, 0], children: [{{name: root, layer: L12{tag}, components: [{{type: MeshRenderer, mesh: {Folder}pieces/{Mesh(piece, hue)}.mesh, materials: [{material}]}}, {{type: BoxCollider, size: [{size.x}, {size.y}, {size.z}], friction: 0.35}}, {{type: Body, mass: {mass}}}]}}]}}\n"));
        }
        return text.ToString();
    }

    /// <returns>The name of a mesh for the piece; equal ones share it.</returns>
    string Mesh(Piece piece, string hue)
    {
        Engine.Vector3 s = piece.size;
        string name = Invariant($"{names[piece.kind]}{(piece.kind == 'o' ? "_" + hue : "")}_{MathF.Round(s.x)}_{MathF.Round(s.y)}_{MathF.Round(s.z)}");
        meshes.TryAdd(name, piece.kind switch
        {
            'o' => Box(s, 0, 1.1f, hue) + Box(new(s.x * 0.62f, s.y * 0.62f, s.z + 0.5f), 0, 0.8f, hue + "-light"),
            '#' => Box(s, 0, 0.9f, "\"#8d93b8\"") + Box(new(s.x * 0.4f, s.y * 0.28f, s.z + 0.4f), -0.22f, 0.5f, "\"#a9aece\"") + Box(new(s.x * 0.3f, s.y * 0.24f, s.z + 0.4f), 0.2f, 0.5f, "\"#7a80a6\""),
            'g' => Box(s, 0, 0.8f, "white"),
            't' => Box(s, 0, 1.1f, "red") + Box(new(s.x + 0.3f, s.y * 0.34f, s.z + 0.3f), 0, 0.4f, "yellow") + Invariant($"- {{shape: Star, size: [{s.y * 0.5f}, {s.y * 0.5f}, {s.z + 1.4f}], color: red-dark}}\n"),
            '^' => Invariant($"- {{shape: Cone, size: [{s.x * 1.3f}, {s.y}, {s.z * 1.3f}], round: 0.5, color: red}}\n- {{shape: Sphere, size: [2, 2, 2], at: [0, {s.y / 2}, 0], color: yellow}}\n"),
            '=' => Box(s, 0, 0.8f, "brown-light") + Box(new(s.x - 3, s.y * 0.2f, s.z + 0.3f), 0, 0.2f, "brown"),
            _ => Box(s, 0, 0.9f, "cream") + Box(new(s.x + 0.5f, 2.4f, s.z + 0.5f), 0.5f - 1.2f / s.y, 0.6f, "yellow-dark") + Box(new(s.x + 0.5f, 2.4f, s.z + 0.5f), -0.5f + 1.2f / s.y, 0.6f, "yellow-dark"),
        });
        return name;

        string Box(Engine.Vector3 size, float above, float round, string color) =>
            Invariant($"- {{shape: RoundedBox, size: [{size.x}, {size.y}, {size.z}], round: {round}, at: [0, {above * s.y}, 0], color: {color}}}\n");
    }
}
