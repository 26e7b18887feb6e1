using System.Globalization;
using System.Text;
using Engine;

namespace Art;

/// <summary>
/// The levels of the drift parking, from "levels.map"; an empty line ends each, "stage" begins its next stage. A line says what stands
/// there, x, z, and how it is turned: a space, a truck, a truck2 that takes a car from each side, a ramp, a car, a barrel, a fence. Cars
/// slide into spaces and trucks along their x axis. "by AIM" says how a car comes in, in the order that works; the game does not read it.
/// Besides there are "cones X Z X Z NUMBER", "traffic KIND X Z X Z DELAY" and "round X Z RADIUS".
/// </summary>
public sealed class DriftParkLevels : Generator
{
    internal const string Folder = "riveradazo/driftpark/";

    /// <summary>From one stage to the next.</summary>
    const float StageDepth = 46;

    static readonly int[] lastLevels = [10, 22, 43, 64];
    static readonly string[] hues = ["violet", "pink", "lime", "orange", "teal", "red", "yellow", "sky"], parked = ["mini", "beetle", "taxi", "police"];

    readonly StringBuilder text = new();
    int things;

    static string Text(FormattableString text) => FormattableString.Invariant(text);
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels maps = LevelMaps(Folder);
        int first = 1;
        foreach ((int i, int last) in lastLevels.Index())
        {
            text.Clear().Append(Text($"name: L{i + 1}\ncomponents: [{{type: DriftPark.DriftParkLoadLevel}}]\nchildren:\n"));
            for (int level = first; level <= Math.Min(last, maps.Length); level++) Level(level, i + 1, maps[level - 1]);
            yield return new GeneratedFile(Folder + $"prefab/ablevel/l{i + 1}.prefab", text.ToString());
            first = last + 1;
        }
    }

    /// <summary>The aims that fill a level's spaces, in their order.</summary>
    public static float[] Aims(IEnumerable<string> map) => [.. map.SelectMany(line => line.Split(" by ")[1..]).Select(Number)];

    void Level(int level, int theme, string[] map)
    {
        List<List<string>> stages = [[]];
        foreach (string line in map)
            if (line == "stage") stages.Add([]);
            else if (line[0] != '#') stages[^1].Add(line);
        string Stage(int i) => Text($"level{level}stage{i + 1}");
        text.Append(Text($"  - name: Level{level}\n    active: false\n    components:\n      - type: DriftPark.DriftParkLevelManager\n"));
        text.Append("        LevelCars: [").AppendJoin(", ", stages.Select(stage => Aims(stage).Length)).Append("]\n");
        text.Append("        levelTrans: [").AppendJoin(", ", stages.Select((_, i) => "$" + Stage(i) + ".Transform")).Append("]\n    children:\n");
        foreach ((int i, List<string> stage) in stages.Index())
        {
            text.Append(Text($"      - id: {Stage(i)}\n        name: Stage{i + 1}\n        at: [0, 0, {i * StageDepth}]\n        children:\n"));
            Add("ground" + theme, 0, 0, 0);
            if (i == 0) Add("ground" + theme, 0, -StageDepth, 0);
            if (i == stages.Count - 1) Add("end" + theme, 0, StageDepth, 0);
            foreach (string line in stage) Thing(line.Split(' '), i + 1);
        }
    }

    void Add(string name, float x, float z, float turn, string more = "") =>
        text.Append(Text($"          - {{from: {Folder}{name}.prefab, at: [{x:0.##}, 0, {z:0.##}], turn: [0, {turn:0.#}, 0]{more}}}\n"));

    void Thing(string[] words, int stage)
    {
        things++;
        float[] n = [.. words.Skip(1).Select(word => float.TryParse(word, CultureInfo.InvariantCulture, out float number) ? number : 0)];
        switch (words[0])
        {
            case "space":
            case "truck":
            case "truck2":
            case "ramp":
            case "barrel":
            case "fence":
                float turn = n.ElementAtOrDefault(2);
                // The sign stands upright for whoever looks from the start.
                string more = words[0] is "space" or "truck" && MathF.Cos(turn * Maths.ToRadians) > 0.1f ? ", set: {$paint: {turn: [0, 180, 0]}" : "";
                if (words.Contains("first")) more = (more.Length > 0 ? more + ", " : ", set: {") + "$root.DriftPark.DriftParkKuang: {endsCourse05: true}";
                Add(words[0], n[0], n[1], turn, more.Length > 0 ? more + "}" : "");
                break;
            case "car":
                string look = parked[things % parked.Length];
                Add("parked", n[0], n[1], n[2], Text($", set: {{$body.MeshRenderer: {{mesh: {Folder}cars/{look}.mesh, materials: [art/{hues[things % hues.Length]}.mat, art/white.mat]}}}}"));
                break;
            case "cones":
                for (int i = 0; i < n[4]; i++) Add("cone", Maths.Lerp(n[0], n[2], i / Math.Max(1, n[4] - 1)), Maths.Lerp(n[1], n[3], i / Math.Max(1, n[4] - 1)), 0);
                break;
            case "traffic":
                // The ends of its way turn with it.
                float far = Vector2.Distance(new(n[1], n[2]), new(n[3], n[4])), way = MathF.Atan2(n[3] - n[1], n[4] - n[2]) * Maths.ToDegrees;
                Add("traffic" + words[1], n[1], n[2], way, Text($", set: {{$root.DriftPark.DriftParkEnemyCar: {{levelID: {stage}, DelayTime: {(stage > 1 ? 1.2f : 0) + n[5]}}}, $to: {{at: [0, 0, {far:0.##}]}}}}"));
                break;
            case "round":
                Add("round", n[0], n[1], 0, Text($", set: {{$car.DriftPark.DriftParkEnemyCar: {{levelID: {stage}, DelayTime: {(stage > 1 ? 1.2f : 0)}, r: {n[2]}}}}}"));
                break;
            default: throw new FormatException("levels.map: what is '" + words[0] + "'?");
        }
    }
}
