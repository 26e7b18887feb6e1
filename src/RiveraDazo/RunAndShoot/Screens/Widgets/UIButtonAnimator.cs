namespace RunAndShootEnter;

/// <summary>An element that answers the pointer with a small move, and comes to rest when it is left.</summary>
public abstract class UIButtonAnimator : Component
{
    /// <summary>What moves; left out, the object itself.</summary>
    public Transform tweenTarget;
    public Vector3 hover, pressed;
    public float duration = 0.2f;
    protected bool mStarted;
    Tween tween;

    public override void Start()
    {
        mStarted = true;
        if (tweenTarget == null) tweenTarget = transform;
        RememberRest();
    }

    public override void OnPointerEnter(PointerEvent e) => Answer(hover);
    public override void OnPointerDown(PointerEvent e) => Answer(pressed);
    public override void OnPointerExit(PointerEvent e) => Answer(null);
    public override void OnPointerUp(PointerEvent e) => Answer(null);

    void Answer(Vector3? move)
    {
        if (mStarted) MoveTo(move);
    }

    public override void OnDisable()
    {
        if (tween is null || tweenTarget == null) return;
        tween.Stop();
        Rest();
    }

    protected void Run(Tween next)
    {
        tween?.Stop();
        tween = next.Ease(Ease.Linear).RealTime();
    }

    protected abstract void RememberRest();
    protected abstract void Rest();

    /// <param name="move">Null is back to rest.</param>
    protected abstract void MoveTo(Vector3? move);
}
