/*
 * Tells the kinds of target apart; Role is the default, 0.
 */
namespace ZizedOzoziru.QoppGame;

public enum TargetType { Role, Barrel, Rock, Dec }
