namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>How a rope lies: an entry for each of its particles, as the solver sees them.</summary>
[Serializable]
public class ActorState
{
    public List<Vector3> positions = new(), velocities = new();

    /// <summary>Empty for ropes whose particles have no direction, as all are here.</summary>
    public List<Rotation> orientations = new();
    public List<Vector3> angularVelocities = new();
}
