namespace PimzoParkingMaster;

/// <summary>Says which car and line a start marker belongs to.</summary>
public class PositionMarker : Component
{
    public Transform thisCar;
    public LineRenderer thisLineRenderer;
}
