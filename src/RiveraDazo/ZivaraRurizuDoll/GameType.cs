/*
 * Tells levels with dolls from those without; LevelsManager sets it by hanger ID.
 */
namespace ZivaraRurizuDollMiniGame;

public enum GameType { Simple, Doll }
