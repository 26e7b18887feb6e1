/*
 * Turns the drawn maps into one JSON file a level and a CSV table with a row for each. Make reads
 * a map's first line for island and numbers, adds the row, and gives the lines below to Island,
 * which changes signs into nodes and lets Faults check distances before the file is made. A map
 * that breaks a rule throws, which ends the run before the table, written last, comes out. Names
 * and outlines of the islands come from IslandWarIslands.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;
using Engine;

namespace Art;

/// <summary>
/// The table of levels and a file for each island. "levels.map" begins each with its island and numbers, such as
/// "round energy=6 ships=1 home=300 send=101#101", and draws it from above, the near shore below. A letter for a squad may
/// be another soldier in this level: "a=603".
/// </summary>
sealed class IslandWarLevels : Generator
{
    const string Art = IslandWarSoldiers.Art;

    /// <summary>Metres of a sign.</summary>
    const float Cell = 5;

    static readonly Dictionary<char, string> things = new()
    {
        ['H'] = "building/home", ['S'] = "building/camp", ['G'] = "building/mine", ['-'] = "building/wall", ['|'] = "building/wall", ['+'] = "building/post",
        ['R'] = "ground/rock", ['T'] = "ground/tree", ['P'] = "ground/palm", ['o'] = "ground/bush",
    };

    static readonly Dictionary<char, int> squads = new()
    {
        ['i'] = 101, ['k'] = 201, ['r'] = 301, ['w'] = 401, ['x'] = 501, ['a'] = 601, ['h'] = 701, ['f'] = 801, ['c'] = 901, ['m'] = 1001,
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        var table = new StringBuilder("#,#,id,mapId,energy,basecampHp,militarycampHp,goldmineHp,palingHp,shipNum,soldierId,level\n");
        table.Append("#,#,int,string,int,int,int,int,int,int,string,string\n#,#,level,island,to spend,base,camp,mine,wall,boats,who may be sent,file\n#,#,,,,,,,,,,\n");
        foreach ((int i, string[] rows) in LevelMaps(IslandWarSoldiers.Folder).Index())
        {
            int number = i + 1;
            string[] words = rows[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (!IslandWarIslands.All.Any(island => island.name == words[0])) throw new FormatException("'" + words[0] + "' is no island");
            // "energy=6" becomes the pair energy and 6; a word with no = or with two is refused,
            // and a name said twice makes ToDictionary throw. Names nobody asks for are not
            // reported.
            Dictionary<string, string> said = words.Skip(1).Select(w => w.Split('=')).ToDictionary(w => w[0], w => w.Length == 2 ? w[1] : throw new FormatException("'" + w[0] + "' has no value; write it like energy=6"));
            string Said(string name, string otherwise) => said.GetValueOrDefault(name, otherwise);
            // The cells follow the order of the heading above; the two empty ones stand under its
            // # columns. A number left out of the map gets its default here, so energy is 6 if
            // nothing is said.
            table.AppendJoin(',', "", "", number, words[0], Said("energy", "6"), Said("home", "400"), Said("camp", "300"), Said("mine", "200"), Said("wall", "200"), Said("ships", "1"), Said("send", "101#101"), "Level" + number).Append('\n');
            yield return new(IslandWarSoldiers.Folder + "prefabs/levelconfig/level" + number + ".json", Island(words[0], said, rows[1..]).ToJsonString());
        }
        yield return new(IslandWarSoldiers.Folder + "data/static/level.csv", table.ToString());
    }

    /// <summary>
    /// The ground comes as first child, then a node for each sign, under one root. Rocks and plants
    /// turn by x and y alone, so the same map gives the same file: at x 2, y 1 it is 134 + 131 =
    /// 265 degrees.
    /// </summary>
    static JsonObject Island(string island, Dictionary<string, string> said, string[] rows)
    {
        var parts = new JsonArray { Node(island, Vector3.zero, 0, "ground/" + island) };
        int wide = rows.Max(r => r.Length);
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
            {
                char sign = rows[y][x];
                if (sign is ' ' or '.') continue;
                // The map's middle is the origin, measured by its longest row. In a map 5 wide and
                // 3 high the top left sign lands at x = (0 - 2) * 5 = -10 and z = (1 - 0) * 5 = 5,
                // so upper rows lie at greater z.
                var at = new Vector3((x - (wide - 1) / 2f) * Cell, 0, ((rows.Length - 1) / 2f - y) * Cell);
                // Squads look out to sea, trees each another way.
                float outward = MathF.Atan2(at.x, at.z) * Maths.ToDegrees;
                if (squads.TryGetValue(sign, out int soldier))
                {
                    int id = said.TryGetValue(sign.ToString(), out string other) ? int.Parse(other, CultureInfo.InvariantCulture) : soldier;
                    parts.Add(Node("squad", at, outward, null, id));
                }
                else if (!things.TryGetValue(sign, out string thing)) throw new FormatException("'" + sign + "' means nothing on an island");
                else parts.Add(Node(thing[(thing.IndexOf('/') + 1)..], at, sign switch { '|' => 90, 'R' or 'T' or 'P' or 'o' => (x * 67 + y * 131) % 360, 'H' or 'S' or 'G' => 180, _ => 0 }, thing));
            }
        foreach (string fault in Faults(island, rows)) throw new FormatException(fault);
        JsonObject root = Node("Level", Vector3.zero, 0, null);
        root["ChildArr"] = parts;
        return root;
    }

    /// <summary>What would let a squad stand somewhere for ever: a boat that lands in a house, or a house so near to a wall that archers stop behind it.</summary>
    static IEnumerable<string> Faults(string island, string[] rows)
    {
        Func<float, float> radius = IslandWarIslands.All.First(i => i.name == island).radius;
        const string houses = "HSG", walls = "-|+", solid = houses + walls + "R";
        var placed = new List<(char sign, float x, float z, int row)>();
        int wide = rows.Max(r => r.Length);
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                if (solid.Contains(rows[y][x])) placed.Add((rows[y][x], (x - (wide - 1) / 2f) * Cell, ((rows.Length - 1) / 2f - y) * Cell, y));
        foreach ((char sign, float x, float z, int row) in placed)
        {
            // The distance runs along the ray from the middle, not to the nearest shore. On
            // "round" at angle 0 the radius is about 34.8, so a house at x = 25 has 9.8 left and
            // fails, while a wall there passes with its 8.
            float shore = radius(MathF.Atan2(z, x)) - MathF.Sqrt(x * x + z * z), least = houses.Contains(sign) ? 10.5f : 8;
            if (shore < least) yield return $"'{sign}' in row {row + 1} stands {shore:0.0} units from the sea; boats need {least}";
            if (houses.Contains(sign) && placed.Any(w => walls.Contains(w.sign) && MathF.Max(MathF.Abs(w.x - x), MathF.Abs(w.z - z)) < 2 * Cell))
                yield return $"'{sign}' in row {row + 1} has a wall beside it; leave two signs between";
        }
    }

    /// <param name="squad">The soldiers' number, or 0 for a thing.</param>
    static JsonObject Node(string name, Vector3 at, float turn, string thing, int squad = 0)
    {
        Rotation rotation = Rotation.Euler(0, turn, 0);
        // The name decides the layer, so Island must pass the part after the slash: "wall", not
        // "building/wall".
        var node = new JsonObject { ["name"] = name, ["Layer"] = name is "wall" or "post" or "rock" ? 15 : 0 };
        void Write(string field, params (string axis, float value)[] values)
        {
            foreach ((string axis, float value) in values) node[field + "." + axis] = MathF.Round(value, 4);
        }
        Write("LocalPosition", ("x", at.x), ("y", at.y), ("z", at.z));
        Write("LocalRotation", ("x", rotation.x), ("y", rotation.y), ("z", rotation.z), ("w", rotation.w));
        Write("LocalScale", ("x", 1), ("y", 1), ("z", 1));
        // A squad has a number and no prefab, a thing a prefab and no number; the root has
        // neither.
        if (squad > 0) (node["Type"], node["ID"]) = (1, squad);
        else if (thing is not null) node["PrefabPath"] = Art + thing + ".prefab";
        return node;
    }
}
