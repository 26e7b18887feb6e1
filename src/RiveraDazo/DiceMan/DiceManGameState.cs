/*
 * Gates the match: winner checks, aiming and letting men out need Playing.
 */
namespace DiceMan;

public enum DiceManGameState { Null, Playing, Win, Fail, Pause }
