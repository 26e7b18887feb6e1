/*
 * Synthesises the short effects and a looping march as wav files. Make layers Tone and Rush calls
 * on a Synth for an effect and hands it to Sound, which finishes it at the given volume and names
 * it. March composes its music from tables of chords and digits, and Make finishes it with
 * FinishInRoom instead. No layer of an effect ends later than the length given to its Synth.
 */
namespace Art;

/// <summary>Strings, fire and growls.</summary>
sealed class PimzoDTZSounds : Generator
{
    const string Folder = "riveradazo/pimzodtz/sounds/";

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return Sound("twang", new Synth(0.22f).Tone(0, 0.2f, 330, 180, 1, 0.002f).Rush(0.02f, 0.18f, 2200, 900, 0.5f, 0.02f), 0.35f);
        yield return Sound("thud", new Synth(0.14f).Tone(0, 0.14f, 210, 90, 1, 0.002f), 0.35f);
        yield return Sound("growl", new Synth(0.5f).Tone(0, 0.5f, 110, 74, 1, 0.05f).Tone(0, 0.5f, 117, 79, 0.8f, 0.05f), 0.3f);
        yield return Sound("squeal", new Synth(0.32f).Tone(0, 0.3f, 760, 260, 1, 0.01f), 0.3f);
        yield return Sound("boom", new Synth(0.8f).Tone(0, 0.5f, 130, 38, 1, 0.003f).Rush(0, 0.7f, 1300, 160, 1, 0.004f), 0.65f);
        yield return Sound("fire", new Synth(1.4f).Rush(0, 0.5f, 500, 2400, 1, 0.1f).Rush(0.4f, 1, 1500, 700, 0.6f, 0.1f), 0.5f);
        yield return Sound("horn", new Synth(1).Tone(0, 0.35f, 196, 200, 1, 0.05f).Tone(0.35f, 0.65f, 294, 290, 1, 0.05f).Tone(0.35f, 0.65f, 392, 388, 0.4f, 0.05f), 0.35f);
        yield return new(Folder + "march.wav", March().FinishInRoom(0.5f));
    }

    /// <summary>Half tones from the middle A: whatever is played on them fits the chords.</summary>
    static readonly int[] scale = [0, 3, 5, 7, 10, 12, 15];

    /// <summary>They trudge: drums, a bass, and a tune for horns. A bar has eight steps.</summary>
    static Synth March()
    {
        const float step = 0.27f;
        int[][] chords = [[0, 3, 7], [-4, 0, 3], [3, 7, 10], [-2, 2, 5]];
        // One string for a bar, one character for a step. A digit is a place in scale, so it must
        // stay within 0 to 6: 5 gives 12, an octave above 0.
        string[] tune = ["0.0.3.2.", "4.3.2...", "3.3.4.5.", "4...2...", "0.0.3.2.", "4.3.5...", "4.3.2.1.", "0......."];
        var synth = new Synth(step * 8 * tune.Length, loops: true);
        foreach ((int bar, int k, float at, int? note) in Synth.Steps(step, tune))
        {
            int[] chord = chords[bar % chords.Length];
            // Nine steps in a bar of eight, so a chord still sounds when the next one begins.
            if (k == 0) foreach (int tone in chord) synth.Note(at, step * 9, tone - 12, 0.1f, step, 0.2f);
            // The low drum falls on steps 0 and 4, the rush on 2, 6 and 7.
            if (k % 4 == 0) synth.Tone(at, 0.2f, 110, 48, 0.55f, 0.004f);
            else if (k % 2 == 0 || k == 7) synth.Rush(at, 0.07f, 1700, 900, 0.1f, 0.003f);
            if (k % 2 == 0) synth.Note(at, step * 1.8f, chord[k == 4 ? 2 : 0] - 24, 0.34f, 0.01f, 0.2f);
            if (note is { } place) synth.Note(at, step * 3, scale[place], 0.26f, 0.03f, 0.2f);
        }
        return synth;
    }

    static GeneratedFile Sound(string name, Synth synth, float volume) => new(Folder + name + ".wav", synth.Finish(volume));
}
