/*
 * Turns each LadderPiece into prefab text. Make walks the pieces once and fills two builders: the
 * roads template gets every piece, the tracks template only the rails of pieces with gaps. The
 * rails of a piece are written once, by Rails, and used in both. Nothing reaches a file until both
 * builders are complete.
 */
using System.Text;
using Engine;

namespace Art;

/// <summary>Writes the pieces of the road as templates, and their rails once more by name: there the game reads how they lie.</summary>
sealed class LadderRoads : Generator
{
    public const string Folder = "riveradazo/stackladder/";

    public override IEnumerable<GeneratedFile> Make()
    {
        var roads = new StringBuilder("name: Roads\nchildren:\n");
        var tracks = new StringBuilder("name: Track\nchildren:\n");
        foreach (LadderPiece piece in LadderPiece.All)
        {
            string rails = piece.gaps is null ? null : Rails(piece);
            // Borders along the piece in order: its start, where each gap begins and ends, and
            // 999, which is past the longest piece's 60. A gap from 8 to 52 gives [0, 8, 52, 999].
            string parts = piece.gaps is null ? "" : ", parts: [" + string.Join(", ", piece.gaps.SelectMany(g => new[] { g.from, g.to }).Prepend(0).Append(999)) + "]";
            roads.Append("  - name: ").Append(piece.name).Append("\n    tag: Road\n    components:\n      - ").Append(Spline(piece.Points()))
                .Append("\n      - {type: MeshRenderer, materials: [art/white.mat]}\n      - {type: MeshCollider}\n      - {type: StackLadderEnter.Deck, top: \"#fff7ea\", edge: \"#ff7d4d\", side: \"#e7b48f\"").Append(parts).Append("}\n");
            if (rails is null) continue;
            // Rails indents its text for the tracks template. Below a road it lies one level
            // deeper, so each line moves two spaces; Insert does this for the first line, which
            // has no line break before it.
            roads.Append("      - {type: StackLadderEnter.SplineProxy}\n    children:\n").Append(rails.ReplaceLineEndings("\n").Replace("\n  ", "\n    ").Insert(0, "  "));
            tracks.Append(rails);
        }
        yield return File("roads.prefab", roads);
        yield return File("tracks.prefab", tracks);
    }

    static string Rails(LadderPiece piece)
    {
        var text = new StringBuilder("  - name: ").Append(piece.name.Replace("Road", "Rails")).Append("\n    components: [{type: StackLadderEnter.TrackProxy}]\n    children:\n");
        foreach ((float from, float to) gap in piece.gaps)
            foreach (int side in new[] { -1, 1 })
                text.Append("      - name: rail\n        tag: Road\n        components:\n          - ").Append(Spline(piece.Rail(gap, side)))
                    .Append("\n          - {type: MeshRenderer, materials: [art/white.mat]}\n          - {type: MeshCollider}\n          - {type: StackLadderEnter.Deck, widths: [").Append(Breadths(piece, gap)).Append("], thickness: 0.45, border: 0.16, top: \"#ffd23e\", edge: \"#ff9a1f\", side: \"#e0701a\"}\n");
        return text.ToString();
    }

    /// <summary>
    /// Nine samples from end to end of the gap, both included. From 8 to 52 they lie 5.5 apart: 8,
    /// 13.5 and so on.
    /// </summary>
    static string Breadths(LadderPiece piece, (float from, float to) gap) => string.Join(", ", Enumerable.Range(0, 9).Select(i => FormattableString.Invariant($"{piece.Breadth(gap.from + (gap.to - gap.from) * i / 8):0.###}")));

    /// <summary>
    /// The invariant culture keeps a decimal comma from being read as a separator in the list.
    /// </summary>
    static string Spline(List<Vector3> points) => "{type: Spline, points: [" + string.Join(", ", points.Select(p => FormattableString.Invariant($"[{p.x:0.###}, {p.y:0.###}, {p.z:0.###}]"))) + "]}";

    public static GeneratedFile File(string name, StringBuilder text) => new(Folder + name, text.ToString());
}
