namespace LaserBeam3D;

/// <summary>Something that reaches people within it.</summary>
public abstract class LaserBeam3DHazard : Component
{
    const string Villain = "tag1", Hostage = "tag2";

    /// <summary>Kills whoever this collider belongs to, at the point of it that is nearest.</summary>
    /// <param name="sinks">A hostage sinks into it.</param>
    protected void Kill(Collider2D other, bool sinks)
    {
        Vector3 point = other.bounds.ClosestPoint(transform.position);
        if (other.tag == Villain) other.GetComponent<LaserBeam3DEnemy>().Dead(point);
        else if (other.tag == Hostage && !LaserBeam3DGameManager.Ins.m_IsGameEnd) other.GetComponent<LaserBeam3DHostage>().Dead(point, sinks);
    }

    protected static bool IsPerson(Collider2D other) => other.tag is Villain or Hostage;
}
