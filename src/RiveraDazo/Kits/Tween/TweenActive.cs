namespace RiveraDazo.Kits.Tweening;

/// <summary>Switches its object on or off after a while.</summary>
public class TweenActive : Component, Tweenable
{
    public float timeIn = 1, timeOut = 1;

    /// <summary>Goes on at time scale 0.</summary>
    public bool ignoreTimeScale = true;
    public BoundEvent onInComplete = new(), onOutComplete = new();

    bool state;
    float curValue;
    Tween tween;

    public bool State
    {
        get => state;
        set
        {
            if (value == state) return;
            tween?.Stop();
            state = value;
            tween = Tweens.To(() => curValue, SetValue, value ? 1 : 0, value ? timeIn : timeOut).RealTime(ignoreTimeScale).OnEnd(value ? InComplete : OutComplete);
        }
    }

    public override void Start() => state = gameObject.activeSelf;

    public void SetValue(float value) => curValue = value;

    public void In() => State = true;
    public void Out() => State = false;

    public void Switch() => State = !state;

    /// <summary>Kept: the object alone, not the state. So <see cref="ForceIn"/> leaves an object off that counts as on.</summary>
    public void ForceSetState(bool s) => gameObject.SetActive(s);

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

    void InComplete()
    {
        state = true;
        onInComplete?.Invoke();
        gameObject.SetActive(true);
    }

    void OutComplete()
    {
        state = false;
        gameObject.SetActive(false);
        onOutComplete?.Invoke();
    }
}
