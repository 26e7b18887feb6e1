namespace DrawPunchEnter;

/// <summary>On the part of a trap that hits.</summary>
public class TrapColliderProxy : Component
{
    /// <summary>(The name is fixed.)</summary>
    [NotStored] public Action<Collision> collierEnter;

    public override void OnCollisionEnter(Collision collision) => collierEnter?.Invoke(collision);
}
