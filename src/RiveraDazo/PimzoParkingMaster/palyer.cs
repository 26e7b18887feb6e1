/*
 * Turns touches into a line while the finger is down. Touching a marker chooses its car and line
 * and begins afresh; touching the ground then adds points. Both paths share lastPos, from which
 * the next step is measured.
 */
namespace PimzoParkingMaster;

/// <summary>
/// Draws lines for markers that carry a <see cref="PositionMarker"/>, over whatever lies there. It never drives. (The name is fixed.)
/// </summary>
public class palyer : Component
{
    const float Lift = 0.15f;

    public Camera cam;
    public float startWidth = 0.24f, endWidth = 0.24f, threshold = 0.12f, mindistance = 0.1f;
    public List<Vector3> linePoints = new(), carpos = new();
    public Transform mycar;
    public LineRenderer lineRenderer1;

    /// <summary>
    /// Each car's pose when it was first chosen.
    /// </summary>
    readonly Dictionary<Transform, (Vector3 position, Rotation rotation)> starts = new();
    Vector3 lastPos;

    public override void LateUpdate()
    {
        if (!Input.GetMouseButton(0) || !Physics.Raycast(cam.ScreenPointToRay(Input.mousePosition), out RayHit hit)) return;
        if (hit.collider.tag == "Car1Pos" && hit.collider.GetComponent<PositionMarker>().Exists(out PositionMarker marker)) Choose(marker);
        else if (hit.collider.tag == "Ground" && mycar != null) Extend(hit.point + Vector3.up * Lift);
    }

    void Choose(PositionMarker marker)
    {
        if (mycar != marker.thisCar) Log.Info(marker.name + "::" + marker.thisCar.name);
        (mycar, lineRenderer1) = (marker.thisCar, marker.thisLineRenderer);
        // TryAdd succeeds only the first time, and stores the pose. Later it fails, and the car
        // goes back to the stored one.
        if (!starts.TryAdd(mycar, (mycar.position, mycar.rotation))) mycar.SetPose(starts[mycar].position, starts[mycar].rotation);
        lastPos = mycar.position;
        carpos.Clear();
        linePoints.Clear();
        // The start stands in twice, so the line has two points before the finger has moved.
        linePoints.AddRange([lastPos, lastPos]);
        ShowLine();
    }

    void Extend(Vector3 point)
    {
        float moved = Vector3.Distance(lastPos, point);
        if (float.IsInfinity(moved) || moved <= threshold) return;
        lastPos = point;
        linePoints.Add(point);
        // With the default values this holds for each point that gets here, as 0.12 is already
        // more than 0.1.
        if (moved > mindistance) carpos.Add(point);
        ShowLine();
    }

    void ShowLine()
    {
        (lineRenderer1.startWidth, lineRenderer1.endWidth) = (startWidth, endWidth);
        lineRenderer1.points.Clear();
        lineRenderer1.points.AddRange(linePoints);
    }
}
