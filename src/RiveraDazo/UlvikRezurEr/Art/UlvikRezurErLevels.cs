using System.Globalization;
using System.Text;

namespace Art;

/// <summary>
/// Builds the levels from "levels.map". Each line names a thing and its place; heights are those of what stands on it: the top
/// of a board, the foot of a glass. "drops" are the places from which balls win.
/// </summary>
sealed class UlvikRezurErLevels : Generator
{
    const string Folder = "riveradazo/ulvikrezurer/", Namespace = "RiveraDazo.UlvikRezurEr.";

    /// <summary>Of a board, and from the foot of a glass to where it hangs.</summary>
    const float Thickness = 0.36f, Handle = 2.3f;

    /// <summary>The top of the bar.</summary>
    const float Ground = -6.2f;

    static readonly string[] juices = ["#ff9b2e", "#f0578f", "#7fc52f", "#9a6be0"];

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels maps = LevelMaps(Folder);
        for (int i = 0; i < maps.Length; i++) yield return Text("level" + (i + 1) + ".prefab", Level(i + 1, maps[i]));
        IEnumerable<int> numbers = Enumerable.Range(1, maps.Length);
        yield return Text("levels.prefab", $"""
            name: Levels
            components:
              - type: {Namespace}VorqLevelMgr
                levelParts:
                  keyData: [{string.Join(", ", numbers)}]
                  valueData: [{string.Join(", ", numbers.Select(n => Folder + "level" + n + ".prefab"))}]

            """);
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    static string Level(int number, string[] lines)
    {
        var children = new StringBuilder();
        int cups = 0, boards = 0;
        float wait = 0, balls = 1;

        void Add(FormattableString line) => children.Append("  - {").Append(line.ToString(CultureInfo.InvariantCulture)).Append("}\n");

        void Cup(float x, float foot, bool hangs = false)
        {
            cups++;
            Add($"id: cup{cups}, from: {Folder}cup.prefab, at: [{x}, {foot}, 0], set: {{$bail: {{active: {(hangs ? "true" : "false")}}}, $juice.SpriteRenderer: {{color: \"{juices[(number + cups) % juices.Length]}\"}}}}");
        }

        void Board(string template, float x, float top, float width, string more = "")
        {
            FormattableString size = $"[{width}, {Thickness}]";
            string wide = size.ToString(CultureInfo.InvariantCulture);
            Add($"id: board{++boards}, from: {Folder}{template}.prefab, at: [{x}, {top - Thickness / 2}, 0]{more}, set: {{$root.SpriteRenderer: {{size: {wide}}}, $root.BoxCollider2D: {{size: {wide}}}}}");
        }

        void Rope(string template, float x, float end, float length, string load, float loadX, float loadY) =>
            Add($"from: {Folder}{template}.prefab, at: [{x}, {end}, 0], set: {{$nail: {{at: [0, {length}, 0]}}, $hook.DistanceJoint2D: {{connectedBody: {load}.Body2D, connectedAnchor: [{loadX}, {loadY}]}}}}");

        foreach (string line in lines)
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words[0] is "#" or "drops") continue;
            float[] v = words.Skip(1).Select(word => float.Parse(word, CultureInfo.InvariantCulture)).ToArray();
            float Value(int i) => i < v.Length ? v[i] : 0;
            string turn = FormattableString.Invariant($", turn: [0, 0, {Value(3)}]");
            switch (words[0])
            {
                case "balls": balls = v[0]; break;
                case "wait": wait = v[0]; break;
                case "board": Board("board", v[0], v[1], v[2], turn); break;
                case "cup": Cup(v[0], v[1]); break;
                case "hang" or "spring":
                    Cup(v[0], v[1], hangs: true);
                    Rope(words[0] == "hang" ? "rope" : "springrope", v[0], v[1] + Handle + 0.12f, v[2], $"$cup{cups}/intact", 0, Handle);
                    break;
                case "swing":
                    Board("swing", v[0], v[1], v[2]);
                    foreach (int side in new[] { -1, 1 })
                        Rope("rope", v[0] + side * (v[2] / 2 - 0.2f), v[1] + 0.12f, v[3], "$board" + boards, side * (v[2] / 2 - 0.2f), Thickness / 2);
                    break;
                case "balloon": Add($"from: {Folder}balloon.prefab, at: [{v[0]}, {v[1]}, 0], set: {{$weight: {{at: [0, {Ground - v[1] + 0.25f}, 0]}}}}"); break;
                case "knife": Add($"from: {Folder}knife.prefab, at: [{v[0]}, {v[1]}, 0], turn: [0, 0, {Value(2)}]"); break;
                case "spinner": Add($"from: {Folder}spinner.prefab, at: [{v[0]}, {v[1]}, 0], set: {{$root.{Namespace}CGameObjectRotate: {{m_fZRotateSpeed: {v[2]}}}}}"); break;
                case "shield": Add($"from: {Folder}shield.prefab, at: [{v[0]}, {v[1]}, 0], set: {{$end: {{at: [{v[2]}, 0, 0]}}}}"); break;
                default: throw new InvalidOperationException($"level {number} of the glasses: what is '{words[0]}'?");
            }
        }
        return FormattableString.Invariant($$"""
            from: {{Folder}}{{(number == 1 ? "firstlevel" : "level")}}.prefab
            name: Level {{number}}
            set: {$root.{{Namespace}}RezurErVorqLevel: {levelIndex: {{number}}, ballNum: {{balls}} }, $balls: {at: [{{wait}}, 4.7, 0]} }
            children:
            {{children}}
            """);
    }
}
