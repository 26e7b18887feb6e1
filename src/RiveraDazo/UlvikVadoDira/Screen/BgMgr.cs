using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>The background shrinks a little as a level begins, and grows at its end.</summary>
public class BgMgr : VorqMonoSingleton<BgMgr>
{
    const float Large = 1.1f;

    Vector3 initScaler;
    Tween _tween;

    // Before the first level, which may begin before the first frame.
    public override void Awake() => initScaler = transform.localScale;

    public void BgAnim()
    {
        transform.localScale = initScaler * (Large / CameraMgr.screenFactor);
        Scale(1);
    }

    public void BgAnim2() => Scale(Large);

    void Scale(float factor)
    {
        _tween?.Stop();
        _tween = transform.TweenScale(initScaler * (factor / CameraMgr.screenFactor), 1);
    }
}
