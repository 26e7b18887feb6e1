namespace Art;

/// <summary>Short cries, high and deep, for a hit and for the end.</summary>
sealed class YebEscapeAscensionSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string who, float pitch) in new[] { ("female", 1f), ("male", 0.55f) })
        {
            yield return File("ouch" + who, new Synth(0.4f).Tone(0, 0.1f, 700 * pitch, 980 * pitch, 1, 0.005f, 0.4f).Tone(0.08f, 0.28f, 980 * pitch, 640 * pitch, 1, 0.01f, 0.5f));
            // A long way down, and a thud.
            yield return File("dead" + who, new Synth(1.1f).Tone(0, 0.12f, 760 * pitch, 1120 * pitch, 1, 0.005f, 0.3f).Tone(0.1f, 0.75f, 1120 * pitch, 300 * pitch, 1, 0.02f, 0.45f).Tone(0.82f, 0.2f, 110, 50, 1, 0.002f, 0.6f));
        }
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/yebescapeascension/" + name + ".wav", synth.Finish(0.4f));
}
