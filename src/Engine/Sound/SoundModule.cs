/*
 * Ties sound to the engine's life: Start registers the readers and opens a device if there is a
 * window and a real clock, and Stop puts the shared state back. Frame runs in the sound phase and
 * mixes by itself only when no device does.
 */
namespace Engine;

/// <summary>Sources, mixer groups and haptics.</summary>
sealed class SoundModule : EngineModule
{
    static readonly float[] block = new float[SoundMix.Block * 2];
    static SoundDevice device;
    static double due;

    /// <summary>Gets each mixed block where no device plays them: tests listen here.</summary>
    internal static event Action<float[]> mixed;

    public override void Start(Host host)
    {
        AssetReader.Add(new MixerReader());
        foreach (string ending in new[] { ".ogg", ".mp3", ".wav" }) AssetReader.Add(new SoundReader(ending));
        // Where time moves by the step alone, sound does too.
        if (host.hasWindow && Clock.realSource is not null) device = SoundDevice.Open();
        SoundMix.waitsForClips = device is null;
        PlayScope.Setting("mixer volumes", SoundMix.Volumes, static kept => { foreach ((SoundGroup group, float decibels) in kept) group.decibels = decibels; });
        PlayScope.Setting("listener volume", static () => SoundListener.volume, static v => SoundListener.volume = v);
        PlayScope.stopping += SoundSource.StopOwnedBy;
        Loop.On(FramePhase.Sound, Frame);
    }

    static void Frame()
    {
        // Sources come first, so that this frame's blocks already have their new settings; levels
        // come last, to include those blocks.
        SoundSource.FollowAll();
        if (device is null) MixStep();
        SoundMix.ReadLevels();
    }

    static void MixStep()
    {
        // Part of a block is carried over: a frame of 1/60 second is 3.33 blocks, so three are
        // mixed and 0.33 stays due.
        for (due += Clock.unscaledDeltaTime * (double)SoundMix.Rate / SoundMix.Block; due >= 1; due--)
        {
            SoundMix.Fill(block);
            // The same array is filled again for the next block, so listeners must copy what they
            // keep.
            mixed?.Invoke(block);
        }
    }

    public override void Stop()
    {
        device?.Close();
        device = null;
        SoundMix.waitsForClips = true;
        due = 0;
        mixed = null;
        SoundMix.Reset();
        SoundSource.Reset();
        SoundListener.Reset();
        Haptics.Reset();
    }
}
