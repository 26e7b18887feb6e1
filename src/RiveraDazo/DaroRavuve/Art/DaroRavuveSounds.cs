namespace Art;

/// <summary>The harvester at work.</summary>
sealed class DaroRavuveSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return new GeneratedFile("riveradazo/daroravuve/mowing.wav", Mowing().Finish(0.4f));
    }

    /// <summary>A low motor, and blades that swish eight times a second; it loops.</summary>
    static Synth Mowing()
    {
        var synth = new Synth(1, loops: true);
        for (int i = 0; i < 16; i++) synth.Tone(i / 16f, 0.16f, 88, 62, i % 2 == 0 ? 0.7f : 0.5f, 0.02f, 0.6f);
        for (int i = 0; i < 8; i++) synth.Rush(i / 8f, 0.12f, 2600, 900, 0.45f, 0.03f);
        return synth;
    }
}
