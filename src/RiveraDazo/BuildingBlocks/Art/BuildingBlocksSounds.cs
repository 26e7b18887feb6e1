using Engine;

namespace Art;

/// <summary>Wooden toys, soft paws, a big gulp, and a ghost that leaves.</summary>
sealed class BuildingBlocksSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("lift", new Synth(0.12f).Tone(0, 0.12f, 420, 640, 1, 0.003f, 0.4f));
        yield return File("drop", new Synth(0.2f).Tone(0, 0.12f, 330, 190, 1, 0.002f, 0.5f).Rush(0, 0.04f, 2200, 900, 0.5f, 0.002f));
        // Two steps, so that it loops.
        yield return File("steps", new Synth(0.6f, loops: true).Tone(0, 0.09f, 230, 150, 1, 0.004f, 0.3f).Tone(0.3f, 0.09f, 270, 170, 0.8f, 0.004f, 0.3f), 0.25f);
        yield return File("eat", new Synth(0.6f).Tone(0, 0.16f, 260, 520, 1, 0.01f, 0.5f).Tone(0.17f, 0.16f, 260, 560, 1, 0.01f, 0.5f).Tone(0.36f, 0.24f, 420, 140, 1, 0.01f, 0.3f));
        yield return File("ghost", new Synth(1.4f).Tone(0.2f, 0.6f, 520, 780, 0.7f, 0.12f, 0.1f).Tone(0.7f, 0.7f, 760, 1050, 0.6f, 0.15f, 0.1f));
        // The name is fixed; readers go by the first bytes.
        yield return new GeneratedFile("riveradazo/buildingblocks/art/bgm.mp3", Music.All["calm2"]());
    }

    static GeneratedFile File(string name, Synth synth, float peak = 0.45f) => new("riveradazo/buildingblocks/" + name + ".wav", synth.Finish(peak));
}
