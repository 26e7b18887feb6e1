namespace BallSmash;

/// <summary>Under the ball: leaves ink where it touches the tower.</summary>
public class Inq : Component
{
    public GameObject m_prefInq;
}
