using Engine;

namespace Art;

/// <summary>The throw, and a calm tune of plucked strings over a drum.</summary>
sealed class NinjaSounds : Generator
{
    const string Folder = "riveradazo/zededevoruzid/prefab/assetbundle/audio/";

    /// <summary>Half tones from the middle A: a scale that sounds of evening.</summary>
    static readonly int[] scale = [-5, -4, 0, 2, 3, 7, 8, 12, 14, 15];

    static readonly string[] tune =
    [
        "5...4.3.", "2.......", "5.6.5.4.", "3.......", "7...6.5.", "4.5.3...", "2.3.4.3.", "2.......",
        "7.8.7.6.", "5.......", "5.4.3.2.", "3...5...", "8...7.6.", "5.6.4...", "3.2.1.2.", "2.......",
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return new(Folder + "nijia1.wav", new Synth(0.3f).Rush(0, 0.28f, 900, 3600, 1, 0.05f).Tone(0.02f, 0.2f, 1900, 2600, 0.08f, 0.01f, 0).Finish(0.45f));
        yield return new(Folder + "thunk.wav", new Synth(0.5f).Tone(0, 0.16f, 210, 90, 1, 0.002f).Rush(0, 0.07f, 2200, 700, 0.9f, 0.002f).Tone(0.02f, 0.45f, 420, 405, 0.16f, 0.004f, 0.5f).Finish(0.6f));
        yield return new(Folder + "bgm.mp3", Tune());
    }

    static SoundClip Tune()
    {
        const float step = 0.3f, bar = step * 8;
        var synth = new Synth(bar * tune.Length, loops: true);
        foreach ((int i, int k, float at, int? note) in Synth.Steps(step, tune))
        {
            int low = i % 4 == 3 ? -4 : i % 4 == 1 ? 3 : 0;
            if (k == 0) synth.Note(at, bar * 1.4f, low - 24, 0.42f, 0.01f, 0.3f).Tone(at, 0.4f, 95, 60, 0.5f, 0.003f);
            if (k == 4) synth.Note(at, bar * 0.8f, low - 17, 0.2f, 0.01f, 0.3f);
            if (k == 5) synth.Tone(at, 0.3f, 110, 70, 0.26f, 0.003f);
            if (k == 6) synth.Tone(at, 0.3f, 100, 64, 0.34f, 0.003f);
            // Plucked: bright at first, and with a short note before it, as a finger slides.
            if (note is { } place) synth.Note(at, step * 6, scale[place], 0.4f, 0.003f, 0.45f).Note(at, step * 2, scale[place] + 12, 0.1f, 0.003f, 0.3f);
        }
        return Music.Louder(synth.FinishInRoom(0.5f), 4);
    }
}
