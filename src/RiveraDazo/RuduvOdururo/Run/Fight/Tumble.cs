namespace RuduvOdururoEnter;

/// <summary>Lets a corpse turn over as it flies off. It is pushed far harder than looks good, and keeps only the way.</summary>
public class Tumble : Component
{
    const float Pace = 8;

    public override void Start()
    {
        var body = GetComponent<Body>();
        Vector3 way = body.velocity.normalized;
        body.velocity = way * Pace + Vector3.up * 5;
        body.angularVelocity = new Vector3(0, 0, way.x > 0 ? -9 : 9);
    }
}
