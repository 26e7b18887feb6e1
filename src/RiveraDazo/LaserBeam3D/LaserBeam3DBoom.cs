namespace LaserBeam3D;

/// <summary>How far a bomb reaches.</summary>
public class LaserBeam3DBoom : LaserBeam3DHazard
{
    /// <summary>The bomb is going off.</summary>
    [NotStored] public bool IsBoom;

    public override void OnTriggerStay2D(Collider2D other)
    {
        if (IsBoom && !LaserBeam3DGameManager.Ins.m_IsGameEnd) Kill(other, sinks: false);
    }
}
