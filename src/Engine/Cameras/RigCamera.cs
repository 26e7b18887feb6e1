namespace Engine;

/// <summary>
/// A view that a camera can take: while it is enabled, the <see cref="CameraBrain"/> whose camera shows its layer stands
/// where it stands. It follows a target, or travels along a path.
/// </summary>
public sealed class RigCamera : Component
{
    static readonly List<RigCamera> working = new();

    /// <summary>Among enabled ones the highest wins, then the one that was enabled last.</summary>
    public int priority;

    /// <summary>May be none: then it stays where it is.</summary>
    public Transform follow;

    /// <summary>From the target, in the world.</summary>
    public Vector3 followOffset = new(0, 0, -10);

    /// <summary>About how long it is behind its target.</summary>
    public float followSeconds = 0.3f;

    /// <summary>What it turns to; none keeps its own rotation.</summary>
    public Transform lookAt;

    /// <summary>Its points may move; it wins over <see cref="follow"/>.</summary>
    public Spline path;

    /// <summary>Counted in points: 0 is the first, 1.5 halfway between the second and the third.</summary>
    public float pathPosition;

    /// <summary>Half the height of an orthographic view, else the angle in degrees; 0 leaves the camera as it is.</summary>
    public float size;

    Vector3 speed;

    /// <summary>Moves on to where it belongs.</summary>
    /// <param name="up">What is up in the picture when it looks at something.</param>
    /// <param name="seconds">Time since the last call; 0 or less goes there at once.</param>
    public void Refresh(Vector3 up, float seconds)
    {
        if (path != null && path.points.Count > 0) transform.position = path.PositionAtPoint(pathPosition);
        else if (follow != null)
        {
            Vector3 there = follow.position + followOffset, here = transform.position;
            if (seconds <= 0) (transform.position, speed) = (there, default);
            else
            {
                transform.position = new Vector3(
                    Follow.Value(here.x, there.x, ref speed.x, followSeconds, seconds),
                    Follow.Value(here.y, there.y, ref speed.y, followSeconds, seconds),
                    Follow.Value(here.z, there.z, ref speed.z, followSeconds, seconds));
            }
        }
        if (lookAt != null && lookAt.position != transform.position) transform.rotation = Rotation.LookRotation(lookAt.position - transform.position, up);
    }

    /// <summary>The one that a camera with this mask stands at, or null.</summary>
    internal static RigCamera For(LayerMask shown)
    {
        RigCamera best = null;
        foreach (RigCamera one in working)
            if ((shown & 1 << one.gameObject.layer) != 0 && (best is null || one.priority >= best.priority)) best = one;
        return best;
    }

    public override void OnEnable() => working.Add(this);
    public override void OnDisable() => working.Remove(this);
    internal static void Forget() => working.Clear();
}
