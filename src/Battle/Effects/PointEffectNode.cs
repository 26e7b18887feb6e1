namespace Ostrel.Battle;

/// <summary>A part that stands at one place.</summary>
[ScriptSlots, Serializable]
public class PointEffectNode : EffectNode
{
    public enum RangeType { Point, Row, Team, Center }

    public RangeType CreatePoint;

    /// <summary>Stands as high as the middle of the stage.</summary>
    public bool forceGround;

    /// <summary>Turned by half a turn when the caster is the one further away.</summary>
    public bool flipBySide;

    /// <summary>The authored place in the template; kept for parts that are turned by side.</summary>
    [NotStored] public Vector3 oriPos;
    [NotStored] public Rotation oriQuat;
    [NotStored] public Vector3 oriScale;
}
