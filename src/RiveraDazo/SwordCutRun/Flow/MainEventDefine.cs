namespace SwordCutRun;

/// <summary>What happens in a run, by name.</summary>
public static class MainEventDefine
{
    /// <summary>An item was cut.</summary>
    public const string CHECK_PERFECT_CUT = "checkPerfactCut";

    /// <summary>A whole dragon was cut.</summary>
    public const string SHOW_PERFECT_CUT = "showPerfactCut";

    /// <summary>Whether the first hint is to be seen.</summary>
    public const string GUIDE_STATE_EVENT = "guideStateEvent";
}
