namespace Ostrel.Battle;

/// <summary>How dark the stage is, and becomes.</summary>
[ScriptSlots]
public class DimPlaneInfo
{
    /// <summary>Of the running fade.</summary>
    public float costTime;
    public float duration = 0.2f;
    public float deltaTime = 0.016666668f;
    public float targetAlpha;

    /// <summary>Where the running fade began.</summary>
    public float orgAlpha;
    public RunningTask animationCoroutine;

    /// <summary>Whether the stage is dark, or becomes so.</summary>
    public bool bEnabled;

    /// <summary>None until the plane is first used.</summary>
    public DimPlaneConfig dimPlaneConfig;
}
