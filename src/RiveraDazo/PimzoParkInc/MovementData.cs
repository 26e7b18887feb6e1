namespace PimzoParkInc;

/// <summary>One step of an obstacle that moves.</summary>
[Serializable]
public class MovementData
{
    public Ease easeFunction;
    public float duration;

    /// <summary>Where its part goes, as its parent sees it.</summary>
    public Vector3 position;

    /// <summary>Whether it blocks the way there.</summary>
    public bool isInteractable;
}
