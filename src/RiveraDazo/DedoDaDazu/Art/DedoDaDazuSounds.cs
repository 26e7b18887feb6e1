/*
 * Builds the game's sound effects from layered tones, notes and noise, each on a Synth of a fixed
 * length, and stores them as wave files in the sounds folder. The first two numbers of a layer are
 * its start and its length in seconds, and the last number given to File is the peak.
 */
namespace Art;

/// <summary>Steps with steel on steel, blows, and a giant that falls.</summary>
sealed class DedoDaDazuSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("draw", new Synth(0.22f).Note(0, 0.2f, 15, 0.8f, 0.002f, 0.15f).Note(0, 0.1f, 27, 0.25f, 0.002f, 0), 0.3f);
        yield return File("back", new Synth(0.14f).Tone(0, 0.14f, 620, 380, 0.8f, 0.002f, 0.1f), 0.25f);
        // A step, and what he has picked up clanks on.
        yield return File("clank", new Synth(0.34f).Tone(0, 0.06f, 170, 90, 1, 0.002f).Tone(0.03f, 0.3f, 1870, 1850, 0.35f, 0.001f, 0.5f).Tone(0.03f, 0.22f, 2790, 2770, 0.25f, 0.001f, 0.3f).Rush(0.02f, 0.05f, 5000, 3000, 0.5f, 0.001f), 0.32f);
        // The swing's rush runs from 0.35 to 0.57, just into the hit at 0.56.
        yield return File("blow", new Synth(0.95f).Rush(0.35f, 0.22f, 500, 2300, 0.9f, 0.1f).Tone(0.56f, 0.3f, 150, 55, 1, 0.002f).Tone(0.56f, 0.35f, 1430, 1410, 0.3f, 0.001f, 0.6f).Rush(0.56f, 0.1f, 2600, 600, 0.9f, 0.002f), 0.5f);
        // The string is let go at 0.45, the same as the Archer's fireArrowDelay.
        yield return File("bow", new Synth(0.9f).Tone(0, 0.4f, 130, 210, 0.25f, 0.1f, 0.8f).Tone(0.45f, 0.2f, 330, 250, 0.9f, 0.001f, 0.7f).Rush(0.46f, 0.4f, 3200, 1400, 0.6f, 0.01f), 0.4f);
        var magic = new Synth(1.2f);
        // The remainder scatters the pitches: 12, 17, 22, 27, 15, 20, 25.
        for (int i = 0; i < 7; i++) magic.Note(i * 0.07f, 0.5f, 12 + i * 5 % 17, 0.5f, 0.004f, 0.1f);
        yield return File("magic", magic.Tone(0.55f, 0.5f, 900, 160, 0.9f, 0.003f, 0.3f).Rush(0.55f, 0.45f, 2200, 400, 0.9f, 0.004f), 0.45f);
        // The landing at 0.78 fills the second to its end.
        yield return File("throw", new Synth(1).Rush(0.3f, 0.45f, 250, 900, 1, 0.1f).Tone(0.78f, 0.22f, 120, 50, 1, 0.002f), 0.5f);
        yield return File("fall", new Synth(1).Tone(0, 0.45f, 420, 140, 0.7f, 0.01f, 0.6f).Tone(0.42f, 0.5f, 95, 42, 1, 0.002f).Rush(0.42f, 0.4f, 900, 200, 0.9f, 0.003f), 0.55f);
        yield return File("ouch", new Synth(0.8f).Tone(0, 0.25f, 700, 420, 0.8f, 0.01f, 0.5f).Tone(0.28f, 0.45f, 520, 200, 0.7f, 0.01f, 0.5f), 0.4f);
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new(DedoDaDazuLevels.Folder + "sounds/" + name + ".wav", synth.Finish(peak));
}
