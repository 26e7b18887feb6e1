/*
 * Tells the player's side, Real, from the opponent's, Ai.
 */
namespace PinBall;

public enum PlayerType { Real, Ai }
