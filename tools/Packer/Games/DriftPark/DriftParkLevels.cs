using System.Globalization;
using System.Text;
using DriftPark;
using Engine;

namespace Packer.Kit;

/// <summary>
/// The levels of the drift parking, from "levels.map"; an empty line ends each, "stage" begins its next stage. A space lies where a car
/// comes by with this aim: "space AIM SHARE", with a share of 0 to 1 for the drive and 1 to 2 for the slide after it. Spaces stand in
/// the order in which they can be filled; so do trucks, and "truck2 AIM SHARE AIM", which waits for two cars. A ramp lies like a space,
/// along the way. Everything else stands at x and z: "car X Z TURN", "cones X Z X Z NUMBER", "barrel X Z", "fence X Z TURN",
/// "traffic KIND X Z X Z DELAY", "round X Z RADIUS".
/// </summary>
sealed class DriftParkLevels : Generator
{
    internal const string Folder = "riveradazo/driftpark/";

    /// <summary>From one stage to the next.</summary>
    const float StageDepth = 46;

    /// <summary>A car comes to rest this far behind its first touch; the middle of a space, which takes it, is thin.</summary>
    const float Drag = 4.4f;

    static readonly int[] lastLevels = [10, 22, 43, 64];
    static readonly string[] hues = ["violet", "pink", "lime", "orange", "teal", "red", "yellow", "sky"], parked = ["mini", "beetle", "taxi", "police"];

    readonly StringBuilder text = new();
    int things;

    static string Text(FormattableString text) => FormattableString.Invariant(text);
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    public override IEnumerable<GeneratedFile> Make()
    {
        string[][] maps = LevelMaps(Folder);
        int first = 1;
        foreach ((int i, int last) in lastLevels.Index())
        {
            text.Clear().Append(Text($"name: L{i + 1}\ncomponents: [{{type: DriftPark.DriftParkLoadLevel}}]\nchildren:\n"));
            for (int level = first; level <= Math.Min(last, maps.Length); level++) Level(level, i + 1, maps[level - 1]);
            yield return new GeneratedFile(Folder + $"prefab/ablevel/l{i + 1}.prefab", Encoding.UTF8.GetBytes(text.ToString()));
            first = last + 1;
        }
    }

    /// <summary>The aims that fill a level's spaces, in their order.</summary>
    internal static float[] Aims(string[] map) => [.. map.Select(line => line.Split(' ')).SelectMany(words =>
        words[0] is "space" or "truck" ? [Number(words[1])] : words[0] == "truck2" ? [Number(words[1]), Number(words[3])] : Array.Empty<float>())];

    void Level(int level, int theme, string[] map)
    {
        List<List<string[]>> stages = [[]];
        foreach (string line in map)
            if (line == "stage") stages.Add([]);
            else if (line[0] != '#') stages[^1].Add(line.Split(' '));
        string Stage(int i) => Text($"level{level}stage{i + 1}");
        text.Append(Text($"  - name: Level{level}\n    active: false\n    components:\n      - type: DriftPark.DriftParkLevelManager\n"));
        text.Append("        LevelCars: [").AppendJoin(", ", stages.Select(stage => Aims([.. stage.Select(words => string.Join(' ', words))]).Length)).Append("]\n");
        text.Append("        levelTrans: [").AppendJoin(", ", stages.Select((_, i) => "$" + Stage(i) + ".Transform")).Append("]\n    children:\n");
        foreach ((int i, List<string[]> stage) in stages.Index())
        {
            text.Append(Text($"      - id: {Stage(i)}\n        name: Stage{i + 1}\n        at: [0, 0, {i * StageDepth}]\n        children:\n"));
            Add("ground" + theme, 0, 0, 0);
            if (i == 0) Add("ground" + theme, 0, -StageDepth, 0);
            if (i == stages.Count - 1) Add("end" + theme, 0, StageDepth, 0);
            foreach (string[] words in stage) Thing(words, level, i + 1);
        }
    }

    void Add(string name, float x, float z, float turn, string more = "") =>
        text.Append(Text($"          - {{from: {Folder}{name}.prefab, at: [{x:0.##}, 0, {z:0.##}], turn: [0, {turn:0.#}, 0]{more}}}\n"));

    void Thing(string[] words, int level, int stage)
    {
        things++;
        float[] n = [.. words.Skip(1).Select(word => float.TryParse(word, CultureInfo.InvariantCulture, out float number) ? number : 0)];
        switch (words[0])
        {
            case "space":
            case "truck":
            case "truck2":
                (Vector3 place, float turn) = Pose(n[0], n[1], level == 1);
                // Cars come in from its left side; one that was aimed to the left slides to its own left.
                Add(words[0], place.x, place.z, n[0] < 0 ? turn + 180 : turn, words.Contains("first") ? ", set: {$root.DriftPark.DriftParkKuang: {endsCourse05: true}}" : "");
                break;
            case "ramp":
                Vector3 from = Pose(n[0], n[1] - 0.02f).place, to = Pose(n[0], n[1] + 0.02f).place;
                Add("ramp", (from.x + to.x) / 2, (from.z + to.z) / 2, MathF.Atan2(to.x - from.x, to.z - from.z) * Maths.ToDegrees);
                break;
            case "car":
                string look = parked[things % parked.Length];
                Add("parked", n[0], n[1], n[2], Text($", set: {{$body.MeshRenderer: {{mesh: {Folder}cars/{look}.mesh, materials: [art/{hues[things % hues.Length]}.mat, art/white.mat]}}}}"));
                break;
            case "cones":
                for (int i = 0; i < n[4]; i++) Add("cone", Maths.Lerp(n[0], n[2], i / Math.Max(1, n[4] - 1)), Maths.Lerp(n[1], n[3], i / Math.Max(1, n[4] - 1)), 0);
                break;
            case "barrel": Add("barrel", n[0], n[1], 0); break;
            case "fence": Add("fence", n[0], n[1], n[2]); break;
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

    /// <summary>Where a car is, and how it is turned, after this share of its drive, or of its slide above 1.</summary>
    internal static (Vector3 place, float turn) Pose(float aim, float share, bool isFirst = false)
    {
        float yaw = DriftWay.Yaw(aim, DriftWay.AimDegrees, isFirst), full = DriftWay.Share(Math.Abs(yaw));
        bool isLeft = yaw < 0;
        var path = new Vector3[DriftWay.Steps];
        Vector3 start = Rotation.Euler(0, yaw, 0) * new Vector3(0, 0, 2.5f);
        DriftWay.Fill(path, start, aim, DriftWay.SwingDepth, DriftWay.Depth + Maths.Lerp(0, DriftWay.TurnedDepth, Math.Abs(yaw) / 60), 0, isFirst);
        float end = DriftWay.EndYaw(full, isLeft), driven = Math.Min(share, 1);
        float turn = Maths.Lerp(isLeft ? 0 : yaw, end, 1 - (1 - driven) * (1 - driven));
        Vector3 place = new SplineLine([Vector3.zero, .. path], false, false).PointAt(driven);
        if (share > 1) place += Rotation.Euler(0, turn, 0) * Vector3.right * ((isLeft ? -1 : 1) * (share - 1) * DriftWay.SlideSpeed / Drag);
        return (place, turn);
    }
}
