/*
 * Synthesizes the game's sounds and writes them with a template that lists them. Make gathers the
 * clips by name in one dictionary, and its last loop turns each entry into both a wav file and a
 * child of the template, so a clip added there gets both. The music is written on its own and has
 * no child in the template.
 */
using System.Text;
using Engine;

namespace Art;

/// <summary>Rungs that rattle in, each a note higher, stairs that take them back, and the rest. The game finds them below "Art/Sound".</summary>
sealed class LadderSounds : Generator
{
    static readonly int[] scale = [0, 2, 4, 7, 9];

    /// <summary>
    /// Steps past the scale's end go on an octave higher: step 7 is scale[2] + 12 = 16. The step
    /// must not be negative, or the index falls outside the scale.
    /// </summary>
    static int Note(int step) => scale[step % scale.Length] + 12 * (step / scale.Length);

    public override IEnumerable<GeneratedFile> Make()
    {
        var all = new Dictionary<string, SoundClip>
        {
            ["click"] = SoundEffects.All["click"](), ["cost"] = SoundEffects.All["coin"](), ["money"] = SoundEffects.All["coin"](), ["won"] = SoundEffects.All["win"](),
            ["lost"] = SoundEffects.All["lose"](),
            ["getCoin"] = new Synth(0.3f).Note(0, 0.08f, 19, 0.8f, 0.002f, 0.1f).Note(0.06f, 0.24f, 24, 1, 0.002f, 0.2f).Finish(0.25f),
            ["hit"] = new Synth(0.4f).Rush(0, 0.14f, 2600, 500, 0.9f, 0.001f).Tone(0, 0.3f, 210, 70, 1, 0.002f, 0.5f).Finish(0.45f),
            ["slip"] = new Synth(0.4f).Tone(0, 0.12f, 880, 1180, 0.7f, 0.003f, 0.3f).Tone(0.15f, 0.16f, 940, 1320, 0.8f, 0.003f, 0.3f).Rush(0, 0.34f, 4200, 2800, 0.4f, 0.003f).Finish(0.4f),
            ["saw"] = new Synth(0.6f).Tone(0, 0.5f, 980, 420, 0.7f, 0.003f, 0.8f).Rush(0, 0.5f, 5200, 2400, 1, 0.003f).Finish(0.45f),
        };
        for (int i = 1; i <= 14; i++)
        {
            all["rung" + i] = new Synth(0.3f).Note(0, 0.26f, Note(i), 1, 0.002f, 0.2f).Rush(0, 0.04f, 3200, 1400, 0.5f, 0.001f).Finish(0.3f);
            // A stair sounds five semitones below the rung of the same number: rung 1 is 2, stair
            // 1 is -3.
            all["stair" + i] = new Synth(0.3f).Note(0, 0.24f, Note(i) - 5, 1, 0.002f, 0.2f).Rush(0, 0.06f, 1700, 700, 0.9f, 0.001f).Finish(0.4f);
        }
        var text = new StringBuilder("name: Sound\nchildren:\n");
        foreach ((string name, SoundClip clip) in all)
        {
            text.Append($"  - {{name: {name}, components: [{{type: StackLadderEnter.SoundData, audioClip: {LadderRoads.Folder}sounds/{name}.wav}}]}}\n");
            yield return new GeneratedFile(LadderRoads.Folder + "sounds/" + name + ".wav", clip);
        }
        yield return new GeneratedFile(LadderRoads.Folder + "sounds/music.wav", Music.All["calm3"]());
        // Comes last, because the loop above adds to the text while it hands out the clips.
        yield return LadderRoads.File("sounds.prefab", text);
    }
}
