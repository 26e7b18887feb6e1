/*
 * The languages that ResourceLoad.CurLang takes; None, the default, gives an empty file mark.
 */
namespace ZizedOzoziru.QoppCore;

public enum LanguageType { None, Zh_cn, En }
