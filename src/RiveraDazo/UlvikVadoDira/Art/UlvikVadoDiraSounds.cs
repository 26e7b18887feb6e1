/*
 * Yields twelve sounds, four kinds in three pitches, each built from a Synth and wrapped by File,
 * which adds the folder and extension and finishes them all with the same 0.45.
 */
using Engine;

namespace Art;

/// <summary>Barks, meows, and a long body that comes to rest. Each in several pitches, so that none tires.</summary>
sealed class UlvikVadoDiraSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        for (int i = 0; i < 3; i++)
        {
            // The factors are 1, 1.12 and 1.24, so the first tone of bark2 starts at 409.2 instead
            // of 330. The numbers given to Rush do not change with the pitch.
            float pitch = 1 + i * 0.12f;
            yield return File("bark" + i, new Synth(0.34f).Tone(0, 0.13f, 330 * pitch, 620 * pitch, 1, 0.01f, 0.8f).Rush(0, 0.05f, 1500, 900, 0.3f, 0.003f).Tone(0.16f, 0.16f, 400 * pitch, 640 * pitch, 0.9f, 0.01f, 0.8f));
            yield return File("meow" + i, new Synth(0.5f).Tone(0, 0.2f, 520 * pitch, 820 * pitch, 0.7f, 0.05f, 0.5f).Tone(0.12f, 0.36f, 820 * pitch, 560 * pitch, 1, 0.06f, 0.4f));
            yield return File("thump" + i, new Synth(0.2f).Tone(0, 0.2f, 170 * pitch, 80 * pitch, 1, 0.004f, 0.1f).Rush(0, 0.07f, 700, 300, 0.4f, 0.003f));
            yield return File("bump" + i, new Synth(0.14f).Tone(0, 0.14f, 260 * pitch, 150 * pitch, 1, 0.003f, 0.4f));
        }
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/ulvikvadodira/" + name + ".wav", synth.Finish(0.45f));
}
