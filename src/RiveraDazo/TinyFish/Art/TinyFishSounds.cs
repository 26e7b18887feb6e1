/*
 * Makes the wav files of the fish game: three effects built here from Synth tones and notes, and
 * four pieces taken from the shared SoundEffects and Music tables. Make yields them one by one, so
 * a sound is made only when the caller reaches it.
 */
namespace Art;

/// <summary>The game asks for its sounds by these names.</summary>
sealed class TinyFishSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("eat", 0.5f, new Synth(0.24f).Tone(0, 0.09f, 260, 140, 1, 0.003f, 0.3f).Tone(0.07f, 0.15f, 180, 620, 0.9f, 0.01f, 0.1f));
        yield return File("ding", 0.3f, new Synth(0.5f).Note(0, 0.5f, 22, 1, 0.003f, 0.1f).Note(0.06f, 0.4f, 27, 0.6f, 0.003f, 0.1f));
        yield return File("click", 0.35f, new Synth(0.2f).Tone(0, 0.1f, 480, 760, 1, 0.004f, 0).Tone(0.07f, 0.12f, 700, 1150, 0.5f, 0.004f, 0));
        // The left name becomes the file's and must stay as the game spells it; the right one is
        // the key in the shared table.
        foreach ((string name, string kind) in new[] { ("sucessMusic", "win"), ("loseMusic", "lose") }) yield return File(name, SoundEffects.All[kind]());
        foreach ((string name, string tune) in new[] { ("shallows", "calm3"), ("depths", "calm1") }) yield return File(name, Music.All[tune]());
    }

    static GeneratedFile File(string name, float peak, Synth synth) => File(name, synth.Finish(peak));
    static GeneratedFile File(string name, Engine.SoundClip clip) => new(TinyFishKinds.Game + "audio/" + name + ".wav", clip);
}
