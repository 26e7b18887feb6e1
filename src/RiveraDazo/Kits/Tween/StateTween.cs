namespace RiveraDazo.Kits.Tweening;

/// <summary>Leads one value of its object between a shown side (In) and a hidden one (Out).</summary>
public abstract class StateTween<T> : Component
{
    public delegate float ExternalTimeDelegate();

    public T valueIn, valueOut;
    public float timeIn, timeOut;
    public Ease easeIn = Ease.CubicOut, easeOut = Ease.CubicOut;
    public float delayIn, delayOut;
    public bool activeWhenIn, disactiveWhenOut, destroyWhenOut;

    /// <summary>Goes on at time scale 0.</summary>
    public bool ignoreTimeScale = true;

    /// <summary>Once in, it goes out again.</summary>
    public bool triggerOutWhenInComplete;
    public BoundEvent onInComplete = new(), onOutComplete = new();

    /// <summary>Give the seconds in place of the stored ones.</summary>
    public ExternalTimeDelegate externalTimeIn, externalTimeOut;

    protected T curValue;
    protected bool state;

    /// <summary>Somebody has chosen a side before the start.</summary>
    protected bool ignoreStartState;
    Tween tween;

    public float TimeIn { get => timeIn; set => timeIn = value; }
    public float TimeOut { get => timeOut; set => timeOut = value; }

    public bool State
    {
        get => state;
        set
        {
            ignoreStartState = true;
            if (value == state) return;
            if (activeWhenIn && AppearsFor(value)) gameObject.SetActive(true);
            tween?.Stop();
            state = value;
            tween = value
                ? Lead(valueIn, externalTimeIn?.Invoke() ?? timeIn).Ease(easeIn).Delay(delayIn).OnEnd(InComplete)
                : Lead(valueOut, externalTimeOut?.Invoke() ?? timeOut).Ease(easeOut).Delay(delayOut).OnEnd(OutComplete);
            tween.RealTime(ignoreTimeScale);
        }
    }

    public void In()
    {
        if (state) return;
        SetValue(valueOut);
        State = true;
    }

    public void Out()
    {
        if (!state) return;
        SetValue(valueIn);
        State = false;
    }

    public void ForceIn()
    {
        ForceSetState(false);
        In();
    }

    public void ForceOut()
    {
        ForceSetState(true);
        Out();
    }

    /// <summary>Jumps to a side. Kept: a tween that runs goes on.</summary>
    public void ForceSetState(bool s)
    {
        state = s;
        SetValue(s ? valueIn : valueOut);
    }

    public abstract void SetValue(T value);

    /// <summary>Starts the tween from the present value.</summary>
    protected abstract Tween Lead(T end, float seconds);

    /// <summary>Whether <see cref="activeWhenIn"/> also counts on the way out, so that the way can be seen.</summary>
    protected virtual bool AppearsFor(bool shown) => true;

    /// <summary>A tween that ends says which side it is on, whatever was forced meanwhile.</summary>
    protected virtual bool endSetsState => true;

    void InComplete()
    {
        if (endSetsState) state = true;
        onInComplete?.Invoke();
        if (triggerOutWhenInComplete) Out();
    }

    void OutComplete()
    {
        if (endSetsState) state = false;
        AfterOut();
    }

    protected virtual void AfterOut()
    {
        onOutComplete?.Invoke();
        Leave();
    }

    protected void Leave()
    {
        if (destroyWhenOut) Destroy(gameObject);
        if (disactiveWhenOut) gameObject.SetActive(false);
    }
}
