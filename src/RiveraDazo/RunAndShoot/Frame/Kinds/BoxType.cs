/*
 * Tells two boxes apart; LevelUp is 2, and 0 is neither.
 */
namespace RunAndShootEnter;

public enum BoxType { Gold = 1, LevelUp }
