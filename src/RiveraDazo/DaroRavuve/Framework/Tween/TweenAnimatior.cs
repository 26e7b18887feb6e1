/*
 * Plays one tween, chosen by tweenKind, each time its object is switched on. OnEnable stops the
 * tween of the last time and calls play, which has Make build the new one and then adds delay,
 * loops, end and easing. Make uses the To helpers for values with a start and an end, Add for
 * changes laid over others, and the engine's own tweens for turns and shakes. At the end
 * onComplete runs and then Complete, which starts the next objects.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.TweenEx;

/// <summary>A tween of its own object, set up in a template. (The name is fixed: templates use it.)</summary>
public class TweenAnimatior : BaseAnimator
{
    /// <summary>
    /// Kept so that the next OnEnable can stop it; null after a kind that gave no tween.
    /// </summary>
    [NotStored] public Tween tweener;

    /// <summary>It starts from where the object is, not from the start that is given here.</summary>
    public bool useCurrentValueAsStart;
    public TweenKind tweenKind;

    /// <summary>For kinds with three values, and for those with one.</summary>
    public Vector3 startV3, endV3;
    public float startF, endF;

    /// <summary>Seconds.</summary>
    public float duration = 1, delayTime;

    /// <summary>-1: without end.</summary>
    public int loopCount = 1;
    public LoopType loopType;

    /// <summary>Whether <see cref="isIgnoreTimeScale"/> counts.</summary>
    public bool isFixUpdate, isIgnoreTimeScale;

    /// <summary>Kept for the templates that fill it: all tweens advance once a frame.</summary>
    public int updateType;

    /// <summary>Moves go by whole metres.</summary>
    public bool snapping;
    public Ease ease = Ease.Linear;

    /// <summary>For <see cref="Ease.Custom"/>.</summary>
    public Curve EaseCurve;
    public Turning rotateMode;
    public Action onComplete;

    /// <summary>For looking at a point.</summary>
    public AxisConstraint axisConstraint;
    /// <summary>
    /// Zero counts as Vector3.up.
    /// </summary>
    public Vector3 up;

    public float shakeStrength = 1;

    /// <summary>Swings a second, and degrees by which their ways differ.</summary>
    public int shakeVibrato = 10;
    public float shakeRandomness = 90;

    /// <summary>Shakes grow weaker.</summary>
    public bool fadeOut = true;

    public override void OnEnable()
    {
        base.OnEnable();
        // Otherwise the old tween and the new one could both write the same value.
        tweener?.Stop();
        if (isEnable) play();
    }

    /// <summary>Null for a kind that moves nothing.</summary>
    public Tween play()
    {
        tweener = Make();
        // Also reached when Alpha, Fade or ImageFillAmount finds no component to change. Complete
        // is not called then, so the next objects stay off.
        if (tweener is null)
        {
            Log.Error("There is no animation of the kind " + tweenKind);
            return null;
        }
        tweener.TiedTo(this).Delay(delayTime).Loop(loopCount, loopType == LoopType.BackAndForth).OnEnd(() =>
        {
            // Runs before Complete, while the next objects are not yet switched on by it.
            onComplete?.Invoke();
            Complete();
        });
        if (isFixUpdate) tweener.RealTime(isIgnoreTimeScale);
        return ease == Ease.Custom ? tweener.Ease(EaseCurve) : tweener.Ease(ease);
    }

    Tween Make()
    {
        Transform t = transform;
        Vector3 strength = Vector3.one * shakeStrength;
        switch (tweenKind)
        {
            case TweenKind.Move: return To(() => t.position, v => t.position = Snapped(v));
            // The difference of the kinds is the axis, as MoveZ - MoveX = 2, so X, Y and Z must
            // stay next to each other in TweenKind.
            case TweenKind.MoveX or TweenKind.MoveY or TweenKind.MoveZ: return To(tweenKind - TweenKind.MoveX, () => t.position, v => t.position = v, snapping);
            case TweenKind.LocalMoveX or TweenKind.LocalMoveY or TweenKind.LocalMoveZ: return To(tweenKind - TweenKind.LocalMoveX, () => t.localPosition, v => t.localPosition = v, snapping);
            case TweenKind.Scale: return To(() => t.localScale, v => t.localScale = v);
            case TweenKind.ScaleX or TweenKind.ScaleY or TweenKind.ScaleZ: return To(tweenKind - TweenKind.ScaleX, () => t.localScale, v => t.localScale = v, false);
            case TweenKind.Rotate:
                if (!useCurrentValueAsStart) t.eulerAngles = startV3;
                return t.TweenRotation(endV3, duration, rotateMode);
            case TweenKind.LocalRotate:
                if (!useCurrentValueAsStart) t.localEulerAngles = startV3;
                return t.TweenLocalRotation(endV3, duration, rotateMode);
            // Rounds both ends and not the difference, so that small steps are not lost: from 0.4
            // to 0.6 moves 1 - 0 = 1.
            case TweenKind.BlendableLocalMoveBy: return Add((from, to) => t.localPosition += Snapped(to) - Snapped(from));
            // Undoes the turn reached so far and applies the new one; over all frames the parts in
            // between cancel out and the turn of endV3 is left.
            case TweenKind.BlendableLocalRotateBy: return Add((from, to) => t.localRotation *= Rotation.Inverse(Rotation.Euler(from)) * Rotation.Euler(to));
            case TweenKind.ShakePosition:
                Tween shake = t.ShakePosition(strength, duration, shakeVibrato, shakeRandomness, fadeOut);
                // Rounds the place after the shake has set it.
                return snapping ? shake.OnUpdate(() => t.localPosition = Snapped(t.localPosition)) : shake;
            case TweenKind.ShakeRotation: return t.ShakeRotation(strength, duration, shakeVibrato, shakeRandomness, fadeOut);
            case TweenKind.ShakeScale: return t.ShakeScale(strength, duration, shakeVibrato, shakeRandomness, fadeOut);
            // The direction is worked out once, when play is called; later moves of the object do
            // not change it.
            case TweenKind.LookAt: return t.TweenRotation(Rotation.LookRotation(Way(), up == Vector3.zero ? Vector3.up : up).eulerAngles, duration);
            case TweenKind.Alpha or TweenKind.Fade: return Fading();
            case TweenKind.ImageFillAmount: return Filling();
            default: return null;
        }
    }

    /// <summary>
    /// MathF.Round takes halves to the even number: 0.5 gives 0 and 1.5 gives 2.
    /// </summary>
    Vector3 Snapped(Vector3 v) => snapping ? new Vector3(MathF.Round(v.x), MathF.Round(v.y), MathF.Round(v.z)) : v;

    Tween To(Func<Vector3> get, Action<Vector3> set)
    {
        // Written at once, so the object takes its start value before delayTime is over.
        if (!useCurrentValueAsStart) set(startV3);
        return Tweens.To(get, set, endV3, duration);
    }

    Tween To(Func<float> get, Action<float> set)
    {
        if (!useCurrentValueAsStart) set(startF);
        return Tweens.To(get, set, endF, duration);
    }

    /// <summary>
    /// Reads the whole vector anew at each write, so the other two axes keep what others have given
    /// them meanwhile.
    /// </summary>
    Tween To(int axis, Func<Vector3> get, Action<Vector3> set, bool isSnapping) => To(() => get()[axis], value =>
    {
        Vector3 whole = get();
        whole[axis] = isSnapping ? MathF.Round(value) : value;
        set(whole);
    });

    /// <summary>Tells how much came since the last frame, so that other tweens may move the same thing.</summary>
    Tween Add(Action<Vector3, Vector3> change)
    {
        // Belongs to this one tween. Values 3 and then 5 call change with (0, 3) and (3, 5), which
        // adds 3 and then 2.
        Vector3 done = Vector3.zero;
        return Tweens.To(() => done, value =>
        {
            change(done, value);
            done = value;
        }, endV3, duration);
    }

    Vector3 Way()
    {
        Vector3 way = endV3 - transform.position;
        // Y gives index 1, so a way of (3, 4, 0) becomes (3, 0, 0). None would give -1, hence the
        // test.
        if (axisConstraint != AxisConstraint.None) way[axisConstraint - AxisConstraint.X] = 0;
        return way;
    }

    Tween Fading()
    {
        // A CanvasGroup goes before a Graphic when the object has both.
        if (TryGetComponent(out CanvasGroup group)) return To(() => group.alpha, v => group.alpha = v);
        return TryGetComponent(out Graphic graphic) ? To(graphic.GetAlpha, graphic.SetAlpha) : null;
    }

    Tween Filling()
    {
        if (TryGetComponent(out Image image)) return To(() => image.fillAmount, v => image.fillAmount = v);
        Log.Error(gameObject + " 上没有 Image 组件，无法使用 FillAmount 动画");
        return null;
    }
}
