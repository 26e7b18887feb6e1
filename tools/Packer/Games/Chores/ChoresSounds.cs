/*
 * Makes a looping sound of six strokes, 0.2 seconds apart, which fill its 1.2 seconds exactly;
 * length and count have to change together.
 */
using Packer.Sound;

namespace Packer.Kit;

/// <summary>A wet sponge that squeaks on what it has cleaned.</summary>
sealed class ChoresSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        var rub = new Synth(1.2f, loops: true);
        for (int i = 0; i < 6; i++)
        {
            bool back = i % 2 == 1;
            rub.Rush(i * 0.2f, 0.22f, back ? 2600 : 1500, back ? 1400 : 2700, 0.5f, 0.07f);
            // Strokes 1 and 4 have no squeak, which makes the rhythm less even.
            if (i % 3 != 1) rub.Tone(i * 0.2f + 0.03f, 0.13f, back ? 1180 : 820, back ? 860 : 1250, 0.16f, 0.03f, 0.9f);
        }
        yield return new GeneratedFile("riveradazo/chores/rub.wav", SoundFile.ToWave(rub.Finish(0.3f)));
    }
}
