namespace Engine;

/// <summary>A collider's place in its world: its present shape, and what must be looked at again.</summary>
sealed class ColliderEntry : IMoveWatcher
{
    public readonly Component part;

    /// <summary>Older colliders have smaller ones.</summary>
    public readonly int id;
    public readonly IShaped shaped;
    public readonly ColliderWorld world;

    public Solid[] solids = new Solid[1];
    public int count;
    public MeshShape mesh;
    public Matrix meshToWorld, worldToMesh;
    public Bounds bounds;
    public BoxTree<EntryItem> tree;
    public int leaf;

    /// <summary>The nearest body on the object or above, or null.</summary>
    public Component body;
    public IBody bodyRules;

    /// <summary>Whether it is switched on, and so part of its world.</summary>
    public bool live;

    /// <summary>Something was written; the shape is built anew before the next look.</summary>
    public bool stale;

    /// <summary>More than its place was written.</summary>
    public bool shapeWritten;

    /// <summary>The number of the search for triggers before which it last changed.</summary>
    public int changedIn;
    public bool isTrigger;
    public int layer;

    /// <summary>What was near at the last search for triggers, and the box for which that holds.</summary>
    public readonly List<Neighbour> near = new(0);
    public Bounds nearBox;
    public int nearVersion = -1;
    public HashSet<ColliderEntry> ignored;

    /// <summary>What the solver holds of a collider that has no body.</summary>
    public object solverPart;

    /// <summary>The shape as the solver has it, seen from its body.</summary>
    public Solid[] seen = [];
    public Matrix meshSeen;
    Vector3 scale, scaleSeen;
    MeshShape lastMesh;

    public ColliderEntry(Component part, ColliderWorld world)
    {
        this.part = part;
        id = part.instanceId;
        shaped = (IShaped)part;
        this.world = world;
    }

    public void Moved(Transform transform) => world.MarkStale(this);

    void Clear()
    {
        count = 0;
        mesh = null;
    }

    public void Add(in Solid solid) => Next() = solid;

    ref Solid Next()
    {
        if (count == solids.Length) Array.Resize(ref solids, count * 2);
        return ref solids[count++];
    }

    /// <summary>Adds a flat convex shape from corners in the world, in either order.</summary>
    public void AddPlate(ReadOnlySpan<Vector2> corners, float radius)
    {
        ref Solid solid = ref Next();
        Vector3[] kept = solid.corners?.Length == corners.Length ? solid.corners : new Vector3[corners.Length];
        Vector2 center = default;
        float area = 0;
        for (int i = 0; i < corners.Length; i++)
        {
            Vector2 a = corners[i] - corners[0], b = corners[i + 1 < corners.Length ? i + 1 : 0] - corners[0];
            center += a;
            area += a.x * b.y - a.y * b.x;
        }
        center = corners[0] + center / corners.Length;
        for (int i = 0; i < corners.Length; i++) kept[i] = corners[area >= 0 ? i : corners.Length - 1 - i] - center;
        solid = new Solid { kind = Solid.Kind.Plate, center = center, turn = Rotation.identity, corners = kept, radius = radius };
    }

    public void UseMesh(MeshShape shape, Matrix placing)
    {
        mesh = shape;
        meshToWorld = placing;
        worldToMesh = placing.inverse;
    }

    public void Rebuild()
    {
        isTrigger = shaped.isTrigger;
        Clear();
        Matrix placing = part.holder._transform.localToWorld;
        scale = placing.lossyScale;
        shaped.Describe(placing, scale);
        if (mesh is not null) bounds = mesh.bounds.Transformed(meshToWorld);
        else
        {
            bounds = count > 0 ? solids[0].bounds : new Bounds(part.transform.position, Vector3.zero);
            for (int i = 1; i < count; i++) bounds.Encapsulate(solids[i].bounds);
        }
    }

    /// <summary>Looks at the shape from its body's place. Returns whether it differs from the last look.</summary>
    public bool Seen(Vector3 position, Rotation rotation)
    {
        // On the body's own object only its scale can change the look, and that costs less to compare. Flat shapes also
        // change when the object turns out of the plane.
        if (body is not null && !world.flat && mesh is null && !shapeWritten && seen.Length == count && ReferenceEquals(part.holder, body.holder))
        {
            if ((scale - scaleSeen).sqrMagnitude < 1e-8f) return false;
            scaleSeen = scale;
        }
        Rotation back = Rotation.Inverse(rotation);
        // Far from the middle of the world numbers are coarser, which is no change of shape.
        float slack = 1e-3f + 1e-5f * position.magnitude;
        bool differs = seen.Length != count || lastMesh != mesh;
        if (differs) seen = new Solid[count];
        for (int i = 0; i < count; i++) differs |= solids[i].Seen(position, back, slack, ref seen[i]);
        lastMesh = mesh;
        if (mesh is null) return differs;

        Matrix now = Matrix.Pose(position, rotation, Vector3.one).inverse * meshToWorld;
        for (int column = 0; column < 4 && !differs; column++)
            differs = (now.GetColumn(column) - meshSeen.GetColumn(column)).sqrMagnitude > slack * slack;
        if (differs) meshSeen = now;
        return differs;
    }

    static readonly List<int> triangles = new(), otherTriangles = new();
    static readonly Vector3[] triangle = new Vector3[3];

    /// <summary>One triangle as a solid. It is good until the next one is asked for.</summary>
    Solid Triangle(int at, Vector3[] corners)
    {
        for (int i = 0; i < 3; i++) corners[i] = meshToWorld.MultiplyPoint3x4(mesh.corners[mesh.triangles[at + i]]);
        return Solid.Hull(corners);
    }

    void FindTriangles(Bounds inWorld, List<int> into)
    {
        into.Clear();
        mesh.tree.Find(inWorld.Transformed(worldToMesh), into);
    }

    /// <summary>Its pieces that may reach into a box; of a mesh only what shows its front to a point, if one is given.</summary>
    public void PiecesIn(Bounds box, List<Solid> into, Vector3? seenFrom = null)
    {
        if (mesh is not null)
        {
            FindTriangles(box, triangles);
            Vector3 eye = worldToMesh.MultiplyPoint3x4(seenFrom ?? default);
            foreach (int at in triangles)
                if (seenFrom is null || Vector3.Dot(eye - mesh.corners[mesh.triangles[at]], mesh.Normal(at)) > 0) into.Add(Triangle(at, new Vector3[3]));
            return;
        }
        for (int i = 0; i < count; i++)
            if (solids[i].bounds.Intersects(box)) into.Add(solids[i]);
    }

    public bool Overlaps(in Solid other)
    {
        if (mesh is not null)
        {
            FindTriangles(other.bounds, triangles);
            foreach (int at in triangles)
                if (Solid.Overlap(Triangle(at, triangle), other)) return true;
            return false;
        }
        if (count == 1) return Solid.Overlap(solids[0], other);
        Bounds reach = other.bounds;
        for (int i = 0; i < count; i++)
            if (solids[i].bounds.Intersects(reach) && Solid.Overlap(solids[i], other)) return true;
        return false;
    }

    public bool Overlaps(ColliderEntry other)
    {
        if (!bounds.Intersects(other.bounds)) return false;
        if (other.mesh is null)
        {
            for (int i = 0; i < other.count; i++)
                if (Overlaps(other.solids[i])) return true;
            return false;
        }
        if (mesh is null) return other.Overlaps(this);
        FindTriangles(other.bounds, otherTriangles);
        var corners = new Vector3[3];
        foreach (int at in otherTriangles)
            if (other.Overlaps(Triangle(at, corners))) return true;
        return false;
    }

    public Meeting Raycast(Vector3 origin, Vector3 direction, float length, ref Found found)
    {
        if (mesh is not null) return RaycastMesh(origin, direction, length, ref found);
        Meeting best = Meeting.None;
        for (int i = 0; i < count; i++)
        {
            Meeting meeting = solids[i].Raycast(origin, direction, length, out float distance, out Vector3 normal);
            if (meeting == Meeting.None) continue;
            if (meeting == Meeting.Inside)
            {
                found = new Found { entry = this, point = origin, normal = -direction };
                return Meeting.Inside;
            }
            length = distance;
            found = new Found { entry = this, point = origin + direction * distance, normal = normal, distance = distance };
            best = Meeting.Ahead;
        }
        return best;
    }

    Meeting RaycastMesh(Vector3 origin, Vector3 direction, float length, ref Found found)
    {
        // The direction keeps its changed length, so distances along it stay those of the world.
        int at = mesh.Raycast(worldToMesh.MultiplyPoint3x4(origin), worldToMesh.MultiplyVector(direction), ref length, out Vector3 shares);
        if (at < 0) return Meeting.None;
        Vector3 normal = worldToMesh.transpose.MultiplyVector(mesh.Normal(at)).normalized;
        found = new Found { entry = this, point = origin + direction * length, normal = normal, distance = length, triangle = at, shares = shares };
        return Meeting.Ahead;
    }

    struct Gather : IRayVisitor<int>
    {
        public List<int> into;
        public float Visit(int item, float length) { into.Add(item); return length; }
    }

    public Meeting Sweep(in Solid moving, Vector3 direction, float length, ref Found found)
    {
        int pieces = count;
        if (mesh is not null)
        {
            Bounds local = moving.bounds.Transformed(worldToMesh);
            var gather = new Gather { into = triangles };
            triangles.Clear();
            mesh.tree.Cast(local.center, worldToMesh.MultiplyVector(direction), length, local.extents, ref gather);
            pieces = triangles.Count;
        }
        Meeting best = Meeting.None;
        for (int i = 0; i < pieces; i++)
        {
            Solid piece;
            if (mesh is null) piece = solids[i];
            else
            {
                piece = Triangle(triangles[i], triangle);
                if (Vector3.Dot(direction, worldToMesh.transpose.MultiplyVector(mesh.Normal(triangles[i]))) > 0) continue;
            }
            Meeting meeting = Solid.Sweep(moving, direction, length, piece, out float distance, out Vector3 point, out Vector3 normal);
            if (meeting == Meeting.None) continue;
            if (meeting == Meeting.Inside)
            {
                found = new Found { entry = this, point = moving.center, normal = -direction };
                return Meeting.Inside;
            }
            length = distance;
            found = new Found { entry = this, point = point, normal = normal, distance = distance };
            best = Meeting.Ahead;
        }
        return best;
    }

    public float Above(Vector3 point, out Vector3 normal)
    {
        if (mesh is not null) return Solid.Ball(ClosestPoint(point), 0).Above(point, out normal);
        normal = default;
        float nearest = float.PositiveInfinity;
        for (int i = 0; i < count; i++)
            if (solids[i].Above(point, out Vector3 way) is var above && above < nearest) (nearest, normal) = (above, way);
        return nearest;
    }

    public Vector3 ClosestPoint(Vector3 point)
    {
        Vector3 best = point;
        float nearest = float.PositiveInfinity;
        for (int i = 0; i < (mesh is null ? count : mesh.triangles.Length / 3); i++)
        {
            Vector3 candidate = (mesh is null ? solids[i] : Triangle(i * 3, triangle)).ClosestPoint(point);
            float far = (candidate - point).sqrMagnitude;
            if (far < nearest) { nearest = far; best = candidate; }
        }
        return best;
    }
}
