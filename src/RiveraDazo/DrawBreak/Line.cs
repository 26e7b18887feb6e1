namespace DrawBreak;

/// <summary>One stroke.</summary>
public class Line : Component
{
    /// <summary>Its points, in the order in which they were drawn.</summary>
    public List<Vector3> posList = new();

    /// <summary>From an axle point to where the stroke passes it.</summary>
    public List<(Vector3 axle, Vector3 point)> axisList = new();
    public LineRenderer line;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.name == "Axis") Log.Info("Axis");
    }
}
