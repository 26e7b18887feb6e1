namespace Engine;

/// <summary>Follows a spline. What derives from this is built along it, and anew whenever the spline is.</summary>
public class SplineUser : Component
{
    /// <summary>Metres. A longer line is a slip in one of its numbers, and what is built along it would fill the memory.</summary>
    const float Longest = 10000;

    /// <summary>The one on the same object, unless another is named. Set it before this is enabled.</summary>
    public Spline spline;

    public override void OnEnable()
    {
        if (spline == null) spline = GetComponent<Spline>();
        if (spline == null) return;
        spline.changed += Build;
        Build();
    }

    public override void OnDisable()
    {
        if (!ReferenceEquals(spline, null)) spline.changed -= Build;
    }

    void Build()
    {
        if (spline.length <= Longest) Rebuild();
        else Log.Error($"Nothing is built along '{spline.name}': it is {spline.length} m long");
    }

    public virtual void Rebuild() { }

    /// <summary>Places along the spline in this object's space, evenly apart and at most so far. A closed one ends where it begins.</summary>
    protected Vector3[] Walk(float spacing)
    {
        if (spline.points.Count == 0) return [];
        int steps = Math.Max(1, (int)MathF.Ceiling(spline.length / MathF.Max(spacing, 0.01f)));
        var places = new Vector3[steps + 1];
        for (int i = 0; i <= steps; i++) places[i] = transform.InverseTransformPoint(spline.PositionAt(i / (float)steps));
        return places;
    }
}
