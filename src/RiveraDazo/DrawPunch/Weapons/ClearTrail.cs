namespace DrawPunchEnter;

/// <summary>A trail that is used again begins anew.</summary>
public class ClearTrail : Component
{
    [NotStored] public TrailRenderer trailRenderer;

    public override void Awake() => trailRenderer = GetComponent<TrailRenderer>();
    public override void OnEnable() => trailRenderer.Clear();
}
