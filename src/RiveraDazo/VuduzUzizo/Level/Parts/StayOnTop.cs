namespace vuskVuduzUzizo.Scripts;

/// <summary>Rides on the upper edge of a picture, however high that grows.</summary>
public class StayOnTop : Component
{
    /// <summary>Metres of a picture that are free above what is drawn.</summary>
    const float Margin = 0.12f;

    public SpriteRenderer below;

    /// <summary>Metres from the edge.</summary>
    public float above;

    public override void LateUpdate()
    {
        float edge = below.bounds.max.y - Margin * below.transform.lossyScale.y;
        transform.position = new Vector3(transform.position.x, edge + above, 0);
    }
}
