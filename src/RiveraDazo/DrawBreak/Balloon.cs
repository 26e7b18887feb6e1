namespace DrawBreak;

/// <summary>Carries a part of the cart's weight, once the race has let it go. One that no stroke holds flies away.</summary>
public class Balloon : Component
{
    /// <summary>In newtons.</summary>
    public float lift = 80;

    public override void FixedUpdate()
    {
        var body = GetComponent<Body>();
        if (!body.isKinematic) body.AddForce(Vector3.up * lift);
    }
}
