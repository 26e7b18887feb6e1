namespace Ostrel.Script;

/// <summary>Graphics quality and other small calls for the scripts' screens.</summary>
[ScriptSlots]
public static class UIInterface
{
    public const string EventerCenterKey = "CsharpEventCenterLevel";

    /// <summary>0 low, 1 middle, 2 high.</summary>
    public static void SetGraphicsActiveTier(int level) => Quality.level = level;
    public static int GetGraphicsActiveTier() => Quality.level;

    /// <summary>Tells everything that draws, now and after the next start.</summary>
    public static void DispatchQualityLevelChanged(int lv)
    {
        EventMgr.Instance.DispatchEvent("QualityLevelChanged", lv);
        Preferences.SetInt(EventerCenterKey, lv);
        Preferences.Save();
    }

    /// <summary>The last level that was told; -1 when none ever was.</summary>
    public static int GetCsharpEventCenterLevel() => Preferences.GetInt(EventerCenterKey, -1);

    /// <summary>The version of a phone's radio; a desktop has none.</summary>
    public static string GetDeviceBaseVersionInfo() => null;
}
