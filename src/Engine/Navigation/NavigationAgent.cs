namespace Engine;

/// <summary>
/// Walks its object over the mesh to a destination. While it is off the mesh its calls do nothing. A body on the same
/// object keeps its own speed, so it can be knocked back; the agent holds it on the ground.
/// </summary>
public sealed class NavigationAgent : Component
{
    public float speed = 3.5f;

    /// <summary>How fast it turns to where it walks, in degrees a second.</summary>
    public float angularSpeed = 120;
    public float radius = 0.5f;

    /// <summary>It stops this far from its destination.</summary>
    public float stoppingDistance;

    /// <summary>How high its object stands above the ground.</summary>
    public float baseOffset;

    /// <summary>The areas it may walk, one bit each.</summary>
    public int areaMask = Navigation.AllAreas;

    /// <summary>Stands still and keeps its path.</summary>
    public bool isStopped;

    /// <summary>So near to the end of its path it need not look for another.</summary>
    const float Near = 0.3f;

    readonly NavigationPath path = new();
    Vector3 wanted, ground, last;
    int place = -1, version = -1, next;
    bool hasWish, complained;
    Body held;
    bool heldGravity;

    /// <summary>It looks for its path inside the call that sets the destination, so nothing is ever pending.</summary>
    public bool pathPending => false;
    public bool hasPath => next < path.points.Count;
    public PathState pathState => path.state;
    public Vector3 velocity { get; private set; }
    public bool isOnMesh => isActiveAndEnabled && Locate(complain: false);

    /// <summary>Where it walks. Setting the same place every frame costs nothing.</summary>
    public Vector3 destination { get => hasWish ? wanted : transform.position; set => SetDestination(value); }

    /// <summary>Returns whether any path was found.</summary>
    public bool SetDestination(Vector3 point)
    {
        if (!Locate(complain: true)) return false;
        if (hasWish && wanted == point && version == Navigation.version) return path.state != PathState.None;
        wanted = point;
        hasWish = true;
        return FindPath();
    }

    bool FindPath()
    {
        version = Navigation.version;
        Navigation.FindPath(ground, wanted, path, areaMask);
        next = 1;
        return path.state != PathState.None;
    }

    /// <summary>A path from where it stands, without walking it.</summary>
    public bool CalculatePath(Vector3 point, NavigationPath into)
    {
        into.Clear();
        return Locate(complain: true) && Navigation.FindPath(ground, point, into, areaMask) != PathState.None;
    }

    /// <summary>Forgets the destination.</summary>
    public void ResetPath()
    {
        path.Clear();
        hasWish = false;
        velocity = default;
    }

    /// <summary>The length of the way that is left; 0 without a path.</summary>
    public float remainingDistance
    {
        get
        {
            float sum = 0;
            Vector3 from = ground;
            for (int i = next; i < path.points.Count; i++)
            {
                sum += Vector3.Distance(from, path.points[i]);
                from = path.points[i];
            }
            return sum;
        }
    }

    /// <summary>Moves it as far as the ground goes, sliding along the border.</summary>
    public void Move(Vector3 way)
    {
        if (!Locate(complain: true)) return;
        Vector3 to = ground + way;
        WalkMesh mesh = Navigation.mesh;
        if (!mesh.Walk(ref place, ref ground, to, areaMask))
        {
            mesh.Walk(ref place, ref ground, new Vector3(to.x, 0, ground.z), areaMask);
            mesh.Walk(ref place, ref ground, new Vector3(ground.x, 0, to.z), areaMask);
        }
        Place();
    }

    /// <summary>Puts it to the mesh near a point; its path is forgotten.</summary>
    public bool JumpTo(Vector3 point)
    {
        int there = Navigation.mesh.Nearest(point, Navigation.Reach, areaMask, out Vector3 found);
        if (there < 0) return false;
        ResetPath();
        (place, ground) = (there, found);
        Place();
        return true;
    }

    void Place() => transform.position = last = ground + Vector3.up * baseOffset;

    /// <summary>Finds its place again after the mesh was built anew or code moved the object.</summary>
    bool Locate(bool complain)
    {
        if (place >= 0 && version == Navigation.version && transform.position == last) return true;
        Vector3 feet = transform.position - Vector3.up * baseOffset;
        // A push sideways walks over the ground; only a leap looks for new ground.
        if (place >= 0 && version == Navigation.version && (feet - ground).sqrMagnitude < 1) Navigation.mesh.Walk(ref place, ref ground, feet, areaMask);
        else place = Navigation.mesh.Nearest(feet, Navigation.Reach, areaMask, out ground);
        if (place < 0)
        {
            if (complain && !complained) Log.Warning("The agent '" + name + "' stands on no walkable ground, so it does not walk; build the surface first or put the agent within 2 units of it", this);
            complained |= complain;
            return false;
        }
        if (version != Navigation.version)
        {
            version = Navigation.version;
            if (hasWish) FindPath();
        }
        last = transform.position;
        return true;
    }

    internal void Step()
    {
        velocity = default;
        if (!Locate(complain: false)) return;
        float left = speed * Clock.deltaTime;
        if (left > 0 && hasPath && !isStopped)
        {
            Vector3 start = ground;
            bool isStuck = false;
            left = MathF.Min(left, remainingDistance - stoppingDistance);
            while (left > 0 && hasPath)
            {
                Vector3 way = path.points[next] - ground;
                way.y = 0;
                float far = way.magnitude;
                Vector3 to = far <= left ? path.points[next] : ground + way * (left / far);
                bool arrived = Navigation.mesh.Walk(ref place, ref ground, to, areaMask);
                if (far <= left || !arrived) next++;
                isStuck = !arrived;
                left -= far;
            }
            // Somebody has pushed it off its way, and a border lies between it and the end.
            if (isStuck && !hasPath && Vector3.Distance(ground, path.points[^1]) > MathF.Max(stoppingDistance, Near)) FindPath();
            velocity = (ground - start) / Clock.deltaTime;
            Turn(ground - start);
            if (remainingDistance <= stoppingDistance + 0.001f) next = path.points.Count;
        }
        if (transform.position != ground + Vector3.up * baseOffset) Place();
    }

    void Turn(Vector3 way)
    {
        way.y = 0;
        if (way.sqrMagnitude > 1e-10f)
            transform.rotation = Rotation.RotateTowards(transform.rotation, Rotation.LookRotation(way), angularSpeed * Clock.deltaTime);
    }

    /// <summary>Two that stand in each other both give way.</summary>
    internal static void PushApart(List<NavigationAgent> all)
    {
        for (int i = 0; i < all.Count; i++)
            for (int k = i + 1; k < all.Count; k++)
            {
                NavigationAgent a = all[i], b = all[k];
                float room = a.radius + b.radius;
                Vector3 way = b.ground - a.ground;
                if (MathF.Abs(way.x) >= room || MathF.Abs(way.z) >= room || MathF.Abs(way.y) >= room * 2 || a.place < 0 || b.place < 0) continue;
                way.y = 0;
                float far = way.magnitude;
                if (far >= room) continue;
                way = far > 0.001f ? way / far : Vector3.right;
                a.Move(way * ((far - room) / 2));
                b.Move(way * ((room - far) / 2));
            }
    }

    public override void OnEnable()
    {
        Navigation.agents.Add(this);
        held = GetComponent<Body>();
        if (held != null)
        {
            heldGravity = held.useGravity;
            held.useGravity = false;
        }
        place = -1;
        if (Locate(complain: false)) Place();
    }

    public override void OnDisable()
    {
        Navigation.agents.Remove(this);
        if (held != null) held.useGravity = heldGravity;
        ResetPath();
        place = -1;
    }
}
