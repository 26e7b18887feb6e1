using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The roads, from "levels.map". The first line of a level says how fast it is, how many metres lie between two things, which
/// land it lies in, and what a hit takes, in percent of all that can be cut so far. Each line after it is a thing on the road; "+" puts it where the last one is. Degrees count to the right.
/// </summary>
sealed class SwordCutRunLevels : Generator
{
    const string Folder = "riveradazo/swordcutrun/";

    /// <summary>The road begins at least so far behind the runner, and the first thing comes so far ahead.</summary>
    const float Behind = -10, First = 16;

    /// <summary>Metres from the last thing to the finish.</summary>
    const float Last = 7;

    /// <summary>Pieces of the road, and how far into the last one the finish is.</summary>
    const float StartSize = 7.5f, MiddleSize = 10, Finish = 1;

    /// <summary>The height around which everything leans, the sword too.</summary>
    const string Pivot = "1";

    /// <summary>Degrees from spike to spike, so that no sword fits between two.</summary>
    const int Dense = 15;

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
            yield return new(Folder + $"prefab/level/level{i + 1}.prefab", Level(rows));
    }

    /// <summary>Seconds from what hides spikes until they are there, and those of a star's rush, at twice the speed.</summary>
    const float Seen = 1.35f, Rush = 3;

    /// <summary>What a cut brings.</summary>
    const int Worth = 10;

    /// <summary>Metres from where it is held to the tip of the first sword, and what a cut adds.</summary>
    const float Reach = 1.27f, Growth = 0.347f;

    /// <summary>Metres up to the lower edge of the first fruit in a stack, and from one to the next.</summary>
    const float Lowest = 0.8f, Above = 1.25f;

    /// <summary>After so many cuts a hit costs its full price.</summary>
    const float Dear = 14;

    static string Level(string[] rows)
    {
        var head = new Words(rows[0]);
        float gap = head.Number("gap"), speed = head.Number("speed"), z = First - gap, length = 0, calm = 0;
        int fruit = 0;
        var things = new StringBuilder();
        foreach (string row in rows[1..])
        {
            bool isSame = row[0] == '+';
            var words = new Words(row.TrimStart('+'));
            if (!isSame)
            {
                z += length;
                z += words.kind is "gate" or "spikes" ? MathF.Max(gap, Seen * speed * (z < calm ? 2 : 1)) : gap;
                length = 0;
            }
            if (words.kind == "star") calm = z + Rush * 2 * speed;
            // The first ones forgive.
            float share = head.Number("price") / 100 * MathF.Min(1, fruit / Dear);
            int cost = Math.Max(1, (int)MathF.Round(fruit * share)) * Worth;
            (string text, int more, float longer) = Thing(words, z, cost);
            things.Append(text);
            // A short sword does not reach the top of a stack; each cut makes it longer.
            for (int place = (int)words.Number("up", 0), top = place + more; place < top; place++, fruit++)
                if (Reach + Growth * fruit < Lowest + Above * (longer > 0 ? 0 : place)) throw new FormatException("'" + row + "' is too high for the sword that one has there");
            length = MathF.Max(length, longer);
        }
        // Whole pieces of road: what is too much lies behind the runner, so that the finish comes right after the last thing.
        float finish = z + length + Last;
        int middle = (int)MathF.Ceiling((finish - Finish - Behind - StartSize) / MiddleSize);
        float begin = finish - Finish - StartSize - middle * MiddleSize;
        return Invariant($$"""
            name: Level
            components:
              - {type: SwordCutRun.SceneMgr, moveSpeed: {{speed}}, middleNum: {{middle}}, pathNode: $path.Transform, moveNode: $move.Transform, shakeStrength: 0.25, shakeTime: 0.35}
            children:
              - {from: {{Folder}}land/{{head.Text("land")}}.prefab}
              - id: move
                name: moveNode
                children:
                  - {id: path, name: pathNode, at: [0, 0, {{begin}}]}
                  - {from: {{Folder}}road/finish.prefab, at: [0, 0, {{finish}}]}
            {{things}}
            """);
    }

    /// <returns>Its text, how many cuts it holds, and how many metres of road it takes.</returns>
    static (string text, int fruit, float length) Thing(Words words, float z, int cost)
    {
        string at = Invariant($"at: [0, {Pivot}, {z}]"), lean = Invariant($"turn: [0, 0, {-words.Number("at", 0)}]"), post = Post("post", at);
        string price = $"reduceScore: {cost}, reduceLength: {cost}";
        float sway = words.Number("sway", 0);
        string swings = sway > 0 ? Invariant($", isRotate: true, maxRot: {sway}, rotSpeed: {words.Number("quick", 0.35f)}") : "";
        switch (words.kind)
        {
            case "melon" or "orange":
                int count = (int)words.Number(words.kind);
                // Something else may take the lowest place.
                string bottom = words.Has("on") ? $"{Folder}items/{words.Text("on")}.prefab" : null;
                string standing = bottom is null ? "" : $", children: [{{from: {bottom}}}]";
                if (bottom is not null) swings += ", bottomPrefab: " + bottom;
                return (post + $"      - {{name: {words.kind}, {at}, {lean}, components: [{{type: SwordCutRun.ItemParentCtrl, initCount: {count}, itemType: {(words.kind == "melon" ? "kItem1" : "kItem2")}{swings}}}]{standing}}}\n", count, 0);
            case "star":
                return (post + $"      - {{name: star, {at}, {lean}, components: [{{type: SwordCutRun.AddSpeedItemParentCtrl}}]}}\n", 1, 0);
            case "fan":
                count = (int)words.Number("fan");
                return (post + Invariant($"      - {{name: fan, {at}, components: [{{type: SwordCutRun.SortItemParentCtrl, initCount: {count}, maxRot: {words.Number("wide", 40)}}}]}}\n"), count, (count - 1) * 2);
            case "dragon" or "snake":
                bool isLong = words.kind == "dragon";
                return ($"      - {{name: {words.kind}, {at}, components: [{{type: SwordCutRun.DragonParentCtrl, dragonType: {(isLong ? "kLongDragon" : "kShortDragon")}}}]}}\n", isLong ? 9 : 5, isLong ? 9.2f : 4.6f);
            case "shell":
                // One that turns shows at last what it hid at first.
                bool turns = words.Has("turns"), isFront = words.Has("front");
                return (post + Raised(words, $"{{name: turn, children: [{{from: {Folder}items/shelled.prefab, set: {{$root.SwordCutRun.BackItemCtrl: {{isFront: {Yes(isFront)}, isNeedTurn: {Yes(turns)}, {price}}}, $cost.TextMesh: {{text: \"-{cost}\"}}}}}}]}}", at, lean), turns != isFront ? 1 : 0, 0);
            case "guard":
                return (post + Raised(words, $"{{from: {Folder}items/guarded.prefab, set: {{$root.SwordCutRun.BroadsideItemCtrl: {{leftShellShow: {Yes(!words.Has("right"))}, rightShellShow: {Yes(!words.Has("left"))}}}, $leftGuard.SwordCutRun.BroadsideTriggerCtrl: {{{price}}}, $rightGuard.SwordCutRun.BroadsideTriggerCtrl: {{{price}}}}}}}", at, lean), 1, 0);
            case "gate":
                (float middle, float wide) = (words.Number("gate"), words.Number("wide", 80));
                return (Spikes(words, new[] { (-90f, middle - wide / 2), (middle + wide / 2, 90f) }.Where(side => side.Item1 <= side.Item2), at, cost, price), 0, 0);
            case "spikes":
                return (Spikes(words, words.Ranges(), at, cost, price), 0, 0);
            default:
                throw new FormatException("'" + words.kind + "' is nothing that stands on a road");
        }
    }

    /// <summary>A single thing, on its own place or on top of "up" others.</summary>
    static string Raised(Words words, string thing, string at, string lean) =>
        Invariant($"      - {{name: {words.kind}, {at}, {lean}, children: [{{name: raised, at: [0, {Above * words.Number("up", 0)}, 0], children: [{thing}]}}]}}\n");

    static string Post(string mesh, string at, string sign = "") => $"      - {{name: {mesh}, {at}, children: [{{name: sinks, components: [{{type: MeshRenderer, mesh: {Folder}road/{mesh}.mesh, materials: [{Folder}bend.mat]}}, {{type: SwordCutRun.Bollard}}]{sign}}}]}}\n";

    static string Yes(bool on) => on ? "true" : "false";

    static string Spikes(Words words, IEnumerable<(float from, float to)> sides, string at, int cost, string price)
    {
        float spin = words.Number("spin", 0);
        var text = new StringBuilder(Post("hub", at, $", children: [{{name: plate, at: [{(words.Number("gate", 0) > 0 ? -1.45f : 1.45f)}, -0.56, -0.3], components: [{{type: MeshRenderer, mesh: {Folder}road/plate.mesh, materials: [{Folder}bend.mat]}}], children: [{{name: cost, at: [0, 0, -0.08], components: [{{type: TextMesh, text: \"-{cost}\", fontSize: 64, characterSize: 0.0105, style: Bold, anchor: MiddleCenter, materials: [{Folder}sign.mat]}}]}}]}}]"));
        text.Append(Invariant($$"""
                  - name: spikes
                    {{at}}
                    components: [{type: SwordCutRun.Passing}]
                    children:
                      - name: group
                        components: [{type: SwordCutRun.ObstacleParentCtrl, isRotate: {{Yes(spin != 0)}}, rotSpeed: {{spin}}}]
                        children:
                          - name: hold
                            children:

            """));
        foreach ((float from, float to) in sides)
        {
            int steps = (int)MathF.Ceiling((to - from) / Dense);
            for (int i = 0; i <= steps; i++)
                text.Append(Invariant($"                  - {{from: {Folder}road/spike.prefab, turn: [0, 0, {-(from + (to - from) * i / Math.Max(1, steps))}], set: {{$root.SwordCutRun.ObstacleCtrl: {{{price}}}}}}}\n"));
        }
        return text.ToString();
    }

    /// <summary>A line such as "melon 3 at 20 sway 30": names, most of them with a number.</summary>
    sealed class Words(string line)
    {
        readonly string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);

        public string kind => words[0];

        public bool Has(string word) => words.Contains(word);

        public string Text(string name) => Array.IndexOf(words, name) is >= 0 and var i && i + 1 < words.Length ? words[i + 1] : throw new FormatException("'" + line + "' lacks '" + name + "'");

        public float Number(string name) => float.TryParse(Text(name), out float number) ? number : throw new FormatException("'" + Text(name) + "' is not a number");

        public float Number(string name, float otherwise) => Has(name) ? Number(name) : otherwise;

        /// <summary>Such as "-90..-20".</summary>
        public IEnumerable<(float from, float to)> Ranges() => words.Where(w => w.Contains("..")).Select(w => w.Split("..")).Select(ends => (float.Parse(ends[0]), float.Parse(ends[1])));
    }
}
