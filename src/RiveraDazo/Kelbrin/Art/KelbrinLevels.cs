using System.Globalization;
using System.Text;
using Engine;

namespace Art;

/// <summary>
/// Builds the coin levels from "levels.map". A line names a thing and its numbers: where coins lie, how wide and high, and how many;
/// the corners of a wall; a pin from its handle to its tip; a slide's track and how far its bar reaches; a spring from its foot
/// the way it kicks, its width and force; where a bomb lies or a cup floats. "goal" is how many coins are wanted.
/// </summary>
sealed class KelbrinLevels : Generator
{
    const string Folder = "riveradazo/kelbrin/", Own = "RiveraDazo.Kelbrin.";

    /// <summary>The height of a floating cup's middle, and of a pad over its spring's foot.</summary>
    const float Afloat = 6.1f, Pad = 0.6f;

    /// <summary>How round the corners of walls are, and how far apart their points. Even steps keep the curve from swinging out.</summary>
    const float Corner = 0.8f, Step = 0.7f;

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels maps = LevelMaps(Folder);
        var goals = new StringBuilder("How many coins each level wants\n,targetCoin\n");
        for (int i = 0; i < maps.Length; i++)
        {
            string goal = maps[i].First(line => line.StartsWith("goal ", StringComparison.Ordinal))[5..];
            goals.Append(i + 1).Append(',').Append(goal).Append('\n');
            yield return Text("level" + (i + 1) + ".prefab", Level(i + 1, goal, maps[i]));
        }
        yield return new GeneratedFile(Folder + "levels.csv", goals.ToString(), $"{"{"}row: {Own}KelbrinLevelConfig, names: 2{"}"}");
        IEnumerable<int> numbers = Enumerable.Range(1, maps.Length);
        yield return Text("levels.prefab", $"""
            name: Levels
            components:
              - type: {Own}KelbrinLevelMgr
                levels:
                  keyData: [{string.Join(", ", numbers)}]
                  valueData: [{string.Join(", ", numbers.Select(n => Folder + "level" + n + ".prefab"))}]
              - type: {Own}ConfigMgr
                gameVersion: '1'
                endTexture: {Folder}ground.png
                levelCfgTextRefer: {"{"}name: levels, _realRefer: {Folder}levels.csv{"}"}

            """);
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    static string Point(Vector2 p, float z = 0) => FormattableString.Invariant($"[{p.x:0.###}, {p.y:0.###}, {z:0.###}]");
    static string Flat(Vector2 p) => FormattableString.Invariant($"[{p.x:0.###}, {p.y:0.###}]");
    static string Angle(Vector2 way) => FormattableString.Invariant($"[0, 0, {MathF.Atan2(way.y, way.x) * 180 / MathF.PI:0.##}]");
    static string Size(float x, float y, float z) => FormattableString.Invariant($"[{x:0.###}, {y:0.###}, {z:0.###}]");

    static string Level(int number, string goal, string[] lines)
    {
        var text = new StringBuilder($$"""
            name: Level {{number}}
            components: [{type: {{Own}}KelbrinVorqLevel, levelPrefix: level, levelIndex: {{number}}, config: {targetCoin: {{goal}} } }]
            children:
              - {from: {{Folder}}view.prefab, at: [0, 12, -40]}
              - {from: {{Folder}}end.prefab}
              - {from: {{Folder}}far.prefab, at: [-9, 12, 0]}
              - {from: {{Folder}}far.prefab, at: [9, 12, 0]}

            """);
        void Add(string template, string at, string set = null) => text.Append($"  - {"{"}from: {Folder}{template}.prefab, at: {at}{(set is null ? "" : ", set: {" + set + "}")}{"}"}\n");

        foreach (string line in lines)
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            float N(int i) => float.Parse(words[i], CultureInfo.InvariantCulture);
            Vector2 P(int i) => new(N(2 * i + 1), N(2 * i + 2));
            switch (words[0])
            {
                case "#" or "goal": break;
                case "coins":
                    (float w, float h) = (N(3) / 2, N(4) / 2);
                    Add("filling", Point(P(0)), $"$root.Spline: {{points: [{Point(new(-w, -h))}, {Point(new(w, -h))}, {Point(new(w, h))}, {Point(new(-w, h))}]}}, "
                        + $"$root.{Own}SplineSetPrefabs: {{genCount: {words[5]}, rndSeed: {number * 10 + text.Length % 7}, isInActiveCoin: {(words.Length > 6 ? "true" : "false")}}}");
                    break;
                case "wall":
                    Add("wall", "[0, 0, 0]", $"$root.Spline: {{points: [{string.Join(", ", Rounded(Enumerable.Range(0, words.Length / 2).Select(P).ToArray()).Select(p => Point(p)))}]}}");
                    break;
                case "pin":
                {
                    Vector2 way = P(1) - P(0);
                    Add("pin", Point(P(0)), $"$root.{Own}KelbrinLevel_SinglePin: {{pointFrom: [0, 0], pointTo: {Flat(way)}}}, $pivot: {{turn: {Angle(way)}}}, "
                        + $"$bar: {{at: {Point(way / 2)}, turn: {Angle(way)}, scale: {Size(way.magnitude, 0.5f, 0.5f)}}}, $touch: {{size: {Flat(new(way.magnitude + 3, 1.9f))}}}");
                    break;
                }
                case "slide":
                {
                    (Vector2 track, Vector2 bar) = (P(1) - P(0), P(2) - P(0));
                    Add("slide", Point(P(0)), $"$root.{Own}KelbrinLevel_MovablePin: {{pointMin: [0, 0], pointMax: {Flat(track)}, pointTo: {Flat(bar)}}}, "
                        + $"$track: {{at: {Point(track / 2, 0.9f)}, turn: {Angle(track)}, scale: {Size(track.magnitude + 0.8f, 0.8f, 0.3f)}}}, "
                        + $"$bar: {{at: {Point(bar / 2)}, turn: {Angle(bar)}, scale: {Size(bar.magnitude, 0.5f, 0.5f)}}}, $pivot: {{turn: {Angle(track)}}}, "
                        + $"$place: {{at: {Point(track / 2)}, turn: {Angle(track)}}}, $touch: {{size: {Flat(new(track.magnitude + 4, 4))}}}");
                    break;
                }
                case "spring":
                {
                    Vector2 way = P(1) - P(0);
                    Add("spring", Point(P(0)), FormattableString.Invariant($"$root.{Own}KelbrinLevel_Spring: {{pointFrom: [0, 0], pointTo: {Flat(way)}, width: {N(5)}, force: {N(6)}}}, ")
                        + $"$pivot: {{turn: {Angle(way)}, scale: {Size(0.5f, N(5) + 0.5f, 0.6f)}}}, $bar: {{at: {Point(way.normalized * Pad)}, turn: {Angle(way)}, scale: {Size(0.5f, N(5), 1)}}}, $sign: {{at: {Point(way.normalized * Pad * 2.6f)}, turn: {Angle(way)}}}");
                    break;
                }
                case "bomb": Add("bomb", Point(P(0))); break;
                case "cup": Add("cup", Point(new(N(1), Afloat))); break;
                default: throw new InvalidOperationException($"level {number} of the coins: what is '{words[0]}'?");
            }
        }
        return text.ToString();
    }

    /// <summary>The way along some corners, cut short at each.</summary>
    static List<Vector2> Rounded(Vector2[] corners)
    {
        var way = new List<Vector2> { corners[0] };
        for (int i = 1; i < corners.Length; i++)
        {
            Vector2 from = way[^1], to = corners[i];
            if (i + 1 < corners.Length) to -= (to - corners[i - 1]).normalized * MathF.Min(Corner, (to - corners[i - 1]).magnitude / 3);
            int steps = Math.Max(1, (int)MathF.Round((to - from).magnitude / Step));
            for (int s = 1; s <= steps; s++) way.Add(Vector2.Lerp(from, to, s / (float)steps));
            if (i + 1 < corners.Length) way.Add(corners[i] + (corners[i + 1] - corners[i]).normalized * MathF.Min(Corner, (corners[i + 1] - corners[i]).magnitude / 3));
        }
        return way;
    }
}
