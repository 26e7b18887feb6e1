using System.Threading;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Feeds the loudspeakers from a thread of its own, so that a slow frame does not crackle.</summary>
sealed unsafe class SoundDevice
{
    // What is ready ahead of time: enough for a busy machine, too short to notice.
    const int BytesAhead = SoundMix.Rate / 40 * 2 * sizeof(float);

    readonly SDL_AudioStream* stream;
    readonly Thread feeder;
    volatile bool ends;

    SoundDevice(SDL_AudioStream* stream)
    {
        this.stream = stream;
        feeder = Background.Start("sound", Feed, ThreadPriority.AboveNormal);
    }

    /// <summary>Without a sound card samples go nowhere, in real time, so that sounds still end. Null when even that fails.</summary>
    public static SoundDevice Open()
    {
        SDL_AudioStream* stream = OpenStream();
        if (stream is null)
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
            stream = OpenStream();
        }
        if (stream is not null) return new SoundDevice(stream);
        Log.Warning("No sound can be played: " + SDL_GetError());
        return null;
    }

    static SDL_AudioStream* OpenStream()
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO)) return null;
        // The card takes five milliseconds at a time: with SDL's 21 a touch is heard late.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "256"u8);
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundMix.Rate };
        SDL_AudioStream* stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, null, IntPtr.Zero);
        if (stream is not null) SDL_ResumeAudioStreamDevice(stream);
        return stream;
    }

    void Feed()
    {
        var block = new float[SoundMix.Block * 2];
        var leveler = new Leveler();
        while (!ends)
        {
            if (SDL_GetAudioStreamQueued(stream) >= BytesAhead)
            {
                Thread.Sleep(2);
                continue;
            }
            SoundMix.Fill(block, leveler);
            fixed (float* samples = block) SDL_PutAudioStreamData(stream, (IntPtr)samples, block.Length * sizeof(float));
        }
    }

    public void Close()
    {
        ends = true;
        feeder.Join();
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
