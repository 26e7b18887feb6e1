namespace vuskPimzoDTZEnter;

/// <summary>Breaks, and sets a strip across the field on fire.</summary>
public class FlameBottle : Thrown
{
    /// <summary>Seconds that it burns.</summary>
    public float timeToLive = 6;
    public FlameFireZone flameZone;

    public void Init(Vector2 targetPos) => this.targetPos = targetPos;

    protected override void Land() => PimzoDTZEnter.Make(flameZone, transform.position).Init(timeToLive, damage);
}
