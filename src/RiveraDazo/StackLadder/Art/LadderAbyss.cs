using System.Text;

namespace Art;

/// <summary>Strews rocks and clouds over the depth below the road.</summary>
sealed class LadderAbyss : Generator
{
    const int Side = 10;
    const double Reach = 400;

    public override IEnumerable<GeneratedFile> Make()
    {
        var random = new Random(5);
        var text = new StringBuilder("name: Abyss\ncomponents: [{type: StackLadderEnter.Abyss, mist: \"#cfe7f8\"}]\nchildren:\n");
        for (int i = 0; i < Side * Side; i++)
        {
            // One in each square, so that no view is empty.
            double step = 2 * Reach / Side, x = (i % Side + random.NextDouble()) * step - Reach, z = (i / Side + random.NextDouble()) * step - Reach;
            bool isRock = i % 2 == 0;
            double y = isRock ? -52 - 30 * random.NextDouble() : -76 - 14 * random.NextDouble(), size = isRock ? 0.8 + random.NextDouble() * 0.8 : 1 + random.NextDouble();
            text.Append(FormattableString.Invariant($"  - {{name: {(isRock ? "rock" : "cloud")}, at: [{x:0.#}, {y:0.#}, {z:0.#}], turn: [0, {random.Next(360)}, 0], scale: [{size:0.##}, {(isRock ? 1 : size):0.##}, {size:0.##}], components: [{{type: MeshRenderer, mesh: {LadderRoads.Folder}{(isRock ? "rock" : "cloud")}.mesh, materials: [art/white.mat]}}]}}\n"));
        }
        yield return LadderRoads.File("abyss.prefab", text);
    }
}
