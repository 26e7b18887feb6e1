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
    }

    static GeneratedFile Sound(string name, Synth synth, float volume) => new(Folder + name + ".wav", SoundFile.ToWave(synth.Finish(volume)));
}
