namespace Chores;

/// <summary>Leads a pointer along its way, again and again.</summary>
public class GuideComponent : Component
{
    /// <summary>Units a second, and how near is there.</summary>
    const float Speed = 0.5f, Near = 0.2f;

    public Transform moveTarget;

    /// <summary>Left out, the object's children are the way.</summary>
    public Transform[] wayPoints = [];
    int index;

    public override void Awake() { if (wayPoints.Length == 0) wayPoints = transform.ToArray(); }

    public override void FixedUpdate()
    {
        if (index < 0 || index >= wayPoints.Length) return;
        Vector3 way = wayPoints[index].position - moveTarget.position;
        moveTarget.Translate(way.normalized * (Clock.fixedDeltaTime * Speed));
        if (Vector3.Distance(moveTarget.position, wayPoints[index].position) < Near) index = (index + 1) % wayPoints.Length;
    }
}
