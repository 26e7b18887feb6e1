using System.Text;
using Engine;

namespace Art;

/// <summary>
/// The town around the yard: a pavement, four roads that lead away clockwise, and a green on the far side of each. Each piece begins
/// at its corner of the yard, so that they can move apart.
/// </summary>
sealed class PimzoParkIncTown : Generator
{
    const string Folder = "riveradazo/pimzoparkinc/town/", Road = "#6a5a94", Line = "#ffe9b8", Grass = "#8fd14f", Curb = "#fff3df";
    const float Far = 60, RoadWidth = 5, Lane = 2.8f;

    readonly StringBuilder text = new();

    public override IEnumerable<GeneratedFile> Make()
    {
        // By the way in which cars drive: right, down, left, up.
        foreach ((int i, string name) in new[] { "top", "right", "bottom", "left" }.Index())
        {
            text.Clear();
            Side(i);
            yield return new GeneratedFile(Folder + name + ".mesh", text.ToString());
        }
    }

    /// <param name="turns">Quarters clockwise from the top road, whose cars drive along x below its green.</param>
    void Side(int turns)
    {
        void Box(float x, float y, float z, float wide, float high, float deep, string color, float round = 0)
        {
            (float px, float pz) = turns switch { 0 => (x, z), 1 => (z, -x), 2 => (-x, -z), _ => (-z, x) };
            if (turns % 2 == 1) (wide, deep) = (deep, wide);
            text.Append(FormattableString.Invariant($"- {{shape: {(round > 0 ? "RoundedBox" : "Cube")}, at: [{px}, {y}, {pz}], size: [{wide}, {high}, {deep}], color: \"{color}\""));
            text.Append(round > 0 ? FormattableString.Invariant($", round: {round}}}\n") : "}\n");
        }

        const float middle = -RoadWidth / 2, start = -RoadWidth / 2 - Lane / 2;
        Box(start + (Far - start) / 2, -0.04f, middle, Far - start, 0.1f, Lane, Road);
        // A crossing at the corner, and arrows that show the way.
        for (int i = 0; i < 6; i++) Box(0.5f, -0.03f, middle - 1.1f + i * 0.44f, 1, 0.1f, 0.22f, Curb);
        for (float x = 1.7f; x < Far / 2; x += 1.5f)
        {
            bool isArrow = (int)(x / 1.5f) % 3 == 1;
            Box(x + 0.4f, -0.03f, middle, isArrow ? 1 : 0.8f, 0.1f, 0.1f, Line);
            if (!isArrow) continue;
            for (int i = 0; i < 5; i++) Box(x + 1.05f - i * 0.08f, -0.03f, middle, 0.08f, 0.1f, 0.06f + i * 0.12f, Line);
        }
        // The green has a curb.
        Box(Far / 2, 0, Far / 2, Far, 0.16f, Far, Curb, 0.07f);
        Box(Far / 2 + 0.14f, 0.03f, Far / 2 + 0.14f, Far, 0.18f, Far, Grass, 0.07f);
        var random = new Random(turns + 3);
        for (int i = 0; i < 90; i++)
        {
            float x = 0.5f + 17 * random.NextSingle(), z = 0.45f + 11 * random.NextSingle();
            if (i % 3 > 0) Box(x, 0.13f, z, 0.5f + random.NextSingle(), 0.02f, 0.12f, "#a2de5f");
            else Box(x, 0.16f, z, 0.13f, 0.1f, 0.13f, i % 2 == 0 ? "#ffffff" : "#ffd34d", 0.05f);
        }
    }
}
