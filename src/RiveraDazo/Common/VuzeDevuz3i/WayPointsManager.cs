namespace VuzeDevuz3i;

/// <summary>The middle of a road, for scripts.</summary>
public class WayPointsManager : Component
{
    public GameObject road;
    public List<Vector3> wayPoints = new();

    /// <summary>For scripts to fill.</summary>
    public List<Vector3> linePoints = new();

    public override void Awake() => wayPoints = Road.Points(road);
}
