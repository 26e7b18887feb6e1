namespace Engine;

/// <summary>
/// Moves something over time. It first advances in the frame after its making, in the order of making, and goes on while
/// its target is switched off. A task may yield it to wait for its end.
/// </summary>
public abstract class Tween : WaitRequest
{
    readonly int madeIn = Clock.frameCount;
    internal readonly StartedBy startedBy = StartedBy.now;
    internal PlayScope scope => startedBy.scope;

    protected internal float seconds;
    Ease ease = Engine.Ease.QuadOut;
    Curve curve;
    float delay, factor = 1;
    int loops = 1;
    bool backAndForth, realTime, kept, began;
    double waited, played;
    Action whenStarted, whenUpdated, whenLooped, whenEnded;

    /// <summary>The tween ends silently when this is destroyed.</summary>
    public EngineObject target { get; internal set; }
    public string id { get; private set; }
    public bool isPaused { get; private set; }

    /// <summary>Over: it played to its end or was stopped. A kept one can be restarted.</summary>
    public bool isEnded { get; private set; }
    public bool isPlaying => !isEnded && !isPaused;
    public override bool keepWaiting => !isEnded;

    /// <summary>Seconds of one pass.</summary>
    public float length => seconds;

    internal bool inSequence;
    internal double totalLength => loops < 0 ? double.PositiveInfinity : (double)seconds * loops;
    internal float delayBefore => delay;

    public Tween Delay(float seconds) { delay = seconds; return this; }
    public Tween Ease(Ease ease) { this.ease = ease; return this; }
    public Tween Ease(Curve curve) { this.curve = curve; ease = Engine.Ease.Custom; return this; }

    /// <summary>How often it plays, -1 without end; each pass from the start again, or back and forth.</summary>
    public Tween Loop(int times, bool backAndForth = false) { loops = times; this.backAndForth = backAndForth; return this; }

    /// <summary>Goes on at time scale 0.</summary>
    public Tween RealTime(bool on = true) { realTime = on; return this; }

    /// <summary>Its own speed: 2 plays twice as fast.</summary>
    public Tween Speed(float factor) { this.factor = factor; return this; }

    /// <summary>A name by which <see cref="Tweens.Stop(string, bool)"/> finds it.</summary>
    public Tween Named(string id) { this.id = id; return this; }

    /// <summary>Ends with this object, where getter and setter do not tell whose they are.</summary>
    public Tween TiedTo(EngineObject target) { this.target = target; return this; }

    /// <summary>Can be restarted after its end; stop it yourself.</summary>
    public Tween Keep() { kept = true; return this; }

    public Tween OnStart(Action call) { whenStarted += call; return this; }
    public Tween OnUpdate(Action call) { whenUpdated += call; return this; }
    public Tween OnLoop(Action call) { whenLooped += call; return this; }
    public Tween OnEnd(Action call) { whenEnded += call; return this; }

    public void Pause() => isPaused = true;
    public void Resume() => isPaused = false;

    /// <summary>Plays from the start, without the delay.</summary>
    public void Restart()
    {
        if (isEnded && !kept) return;
        if (isEnded) Tweens.Enlist(this);
        isEnded = isPaused = false;
        waited = delay;
        Rewind();
    }

    /// <summary>Ends it where it stands. Only the jump to the end calls the end callbacks.</summary>
    public void Stop(bool jumpToEnd = false)
    {
        if (isEnded) return;
        if (jumpToEnd) Seek(loops < 0 ? Math.Ceiling(played / Math.Max(seconds, 1e-6)) * seconds : totalLength, loops < 0);
        kept = false;
        isEnded = true;
    }

    /// <summary>Ends without a word, with everything else of a closed game.</summary>
    internal void Drop()
    {
        kept = false;
        isEnded = true;
        whenStarted = whenUpdated = whenLooped = whenEnded = null;
    }

    internal void Advance(float scaledStep, float realStep)
    {
        if (isPaused || isEnded || madeIn == Clock.frameCount) return;
        if (target is { destroyed: true }) { Drop(); return; }
        double step = (realTime ? realStep : scaledStep) * factor;
        if (waited < delay)
        {
            waited += step;
            if (waited < delay) return;
            step = waited - delay;
        }
        Seek(played + step, false);
    }

    /// <summary>Goes to a moment after the delay, and tells what was passed on the way.</summary>
    internal void Seek(double to, bool forceEnd)
    {
        if (!began)
        {
            began = true;
            Begin();
            Guard.Each(whenStarted);
        }
        double total = totalLength;
        double before = played;
        played = Math.Clamp(to, 0, total);
        bool atEnd = forceEnd || played >= total;
        int pass = PassAt(played, atEnd), passBefore = PassAt(before, false);
        for (int i = passBefore; i < pass; i++)
        {
            Apply(backAndForth && (i & 1) == 1 ? 0 : seconds);
            if (!backAndForth) NextPass();
            Guard.Each(whenLooped);
        }
        double within = atEnd ? seconds : played - (double)pass * seconds;
        Apply((float)(backAndForth && (pass & 1) == 1 ? seconds - within : within));
        Guard.Each(whenUpdated);
        if (!atEnd)
        {
            if (inSequence) isEnded = false;
            return;
        }
        if (isEnded) return;
        isEnded = true;
        Guard.Each(whenLooped);
        Guard.Each(whenEnded);
    }

    int PassAt(double time, bool atEnd)
    {
        if (seconds <= 0) return 0;
        int pass = (int)Math.Min(time / seconds + 1e-9, int.MaxValue);
        if (atEnd && loops > 0) pass = loops - 1;
        return pass;
    }

    internal void Rewind()
    {
        played = 0;
        isEnded = false;
        if (!began) return;
        NextPass();
        Apply(0);
    }

    protected float Eased(float time)
    {
        float share = seconds <= 0 ? 1 : Maths.Clamp01(time / seconds);
        return ease == Engine.Ease.Custom && curve is not null ? curve.Evaluate(share) : Easing.Evaluate(ease, share);
    }

    /// <summary>Reads the start values; called once, when the delay is over.</summary>
    protected abstract void Begin();

    /// <summary>Writes the state at a time of one pass, 0 to <see cref="length"/>.</summary>
    protected internal abstract void Apply(float time);

    /// <summary>Before a pass that begins at the start again.</summary>
    protected virtual void NextPass() { }
}
