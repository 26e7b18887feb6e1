namespace BasketBallMachine;

/// <summary>Where the finger that holds a ball may be.</summary>
public struct BallPosChange
{
    public Vector3 min, max;
}
