namespace RiveraDazo.Kits.Tweening;

/// <summary>How bright its light is.</summary>
public class TweenIntensity : StateTween<float>
{
    /// <summary>The values are shares of the brightness that the light had at first.</summary>
    public bool multiplier;
    public bool startState = true;

    float? originValue;

    public TweenIntensity() => valueIn = timeIn = timeOut = 1;

    public Light Light => GetComponent<Light>();
    public float OriginValue => originValue ??= Light != null ? Light.intensity : 0;

    public override void Start() => ForceSetState(startState);

    public override void SetValue(float value)
    {
        curValue = value;
        if (Light != null) Light.intensity = multiplier ? value * OriginValue : value;
    }

    public void SetValueIn() => SetValue(valueIn);
    public void SetValueOut() => SetValue(valueOut);

    public void Switch()
    {
        if (state) Out();
        else In();
    }

    protected override Tween Lead(float end, float seconds) => Tweens.To(() => curValue, SetValue, end, seconds);

    protected override void AfterOut()
    {
        // Here whoever listens finds the object gone already.
        Leave();
        onOutComplete?.Invoke();
    }
}
