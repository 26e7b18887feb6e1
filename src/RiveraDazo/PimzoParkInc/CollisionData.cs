namespace PimzoParkInc;

/// <summary>One swing of what was hit.</summary>
[Serializable]
public class CollisionData
{
    public Ease easeFunction;
    public float duration;

    /// <summary>Degrees.</summary>
    public float offset;
}
