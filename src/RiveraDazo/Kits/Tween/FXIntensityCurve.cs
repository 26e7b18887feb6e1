namespace RiveraDazo.Kits.Tweening;

/// <summary>How bright its light is. It goes on where it was switched off.</summary>
public class FXIntensityCurve : CurvePlayer
{
    /// <summary>The curve gives shares of the brightness that it found. (The name is fixed: templates use it.)</summary>
    public bool mutiplier = true;

    float originValue;
    Light light;

    public override void Awake()
    {
        light = GetComponent<Light>();
        if (light != null) originValue = light.intensity;
    }

    public override void Start() => Show(0);

    public override void UpdateValue()
    {
        if (light != null) light.intensity = mutiplier ? curValue * originValue : curValue;
    }
}
