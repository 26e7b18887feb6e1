namespace RiveraDazo.Kits.Tweening;

/// <summary>Turns about the chosen axes, by as many degrees as the curve says. It goes on where it was switched off.</summary>
public class FXRotationCurve : CurvePlayer
{
    public bool x, y, z;

    Vector3 originValue;

    public override void Awake() => originValue = transform.localEulerAngles;
    public override void Start() => Show(0);

    public override void UpdateValue() =>
        transform.localEulerAngles = new Vector3(x ? curValue : originValue.x, y ? curValue : originValue.y, z ? curValue : originValue.z);
}
