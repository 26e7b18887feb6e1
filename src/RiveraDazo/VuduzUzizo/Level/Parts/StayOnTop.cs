namespace vuskVuduzUzizo.Scripts;

/// <summary>Rides on the upper edge of a picture, however high that grows.</summary>
public class StayOnTop : Component
{
    public SpriteRenderer below;

    /// <summary>Metres from the edge.</summary>
    public float above;

    public override void LateUpdate() => transform.position = new Vector3(transform.position.x, below.bounds.max.y + above, 0);
}
