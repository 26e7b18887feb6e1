/*
 * Makes four short sounds, each by chaining layers onto one Synth; File hands the sound's own peak
 * to Finish and builds the path. The name given here is also the file's name, so whatever loads
 * the sound depends on it.
 */
namespace Art;

/// <summary>Grass that tears, helmets that ring, and somebody who says "ow".</summary>
sealed class CastleRaidSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("dig", 0.25f, new Synth(0.14f).Rush(0, 0.13f, 2600, 1500, 1, 0.02f).Rush(0.03f, 0.08f, 4200, 3000, 0.5f, 0.01f));
        yield return File("join", 0.4f, new Synth(0.2f).Tone(0, 0.1f, 520, 880, 1, 0.005f, 0.15f).Tone(0.06f, 0.13f, 880, 1320, 0.7f, 0.005f, 0.1f));
        yield return File("clash", 0.45f, new Synth(0.3f).Tone(0, 0.28f, 1180, 1150, 0.6f, 0.002f, 0.9f).Tone(0, 0.18f, 1760, 1720, 0.4f, 0.002f, 0.8f).Tone(0, 0.1f, 210, 90, 1, 0.002f));
        yield return File("lost", 0.4f, new Synth(0.24f).Tone(0, 0.22f, 620, 300, 1, 0.01f, 0.6f));
    }

    static GeneratedFile File(string name, float peak, Synth synth) => new("riveradazo/castleraid/" + name + ".wav", synth.Finish(peak));
}
