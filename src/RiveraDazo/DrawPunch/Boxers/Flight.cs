namespace DrawPunchEnter;

/// <summary>Keeps a boxer who flies behind his fist on the way of the stroke, and lands him at its end.</summary>
public class Flight(APRController boxer)
{
    /// <summary>Metres a second, and how soon he brakes before the end.</summary>
    const float Fastest = 26, Brake = 9;

    /// <summary>Metres from the end at which he has arrived, and seconds after which he gives up: somebody is in his way.</summary>
    const float Near = 0.4f, Settling = 0.1f, Longest = 0.7f;

    /// <summary>Metres a second, and seconds that he has to turn round before it counts: the ropes have thrown him back.</summary>
    const float Thrown = 3, Turning = 0.2f;

    /// <summary>Metres beyond the edge that a stroke may end, and that he keeps from it.</summary>
    const float Forgiven = 1.5f, Foothold = 1;

    static readonly Vector3[] sides = [Vector3.left, Vector3.right, Vector3.forward, Vector3.back];

    readonly Body hips = boxer.Root.GetComponent<Body>();
    readonly Body[] parts = boxer.GetComponentsInChildren<Body>(true);
    Vector3 end;
    float left;

    public void To(Vector3 place) => (end, left) = (OnFloor(place), Longest);

    /// <summary>He stays where he is, whatever speed he had.</summary>
    public void Halt()
    {
        left = 0;
        if (hips.isKinematic) return;
        foreach (Body part in parts) part.velocity = Vector3.zero;
    }

    /// <summary>A stroke that ends at the edge of the ring, or hardly beyond it, lands him safely; a longer one carries him over.</summary>
    Vector3 OnFloor(Vector3 place)
    {
        Vector3 back = (hips.position - place) with { y = 0 };
        float most = MathF.Min(Forgiven, back.magnitude);
        for (float step = 0; step <= most; step += 0.5f)
        {
            Vector3 found = place + back.normalized * step;
            if (!HasFloor(found)) continue;
            foreach (Vector3 side in sides)
                if (!HasFloor(found + side * Foothold)) found -= side * Foothold;
            return found;
        }
        return place;
    }

    static bool HasFloor(Vector3 place) => Physics.Raycast(place with { y = 5 }, Vector3.down, 6, 1 << Layers.Number("Water"));

    public void FixedUpdate()
    {
        if (left <= 0 || hips.isKinematic) return;
        left -= Clock.fixedDeltaTime;
        Vector3 rest = (end - hips.position) with { y = 0 };
        if (rest.magnitude < Near) left = MathF.Min(left, Settling);
        if (left < Longest - Turning && Vector3.Dot(hips.velocity, rest.normalized) < -Thrown)
        {
            left = 0;
            return;
        }
        Vector3 change = rest.normalized * MathF.Min(Fastest, rest.magnitude * Brake) - hips.velocity with { y = 0 };
        foreach (Body part in parts) part.velocity += change;
    }
}
