namespace vuskPimzoZadiEnter;

/// <summary>Turns, in real time too.</summary>
public class CRotate : Component
{
    /// <summary>Degrees a second.</summary>
    public float speed;

    public override void Update() => transform.Rotate(0, 0, speed * Clock.unscaledDeltaTime);
}
