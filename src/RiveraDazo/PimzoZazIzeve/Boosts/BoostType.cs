/*
 * Names the boosts; the names as text are also the preference keys of their counts, so a renamed
 * one loses its saved count.
 */
namespace ZAZIzeves.Scripts.Boosts;

public enum BoostType { Rocket, Bomb, Pinwheel, Hammer, Torpedo, Pot, Random, None }
