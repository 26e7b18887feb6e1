/*
 * Builds the sounds of table football by synthesis, without recordings. Make yields them one after
 * another: short hits are layered on the spot, while Twang, Whistle, Crowd and Fans fill a Synth
 * in loops. Whistle and Crowd add to the Synth they are given and hand it back, so further sounds
 * can be chained on. File ends each chain by finishing the Synth with the wanted peak and setting
 * the name into the game's folder.
 */
namespace Art;

/// <summary>A ruler over the edge of a desk, a whistle, and a crowd that minds.</summary>
sealed class TableFootballSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("click", 0.35f, new Synth(0.07f).Tone(0, 0.06f, 620, 480, 1, 0.002f, 0.7f).Rush(0, 0.03f, 2600, 1500, 0.5f, 0.002f));
        for (int i = 0; i < 4; i++) yield return File("twang" + (i + 1), i < 2 ? 0.35f : 0.5f, Twang(i));
        yield return File("kick1", 0.5f, new Synth(0.2f).Tone(0, 0.17f, 260, 90, 1, 0.002f).Rush(0, 0.05f, 1700, 700, 0.7f, 0.002f));
        yield return File("kick2", 0.5f, new Synth(0.2f).Tone(0, 0.17f, 300, 110, 1, 0.002f).Rush(0, 0.04f, 2100, 900, 0.6f, 0.002f));
        yield return File("peg1", 0.4f, new Synth(0.14f).Tone(0, 0.12f, 540, 380, 1, 0.002f, 0.5f));
        yield return File("peg2", 0.4f, new Synth(0.14f).Tone(0, 0.12f, 620, 430, 1, 0.002f, 0.5f));
        yield return File("peg3", 0.25f, new Synth(0.1f).Tone(0, 0.09f, 380, 300, 1, 0.003f, 0.3f));
        yield return File("drop", 0.35f, new Synth(0.16f).Tone(0, 0.15f, 210, 130, 1, 0.003f).Rush(0, 0.04f, 900, 400, 0.4f, 0.003f));
        yield return File("net", 0.4f, new Synth(0.4f).Rush(0, 0.35f, 900, 2600, 1, 0.03f).Tone(0, 0.12f, 170, 80, 0.8f, 0.003f));
        yield return File("go", 0.35f, Whistle(new Synth(0.5f), 0, 0.45f));
        // The innermost call comes first: two short blasts at 0 and 0.32 and a long one at 0.64,
        // which ends at 1.44 of the 1.5 seconds.
        yield return File("end", 0.35f, Whistle(Whistle(Whistle(new Synth(1.5f), 0, 0.24f), 0.32f, 0.24f), 0.64f, 0.8f));
        yield return File("cheer", 0.5f, Crowd(new Synth(2.2f), 620, 1150).Note(0.1f, 0.3f, 3, 0.5f).Note(0.3f, 0.3f, 7, 0.5f).Note(0.5f, 0.8f, 15, 0.6f));
        yield return File("moan", 0.4f, Crowd(new Synth(1.5f), 560, 300));
        yield return File("fans", 0.12f, Fans());
    }

    /// <summary>Slower and slower swings of one tone.</summary>
    static Synth Twang(int number)
    {
        var synth = new Synth(0.7f);
        // Whole-number division and remainder give each number its own pitch: 130, 158, 170 and
        // 198 for 0 to 3.
        float pitch = 130 + number % 2 * 28 + number / 2 * 40;
        // The gaps widen from 0.047 seconds to 0.075, and the starting pitch sinks from 1.7 times
        // the base to 1.06 times.
        for (int i = 0; i < 9; i++) synth.Tone(i * (0.045f + i * 0.002f), 0.13f, pitch * (1.7f - i * 0.08f), pitch, 1 - i * 0.1f, 0.003f, 0.9f);
        return synth;
    }

    /// <summary>
    /// The pulses last 0.06 seconds but start every 0.03, so neighbours overlap into one trill. The
    /// loop stops 0.05 early to let the last pulse end at about the wanted length.
    /// </summary>
    static Synth Whistle(Synth synth, float start, float seconds)
    {
        // The pea inside.
        for (float t = 0; t < seconds - 0.05f; t += 0.03f) synth.Tone(start + t, 0.06f, 2350, 2180, 1, 0.012f, 0.08f);
        return synth;
    }

    /// <summary>Many voices that glide together.</summary>
    static Synth Crowd(Synth synth, float from, float to)
    {
        for (int i = 0; i < 16; i++)
        {
            // 37 and 5 share no factor with 16, so each voice gets a different pitch factor and
            // start, in scattered order. Voice 1 has 37 % 16 = 5, hence 0.8875, and starts at 0.09
            // seconds.
            float away = 0.7f + i * 37 % 16 / 16f * 0.6f, start = i * 5 % 16 * 0.018f;
            synth.Tone(start, 1.1f + i % 5 * 0.07f, from * away, to * away, 0.25f, 0.12f, 0.6f).Rush(start, 1.2f, from * away * 1.5f, to * away * 1.5f, 0.7f, 0.15f);
        }
        return synth;
    }

    /// <summary>A full stand that hums.</summary>
    static Synth Fans()
    {
        var synth = new Synth(6, loops: true);
        // A new layer each 0.2 seconds, 1.6 long, keeps up to eight sounding together; the
        // remainders scatter their pitches in steps, the first between 320 and 626.
        for (int i = 0; i < 30; i++) synth.Rush(i * 0.2f, 1.6f, 320 + i * 7 % 10 * 34, 380 + i * 3 % 10 * 30, 1, 0.6f);
        return synth;
    }

    static GeneratedFile File(string name, float peak, Synth synth) => new("riveradazo/tablefootball/" + name + ".wav", synth.Finish(peak));
}
