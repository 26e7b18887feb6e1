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

    /// <summary>Filled by the battle, which stands on this assembly: its types come from there, so it is there before it is asked.</summary>
    public static IBattleCalls battle;

    /// <summary>Takes away the skill names that a battle shows.</summary>
    public static void ClearAllSkillInfoCacheInf(Component battlePlayer) => battle?.ClearSkillInfo(battlePlayer);

    /// <summary>Lets an effect follow one actor.</summary>
    public static void CallEffectConfigTweak(Component skillEffectConfig, Component node) => battle?.FollowActor(skillEffectConfig, node);

    /// <summary>The version of a phone's radio; a desktop has none.</summary>
    public static string GetDeviceBaseVersionInfo() => null;
}
