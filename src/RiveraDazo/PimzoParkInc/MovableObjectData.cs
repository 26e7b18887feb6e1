namespace PimzoParkInc;

/// <summary>One car of a level.</summary>
[Serializable]
public class MovableObjectData
{
    public MovableObject movableObject;

    /// <summary>The cell under the left end of its nose.</summary>
    public DuoInt position;

    /// <summary>Degrees clockwise, in quarters; 0 looks at row 0.</summary>
    public int angle;
}
