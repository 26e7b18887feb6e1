namespace DrawPunchEnter;

/// <summary>The ropes at one side of the ring. Whoever leans on them is thrown back, so that no fight ends in a clinch in the corner.</summary>
public class Ropes : Component
{
    /// <summary>Seconds that they give way, and after which a touch is a new one.</summary>
    const float Stretch = 0.35f, Forget = 0.25f;

    /// <summary>Metres a second, into the ring and up.</summary>
    const float Back = 11, Up = 1.5f;

    /// <summary>Metres within which he takes others along.</summary>
    const float Reach = 2.5f;

    public Vector3 inward;

    readonly Dictionary<APRController, (float since, float last)> leaning = new();

    public override void OnCollisionStay(Collision collision)
    {
        if (collision.body == null || !collision.body.GetComponentInParent<APRController>().Exists(out APRController boxer)) return;
        if (!CanStand(boxer)) return;
        float now = Clock.time;
        if (!leaning.TryGetValue(boxer, out (float since, float last) touch) || now - touch.last > Forget) touch.since = now;
        leaning[boxer] = (touch.since, now);
        if (now - touch.since < Stretch) return;
        Vector3 place = boxer.Root.transform.position;
        foreach (APRController one in FindObjects<APRController>())
            if (CanStand(one) && Vector3.Distance(one.Root.transform.position, place) < Reach) Throw(one);
    }

    /// <summary>Who is knocked out stays where he fell.</summary>
    static bool CanStand(APRController boxer) => boxer.enabled && boxer.autoGetUpWhenPossible;

    void Throw(APRController boxer)
    {
        leaning.Remove(boxer);
        foreach (Body part in boxer.GetComponentsInChildren<Body>())
            part.velocity += inward * (Back - Vector3.Dot(part.velocity, inward)) + Vector3.up * (Up - part.velocity.y);
    }
}
