namespace DriftPark;

public enum ECarType
{
    /// <summary>From one point to another.</summary>
    Straight,
    /// <summary>Round a middle, like the next one.</summary>
    Turn,
    Drift,
}
