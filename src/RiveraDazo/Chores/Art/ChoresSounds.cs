/*
 * Synthesises the sounds of the chores game as wave files. Each is layered from Rush and Tone,
 * whose first two numbers are start and length in seconds, and File finishes it at its volume.
 * They are yielded one at a time, so a sound is made when the caller asks for it.
 */
namespace Art;

/// <summary>A wet sponge that squeaks on what it has cleaned, a jet of water, and who is disturbed by them.</summary>
sealed class ChoresSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // Six strokes start 0.2 s apart and last 0.22 s, so each runs into the next. Even ones
        // sweep up and odd ones down, like a hand going to and fro.
        var rub = new Synth(1.2f, loops: true);
        for (int i = 0; i < 6; i++)
        {
            bool back = i % 2 == 1;
            rub.Rush(i * 0.2f, 0.22f, back ? 2600 : 1500, back ? 1400 : 2700, 0.5f, 0.07f);
            // Strokes 1 and 4 stay without a squeak.
            if (i % 3 != 1) rub.Tone(i * 0.2f + 0.03f, 0.13f, back ? 1180 : 820, back ? 860 : 1250, 0.16f, 0.03f, 0.9f);
        }
        yield return File("rub", rub, 0.3f);
        var jet = new Synth(1, loops: true);
        // Bursts of 0.3 s every 0.2 s overlap and leave no gap in the hiss.
        for (int i = 0; i < 5; i++) jet.Rush(i * 0.2f, 0.3f, 3200, 2600, 0.6f, 0.1f);
        yield return File("jet", jet, 0.22f);
        yield return File("splat", new Synth(0.3f).Rush(0, 0.16f, 900, 250, 1, 0.005f).Tone(0, 0.14f, 240, 90, 0.8f, 0.005f, 0.9f), 0.4f);
        yield return File("shine", new Synth(0.9f).Tone(0, 0.3f, 1050, 1060, 0.6f, 0.005f, 0.2f).Tone(0.12f, 0.35f, 1320, 1330, 0.6f, 0.005f, 0.2f).Tone(0.24f, 0.6f, 1580, 1590, 0.7f, 0.005f, 0.2f), 0.35f);
        yield return File("breath", new Synth(1.3f).Tone(0, 0.4f, 300, 420, 0.7f, 0.08f, 0.6f).Tone(0.5f, 0.7f, 360, 640, 0.9f, 0.1f, 0.6f), 0.3f);
        yield return File("sneeze", new Synth(0.6f).Tone(0, 0.16f, 700, 260, 0.8f, 0.005f, 0.9f).Rush(0.03f, 0.45f, 3000, 500, 1, 0.01f), 0.5f);
        yield return File("quack", new Synth(0.4f).Tone(0, 0.12f, 620, 420, 1, 0.01f, 0.8f).Tone(0.16f, 0.16f, 660, 400, 1, 0.01f, 0.8f), 0.35f);
        yield return File("bark", new Synth(0.5f).Tone(0, 0.12f, 330, 210, 1, 0.01f, 0.9f).Rush(0, 0.1f, 900, 500, 0.5f, 0.01f).Tone(0.22f, 0.16f, 360, 200, 1, 0.01f, 0.9f).Rush(0.22f, 0.12f, 900, 500, 0.5f, 0.01f), 0.4f);
    }

    static GeneratedFile File(string name, Synth synth, float volume) => new("riveradazo/chores/" + name + ".wav", synth.Finish(volume));
}
