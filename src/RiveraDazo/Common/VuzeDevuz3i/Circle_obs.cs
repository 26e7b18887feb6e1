namespace VuzeDevuz3i;

/// <summary>An obstacle that goes round on a closed road.</summary>
public class Circle_obs : Component
{
    const float Arrived = 0.00001f;

    public GameObject road, cubeObs;
    public List<Vector3> waypoints = new();

    /// <summary>Metres a second; below 0 it goes backwards.</summary>
    public float speed = 1;

    /// <summary>Where it is going.</summary>
    public int pointIndex;

    public override void Awake()
    {
        waypoints = Road.Points(road);
        cubeObs.transform.position = waypoints[0];
        pointIndex = speed < 0 ? waypoints.Count - 1 : 0;
    }

    public override void Update()
    {
        if (speed > 0)
        {
            if (pointIndex == waypoints.Count) pointIndex = 0;
            if (Walk(speed)) pointIndex++;
            return;
        }
        // Kept: backwards it leaves out the first point.
        if (pointIndex == 0) pointIndex = waypoints.Count - 1;
        if (pointIndex >= 1 && Walk(-speed)) pointIndex--;
    }

    bool Walk(float speed)
    {
        Transform cube = cubeObs.transform;
        Vector3 target = waypoints[pointIndex];
        cube.position = Vector3.MoveTowards(cube.position, target, speed * Clock.deltaTime);
        cube.LookAt(target);
        return Vector3.Distance(cube.position, target) < Arrived;
    }
}
