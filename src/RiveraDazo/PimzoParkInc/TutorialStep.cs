namespace PimzoParkInc;

[Serializable]
public class TutorialStep
{
    /// <summary>In the order of the level.</summary>
    public int carId;
    public SwipeDirection direction;
}
