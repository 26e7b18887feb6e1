/*
 * Turns a rope's nodes into a chain of sprite pieces, hinged to one another when physics is on.
 * Placements works out lazily where the pieces lie; calcuteRope just collects those positions, so
 * a caller can count pieces before objects exist, and UpdateRope builds the objects from the same
 * sequence. UpdateRope then lets UpdateEndsJoints set the hinges at both ends and StarMove tie
 * them to the posts, in that order. The pieces are children of the rope, and their child order is
 * their order along the line.
 */
namespace SeparateAnimals;

/// <summary>Builds a <see cref="Rope"/> along its nodes, and says before how many pieces that takes.</summary>
public static class CreateRope
{
    /// <param name="angle">Of the line it lies on, in degrees.</param>
    /// <param name="bend">To the line before, for the first piece of a line; otherwise 0.</param>
    readonly record struct Placement(Vector3 position, float angle, float bend);

    /// <summary>Of one piece.</summary>
    internal static float LengthOf(Rope rope) => rope.SegmentsPrefabs[0].bounds.size.y * (1 + rope.overlapFactor);

    static IEnumerable<Placement> Placements(Rope rope)
    {
        // The angle before the first line counts as 0, so that line's bend is its own angle to the
        // x axis.
        float length = LengthOf(rope), before = 0;
        for (int i = 0; i + 1 < rope.nodes.Count; i++)
        {
            Vector2 from = rope.nodes[i], way = (Vector2)rope.nodes[i + 1] - from;
            float angle = MathF.Atan2(way.y, way.x) * Maths.ToDegrees, bend = angle - before;
            // Brings the turn back into -180 to 180: from a line at 170 degrees to one at -170 the
            // difference is -340, which becomes 20.
            if (bend < -180) bend += 360;
            else if (bend > 180) bend -= 360;
            before = angle;
            var direction = new Vector2(MathF.Cos(angle * Maths.ToRadians), MathF.Sin(angle * Maths.ToRadians));
            // Pieces are laid from the start of the line, so a rest stays open at its end, or the
            // last piece juts out beyond it.
            int count = Whole(way.magnitude / length, rope.OverflowMode);
            for (int j = 0; j < count; j++) yield return new Placement(from + direction * (length * (j + 0.5f)), angle, j == 0 ? bend : 0);
        }
    }

    /// <summary>
    /// For 3.4 pieces Round gives 3, Extend 4 and Shrink 3; for 3.7 they give 4, 4 and 3, since the
    /// cast cuts the fraction off.
    /// </summary>
    static int Whole(float count, LineOverflowMode mode) => (int)(mode switch
    {
        LineOverflowMode.Round => MathF.Round(count),
        LineOverflowMode.Extend => MathF.Ceiling(count),
        _ => count,
    });

    /// <summary>The middles of the pieces that the rope would have.</summary>
    public static List<Vector3> calcuteRope(this Rope rope)
    {
        var centers = new List<Vector3>();
        if (rope.SegmentsPrefabs is not { Length: > 0 }) return centers;
        int count = 0;
        foreach (Placement place in Placements(rope))
        {
            centers.Add(place.position);
            count++;
        }
        Log.Info(centers.Count + "   " + count);
        return centers;
    }

    public static void UpdateRope(this Rope rope)
    {
        // Old pieces go first, because names and ends are taken from the child count.
        rope.DestroyChildren();
        if (rope.SegmentsPrefabs is not { Length: > 0 })
        {
            Log.Warning("Rope Segments Prefabs is Empty");
            return;
        }
        float length = LengthOf(rope);
        int look = 0;
        Body2D previous = null;
        foreach (Placement place in Placements(rope))
        {
            // Kept: of several looks the second comes first.
            look = rope.SegmentsMode == SegmentSelectionMode.Random ? Chance.Range(0, rope.SegmentsPrefabs.Length) : (look + 1) % rope.SegmentsPrefabs.Length;
            GameObject segment = Copy(rope.SegmentsPrefabs[look].gameObject, rope.transform);
            segment.name = "Segment_" + (rope.transform.childCount - 1);
            segment.transform.localPosition = place.position;
            // A piece is long in its own y direction, whereas angle 0 points along x, hence 90
            // degrees less.
            segment.transform.localRotation = Rotation.Euler(0, 0, place.angle - 90);
            if (!rope.WithPhysics) continue;
            if (segment.GetComponent<Body2D>() == null) segment.AddComponent<Body2D>();
            // The first piece has no predecessor and gets no hinge here; its hinge 0 is left for
            // the post.
            if (previous != null) AddJoint(rope, place.bend, length, previous, segment);
            previous = segment.GetComponent<Body2D>();
        }
        // Nodes too close together can give no piece, and the calls below need a first and a last
        // child.
        if (rope.transform.childCount == 0) return;
        rope.UpdateEndsJoints();
        rope.StarMove();
    }

    /// <summary>
    /// Relies on immediate destruction: the loop ends because the child count falls with each call.
    /// </summary>
    public static void DestroyChildren(this Rope rope)
    {
        while (rope.transform.childCount > 0) DestroyNow(rope.transform.GetChild(0).gameObject);
    }

    /// <param name="dtheta">Where between its limits the piece stands, in degrees.</param>
    public static void AddJoint(Rope rope, float dtheta, float segmentHeight, Body2D previousSegment, GameObject segment)
    {
        var joint = segment.AddComponent<HingeJoint2D>();
        joint.connectedBody = previousSegment;
        // The lower end of this piece meets the upper end of the previous one.
        joint.anchor = new Vector2(0, -segmentHeight / 2);
        joint.connectedAnchor = new Vector2(0, segmentHeight / 2);
        // With a bend of 20 and a bendLimit of 30 the hinge may turn from -10 to 50.
        if (rope.useBendLimit) (joint.useLimits, joint.least, joint.most) = (true, dtheta - rope.bendLimit, dtheta + rope.bendLimit);
    }

    static GameObject First(Rope rope) => rope.transform.GetChild(0).gameObject;
    static GameObject Last(Rope rope) => rope.transform.GetChild(rope.transform.childCount - 1).gameObject;

    /// <summary>The piece's hinge of this number; hinges that are missing up to there are added.</summary>
    static HingeJoint2D Hinge(GameObject segment, int number)
    {
        // Adds one hinge at most, so for a rope of a single piece number 0 must be asked for
        // before number 1.
        HingeJoint2D[] hinges = segment.GetComponents<HingeJoint2D>();
        return number < hinges.Length ? hinges[number] : segment.AddComponent<HingeJoint2D>();
    }

    public static void UpdateEndsJoints(this Rope rope)
    {
        GameObject first = First(rope), last = Last(rope);
        if (rope.WithPhysics && rope.HangFirstSegment) Hang(Hinge(first, 0), rope.transform.TransformPoint(rope.FirstSegmentConnectionAnchor));
        else if (first.GetComponent<HingeJoint2D>().Exists(out HingeJoint2D hinge)) DestroyNow(hinge);

        // Hinge 0 of the last piece holds it to the piece before, so the end uses number 1, and
        // removal spares the first.
        if (rope.WithPhysics && rope.HangLastSegment) Hang(Hinge(last, 1), rope.transform.TransformPoint(rope.LastSegmentConnectionAnchor));
        else
            foreach (HingeJoint2D more in last.GetComponents<HingeJoint2D>().Skip(1)) DestroyNow(more);
    }

    static void Hang(HingeJoint2D joint, Vector3 point)
    {
        // The piece's own body is excluded, or it could hang on itself. Where no body is found,
        // the connected anchor is a world point.
        Body2D other = GetConnectedObject(point, joint.body);
        joint.connectedBody = other;
        joint.anchor = joint.transform.InverseTransformPoint(point);
        joint.connectedAnchor = other != null ? other.transform.InverseTransformPoint(point) : point;
    }

    /// <summary>A body whose picture covers the point, or null.</summary>
    public static Body2D GetConnectedObject(Vector2 point, Body2D excluded) => Array.Find(FindObjects<Body2D>(),
        body => body != excluded && body.GetComponent<SpriteRenderer>().Exists(out SpriteRenderer shown) && shown.bounds.Contains(point));

    /// <summary>Ties each end to the post on its side, and lets them go.</summary>
    public static void StarMove(this Rope rope)
    {
        GameObject first = First(rope), last = Last(rope);
        // A stroke may run either way, so the positions tell which post belongs to which end. The
        // posts replace the bodies that UpdateEndsJoints chose.
        bool goesRight = first.transform.position.x < last.transform.position.x;
        Hinge(first, 0).connectedBody = (goesRight ? rope.mLeftRope : rope.mRightRope).getConnectRig();
        Hinge(last, 1).connectedBody = (goesRight ? rope.mRightRope : rope.mLeftRope).getConnectRig();
        rope.StartMove();
    }
}
