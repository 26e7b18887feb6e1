/*
 * Tests the mixing, playing and decoding of sounds, mostly on the SoundBoard demo scene. A handler
 * on SoundModule.mixed keeps the loudest sample of each side, and Peak reads it after a few steps.
 * Many tests first stop the board's tone, so that only their own sounds are measured. The decoding
 * tests work on the bytes of small sound files, some of them altered on purpose.
 */
using System.IO;
using System.Threading;
using System.Threading.Tasks;
using Engine.Testing;
using Gallery;

namespace Engine.Tests;

public sealed class SoundTests : EngineTest
{
    readonly SoundBoard board;
    /// <summary>
    /// The loudest absolute sample per side since Peak last set them to zero.
    /// </summary>
    float left, right;

    public SoundTests()
    {
        SoundModule.mixed += block =>
        {
            // Samples alternate between left and right, hence the step of two.
            for (int i = 0; i < block.Length; i += 2) (left, right) = (MathF.Max(left, MathF.Abs(block[i])), MathF.Max(right, MathF.Abs(block[i + 1])));
        };
        board = Demo.Open<SoundBoard>();
        host.Step(2);
    }

    float Peak()
    {
        // Changes take a block to be heard.
        host.Step(2);
        // Forgets what was heard before the change had arrived, then listens for four steps.
        left = right = 0;
        host.Step(4);
        return MathF.Max(left, right);
    }

    /// <summary>
    /// 16384 of 32768 is a constant 0.5, so a peak can be read directly as 0.5 times the volume.
    /// </summary>
    static SoundClip Steady(float seconds) => new([.. Enumerable.Repeat((short)16384, (int)(seconds * 8000))], 1, 8000);

    [Fact]
    public void VolumesOfTheGroupsActOnWhatPlays()
    {
        float full = Peak();
        Assert.InRange(full, 0.47f, 0.5f);
        Assert.True(board.mixer.SetFloat("VolumeSFX", -6));
        // -6 decibels are 10^(-6/20), about 0.501 of the loudness.
        Assert.InRange(Peak() / full, 0.49f, 0.51f);
        Assert.InRange(board.mixer.FindGroups("Master/SFX")[0].level / full, 0.49f, 0.51f);
        board.mixer.SetFloat("VolumeSFX", -80);
        // At -80 the group is exactly silent, not just faint, yet its sound goes on playing.
        Assert.Equal(0, Peak());
        Assert.True(board.tone.isPlaying);
        board.mixer.SetFloat("VolumeSFX", 30);
        // The value comes back as it was set, without being clamped.
        Assert.True(board.mixer.GetFloat("VolumeSFX", out float kept) && kept == 30);
        Assert.False(board.mixer.SetFloat("VolumeNothing", 0));
        // The group itself comes first, then those below it.
        Assert.Equal(["Master", "Master/SFX", "Master/SFX/CV"], board.mixer.FindGroups("Master").Select(g => g.path));
    }

    [Fact]
    public void TheListenerSilencesAlsoWhatHasNoGroup()
    {
        // Without a group no mixer volume applies, which leaves the listener's.
        board.idle.group = null;
        board.idle.loop = true;
        board.idle.clip = Steady(1);
        board.idle.Play();
        Assert.True(Peak() > 0.4f);
        SoundListener.volume = 0;
        Assert.Equal(0, Peak());
    }

    [Fact]
    public void AOneShotEndsInRealTimeAndCountsAsPlaying()
    {
        // Stops game time; the sound must run on regardless.
        Clock.timeScale = 0;
        board.idle.PlayOnce(board.half);
        // Half a second is 30 steps at 60 a second, so it still plays after 28 and has ended after
        // 32.
        host.Step(28);
        Assert.True(board.idle.isPlaying);
        host.Step(4);
        Assert.False(board.idle.isPlaying);
    }

    [Fact]
    public void TheSameSoundAtOnceIsHeardOnceAndSoonAfterSofter()
    {
        board.tone.Stop();
        SoundClip coin = Steady(1);
        // Five starts in the same step count as one: 0.5 * 0.25 = 0.125, not five times that.
        for (int i = 0; i < 5; i++) board.idle.PlayOnce(coin, 0.25f);
        Assert.Equal(0.125f, Peak(), 2);
        board.idle.PlayOnce(coin, 0.25f);
        // Started again a few steps later, the clip is added at 0.71 of its loudness, which gives
        // about 0.213.
        Assert.Equal(0.125f * (1 + MathF.Sqrt(0.5f)), Peak(), 2);
        // Another clip with equal samples is a sound of its own and is added in full.
        board.idle.PlayOnce(Steady(1), 0.25f);
        Assert.Equal(0.125f * (2 + MathF.Sqrt(0.5f)), Peak(), 2);
    }

    [Fact]
    public void SettingsReachWhatPlaysAndStay()
    {
        board.tone.Stop();
        SoundSource source = board.idle;
        source.PlayOnce(Steady(10));
        // Set after the start, so it must reach a one-shot that already plays.
        source.volume = 0.5f;
        Assert.Equal(0.25f, Peak(), 2);
        source.mute = true;
        Assert.Equal(0, Peak());
        source.mute = false;
        source.Pause();
        Assert.Equal(0, Peak());
        Assert.False(source.isPlaying);
        source.Resume();
        Assert.Equal(0.25f, Peak(), 2);

        source.clip = Steady(1);
        source.pitch = 2;
        // Ends the ten second one-shot, which would otherwise keep isPlaying true to the end.
        source.Stop();
        source.Play();
        host.Step(15);
        // 15 steps are a quarter of a second; at double pitch that is 0.5 into the clip.
        Assert.InRange(source.time, 0.45f, 0.55f);
        host.Step(20);
        // After 35 steps, 0.58 seconds, the clip is over, as it lasts only 0.5 at this pitch.
        Assert.False(source.isPlaying);
        source.Play();
        source.gameObject.SetActive(false);
        Assert.False(source.isPlaying);
    }

    [Fact]
    public void PlacedSoundsFadeWithDistanceAndComeFromTheirSide()
    {
        board.tone.Stop();
        new GameObject("ears", typeof(SoundListener));
        // The listener stands at the origin, so this is 4 to its right. The left side must be
        // silent and the right at a quarter of 0.5.
        SoundSource.PlayAt(Steady(1), new Vector3(4, 0, 0));
        Peak();
        Assert.Equal(0, left, 2);
        Assert.Equal(0.125f, right, 2);
        // Long enough for the clip to end; the object that played it must then be gone.
        host.Step(70);
        Assert.Null(GameObject.Find("sound "));
    }

    [Theory]
    [InlineData("beep.ogg")]
    [InlineData("beep.mp3")]
    [InlineData("wave")]
    public void FilesAreKnownByTheirFirstBytes(string name)
    {
        byte[] bytes = name == "wave" ? SoundFile.ToWave(board.half)
            : File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", name));
        // Decode gets no file name, only bytes, so it has to find the format in them.
        SoundClip clip = SoundFile.Decode(bytes);
        Assert.InRange(clip.length, 0.49f, 0.6f);
        Assert.InRange(clip.samples.Max(s => (int)s), 14000, 18000);
        Assert.Throws<FormatException>(() => SoundFile.Decode(bytes[..20]));
    }

    [Fact]
    public void ADamagedOggTakesNoGigabytes()
    {
        // The checksum is patched together with the count. Otherwise the page would be refused for
        // its checksum before the count matters.
        byte[] bytes = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", "beep.ogg"));
        // The number of comments, and the page's checksum.
        foreach ((int at, byte value) in new (int, byte)[] { (80, 237), (81, 166), (82, 184), (83, 176), (165, 64) }) bytes[at] = value;
        // Counts all that was ever allocated, so memory that was already collected still shows in
        // the difference.
        long before = GC.GetTotalAllocatedBytes();
        Assert.Throws<FormatException>(() => SoundFile.Decode(bytes));
        Assert.InRange(GC.GetTotalAllocatedBytes() - before, 0, 10_000_000);
    }

    [Fact]
    public void ASoundThatIsDamagedOrCutOffIsRefusedAndKeepsNobodyWaiting()
    {
        byte[] whole = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", "beep.ogg")), damaged = [.. whole];
        damaged[^1] ^= 1;
        // One flipped bit, one byte too few, and a cut at 3381. There the last page begins, so
        // only whole pages remain and just the end is missing.
        foreach (byte[] bytes in new[] { damaged, whole[..^1], whole[..3381] }) Assert.Throws<FormatException>(() => SoundFile.Decode(bytes));
    }

    [Fact]
    public void AnOggThatNamesAnEndBeforeItsLastPacketStopsThere()
    {
        byte[] bytes = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", "beep.ogg"));
        // The last page's end, and its checksum.
        foreach ((int at, byte value) in new (int, byte)[] { (3388, 3), (3403, 133), (3404, 23), (3405, 106), (3406, 206) }) bytes[at] = value;
        // Runs as a task, so a decoder that never returns fails the test after 20 seconds instead
        // of blocking it.
        Task<SoundClip> clip = Task.Run(() => SoundFile.Decode(bytes));
        Assert.True(clip.Wait(TimeSpan.FromSeconds(20)));
        Assert.Equal(832, clip.Result.frames);
        Assert.InRange(clip.Result.samples.Max(s => (int)s), 14000, 18000);
    }

    /// <summary>Encoders put silence before and behind it, which would be longer than the click itself.</summary>
    [Fact]
    public void AClickOfFiveMillisecondsIsHeardWhole()
    {
        SoundClip click = SoundFile.Decode(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", "click.mp3")));
        // 220 frames are five milliseconds at 44100 a second.
        Assert.Equal(220, click.frames);
        Assert.InRange(click.samples.Max(s => (int)s), 8000, 16000);
    }

    [Fact]
    public void LongSoundsPlayWhileTheyAreDecoded()
    {
        int given = 0;
        // Holds back all pieces but the first, so the clip is certain to be played while
        // unfinished.
        using var goOn = new ManualResetEventSlim();
        var music = new SoundClip(new short[80000], 1, 8000);
        music.Decode(at =>
        {
            // Decode must return while a later piece waits here, so that piece can't be made on
            // the calling thread.
            if (at > 0) goOn.Wait();
            for (int i = 0; i < 8000; i++) music.raw[at + i] = 16384;
            return given = 8000;
        }, 8000, () => given = 0);
        // Only the first piece is ready, but the length is already that of the whole clip.
        Assert.Equal((8000, 10f), (music.ready, music.length));
        board.tone.Stop();
        board.idle.PlayOnce(music);
        Assert.Equal(0.5f, Peak(), 2);
        goOn.Set();
        // Takes playback well past the first second, into samples written after the gate opened.
        host.StepSeconds(8);
        Assert.Equal(0.5f, Peak(), 2);
        // The last sample is filled, and given is back at 0 because the closing callback ran.
        Assert.True(music.samples[^1] == 16384 && given == 0);
    }

    [Fact]
    public void HapticsKeepTheLastHundredCalls()
    {
        for (int i = 0; i < 100; i++) Haptics.PlayPreset(1);
        // The 101st call pushes out the oldest, and the newest stays last.
        Haptics.PlayConstant(1, 0.2f, 0.5f);
        Assert.Equal(100, Haptics.record.Count);
        Assert.Equal(new HapticCall(HapticKind.Constant, -1, 1, 0.2f, 0.5f), Haptics.record[^1]);
    }

    [Fact]
    public void Loudspeakers_hear_a_heap_of_sounds_softer_and_a_single_one_as_it_is()
    {
        static float Heard(float loudness)
        {
            var leveler = new Leveler();
            var block = new float[SoundMix.Block * 2];
            // Repeated blocks give the leveler time to settle. The block is filled anew each time
            // because Apply changes it in place.
            for (int i = 0; i < 50; i++)
            {
                Array.Fill(block, loudness);
                leveler.Apply(block);
            }
            return block[^1];
        }
        // Compared exactly: a quiet sound must pass unchanged.
        Assert.Equal(0.15f, Heard(0.15f));
        // 2 is beyond full scale and must come down below 0.9 without nearly vanishing.
        Assert.InRange(Heard(2), 0.2f, 0.9f);
    }
}
