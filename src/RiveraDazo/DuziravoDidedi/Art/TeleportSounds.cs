/*
 * Makes the sound files of both games, mostly from synthesised tones and rushes, with a few taken
 * from the shared music and effects. For each look Make fills a dictionary whose keys become the
 * file names, then yields one file per entry. Jingle builds the short tunes for losing and for the
 * dark game's win.
 */
using Engine;

namespace Art;

/// <summary>Sounds by the names that the games ask for. The dark one has them lower, in a hall.</summary>
sealed class TeleportSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (TeleportLook look in TeleportLook.all)
        {
            // A factor for frequencies: 700 becomes 504 at dusk. Notes count in half tones, so the
            // kill sounds go down by 12, an octave, instead.
            float low = look.isDusk ? 0.72f : 1;
            var all = new Dictionary<string, SoundClip>
            {
                ["0bgm"] = Music.All[look.isDusk ? "calm2" : "calm3"](),
                ["01attack"] = new Synth(0.35f).Rush(0, 0.3f, 700 * low, 2400 * low, 1, 0.04f).Finish(0.4f),
                ["02beattacked"] = new Synth(0.5f).Tone(0, 0.14f, 420 * low, 300 * low, 1, 0.004f, 0.8f).Tone(0.1f, 0.35f, 330 * low, 120 * low, 0.9f, 0.02f, 0.9f).Finish(0.45f),
                ["03block"] = new Synth(0.5f).Tone(0, 0.45f, 1700 * low, 1660 * low, 0.8f, 0.001f, 0.6f).Tone(0, 0.3f, 2560 * low, 2500 * low, 0.5f, 0.001f, 0.5f).Finish(0.35f),
                ["05bang"] = new Synth(0.9f).Tone(0, 0.6f, 150 * low, 40, 1, 0.003f, 0.8f).Rush(0, 0.7f, 1400 * low, 200, 1, 0.003f).Finish(0.6f),
                ["08lose"] = Jingle(7, 3, 0, -5),
                ["09win"] = look.isDusk ? Jingle(3, 7, 10, 15) : SoundEffects.All["win"](),
                ["10xiu"] = new Synth(0.4f).Tone(0, 0.28f, 500 * low, 1900 * low, 0.7f, 0.01f, 0.2f).Rush(0, 0.34f, 1200 * low, 4200 * low, 0.6f, 0.05f).Finish(0.4f),
                ["11hitwall"] = new Synth(0.18f).Tone(0, 0.16f, 260 * low, 130 * low, 1, 0.002f, 0.7f).Rush(0, 0.06f, 2600 * low, 1200 * low, 0.6f, 0.001f).Finish(0.3f),
                ["crack"] = SoundEffects.All["break"](),
            };
            // Quick kills climb a scale.
            for (int i = 1; i <= 4; i++) all["04kill_0" + i] = new Synth(0.6f).Note(0, 0.2f, new[] { 3, 7, 10, 15 }[i - 1] - (look.isDusk ? 12 : 0), 1, 0.004f, 0.5f).Note(0.08f, 0.5f, new[] { 7, 10, 15, 19 }[i - 1] - (look.isDusk ? 12 : 0), 0.9f, 0.006f, 0.3f).Finish(0.45f);
            // Built directly, since look.File takes only text.
            foreach ((string name, SoundClip clip) in all) yield return new(look.folder + "sounds/" + name + ".wav", clip);
        }
    }

    /// <summary>For an ending that lasts a second: all sounds stop with it.</summary>
    static SoundClip Jingle(params int[] halfTones)
    {
        const float seconds = 0.95f, apart = 0.12f;
        var synth = new Synth(seconds);
        // Notes start 0.12 apart and all last until the end: four start at 0, 0.12, 0.24 and 0.36.
        // More than eight would start after the clip is over.
        foreach ((int i, int note) in halfTones.Index()) synth.Note(i * apart, seconds - i * apart, note, 0.8f, 0.01f);
        return synth.Finish(0.45f);
    }
}
