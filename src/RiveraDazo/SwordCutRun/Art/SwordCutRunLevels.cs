using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The roads, from "levels.map". The first line of a level says how fast it is, what spikes cost, and which land it lies in. Each
/// line after it is a thing on the road. Degrees count to the right.
/// </summary>
sealed class SwordCutRunLevels : Generator
{
    const string Folder = "riveradazo/swordcutrun/";

    /// <summary>The road begins behind the runner, and the first thing comes so far ahead.</summary>
    const float Behind = -10, First = 16;

    /// <summary>Pieces of the road, and how far into the last one the finish is.</summary>
    const float StartSize = 7.5f, MiddleSize = 10, Finish = 1;

    /// <summary>The height around which everything leans, the sword too.</summary>
    const string Pivot = "1";

    /// <summary>Degrees from spike to spike, so that no sword fits between two.</summary>
    const int Dense = 15;

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
            yield return new(Folder + $"prefab/level/level{i + 1}.prefab", Encoding.UTF8.GetBytes(Level(rows)));
    }

    static string Level(string[] rows)
    {
        var head = new Words(rows[0]);
        float speed = head.Number("speed"), gap = head.Number("gap", speed), z = First;
        var things = new StringBuilder();
        foreach (string row in rows[1..])
        {
            var words = new Words(row);
            z += words.Number("after", 0);
            (string text, float length) = Thing(words, z, head.Number("cost"));
            things.Append(text);
            z += length + gap;
        }
        int middle = (int)MathF.Ceiling((z - Behind - StartSize) / MiddleSize);
        float end = Behind + StartSize + middle * MiddleSize + Finish;
        return Invariant($$"""
            name: Level
            components:
              - {type: SwordCutRun.SceneMgr, moveSpeed: {{speed}}, middleNum: {{middle}}, pathNode: $path.Transform, moveNode: $move.Transform, shakeStrength: 0.25, shakeTime: 0.35}
            children:
              - {from: {{Folder}}land/{{head.Text("land")}}.prefab}
              - id: move
                name: moveNode
                children:
                  - {id: path, name: pathNode, at: [0, 0, {{Behind}}]}
                  - {from: {{Folder}}road/finish.prefab, at: [0, 0, {{end}}]}
            {{things}}
            """);
    }

    static (string text, float length) Thing(Words words, float z, float cost)
    {
        string at = Invariant($"at: [0, {Pivot}, {z}]"), lean = Invariant($"turn: [0, 0, {-words.Number("at", 0)}]");
        string post = Post("post", at);
        float sway = words.Number("sway", 0);
        string swings = sway > 0 ? Invariant($", isRotate: true, maxRot: {sway}, rotSpeed: {words.Number("quick", 0.35f)}") : "";
        switch (words.kind)
        {
            case "melon" or "orange":
                return (post + Invariant($"      - {{name: {words.kind}, {at}, {lean}, components: [{{type: SwordCutRun.Passing}}, {{type: SwordCutRun.ItemParentCtrl, initCount: {words.Number(words.kind)}, itemType: {(words.kind == "melon" ? "kItem1" : "kItem2")}{swings}}}]}}\n"), 0);
            case "star":
                return (post + $"      - {{name: star, {at}, {lean}, components: [{{type: SwordCutRun.Passing}}, {{type: SwordCutRun.AddSpeedItemParentCtrl}}]}}\n", 0);
            case "fan":
                float count = words.Number("fan");
                return (post + Invariant($"      - {{name: fan, {at}, components: [{{type: SwordCutRun.SortItemParentCtrl, initCount: {count}, maxRot: {words.Number("wide", 40)}}}]}}\n"), (count - 1) * 2);
            case "dragon" or "snake":
                return ($"      - {{name: {words.kind}, {at}, components: [{{type: SwordCutRun.DragonParentCtrl, dragonType: {(words.kind == "dragon" ? "kLongDragon" : "kShortDragon")}}}]}}\n", words.kind == "dragon" ? 9.2f : 4.6f);
            case "shell":
                bool turns = words.Has("turns"), isFront = words.Has("front");
                return (post + Invariant($"      - {{name: shell, {at}, {lean}, components: [{{type: SwordCutRun.Passing}}], children: [{{name: turn, children: [{{from: {Folder}items/shelled.prefab, set: {{$root.SwordCutRun.BackItemCtrl: {{isFront: {Yes(isFront)}, isNeedTurn: {Yes(turns)}, reduceScore: {cost}, reduceLength: {cost}}}}}}}]}}]}}\n"), 0);
            case "guard":
                string price = Invariant($"{{reduceScore: {cost}, reduceLength: {cost}}}");
                return (post + $"      - {{name: guard, {at}, {lean}, components: [{{type: SwordCutRun.Passing}}], children: [{{from: {Folder}items/guarded.prefab, set: {{$root.SwordCutRun.BroadsideItemCtrl: {{leftShellShow: {Yes(!words.Has("right"))}, rightShellShow: {Yes(!words.Has("left"))}}}, $leftGuard.SwordCutRun.BroadsideTriggerCtrl: {price}, $rightGuard.SwordCutRun.BroadsideTriggerCtrl: {price}}}}}]}}\n", 0);
            case "spikes":
                return (Spikes(words, at, words.Number("cost", cost)), 0);
            default:
                throw new FormatException("'" + words.kind + "' is nothing that stands on a road");
        }
    }

    static string Post(string mesh, string at) => $"      - {{name: {mesh}, {at}, children: [{{name: sinks, components: [{{type: MeshRenderer, mesh: {Folder}road/{mesh}.mesh, materials: [{Folder}bend.mat]}}, {{type: SwordCutRun.Bollard}}]}}]}}\n";

    static string Yes(bool on) => on ? "true" : "false";

    static string Spikes(Words words, string at, float cost)
    {
        float spin = words.Number("spin", 0);
        var text = new StringBuilder(Post("hub", at) + Invariant($"      - name: spikes\n        {at}\n        components: [{{type: SwordCutRun.Passing}}]\n        children:\n          - {{name: cost, at: [0, 0, -0.3], components: [{{type: TextMesh, text: \"-{cost}\", fontSize: 64, characterSize: 0.009, style: Bold, anchor: MiddleCenter, materials: [{Folder}sign.mat]}}]}}\n"));
        text.Append(Invariant($"          - name: group\n            components: [{{type: SwordCutRun.ObstacleParentCtrl, isRotate: {Yes(spin != 0)}, rotSpeed: {spin}}}]\n            children:\n              - name: hold\n                children:\n"));
        foreach ((int from, int to) in words.Ranges())
            for (int i = 0, count = (int)MathF.Ceiling((to - from) / (float)Dense); i <= count; i++)
            {
                float angle = count == 0 ? from : from + (to - from) * i / (float)count;
                text.Append(Invariant($"                  - {{from: {Folder}road/spike.prefab, turn: [0, 0, {-angle}], set: {{$root.SwordCutRun.ObstacleCtrl: {{reduceScore: {cost}, reduceLength: {cost}}}}}}}\n"));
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
        public IEnumerable<(int from, int to)> Ranges() => words.Where(w => w.Contains("..")).Select(w => w.Split("..")).Select(ends => (int.Parse(ends[0]), int.Parse(ends[1])));
    }
}
