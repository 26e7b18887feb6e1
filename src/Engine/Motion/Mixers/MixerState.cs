namespace Engine;

/// <summary>What a mixer plays: its speed and time can be read and written at any moment.</summary>
public class MixerState
{
    readonly ClipMixer mixer;
    readonly Clip[] clips;
    readonly ClipRun[] runs;
    internal float weight, fadeStep;

    public float speed;

    /// <summary>Passes since its start.</summary>
    public float normalizedTime { get; set; }

    /// <summary>Seconds of one pass; between clips of different lengths, what their shares make of them.</summary>
    public float duration => clips.Select((clip, i) => clip.length * Share(i)).Sum();

    public float time { get => normalizedTime * duration; set => normalizedTime = duration > 0 ? value / duration : 0; }

    /// <summary>It is the newest one.</summary>
    public bool isActive => mixer.current == this;

    /// <summary>It shows, or begins to.</summary>
    public bool isPlaying => mixer.Plays(this);
    public bool isStopped => !isPlaying;

    internal MixerState(ClipMixer mixer, MixerTransition from, Clip[] clips)
    {
        (this.mixer, this.clips, speed, normalizedTime) = (mixer, clips, from.speed, from.start);
        runs = clips.Select(clip => new ClipRun(clip)).ToArray();
    }

    /// <summary>Of a clip; all together are 1.</summary>
    private protected virtual float Share(int clip) => 1;

    bool loops => clips.Length > 0 && clips[0].loop;

    internal void Advance(float step, GameObject target, Pose pose, float weight)
    {
        float length = duration, before = normalizedTime;
        if (length > 0) normalizedTime += step * speed / length;
        if (!loops) normalizedTime = Maths.Clamp01(normalizedTime);
        float below = 0;
        for (int i = 0; i < clips.Length; i++)
        {
            float share = Share(i);
            if (share <= 0) continue;
            // All clips keep step, so that feet stay together. Only the leading one tells its events.
            runs[i].time = before * clips[i].length;
            if (share >= 0.5f) runs[i].Advance((normalizedTime - before) * clips[i].length, loops, target);
            else runs[i].time = normalizedTime * clips[i].length;
            below += share;
            // The first covers what was there, each further one its part of those before.
            pose.Mix(clips[i], runs[i].Shown(loops), share / below * weight);
        }
    }
}
