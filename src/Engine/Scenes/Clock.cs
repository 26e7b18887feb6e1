namespace Engine;

/// <summary>
/// All clocks. Inside <c>FixedUpdate</c>, <see cref="time"/> and <see cref="deltaTime"/> read the physics step. Without a
/// window every clock, real time included, moves by the step alone.
/// </summary>
public static class Clock
{
    /// <summary>The smallest physics step: shorter ones would never catch up with the frame.</summary>
    const float LeastStep = 0.0005f;

    /// <summary>With more the physics steps of a frame would never end.</summary>
    const float MostScale = 100;

    /// <summary>In seconds: a frame that long before a physics step has reached it. Single numbers are not exact, and after a while steps as long as frames would come late.</summary>
    const double Slack = 1e-4;

    internal static double exactTime, exactUnscaledTime, exactFixedTime, exactRealTime, sceneStart;
    internal static Func<double> realSource;
    internal static DateTime startDate;
    static float _deltaTime, _unscaledDeltaTime, _timeScale = 1, _fixedDeltaTime = 0.02f, _maximumDeltaTime = 0.3333333f, _maximumParticleDeltaTime = 0.03f;
    static int _targetFrameRate = -1;

    /// <summary>Whether a physics step is being run.</summary>
    public static bool inPhysicsStep { get; internal set; }

    public static float time => (float)(inPhysicsStep ? exactFixedTime : exactTime);
    public static float deltaTime => inPhysicsStep ? _fixedDeltaTime : _deltaTime;
    public static float unscaledTime => (float)exactUnscaledTime;
    public static float unscaledDeltaTime => inPhysicsStep ? _fixedDeltaTime : _unscaledDeltaTime;
    public static float fixedTime => (float)exactFixedTime;
    public static int frameCount { get; internal set; }

    /// <summary>Real seconds since the start, never capped, the present moment rather than the frame's.</summary>
    public static float realtimeSinceStartup => (float)now;

    internal static double now => realSource?.Invoke() ?? exactRealTime;

    /// <summary>Scaled seconds since the present scene was loaded; shaders use it too.</summary>
    public static float timeSinceSceneLoaded => (float)(exactTime - sceneStart);

    /// <summary>The date, from the same source as the other clocks, so that tests can move it.</summary>
    public static DateTime utcNow => startDate.AddSeconds(now);
    public static DateTime localNow => utcNow.ToLocalTime();

    /// <summary>Milliseconds, for games that seed their random numbers by it.</summary>
    public static int tickCount => unchecked((int)(long)(now * 1000));

    /// <summary>From 0 to 100. At 0 frames and real waits go on, physics and scaled waits stand still.</summary>
    public static float timeScale
    {
        get => _timeScale;
        set { if (PlayScope.MayWrite) _timeScale = value > 0 ? MathF.Min(value, MostScale) : 0; }
    }

    public static float fixedDeltaTime
    {
        get => _fixedDeltaTime;
        set { if (PlayScope.MayWrite) _fixedDeltaTime = MathF.Max(LeastStep, value); }
    }

    /// <summary>The longest step that a frame may take; a longer pause is cut to it.</summary>
    public static float maximumDeltaTime
    {
        get => _maximumDeltaTime;
        set { if (PlayScope.MayWrite) _maximumDeltaTime = MathF.Max(LeastStep, value); }
    }

    /// <summary>Kept for callers that set it; particles follow the frame.</summary>
    public static float maximumParticleDeltaTime
    {
        get => _maximumParticleDeltaTime;
        set { if (PlayScope.MayWrite) _maximumParticleDeltaTime = value; }
    }

    /// <summary>Frames a second to aim at; -1 is the display's own rate.</summary>
    public static int targetFrameRate
    {
        get => _targetFrameRate;
        set { if (PlayScope.MayWrite) _targetFrameRate = value; }
    }

    /// <summary>Time moves by the step alone: what happens may depend on nothing else.</summary>
    internal static bool isStepped => realSource is null;

    internal static void Reset(DateTime start, Func<double> source)
    {
        exactTime = exactUnscaledTime = exactFixedTime = exactRealTime = sceneStart = 0;
        _deltaTime = _unscaledDeltaTime = 0;
        _timeScale = 1;
        _fixedDeltaTime = 0.02f;
        _maximumDeltaTime = 0.3333333f;
        _maximumParticleDeltaTime = 0.03f;
        _targetFrameRate = -1;
        frameCount = 0;
        inPhysicsStep = false;
        startDate = start;
        realSource = source;
        PlayScope.Setting("time scale", () => timeScale, v => timeScale = v);
        PlayScope.Setting("physics step", () => fixedDeltaTime, v => fixedDeltaTime = v);
        PlayScope.Setting("longest frame step", () => maximumDeltaTime, v => maximumDeltaTime = v);
        PlayScope.Setting("longest particle step", () => maximumParticleDeltaTime, v => maximumParticleDeltaTime = v);
        PlayScope.Setting("frame target", () => targetFrameRate, v => targetFrameRate = v);
    }

    internal static void BeginFrame(double seconds)
    {
        frameCount++;
        exactRealTime += seconds;
        _unscaledDeltaTime = (float)seconds;
        exactUnscaledTime += seconds;
        // Nobody sees a minimised window: what is played there waits, while connections live on by real time.
        double step = Application.isPaused ? 0 : Math.Min(seconds, _maximumDeltaTime) * _timeScale;
        _deltaTime = (float)step;
        exactTime += step;
    }

    /// <summary>Scaled seconds of the whole frame, also while its physics steps run.</summary>
    internal static float frameStep => _deltaTime;

    /// <summary>How far the frame is on its way from the last physics step to the next, from 0 to 1.</summary>
    internal static float shareOfStep => Maths.Clamp01((float)((exactTime - exactFixedTime) / _fixedDeltaTime));

    /// <summary>Moves to the next physics step when the frame has reached it.</summary>
    internal static bool BeginPhysicsStep()
    {
        if (exactFixedTime + _fixedDeltaTime > exactTime + Slack) return false;
        exactFixedTime += _fixedDeltaTime;
        return inPhysicsStep = true;
    }
}
