namespace DriftPark;

/// <summary>A ramp.</summary>
public class DriftParkTiaoban : Component
{
    /// <summary>By how much it lifts a car in each physics step.</summary>
    public float TiaobanUPH = 0.3f;
}
