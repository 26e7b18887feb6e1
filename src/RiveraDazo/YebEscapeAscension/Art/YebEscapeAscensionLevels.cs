using System.Globalization;
using System.Text;

namespace Art;

/// <summary>
/// Builds the levels from "levels.map". The first line of each says where it plays, who hangs on the handle, which way they look
/// and where they start. Then each line is a thing: a wall or a forbidden zone by its left, bottom, right and top edge, all others
/// by their middle; spikes by their foot, how many, and how they are turned. What moves has a second place and a speed. A way wins
/// the level, if the finger lifts after the seconds that stand first; a guide is one that the level shows.
/// Metres; the view is 7.8 wide and 14 high around 0.
/// </summary>
sealed class YebEscapeAscensionLevels : Generator
{
    const string Folder = "riveradazo/yebescapeascension/", Space = "YebEscapeAscension.";

    /// <summary>Units of the interface in a metre, where the handle moves.</summary>
    const float Units = 137.4f;

    /// <summary>Front and back of a wall.</summary>
    const float Near = -0.4f, Far = 1.4f;

    /// <param name="wall">Colours, low and high.</param>
    /// <param name="top">What lies on a wall.</param>
    /// <param name="liquid">Near and far.</param>
    /// <param name="hit">What is seen when somebody falls in.</param>
    /// <param name="plant">A template.</param>
    sealed record Look(string picture, string wall, string top, string[] liquid, string hit, string plant);

    static readonly Dictionary<string, Look> looks = new()
    {
        ["bay"] = new("bay", "\"#c98346\", \"#eab072\"", "\"#57b84a\", \"#8fdc5c\"", ["#2f9fdcf0", "#5cc0f0"], "DropWater", "art/tree"),
        ["marsh"] = new("marsh", "\"#7c5bb0\", \"#a888d8\"", "\"#1fa58c\", \"#5fd8b4\"", ["#8cc63af0", "#b5e05a"], "DropVenom", Folder + "mushroom"),
        ["volcano"] = new("volcano", "\"#6b3a5c\", \"#96587c\"", "\"#f08a3c\", \"#ffc060\"", ["#ff6a2af0", "#ffa83a"], "DropMagma", Folder + "ember"),
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels maps = LevelMaps(Folder);
        var rows = new HashSet<int>();
        for (int i = 0; i < maps.Length; i++)
            foreach (GeneratedFile file in Level(i + 1, maps[i], rows)) yield return file;
        foreach (int count in rows) yield return Text("spikes" + count + ".mesh", Spikes(count));
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);
    static string T(FormattableString text) => FormattableString.Invariant(text);

    /// <summary>Half a metre each.</summary>
    static string Spikes(int count)
    {
        var text = new StringBuilder(T($"- {{shape: RoundedBox, size: [{count * 0.5f}, 0.16, 0.7], at: [0, 0.08, 0], round: 0.06, color: [\"#b3283a\", \"#e5484d\"]}}\n"));
        for (int i = 0; i < count; i++) text.Append(T($"- {{shape: Cone, size: [0.36, 0.6, 0.4], at: [{(i - (count - 1) / 2f) * 0.5f}, 0.42, 0], color: [\"#9fb0c8\", \"#ffffff\"], count: 14}}\n"));
        return text.ToString();
    }

    static IEnumerable<GeneratedFile> Level(int number, string[] lines, HashSet<int> rows)
    {
        lines = [.. lines.Where(l => l[0] != '#')];
        string[] head = lines[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Look look = looks[head[0]];
        StringBuilder things = new(), walls = new(), colliders = new(), zones = new();
        string fields = "";
        float[] liquid = null;

        foreach (string line in lines.Skip(1))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            float[] v = [.. words.Skip(1).Select(w => float.Parse(w, CultureInfo.InvariantCulture))];
            float Value(int i, float otherwise = 0) => i < v.Length ? v[i] : otherwise;
            void Add(string template, string more = "") => things.Append(T($"  - {{from: {Folder}{template}.prefab, at: [{v[0]}, {v[1]}, 0]{more}}}\n"));
            // What has a second place goes there: to and fro, or once when the handle sets out.
            string Route(int from, string mover = "MoveYoyo", string ease = "SineInOut") => v.Length <= from + 1 ? ""
                : T($", components: [{{type: {Space}{mover}, mStartPos: [{v[0]}, {v[1]}, 0], mTargetPos: [{v[from]}, {v[from + 1]}, 0], mSpeedRatio: {Value(from + 2, 1)}, mEase: {ease}{(words[0] == "bird" ? ", mIsLookTarget: true" : "")}}}]");
            switch (words[0])
            {
                case "wall":
                    (float wide, float high, float x, float y) = (v[2] - v[0], v[3] - v[1], (v[0] + v[2]) / 2, (v[1] + v[3]) / 2);
                    float middle = (Near + Far) / 2, deep = Far - Near;
                    walls.Append(T($"- {{shape: RoundedBox, size: [{wide}, {high}, {deep}], at: [{x}, {y}, {middle}], round: 0.14, color: [{look.wall}]}}\n"));
                    walls.Append(T($"- {{shape: RoundedBox, size: [{wide + 0.08f}, {Math.Min(0.26f, high * 0.5f)}, {deep + 0.08f}], at: [{x}, {v[3] - Math.Min(0.26f, high * 0.5f) / 2 + 0.01f}, {middle}], round: 0.12, color: [{look.top}]}}\n"));
                    string box = T($"      - {{type: BoxCollider, center: [{x}, {y}, 0], size: [{wide}, {high}, ");
                    colliders.Append(box + "2], friction: 0.5}\n");
                    zones.Append(box + "0.2], isTrigger: true}\n");
                    break;
                case "zone":
                    things.Append(T($"  - {{from: {Folder}zone.prefab, at: [{(v[0] + v[2]) / 2}, {(v[1] + v[3]) / 2}, 0], set: {{$root.BoxCollider: {{size: [{v[2] - v[0]}, {v[3] - v[1]}, 0.2]}}, $stripes.SpriteRenderer: {{size: [{v[2] - v[0]}, {v[3] - v[1]}]}}}}}}\n"));
                    break;
                case "spikes":
                    int count = (int)Value(2, 3);
                    rows.Add(count);
                    things.Append(T($"  - {{from: {Folder}spikes.prefab, at: [{v[0]}, {v[1]}, 0], turn: [0, 0, {Value(3)}], set: {{$root.MeshRenderer: {{mesh: {Folder}spikes{count}.mesh}}, $root.BoxCollider: {{size: [{count * 0.5f - 0.16f}, 0.56, 0.8]}}}}}}\n"));
                    break;
                case "saw": Add("saw", T($", scale: [{Value(2, 1)}, {Value(2, 1)}, {Value(2, 1)}]") + Route(3)); break;
                case "glove" or "bird" or "goal": Add(words[0], Route(2)); break;
                case "press": Add("press", Route(2, "MoveTo", "QuadIn")); break;
                case "mill": Add("mill", T($", set: {{$root.{Space}RotateForever: {{mSpeedRatio: {Value(2, 6)}}}}}")); break;
                case "axe": Add("axe", T($", set: {{$root.{Space}RotateYoyo: {{mStartAngle: [0, 0, {-Value(2, 50)}], mTargetAngle: [0, 0, {Value(2, 50)}], mSpeedRatio: {Value(3, 1)}}}}}")); break;
                case "plant": things.Append(T($"  - {{from: {look.plant}.prefab, at: [{v[0]}, {v[1] - 0.05f}, 1], scale: [{Value(2, 0.5f)}, {Value(2, 0.5f)}, {Value(2, 0.5f)}]}}\n")); break;
                case "liquid": liquid = v; break;
                case "way": break;
                case "guide":
                    fields += ", mGuideObj: $guide";
                    yield return Text("guide" + number + ".anim", Clip(v[1..]));
                    things.Append(Guide(number, v[1..]));
                    break;
                default: throw new InvalidOperationException($"level {number} of the escape by handle: what is '{words[0]}'?");
            }
        }
        if (liquid is not null)
            things.Append(T($"  - {{from: {Folder}liquid.prefab, at: [0, {liquid[0]}, 0]{(liquid.Length > 1 ? T($", components: [{{type: {Space}MoveTo, mStartPos: [0, {liquid[0]}, 0], mTargetPos: [0, {liquid[1]}, 0], mSpeedRatio: {liquid[2]}}}]") : "")}, set: {{$root.{Space}DamageObstacle: {{mFxHitType: {look.hit}}}, $near.SpriteRenderer: {{color: \"{look.liquid[0]}\"}}, $body.SpriteRenderer: {{color: \"{look.liquid[0]}\"}}, $far.SpriteRenderer: {{color: \"{look.liquid[1]}\"}}}}}}\n"));
        if (lines.Any(l => l.StartsWith("zone", StringComparison.Ordinal)))
        {
            fields += ", text: $screen/tip.Label";
            things.Append("  - {id: screen, from: " + Folder + "tip.prefab}\n");
        }
        if (walls.Length > 0)
        {
            yield return Text("walls" + number + ".mesh", walls.ToString());
            things.Append($"  - name: walls\n    components:\n      - {{type: MeshRenderer, mesh: {Folder}walls{number}.mesh, materials: [art/white.mat]}}\n{colliders}  - name: solid\n    layer: L14\n    components:\n{zones}");
        }
        yield return Text("prefab/level/level" + number + ".prefab", T($"name: Level {number}\ncomponents:\n  - {{type: {Space}LevelBehaviour, mStartPos: [{head[3]}, {head[4]}, 0], mFaceType: {head[2]}, mRoleType: {head[1]}{fields}}}\n")
            + T($"children:\n  - {{name: far, at: [0, 0, 6], components: [{{type: SpriteRenderer, sprite: \"{Folder}{look.picture}.png${look.picture}\", drawing: Sliced, size: [11.9, 21.1], sortingOrder: -100}}]}}\n") + things);
    }

    static IEnumerable<(float at, float x, float y)> Way(float[] points)
    {
        const float Lead = 0.25f, Seconds = 1.8f;
        float total = 0, gone = 0;
        for (int i = 2; i < points.Length; i += 2) total += MathF.Sqrt(MathF.Pow(points[i] - points[i - 2], 2) + MathF.Pow(points[i + 1] - points[i - 1], 2));
        for (int i = 0; i < points.Length; i += 2)
        {
            if (i > 0) gone += MathF.Sqrt(MathF.Pow(points[i] - points[i - 2], 2) + MathF.Pow(points[i + 1] - points[i - 1], 2));
            yield return (Lead + gone / total * Seconds, points[i], points[i + 1]);
        }
    }

    /// <summary>The hand draws the way that is meant.</summary>
    static string Clip(float[] points)
    {
        string Keys(Func<(float at, float x, float y), float> value) => string.Join(", ", Way(points).Select(p => T($"[{p.at:0.###}, {value(p) * Units:0.#}]")));
        const string fade = "keys: [[0, 0], [0.2, 1], [2.1, 1], [2.35, 0], [2.7, 0]]";
        return $$"""
            length: 2.7
            loop: true
            tracks:
              - {component: Rectangle, field: at.x, keys: [{{Keys(p => p.x)}}], smooth: false}
              - {component: Rectangle, field: at.y, keys: [{{Keys(p => p.y)}}], smooth: false}
              - {path: Hand, component: Image, field: color.a, {{fade}}}
              - {path: Ring, component: Image, field: color.a, {{fade}}}
            """;
    }

    static string Guide(int number, float[] points)
    {
        var dots = new StringBuilder();
        (float _, float x, float y)[] way = [.. Way(points)];
        for (int i = 1; i < way.Length; i++)
        {
            (float dx, float dy) = (way[i].x - way[i - 1].x, way[i].y - way[i - 1].y);
            int count = Math.Max(1, (int)(MathF.Sqrt(dx * dx + dy * dy) / 0.38f));
            for (int k = 1; k <= count; k++)
                dots.Append(T($"          - {{at: [{way[i - 1].x + dx * k / count:0.###}, {way[i - 1].y + dy * k / count:0.###}, 0], components: [{{type: SpriteRenderer, sprite: art/kit.png$circle, drawing: Sliced, size: [0.13, 0.13], color: \"#ffffffc0\", sortingOrder: 5}}]}}\n"));
        }
        return $$"""
              - id: guide
                name: guide
                components: [{type: YebEscapeAscension.Guide, shown: $shown}]
                children:
                  - id: shown
                    name: shown
                    children:
                      - from: riveradazo/common/screen.prefab
                        children:
                          - {id: hint, from: riveradazo/common/hand.prefab, set: {$root.ClipPlayer: {clip: {{Folder}}guide{{number}}.anim} } }
            {{dots}}
            """.ReplaceLineEndings("\n");
    }
}
