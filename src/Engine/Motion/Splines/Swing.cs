namespace Engine;

/// <summary>
/// Lets a bone trail behind the motion of what it hangs on, as hair, capes and tails do. Its clips still say where it rests.
/// </summary>
public sealed class Swing : Component
{
    /// <summary>The way along the bone, in its own space; its length says how heavy it is.</summary>
    public Vector3 along = new(0, -0.4f, 0);

    /// <summary>Swings a second, and what is left of one after the next.</summary>
    public float pace = 2.2f, bounce = 0.35f;

    /// <summary>The farthest it goes, in degrees.</summary>
    public float limit = 50;

    /// <summary>What the bone's tip stays outside of, and how thick it is there.</summary>
    public List<Collider> solids = new();
    public float radius = 0.05f;

    Vector3 tip, speed;
    Rotation rest, shown;
    bool swings;

    public override void OnEnable() => swings = false;

    public override void LateUpdate()
    {
        // Without a clip that writes it, the bone still stands where it was left.
        if (!swings || transform.localRotation != shown) rest = transform.localRotation;
        Transform parent = transform.parent;
        Rotation turn = parent != null ? parent.rotation * rest : rest;
        Vector3 from = transform.position, way = turn * Vector3.Scale(along, transform.lossyScale);
        float length = way.magnitude, step = MathF.Min(Clock.deltaTime, 0.05f);
        if (length < 1e-5f) return;
        Vector3 aim = from + way;
        // Far jumps are no motion: the figure was placed somewhere else.
        if (!swings || (tip - aim).sqrMagnitude > length * length * 25) (tip, speed, swings) = (aim, default, true);
        float pull = pace * MathF.Tau, fade = -MathF.Log(Math.Clamp(bounce, 0.01f, 0.99f)) / MathF.PI;
        // In small steps, so that a slow frame swings like two fast ones.
        for (int i = 0; i < 2 && step > 0; i++)
        {
            speed += ((aim - tip) * (pull * pull) - speed * (2 * fade * pull)) * (step / 2);
            tip += speed * (step / 2);
        }
        Rotation swung = Rotation.FromToRotation(way, tip - from);
        float angle = Rotation.Angle(Rotation.identity, swung);
        if (angle > limit) swung = Rotation.Slerp(Rotation.identity, swung, limit / angle);
        foreach (Collider solid in solids)
            if (solid != null) swung = Outside(solid, from, way, swung);
        transform.rotation = swung * turn;
        shown = transform.localRotation;
    }

    /// <summary>Turns the bone until its tip is outside. It keeps its length, so one push is not always enough.</summary>
    Rotation Outside(Collider solid, Vector3 from, Vector3 way, Rotation swung)
    {
        for (int i = 0; i < 5; i++)
        {
            Vector3 at = from + swung * way;
            float deep = radius - solid.Above(at, out Vector3 normal);
            if (deep <= 1e-4f) break;
            tip = at + normal * deep;
            speed -= normal * MathF.Min(0, Vector3.Dot(speed, normal));
            swung = Rotation.FromToRotation(way, tip - from);
        }
        return swung;
    }
}
