/// <summary>A bone that turns towards something.</summary>
[Serializable]
public class HeroBoneData
{
    public Transform bone;

    /// <summary>The bone's axis that looks ahead.</summary>
    public RotationAxis forwardAxis;

    /// <summary>Degrees that are added to the turn.</summary>
    public float offsetAngle;

    // Kept: nothing reads it.
    public RotationAxis rightAxis;

    /// <summary>Degrees of a fixed roll about the axis that looks ahead.</summary>
    public float offsetUpAngle;

    /// <summary>The present turn, which follows the wanted one softly.</summary>
    [NotStored] public float lastAngle;
}
