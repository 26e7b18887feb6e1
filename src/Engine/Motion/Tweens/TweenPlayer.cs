namespace Engine;

/// <summary>A tween that a template carries, with the calls at its start and end.</summary>
public sealed class TweenPlayer : Component
{
    public TweenKind kind;

    /// <summary>What moves; left out, the object itself.</summary>
    public GameObject target;

    /// <summary>Where position, rotation, scale and size go.</summary>
    public Vector3 to;

    /// <summary>Where a colour goes.</summary>
    public Color color = Color.white;

    /// <summary>Where opacity and fill go.</summary>
    public float value;

    public float seconds = 1, delay;
    public Ease ease = Ease.QuadOut;

    /// <summary>Used with <see cref="Ease.Custom"/>.</summary>
    public Curve curve = Curve.Linear(0, 0, 1, 1);

    /// <summary>How often it plays; -1 without end.</summary>
    public int loops = 1;
    public bool backAndForth;

    /// <summary>The end is counted from the start.</summary>
    public bool relative;

    /// <summary>It comes from there and ends where it stands now.</summary>
    public bool from;

    /// <summary>Goes on at time scale 0.</summary>
    public bool realTime;
    public bool playOnStart = true;
    public BoundEvent onStart = new(), onEnd = new();

    /// <summary>The tween itself; null before the first play.</summary>
    public Tween tween { get; private set; }

    public bool isPlaying => tween is { isPlaying: true };

    public override void Start()
    {
        if (playOnStart && tween is null) Play();
    }

    /// <summary>Plays, or goes on after a pause. One that is over plays again from its start.</summary>
    public void Play()
    {
        if (tween is null) Make();
        else if (tween.isEnded) Restart();
        else tween.Resume();
    }

    public void Pause() => tween?.Pause();

    /// <summary>Plays from the start, whatever it does now.</summary>
    public void Restart()
    {
        if (tween is null) Make();
        else tween.Restart();
    }

    /// <summary>Ends it where it stands; the next play begins there.</summary>
    public void Stop()
    {
        tween?.Stop();
        tween = null;
    }

    public override void OnDestroy() => Stop();

    void Make()
    {
        GameObject moved = target != null ? target : gameObject;
        Transform t = moved.transform;
        tween = kind switch
        {
            TweenKind.Position when t is Rectangle r => Aim(Tweens.To(() => r.anchoredPosition3D, v => r.anchoredPosition3D = v, to, seconds)),
            TweenKind.Position => Aim(t.TweenLocalPosition(to, seconds)),
            TweenKind.WorldPosition => Aim(t.TweenPosition(to, seconds)),
            TweenKind.Rotation => Aim(Tweens.To(() => Turn(t), v => t.localEulerAngles = v, to, seconds)),
            TweenKind.Scale => Aim(t.TweenScale(to, seconds)),
            TweenKind.Size when t is Rectangle r => Aim(r.TweenSize(to, seconds)),
            TweenKind.Color => Colored(moved),
            TweenKind.Alpha => Faded(moved),
            TweenKind.Fill when moved.GetComponent<Image>() is { } image => Aim(image.TweenFill(value, seconds)),
            _ => null,
        };
        if (tween is null) throw new InvalidOperationException("'" + moved.name + "' has nothing whose " + kind + " could be tweened");
        tween.TiedTo(moved).Delay(delay).Loop(loops, backAndForth).RealTime(realTime).Keep().OnStart(onStart.Invoke).OnEnd(onEnd.Invoke);
        if (ease == Ease.Custom) tween.Ease(curve);
        else tween.Ease(ease);
    }

    /// <summary>From -180 to 180 degrees: what stands at -10 has no long way to 10.</summary>
    static Vector3 Turn(Transform of)
    {
        Vector3 degrees = of.localEulerAngles;
        return new Vector3(Maths.DeltaAngle(0, degrees.x), Maths.DeltaAngle(0, degrees.y), Maths.DeltaAngle(0, degrees.z));
    }

    Tween Colored(GameObject of)
    {
        if (of.GetComponent<Graphic>() is { } graphic) return Aim(graphic.TweenColor(color, seconds));
        if (of.GetComponent<SpriteRenderer>() is { } sprite) return Aim(sprite.TweenColor(color, seconds));
        return of.GetComponent<Renderer>() is { } renderer ? Aim(renderer.material.TweenColor(color, seconds)) : null;
    }

    Tween Faded(GameObject of)
    {
        if (of.GetComponent<CanvasGroup>() is { } group) return Aim(group.TweenAlpha(value, seconds));
        if (of.GetComponent<Graphic>() is { } graphic) return Aim(graphic.TweenAlpha(value, seconds));
        return of.GetComponent<SpriteRenderer>() is { } sprite ? Aim(sprite.TweenAlpha(value, seconds)) : null;
    }

    Tween Aim<T>(ValueTween<T> made)
    {
        if (relative) made.Relative();
        return from ? made.Reversed() : made;
    }
}
