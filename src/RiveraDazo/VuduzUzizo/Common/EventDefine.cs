/*
 * Holds the names under which events are sent and heard, so that both sides use one spelling. Each
 * value repeats the name of its field, which keeps the values distinct; a new event needs a text
 * that no other field has.
 */
namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>What panels, puzzles and the game tell each other through the <see cref="EventManager"/>.</summary>
public static class EventDefine
{
    /// <summary>
    /// These are static fields, not constants, so they cannot serve as case labels, attribute
    /// arguments or default values of parameters.
    /// </summary>
    public static string RES_LOADED = "RES_LOADED";
    public static string START_GAME = "START_GAME";
    public static string START_LEVEL = "START_LEVEL";
    public static string LEVELLOAD = "LEVELLOAD";
    public static string LEVEL_PASSED = "LEVEL_PASSED";
    public static string CANCEL_LEVEL = "CANCEL_LEVEL";
    public static string START_NEXT_LEVEL = "START_NEXT_LEVEL";
    public static string OPEN_RESULT_PANEL = "OPEN_RESULT_PANEL";
    public static string UPDATE_TITLE = "UPDATE_TITLE";
    public static string ONTARGET = "ONTARGET";
    public static string RESTART_TARGET_MOVE = "RESTART_TARGET_MOVE";
    public static string STARTCONNECT = "STARTCONNECT";
    public static string ONCONNECT = "ONCONNECT";
    public static string ENDCONNECT = "ENDCONNECT";
    public static string OVERCONNECT = "OVERCONNECT";
    public static string EAT_MAINITEM_END = "EAT_MAINITEM_END";
    public static string SHOW_HINT = "SHOW_HINT";
    public static string SHOW_TITLE = "SHOW_TITLE";
    public static string HIDE_TITLE = "HIDE_TITLE";
    public static string CHANGE_MUSIC = "CHANGE_MUSIC";
    public static string CHANGE_SOUND = "CHANGE_SOUND";
    public static string CHANGE_SHAKE = "CHANGE_SHAKE";
    public static string CHANGE_LANGUAGE = "CHANGE_LANGUAGE";
    public static string MONEY_GET = "MONEY_GET";
    public static string TOPBAR_MOVE_END = "TOPBAR_MOVE_END";
    /// <summary>
    /// Partly in small letters, in the value too. Strings compare by case, so refer to the field
    /// instead of typing the text.
    /// </summary>
    public static string HIDE_Hint = "HIDE_Hint";
}
