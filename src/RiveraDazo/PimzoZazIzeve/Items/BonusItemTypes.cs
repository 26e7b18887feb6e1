/*
 * Names the kinds that BonusItem compares in pairs to choose a joint effect.
 */
namespace ZAZIzeves.Scripts.Items;

public enum BonusItemTypes { Rocket, Bomb, Pinwheel, None }
