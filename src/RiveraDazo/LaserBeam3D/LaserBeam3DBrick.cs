namespace LaserBeam3D;

/// <summary>A platform that goes to and fro.</summary>
public class LaserBeam3DBrick : Component
{
    const float Seconds = 5;

    public bool m_IsHorizontallMove;

    [NotStored] public Transform m_Point01, m_Point02;

    public override void Start()
    {
        (m_Point01, m_Point02) = (transform.GetChild(0), transform.GetChild(1));
        if (!m_IsHorizontallMove) return;
        // The points are its children, and move with it.
        Vector3 far = m_Point02.position;
        transform.position = m_Point01.position;
        transform.TweenPosition(far, Seconds).Loop(-1, true);
    }
}
