namespace Art;

/// <summary>Boards that clack, each a step higher than the one before, over calm music.</summary>
sealed class BrickSounds : Generator
{
    static readonly int[] scale = [0, 2, 4, 5, 7, 9, 11];

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return new("riveradazo/brickrunner/sound/music.wav", Music.Louder(Music.All["calm2"](), 3.3f));
        for (int i = 0; i < 17; i++)
        {
            int note = scale[i % 7] + i / 7 * 12 - 5;
            yield return new("riveradazo/brickrunner/sound/combo" + (i + 1) + ".wav",
                new Synth(0.3f).Rush(0, 0.03f, 2600, 900, 0.7f, 0.002f).Note(0, 0.28f, note, 1, 0.002f).Note(0, 0.12f, note + 12, 0.4f, 0.002f).Finish(0.5f));
        }
    }
}
