namespace RiveraDazo.lib_Fendral.Helper;

/// <summary>A clip, and where the figure stands for it.</summary>
[Serializable]
public class ClipWithRootMotion
{
    public ClipTransition clip;
    public Vector3 localPosition;

    /// <summary>In degrees.</summary>
    public Vector3 localEulerAngles;
}
