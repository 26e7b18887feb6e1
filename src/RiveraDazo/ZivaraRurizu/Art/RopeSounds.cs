/*
 * Synthesises the sound effects of both rope games: Sounds builds each one from tones, notes and
 * rushes, File finishes it at a given peak and turns it into wave bytes, and Make writes it out
 * under each game's folder.
 */
namespace Art;

/// <summary>Plugs that click, ropes that whirr into their nuts, and a bang.</summary>
sealed class RopeSounds : Generator
{
    static readonly string[] games = ["zivararurizu", "zivararurizudoll"];

    /// <summary>
    /// Each sound is built once and both games' files share its byte array, so neither may change
    /// it in place.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make() => Sounds().SelectMany(sound => games.Select(game => new GeneratedFile("riveradazo/" + game + "/game/art/sounds/" + sound.name + ".wav", sound.wave)));

    static IEnumerable<(string name, byte[] wave)> Sounds()
    {
        yield return File("chainupdown3", new Synth(0.25f).Tone(0, 0.06f, 900, 420, 0.8f, 0.002f, 0.5f).Rush(0, 0.04f, 3200, 1600, 0.5f, 0.001f).Tone(0.05f, 0.14f, 520, 640, 0.5f, 0.004f, 0.4f), 0.45f);
        // The ratchet runs faster and faster.
        var whirr = new Synth(1f).Rush(0, 0.85f, 500, 2600, 0.5f, 0.05f);
        // The gaps shrink by 4.5 % each and would add up to 0.06 / 0.045 = 1.33 seconds, which is
        // past 0.85, so the loop ends. With a factor below about 0.93 the sum would stay under
        // 0.85 and it would run forever.
        for (float at = 0, gap = 0.06f; at < 0.85f; at += gap, gap *= 0.955f) whirr.Tone(at, 0.03f, 700 + at * 900, 500 + at * 700, 0.5f, 0.001f, 0.6f);
        yield return File("chainfinish", whirr, 0.35f);
        yield return File("chainfinish2", new Synth(0.9f).Note(0, 0.2f, 3, 0.7f).Note(0.07f, 0.2f, 7, 0.7f).Note(0.14f, 0.5f, 12, 0.9f).Note(0.21f, 0.6f, 15, 0.6f), 0.4f);
        yield return File("confettibomb", new Synth(0.6f).Rush(0, 0.1f, 900, 3200, 1, 0.002f).Rush(0.08f, 0.45f, 4200, 1800, 0.35f, 0.01f).Note(0.05f, 0.3f, 12, 0.4f), 0.4f);
        yield return File("tangled", new Synth(0.5f).Tone(0, 0.4f, 260, 150, 0.8f, 0.02f, 0.7f).Tone(0.08f, 0.3f, 200, 120, 0.5f, 0.02f, 0.7f), 0.4f);
        yield return File("etfx_explosion_slime", new Synth(0.9f).Rush(0, 0.7f, 1400, 90, 1, 0.002f).Tone(0, 0.5f, 130, 38, 1, 0.002f, 0.7f).Tone(0.1f, 0.3f, 260, 120, 0.3f, 0.02f, 0.6f), 0.6f);
    }

    static (string, byte[]) File(string name, Synth synth, float peak) => (name, SoundFile.ToWave(synth.Finish(peak)));
}
