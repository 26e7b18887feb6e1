namespace Engine;

/// <summary>
/// Lets code move the upright capsule of its object: it slides along solid things and climbs low steps. The object may grow
/// and shrink at any time. Its body is kinematic, so triggers feel it.
/// </summary>
[Requires(typeof(CapsuleCollider), typeof(Body))]
public sealed class CharacterController : Component
{
    /// <summary>The height of the steps that it climbs, in metres, however large it is itself.</summary>
    public float stepHeight = 0.3f;

    /// <summary>The steepest ground that it stands on and walks up, in degrees.</summary>
    public float slopeLimit = 45;

    /// <summary>Whether it stood on something after the last move.</summary>
    public bool isGrounded { get; private set; }

    readonly List<SolidPiece> around = new();
    readonly List<RayHit> touched = new();
    Solid shape;
    float steepest;

    /// <summary>It keeps this far from everything, so that it neither sticks nor scrapes.</summary>
    float room;

    public override void Awake() => GetComponent<Body>().isKinematic = true;

    /// <summary>Moves as far that way as there is room, in metres of the world. Gravity is up to the caller.</summary>
    public void Move(Vector3 way)
    {
        ColliderEntry own = GetComponent<CapsuleCollider>().entry;
        if (!own.live)
        {
            transform.position += way;
            return;
        }
        own.world.Refresh();
        shape = own.solids[0];
        Vector3 start = shape.center;
        room = 0.004f + 0.01f * shape.radius;
        steepest = MathF.Cos(slopeLimit * Maths.ToRadians);
        touched.Clear();
        Free(own);
        Look(own, way);
        Slide(way);
        isGrounded = Meets(shape, Vector3.down, 2 * room, out Found ground) && Carries(ground);
        transform.position += shape.center - start;
        foreach (RayHit hit in touched.ToArray())
            if (!destroyed && !hit.collider.destroyed) gameObject.Send(Callback.OnCharacterTouch, hit, static (c, h) => c.OnCharacterTouch(h), disabledToo: true);
    }

    float feet => shape.bounds.min.y;

    void Look(ColliderEntry own, Vector3 way)
    {
        Bounds box = shape.bounds;
        box.Encapsulate(new Bounds(box.center + way, box.size));
        box.extents += Vector3.one * (stepHeight + 2 * room);
        own.world.FindObstacles(own, box, around);
    }

    /// <summary>Leaves what it has grown into, or what has moved into it, by the shortest way.</summary>
    void Free(ColliderEntry own)
    {
        for (int round = 0; round < 8; round++)
        {
            Look(own, default);
            float deepest = 0;
            Vector3 wayOut = default;
            foreach (SolidPiece one in around)
                if (Solid.Depth(shape, one.solid, out Vector3 way) is var depth && depth > deepest) (deepest, wayOut) = (depth, way);
            if (deepest == 0) return;
            shape.center += wayOut * (deepest + room);
        }
    }

    void Slide(Vector3 way)
    {
        Vector3 before = default;
        for (int turn = 0; turn < 6 && way.sqrMagnitude > 1e-10f; turn++)
        {
            float length = way.magnitude;
            if (!Meets(shape, way / length, length, out Found hit))
            {
                shape.center += way;
                return;
            }
            shape.center += way * (hit.distance / length);
            way *= 1 - hit.distance / length;
            Touch(hit);

            Vector3 normal = hit.normal;
            if (Carries(hit))
            {
                // Ground holds: nobody slides down where he can walk up.
                if (way.y < 0) way.y = 0;
            }
            else
            {
                if (Climb(ref way)) continue;
                // What is too steep or too high lifts nobody.
                if (normal.y > 0 && way.y >= 0) normal = new Vector3(normal.x, 0, normal.z).normalized;
            }
            if (Vector3.Dot(way, normal) < 0) way -= normal * Vector3.Dot(way, normal);
            // In a corner only the way along both sides is left.
            if (before != default && Vector3.Dot(way, before) < -1e-6f)
            {
                Vector3 along = Vector3.Cross(before, normal).normalized;
                way = along * Vector3.Dot(way, along);
            }
            before = normal;
        }
    }

    void Touch(in Found hit)
    {
        foreach (RayHit known in touched)
            if (known.collider == hit.entry.part) return;
        touched.Add(new RayHit(hit));
    }

    /// <summary>Whether it can stand there: on a slope, or on the edge of a step that is low enough.</summary>
    bool Carries(in Found hit) => hit.normal.y >= steepest && (hit.point.y - feet <= stepHeight || Vector3.Dot(Top(hit), hit.normal) > 0.98f);

    /// <summary>The normal of the ground just behind the point: at an edge the way to the capsule tells nothing.</summary>
    Vector3 Top(in Found hit)
    {
        if (hit.normal.y > 0.999f) return hit.normal;
        Vector3 from = hit.point - new Vector3(hit.normal.x, 0, hit.normal.z).normalized * room + Vector3.up * (4 * room);
        float nearest = 8 * room;
        Vector3 top = default;
        foreach (SolidPiece one in around)
            if (one.solid.Raycast(from, Vector3.down, nearest, out float distance, out Vector3 normal) == Meeting.Ahead) (nearest, top) = (distance, normal);
        return top;
    }

    /// <summary>Up, on and down again, if it then stands on something that is low enough.</summary>
    bool Climb(ref Vector3 way)
    {
        var ahead = new Vector3(way.x, 0, way.z);
        float length = ahead.magnitude;
        if (length < 1e-5f || stepHeight <= 0) return false;
        ahead /= length;
        float ground = feet;
        Solid tried = shape;
        float rise = Meets(tried, Vector3.up, stepHeight, out Found hit) ? hit.distance : stepHeight;
        tried.center.y += rise;
        float on = Meets(tried, ahead, length, out hit) ? hit.distance : length;
        if (on < length / 10) return false;
        tried.center += ahead * on;
        if (!Meets(tried, Vector3.down, rise, out hit)) return false;
        if (hit.point.y - ground > stepHeight + room || Top(hit).y < steepest) return false;
        tried.center.y -= hit.distance;
        shape = tried;
        way = ahead * (length - on);
        return true;
    }

    bool Meets(Solid moving, Vector3 direction, float length, out Found nearest)
    {
        nearest = default;
        moving.radius += room / 2;
        bool any = false;
        foreach (SolidPiece one in around)
        {
            Meeting meeting = Solid.Sweep(moving, direction, length + room, one.solid, out float distance, out Vector3 point, out Vector3 normal);
            // Wedged in it still gets away, but no deeper.
            if (meeting == Meeting.Inside)
            {
                Solid.Depth(moving, one.solid, out normal);
                point = moving.center - normal * moving.radius;
            }
            float speed = -Vector3.Dot(direction, normal);
            if (meeting == Meeting.None || speed < 1e-4f) continue;
            distance = MathF.Max(0, distance - room / 2 / speed);
            if (distance > length || (any && distance >= nearest.distance)) continue;
            any = true;
            nearest = new Found { entry = one.entry, point = point, normal = normal, distance = distance };
        }
        return any;
    }
}
