/*
 * Synthesises two sounds, each built up as a chain on a Synth and then finished by File with its
 * own peak and path.
 */
using Engine;

namespace Art;

/// <summary>A pipe that clacks into place, and a tree that bursts into blossom.</summary>
sealed class HarnqShuiGuanNewSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("turn", new Synth(0.22f).Rush(0, 0.1f, 900, 2400, 0.5f, 0.005f).Tone(0.02f, 0.1f, 330, 210, 1, 0.002f, 0.5f), 0.4f);
        var bloom = new Synth(1.1f).Rush(0, 0.35f, 500, 3000, 0.35f, 0.15f);
        // Index supplies the place of each note, so they begin at 0.08, 0.15, 0.22, 0.29 and 0.36,
        // rising in pitch.
        foreach ((int i, int halfTones) in new[] { 3, 7, 10, 15, 19 }.Index()) bloom.Note(0.08f + i * 0.07f, 0.7f, halfTones, 0.8f, 0.004f, 0.2f);
        yield return File("treebloom", bloom, 0.45f);
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new("riveradazo/harnqshuiguannew/" + name + ".wav", synth.Finish(peak));
}
