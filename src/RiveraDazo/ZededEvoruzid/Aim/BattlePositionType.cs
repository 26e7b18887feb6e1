/*
 * Carried by BattleCameraActionItem, where an unset one reads RelativeTarget.
 */
namespace ZizedOzoziru.QoppGame;

public enum BattlePositionType { RelativeTarget, RelativeWorld }
