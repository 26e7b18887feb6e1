/*
 * Builds the game's sounds and hands them out one by one as mp3 files in the audio folder. Nearly
 * all are mixed from tones, notes and rushes on a Synth and go through File, which finishes them
 * at a given peak; the peaks set how loud the sounds are against each other, from 0.16 for the
 * clock to 0.75 for the blast.
 */
namespace Art;

/// <summary>A clock that ticks, a rope that whirrs out, a claw that snaps, a winch that groans, and money.</summary>
sealed class GoodMinerSounds : Generator
{
    const string Folder = "riveradazo/goodminer/art/audios/";

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("tick", 0.16f, new Synth(0.05f).Tone(0, 0.05f, 1180, 1120, 1, 0.002f, 0.2f));
        yield return File("tock", 0.16f, new Synth(0.06f).Tone(0, 0.06f, 820, 780, 1, 0.002f, 0.2f));
        yield return File("throw", 0.4f, Whirr());
        yield return File("catch", 0.55f, new Synth(0.3f).Tone(0, 0.08f, 1500, 900, 0.6f, 0.001f, 0.8f).Rush(0, 0.05f, 3600, 1400, 0.8f, 0.001f).Tone(0.03f, 0.25f, 210, 110, 1, 0.002f, 0.6f));
        yield return File("miss", 0.35f, new Synth(0.2f).Tone(0, 0.06f, 1300, 1000, 0.6f, 0.001f, 0.8f).Tone(0.07f, 0.1f, 620, 480, 0.5f, 0.002f, 0.5f));
        yield return File("creak", 0.22f, new Synth(0.2f).Tone(0, 0.18f, 168, 236, 1, 0.03f, 1).Tone(0.02f, 0.12f, 341, 452, 0.35f, 0.03f, 1));
        yield return File("grunt", 0.5f, new Synth(0.4f).Tone(0.05f, 0.3f, 132, 78, 1, 0.03f, 0.9f).Tone(0.05f, 0.24f, 266, 150, 0.5f, 0.03f, 0.9f));
        yield return File("spare", 0.35f, new Synth(0.3f).Note(0, 0.08f, 24, 0.7f).Note(0.04f, 0.24f, 31, 1));
        yield return File("boom", 0.75f, new Synth(1.1f).Rush(0, 1, 1500, 130, 1, 0.002f).Tone(0, 0.7f, 120, 34, 1.2f, 0.002f, 0.5f));
        yield return File("getcoin", 0.45f, new Synth(0.6f).Note(0, 0.16f, 15, 0.7f).Note(0.07f, 0.16f, 19, 0.8f).Note(0.14f, 0.45f, 22, 1).Note(0.14f, 0.3f, 34, 0.2f));
        // This one comes ready made from the shared effects, so it skips File and has no peak of
        // its own here.
        yield return new(Folder + "win.mp3", SoundEffects.All["win"]());
        yield return File("lose", 0.4f, new Synth(1.5f).Tone(0, 0.3f, 392, 370, 0.8f, 0.02f, 0.7f).Tone(0.3f, 0.3f, 349, 330, 0.8f, 0.02f, 0.7f).Tone(0.6f, 0.8f, 311, 196, 1, 0.02f, 0.8f));
        yield return File("flycoin", 0.4f, new Synth(0.4f).Note(0, 0.1f, 22, 0.7f).Note(0.05f, 0.34f, 27, 1));
    }

    static Synth Whirr()
    {
        var synth = new Synth(0.75f).Rush(0, 0.7f, 900, 2200, 0.7f, 0.03f);
        // The result of Tone is dropped, so this counts on Tone changing the synth itself. Clicks
        // start every 0.03 and last 0.035, so they just overlap; they climb from 300 to 594 while
        // they fade from 0.5 to about 0.25. The last ends at 0.665, within the rush of 0.7.
        for (int i = 0; i < 22; i++) synth.Tone(i * 0.03f, 0.035f, 300 + i * 14, 280 + i * 14, 0.5f - i * 0.012f, 0.003f, 0.8f);
        return synth;
    }

    static GeneratedFile File(string name, float peak, Synth synth) => new(Folder + name + ".mp3", synth.Finish(peak));
}
