/*
 * Kinds of vibration, which SettingsMgr.Vibrate turns into presets; only Continuous is spaced out.
 */
namespace StackLadderEnter;

public enum VibrateType { None, Little, Medium, Heavy, GetCoin, Continuous }
