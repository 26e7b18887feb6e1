/*
 * Holds event names as shared strings, so that whoever raises and whoever listens use the same
 * key. Shared beginnings matter: a filtered raise of "ui_options" reaches listeners of both the
 * open and the close event.
 */
namespace RiveraDazo.Kits.Tweening;

/// <summary>The usual names of events.</summary>
public class Events
{
    public static readonly string GAME_STATE_CHANGED = "game_state_changed";
    public static readonly string INPUT_POINTER_DOWN = "input_pointer_down";
    public static readonly string INPUT_POINTER_UP = "input_pointer_up";
    /// <summary>
    /// InputManager stores a Vector2 with it, so read that through GetData; the typed readers would
    /// give their defaults.
    /// </summary>
    public static readonly string INPUT_POINTER_MOVE = "input_pointer_move";
    public static readonly string UI_OPTIONS_OPEN = "ui_options_open";
    public static readonly string UI_OPTIONS_CLOSE = "ui_options_close";
    public static readonly string UI_BUTTON_PAUSE = "ui_button_pause";
    public static readonly string UI_BUTTON_SWITCH_AUDIO = "ui_button_switch_audio";
    public static readonly string UI_BUTTON_SWITCH_HAPTIC = "ui_button_switch_haptic";
    public static readonly string UI_BUTTON_SELECTOR_QUALITY = "ui_button_selector_quality";
}
