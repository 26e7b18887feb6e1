/// <summary>One fish of a tank.</summary>
public class flock : Component
{
    const float Cruise = 2, Hurry = 4;

    public float speed = Cruise, rotationsSpeed = 1, neighbourDistance = 3;

    /// <summary>Kept; nothing reads these.</summary>
    public float eyeRadius = 2;
    public Vector3 averageHeading, averagePosition;

    public globalFlock globalObj;

    public override void Update()
    {
        if (globalObj == null) return;
        Vector3 home = globalObj.transform.position - transform.position, heading = transform.forward;
        // Set anew in each frame, so a speed given from elsewhere does not last.
        speed = Cruise;
        // Inside the tank the fish keeps its own direction; from tankSize on it heads for the
        // middle at double speed.
        if (home.magnitude >= globalObj.tankSize) (heading, speed) = (home, Hurry);
        // Each frame covers only part of the turn, so the fish comes back in an arc.
        transform.rotation = Rotation.Slerp(transform.rotation, Rotation.LookRotation(heading.normalized), Clock.deltaTime * rotationsSpeed);
        transform.position += transform.forward * (Clock.deltaTime * speed);
    }
}
