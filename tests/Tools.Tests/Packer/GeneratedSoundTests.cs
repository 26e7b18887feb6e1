/*
 * Makes the sounds once for both tests and measures their samples. IsLoop splits them: effects
 * must be short and quiet at both ends, while loops must run on from their last sample to their
 * first.
 */
using System.Runtime.InteropServices;
using Art;
using Packer.Sound;

namespace Tools.Tests.Packer;

public sealed class GeneratedSoundTests
{
    /// <summary>
    /// Bytes of the WAV header, skipped so that the rest reads as 16-bit samples.
    /// </summary>
    const int Header = 44;

    static readonly Dictionary<string, short[]> sounds = new SoundGenerator().Make()
        .ToDictionary(f => f.path, f => MemoryMarshal.Cast<byte, short>(f.bytes.AsSpan(Header)).ToArray());

    static bool IsLoop(string path) => path == "sound/engine.wav" || path.StartsWith("sound/calm", StringComparison.Ordinal) || path.StartsWith("art/sound/bgm/", StringComparison.Ordinal);

    [Fact]
    public void EffectsAreShortAndBeginAndEndInSilence()
    {
        foreach ((string name, short[] samples) in sounds.Where(s => !IsLoop(s.Key)))
        {
            // Widened to int first, because Math.Abs throws on the short -32768.
            int peak = samples.Max(s => Math.Abs((int)s));
            Assert.True(peak is > 8000 and < 24000, name + " has a peak of " + peak);
            Assert.True(samples.Length < 2 * Synth.Rate, name + " is too long");
            Assert.True(Math.Abs((int)samples[0]) < 200 && Math.Abs((int)samples[^1]) < 200, name + " clicks");
        }
    }

    [Fact]
    public void LoopsHaveNoSeam()
    {
        foreach ((string name, short[] samples) in sounds.Where(s => IsLoop(s.Key)))
        {
            // The sound's own largest step between neighbours is the measure: if that is 1000, the
            // jump from end to start may be 500.
            int steepest = Enumerable.Range(1, samples.Length - 1).Max(i => Math.Abs(samples[i] - samples[i - 1]));
            Assert.True(Math.Abs(samples[0] - samples[^1]) <= steepest / 2, name + " clicks where it starts again");
            // It sounds on across the seam.
            Assert.Contains(samples[^2205..], s => Math.Abs((int)s) > 300);
        }
    }
}
