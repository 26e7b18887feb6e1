/*
 * Sorts what a square pays; the order indexes DiceRewardTip.array_tips.
 */
namespace RuduvOdururoEnter;

public enum DiceRewardType { Diamond, Gold, Hammer }
