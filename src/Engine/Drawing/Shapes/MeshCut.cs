/*
 * Works out for each point of the mesh a height over the plane and splits the triangles by its
 * sign. Try is the way in: the constructor joins points at seams and measures the heights, Divide
 * deals every triangle out to the two halves, and Close covers the openings. Divide has to run
 * before Close, because it gathers in the rim the edges that Close chains into loops and uses up.
 * Both halves number their points anew, and each becomes a mesh only after its covers are in.
 */
namespace Engine;

/// <summary>Parts a mesh along a plane into two closed ones.</summary>
sealed class MeshCut
{
    /// <summary>One of the two meshes while it grows.</summary>
    sealed class Half(Mesh from)
    {
        /// <summary>
        /// A kind of value that the source mesh lacks stays an empty list; the others grow by one
        /// entry per point, so one index fits them all.
        /// </summary>
        readonly List<Vector3> points = new(), normals = new();
        readonly List<Vector4> tangents = new();
        readonly List<Vector4>[] uvs = [new(), new(), new(), new()];
        readonly List<Color32> colors = new();
        /// <summary>
        /// From the two source points of a corner to its new number. Triangles that share source
        /// points thus share the new ones, while points at a seam have numbers of their own and
        /// keep their different normals and texture coordinates.
        /// </summary>
        readonly Dictionary<(int, int), int> known = new();
        /// <summary>
        /// One list more than the source has parts: the last takes the new faces, so they can have
        /// a material of their own.
        /// </summary>
        public readonly List<int>[] parts = [.. Enumerable.Range(0, from.partCount + 1).Select(_ => new List<int>())];

        /// <summary>The point where an edge is cut; both ends are the same for a point of the mesh itself.</summary>
        public int Point(Corner at)
        {
            // The pair is a usable key only because Between puts the ends of an edge in a fixed
            // order, whichever triangle asks.
            if (known.TryGetValue((at.a, at.b), out int place)) return place;
            int a = at.a, b = at.b;
            float share = at.share;
            if (from.rawNormals.Length > 0) normals.Add(Vector3.Lerp(from.rawNormals[a], from.rawNormals[b], share).normalized);
            if (from.rawTangents.Length > 0) tangents.Add(Vector4.Lerp(from.rawTangents[a], from.rawTangents[b], share));
            if (from.rawColors.Length > 0) colors.Add(Color.Lerp(from.rawColors[a], from.rawColors[b], share));
            for (int set = 0; set < 4; set++)
                if (from.RawUVs(set).Length > 0) uvs[set].Add(Vector4.Lerp(from.RawUVs(set)[a], from.RawUVs(set)[b], share));
            // The position comes from the corner and not from the source vertices, as only the
            // joined positions match exactly across seams.
            points.Add(at.position);
            return known[(a, b)] = points.Count - 1;
        }

        /// <summary>A point of the new face, with its place on the plane for texture coordinates.</summary>
        public int FacePoint(Vector3 position, Vector3 normal, Vector3 along, Vector2 place)
        {
            // Face points are not entered in known, so the cover shares no point with the old
            // surface and the edge between them stays sharp.
            if (from.rawNormals.Length > 0) normals.Add(normal);
            if (from.rawTangents.Length > 0) tangents.Add(new Vector4(along.x, along.y, along.z, 1));
            if (from.rawColors.Length > 0) colors.Add(Color.white);
            for (int set = 0; set < 4; set++)
                if (from.RawUVs(set).Length > 0) uvs[set].Add(new Vector4(place.x, place.y, 0, 0));
            points.Add(position);
            return points.Count - 1;
        }

        public Mesh ToMesh()
        {
            var mesh = new Mesh { name = from.name, vertices = [.. points], normals = [.. normals], tangents = [.. tangents], colors = [.. colors], partCount = parts.Length };
            for (int set = 0; set < 4; set++) mesh.SetUVs(set, [.. uvs[set]]);
            for (int part = 0; part < parts.Length; part++) mesh.SetTriangles([.. parts[part]], part);
            return mesh;
        }
    }

    /// <summary>
    /// A corner of a clipped triangle: it lies at share of the way from source point a to b. For an
    /// untouched source point a equals b and share is 0.
    /// </summary>
    readonly record struct Corner(int a, int b, float share, Vector3 position, bool isOnPlane);

    readonly Mesh mesh;
    readonly Plane plane;
    readonly Half above, below;
    /// <summary>
    /// The joined positions, under the same indices as the vertices of the mesh.
    /// </summary>
    readonly Vector3[] points;
    /// <summary>
    /// Signed distance from the plane. Exactly 0 means on the plane, and all later tests rely on
    /// that instead of a tolerance of their own.
    /// </summary>
    readonly float[] heights;

    /// <summary>The edges of the upper half that lie on the plane and have no neighbour there, each way of going once.</summary>
    readonly HashSet<(Vector3 from, Vector3 to)> rim = new();

    MeshCut(Mesh mesh, Plane plane)
    {
        (this.mesh, this.plane) = (mesh, plane);
        (above, below) = (new Half(mesh), new Half(mesh));
        // What nearly lies on the plane lies on it: otherwise slivers remain.
        float near = mesh.bounds.extents.magnitude * 1e-5f;
        points = Joined(mesh.rawVertices, near);
        // Starts out as zeros, and only heights beyond the tolerance are written, so near points
        // are left at exactly 0.
        heights = new float[points.Length];
        for (int i = 0; i < heights.Length; i++)
            if (plane.GetDistanceToPoint(points[i]) is var height && MathF.Abs(height) > near) heights[i] = height;
    }

    /// <summary>The points of a mesh, with those in one place exactly there: at seams they differ by a rounding.</summary>
    static Vector3[] Joined(ReadOnlySpan<Vector3> points, float near)
    {
        var joined = new Vector3[points.Length];
        // Keeps the first point found at a place. Later ones take over its position, and it does
        // not move itself, so joining cannot drift along a row of points.
        var known = new Dictionary<Vector3Int, Vector3>();
        Vector3Int Cell(Vector3 p) => new((int)MathF.Floor(p.x / (near * 8)), (int)MathF.Floor(p.y / (near * 8)), (int)MathF.Floor(p.z / (near * 8)));
        for (int i = 0; i < joined.Length; i++)
        {
            Vector3 point = joined[i] = points[i];
            bool found = false;
            // Only beside a border of its cell a neighbour is asked too.
            for (int side = 0; side < 8 && !found; side++)
            {
                // The eight probes reach every cell in which a point within near could be. With
                // near 0.001 a cell is 0.008 wide: a point at x 0.0075 asks at 0.0065 and 0.0085,
                // and so also finds one at 0.0082 in the next cell.
                var corner = new Vector3((side & 1) == 0 ? -near : near, (side & 2) == 0 ? -near : near, (side & 4) == 0 ? -near : near);
                found = known.TryGetValue(Cell(point + corner), out Vector3 other) && (other - point).sqrMagnitude < near * near;
                if (found) joined[i] = other;
            }
            if (!found) known[Cell(point)] = point;
        }
        return joined;
    }

    /// <summary>Fails where the plane passes by.</summary>
    public static bool Try(Mesh mesh, Plane plane, out Mesh above, out Mesh below)
    {
        (above, below) = (null, null);
        var cut = new MeshCut(mesh, plane);
        // Points on the plane count for neither side, so a plane that only touches the mesh fails
        // as well.
        if (!cut.heights.Any(static h => h > 0) || !cut.heights.Any(static h => h < 0)) return false;
        cut.Divide();
        cut.Close();
        (above, below) = (cut.above.ToMesh(), cut.below.ToMesh());
        return true;
    }

    void Divide()
    {
        var corners = new List<Corner>();
        for (int part = 0; part < mesh.partCount; part++)
        {
            ReadOnlySpan<int> triangles = mesh.RawTriangles(part);
            for (int i = 0; i + 2 < triangles.Length; i += 3)
            {
                ReadOnlySpan<int> triangle = triangles.Slice(i, 3);
                // The highest and lowest corner decide: a triangle with corners on both sides goes
                // to both halves, one that only touches the plane goes to one.
                float most = MathF.Max(heights[triangle[0]], MathF.Max(heights[triangle[1]], heights[triangle[2]]));
                float least = MathF.Min(heights[triangle[0]], MathF.Min(heights[triangle[1]], heights[triangle[2]]));
                // A side that lies on the plane belongs to the half behind it.
                if (most == 0 && least == 0) (most, least) = Vector3.Dot(FrontOf(triangle), plane.normal) > 0 ? (0, -1) : (1, 0);
                if (most > 0) Add(above, part, triangle, 1, corners);
                if (least < 0) Add(below, part, triangle, -1, corners);
            }
        }
    }

    /// <summary>
    /// Not normalized, since only the sign of its product with the plane's normal is used.
    /// </summary>
    Vector3 FrontOf(ReadOnlySpan<int> triangle)
    {
        Vector3 a = points[triangle[0]];
        return Vector3.Cross(points[triangle[1]] - a, points[triangle[2]] - a);
    }

    /// <summary>Adds what a triangle has on one side.</summary>
    void Add(Half half, int part, ReadOnlySpan<int> triangle, int side, List<Corner> corners)
    {
        // The one list serves all triangles, so it is emptied first. With heights 2, -1, -1 the
        // upper side gets three corners (the point and two cuts), the lower side four (two cuts
        // and two points), which make two triangles.
        corners.Clear();
        for (int i = 0; i < 3; i++)
        {
            int a = triangle[i], b = triangle[(i + 1) % 3];
            // A point on the plane passes for both sides. The next test is strict, so an edge that
            // ends on the plane is not cut a second time there.
            if (heights[a] * side >= 0) corners.Add(new Corner(a, a, 0, points[a], heights[a] == 0));
            if (heights[a] * heights[b] < 0) corners.Add(Between(a, b));
        }
        // A clipped triangle has no dents, so a fan from its first corner fills it and keeps the
        // direction of the source triangle.
        for (int i = 1; i + 1 < corners.Count; i++) half.parts[part].AddRange([half.Point(corners[0]), half.Point(corners[i]), half.Point(corners[i + 1])]);
        // The upper half alone records the rim; the same loops serve for both covers.
        if (half != above) return;
        for (int i = 0; i < corners.Count; i++)
        {
            Corner from = corners[i], to = corners[(i + 1) % corners.Count];
            // Two neighbours walk their common edge in opposite ways, so the second takes out what
            // the first put in. What remains borders on nothing. The positions must be exactly
            // equal for this, which is why points are joined and cuts ordered.
            if (from.isOnPlane && to.isOnPlane && from.position != to.position && !rim.Remove((to.position, from.position))) rim.Add((from.position, to.position));
        }
    }

    /// <summary>Always seen from the same end, so that neighbours find exactly the same point.</summary>
    Corner Between(int a, int b)
    {
        // The order is by x, then y, then z. Ends and share are swapped together, so the rounding
        // is the same for both neighbours.
        Vector3 from = points[a], to = points[b];
        if (from.x != to.x ? from.x > to.x : from.y != to.y ? from.y > to.y : from.z > to.z) (a, b, from, to) = (b, a, to, from);
        // The heights have opposite signs here, so the divisor is not 0. Heights 3 and -1 give 3 /
        // 4, a cut three quarters of the way to b.
        float share = heights[a] / (heights[a] - heights[b]);
        return new Corner(a, b, share, Vector3.Lerp(from, to, share), true);
    }

    /// <summary>Lays the new faces into both halves.</summary>
    void Close()
    {
        // Two axes within the plane. Up serves as helper unless the normal nearly runs along it,
        // where the cross product would shrink to nothing.
        Vector3 across = Vector3.Cross(plane.normal, MathF.Abs(plane.normal.y) < 0.9f ? Vector3.up : Vector3.right).normalized, along = Vector3.Cross(plane.normal, across);
        // Seen from above the plane, where the outlines of the lower face run against the clock and those of holes with it.
        var outlines = new List<List<Vector2>>();
        var holes = new List<List<Vector2>>();
        // Leads from a flat point back to the very position it came from, so the cover meets the
        // rim without a rounding gap.
        var places = new Dictionary<Vector2, Vector3>();
        foreach (List<Vector3> loop in Loops())
        {
            List<Vector2> flat = loop.ConvertAll(p => new Vector2(Vector3.Dot(p, across), Vector3.Dot(p, along)));
            for (int i = 0; i < flat.Count; i++) places[flat[i]] = loop[i];
            (AreaOf(flat) > 0 ? outlines : holes).Add(flat);
        }
        foreach (List<Vector2> outline in outlines)
        {
            List<Vector2> whole = outline;
            // A hole goes to the innermost outline around it. In a pipe within a pipe, the inner
            // hole lies in both outlines, but the outer one is passed over because the inner
            // outline lies inside it and holds the hole too.
            foreach (List<Vector2> hole in holes.Where(h => Holds(outline, h[0]) && !outlines.Exists(o => o != outline && Holds(o, h[0]) && Holds(outline, o[0]))))
                whole = Polygon.WithHole(whole, hole);
            List<int> triangles = Polygon.Triangulate(whole);
            // Both lists run parallel to whole, so the triples of Triangulate index either one.
            // The upper half is closed from below and its cover looks against the normal, the
            // lower one along it.
            int[] upper = [.. whole.Select(p => above.FacePoint(places[p], -plane.normal, across, p))], lower = [.. whole.Select(p => below.FacePoint(places[p], plane.normal, across, p))];
            for (int i = 0; i < triangles.Count; i += 3)
            {
                // Two corners change places here, because this cover is seen from the other side.
                above.parts[^1].AddRange([upper[triangles[i]], upper[triangles[i + 2]], upper[triangles[i + 1]]]);
                below.parts[^1].AddRange([lower[triangles[i]], lower[triangles[i + 1]], lower[triangles[i + 2]]]);
            }
        }
    }

    IEnumerable<List<Vector3>> Loops()
    {
        // Made before the rim is emptied; whether an edge is still free is asked of the rim
        // itself.
        ILookup<Vector3, (Vector3 from, Vector3 to)> next = rim.ToLookup(static e => e.from);
        while (rim.Count > 0)
        {
            (Vector3 from, Vector3 to) edge = rim.First();
            var loop = new List<Vector3>();
            // Ends when no free edge goes on. FirstOrDefault then gives an edge with equal ends,
            // and the rim holds none of those.
            while (rim.Remove(edge))
            {
                loop.Add(edge.from);
                edge = next[edge.to].FirstOrDefault(rim.Contains);
            }
            if (loop.Count > 2) yield return loop;
        }
    }

    /// <summary>
    /// Twice the area, positive against the clock: a square of side 1 gives 2. Callers need the
    /// sign only. Measuring from the first point keeps the numbers small far from the origin.
    /// </summary>
    static float AreaOf(List<Vector2> loop)
    {
        float area = 0;
        for (int i = 0; i < loop.Count; i++)
        {
            Vector2 a = loop[i] - loop[0], b = loop[(i + 1) % loop.Count] - loop[0];
            area += a.x * b.y - a.y * b.x;
        }
        return area;
    }

    /// <summary>
    /// Counts the edges to the right of the point; an odd number means inside. An edge counts only
    /// if exactly one end is higher than the point, which leaves out level edges and so a division
    /// by 0.
    /// </summary>
    static bool Holds(List<Vector2> loop, Vector2 point)
    {
        bool inside = false;
        for (int i = 0; i < loop.Count; i++)
        {
            Vector2 a = loop[i], b = loop[(i + 1) % loop.Count];
            if (a.y > point.y != b.y > point.y && point.x < a.x + (b.x - a.x) * (point.y - a.y) / (b.y - a.y)) inside = !inside;
        }
        return inside;
    }
}
