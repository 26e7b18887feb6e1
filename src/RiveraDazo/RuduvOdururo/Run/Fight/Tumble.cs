namespace RuduvOdururoEnter;

/// <summary>Lets a corpse turn over as it flies off, and lie where it comes down on a roof. It is pushed far harder than looks good, and keeps only the way.</summary>
public class Tumble : Component
{
    const float Pace = 8;

    /// <summary>Of a body: its middle above the feet, half its length with the hat, and half its thickness.</summary>
    const float Middle = 0.9f, Half = 1.1f, Thick = 0.2f;

    /// <summary>Of solid things only roofs and those who fly with him lie there.</summary>
    const int Roofs = 1 << 2;
    Body body;

    public override void Start()
    {
        body = GetComponent<Body>();
        Vector3 way = body.velocity.normalized;
        body.velocity = way * Pace + Vector3.up * 5;
        body.angularVelocity = new Vector3(0, 0, way.x > 0 ? -9 : 9);
    }

    public override void FixedUpdate()
    {
        if (body == null || body.isKinematic || body.velocity.y > 0) return;
        float size = transform.localScale.y;
        Vector3 up = transform.up, middle = transform.position + up * (Middle * size);
        RayHit roof = Array.Find(Physics.RaycastAll(new Ray(middle, Vector3.down), (Half * Math.Abs(up.y) + Thick) * size, Roofs, triggers: false), hit => hit.body == null);
        if (roof.collider == null) return;
        body.isKinematic = true;
        GetComponentInChildren<ClipPlayer>().CrossFade("lie", 0.1f);
        Vector3 along = up.x < 0 ? Vector3.left : Vector3.right;
        (Vector3 place, Vector3 lying) = (transform.position, roof.point + (Vector3.up * Thick - along * Middle) * size);
        (Rotation turn, Rotation flat) = (transform.rotation, Rotation.FromToRotation(up, along) * transform.rotation);
        Tweens.To(() => 0f, way => transform.SetPose(Vector3.Lerp(place, lying, way), Rotation.Slerp(turn, flat, way)), 1, 0.15f).TiedTo(this);
    }
}
