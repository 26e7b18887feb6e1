namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.YebAnalysis;

/// <summary>Where reports go.</summary>
public static class YebDataGAApi
{
    public static string URL => Settings.Get("app_report_server") ?? "";

    /// <summary>The address for reports. (The name is fixed.)</summary>
    public static string REPROT => URL + "/api/report/log";
}
