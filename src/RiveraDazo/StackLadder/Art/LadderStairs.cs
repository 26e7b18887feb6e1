using System.Text;

namespace Art;

/// <summary>The stairs behind every road: thirteen rises, each step worth more, and a long way on top.</summary>
sealed class LadderStairs : Generator
{
    const double Rise = 1.12, Length = 6.3, Top = 57.5, Width = 8.4;
    const int Rises = 13;

    static readonly string[] hues = ["#ff7d4d", "#ffb03a", "#ffd94a", "#9bd94f", "#45c98a", "#41c4e0", "#5b95f5", "#8b7bf0", "#c673e6", "#f272b6"];

    public override IEnumerable<GeneratedFile> Make()
    {
        var mesh = new StringBuilder();
        var text = new StringBuilder("name: final\nlayer: L12\ncomponents: [{type: StackLadderEnter.FinalProxy}, {type: MeshRenderer, mesh: riveradazo/stackladder/stairs.mesh, materials: [art/white.mat]}]\nchildren:\n  - name: coin\n    children:\n");
        // On the long way the legs can be pulled once more.
        for (int i = 0; i < 8; i++)
            foreach (int side in new[] { -1, 1 })
                text.Append(FormattableString.Invariant($"      - {{from: {LadderRoads.Folder}coin.prefab, at: [{side * (0.6 + 0.45 * Math.Min(i, 7 - i)):0.##}, {Rises * Rise:0.##}, {Rises * Length + 8 + 6 * i:0.##}]}}\n"));
        for (int i = 0; i <= Rises; i++)
        {
            double height = i * Rise, length = i < Rises ? Length : Top + 14, from = i * Length;
            mesh.Append(FormattableString.Invariant($"- {{shape: Cube, size: [{Width}, {height + 3:0.##}, {length}], at: [0, {(height - 3) / 2:0.##}, {from + length / 2:0.##}], color: \"{(i == Rises ? "#8b7bf0" : hues[i % hues.Length])}\"}}\n"));
            // The first step lies level with the road and is worth nothing more.
            if (i == 0) continue;
            string worth = "×" + (i < Rises ? i : 20);
            text.Append(FormattableString.Invariant($"  - {{name: worth{i}, at: [0, {height - Rise / 2:0.##}, {from - 0.03:0.##}], components: [{{type: TextMesh, text: \"{worth}\", fontSize: 64, characterSize: 0.0165, style: Bold, anchor: MiddleCenter, color: white}}]}}\n"));
        }
        yield return LadderRoads.File("stairs.mesh", mesh);
        yield return LadderRoads.File("final.prefab", text);
    }
}
