namespace RiveraDazo.Kits.Tweening;

/// <summary>Scale, from the start whenever it is enabled.</summary>
public class FXScaleCurve : CurvePlayer
{
    /// <summary>The curve gives shares of the scale that it found. (The name is fixed: templates use it.)</summary>
    public bool mutiplier = true;

    Vector3 originValue;

    public override void Awake() => originValue = transform.localScale;
    public override void OnEnable() => Begin();
    public override void UpdateValue() => transform.localScale = (mutiplier ? originValue : Vector3.one) * curValue;
}
