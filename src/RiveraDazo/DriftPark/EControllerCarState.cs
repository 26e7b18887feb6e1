namespace DriftPark;

public enum EControllerCarState
{
    /// <summary>Waits for a finger and shows the straight way.</summary>
    Prepare,
    /// <summary>The finger aims.</summary>
    UseCar,
    /// <summary>The car is on its way.</summary>
    Change,
    /// <summary>Parked; the next one is not ready yet.</summary>
    Over,
}
