/*
 * Draws a rope between a fixed object and its hanging load, and tunes the spring on the fixed one.
 * Start fetches the spring before UpdateSpring writes to it. Update only redraws the curve, so a
 * later change of ropeLength needs another call of UpdateSpring to reach the spring.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>Kept for the templates, none of which uses it: a load on a rope.</summary>
public class PRRope : Component
{
    const float Width = 0.1f, Gravity = 9.81f, Section = 0.001256637f, Steel = 7750;

    public GameObject RopeIsFixedObj, HangingFromTheRope;

    /// <summary>Weighs as much as rope and load.</summary>
    public Body articulated;
    [NotStored] public LineRenderer lineRenderer;
    [NotStored] public List<Vector3> allRopeSections = new();
    public float ropeLength = 1, minRopeLength = 1, maxRopeLength = 20, loadMass = 5, winchSpeed = 2;
    SpringJoint spring;

    public override void Start()
    {
        spring = RopeIsFixedObj.GetComponent<SpringJoint>();
        lineRenderer = GetComponent<LineRenderer>();
        UpdateSpring();
        HangingFromTheRope.GetComponent<Body>().mass = loadMass;
    }

    public void UpdateSpring()
    {
        float mass = loadMass + ropeLength * Section * Steel;
        Log.Info(mass);
        if (articulated != null) articulated.mass = mass;
        // Stiff enough that the full weight stretches the spring by 0.01: length 1 and load 5 give
        // a mass of about 14.74, a stiffness of 14459 and a damper of 11567.
        float stiffness = mass * Gravity / 0.01f;
        (spring.spring, spring.damper, spring.looseWithin) = (stiffness, stiffness * 0.8f, ropeLength);
    }

    public override void Update() => DisplayRope();

    public void DisplayRope()
    {
        lineRenderer.startWidth = lineRenderer.endWidth = Width;
        Transform above = RopeIsFixedObj.transform, below = HangingFromTheRope.transform;
        Vector3 a = above.position, d = below.position;
        float length = Vector3.Distance(a, d);
        // The inner points lie a tenth of the length under the fixed end and half of it over the
        // load, along their own up axes: 0.2 and 1 at length 2.
        BezierUtils.GetBezierCurve(allRopeSections, a, a - above.up * (0.1f * length), d + below.up * (0.5f * length), d);
        lineRenderer.points = [.. allRopeSections];
    }

    public void UpdateWinch() { }
}
