/*
 * Lists the ids under which UIMgr registers and shows tips.
 */
namespace RunAndShootEnter;

public enum UITipId { None, ForceGuideTip, MapLevelTip, AwardTip }
