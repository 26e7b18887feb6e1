using System.Text;

namespace Art;

/// <summary>
/// The level records, from "levels.map": a line with moves, colours, the scores of the stars and the goals, then the board.
/// A dot is any block, # a hole, 0 to 5 a block of that colour; c is a crate, C one with iron bands, i ice over a block, s slime,
/// n a snail, t a fish tank, a an acorn, o a ball of all colours, r a rocket, b a bomb, p a pinwheel. A is the upper left cell of a large acorn; what it covers are dots.
/// </summary>
sealed class PimzoZazIzeveLevels : Generator
{
    const string Folder = "riveradazo/pimzozazizeve/";

    static readonly Dictionary<char, string> items = new()
    {
        ['c'] = "crate", ['C'] = "crate", ['s'] = "slime", ['n'] = "snail", ['t'] = "tank", ['a'] = "acorn", ['A'] = "bigacorn", ['o'] = "ball",
        ['r'] = "rocket", ['b'] = "bomb", ['p'] = "pinwheel",
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, string[] lines) in LevelMaps(Folder).Index())
            yield return new GeneratedFile(Folder + "levels/" + (i + 1) + ".asset", Level(i + 1, lines[0], lines[1..]));
    }

    static string Level(int number, string head, string[] rows)
    {
        Dictionary<string, string> facts = head.Split(", ").Select(fact => fact.Split(' ', 2)).ToDictionary(fact => fact[0], fact => fact[1]);
        int colors = int.Parse(facts["colors"]);
        // Blocks under ice are the same each time; the others are drawn as the level begins.
        var chance = new Random(number);
        var text = new StringBuilder($"""
            type: ZAZIzeves.Scripts.LevelHandle.Level
            num: {number}
            moves: {facts["moves"]}
            colors: {colors}
            size: [{rows[0].Length}, {rows.Length}]
            stars: {"{"}scores: [{facts["stars"].Replace(" ", ", ")}]{"}"}
            targets:

            """.ReplaceLineEndings("\n"));
        foreach ((int i, (string kind, string count)) in facts.Where(fact => fact.Key is not ("moves" or "colors" or "stars")).Select(fact => (fact.Key, fact.Value)).Index())
            text.Append($"  - {{index: {i}, target: {Folder}goals/{kind}.asset, count: {{values: [{count}]}}}}\n");
        text.Append("Blocks:\n");
        foreach (char sign in string.Concat(rows)) text.Append("  - {").Append(Block(sign, () => chance.Next(colors))).Append("}\n");
        return text.ToString();
    }

    static string Block(char sign, Func<int> anyColor)
    {
        static string Item(string name, int color, string more = "") => $"this.type: Item, prefab: {Folder}items/{name}.prefab, color: {color}{more}";
        return sign switch
        {
            '.' => "this.type: Square",
            '#' => "this.type: None",
            'i' => Item("item", anyColor(), $", overlapBlockObject: {Folder}items/ice.prefab"),
            'c' => Item("crate", 0, ", layer: 1"),
            'C' => Item("crate", 0, ", layer: 2"),
            >= '0' and <= '5' => Item("item", sign - '0'),
            _ => Item(items[sign], 0),
        };
    }
}
