namespace Ostrel.Battle;

/// <summary>A part that reaches from the caster to the target.</summary>
[ScriptSlots, Serializable]
public class FlyEffectNode : EffectNode
{
    public enum RangeType { Point, Row, Team, Center }
    public enum StretchMode { Stretch_Default, Stretch_XYZ, Stretch_XZ, Stretch_XY, Stretch_X, Stretch_Y, Stretch_Z, Stretch_None }

    public RangeType CreatePoint;

    /// <summary>Every target gets it, and not the first alone.</summary>
    public bool NeedClone = true;

    /// <summary>Flies backwards: its authored end lies at the caster.</summary>
    public bool flipFlying;

    /// <summary>Both ends are as high as the middle of the stage.</summary>
    public bool forceGround;
    public StretchMode stretch = StretchMode.Stretch_Z;

    /// <summary>Where it was drawn from and to, in the template.</summary>
    public Vector3 sourcePoint, destPoint = new(0, 0, 5);

    /// <summary>Starts at this bone of the caster and stays there.</summary>
    public string StartBone;

    /// <summary>Stays level, whatever the heights of the two.</summary>
    public bool overrideY;

    /// <summary>Turned by <see cref="MirrorFix"/> for casters of the lower side.</summary>
    public Transform FixTarget;
    public Vector3 MirrorFix;
    public bool PreviewTrack;

    /// <summary>The authored place in the template.</summary>
    [NotStored] public Vector3 oriPos;
    [NotStored] public Rotation oriQuat;
    [NotStored] public Vector3 oriScale;
    [NotStored] public Matrix oriWorld2LocalMat;

    public void FixMirrorModle() { if (FixTarget != null) FixTarget.localRotation = Rotation.Euler(MirrorFix); }
}
