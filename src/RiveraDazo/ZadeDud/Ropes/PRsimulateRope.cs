/*
 * Simulates a rope in two dimensions from positions alone, with no forces. Start lays out the
 * points that the other steps read and replace, so it must run first. Each FixedUpdate carries the
 * inner points on by their last movement, then repeatedly evens out the gaps while pinning both
 * ends to their objects. LateUpdate derives the gap for the following steps from the current
 * distance of the ends and hands the points to the lines.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>Shows a rope as a chain of points between its two ends. It weighs nothing.</summary>
public class PRsimulateRope : Component
{
    const int Passes = 50;

    [NotStored] public LineRenderer lineRenderer;

    /// <summary>A wider line below, as its dark edge.</summary>
    public LineRenderer edge;
    [NotStored] public List<RopeSegment> ropeSegments = new();

    /// <summary>Between neighbours, at rest.</summary>
    public float ropeSegLen = 0.1f;
    public int segmentLength = 20;
    public float lineWidth = 0.1f;
    public GameObject startPos, EndPos;

    // Kept for the templates.
    public Color currentColor;
    [NotStored] public float currentDistance;
    [NotStored] public Vector2 lastFarmeStartPos, lastFarmeEndPos;

    Vector2 begin => startPos.transform.position;
    Vector2 end => EndPos.transform.position;

    public override void Start()
    {
        lineRenderer = GetComponent<LineRenderer>();
        ropeSegments = [.. Enumerable.Range(0, segmentLength).Select(i => new RopeSegment(begin - new Vector2(0, i * ropeSegLen)))];
    }

    public override void FixedUpdate()
    {
        for (int i = 1; i < segmentLength - 1; i++)
        {
            RopeSegment one = ropeSegments[i];
            // The constructor sets both positions to the new place; posOld is then put back to the
            // former one, so their difference carries the speed.
            ropeSegments[i] = new(one.posNow + (one.posNow - one.posOld)) { posOld = one.posNow };
        }
        for (int i = 0; i < Passes; i++) Constrain();
    }

    void Constrain()
    {
        void Move(int i, Vector2 by)
        {
            // RopeSegment is a struct: the list gives out a copy, which must be written back.
            RopeSegment one = ropeSegments[i];
            one.posNow += by;
            ropeSegments[i] = one;
        }
        Move(0, begin - ropeSegments[0].posNow);
        for (int i = 0; i < segmentLength - 1; i++)
        {
            Vector2 between = ropeSegments[i].posNow - ropeSegments[i + 1].posNow;
            // Towards each other where they are too far apart.
            Vector2 pull = between.normalized * (between.magnitude - ropeSegLen);
            // With points 0.3 apart and a gap of 0.1, each moves 0.1; the pinned first point
            // stays, so its neighbour moves the whole 0.2.
            if (i > 0) Move(i, pull * -0.5f);
            Move(i + 1, i > 0 ? pull * 0.5f : pull);
        }
        // The loop has shifted the last point, so it is pinned again.
        Move(segmentLength - 1, end - ropeSegments[^1].posNow);
    }

    public override void LateUpdate()
    {
        // Replaces any preset value: ends 4 apart with 20 points give 0.2.
        ropeSegLen = Vector3.Distance(startPos.transform.position, EndPos.transform.position) / segmentLength;
        lineRenderer.startWidth = lineRenderer.endWidth = lineWidth;
        lineRenderer.points = ropeSegments.ConvertAll(one => new Vector3(one.posNow.x, one.posNow.y, EndPos.transform.position.z));
        if (edge != null) edge.points = lineRenderer.points;
    }

    /// <summary>For the tools: a straight line.</summary>
    public void Preview()
    {
        Vector3 from = startPos.transform.position, to = EndPos.transform.position;
        GetComponent<LineRenderer>().points = [.. Enumerable.Range(0, segmentLength).Select(i => Vector3.Lerp(from, to, (float)i / segmentLength))];
    }
}
