namespace RiveraDazo.TableFootball;

/// <summary>A few sounds by number, whose sources are used again. The game works on a copy of its own.</summary>
public class AudioFactory : DataAsset
{
    /// <summary>Of one sound, at the same time.</summary>
    const int MaxAudioAtFrame = 5;

    /// <summary>By the numbers of <see cref="GameAudio"/>.</summary>
    public SoundSource[] sources = [];

    Stack<SoundSource>[] pools;
    List<SoundSource>[] playingAudios;
    int lastUpdateFrame = -1;

    /// <summary>The least time between two plays of a sound.</summary>
    public float[] audioTime = [];

    /// <summary>Since each was last played, as far as that matters.</summary>
    float[] timers;
    Transform root;

    public void Init(Transform root)
    {
        this.root = root;
        pools = [.. sources.Select(_ => new Stack<SoundSource>())];
    }

    void ReadyTimers()
    {
        if (timers is null || timers.Length != audioTime.Length) timers = [.. audioTime];
    }

    /// <returns>How long it sounds; 0 when it does not.</returns>
    public float Play(int id)
    {
        if (id < 0) return 0;
        ReadyTimers();
        if (id < timers.Length)
        {
            if (timers[id] < audioTime[id]) return 0;
            timers[id] = 0;
        }
        playingAudios ??= [.. sources.Select(_ => new List<SoundSource>())];
        List<SoundSource> playing = playingAudios[id];
        if (lastUpdateFrame != Clock.frameCount) Sweep(playing, pools[id]);
        lastUpdateFrame = Clock.frameCount;
        if (playing.Count >= MaxAudioAtFrame) return 0;

        if (!pools[id].TryPop(out SoundSource source)) source = Copy(sources[id], root);
        source.gameObject.SetActive(true);
        playing.Add(source);
        source.volume = TableFootballEnter.effectVolume;
        source.Play();
        return source.clip.length;
    }

    static void Sweep(List<SoundSource> playing, Stack<SoundSource> idle)
    {
        for (int i = playing.Count - 1; i >= 0; i--)
        {
            SoundSource source = playing[i];
            if (source != null && source.isPlaying) continue;
            if (source != null) Rest(source, idle);
            playing[i] = playing[^1];
            playing.RemoveAt(playing.Count - 1);
        }
    }

    static void Rest(SoundSource source, Stack<SoundSource> idle)
    {
        source.Stop();
        source.gameObject.SetActive(false);
        idle.Push(source);
    }

    public void UpdateTimer(float dt)
    {
        ReadyTimers();
        for (int i = 0; i < timers.Length; i++) timers[i] = MathF.Min(timers[i] + dt, audioTime[i]);
    }

    public void StopAll()
    {
        for (int id = 0; id < (playingAudios?.Length ?? 0); id++)
        {
            foreach (SoundSource source in playingAudios[id])
                if (source != null) Rest(source, pools[id]);
            playingAudios[id].Clear();
        }
        timers = null;
    }
}
