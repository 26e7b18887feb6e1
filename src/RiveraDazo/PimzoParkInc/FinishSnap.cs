namespace PimzoParkInc;

/// <summary>How far a car is on its way out, and where it was when that stage began.</summary>
public struct FinishSnap
{
    public FinishStage stage;
    public Vector3 position, euler, finishPosition;
}
