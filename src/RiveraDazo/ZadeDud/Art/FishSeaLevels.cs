using System.Globalization;
using System.Text;
using Engine;
using SkiaSharp;

namespace Art;

/// <summary>
/// Builds the sea from "levels.map". The first line of a level names the boss, and which share of the best possible number he has. Then comes
/// who and what the letters are: a fish with its number, and the degrees by which it drifts up (to 90) or down (from 270). The sea itself runs
/// from its surface to its ground: "o" are bubbles, "O" many of them, "M" is a magnet.
/// </summary>
public sealed class FishSeaLevels() : FishLevels(Folder, 1)
{
    const string Folder = "riveradazo/zadedud/fishsea/", Names = "RiveraDazo.ZadeDud.";

    /// <summary>A cell of the map is so wide and high; the first one lies there.</summary>
    const float Cell = 2, Left = 5, Top = -2.4f;

    /// <summary>Only the first level waits for the player. The others give him time to look before somebody comes.</summary>
    const float Lead = 12;

    /// <summary>Behind the last cell.</summary>
    const float ToBoss = 12;

    const int FirstEnemy = 2001, Few = 9, Many = 16;

    /// <summary>What the hero grows through: his look and size, at which number he leaves it, and from how wide a box he drinks.</summary>
    static readonly (string skin, Fish look, float size, int leaves, float drinks)[] stages =
    [
        ("hero1", Fish.Small, 1, 30, 4), ("hero2", Fish.Clown, 1.45f, 110, 5), ("hero3", Fish.Puffer, 1.6f, 350, 6), ("hero4", Fish.Angler, 2.1f, 1000, 7), ("hero5", Fish.Shark, 1.9f, 100000, 8),
    ];

    static readonly Dictionary<string, (Fish look, float size)> kinds = new()
    {
        ["minnow"] = (Fish.Small, 0.8f), ["clown"] = (Fish.Clown, 1.1f), ["tang"] = (Fish.Tang, 1.3f), ["puffer"] = (Fish.Puffer, 1.5f),
        ["angler"] = (Fish.Angler, 1.8f), ["barracuda"] = (Fish.Barracuda, 1.8f), ["shark"] = (Fish.Shark, 2.2f), ["whale"] = (Fish.Whale, 2.2f),
    };

    /// <summary>One row of the game's table of fish.</summary>
    sealed record Row(int id, int fight, int leaves, int next, float size, float drinks, string skin, Fish look);

    readonly List<Row> rows = [.. stages.Select((s, i) => new Row(1001 + i, 1, s.leaves, i + 1 < stages.Length ? 1002 + i : 0, s.size, s.drinks, s.skin, s.look))];

    int Enemy(string kind, int fight)
    {
        (Fish look, float size) found = Known(kinds, kind);
        Row known = rows.Find(r => r.skin == kind && r.fight == fight);
        if (known is null) rows.Add(known = new Row(FirstEnemy + rows.Count - stages.Length, fight, 100000, 0, found.size, 0.5f, kind, found.look));
        return known.id;
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels levels = LevelMaps(Folder);
        foreach ((int i, string[] level) in levels.Index()) yield return Text("level" + (i + 1) + ".prefab", Level(i + 1, level));
        int[] numbers = [.. Enumerable.Range(1, levels.Length)];
        yield return MainTable(numbers);
        yield return Text("levels.csv", "By what the numbers are multiplied\nid,level,factor\n" + string.Concat(numbers.Select(n => $"{n},{n},1\n")));
        yield return Text("fish.csv", "Who swims here\nrow,id,number,leaves,next,size,drinks,ahead\n" +
            string.Concat(rows.Select((r, i) => FormattableString.Invariant($"{i},{r.id},{r.fight},{r.leaves},{r.next},{r.size},{r.drinks},{r.drinks * 0.4f}\n"))));
        yield return Text("levels.prefab", $"""
            name: Levels
            components:
              - type: {Names}BubbleLevelMgr
                levels: {LevelTable(numbers)}
              - type: {Names}BubbleConfigMgr
                LevelCfgTextRefer: {Asset("levels.csv")}
                FishCfgTextRefer: {Asset("fish.csv")}
                BubbleGameSetting: {Folder}camera.asset
              - type: {Names}FishSuitCache
                SkeletonMecanimcDic: {Table(rows.Select(r => (r.id, Folder + r.skin + ".prefab")))}

            """);
        // A fish looks as large as it is from its first moment.
        foreach (Row row in rows.DistinctBy(r => r.skin))
            yield return Text(row.skin + ".prefab", FormattableString.Invariant($"name: {row.skin}\nfrom: riveradazo/zadedud/fish/{row.skin}.prefab\nscale: [{row.size}, {row.size}, 1]\n"));
        yield return Text("player.prefab", FishTemplate("Player", rows.Take(stages.Length), """
            children:
              - {name: items, layer: L14, components: [{type: BoxCollider2D, isTrigger: true}, {type: RiveraDazo.ZadeDud.DetectItem}]}
              - {id: throat4, name: throat, at: [1.5, -0.2, 0]}
              - {id: throat5, name: throat, at: [2.2, -0.1, 0]}

            """, "$suction." + Names + "AdsorptionBubble: {playerEndPosList: [$throat4.Transform, $throat5.Transform]}"));
        yield return Text("enemy.prefab", FishTemplate("Enemy", rows.Skip(stages.Length)));
    }

    static string FishTemplate(string name, IEnumerable<Row> rows, string more = "", string set = null)
    {
        string Sizes(Func<Row, SKRect, SKRect> of) => Table(rows.Select(row =>
        {
            using SKPath outline = SKPath.ParseSvgPathData(row.look.Body);
            SKRect body = outline.TightBounds, area = of(row, new SKRect(body.Left / 100 * row.size, -body.Bottom / 100 * row.size, body.Right / 100 * row.size, -body.Top / 100 * row.size));
            return (row.id, FormattableString.Invariant($"{{size: [{area.Width:0.##}, {area.Height:0.##}], offset: [{area.MidX:0.##}, {area.MidY:0.##}]}}"));
        }));
        // The hero takes what touches any part of him; theirs are a little smaller than they look.
        bool isHero = name == "Player";
        float share = isHero ? 0.55f : 0.35f;
        string bodies = Sizes((_, b) => SKRect.Inflate(b, -b.Width * 0.06f, -b.Height * 0.08f)), swirls = Sizes((row, _) => new SKRect(0, 0, row.size, row.size)),
            mouths = Sizes((row, b) => new SKRect(isHero ? b.Left + b.Width * 0.1f : b.Right - b.Height * 0.5f, b.MidY - b.Height * share, b.Right + b.Height * 0.12f, b.MidY + b.Height * share));
        return $"name: {name}\nfrom: {Folder}fish.prefab\nset:\n  $root.{Names}BaseFish:\n    _ColliderSizeDic: {bodies}\n    _detectBoxSizeDic: {mouths}\n    effectDic: {swirls}\n" +
            (set is null ? "" : "  " + set + "\n") + more;
    }

    string Level(int number, string[] level)
    {
        string[] head = level[0].Split(' '), sea = [.. level.Where((row, i) => i > 0 && !row.Contains(' '))];
        Dictionary<char, string[]> things = level.Skip(1).Where(row => row.Contains(' ')).ToDictionary(row => row[0], row => row[2..].Split(' '));
        int best = new SeaRules(sea, things, Few, Many).Best();
        int boss = (int)MathF.Round(best * float.Parse(head[1], CultureInfo.InvariantCulture));
        var text = new StringBuilder();
        var marks = new List<string>();
        var fields = new List<string>();
        float left = number == 1 ? Left : Left + Lead;
        string At(float column, float row) => FormattableString.Invariant($"at: [{left + column * Cell:0.##}, {Top - row * Cell:0.##}, 0]");
        void Mark(string type, int id, string at, string turn = "0")
        {
            text.Append($"  - {{id: mark{marks.Count}, name: mark, {at}, turn: [0, 0, {turn}], components: [{{type: {Names}BubblePlaceHolder, this.Type: {type}, id: {id}}}]}}\n");
            marks.Add($"$mark{marks.Count}.{Names}BubblePlaceHolder");
        }

        text.Append("  - name: fields\n    active: false\n    children:\n");
        for (int row = 0; row < sea.Length; row++)
            for (int from = 0, to; from < sea[row].Length; from = to)
            {
                for (to = from + 1; to < sea[row].Length && sea[row][to] == sea[row][from]; to++) ;
                if (sea[row][from] is not ('o' or 'O')) continue;
                float half = (to - from) * Cell / 2;
                int count = 2 * (to - from) * (sea[row][from] == 'o' ? Few : Many);
                text.Append(FormattableString.Invariant($"      - {{id: field{fields.Count}, name: field, {At((from + to - 1) / 2f, row)}, components: [{{type: Spline, closed: true, points: [[{-half}, 0, 0], [{-half + 0.5f}, 0.8, 0], [{half - 0.5f}, 0.8, 0], [{half}, 0, 0], [{half - 0.5f}, -0.8, 0], [{-half + 0.5f}, -0.8, 0]]}}, {{type: SplineUser}}, {{type: PolygonCollider2D, isTrigger: true}}, {{type: {Names}BubbleGenBubble, rndSeed: {number * 100 + fields.Count}, genCount: {count}, bubble: riveradazo/zadedud/bubble.prefab}}]}}\n"));
                fields.Add($"$field{fields.Count}.{Names}BubbleGenBubble");
            }
        for (int row = 0; row < sea.Length; row++)
            for (int column = 0; column < sea[row].Length; column++)
            {
                char sign = sea[row][column];
                string at = At(column, row);
                if (sign == 'M') text.Append($"  - {{from: riveradazo/zadedud/magnet.prefab, {at}}}\n");
                if (!things.TryGetValue(sign, out string[] thing)) continue;
                if (thing[0][0] is '+' or 'x')
                    text.Append($"  - {{from: riveradazo/zadedud/pickup.prefab, {at}, set: {{$root.{Names}BubbleAddItem: {{this.type: {(thing[0][0] == '+' ? "Add" : "Multiply")}, Count: {int.Parse(thing[0][1..], CultureInfo.InvariantCulture)}}}{(thing[0][0] == '+' ? "" : ", $ball.SpriteRenderer: {color: \"#f37fae\"}")}}}}}\n");
                else Mark("Enemy", Enemy(thing[0], int.Parse(thing[1], CultureInfo.InvariantCulture)), at, thing.Length > 2 ? thing[2] : "0");
            }
        Mark("Boss", Enemy(head[0], boss), At(sea[0].Length + ToBoss / Cell, (sea.Length - 1) / 2f));
        return $"name: Level {number}\ncomponents: [{{type: {Names}BubbleLevel, levelPrefix: level, levelIndex: {number}, enemyGroup: $group.Transform, PlayerStartPos: $start.Transform, enemyPlaceList: [{string.Join(", ", marks)}], genBubbleList: [{string.Join(", ", fields)}]}}]\n" +
            $"children:\n  - {{id: group, name: group}}\n  - {{id: start, name: start, at: [0, -10, 0]}}\n" + text;
    }
}
