/*
 * Turns closed outlines, holes included, into convex pieces for the collider to hand on as plates.
 * Paths are first cleaned and sorted by how deeply they are nested; each solid ring then takes its
 * holes in over bridge cuts and becomes one single ring. That ring is cut into triangles, which
 * are merged again while they stay convex and within the corner limit. The steps rely on winding:
 * solid rings run counter-clockwise and holes clockwise, so that the filled side is on the left
 * throughout.
 */
namespace Engine;

/// <summary>Cuts polygons into convex pieces with few corners, as the 2D solver wants them.</summary>
static class PolygonCutter
{
    /// <summary>
    /// PolygonCollider2D sizes its corner buffer by this, so no piece may exceed it; Joined keeps
    /// the limit.
    /// </summary>
    public const int MostCorners = 8;

    /// <summary>Of lines inside each other every second one is a hole. The pieces run counter-clockwise.</summary>
    public static List<Vector2[]> Cut(Vector2[][] paths)
    {
        var rings = new List<List<Vector2>>();
        foreach (Vector2[] path in paths)
            if (Clean(path) is { Count: > 2 } ring) rings.Add(ring);

        // Counts the rings around each ring. Only its first point is tested, which is enough as
        // long as rings do not cross.
        int[] depth = new int[rings.Count];
        for (int i = 0; i < rings.Count; i++)
            for (int k = 0; k < rings.Count; k++)
                if (i != k && Holds(rings[k], rings[i][0])) depth[i]++;

        var pieces = new List<Vector2[]>();
        for (int i = 0; i < rings.Count; i++)
        {
            // Of three nested squares with depths 0, 1 and 2, the outer is solid with the middle
            // one as its hole, and the inner is solid again with an outline of its own.
            if (depth[i] % 2 == 1) continue;
            List<Vector2> outline = Turned(rings[i], counterClockwise: true);
            var holes = new List<List<Vector2>>();
            for (int k = 0; k < rings.Count; k++)
                if (depth[k] == depth[i] + 1 && Holds(rings[i], rings[k][0])) holes.Add(Turned(rings[k], counterClockwise: false));
            while (holes.Count > 0) JoinNearest(outline, holes);
            Join(Ears(outline), pieces);
        }
        return pieces;
    }

    /// <summary>
    /// Drops repeats in a row and a last point that equals the first: A A B C A becomes A B C.
    /// Edges of no length would give corners without area.
    /// </summary>
    static List<Vector2> Clean(Vector2[] path)
    {
        var ring = new List<Vector2>();
        foreach (Vector2 point in path)
            if (ring.Count == 0 || ring[^1] != point) ring.Add(point);
        while (ring.Count > 1 && ring[0] == ring[^1]) ring.RemoveAt(ring.Count - 1);
        return ring;
    }

    /// <summary>Twice the area of a triangle, positive when it runs counter-clockwise.</summary>
    static float Side(Vector2 a, Vector2 b, Vector2 c) => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);

    /// <summary>
    /// Sums a fan of signed triangles from the first point, which gives the winding for concave
    /// rings too. The result is a copy, because joining holes and cutting ears change the list.
    /// </summary>
    static List<Vector2> Turned(List<Vector2> ring, bool counterClockwise)
    {
        float area = 0;
        for (int i = 1; i + 1 < ring.Count; i++) area += Side(ring[0], ring[i], ring[i + 1]);
        var turned = new List<Vector2>(ring);
        if (area > 0 != counterClockwise) turned.Reverse();
        return turned;
    }

    /// <summary>
    /// Counts the edges to the right of the point; an odd count is inside. The test on y takes in
    /// just one end of an edge, so a shared corner is not counted twice and a level edge never
    /// leads to a division by 0.
    /// </summary>
    static bool Holds(List<Vector2> ring, Vector2 p)
    {
        bool inside = false;
        for (int i = 0, k = ring.Count - 1; i < ring.Count; k = i++)
        {
            Vector2 a = ring[i], b = ring[k];
            if (a.y > p.y != b.y > p.y && p.x < (b.x - a.x) * (p.y - a.y) / (b.y - a.y) + a.x) inside = !inside;
        }
        return inside;
    }

    /// <summary>Takes the hole that lies nearest to the outline into it, over a cut there and back.</summary>
    static void JoinNearest(List<Vector2> outline, List<List<Vector2>> holes)
    {
        // The shortest way between outline and holes crosses neither.
        (int at, int hole, int start, float far) best = (0, 0, 0, float.PositiveInfinity);
        // If every way is blocked, best keeps its first value and the hole is joined at corner 0
        // all the same, so the caller's loop still ends.
        for (int h = 0; h < holes.Count; h++)
            for (int i = 0; i < outline.Count; i++)
                for (int k = 0; k < holes[h].Count; k++)
                {
                    float far = (outline[i] - holes[h][k]).sqrMagnitude;
                    if (far < best.far && !Blocked(outline[i], holes[h][k], outline, holes)) best = (i, h, k, far);
                }
        List<Vector2> hole = holes[best.hole];
        holes.RemoveAt(best.hole);
        var detour = new List<Vector2>();
        // The hole's start is added twice and the outline corner again after it: A B C with hole p
        // q r, joined from B to q, becomes A B q r p q B C.
        for (int k = 0; k <= hole.Count; k++) detour.Add(hole[(best.start + k) % hole.Count]);
        detour.Add(outline[best.at]);
        outline.InsertRange(best.at + 1, detour);
    }

    static bool Blocked(Vector2 from, Vector2 to, List<Vector2> outline, List<List<Vector2>> holes)
    {
        if (Crosses(from, to, outline)) return true;
        foreach (List<Vector2> hole in holes)
            if (Crosses(from, to, hole)) return true;
        return false;
    }

    /// <summary>
    /// Strict signs on both sides mean that merely touching a corner is no crossing. The bridge
    /// needs this, as its ends are corners of the rings it is tested against.
    /// </summary>
    static bool Crosses(Vector2 from, Vector2 to, List<Vector2> ring)
    {
        for (int i = 0, k = ring.Count - 1; i < ring.Count; k = i++)
            if (Side(from, to, ring[i]) * Side(from, to, ring[k]) < 0 && Side(ring[i], ring[k], from) * Side(ring[i], ring[k], to) < 0) return true;
        return false;
    }

    /// <summary>Cuts off one corner after another.</summary>
    static List<Vector2[]> Ears(List<Vector2> ring)
    {
        var triangles = new List<Vector2[]>();
        while (ring.Count > 2)
        {
            // Any worth beats the starting value, so a corner is removed in each round even when
            // none is a proper ear, and the loop ends. Worth favours compact triangles: an
            // equilateral one scores about 0.87, a right-angled one with equal legs 0.5.
            int ear = 0;
            float widest = float.NegativeInfinity;
            for (int i = 0; i < ring.Count; i++)
            {
                Vector2 a = ring[(i + ring.Count - 1) % ring.Count], b = ring[i], c = ring[(i + 1) % ring.Count];
                float area = Side(a, b, c);
                // The best formed ear; where lines cross there may be none, and any corner goes.
                float worth = area <= 0 || HoldsAny(a, b, c, ring) ? -1 : area / (1e-9f + (c - a).sqrMagnitude);
                if (worth > widest) { widest = worth; ear = i; }
            }
            Vector2 before = ring[(ear + ring.Count - 1) % ring.Count], at = ring[ear], after = ring[(ear + 1) % ring.Count];
            if (Side(before, at, after) > 0) triangles.Add([before, at, after]);
            ring.RemoveAt(ear);
        }
        return triangles;
    }

    /// <summary>
    /// Points equal to a corner are passed over, because bridges put the same point into the ring
    /// twice. A point on an edge counts as held.
    /// </summary>
    static bool HoldsAny(Vector2 a, Vector2 b, Vector2 c, List<Vector2> ring)
    {
        foreach (Vector2 p in ring)
            if (!p.Equals(a) && !p.Equals(b) && !p.Equals(c) && Side(a, b, p) >= 0 && Side(b, c, p) >= 0 && Side(c, a, p) >= 0) return true;
        return false;
    }

    /// <summary>Puts triangles together again as long as the pieces stay convex.</summary>
    static void Join(List<Vector2[]> parts, List<Vector2[]> pieces)
    {
        for (int i = 0; i < parts.Count; i++)
            for (int k = i + 1; k < parts.Count; k++)
                if (Joined(parts[i], parts[k]) is { } both)
                {
                    parts[i] = both;
                    parts.RemoveAt(k);
                    // The grown piece is tried against all later parts again, since one that was
                    // refused before may fit now.
                    k = i;
                }
        pieces.AddRange(parts);
    }

    static Vector2[] Joined(Vector2[] a, Vector2[] b)
    {
        if (a.Length + b.Length - 2 > MostCorners) return null;
        for (int i = 0; i < a.Length; i++)
            for (int k = 0; k < b.Length; k++)
            {
                // Two counter-clockwise pieces run along a shared edge in opposite directions, so
                // a's edge is compared with b's reversed.
                if (!a[i].Equals(b[(k + 1) % b.Length]) || !a[(i + 1) % a.Length].Equals(b[k])) continue;
                var both = new List<Vector2>();
                // All of a, starting behind the shared edge, then b without its two shared
                // corners: A B C and C B D give C A B D.
                for (int n = 1; n <= a.Length; n++) both.Add(a[(i + n) % a.Length]);
                for (int n = 2; n < b.Length; n++) both.Add(b[(k + n) % b.Length]);
                // Straight corners pass; one right turn refuses the pair.
                for (int n = 0; n < both.Count; n++)
                    if (Side(both[n], both[(n + 1) % both.Count], both[(n + 2) % both.Count]) < 0) return null;
                return both.ToArray();
            }
        return null;
    }
}
