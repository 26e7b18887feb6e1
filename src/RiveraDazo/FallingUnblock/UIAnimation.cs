/*
 * Blends a number or a colour of one element over time. Play finds the target, settles the start
 * value and calls Begin, at once or through a timer; from then on Update turns the elapsed time
 * into a share of 0 to 1, bends it by style and hands it to Show. Finish either plays the next
 * round or ends the animation and reports it. FindTarget must succeed before Show or Value is
 * used, since they rely on the references it stores.
 */
namespace FallingUnblock;

/// <summary>Moves one value of an interface element from here to there.</summary>
public partial class UIAnimation : Component
{
    public enum Type { PositionX = 0, PositionY = 1, ScaleX = 2, ScaleY = 3, RotationZ = 4, Width = 5, Height = 6, Color = 7, Alpha = 8 }
    public enum LoopType { None = 0, Repeat = 1, Reverse = 2 }
    public enum Style { Linear = 0, EaseIn = 1, EaseOut = 2, Custom = 3 }

    /// <summary>Several with one name can be played together.</summary>
    public string id;
    public Type type;
    public LoopType loopType;
    public Style style;
    public float duration, startDelay;

    /// <summary>The start value shows at once, also during a delay.</summary>
    public bool startOnFirstFrame;

    /// <summary>It starts from where the element is.</summary>
    public bool useCurrentFrom;
    public bool playOnStart;
    /// <summary>
    /// Used with Style.Custom alone; it takes the share of time and gives the share of the way.
    /// </summary>
    public Curve animationCurve = Curve.Linear(0, 0, 1, 1);
    public float elapsedTime;
    public float fromValue, toValue;
    public Color fromColor, toColor;
    public bool isPlaying, destroyOnFinish, isDestroyed;

    Rectangle rectT;
    Graphic graphic;
    CanvasGroup canvasGroup;
    public bool canvasGroupAdded;
    Timer delay;

    /// <summary>
    /// Called with the object when the animation has run out; neither a looping animation nor Stop
    /// calls it.
    /// </summary>
    public Action<GameObject> OnAnimationFinished;

    public override void Start()
    {
        if (playOnStart) Play();
    }

    public void Play()
    {
        // Looked up on each Play, so a component added since the last one is found.
        if (!FindTarget()) return;
        // Read before Show(0) can write to the element, and also before the delay: what moves the
        // element during the delay does not change the start.
        if (useCurrentFrom) (fromValue, fromColor) = (Value, type == Type.Color ? graphic.color : fromColor);
        if (startOnFirstFrame) Show(0);
        // A delayed start from an earlier Play would otherwise call Begin a second time and set
        // the run back to its beginning.
        delay?.Cancel();
        // The timer belongs to this component, so it does not ring after the component is
        // destroyed.
        if (startDelay > 0) delay = this.AttachTimer(startDelay, Begin);
        else Begin();
    }

    void Begin()
    {
        elapsedTime = 0;
        isPlaying = true;
    }

    public void Stop()
    {
        // A start still waiting is called off too. The element stays at the value it has reached.
        delay?.Cancel();
        isPlaying = false;
    }

    bool FindTarget()
    {
        // Null when the object has a plain transform; scale and rotation work without a Rectangle.
        rectT = transform as Rectangle;
        (graphic, canvasGroup) = (GetComponent<Graphic>(), GetComponent<CanvasGroup>());
        (EngineObject needed, string kind) = type switch
        {
            Type.PositionX or Type.PositionY or Type.Width or Type.Height => (rectT, nameof(Rectangle)),
            Type.Color => (graphic, nameof(Graphic)),
            Type.Alpha => (canvasGroup, nameof(CanvasGroup)),
            _ => ((EngineObject)transform, nameof(Transform)),
        };
        if (needed != null) return true;
        Log.Error($"The animation {type} of '{name}' needs a {kind}");
        return false;
    }

    public override void Update()
    {
        if (!isPlaying) return;
        elapsedTime += Clock.deltaTime;
        // A duration of 0 goes straight to the end instead of dividing by zero. The cap makes the
        // last frame land on 1: 0.52 of 0.5 seconds counts as 0.5.
        float share = duration == 0 ? 1 : MathF.Min(elapsedTime, duration) / duration;
        // After 0.5 of 2 seconds the share is 0.25: from 10 to 30, Linear shows 15, EaseIn about
        // 10.3 and EaseOut about 21.6.
        Show(style switch { Style.EaseIn => Utilities.EaseIn(share), Style.EaseOut => Utilities.EaseOut(share), Style.Custom => animationCurve.Evaluate(share), _ => share });
        if (elapsedTime >= duration) Finish();
    }

    void Finish()
    {
        // Switched off before a loop plays again, so that Update rests while the next round waits
        // for its startDelay.
        isPlaying = false;
        if (loopType != LoopType.None)
        {
            // The ends change places each round: 0 to 100 is followed by 100 to 0, then 0 to 100
            // again.
            if (loopType == LoopType.Reverse)
            {
                (fromValue, toValue, fromColor, toColor) = (toValue, fromValue, toColor, fromColor);
                // Play must take the swapped start and not read one from the element.
                useCurrentFrom = false;
            }
            // Through Play and not Begin, so startDelay and startOnFirstFrame apply to each round.
            Play();
            return;
        }
        if (destroyOnFinish)
        {
            // Marked at once, so that Make does not hand out this component while it is still
            // listed on the object.
            isDestroyed = true;
            Destroy(this);
        }
        OnAnimationFinished?.Invoke(gameObject);
    }

    void Show(float share)
    {
        // Not clamped: a custom curve that goes above 1 or below 0 carries the value past its
        // ends.
        if (type == Type.Color) graphic.color = fromColor + (toColor - fromColor) * share;
        else Value = fromValue + (toValue - fromValue) * share;
    }

    /// <summary>
    /// The one number that type stands for. A colour does not fit in it, so reading gives 0 for
    /// that type.
    /// </summary>
    float Value
    {
        get => type switch
        {
            Type.PositionX => rectT.anchoredPosition.x,
            Type.PositionY => rectT.anchoredPosition.y,
            Type.ScaleX => transform.localScale.x,
            Type.ScaleY => transform.localScale.y,
            Type.RotationZ => transform.localEulerAngles.z,
            Type.Width => rectT.sizeDelta.x,
            Type.Height => rectT.sizeDelta.y,
            Type.Alpha => canvasGroup.alpha,
            _ => 0,
        };
        set
        {
            // Each case replaces one part and puts the others back as they were, so animations of
            // different types can run on one element together.
            Vector3 scale = transform.localScale, turn = transform.localEulerAngles;
            switch (type)
            {
                case Type.PositionX: rectT.anchoredPosition = new Vector2(value, rectT.anchoredPosition.y); break;
                case Type.PositionY: rectT.anchoredPosition = new Vector2(rectT.anchoredPosition.x, value); break;
                case Type.ScaleX: transform.localScale = new Vector3(value, scale.y, scale.z); break;
                case Type.ScaleY: transform.localScale = new Vector3(scale.x, value, scale.z); break;
                case Type.RotationZ: transform.localEulerAngles = new Vector3(turn.x, turn.y, value); break;
                case Type.Width: rectT.sizeDelta = new Vector2(value, rectT.sizeDelta.y); break;
                case Type.Height: rectT.sizeDelta = new Vector2(rectT.sizeDelta.x, value); break;
                // Play checks for the group, but it may be removed during the run; this case must
                // stand before the plain one to catch that.
                case Type.Alpha when canvasGroup == null: Log.Info("Canvas Group Null: " + name); break;
                case Type.Alpha: canvasGroup.alpha = value; break;
            }
        }
    }
}
