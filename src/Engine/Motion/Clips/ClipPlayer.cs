namespace Engine;

/// <summary>Plays clips by name on its object and the children. It goes on off screen.</summary>
public sealed class ClipPlayer : Component, IAnimated
{
    sealed class Entry
    {
        public ClipRun run;
        public float speed = 1, weight, fadeStep;
        /// <summary>Passes to play; 0 without end, -1 as the clip says.</summary>
        public int times = -1;
        /// <summary>It is over and shows its last moment while the next one fades in.</summary>
        public bool isHeld;
        public bool loops => times < 0 ? run.clip.loop : times != 1;
    }

    public List<Clip> clips = new();

    /// <summary>What plays without a name.</summary>
    public Clip clip;

    /// <summary>Plays the default clip whenever the object is switched on.</summary>
    public bool playOnEnable = true;
    public bool realTime;

    /// <summary>Speed of all its clips.</summary>
    public float speed = 1;

    // Files have no case, and clips are called like their files.
    readonly Dictionary<string, Entry> entries = new(StringComparer.OrdinalIgnoreCase);
    // The last one is the newest and covers the others as its weight grows.
    readonly List<Entry> playing = new();
    readonly Queue<(string name, float fade)> queue = new();
    Pose pose;

    /// <summary>The clip starts to play.</summary>
    public event Action<string> began;

    /// <summary>A pass of this clip is over.</summary>
    public event Action<string> passed;

    /// <summary>The clip came to its end by itself.</summary>
    public event Action<string> ended;

    /// <summary>Another clip was faded in over this one and covers it now.</summary>
    public event Action<string> covered;

    /// <summary>The clip that moves on, and whose keyed events are told: while one fades into another, both do.</summary>
    internal string moving { get; private set; } = "";

    public bool isPlaying => playing.Count > 0;
    public string current => playing.Count == 0 ? "" : playing[^1].run.clip.name;

    public override void Awake() => pose = new Pose(transform);

    public override void OnEnable()
    {
        Animated.Add(this);
        if (playOnEnable && clip != null) Play();
    }

    public override void OnDisable() => Animated.Remove(this);

    public void AddClip(Clip added, string name = null)
    {
        if (!clips.Contains(added)) clips.Add(added);
        entries[name ?? added.name] = new Entry { run = new ClipRun(added) };
    }

    public bool HasClip(string name) => Find(name, false) is not null;
    public float LengthOf(string name) => Find(name)?.run.clip.length ?? 0;
    public bool IsPlaying(string name) => Find(name, false) is { } e && playing.Contains(e);

    public void SetSpeed(string name, float speed) { if (Find(name) is { } e) e.speed = speed; }

    /// <summary>Seconds within the clip; writable.</summary>
    public float GetTime(string name) => Find(name) is { } e ? (float)e.run.time : 0;
    public void SetTime(string name, float seconds) { if (Find(name) is { } e) e.run.Start(seconds); }

    Entry Find(string name, bool warn = true)
    {
        if (string.IsNullOrEmpty(name)) name = clip == null ? "" : clip.name;
        if (entries.TryGetValue(name, out Entry found)) return found;
        Clip named = clip != null && clip.name.Equals(name, StringComparison.OrdinalIgnoreCase) ? clip : clips.Find(c => c != null && c.name.Equals(name, StringComparison.OrdinalIgnoreCase));
        if (named != null) return entries[name] = new Entry { run = new ClipRun(named) };
        if (warn) Log.Warning("'" + this.name + "' has no clip '" + name + "'", this);
        return null;
    }

    /// <summary>Plays a clip, or the default one. One that runs already runs on.</summary>
    public bool Play(string name = null) => Start(name, 0, -1);

    /// <summary>Plays it this many times; 0 without end.</summary>
    public bool Play(string name, int times) => Start(name, 0, times);

    public bool CrossFade(string name, float seconds = 0.3f) => Start(name, seconds, -1);

    /// <summary>Plays when the present clip and those that wait have ended.</summary>
    /// <param name="name">The clip; null is the default one.</param>
    /// <param name="fade">The seconds in which it takes over from the last moment of the one before.</param>
    /// <param name="replace">It takes the place of all that waits, and of a present clip that never ends.</param>
    public void Queue(string name, float fade = 0, bool replace = false)
    {
        if (replace) queue.Clear();
        if (playing.Count == 0 || (replace && TimesOf(playing[^1]) == 0)) Start(name, fade, -1);
        else queue.Enqueue((name, fade));
    }

    bool Start(string name, float fade, int times)
    {
        if (Find(name) is not { } entry) return false;
        queue.Clear();
        if (playing.Count > 0 && playing[^1] == entry) { entry.times = times; return true; }
        playing.Remove(entry);
        if (fade <= 0) playing.Clear();
        entry.run.Start(entry.speed * speed < 0 ? entry.run.clip.length : 0);
        entry.times = times;
        entry.isHeld = false;
        entry.weight = fade <= 0 || playing.Count == 0 ? 1 : 0;
        entry.fadeStep = fade <= 0 ? 0 : 1 / fade;
        playing.Add(entry);
        Tell(began, entry.run.clip.name);
        return true;
    }

    public void Stop()
    {
        playing.Clear();
        queue.Clear();
    }

    public void Stop(string name) { if (Find(name, false) is { } e) playing.Remove(e); }

    /// <summary>Back to the start, without stopping.</summary>
    public void Rewind() { foreach (Entry entry in playing) entry.run.Start(0); }

    void IAnimated.Advance(float scaledStep, float realStep)
    {
        if (playing.Count == 0) return;
        float step = (realTime ? realStep : scaledStep) * speed;
        foreach (Entry entry in playing.ToArray())
        {
            if (!playing.Contains(entry)) continue;
            if (entry.isHeld)
            {
                pose.Mix(entry.run.clip, LastOf(entry), 1);
                continue;
            }
            int before = (int)MathF.Floor(entry.run.passes);
            moving = entry.run.clip.name;
            entry.run.Advance(step * entry.speed, entry.loops, gameObject);
            if (destroyed || !playing.Contains(entry)) continue;
            entry.weight = MathF.Min(1, entry.weight + entry.fadeStep * MathF.Abs(realTime ? realStep : scaledStep));
            pose.Mix(entry.run.clip, Over(entry) ? LastOf(entry) : entry.run.Shown(entry.loops), entry.weight);
            int after = (int)MathF.Floor(entry.run.passes);
            if (!entry.loops) after = Math.Min(after, 1);
            for (; before < after; before++) Tell(passed, entry.run.clip.name);
        }
        pose.Write();
        if (playing.Count == 0) return;
        Entry newest = playing[^1];
        if (newest.weight >= 1)
            while (playing.Count > 1 && playing[^1] == newest)
            {
                string old = playing[0].run.clip.name;
                playing.RemoveAt(0);
                Tell(covered, old);
            }
        if (!Over(newest) || !playing.Contains(newest)) return;
        string done = newest.run.clip.name;
        playing.Remove(newest);
        Tell(ended, done);
        if (playing.Count == 0 && queue.TryDequeue(out var next))
        {
            var rest = queue.ToArray();
            if (next.fade > 0 && Find(next.name, false) != newest)
            {
                newest.isHeld = true;
                playing.Add(newest);
            }
            Start(next.name, next.fade, -1);
            foreach (var one in rest) queue.Enqueue(one);
        }
    }

    void Tell(Action<string> listeners, string clip) => Guard.Each(listeners, one => one(clip), this);

    static float LastOf(Entry entry) => entry.run.passes > 0 ? entry.run.clip.length : 0;

    /// <summary>The passes that it plays; 0 without end.</summary>
    static int TimesOf(Entry entry) => entry.times >= 0 ? entry.times : entry.run.clip.loop ? 0 : 1;

    static bool Over(Entry entry)
    {
        int times = TimesOf(entry);
        return times > 0 && (entry.run.passes >= times || (entry.run.passes <= 0 && entry.speed < 0));
    }
}
