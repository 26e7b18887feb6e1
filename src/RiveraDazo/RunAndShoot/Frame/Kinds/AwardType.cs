/*
 * Gives awards explicit numbers, which don't depend on their order.
 */
namespace RunAndShootEnter;

public enum AwardType { Gold = 1, Power = 5, Trailing = 10, Gun = 50, PlayMode = 100 }
