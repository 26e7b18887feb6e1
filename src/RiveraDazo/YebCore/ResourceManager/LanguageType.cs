/*
 * Names the player's language, by which Localization picks a text.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>
/// None takes zh_cn, or en_us where that is empty.
/// </summary>
public enum LanguageType { None, zh_cn, en_us, es_es, pt_pt, ja_jp, zh_tw, hi_in }
