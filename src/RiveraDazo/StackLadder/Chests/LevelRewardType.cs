/*
 * Tells ChestItemView.OpenChest what a chest held; only Gold pays coins.
 */
namespace StackLadderEnter;

public enum LevelRewardType { Gold, Skin }
