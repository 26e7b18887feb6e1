using Point = System.Numerics.Vector3;

namespace Engine;

/// <summary>
/// A rope in the <see cref="RopeSpace"/> above it. It is laid along a line as it first wakes, and from then on only its ties
/// move with objects. A <see cref="MeshRenderer"/> beside it shows it as a round tube.
/// </summary>
public sealed class RopeBody : Component
{
    /// <summary>The line it is first laid along, as its object sees it.</summary>
    public List<Vector3> line = [Vector3.zero, Vector3.down];

    /// <summary>How thick it is, from its middle.</summary>
    public float radius = 0.05f;

    /// <summary>How far apart its particles are at first. Their number stays the same, so one that shall become longer begins with less.</summary>
    public float spacing = 0.04f;

    public float mass = 0.2f;

    /// <summary>Lies on other ropes and on colliders. Off: it passes through them.</summary>
    public bool touches = true;

    public List<RopeTie> ties = new();

    /// <summary>Multiplies its length.</summary>
    public float stretching = 1;

    /// <summary>Once in every frame, when it stands as it will be drawn.</summary>
    public event Action<RopeBody> shown;

    [Stored("restLength")] float _restLength = -1;
    RopeTube tube;
    internal Strand strand;

    /// <summary>What it belongs to; without one it stands still.</summary>
    public RopeSpace space { get; private set; }

    /// <summary>How long it is when nothing pulls, down to 0. It may be written in every frame.</summary>
    public float restLength { get => _restLength; set => _restLength = MathF.Max(0, value); }

    public int particleCount => strand?.count ?? 0;

    /// <summary>Where its particles are, as its space sees them, from its beginning to its end.</summary>
    public Vector3[] places { get => Read(strand.places); set => Write(value, strand.places); }

    public Vector3[] velocities { get => Read(strand.speeds); set => Write(value, strand.speeds); }

    static Vector3[] Read(Point[] from) => Array.ConvertAll(from, static p => (Vector3)p);

    static void Write(Vector3[] from, Point[] into)
    {
        if (from.Length < into.Length) throw new ArgumentException("The rope has " + into.Length + " particles, but there are " + from.Length + " values", nameof(from));
        for (int i = 0; i < into.Length; i++) into[i] = from[i];
    }

    /// <summary>A particle's place in the world.</summary>
    public Vector3 PlaceOf(int particle) => FromSpace.MultiplyPoint3x4(strand.places[particle]);

    /// <summary>The point after a share of its length, in the world.</summary>
    public Vector3 PointAt(float share)
    {
        float at = Math.Clamp(share, 0, 1) * (particleCount - 1);
        int first = Math.Min((int)at, particleCount - 2);
        return Vector3.Lerp(PlaceOf(first), PlaceOf(first + 1), at - first);
    }

    internal Matrix FromSpace => space == null ? Matrix.identity : space.transform.localToWorld;

    public override void OnEnable()
    {
        Enter();
        if (strand is null) Lay();
        foreach (RopeTie tie in ties) (tie.rope, tie.isMeasured) = (this, false);
        foreach (RopeTie tie in ties) tie.Measure();
    }

    public override void OnDisable() => Leave();

    public override void OnTransformParentChanged()
    {
        if (!live || GetComponentInParent<RopeSpace>() == space) return;
        Matrix before = FromSpace;
        Leave();
        Enter();
        Matrix move = FromSpace.inverse * before;
        for (int i = 0; i < strand.count; i++) strand.places[i] = move.MultiplyPoint3x4(strand.places[i]);
    }

    void Enter()
    {
        space = GetComponentInParent<RopeSpace>();
        if (space != null) space.ropes.Add(this);
    }

    void Leave()
    {
        if (space != null) space.ropes.Remove(this);
        space = null;
    }

    /// <summary>Puts it back into its first shape, where its object is now. Its length stays as it is written.</summary>
    public void Lay() => Lay(line.ConvertAll(transform.TransformPoint), isNew: strand is null);

    /// <summary>Makes it anew along a line in the world, as long as that is.</summary>
    public void Lay(IReadOnlyList<Vector3> along)
    {
        _restLength = -1;
        Lay(along, isNew: true);
    }

    void Lay(IReadOnlyList<Vector3> along, bool isNew)
    {
        Matrix toSpace = FromSpace.inverse;
        Vector3[] way = along.Select(toSpace.MultiplyPoint3x4).ToArray();
        float length = 0;
        for (int i = 1; i < way.Length; i++) length += Vector3.Distance(way[i - 1], way[i]);
        if (_restLength < 0) _restLength = length;
        if (isNew) strand = new Strand(Math.Max(3, (int)MathF.Ceiling(length / spacing) + 1));
        int corner = 1;
        float passed = 0, link = length / (strand.count - 1);
        for (int i = 0; i < strand.count; i++)
        {
            float side;
            while (passed + (side = Vector3.Distance(way[corner - 1], way[corner])) < i * link && corner < way.Length - 1)
            {
                passed += side;
                corner++;
            }
            strand.places[i] = Vector3.Lerp(way[corner - 1], way[corner], side > 0 ? (i * link - passed) / side : 0);
            strand.speeds[i] = default;
        }
    }

    internal void Show()
    {
        if (GetComponent<MeshRenderer>() is { } renderer) (tube ??= new RopeTube()).Show(this, renderer);
        shown?.Invoke(this);
    }
}
