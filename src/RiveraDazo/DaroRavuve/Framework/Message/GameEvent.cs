namespace vuskDaroRavuve.Scripts.Framework.Tools.Message;

/// <summary>The names of all messages, and what each brings.</summary>
public static class GameEvent
{
    public const string __PLATFORM_LOGIN_SUCCESS = "__PlatformLoginSuccess";

    /// <summary>The StepCtrl whose race begins.</summary>
    public static string STEP_GAME_START = "step_game_start";

    /// <summary>The StepCtrl whose field stands.</summary>
    public static string STEP_GAME_INIT = "step_game_init";
    public static string STEP_GAME_END = "step_game_end";

    /// <summary>The cutter goes down; sent for each crop, too.</summary>
    public static string PLAYER_START_HARVEST = "player_start_harvest";
    public static string PLAYER_END_HARVEST = "player_end_harvest";

    /// <summary>An int: what the crops cut so far are worth.</summary>
    public static string PLAYER_CROP_CHANGED = "player_crop_changed";

    /// <summary>A float: seconds.</summary>
    public static string CROP_ADD_TIME = "crop_add_time";

    /// <summary>A text, one of AnalyticsEventType.</summary>
    public static string ANALYTICS_EVENT = "analytics_event";
    public static string GOLD_REFRESH = "gold_refresh";

    /// <summary>A bool: whether to show the gold.</summary>
    public static string GOLD_UI_SHOW_CTRL = "gold_ui_show_ctrl";
    public static string GAME_PAUSE = "game_pause";
    public static string GAME_RESUME = "game_resume";
    public static string GAME_RESTART = "game_restart";
    public static string GAME_GO_HOME = "game_go_home";

    /// <summary>An int amount, a Transform for the coins, the Vector3 where they start, a float for how far they scatter, and the Action at the end.</summary>
    public static string GOLD_ADD_ANIM = "gold_add_anim";

    /// <summary>A text.</summary>
    public static string SHOW_TIP = "SHOW_TIP";

    /// <summary>A text.</summary>
    public const string SHOW_TIP2 = "SHOW_TIP2";
}
