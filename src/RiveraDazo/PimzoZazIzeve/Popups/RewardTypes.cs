/*
 * The kinds of reward by which RewardPopup picks an icon.
 */
namespace ZAZIzeves.Scripts.Popups;

public enum RewardTypes { Life, Coins, Moves, Rocket, Bomb, Pinwheel, Hammer, Yoyo, Kettlebell, Dice }
