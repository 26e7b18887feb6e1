using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.YebAnalysis;

/// <summary>Takes the app's events and reports nothing.</summary>
public class SCAnalysis : AnalysisSDK
{
    // What follows the app's name in the names of its events.
    public const string LevelStart = "_LevelStart";
    public const string DedupLevelStart = "_DedupLevelStart";
    public const string LevelPass = "_LevelPass";
    public const string DedupLevelPass = "_DedupLevelPass";
    public const string LevelPassTime = "_LevelPassTime";
    public const string LevelLose = "_LevelLose";
    public const string DedupLevelLose = "_DedupLevelLose";
    public const string GameOverUIShow = "_GameOverUIShow";
    public const string Replay = "_Replay";
    public const string DedupReplay = "_DedupReplay";

    public string appName = "";
}
