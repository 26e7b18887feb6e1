namespace PimzoParkingMaster;

/// <summary>Something that a crash may push away. It goes back to its place with the car.</summary>
public class Obstacle : Component
{
    public Vector3 starpos;

    public override void Start() => starpos = transform.position;

    /// <summary>Everything in the level, as far as it can be pushed.</summary>
    public static void PutAllBack()
    {
        foreach (Obstacle one in FindObjects<Obstacle>()) one.PutBack();
    }

    void PutBack()
    {
        transform.SetPose(starpos, Rotation.identity);
        if (GetComponent<Body>().Exists(out Body body)) (body.velocity, body.angularVelocity) = (Vector3.zero, Vector3.zero);
    }
}
